/*
 * Makes the support cases that a user starts with. One table, the same for everybody, is turned
 * into case records whose ids carry the contact id passed in, so users with different contact ids
 * get different case ids. Times are worked out from a number of days ago instead of fixed dates.
 * Each call builds new objects, so a caller can change its cases without touching the table.
 */
import type { SupportCase, SupportCaseComment } from '../../src/api/types/support';
import { daysAgo } from './dates';

/** A case with everything that was said about it. */
export interface DeskCase extends SupportCase {
  contactId: string;
  comments: SupportCaseComment[];
}

/** What was said about a case, in turn: the support desk's words as they are, the user's own after "Me: ". */
type Row = [daysAgo: number, status: string, subject: string, text: string, comments: string[]];

const longSubject =
  'The list of documents jumps back to the top whenever I return from a letter, and with patients who have been with us for twenty years I scroll for half a minute each time until I find the place again';

const longText = `It happens on my own phone and on the one of the practice, since about the last update.

1. Open a patient with many documents.
2. Scroll down to the letters of 2009.
3. Open one, read it and go back.

The list then starts at the top again. With the patients whom I see for their diabetes this means that I give up and walk to the computer, which is what the app was meant to spare me. Could the list stay where it was? It would also help to jump to a year.`;

const longTalk = [
  'Thank you for writing to us. Which version of the app do you use? You find it at the bottom of the settings.',
  'Me: 1.0.0',
  'Thank you. Does it happen with every kind of document, or only with letters?',
  'Me: With all of them. Letters are what I open most.',
  'We could see it ourselves now and have passed it on to the developers.',
  'Me: Any news? I had three such patients this morning.',
  'Not yet, we are sorry. The developers have found the cause and are testing a correction.',
  'Me: Good to hear. Thank you!',
  'The correction will come with the next version. We will write again when you can install it.',
  'Me: Is there a way around it until then?',
  'Yes: use the search above the list. It keeps your words, so that the letter is at the top when you come back.',
  'Me: That helps a lot.',
];

/**
 * The position of a row becomes part of the case id and case number, so add new rows at the end:
 * one put in between would renumber all that follow.
 */
const rows: Row[] = [
  [1, 'Submitted', 'Inbox filter forgets a role', 'I choose the front desk and it is gone tomorrow.', []],
  [2, 'In Progress', longSubject, longText, longTalk],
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
    ['Please switch it on again.', 'Me: It works again.'],
  ],
  // A state that the desk has added since.
  [61, 'Escalated', 'App closes when I rotate the phone', 'Only in the schedule.', []],
  [90, 'Closed', 'Wrong department at login', 'I moved to the North Clinic.', ['Changed. Welcome there!']],
  [203, 'Closed', 'How do I hide my number?', 'When I call a patient from home.', ['Tick the box first.']],
];

/**
 * Decides who wrote a comment when it stands at the start. It is then cut out at its first
 * occurrence, wherever that is, so the desk's own texts must not contain it.
 */
const OWN = 'Me: ';

/** Users whom the desk doesn't know yet: they have to register with it first. */
const unregistered = ['nnewcomb'];
/**
 * The comparison is exact, so the name has to come in lower case, as the staff records hold it.
 */
export const isRegistered = (userName: string) => !unregistered.includes(userName);

export const contactIdOf = (userName: string) => `contact-${userName}`;

const minutes = 60_000;

/** The cases that each user has had so far. */
export const firstCases = (contactId: string): DeskCase[] =>
  rows.map(([days, status, subject, caseDescription, answers], index) => {
    // The case is written at 14:10 UTC and comments follow 95 minutes apart: the first at 15:45,
    // the second at 17:20. The twelve of the long talk take 19 hours and end at 09:10 on the next
    // day, so a long talk needs a case old enough not to reach into the future.
    const written = Date.parse(`${daysAgo(days)}T14:10:00Z`);
    const comments = answers.map((said, nth) => ({
      commentBody: said.replace(OWN, ''),
      createdById: said.startsWith(OWN) ? contactId : 'support-desk',
      lastModifiedDate: new Date(written + (nth + 1) * 95 * minutes).toISOString(),
    }));
    // For contact-drivera the first row gets the id contact-drivera-1 and the number 20418, the
    // second contact-drivera-2 and 20455. A case without comments was last modified when it was
    // written.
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
