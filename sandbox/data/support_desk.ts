import type { SupportCase, SupportCaseComment } from '../../src/api/types/support';
import { daysAgo } from './dates';

/** A case with everything that was said about it. */
export interface DeskCase extends SupportCase {
  contactId: string;
  comments: SupportCaseComment[];
}

type Row = [daysAgo: number, status: string, subject: string, text: string, answers: string[]];

const rows: Row[] = [
  [1, 'Submitted', 'Inbox filter forgets a role', 'I choose the front desk and it is gone tomorrow.', []],
  [
    4,
    'In Progress',
    'Photos load slowly on the second floor',
    'Everything else is fast.',
    ['Thank you for your report. Which network does your phone use there?'],
  ],
  [
    9,
    'Need client input',
    'Cannot open one lab result',
    'The page stays white.',
    ['We could not see this on our side.', 'Does it happen with other results too?'],
  ],
  [30, 'Known Issue', 'Vitals graph on small phones', 'The dates overlap.', ['We are working on it.']],
  [
    48,
    'Resolved',
    'No fingerprint login after update',
    'It asks for my password.',
    ['Please switch it on again.'],
  ],
  [90, 'Closed', 'Wrong department at login', 'I moved to the North Clinic.', ['Changed. Welcome there!']],
];

export const contactIdOf = (userName: string) => `contact-${userName}`;

const minutes = 60_000;

/** The cases that each user has had so far. */
export const firstCases = (contactId: string): DeskCase[] =>
  rows.map(([days, status, subject, caseDescription, answers], index) => {
    const written = Date.parse(`${daysAgo(days)}T14:10:00Z`);
    const comments = answers.map((commentBody, nth) => ({
      commentBody,
      createdById: 'support-desk',
      lastModifiedDate: new Date(written + (nth + 1) * 95 * minutes).toISOString(),
    }));
    return {
      id: `${contactId}-${index + 1}`,
      caseNumber: String(20418 + index * 37),
      subject,
      status,
      caseDescription,
      createdById: contactId,
      lastModifiedDate: comments.at(-1)?.lastModifiedDate ?? new Date(written).toISOString(),
      contactId,
      comments,
    };
  });
