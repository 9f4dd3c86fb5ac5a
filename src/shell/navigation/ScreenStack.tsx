import { useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useRef, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '../../components/theme/palette';
import { pressWatch, TouchShield } from '../../components/TouchShield/TouchShield';
import { rememberFocus } from '../../platform/focus_scope';
import { headers, type HeaderKind } from './headers';
import { preloadAll } from './lazy_screen';

export interface ScreenRoute {
  name: string;
  /** "none" unless given. */
  header?: HeaderKind;
  /** Comes up over the screen before it. */
  isModal?: true;
  /** Asked for when the route is first opened. */
  getScreen: () => ComponentType<never>;
}

interface ScreenStackProps {
  /** The stack opens on the first. */
  routes: readonly ScreenRoute[];
  /** Told whenever another screen shows, before that screen asks for anything. */
  onShow?: (name: string) => void;
}

interface FrameProps {
  name: string;
  onShow: ScreenStackProps['onShow'];
  children: ReactNode;
}

const Stack = createNativeStackNavigator();

const Frame = ({ name, onShow, children }: FrameProps) => {
  const isShown = useIsFocused();
  const giveFocusBack = useRef<() => void>(undefined);
  useLayoutEffect(() => {
    if (isShown) onShow?.(name);
  }, [isShown, name, onShow]);
  // A screen that comes back has the focus where the user left it.
  useLayoutEffect(() => {
    if (!isShown) return;
    giveFocusBack.current?.();
    return () => void (giveFocusBack.current = rememberFocus());
  }, [isShown]);
  return children;
};

export const ScreenStack = ({ routes, onShow }: ScreenStackProps) => {
  // The screen in front may lead to any other.
  useEffect(() => preloadAll(routes.map(({ getScreen }) => getScreen)), [routes]);
  return (
    <Stack.Navigator
      screenOptions={{ contentStyle: styles.page }}
      layout={({ state, children }) => (
        <View {...pressWatch} style={styles.stack}>
          {children}
          <TouchShield key={state.routes[state.index]?.key} />
        </View>
      )}
      screenLayout={({ route, children }) => (
        <Frame name={route.name} onShow={onShow}>
          {children}
        </Frame>
      )}
    >
      {routes.map(({ name, header = 'none', isModal, getScreen }) => (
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
      ))}
    </Stack.Navigator>
  );
};

const styles = StyleSheet.create({
  stack: { flex: 1 },
  page: { backgroundColor: Colors.corviaMist04 },
});
