import type { MedicationRecord, MedicationWarning } from '../../api/types/chart';
import { LabelConstants } from '../../foundation/labels';
import { isCode } from '../../foundation/service_codes';

/*
 * The service tells of warnings in three lists, and only by ids which medication each one concerns. An alert on the
 * wrong drug, or none on the right one, can harm: nothing is tied by an id that is missing.
 */

export interface WarningLists {
  drugWarnings: readonly MedicationWarning[];
  drugLoadWarnings: readonly MedicationWarning[];
  dosageRangeWarnings: readonly MedicationWarning[];
}

export type CombinedMedication = MedicationRecord & { warnings: MedicationWarning[] };

type WarningId = MedicationWarning['orderId'];

/** Ids travel as texts or as numbers. */
const isSame = (a: WarningId, b: WarningId) =>
  a !== undefined && a !== null && a !== '' && String(a) === String(b);

/** An entry names the chart's medication, or else the order of one that isn't on the chart's own list. */
const concerns = (medicationId: WarningId, orderId: WarningId) => (entry: MedicationWarning) =>
  isSame(entry.chartMedicationId, medicationId) ||
  (entry.chartMedicationId == null && isSame(entry.orderId, orderId));

export const getFilteredDrugWarnings = (entries: readonly MedicationWarning[]): MedicationWarning[] =>
  entries.map((entry) => ({
    ...entry,
    warnings: (entry.warnings ?? []).filter(
      ({ type }) => !isCode(type, LabelConstants.MEDICATION_LIST.OBSOLETE),
    ),
  }));

export function combineWithWarnings(medication: MedicationRecord, lists: WarningLists): CombinedMedication {
  const id = medication.medicationEntryId?.slice(1);
  const own = concerns(id, id);
  const loads = lists.drugLoadWarnings.filter(own);
  const dosesOfLoads = loads.flatMap((load) =>
    lists.dosageRangeWarnings.filter(concerns(load.chartMedicationId, load.orderId)),
  );
  const doses = lists.dosageRangeWarnings.filter((entry) => own(entry) && !dosesOfLoads.includes(entry));
  return {
    ...medication,
    warnings: [
      ...getFilteredDrugWarnings(lists.drugWarnings.filter(own)),
      ...loads,
      ...dosesOfLoads,
      ...doses,
    ],
  };
}

export const getWarnings = ({ warnings }: CombinedMedication): MedicationWarning[] =>
  warnings.flatMap((entry) => entry.warnings ?? []);

/** Only a severe warning marks a medication in the list. */
export const hasAlert = (medication: CombinedMedication): boolean =>
  getWarnings(medication).some(({ severity }) =>
    isCode(severity, LabelConstants.MEDICATION_DETAILS.SEVERITY_STATUS.SEVERE),
  );
