import { isPlayStoreTestUserCredentials } from '../../../api/demo_account';
import { LD_CONFIGS, readConfigValue } from '../../../foundation/config_flags';
import { LabelConstants } from '../../../foundation/labels';
import { buildSetting } from '../../../platform/build_config';

/** A tile or a link. The order of its list counts. */
export interface HomeScreenItem {
  title: string;
  /** What a tile shows and opens. A link goes by its title, but shows only with a code. */
  itemCode?: string;
}

interface HomeScreenConfiguration {
  listSection: HomeScreenItem[];
  bottomListSection: HomeScreenItem[];
}

export interface TipCardItem {
  /** The position in the practice's list. */
  id: number;
  title?: string;
  content?: string;
  linkTitle?: string;
  linkToResource?: string;
  /** Another way to close the card. */
  showLaterMessage?: string;
  shouldShowCross?: boolean;
  isShown?: boolean;
}

const { ANDROID_HOME_SCREEN_CONFIGURATION, HOMESCREEN_TIPCARD_CONFIGURATION, HELP_CENTER_CONTENT_URL } =
  LD_CONFIGS.HOME_SCREEN_CONFIGS;
const { TODAYS_SCHEDULE, INBOX_UPDATES, HELP_CENTER, SUPPORT_CENTER } = LabelConstants;

/** For the account of the stores' reviewers, which has no practice that would set it. */
const testUserHomeScreenConfig: HomeScreenConfiguration = {
  listSection: [
    { title: 'See my schedule', itemCode: TODAYS_SCHEDULE },
    { title: 'Check my inbox', itemCode: INBOX_UPDATES },
  ],
  bottomListSection: [
    { title: HELP_CENTER, itemCode: 'droviskSupport' },
    { title: SUPPORT_CENTER.GIVE_FEEDBACK, itemCode: 'lumoraSupport' },
  ],
};

const nothing: HomeScreenConfiguration = { listSection: [], bottomListSection: [] };

/** Practices write the lists by hand; what isn't an entry is left out. */
const itemsOf = (list: unknown): HomeScreenItem[] =>
  Array.isArray(list)
    ? list.filter((item: Partial<HomeScreenItem> | null) => typeof item?.title === 'string')
    : [];

/** An incomplete setting counts as none. */
export function getHomeScreenConfiguration(): HomeScreenConfiguration {
  const set = readConfigValue<Partial<HomeScreenConfiguration & { gridSection: unknown }>>(
    ANDROID_HOME_SCREEN_CONFIGURATION,
  );
  if (set && set.listSection && set.gridSection && set.bottomListSection)
    return { listSection: itemsOf(set.listSection), bottomListSection: itemsOf(set.bottomListSection) };
  return isPlayStoreTestUserCredentials() ? testUserHomeScreenConfig : nothing;
}

export function getTipCards(): TipCardItem[] {
  const cards = readConfigValue<Omit<TipCardItem, 'id'>[]>(HOMESCREEN_TIPCARD_CONFIGURATION);
  if (!Array.isArray(cards)) return [];
  return cards.map((card, id) => ({ ...card, id })).filter(({ isShown }) => isShown === true);
}

export const getHelpCenterPage = (): string =>
  isPlayStoreTestUserCredentials()
    ? buildSetting('DEMO_HELP_CENTER_URL')
    : String(readConfigValue(HELP_CENTER_CONTENT_URL));
