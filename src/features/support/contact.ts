import { useState } from 'react';

import { APIMETHODS } from '../../foundation/api_methods';
import { logCrashlytics } from '../../foundation/crash_log';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../../foundation/session_store';
import { askTimed, type Answer, type RequestDefinition } from '../../session/ask';
import { supportAccount, supportContact } from '../../session/requests/support';
import { useAsking } from '../../session/use_asking';
import appStore from '../../store/app_store';

const found = (id: string | null): Answer<string | null> => ({
  kind: 'reply',
  reply: id,
  body: { reply: id },
});

const askStep = async <Reply>(
  definition: RequestDefinition<Reply, unknown>,
  screen: string,
): Promise<Answer<Reply>> => {
  const answer = await askTimed(definition);
  if (answer.kind === 'reply') logCrashlytics(screen, definition.method);
  return answer.kind === 'failure' ? { ...answer, method: definition.method } : answer;
};

/** The signed-in user, as the support desk wants to know them. */
const describeUser = (salesforceAccountId: string) => {
  const user = appStore.getState().practitionerConfigurations.data.reply;
  if (!user) return undefined;
  const { fullName, userName, email, userId } = user;
  return { userFullName: fullName, username: userName, email, salesforceAccountId, userId };
};

export const getContactId = () => getValuesFromCommonDataStore(KEYS.SALESFORCE_CONTACT_ID);

/**
 * The user's contact at the support desk, for whom cases are raised and listed; null for a user whom the desk doesn't
 * know. Asked for once in a session.
 */
export async function findContact(screen: string): Promise<Answer<string | null>> {
  if (getValuesFromCommonDataStore(KEYS.ISSUE_WITH_SALESFORCE_ACCOUNT) === 'true') return found(null);
  const known = getContactId();
  if (known) return found(known);

  const account = await askStep(supportAccount, screen);
  if (account.kind !== 'reply') return account;
  const accountId = account.reply[0]?.parentId;
  if (!accountId) return found(null);
  setValuesInCommonDataStore(KEYS.SALESFORCE_ACCOUNT_ID, accountId);

  const contact = await askStep(supportContact(describeUser(accountId)), screen);
  if (contact.kind !== 'reply') return contact;
  const { contactId } = contact.reply;
  if (!contactId) return found(null);
  setValuesInCommonDataStore(KEYS.SALESFORCE_CONTACT_ID, contactId);
  return found(contactId);
}

/** Looks for the contact when a form opens. An unknown user stays unknown to all of support until the logout. */
export function useContact(screen: string) {
  const [isKnown] = useState(() => Boolean(getContactId()));
  const request = useAsking<string | null>({
    screen,
    method: APIMETHODS.USERS,
    isLazy: isKnown,
    asksOnce: true,
    ask: async () => {
      const answer = await findContact(screen);
      if (answer.kind === 'reply') {
        setValuesInCommonDataStore(KEYS.ISSUE_WITH_SALESFORCE_ACCOUNT, answer.reply ? 'false' : 'true');
      }
      return answer;
    },
  });
  return isKnown ? { ...request, status: 'ready' as const, reply: getContactId() } : request;
}
