import type { OrderNotDoneReason, VaccineRecord } from '../../../api/types/chart';
import { readInstant } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';
import { compareStrings } from '../../../foundation/sorting';

const { OTHER, VACCINE_CATEGORIES: CATEGORIES } = LabelConstants;

/** A refused vaccine is shown with the practice's reason for it. */
export type ListedVaccine = VaccineRecord & {
  refusedReasonDetails: OrderNotDoneReason | null;
  isNotGiven: boolean;
};

export interface VaccineClassGroup {
  vaccineClassName: string;
  vaccines: ListedVaccine[];
}

export const vaccineCategories = [
  { title: CATEGORIES.ADMINISTERED_NAME, code: CATEGORIES.ADMINISTERED },
  { title: CATEGORIES.ORDERED_BUT_NOT_ADMINISTERED, code: CATEGORIES.PRESCRIBED },
  { title: CATEGORIES.NOT_GIVEN, code: CATEGORIES.REFUSED },
] as const;

const timeOf = ({ vaccines: [first] }: VaccineClassGroup) => readInstant(first?.administrationDateTime) || 0;

/** By name, "Other" last; of names that differ in case alone, the one given later first. */
const compareGroups = (a: VaccineClassGroup, b: VaccineClassGroup) =>
  Number(a.vaccineClassName === OTHER) - Number(b.vaccineClassName === OTHER) ||
  compareStrings(a.vaccineClassName.toLowerCase(), b.vaccineClassName.toLowerCase()) ||
  timeOf(b) - timeOf(a);

/** Ids travel as texts or as numbers. */
const findRefusedReason = (reasons: readonly OrderNotDoneReason[], { refusedReason }: VaccineRecord) =>
  reasons.find(({ id }) => id !== undefined && String(id) === String(refusedReason)) ?? null;

/** The vaccines of one status by their classes; a combined vaccine stands in each of its own. */
export function getCategorizeVaccines(
  vaccines: readonly VaccineRecord[],
  reasons: readonly OrderNotDoneReason[],
  statusCode: string,
): VaccineClassGroup[] {
  const isNotGiven = statusCode === CATEGORIES.REFUSED;
  const groups = new Map<string, ListedVaccine[]>();
  for (const vaccine of vaccines) {
    if (!isCode(vaccine.resultStatus?.code, statusCode)) continue;
    const refusedReasonDetails = isNotGiven ? findRefusedReason(reasons, vaccine) : null;
    const listed = { ...vaccine, refusedReasonDetails, isNotGiven };
    const classes = vaccine.clinicalOrderClasses?.length ? vaccine.clinicalOrderClasses : [{}];
    // Without a class it would be missing, and might be given again.
    const names = new Set(classes.map(({ name }: { name?: string }) => name || OTHER));
    for (const name of names) groups.set(name, [...(groups.get(name) ?? []), listed]);
  }
  return [...groups]
    .map(([vaccineClassName, listed]) => ({ vaccineClassName, vaccines: listed }))
    .sort(compareGroups);
}
