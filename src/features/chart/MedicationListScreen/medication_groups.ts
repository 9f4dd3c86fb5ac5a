/*
 * Orders and groups medications for the list. Sorting by name or date gives a single untitled
 * group, while sorting by class gives a group per organ class, split into sections by therapeutic
 * class. The input arrays are not changed.
 */
import type { MedicationRecord } from '../../../api/types/chart';
import { readInstant } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { compareStrings, sortListOfObjectsAlphabetically } from '../../../foundation/sorting';
import type { RecordGroup } from '../../patient/ChartList/lines';

const { NAME, DATE, CLASS } = LabelConstants.MEDICATION_LIST;

export const medicationSorts = [NAME, DATE, CLASS] as const;
export type MedicationSort = (typeof medicationSorts)[number];

export const sortByName = <Medication extends MedicationRecord>(medications: readonly Medication[]) => {
  // The sort works in place, so it is given a copy.
  const sorted = [...medications];
  sortListOfObjectsAlphabetically(sorted, 'medicationName');
  return sorted;
};

/**
 * Reads the first order event as it stands in the record. Without a readable date the result is 0,
 * which puts the medication after the dated ones.
 */
const timeOf = ({ orderEvents }: MedicationRecord) => readInstant(orderEvents?.[0]?.date) || 0;

/** What has no class must not vanish from the list: it comes last, under "Other". */
const classify = <Medication extends MedicationRecord>(
  medications: readonly Medication[],
  key: 'organClass' | 'therapeuticClass',
) => {
  const { OTHER } = LabelConstants;
  // An empty class counts as missing too.
  const nameOf = (medication: Medication) => medication[key] || OTHER;
  // For Heart against "Other" the first difference is 0 - 1 = -1, so Heart comes first whatever
  // the alphabet says. Filtering keeps the incoming order, so items sorted by name stay so within
  // each class.
  return [...new Set(medications.map(nameOf))]
    .sort((a, b) => Number(a === OTHER) - Number(b === OTHER) || compareStrings(a, b))
    .map((title) => ({ title, items: medications.filter((medication) => nameOf(medication) === title) }));
};

/** By name, by the latest order event, or by organ and therapeutic class. */
export function groupMedications<Medication extends MedicationRecord>(
  medications: readonly Medication[],
  sort: MedicationSort,
): RecordGroup<Medication>[] {
  // An empty list would yield no group at all here, so it takes the path below and gives one group
  // without items.
  if (sort === CLASS && medications.length) {
    return classify(sortByName(medications), 'organClass').map(({ title, items }) => {
      const sections = classify(items, 'therapeuticClass');
      // Section titles are distinct, so this holds only for a single section named like its group,
      // as with "Other" in "Other". The section then goes without a title.
      const isNamedTwice = sections.every((section) => section.title === title);
      return { title, sections: isNamedTwice ? [{ items }] : sections };
    });
  }
  // Equal times keep the order in which the medications came.
  const items =
    sort === DATE ? [...medications].sort((a, b) => timeOf(b) - timeOf(a)) : sortByName(medications);
  return [{ sections: [{ items }] }];
}
