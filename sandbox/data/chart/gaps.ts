import type { Patient } from '../patients';

/** The older system, from which some patients were moved over, did not keep these fields of every other record. */
export const withGaps = <Entry extends object>(
  { isSparse }: Patient,
  records: Entry[],
  ...lost: (keyof Entry)[]
): Entry[] =>
  records.map((record, index) => {
    if (!isSparse || index % 2 === 0) return record;
    const kept = Object.entries(record).filter(([field]) => !lost.includes(field as keyof Entry));
    return Object.fromEntries(kept) as Entry;
  });
