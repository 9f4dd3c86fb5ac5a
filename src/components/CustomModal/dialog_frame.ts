import { StyleSheet } from 'react-native';

import { moderateScale } from '../theme/scaling';

/** What all dialogs share: the dimmed screen and the card on it. */
export const dialogFrame = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(1,1,1,0.6)' },
  card: {
    width: '90%',
    maxHeight: '90%',
    borderRadius: moderateScale(8),
    backgroundColor: 'white',
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 4,
    elevation: 5,
  },
});
