/*
 * Draws a framed text field that shows a clear control while it has the focus. The text belongs to
 * the caller: typing goes out through changeText, and the control calls resetValue, after which
 * the caller must pass the emptied value. The only state kept here is the focus, which sets both
 * the frame's colour and the presence of the control.
 */
import { useState } from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { FontFamily, FontSize } from '../theme/fonts';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { ClearControl } from './ClearControl';

export const AutoCapitalizeTextInputVariants = {
  NONE: 'none',
  SENTENCES: 'sentences',
  WORDS: 'words',
  CHARACTERS: 'characters',
} as const;

/**
 * Only these native props are let through. Focus and blur handlers are not among them, because the
 * field uses both itself to follow the focus.
 */
export interface CustomTextInputProps extends Pick<
  TextInputProps,
  | 'value'
  | 'editable'
  | 'multiline'
  | 'numberOfLines'
  | 'onContentSizeChange'
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'secureTextEntry'
  | 'autoFocus'
  | 'accessibilityLabel'
> {
  placeholderValue?: string;
  changeText?: (text: string) => void;
  /**
   * Called without arguments. The field does not empty itself, so without this the clear control
   * has no effect.
   */
  resetValue?: () => void;
  testId?: string;
  /**
   * 0 means no limit, as for numberOfLines: both are turned into undefined before they reach the
   * native input.
   */
  maxlength?: number;
  /**
   * Also drops the padding on the right that keeps the text clear of the icon.
   */
  hideCrossIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
}

/**
 * The order of props matters: a given accessibilityLabel arrives with the field props and replaces
 * the default, which is the placeholder or else the testId. What follows the field props can't be
 * replaced by them.
 */
export const CustomTextInput = ({
  placeholderValue,
  changeText,
  resetValue,
  testId,
  maxlength,
  numberOfLines,
  autoCapitalize = AutoCapitalizeTextInputVariants.SENTENCES,
  hideCrossIcon = false,
  style,
  textInputStyle,
  ...field
}: CustomTextInputProps) => {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={[styles.frame, isFocused && styles.frameFocused, style]}>
      <TextInput
        allowFontScaling={false}
        accessibilityLabel={placeholderValue || testId}
        {...TestID(testId)}
        {...field}
        placeholder={placeholderValue}
        placeholderTextColor={Colors.corviaCarbon02}
        cursorColor={Colors.corviaPurple100}
        selectionColor={Colors.corviaPurple50}
        onChangeText={changeText}
        numberOfLines={numberOfLines || undefined}
        maxLength={maxlength || undefined}
        autoCapitalize={autoCapitalize}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[
          styles.field,
          field.multiline && styles.fieldOfLines,
          !hideCrossIcon && styles.fieldWithIcon,
          textInputStyle,
        ]}
      />
      {isFocused && !hideCrossIcon && <ClearControl size={16} onPress={resetValue} style={styles.clear} />}
    </View>
  );
};

/**
 * Frame and field each have a fixed height of 40, so a taller field of several lines needs both
 * style and textInputStyle. The clear control is positioned absolutely and takes no width from the
 * row. Its icon of 16 with a padding of 12 on each side gives a target of 40 by 40 at a scale of
 * 1, as high as the frame.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    height: moderateScale(40),
    borderWidth: moderateScale(1),
    borderColor: Colors.corviaCarbon04,
  },
  frameFocused: { borderColor: Colors.corviaCarbon01 },
  field: {
    width: '95%',
    height: moderateScale(40),
    marginVertical: moderateScale(10),
    padding: moderateScale(8),
    fontFamily: FontFamily.SOURCE_SANS_PRO_REGULAR,
    fontSize: FontSize.SIZE_18,
    lineHeight: moderateScale(26),
    color: Colors.corviaCarbon01,
    outlineWidth: 0, // the frame shows the focus
    outlineStyle: 'solid',
  },
  fieldOfLines: { textAlignVertical: 'top' },
  fieldWithIcon: { paddingRight: moderateScale(24) },
  clear: { position: 'absolute', right: 0, padding: moderateScale(12) },
});
