/*
 * Turns style names into React Native text styles. `text` builds each entry of `typography` from a
 * face, a size and an optional letter spacing, and adds the default font color. The values of
 * `LabelTypes` are the keys of that table, so a `LabelType` looks up its style directly. The table
 * is built once, when the module loads, with the scale that `moderateScale` has at that time.
 */
import { StyleSheet, type TextStyle } from 'react-native';

import { FontFamily, FontSize } from './fonts';
import { SementicPalette } from './palette';
import { moderateScale } from './scaling';

/** The style names of `CustomLabel`. */
export const LabelTypes = {
  LARGE_TITLE1_SERIF: 'LargeTitle1Serif',
  LARGE_TITLE2_SERIF: 'LargeTitle2Serif',
  LARGE_TITLE3_SERIF: 'LargeTitle3Serif',
  LARGE_TITLE1: 'LargeTitle1',
  LARGE_TITLE2: 'LargeTitle2',
  HEADER1_SEMIBOLD: 'Header1Semibold',
  HEADER1_BOLD: 'Header1Bold',
  HEADER2_SEMIBOLD: 'Header2Semibold',
  HEADER2_BOLD: 'Header2Bold',
  HEADER3_SEMIBOLD: 'Header3Semibold',
  HEADER3_BOLD: 'Header3Bold',
  HEADER4_SEMIBOLD: 'Header4Semibold',
  HEADER4_BOLD: 'Header4Bold',
  BODY_XXL: 'XXLBody',
  BODY_XXL_SEMIBOLD: 'XXLBodySemiBold',
  BODY_XL: 'XLBody',
  BODY_XL_SEMIBOLD: 'XLBodySemiBold',
  BODY_LARGE: 'LargeBody',
  BODY_LARGE_SEMIBOLD: 'LargeBodySemiBold',
  BODY_DEFAULT: 'DefaultBody',
  BODY_DEFEAULT_SEMIBOLD: 'DefaultBodySemiBold',
  BODY_SMALL: 'SmallBody',
  BODY_SMALL_SEMIBOLD: 'SmallBodySemiBold',
  CAPTION_SMALL: 'CaptionSmall',
  CAPTION_SMALL_SEMIBOLD: 'CaptionSmallSemiBold',
  CAPTION: 'Caption',
  CAPTION_SEMIBOLD: 'CaptionSemiBold',
} as const;

/**
 * The union of the values, not of the keys: 'XXLBody' belongs to it, 'BODY_XXL' doesn't.
 */
export type LabelType = (typeof LabelTypes)[keyof typeof LabelTypes];

/** Whether a text of this style heads its page or sheet. Smaller headers stand in rows and buttons, too. */
export const isTitle = (type?: LabelType): boolean => /^(LargeTitle|Header[12])/.test(type ?? '');

/**
 * The size comes from `FontSize` as it stands; only the letter spacing is scaled here. In a window
 * 420 wide, 0.32 would be 0.384 in full proportion, and half of the way there gives 0.352. Without
 * a spacing the key is left out altogether.
 */
const text = (
  face: keyof typeof FontFamily,
  size: keyof typeof FontSize,
  letterSpacing?: number,
): TextStyle => ({
  fontFamily: FontFamily[face],
  fontSize: FontSize[size],
  color: SementicPalette.font.default,
  ...(letterSpacing === undefined ? {} : { letterSpacing: moderateScale(letterSpacing) }),
});

/** The face of a text whose style names none. */
export const defaultText: TextStyle = { fontFamily: FontFamily.SOURCE_SANS_PRO_REGULAR };

/**
 * The `Record` type demands an entry for every `LabelType`, so a new name in `LabelTypes` doesn't
 * compile until it has a style here. Some entries look alike and still differ in meaning:
 * `Header1Semibold` and `XLBodySemiBold` share face and size, but `isTitle` holds for the first
 * alone. Don't merge them or swap one for the other.
 */
export const typography = StyleSheet.create<Record<LabelType, TextStyle>>({
  LargeTitle1Serif: text('PT_SERIF_BOLD', 'SIZE_32'),
  LargeTitle2Serif: text('PT_SERIF_BOLD', 'SIZE_24', 0.39),
  LargeTitle3Serif: text('PT_SERIF_BOLD', 'SIZE_20', 0.32),
  LargeTitle1: text('SOURCE_SANS_PRO_SEMIBOLD', 'SIZE_32', 0.51),
  LargeTitle2: text('SOURCE_SANS_PRO_SEMIBOLD', 'SIZE_24', 0.51),
  Header1Semibold: text('SOURCE_SANS_PRO_SEMIBOLD', 'SIZE_20'),
  Header1Bold: text('SOURCE_SANS_PRO_BOLD', 'SIZE_20'),
  Header2Semibold: text('SOURCE_SANS_PRO_SEMIBOLD', 'SIZE_18'),
  Header2Bold: text('SOURCE_SANS_PRO_BOLD', 'SIZE_18'),
  Header3Semibold: text('SOURCE_SANS_PRO_SEMIBOLD', 'SIZE_16'),
  Header3Bold: text('SOURCE_SANS_PRO_BOLD', 'SIZE_16'),
  Header4Semibold: text('SOURCE_SANS_PRO_SEMIBOLD', 'SIZE_14'),
  Header4Bold: text('SOURCE_SANS_PRO_BOLD', 'SIZE_14'),
  XXLBody: text('SOURCE_SANS_PRO_REGULAR', 'SIZE_24'),
  XXLBodySemiBold: text('SOURCE_SANS_PRO_SEMIBOLD', 'SIZE_24'),
  XLBody: text('SOURCE_SANS_PRO_REGULAR', 'SIZE_20'),
  XLBodySemiBold: text('SOURCE_SANS_PRO_SEMIBOLD', 'SIZE_20'),
  LargeBody: text('SOURCE_SANS_PRO_REGULAR', 'SIZE_18'),
  LargeBodySemiBold: text('SOURCE_SANS_PRO_SEMIBOLD', 'SIZE_18'),
  DefaultBody: text('SOURCE_SANS_PRO_REGULAR', 'SIZE_16'),
  DefaultBodySemiBold: text('SOURCE_SANS_PRO_SEMIBOLD', 'SIZE_16'),
  SmallBody: text('SOURCE_SANS_PRO_REGULAR', 'SIZE_14'),
  SmallBodySemiBold: text('SOURCE_SANS_PRO_SEMIBOLD', 'SIZE_14'),
  CaptionSmall: text('SOURCE_SANS_PRO_REGULAR', 'SIZE_10'),
  CaptionSmallSemiBold: text('SOURCE_SANS_PRO_SEMIBOLD', 'SIZE_10'),
  Caption: text('SOURCE_SANS_PRO_REGULAR', 'SIZE_12'),
  CaptionSemiBold: text('SOURCE_SANS_PRO_SEMIBOLD', 'SIZE_12'),
});
