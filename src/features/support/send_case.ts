/*
 * Raises a support case in two steps: it finds the user's contact, then posts the text under that
 * contact. A lookup without a reply ends the work and is returned as it is, so the caller sees
 * which step failed.
 */
import type { SupportCaseBody, SupportPostReply } from '../../api/types/support';
import { MESSAGE_CONSTANTS_KEYS } from '../../foundation/config_flags';
import { LabelConstants } from '../../foundation/labels';
import { getMessageFromLD } from '../../foundation/messages';
import { AllowedCommonDataStoreKeys, getValuesFromCommonDataStore } from '../../foundation/session_store';
import { askFor, type Answer } from '../../session/ask';
import { newSupportCase } from '../../session/requests/support';
import { findContact } from './contact';

interface CaseText extends Pick<SupportCaseBody, 'subject' | 'caseDescription'> {
  /** Also taken from a user whom the support desk doesn't know, and who could not read an answer. */
  needsNoAnswer?: boolean;
}

/** Raises a case for the user. */
export async function sendCase(
  { needsNoAnswer, ...text }: CaseText,
  screen: string,
): Promise<Answer<SupportPostReply>> {
  const contact = await findContact(screen);
  if (contact.kind !== 'reply') return contact;
  // A null reply means that the desk doesn't know the user. It becomes a failure with a message
  // for them, unless the caller has set `needsNoAnswer`; then the case goes out with a null
  // `contactId`.
  if (!contact.reply && !needsNoAnswer) {
    const message = getMessageFromLD(MESSAGE_CONSTANTS_KEYS.SALESFORCE_ACCOUNT_FAILURE);
    return { kind: 'failure', failure: { message } };
  }
  const { NORMAL, LUMORA_ANDROID_APP } = LabelConstants.SUPPORT_CENTER;
  // The account ID is read after `findContact`, which stores it on the way to the contact.
  return askFor(
    newSupportCase({
      contactId: contact.reply,
      caseDescription: text.caseDescription,
      subject: text.subject,
      priority: NORMAL,
      origin: LUMORA_ANDROID_APP,
      accountId: getValuesFromCommonDataStore(AllowedCommonDataStoreKeys.SALESFORCE_ACCOUNT_ID),
    }),
  );
}
