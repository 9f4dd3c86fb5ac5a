/*
 * Turns the configured items into tiles and takes a tap to the tab behind each. An item's code is
 * the key to everything: it finds the picture and the tab in one table and the number in another,
 * while the title is only shown. A tap records which tile it was, reports it and then switches the
 * tab.
 */
import { TabActions, useNavigation } from '@react-navigation/native';

import { AppImages } from '../../../components/images/AppImages';
import type { Picture } from '../../../components/images/picture';
import { useNetworkStatus } from '../../../foundation/device';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { INBOX_TAB, SCHEDULE_TAB } from '../../../foundation/routes';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../../foundation/session_store';
import { triggerOfflineAlert } from '../../../session/alerts';
import { EventService } from '../../../telemetry/event_service';
import { BadgeListComponent } from './BadgeListComponent';
import type { HomeScreenItem } from './home_configuration';
import type { Count } from './use_counts';

interface Tile {
  Image: Picture;
  /** What a tap opens, and how it is reported. */
  tab?: { name: string; section: string; tileName: string | null };
}

/**
 * Tiles without a tab show their picture, but a tap on them leads nowhere. A code that isn't
 * listed still gets a tile, with its title alone.
 */
const tiles: Partial<Record<string, Tile>> = {
  [LabelConstants.TODAYS_SCHEDULE]: {
    Image: AppImages.homeScreenSchedule,
    tab: {
      name: SCHEDULE_TAB,
      section: SECTIONS.HOMESCREEN_PATIENT_LIST_TYPE,
      tileName: LabelConstants.SCHEDULE_BUTTON_TILE,
    },
  },
  [LabelConstants.INBOX_UPDATES]: {
    Image: AppImages.homeScreenInboxCheck,
    tab: { name: INBOX_TAB, section: SECTIONS.HOMESCREEN_INBOX, tileName: null },
  },
  [LabelConstants.URGENT_INBOX]: { Image: AppImages.homeScreenUrgentInbox },
  [LabelConstants.PREP_SOON]: { Image: AppImages.homeScreenEncounterPrep },
  [LabelConstants.ORDER_GROUP]: { Image: AppImages.homeScreenOrderGroup },
  [LabelConstants.PATIENT_CASE]: { Image: AppImages.homeScreenPatientCase },
};

interface HomeTilesProps {
  items: readonly HomeScreenItem[];
  appointmentCount: Count;
  inboxCount: Count;
}

/** What there is to do today, each with the way to it. */
export const HomeTiles = ({ items, appointmentCount, inboxCount }: HomeTilesProps) => {
  const navigation = useNavigation();
  // The tabs that this user's navigator really has. Without a parent navigator the list is empty,
  // and each tile that has a tab is left out.
  const tabs = navigation.getParent()?.getState().routeNames ?? [];
  const isConnected = useNetworkStatus();
  // An inbox count of 0 stays 0, unlike that of the appointments. "loading" is passed on for both.
  const counts: Partial<Record<string, Count>> = {
    // A day without appointments shows no number.
    [LabelConstants.TODAYS_SCHEDULE]: appointmentCount || undefined,
    [LabelConstants.INBOX_UPDATES]: inboxCount,
  };

  const open = (tab: Tile['tab']) => {
    // Checked before the tab, so offline even a tile that leads nowhere answers with the alert.
    if (!isConnected) return triggerOfflineAlert();
    if (!tab) return;
    // Written before the jump, so the name is in the store by the time the tab opens. The inbox
    // passes null, having no tile name.
    setValuesInCommonDataStore(AllowedCommonDataStoreKeys.HOMESCREEN_NAVIGATION_TILE_NAME, tab.tileName);
    EventService.getInstance().triggerAmplitude(EVENT_TYPES.NAVIGATION_EVENT_BOTTOM_BAR, tab.section, '');
    navigation.dispatch(TabActions.jumpTo(tab.name));
  };

  // The position serves as the key, because titles and codes are written by hand and may repeat,
  // while the list doesn't change as long as the screen is mounted.
  return items.map(({ title, itemCode = '' }, index) => {
    const tile = tiles[itemCode];
    if (tile?.tab && !tabs.includes(tile.tab.name)) return null;
    return (
      <BadgeListComponent
        key={index}
        text={title}
        Image={tile?.Image}
        count={counts[itemCode]}
        onPress={() => open(tile?.tab)}
      />
    );
  });
};
