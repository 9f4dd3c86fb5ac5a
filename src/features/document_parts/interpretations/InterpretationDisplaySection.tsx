/*
 * Draws one interpretation: the name of its template, its paragraphs and the note on the whole.
 * `getInterpretationInfo` turns the raw interpretation into paragraphs, each a header with its
 * rows, and each row is drawn by `Sentence`. The findings of a row are labels nested in one label,
 * so each value brings a trailing space to part it from the next: "clear" and "dull" read "clear
 * dull ".
 */
import { StyleSheet, View } from 'react-native';

import { getInterpretationInfo, type InterpretationRow } from '../../../api/replies';
import type { ResultInterpretation } from '../../../api/types/results';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { Separator } from '../../../components/Separator/Separator';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { LabelledValue } from '../../patient/LabelledValue/LabelledValue';

/**
 * Labels the note of a single sentence as well as the note on the whole section.
 */
const NOTE = 'Note';

/** One sentence of a template: its findings in one line, the abnormal ones marked. */
const Sentence = ({ displayLabel, displayValueArr, displayNote }: InterpretationRow) => (
  <View style={styles.sentence}>
    <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} style={styles.muted} text={displayLabel} />
    <CustomLabel type={LabelTypes.BODY_SMALL}>
      {displayValueArr.map(({ displayValue, isAbnormal }, index) => (
        <CustomLabel
          key={index}
          type={isAbnormal ? LabelTypes.BODY_SMALL_SEMIBOLD : LabelTypes.BODY_SMALL}
          style={isAbnormal && styles.abnormal}
          text={`${displayValue} `}
        />
      ))}
    </CustomLabel>
    {Boolean(displayNote) && (
      <LabelledValue type={LabelTypes.BODY_SMALL} label={NOTE} value={displayNote} isStacked />
    )}
  </View>
);

export const InterpretationDisplaySection = ({
  interpretation,
}: {
  /**
   * Read twice: through `getInterpretationInfo` for the template, and directly for the section
   * note.
   */
  interpretation: ResultInterpretation;
}) => {
  const { interpretationTemplateName, interpretationDisplaySectionData } =
    getInterpretationInfo(interpretation);
  // The texts that may be empty are tested with `Boolean(...)`, because `'' && ...` would yield
  // the empty string itself, and React Native refuses a string outside a text element.
  const { sectionNote } = interpretation;
  return (
    <>
      {Boolean(interpretationTemplateName) && (
        <CustomLabel type={LabelTypes.BODY_DEFEAULT_SEMIBOLD} text={interpretationTemplateName} />
      )}
      {interpretationDisplaySectionData.map(({ interpretationHeaderText, interpretationSectionData }, at) => (
        <View key={at} style={styles.paragraph}>
          <CustomLabel type={LabelTypes.BODY_DEFAULT} text={interpretationHeaderText} />
          {interpretationSectionData.map((sentence, index) => (
            <Sentence key={index} {...sentence} />
          ))}
        </View>
      ))}
      {Boolean(sectionNote) && (
        <>
          <Separator />
          <LabelledValue type={LabelTypes.BODY_SMALL} label={NOTE} value={sectionNote} isStacked />
        </>
      )}
    </>
  );
};

/**
 * An abnormal finding differs from the others in colour and in weight; the weight comes from the
 * label type chosen in `Sentence`, not from here.
 */
const styles = StyleSheet.create({
  paragraph: { gap: moderateScale(12) },
  sentence: { gap: moderateScale(2) },
  muted: { color: Colors.corviaCarbon02 },
  abnormal: { color: Colors.corviaOrchid100 },
});
