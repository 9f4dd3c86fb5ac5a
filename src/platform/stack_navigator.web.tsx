/*
 * Draws a stack of screens in the browser with React Navigation's router and plain views. The
 * navigation builder turns the props into a state and a descriptor for each route, and every route
 * gets a view of its own, which display none hides unless its index is the state's. Covered
 * screens stay mounted and so keep what they hold. A press on the tab around the stack leads back
 * to its first screen.
 */
import {
  createNavigatorFactory,
  NavigationProvider,
  StackActions,
  StackRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type EventArg,
  type NavigationProp,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
} from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

type State = StackNavigationState<ParamListBase>;
/**
 * Only these options of the native stack are read here.
 */
type Options = Pick<
  NativeStackNavigationOptions,
  'contentStyle' | 'headerLeft' | 'headerShown' | 'headerStyle' | 'headerTransparent' | 'headerTitle'
>;
type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  Options,
  Record<string, { data: unknown }>,
  NavigationProp<ParamListBase>
>;

interface TabPresses {
  addListener: (type: 'tabPress', listener: (event: EventArg<'tabPress', true>) => void) => () => void;
}

/**
 * A headerTitle is drawn only if it is a function. Outside its children the header lets presses
 * through, which matters where a transparent one lies over the content.
 */
const Header = ({ options, canGoBack }: { options: Options; canGoBack: boolean }) => {
  const { headerLeft, headerTitle, headerTransparent, headerStyle } = options;
  return (
    <View
      pointerEvents="box-none"
      style={[styles.header, headerTransparent && styles.headerOverScreen, headerStyle]}
    >
      {headerLeft?.({ canGoBack })}
      {typeof headerTitle === 'function' && <View style={styles.title}>{headerTitle({ children: '' })}</View>}
    </View>
  );
};

/**
 * The stack as the browser draws it: the screens lie on top of each other, and only the last is shown. The library's
 * own view measures the window and brings animations that the browser never plays, which made the start slower.
 */
const StackNavigator = (props: Props) => {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    State,
    Parameters<typeof StackRouter>[0],
    StackActionHelpers<ParamListBase>,
    Options,
    Record<string, { data: unknown }>
  >(StackRouter, props);

  useEffect(() => {
    // Only a stack inside a tab hears of presses on it.
    const { addListener } = navigation as Partial<TabPresses>;
    // Returning the unsubscribe function lets the effect clean up after itself; a stack without
    // addListener returns undefined, which React accepts.
    return addListener?.('tabPress', (event) => {
      // Read at once: a frame later, a press that has just switched to this tab would look like a
      // press on the tab already shown, and would throw away the user's place.
      const wasShown = navigation.isFocused();
      // By then every listener has had its say.
      requestAnimationFrame(() => {
        // The state is read anew in the frame, as it may have changed since the press. The target
        // limits the action to this stack: at index 2 it drops two screens, at index 0 nothing is
        // sent.
        const { index, key } = navigation.getState();
        if (wasShown && index > 0 && !event.defaultPrevented)
          navigation.dispatch({ ...StackActions.popToTop(), target: key });
      });
    });
  }, [navigation]);

  return render(
    <View style={styles.stack}>
      {state.routes.map((route, index) => {
        // The header is drawn outside renderScreen, so it needs a provider to give its hooks this
        // route and its navigation.
        const { options, navigation: ownNavigation, render: renderScreen } = descriptors[route.key]!;
        const isShown = index === state.index;
        return (
          <View key={route.key} aria-hidden={!isShown} style={[styles.screen, !isShown && styles.hidden]}>
            {options.headerShown && (
              <NavigationProvider route={route} navigation={ownNavigation}>
                <Header options={options} canGoBack={index > 0} />
              </NavigationProvider>
            )}
            <View style={[styles.content, options.contentStyle]}>{renderScreen()}</View>
          </View>
        );
      })}
    </View>,
  );
};

export const createStackNavigator = createNavigatorFactory(StackNavigator);

const styles = StyleSheet.create({
  stack: { flex: 1 },
  screen: { ...StyleSheet.absoluteFill },
  hidden: { display: 'none' },
  header: { zIndex: 1, minHeight: 64, flexDirection: 'row', alignItems: 'center' },
  headerOverScreen: { position: 'absolute', top: 0, left: 0, right: 0 },
  title: { flexShrink: 1, marginLeft: 4, marginRight: 16 },
  content: { flex: 1 },
});
