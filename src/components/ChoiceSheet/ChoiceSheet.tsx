import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckRow } from '../Checkbox/CheckRow';
import { CustomBottomSheet } from '../CustomBottomSheet/CustomBottomSheet';
import { SheetHeader } from '../CustomBottomSheet/SheetHeader';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { Separator } from '../Separator/Separator';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { LabelTypes } from '../theme/typography';

interface ChoiceSheetProps<Option extends string> {
  title: string;
  caption?: string;
  options: readonly Option[];
  /** Chosen when the sheet opens. */
  selected: Option;
  onApply: (option: Option) => void;
  /** Called with the choice that was left unapplied by a tap beside the sheet; the cross discards it. */
  dismiss: (leftChoice?: Option) => void;
  parentViewHeight: number;
  /** What else the sheet sets, below the options; it keeps its own state until "Apply". */
  children?: ReactNode;
}

/** One of several options, as the order of a list. Nothing holds before "Apply". */
export const ChoiceSheet = <Option extends string>({
  title,
  caption,
  options,
  selected,
  onApply,
  dismiss,
  parentViewHeight,
  children,
}: ChoiceSheetProps<Option>) => {
  const [chosen, setChosen] = useState(selected);
  return (
    <CustomBottomSheet
      parentViewHeight={parentViewHeight}
      dismiss={() => dismiss(chosen)}
      header={<SheetHeader title={title} onClose={() => dismiss()} onApply={() => onApply(chosen)} />}
      content={
        <View style={styles.content}>
          {caption && (
            <CustomLabel
              type={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
              text={caption}
              testId={caption}
              style={styles.caption}
            />
          )}
          {options.map((option, index) => (
            <View key={option}>
              {(caption || index > 0) && <Separator />}
              <CheckRow isRadio label={option} value={option === chosen} onPress={() => setChosen(option)} />
            </View>
          ))}
          <Separator height={4} />
          {children}
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: moderateScale(24) },
  caption: { padding: moderateScale(16), paddingBottom: moderateScale(8), color: Colors.corviaCarbon02 },
});
