import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute, type ParamListBase, type RouteProp } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { hideBottomBar, showBottomBar } from '../../components/tab_bar';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { ScreenStack } from '../navigation/ScreenStack';
import type { TabStack } from './tab_stacks';

interface TabStackNavigatorProps {
  stack: TabStack;
  route: RouteProp<ParamListBase>;
  navigation: BottomTabNavigationProp<ParamListBase>;
}

/** The screens of one tab. Requests and crash reports name the one that shows, and some take the tab bar's room. */
export const TabStackNavigator = ({ stack, route, navigation }: TabStackNavigatorProps) => {
  const current = getFocusedRouteNameFromRoute(route) ?? stack.routes[0]?.name;

  useLayoutEffect(() => {
    setValuesInCommonDataStore(AllowedCommonDataStoreKeys.CURRENT_ROUTE_NAME, current);
    const screen = { getParent: () => navigation };
    if (current && stack.withoutTabBar.includes(current)) hideBottomBar(screen);
    else showBottomBar(screen);
  }, [current, navigation, stack]);

  return <ScreenStack routes={stack.routes} />;
};
