import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomActivityIndicator } from '../CustomActivityIndicator/CustomActivityIndicator';
import { Colors } from '../theme/palette';

interface CoveredProps {
  isCovered: boolean;
  /** The line under the loader. */
  loadingText?: string;
  children: ReactNode;
}

/**
 * Lays the loader over content that comes back where it was, as a list does while one of its patients is opened. It
 * takes all touches at once, even while the loader still waits.
 */
export const Covered = ({ isCovered, loadingText, children }: CoveredProps) => (
  <View style={styles.page}>
    <View
      style={styles.page}
      aria-hidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    >
      {children}
    </View>
    {isCovered && (
      <View style={StyleSheet.absoluteFill}>
        <CustomActivityIndicator text={loadingText} style={styles.opaque} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  opaque: { backgroundColor: Colors.corviaMist04 },
});
