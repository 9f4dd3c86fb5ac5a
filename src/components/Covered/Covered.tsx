import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomActivityIndicator } from '../CustomActivityIndicator/CustomActivityIndicator';
import { Colors } from '../theme/palette';

interface CoveredProps {
  isCovered: boolean;
  /** The line under the loader. */
  loadingText?: string;
  children: ReactNode;
}

/** What ends sooner needs no loader, which would only flash. */
const PATIENCE = 200;

/** Takes all touches at once, and shows the loader if it stays. */
const Cover = ({ loadingText }: Pick<CoveredProps, 'loadingText'>) => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[StyleSheet.absoluteFill, isLong && styles.opaque]}>
      {isLong && <CustomActivityIndicator text={loadingText} />}
    </View>
  );
};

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
    {isCovered && <Cover loadingText={loadingText} />}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  opaque: { backgroundColor: Colors.corviaMist04 },
});
