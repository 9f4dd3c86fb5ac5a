import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getTabBarStyle } from '../../components/tab_bar';
import { EVENT_TYPES } from '../../foundation/event_names';
import { clearPatientContextProperties } from '../../foundation/patient_context';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { SCREENS } from '../../foundation/screens';
import { whenIdle } from '../../platform/idle';
import { load } from '../../session/ask';
import { chartOptions } from '../../session/requests/chart';
// The screens of the tabs need the clinical half, too.
import '../../store/whole_store';
import { EventService } from '../../telemetry/event_service';
import { panResponder, watchInactivity } from '../inactivity_timeout';
import { NavigationRoot } from '../navigation/NavigationRoot';
import { Tab } from './TabNavigator';
import { demoTabs, getTabs, type MainTab } from './tabs';
import { TabStackNavigator } from './TabStackNavigator';

/** Whoever changes the tab leaves the patient, and the event must no longer name them. */
const onTabPress = (section: string) => {
  clearPatientContextProperties();
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.HOMESCREEN_NAVIGATION_TILE_NAME, null);
  EventService.getInstance().triggerAmplitude(EVENT_TYPES.NAVIGATION_EVENT_BOTTOM_BAR, section, '');
};

/** The sections are the same in every chart of the practice: the first one to be opened needn't wait for them, either. */
const prepareCharts = () => whenIdle(() => void load(chartOptions, SCREENS.PATIENT_CHART));

const Tabs = ({ tabs }: { tabs: readonly MainTab[] }) => {
  useEffect(prepareCharts, []);
  return (
    <NavigationRoot>
      <Tab.Navigator tabs={tabs} screenOptions={{ tabBarStyle: getTabBarStyle() }}>
        {tabs.map((tab) => (
          <Tab.Screen key={tab.name} name={tab.name} listeners={{ tabPress: () => onTabPress(tab.section) }}>
            {() => <TabStackNavigator stack={tab.stack} />}
          </Tab.Screen>
        ))}
      </Tab.Navigator>
    </NavigationRoot>
  );
};

/** The signed-in user's tabs, which lock themselves. */
export const HomeTab = () => {
  // Read once: a logout takes the flags away while the tabs still show.
  const [tabs] = useState(getTabs);
  useEffect(watchInactivity, []);
  return (
    <View style={styles.window} {...panResponder}>
      <Tabs tabs={tabs} />
    </View>
  );
};

/** The demo account's tabs never lock. */
export const TestUserHomeTab = () => <Tabs tabs={demoTabs} />;

const styles = StyleSheet.create({ window: { flex: 1 } });
