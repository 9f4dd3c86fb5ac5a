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

/** Lays the loader over content that comes back where it was, as a list does while one of its patients is opened. */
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
      <View style={styles.cover}>
        <CustomActivityIndicator text={loadingText} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.corviaMist04 },
});
