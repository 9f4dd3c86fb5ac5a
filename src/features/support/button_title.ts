/*
 * Gives the submit buttons of the forms and the rating card one font.
 */
import type { TextStyle } from 'react-native';

import { FontFamily, FontSize } from '../../components/theme/fonts';

export const buttonTitle: TextStyle = {
  fontFamily: FontFamily.SOURCE_SANS_PRO_SEMIBOLD,
  fontSize: FontSize.SIZE_14,
};
