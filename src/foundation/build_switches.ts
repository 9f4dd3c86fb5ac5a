import { buildSetting } from '../platform/build_config';

export const isCurrentEnvProdSupport = () => buildSetting('ENVIRONMENT') === 'PROD-SUPPORT';

/** Whether the landing screen takes a support environment after a colon in the user name. */
export const isColonSupportON = () =>
  buildSetting('ENVIRONMENT') === 'INTEGRATION' && buildSetting('IS_SUPPORT_LOGIN') === 'TRUE';

export const shouldFetchIntAndProdLDkeyInPracticesApi = () => isCurrentEnvProdSupport() || isColonSupportON();
