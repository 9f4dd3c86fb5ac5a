import type { Picture } from '../../components/images/picture';
import { AppImages } from '../../components/images/AppImages';
import { SECTIONS } from '../../foundation/event_names';
import { featureTogglesInUse, isParentFeatureEnabled } from '../../foundation/feature_toggles';
import { HOME_TAB, INBOX_TAB, SCHEDULE_TAB, SETTINGS_TAB } from '../../foundation/routes';
import { homeStack, inboxStack, scheduleStack, settingsStack, type TabStack } from './tab_stacks';

export interface MainTab {
  /** Its label, too. */
  name: string;
  stack: TabStack;
  toggle: string;
  Picture: Picture;
  SelectedPicture: Picture;
  /** What analytics call it. */
  section: string;
}

const { BOTTOM_TABS } = SECTIONS;

const settingsTab: MainTab = {
  name: SETTINGS_TAB,
  stack: settingsStack,
  toggle: featureTogglesInUse.APP_SETTING,
  Picture: AppImages.settings,
  SelectedPicture: AppImages.settingsSelected,
  section: BOTTOM_TABS.SETTINGS,
};

const tabs: readonly MainTab[] = [
  {
    name: HOME_TAB,
    stack: homeStack,
    toggle: featureTogglesInUse.HOME_SCREEN,
    Picture: AppImages.home,
    SelectedPicture: AppImages.homeSelected,
    section: BOTTOM_TABS.HOME,
  },
  {
    name: SCHEDULE_TAB,
    stack: scheduleStack,
    toggle: featureTogglesInUse.APPOINTMENTS,
    Picture: AppImages.Schedule,
    SelectedPicture: AppImages.scheduleSelected,
    section: BOTTOM_TABS.SCHEDULE,
  },
  {
    name: INBOX_TAB,
    stack: inboxStack,
    toggle: featureTogglesInUse.INBOX,
    Picture: AppImages.Inbox,
    SelectedPicture: AppImages.InboxSelected,
    section: BOTTOM_TABS.INBOX,
  },
  settingsTab,
];

/** The demo account sees every tab, whatever the practice has switched on. */
export const demoTabs = tabs;

/** What the practice has switched on. Without Home the settings stay: the user must be able to log out. */
export const getTabs = (): readonly MainTab[] => {
  const hasHome = isParentFeatureEnabled(featureTogglesInUse.HOME_SCREEN);
  return tabs.filter((tab) => isParentFeatureEnabled(tab.toggle) || (tab === settingsTab && !hasHome));
};
