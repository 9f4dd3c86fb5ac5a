import { useCallback } from 'react';

import { hideBottomBar, showBottomBar } from '../../components/tab_bar';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { ScreenStack } from '../navigation/ScreenStack';
import type { TabStack } from './tab_stacks';

interface TabStackNavigatorProps {
  stack: TabStack;
  /** The tab's own handle. */
  navigation: NonNullable<ReturnType<Parameters<typeof showBottomBar>[0]['getParent']>>;
}

/** The screens of one tab. Requests and crash reports name the one that shows, and some take the tab bar's room. */
export const TabStackNavigator = ({ stack, navigation }: TabStackNavigatorProps) => {
  const onShow = useCallback(
    (name: string) => {
      setValuesInCommonDataStore(AllowedCommonDataStoreKeys.CURRENT_ROUTE_NAME, name);
      const screen = { getParent: () => navigation };
      if (stack.withoutTabBar.includes(name)) hideBottomBar(screen);
      else showBottomBar(screen);
    },
    [navigation, stack],
  );
  return <ScreenStack routes={stack.routes} onShow={onShow} />;
};
