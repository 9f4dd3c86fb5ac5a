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

export const navigateToPlaystore = async (): Promise<void> => {
  const store = readConfigValue(LD_CONFIGS.GLOBAL_CONFIGS.LUMORA_PLAYSTORE_LINK, true);
  if (store) await openUrl(store);
};
