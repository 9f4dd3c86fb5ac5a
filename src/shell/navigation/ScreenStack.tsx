import { createStackNavigator } from '@react-navigation/stack';
import { Suspense, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '../../components/theme/palette';
import { headerLook, headers, type HeaderKind } from './headers';

export interface ScreenRoute {
  name: string;
  /** "none" unless given. */
  header?: HeaderKind;
  /** Comes up over the screen before it. */
  isModal?: true;
  /** Asked for when the route is first opened. A route without a screen isn't there yet, and can't be opened. */
  getScreen?: () => ComponentType<never>;
}

const Stack = createStackNavigator();

/** A stack that opens on its first route. */
export const ScreenStack = ({ routes }: { routes: readonly ScreenRoute[] }) => (
  <Stack.Navigator
    screenOptions={{ ...headerLook, cardStyle: styles.card }}
    screenLayout={({ children }) => <Suspense fallback={null}>{children}</Suspense>}
  >
    {routes.map(
      ({ name, header = 'none', isModal, getScreen }) =>
        getScreen && (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={getScreen as () => ComponentType}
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
