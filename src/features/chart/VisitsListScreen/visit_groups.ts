/*
 * Orders visits by date and divides them by specialty.
 */
import type { VisitEncounter } from '../../../api/types/chart';
import { LabelConstants } from '../../../foundation/labels';
import { compareStrings, sortListOfObjectsByDateTimeDescending } from '../../../foundation/sorting';

export interface VisitsSpecialtyGroup {
  name: string;
  data: VisitEncounter[];
}

/** The newest first. */
export const getSortedVisits = (visits: readonly VisitEncounter[]): VisitEncounter[] => {
  // The sort works in place, so it is given a copy and the caller's list keeps its order.
  const sorted = [...visits];
  sortListOfObjectsByDateTimeDescending(sorted, 'registrationDateTime');
  return sorted;
};

const nameOf = ({ specialty }: VisitEncounter) => specialty || LabelConstants.NOT_CATEGORIZED_NAME;

export const groupVisitsBySpecialty = (visits: readonly VisitEncounter[]): VisitsSpecialtyGroup[] => {
  // Sorting before the division keeps the newest first within each group, as filter preserves
  // order. The Set leaves one entry for each name, and visits without a specialty share one group.
  const sorted = getSortedVisits(visits);
  return [...new Set(sorted.map(nameOf))]
    .sort(compareStrings)
    .map((name) => ({ name, data: sorted.filter((visit) => nameOf(visit) === name) }));
};
