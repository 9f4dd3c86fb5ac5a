import type { TenantEntry } from '../../api/types/practices';
import { getFlagMap, LOGIN_KEYS_TO_IMPERSONATE } from '../../foundation/config_flags';
import { LabelConstants } from '../../foundation/labels';
import {
  AllowedCommonDataStoreKeys,
  setValuesInCommonDataStore,
  type LDConfigMap,
} from '../../foundation/session_store';
import appStore from '../../store/app_store';
import { createLDCryptoKey } from '../flag_key';
import { connectToLDAndGetAllConfigs, type FlagsOutcome } from '../flags';
import { getLDEnvironmentKeyName } from '../session_facts';

const openKey = async (environment: string, isProduction: boolean): Promise<boolean> => {
  const { data } = appStore.getState().appVersionCheckData;
  const key = data.metaData?.ldApiKeys?.[environment];
  return key ? createLDCryptoKey(key, isProduction) : false;
};

/** The production flags, but with the sign-in settings of the integration environment. */
const createFinalPracticeConfigs = (integration: LDConfigMap): LDConfigMap => {
  const flags = { ...getFlagMap() };
  for (const key of LOGIN_KEYS_TO_IMPERSONATE) {
    if (key in integration) flags[key] = integration[key];
    else delete flags[key];
  }
  return flags;
};

/**
 * Support staff sign in to a practice in production with their own identity. The practice's flags have been fetched from
 * the integration environment; this puts the production ones in their place, all but those of the sign-in.
 */
export async function overlayProductionFlags(tenant: TenantEntry): Promise<FlagsOutcome> {
  const integration = getFlagMap() ?? {};
  if (!(await openKey(LabelConstants.PROD.toLowerCase(), true))) return 'failed';
  const outcome = await connectToLDAndGetAllConfigs({ isGlobal: false, tenant });
  // Later connections, of whatever outcome this one has, go to the integration environment again.
  const isKeyBack = await openKey(getLDEnvironmentKeyName(), false);
  if (outcome !== 'fetched') return outcome;
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.LD_CONFIGS, createFinalPracticeConfigs(integration));
  return isKeyBack ? 'fetched' : 'failed';
}
