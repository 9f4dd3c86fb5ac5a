/*
 * Lays out a sheet's top row, with a cross at the left, the title between two flexible sides and
 * an optional button at the right, and closes it off with a separator. It keeps no state: each
 * press goes to the caller's handler, without the press event. The right side stays in place even
 * when empty, so the title does not shift when the button is missing.
 */
import { StyleSheet, View } from 'react-native';

import { LabelConstants } from '../../foundation/labels';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { CustomButton } from '../CustomButton/CustomButton';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { AppImages } from '../images/AppImages';
import { Separator } from '../Separator/Separator';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { LabelTypes } from '../theme/typography';
import { Touchable } from '../Touchable/Touchable';

interface SheetHeaderProps {
  /**
   * Also the test id of its label, so a test finds the header by its wording.
   */
  title: string;
  onClose: () => void;
  /** Adds the "Apply" button. */
  onApply?: () => void;
}

/** The cross, the title and, for a sheet that sets something, "Apply". */
export const SheetHeader = ({ title, onClose, onApply }: SheetHeaderProps) => (
  <>
    <View style={styles.row}>
      <View style={styles.side}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel="Close"
          {...TestID(LocatorIDConstants.CROSS)}
          onPress={() => onClose()}
          style={styles.cross}
        >
          <AppImages.CrossIcon width={moderateScale(24)} height={moderateScale(24)} />
        </Touchable>
      </View>
      <CustomLabel type={LabelTypes.HEADER1_SEMIBOLD} text={title} testId={title} style={styles.title} />
      <View style={[styles.side, styles.apply]}>
        {onApply && (
          <CustomButton
            variant="emphasis"
            title={LabelConstants.APPLY}
            testId={LabelConstants.APPLY}
            onSubmit={() => onApply()}
          />
        )}
      </View>
    </View>
    <Separator />
  </>
);

/**
 * The cross is 24 wide with 12 of padding on either side, which makes 48, the least width of a
 * side; a long title therefore cannot squeeze it. The row's 56 is a minimum as well, so a taller
 * title makes the row higher.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: moderateScale(56) },
  // As wide as the cross, however long the title.
  side: { flex: 1, minWidth: moderateScale(48) },
  title: { flexShrink: 1, textAlign: 'center', paddingVertical: moderateScale(8) },
  cross: { alignSelf: 'flex-start', padding: moderateScale(12) },
  apply: { alignItems: 'flex-end', paddingRight: moderateScale(16) },
});
