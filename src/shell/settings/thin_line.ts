import { StyleSheet } from 'react-native';

import { moderateScale } from '../../components/theme/scaling';

/** The line between two entries of the settings. */
export const { thinLine } = StyleSheet.create({
  thinLine: { width: '90%', marginLeft: moderateScale(16) },
});
