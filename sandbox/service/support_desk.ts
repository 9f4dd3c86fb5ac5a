/*
 * Keeps a list of support cases in memory for each contact. Reading, opening, commenting and
 * changing a status all reach it through `casesOf`, which makes the list on first use and hands
 * out the stored array itself, so a change made to a case lasts.
 */
import { firstCases } from '../data/support_desk';
import type { DeskCase } from '../data/support_desk';
import { Refusal } from './router';

/** Keeps the support cases of everybody who has asked for theirs. */
export const createSupportDesk = () => {
  const cases = new Map<string, DeskCase[]>();
  const casesOf = (contactId: string) => {
    const known = cases.get(contactId) ?? firstCases(contactId);
    cases.set(contactId, known);
    return known;
  };
  const caseNamed = (id: string) => {
    // The id without its last number is the contact: `c7-3` is looked for in the list of `c7`.
    const found = casesOf(id.replace(/-\d+$/, '')).find((one) => one.id === id);
    if (!found) throw new Refusal(404, 'No such case.');
    return found;
  };
  const now = () => new Date().toISOString();

  return {
    casesOf,
    caseNamed,
    // The newest case goes first. A contact `c7` with two cases gets id `c7-3` and number 30002,
    // both worked out before `unshift` lengthens the list.
    open: (contactId: string, subject: string, caseDescription: string) => {
      const own = casesOf(contactId);
      own.unshift({
        id: `${contactId}-${own.length + 1}`,
        caseNumber: String(30000 + own.length),
        subject,
        caseDescription,
        status: 'Submitted',
        createdById: contactId,
        lastModifiedDate: now(),
        contactId,
        comments: [],
      });
    },
    comment: (caseId: string, createdById: string, commentBody: string) => {
      const found = caseNamed(caseId);
      // Set first, as the comment takes over the same time.
      found.lastModifiedDate = now();
      found.comments.push({ commentBody, createdById, lastModifiedDate: found.lastModifiedDate });
    },
    setStatus: (caseId: string, status: string) =>
      Object.assign(caseNamed(caseId), { status, lastModifiedDate: now() }),
  };
};
