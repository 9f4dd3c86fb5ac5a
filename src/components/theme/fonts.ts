import { moderateScale } from './scaling';

/**
 * The registered faces. The name alone chooses the face: a `fontWeight` beside it makes the renderer
 * thicken letters that are bold already.
 */
export const FontFamily = {
  PT_SERIF_BOLD: 'PTSerif-Bold',
  PT_SERIF_REGULAR: 'PTSerif-Regular',
  PT_SERIF_ITALIC: 'PTSerif-Italic',
  PT_SERIF_BOLD_ITALIC: 'PTSerif-BoldItalic',
  SF_PRO_REGULAR: 'SFPro-Regular',
  SOURCE_SANS_PRO_BOLD: 'SourceSansPro-Bold',
  SOURCE_SANS_PRO_SEMIBOLD: 'SourceSansPro-SemiBold',
  SOURCE_SANS_PRO_REGULAR: 'SourceSansPro-Regular',
} as const;

const sizes = [9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 20, 21, 24, 25, 32, 40] as const;

export const FontSize = Object.fromEntries(
  sizes.map((size) => [`SIZE_${size}`, moderateScale(size)]),
) as Readonly<Record<`SIZE_${(typeof sizes)[number]}`, number>>;
