import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Suspense, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '../../components/theme/palette';
import { headers, type HeaderKind } from './headers';

export interface ScreenRoute {
  name: string;
  /** "none" unless given. */
  header?: HeaderKind;
  /** Comes up over the screen before it. */
  isModal?: true;
  /** Asked for when the route is first opened. A route without a screen isn't there yet, and can't be opened. */
  getScreen?: () => ComponentType<never>;
}

const Stack = createNativeStackNavigator();

/** A stack that opens on its first route. */
export const ScreenStack = ({ routes }: { routes: readonly ScreenRoute[] }) => (
  <Stack.Navigator
    screenOptions={{ contentStyle: styles.page }}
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

const styles = StyleSheet.create({ page: { backgroundColor: Colors.corviaMist04 } });
