import { StyleSheet } from 'react-native';

import { Colors } from '../theme/palette';

/** What all collapsible sections share. An open one lies above its siblings. */
export const frame = StyleSheet.create({
  outer: { width: '100%', alignItems: 'center', justifyContent: 'flex-start' },
  raised: { zIndex: 999 },
  header: { width: '100%' },
  content: { width: '100%', zIndex: 999, backgroundColor: Colors.corviaMist04 },
});
