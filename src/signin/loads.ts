import type { FilterListItem } from '../api/types/schedule';
import { askTimed } from '../session/ask';
import {
  departments,
  inboxUserCategories,
  practitioner,
  providers,
  userConfig,
} from '../session/requests/session';

// What the app loads of the signed-in user. Whoever needs only the state may leave the answer alone.

export const dispatchUserConfig = (userDetails?: FilterListItem) => askTimed(userConfig(userDetails));
export const dispatchDepartments = () => askTimed(departments);
export const dispatchPractitioners = () => askTimed(practitioner);
export const dispatchProviders = () => askTimed(providers);
export const dispatchInboxUserCategories = () => askTimed(inboxUserCategories);
