/*
 * Draws a labelled multi-line text input whose height follows its content. The text belongs to the
 * caller and passes through `value` and `onChange`; the measured height is the one thing kept
 * here. A new content size sets that height, which in turn sizes the input and its line count.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { CustomTextInput } from '../../components/CustomTextInput/CustomTextInput';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { LabelConstants } from '../../foundation/labels';

const { TYPE_HERE } = LabelConstants.SUPPORT_CENTER;
const LINE = moderateScale(26);
const LOWEST = moderateScale(40);

interface TextFieldProps {
  value: string;
  onChange: (text: string) => void;
  /** Read out, and drawn above the field unless `isBare`. */
  label: string;
  isBare?: boolean;
  /**
   * Cuts off input at this length; the caller has to supply a `warning` if the user should be
   * told.
   */
  maxLength?: number;
  /** What is wrong with the text. */
  warning?: string;
  /**
   * Comes after the computed height on the input's `style` and can override it there, but
   * `textInputStyle` keeps the computed one.
   */
  style?: StyleProp<ViewStyle>;
}

/** A required text, in a field that grows with it. */
export const TextField = ({ value, onChange, label, isBare, maxLength, warning, style }: TextFieldProps) => {
  // Without scaling, the starting height of 40 gives floor(40 / 26) + 1 = 2 lines, and a content
  // height of 78 gives 4. When the content gets smaller the height shrinks again, down to
  // `LOWEST`.
  const [height, setHeight] = useState(LOWEST);
  return (
    <View style={styles.block}>
      {!isBare && (
        <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} testId={label}>
          {label}
          <CustomLabel style={styles.mark} text="*" />
        </CustomLabel>
      )}
      <CustomTextInput
        multiline
        hideCrossIcon
        value={value}
        changeText={onChange}
        accessibilityLabel={label}
        placeholderValue={TYPE_HERE}
        testId={TYPE_HERE}
        maxlength={maxLength}
        numberOfLines={Math.floor(height / LINE) + 1}
        onContentSizeChange={({ nativeEvent }) => setHeight(Math.max(LOWEST, nativeEvent.contentSize.height))}
        style={[{ height }, style]}
        textInputStyle={[styles.text, { height }]}
      />
      {warning ? (
        <CustomLabel type={LabelTypes.CAPTION_SEMIBOLD} text={warning} testId={warning} style={styles.mark} />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: moderateScale(8) },
  mark: { color: Colors.corviaOrchidBrand },
  text: { width: '100%', marginVertical: 0 },
});
