import type { InboxBucketItem } from '../../../api/types/inbox';
import { getDateWithformatWithoutTimestamp } from '../../../foundation/dates';
import { dotted } from '../../../foundation/formatting';

/** An encounter's subject holds its date, its time and why the patient comes. */
export type InboxCategoryVariant = 'encounter' | 'result';

const DATE = /\d{2}-\d{2}-\d{4}/;
const TIME = /\d{2}:\d{2} [AP]M/;

/** "02-14-2024 10:15 AM Follow up" becomes "Feb 14, 2024 • 10:15AM • Follow up". */
const encounterSubject = (subject: string) => {
  const time = TIME.exec(subject);
  const reason = time ? subject.slice(time.index + time[0].length) : subject;
  return dotted(
    getDateWithformatWithoutTimestamp(DATE.exec(subject)?.[0]),
    time?.[0].replace(' ', ''),
    reason.trim(),
  );
};

export const subjectOf = ({ subject }: InboxBucketItem, variant: InboxCategoryVariant) =>
  variant === 'encounter' ? encounterSubject(subject ?? '') : (subject ?? '');
