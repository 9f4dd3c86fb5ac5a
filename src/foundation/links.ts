import { openUrl } from '../platform/open_url';
import { LD_CONFIGS, readConfigValue } from './config_flags';
import { logError } from './crash_log';
import { getTextFromLD } from './messages';
import { SCREENS } from './screens';

const { MAXIMUM_QUERY_LENGTH } = LD_CONFIGS.NETWORK_CONFIGS;

export const getHelpCenterUrl = (key: string): string =>
  getTextFromLD(LD_CONFIGS.OTHERS.HELP_CENTER_URLS, key);

export const getUrlLimitFromLD = (): number => Number(readConfigValue(MAXIMUM_QUERY_LENGTH));

/** No limit, or one that is no number, lets every URL through. */
export const checkIfUrlLengthIsWithinLimit = (url: string): boolean => {
  try {
    const limit = getUrlLimitFromLD();
    return !limit || url.length <= limit;
  } catch (error) {
    logError(error, SCREENS.SCHEDULE_FILTERS, MAXIMUM_QUERY_LENGTH);
    return true;
  }
};

/** Opens a page outside the app, where there is one. A phone that can't records it. */
export const openLink = (url?: string | null): void => {
  if (url) openUrl(url).catch((error: unknown) => logError(error, '', 'OpenLink'));
};

export const navigateToPlaystore = (): void =>
  openLink(readConfigValue(LD_CONFIGS.GLOBAL_CONFIGS.LUMORA_PLAYSTORE_LINK, true));
