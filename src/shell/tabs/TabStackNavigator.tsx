import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { ScreenStack } from '../navigation/ScreenStack';
import type { TabStack } from './tab_stacks';

/** Requests and crash reports name the screen that shows. */
const nameScreen = (name: string) =>
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.CURRENT_ROUTE_NAME, name);

/** The screens of one tab. */
export const TabStackNavigator = ({ stack }: { stack: TabStack }) => (
  <ScreenStack routes={stack.routes} onShow={nameScreen} />
);
