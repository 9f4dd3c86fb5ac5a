import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ChoiceSheet } from '../../../components/ChoiceSheet/ChoiceSheet';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { Touchable } from '../../../components/Touchable/Touchable';
import { LabelTypes } from '../../../components/theme/typography';

interface Choice<Option extends string> {
  /** Before the applied option on the chip, as in "Sort: Name". */
  label: string;
  title: string;
  caption?: string;
  /** The first one holds when the screen opens. */
  options: readonly Option[];
  onApply: (option: Option) => void;
  /** What else the sheet sets, and how the cross takes that back. */
  more?: ReactNode;
  onDiscard?: () => void;
}

/** What a list is sorted or filtered by: a chip that tells the choice, and the sheet that it opens. */
export function useChoice<Option extends string>(choice: Choice<Option>) {
  const { label, title, caption, options, onApply, more, onDiscard } = choice;
  const [applied, setApplied] = useState(options[0]!);
  const [pending, setPending] = useState(applied);
  const [isOpen, setOpen] = useState(false);

  const apply = (option: Option) => {
    setApplied(option);
    setPending(option);
    setOpen(false);
    onApply(option);
  };
  const dismiss = (leftChoice?: Option) => {
    setPending(leftChoice ?? applied);
    setOpen(false);
    if (leftChoice === undefined) onDiscard?.();
  };

  return {
    applied,
    chip: (
      <Touchable accessibilityRole="button" onPress={() => setOpen(true)} style={styles.chip}>
        <AppImages.FilterIcon width={moderateScale(12)} height={moderateScale(12)} />
        <CustomLabel type={LabelTypes.CAPTION_SEMIBOLD} style={styles.text} text={`${label}: ${applied}`} />
      </Touchable>
    ),
    sheet: (pageHeight: number) =>
      isOpen && (
        <ChoiceSheet
          title={title}
          caption={caption}
          options={options}
          selected={pending}
          onApply={apply}
          dismiss={dismiss}
          parentViewHeight={pageHeight}
        >
          {more}
        </ChoiceSheet>
      ),
  };
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(4),
    marginHorizontal: moderateScale(16),
    marginBottom: moderateScale(12),
    paddingVertical: moderateScale(2),
    paddingHorizontal: moderateScale(8),
    borderRadius: moderateScale(12),
    backgroundColor: Colors.corviaMist02,
  },
  text: { color: Colors.corviaPurple100 },
});
