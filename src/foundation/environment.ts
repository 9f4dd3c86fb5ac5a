import { buildSetting } from '../platform/build_config';
import { LabelConstants } from './labels';
import { AllowedCommonDataStoreKeys, getValuesFromCommonDataStore } from './session_store';

export const isProdEnvEnabled = (): boolean => buildSetting('ENVIRONMENT') === LabelConstants.PROD;

export const ifEnvironmentIsSalesSandbox = (): boolean =>
  [LabelConstants.SANDBOX, LabelConstants.SALES].some((name) => name === buildSetting('ENVIRONMENT'));

/** The maker's own staff at work in production, whom the tab bar warns. */
export const isInternalProductionUser = (): boolean => {
  const domain = buildSetting('INTERNAL_USER_EMAIL_DOMAIN').toLowerCase();
  const email = getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.EMAIL)?.toLowerCase();
  return isProdEnvEnabled() && domain !== '' && email?.endsWith(`@${domain}`) === true;
};
