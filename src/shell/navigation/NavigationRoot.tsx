import { DefaultTheme, NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext, SafeAreaView } from 'react-native-safe-area-context';

import { Colors } from '../../components/theme/palette';
import { followBackButton } from '../../platform/back_button';

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: Colors.corviaMist04, card: Colors.corviaMist04 },
};

/** Keeps headers and bars from making room a second time. */
const nothingCovered = { top: 0, right: 0, bottom: 0, left: 0 };

/** One of the app's navigation trees, each with a history of its own, in the part of the window that nothing covers. */
export const NavigationRoot = ({ children }: { children: ReactNode }) => {
  const navigation = useNavigationContainerRef();
  useEffect(() => followBackButton(navigation), [navigation]);
  return (
    <SafeAreaView style={styles.window}>
      <SafeAreaInsetsContext.Provider value={nothingCovered}>
        <NavigationContainer
          ref={navigation}
          theme={theme}
          documentTitle={{ formatter: () => 'Lumora Mobile' }}
        >
          {children}
        </NavigationContainer>
      </SafeAreaInsetsContext.Provider>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({ window: { flex: 1, backgroundColor: Colors.corviaMist04 } });
