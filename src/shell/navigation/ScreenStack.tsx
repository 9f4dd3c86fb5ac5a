import { createStackNavigator } from '@react-navigation/stack';
import { Suspense, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '../../components/theme/palette';
import { headerLook, headers, type HeaderKind } from './headers';
import type { LazyScreen } from './lazy_screen';

export interface ScreenRoute {
  name: string;
  /** "none" unless given. */
  header?: HeaderKind;
  /** Comes up over the screen before it. */
  isModal?: true;
  /** A route without a screen isn't there yet, and can't be opened. */
  screen?: LazyScreen<never>;
}

const Stack = createStackNavigator();

/** A stack that opens on its first route. */
export const ScreenStack = ({ routes }: { routes: readonly ScreenRoute[] }) => (
  <Stack.Navigator
    screenOptions={{ ...headerLook, cardStyle: styles.card }}
    screenLayout={({ children }) => <Suspense fallback={null}>{children}</Suspense>}
  >
    {routes.map(
      ({ name, header = 'none', isModal, screen }) =>
        screen && (
          <Stack.Screen
            key={name}
            name={name}
            component={screen as unknown as ComponentType}
            options={({ route }) => {
              const params = route.params as { title?: string } | undefined;
              return {
                title: params?.title,
                presentation: isModal ? 'modal' : 'card',
                ...headers[header](params),
              };
            }}
          />
        ),
    )}
  </Stack.Navigator>
);

const styles = StyleSheet.create({ card: { flex: 1, backgroundColor: Colors.corviaMist04 } });
