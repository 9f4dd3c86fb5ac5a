import type { VisitEncounter } from '../../../api/types/chart';
import { LabelConstants } from '../../../foundation/labels';
import { compareStrings, sortListOfObjectsByDateTimeDescending } from '../../../foundation/sorting';

export interface VisitsSpecialtyGroup {
  name: string;
  data: VisitEncounter[];
}

/** The newest first. */
export const getSortedVisits = (visits: readonly VisitEncounter[]): VisitEncounter[] => {
  const sorted = [...visits];
  sortListOfObjectsByDateTimeDescending(sorted, 'registrationDateTime');
  return sorted;
};

/** What names no specialty at all, not even that there is none, comes last and without a title. */
const nameOf = ({ specialty }: VisitEncounter) =>
  specialty === null ? LabelConstants.NOT_CATEGORIZED_NAME : (specialty ?? '');

export const groupVisitsBySpecialty = (visits: readonly VisitEncounter[]): VisitsSpecialtyGroup[] => {
  const sorted = getSortedVisits(visits);
  return [...new Set(sorted.map(nameOf))]
    .sort((a, b) => Number(!a) - Number(!b) || compareStrings(a, b))
    .map((name) => ({ name, data: sorted.filter((visit) => nameOf(visit) === name) }));
};
