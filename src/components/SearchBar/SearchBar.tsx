/*
 * Draws a search field whose text belongs to the caller: typing goes out through changeText and
 * shows once it comes back as value. A non-empty value brings the clear control, which calls
 * resetValue. The bar's only state is whether the magnifier is still there.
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

import { ClearControl } from '../CustomTextInput/ClearControl';
import { KitIcons } from '../images/KitIcons';
import { FontFamily, FontSize } from '../theme/fonts';
import { LocatorIDConstants } from '../theme/kit_labels';
import { SementicPalette } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';

/**
 * Apart from onFocus, these go straight to the TextInput. They are spread after the default label,
 * so a caller's accessibilityLabel replaces the one taken from the placeholder or test id.
 */
export interface SearchBarProps extends Pick<
  TextInputProps,
  'autoFocus' | 'onSubmitEditing' | 'accessibilityLabel' | 'onFocus' | 'onBlur'
> {
  /**
   * Has to follow each changeText; otherwise the field falls back to the old text.
   */
  value: string;
  placeholderValue?: string;
  changeText?: (text: string) => void;
  /**
   * Expected to empty value, as the bar clears nothing itself and the control stays while there is
   * text.
   */
  resetValue?: () => void;
  testId?: string;
  /** Read when the bar is first shown. */
  isSearchIconVisible?: boolean;
  style?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
}

export const SearchBar = ({
  value,
  placeholderValue,
  changeText,
  resetValue,
  testId,
  isSearchIconVisible = true,
  style,
  fontStyle,
  onFocus,
  ...field
}: SearchBarProps) => {
  // The first focus takes the magnifier away for good.
  const [hasMagnifier, setHasMagnifier] = useState(isSearchIconVisible);
  // Boolean(value) keeps an empty string from becoming a child of the View, where React Native
  // allows no bare text.
  return (
    <View style={[styles.bar, style]}>
      {hasMagnifier && (
        <View style={styles.magnifier}>
          <KitIcons.magnifyingGlass width={moderateScale(16)} height={moderateScale(16)} />
        </View>
      )}
      <TextInput
        allowFontScaling={false}
        accessibilityLabel={placeholderValue || testId}
        {...TestID(testId)}
        {...field}
        value={value}
        placeholder={placeholderValue}
        placeholderTextColor={SementicPalette.font.default} // the muted tone fades on the bar's grey
        keyboardType="default"
        autoCorrect={false} // the keyboard would learn patients' names
        returnKeyType="search"
        onChangeText={changeText}
        onFocus={(event) => {
          // The bar needs this event for itself, which is why onFocus is taken out of the spread
          // props and passed on here. With autoFocus the magnifier goes as soon as the field gains
          // focus.
          setHasMagnifier(false);
          onFocus?.(event);
        }}
        style={[
          styles.field,
          hasMagnifier && styles.fieldBesideMagnifier,
          value && styles.fieldBesideClear,
          fontStyle,
        ]}
      />
      {Boolean(value) && (
        <ClearControl
          size={moderateScale(16)}
          onPress={resetValue}
          style={styles.clear}
          testId={LocatorIDConstants.DELETE}
        />
      )}
    </View>
  );
};

/**
 * Magnifier and clear control are positioned absolutely, so the field's margins have to make room
 * for them. The magnifier ends at 17 + 16 = 33 and the text field starts at 40; the clear control
 * takes 16 + 2 × 8 = 32, the right margin used beside it. Change these numbers together.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: moderateScale(40),
    borderRadius: moderateScale(100),
    backgroundColor: SementicPalette.background.grey,
  },
  magnifier: {
    position: 'absolute',
    left: moderateScale(17),
    width: moderateScale(16),
    height: moderateScale(16),
  },
  field: {
    width: '90%',
    flexShrink: 1,
    height: moderateScale(40),
    marginLeft: moderateScale(17),
    marginRight: moderateScale(8),
    paddingVertical: 0,
    fontFamily: FontFamily.SOURCE_SANS_PRO_REGULAR,
    fontSize: FontSize.SIZE_18,
    lineHeight: moderateScale(25),
    color: SementicPalette.font.default,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  fieldBesideMagnifier: { marginLeft: moderateScale(40) },
  fieldBesideClear: { marginRight: moderateScale(32) },
  clear: {
    position: 'absolute',
    right: 0,
    paddingVertical: moderateScale(12),
    paddingHorizontal: moderateScale(8),
  },
});
