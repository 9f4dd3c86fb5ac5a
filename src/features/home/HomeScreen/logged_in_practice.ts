import { ifEnvironmentIsSalesSandbox } from '../../../foundation/environment';
import { LabelConstants } from '../../../foundation/labels';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore as read,
} from '../../../foundation/session_store';
import { Storage } from '../../../foundation/storage';

const { SUCCESSFUL_LOGGEDIN_PRACTICE, NEW_TENANT_CODE, PRACTICE_ID, CONFIG_PROVIDER } = LabelConstants;

/** Keeps which practice the user is in: the practice list shows it first after a change of the practice. */
export function storeLoggedInPractice(): void {
  const practiceId = read(KEYS.PRACTICE_ID);
  const name = read(KEYS.TENANT_NAME);
  const provider = read(KEYS.PRACTICE_CONFIG_PROVIDER);
  // As the practice list words it.
  const shownName = ifEnvironmentIsSalesSandbox() ? `${practiceId}-${name}` : name;
  void Storage.storeData(SUCCESSFUL_LOGGEDIN_PRACTICE, shownName);
  void Storage.storeData(NEW_TENANT_CODE, read(KEYS.NEW_TENANT_CODE));
  if (practiceId) void Storage.storeData(PRACTICE_ID, String(practiceId));
  if (provider) void Storage.storeData(CONFIG_PROVIDER, provider);
}
