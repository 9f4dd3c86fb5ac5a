import { StyleSheet } from 'react-native';

import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';

/** What tiles and links have in common. */
export const pill = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    minHeight: moderateScale(43),
    marginHorizontal: moderateScale(16),
    paddingHorizontal: moderateScale(16),
    borderWidth: 1,
    borderColor: Colors.corviaMist01,
    borderRadius: moderateScale(22),
  },
});
