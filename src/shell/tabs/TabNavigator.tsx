/*
 * A tab navigator with its own looks on top of React Navigation's `TabRouter`. The router holds
 * the state; this code renders the selected route and a bar below it. A press on the bar is first
 * emitted as a `tabPress` event, and only then may it change the state, which brings the next
 * render.
 */
import {
  createNavigatorFactory,
  getFocusedRouteNameFromRoute,
  TabRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type NavigatorTypeBag,
  type ParamListBase,
  type TabNavigationState,
  type TypedNavigator,
} from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useStable } from '../../components/hooks/use_stable';
import { stylesCommon } from '../../components/tab_bar';
import { Colors } from '../../components/theme/palette';
import { useKeyboardVisible } from '../../foundation/device';
import { TabButton } from './TabButton';
import type { MainTab } from './tabs';

interface TabBarProps {
  tabs: readonly MainTab[];
  selected?: string;
  onPress: (tab: MainTab) => void;
  style: StyleProp<ViewStyle>;
}

/** Drawn anew only when it changes, not with every step within a tab. */
const TabBar = memo(({ tabs, selected, onPress, style }: TabBarProps) => {
  // While the keyboard is up the bar renders nothing, leaving its room to the screen.
  const isTyping = useKeyboardVisible();
  return (
    !isTyping && (
      <View role="tablist" style={[styles.bar, style]}>
        {tabs.map((tab) => (
          <TabButton key={tab.name} tab={tab} isSelected={tab.name === selected} onPress={onPress} />
        ))}
      </View>
    )
  );
});
TabBar.displayName = 'TabBar';

type State = TabNavigationState<ParamListBase>;
type Options = { tabBarStyle?: StyleProp<ViewStyle> };
/**
 * A listener may prevent the default, which here means the change of tab.
 */
type Events = { tabPress: { data: undefined; canPreventDefault: true } };
type Navigation = NavigationProp<ParamListBase, string, string | undefined, State, Options, Events>;

type TabNavigatorProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  Options,
  Events,
  Navigation
> & {
  tabs: readonly MainTab[];
};

/** Shows one tab alone. The screens of a tab that is left are dropped, so that it opens on its first one again. */
const TabNavigator = ({ tabs, ...rest }: TabNavigatorProps) => {
  // `tabs` is held back for the bar; everything else, such as the children and `screenOptions`,
  // goes to the builder.
  const { state, navigation, descriptors, render } = useNavigationBuilder(TabRouter, rest);
  const selected = state.routes[state.index];
  const shown = selected && descriptors[selected.key];

  // Some screens take the bar's room. A sheet that closes in one of them doesn't bring it up.
  const screen = selected && getFocusedRouteNameFromRoute(selected);
  // Route and tab are matched by name, so each `Tab.Screen` must be named after its tab. Without a
  // match no screen hides the bar.
  const { withoutTabBar = [] } = tabs.find(({ name }) => name === selected?.name)?.stack ?? {};
  // The focused name is undefined until the inner stack has reported its state, and the bar counts
  // as shown until then.
  const isFullPage = screen !== undefined && withoutTabBar.includes(screen);

  // The bar and its buttons are memoised; a new handler with each render would defeat that.
  const press = useStable((tab: MainTab) => {
    const target = state.routes.find(({ name }) => name === tab.name);
    // Emitted for the selected tab as well. Pressing Home while on Home runs the listeners but
    // doesn't navigate; pressing Settings there does both.
    const event = navigation.emit({ type: 'tabPress', target: target?.key, canPreventDefault: true });
    if (target !== selected && !event.defaultPrevented) navigation.navigate(tab.name);
  });

  // The key changes with the tab, so React unmounts the old tree instead of updating it. The bar
  // lies outside that view and stays mounted.
  return render(
    <View style={styles.page}>
      <View key={selected?.key} style={styles.page}>
        {shown?.render()}
      </View>
      <TabBar
        tabs={tabs}
        selected={selected?.name}
        onPress={press}
        style={isFullPage ? stylesCommon.hiddenTabBarStyle : shown?.options.tabBarStyle}
      />
    </View>,
  );
};

export const Tab: TypedNavigator<
  NavigatorTypeBag<
    ParamListBase,
    string | undefined,
    State,
    Options,
    Events,
    Record<string, Navigation>,
    typeof TabNavigator
  >
> = createNavigatorFactory(TabNavigator)();

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderColor: Colors.corviaMist01 },
});
