/*
 * Draws a back button, a label such as "2 of 5" and a forward button. It holds no state: the index
 * comes from the caller, and a press hands the wanted index to `onChange`, so the label moves only
 * once the caller passes the new index back.
 */
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { Touchable } from '../../../components/Touchable/Touchable';
import { LocatorIDForUnitTestConstants as IDS } from '../../../foundation/test_ids';

interface PagerProps {
  /**
   * Counted from zero; only the label adds one.
   */
  index: number;
  count: number;
  onChange: (index: number) => void;
}

/**
 * The order matters: `Pager` takes the first entry as the back button and the second as the
 * forward one.
 */
const steps = [
  {
    by: -1,
    label: 'Previous page',
    testId: IDS.CLICKABLE_BACKWARD_BTN,
    Icon: AppImages.BackwardIcon,
    DisabledIcon: AppImages.BackwardDisabledIcon,
  },
  {
    by: 1,
    label: 'Next page',
    testId: IDS.CLICKABLE_FORWARD_BTN,
    Icon: AppImages.ForwardIcon,
    DisabledIcon: AppImages.ForwardDisabledIcon,
  },
] as const;

export const Pager = ({ index, count, onChange }: PagerProps) => {
  // Both buttons come from one mapping, so they differ only by their entry in `steps`; taking them
  // apart lets the label stand between them.
  const [back, forward] = steps.map(({ by, label, testId, Icon, DisabledIcon }) => {
    // Blocks a step that would leave 0 to `count - 1`. With a count of 3, index 0 disables back
    // (-1 < 0) and index 2 disables forward (3 >= 3), so `onChange` gets no index outside the list
    // as long as `index` itself is valid.
    const isDisabled = index + by < 0 || index + by >= count;
    const Arrow = isDisabled ? DisabledIcon : Icon;
    return (
      <Touchable
        key={label}
        accessibilityRole="button"
        accessibilityLabel={label}
        {...TestID(testId)}
        disabled={isDisabled}
        onPress={() => onChange(index + by)}
        style={[styles.button, isDisabled && styles.disabled]}
      >
        <Arrow width={moderateScale(16)} height={moderateScale(16)} />
      </Touchable>
    );
  });
  return (
    <View style={styles.pager}>
      {back}
      <View style={styles.count}>
        <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text={`${index + 1} of ${count}`} />
      </View>
      {forward}
    </View>
  );
};

const styles = StyleSheet.create({
  pager: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: moderateScale(19),
    marginBottom: moderateScale(12),
    marginHorizontal: moderateScale(16),
  },
  button: {
    width: moderateScale(30),
    height: moderateScale(30),
    borderRadius: moderateScale(15),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.corviaPurple10,
  },
  disabled: { backgroundColor: Colors.corviaMist03 },
  count: {
    paddingHorizontal: moderateScale(12),
    paddingVertical: moderateScale(4),
    borderRadius: moderateScale(14),
    backgroundColor: Colors.corviaMist02,
  },
});
