/*
 * Gathers appointments into sections by provider or department and puts both the sections and
 * their rows in order. The grouping picks the record fields and the session key; one pass then
 * fills a map, rank and name order the sections, and the begin time orders the rows. The caller's
 * array keeps its order, since only newly made arrays are sorted.
 */
import type { AppointmentRecord, FilterListItem } from '../../../api/types/schedule';
import { sortListOfObjectsAsPerDate } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../../foundation/session_store';

const { PROVIDER, DEPARTMENT } = LabelConstants.SCHEDULE_PREFERENCES;
export type Grouping = typeof PROVIDER | typeof DEPARTMENT;

export interface AppointmentSection {
  sectionName: string;
  id?: AppointmentRecord['userId'];
  data: AppointmentRecord[];
}

/**
 * The literal types kept by "as const" let these field names index a record with full type
 * checking.
 */
const groupings = {
  [PROVIDER]: { name: 'userName', id: 'userId', own: KEYS.PRACTITIONER_USER_ID },
  [DEPARTMENT]: { name: 'locationDisplay', id: 'locationCode', own: KEYS.MLOVID },
} as const;

const byName = (a: AppointmentSection, b: AppointmentSection) => {
  const [one, other] = [a.sectionName.toLowerCase(), b.sectionName.toLowerCase()];
  // Equal names give 0, and the stable sort then keeps the order of first appearance.
  return one < other ? -1 : Number(one > other);
};

/** One section for each provider or department: a physician's own first, then the selected ones, then the rest. */
export function getAppointmentSections(
  appointments: readonly AppointmentRecord[],
  grouping: Grouping,
  selected: readonly FilterListItem[] = [],
): AppointmentSection[] {
  const { name, id, own } = groupings[grouping];
  const groups = new Map<string, AppointmentSection>();
  for (const appointment of appointments) {
    // Appointments without a name share one section with an empty heading. A section takes its id
    // from the first appointment put into it.
    const sectionName = appointment[name] ?? '';
    const group = groups.get(sectionName) ?? { sectionName, id: appointment[id], data: [] };
    group.data.push(appointment);
    groups.set(sectionName, group);
  }

  // False for anyone but a physician, so rank 0 is then never given.
  const ownId = getValuesFromCommonDataStore(KEYS.IS_PHYSICIAN) === true && getValuesFromCommonDataStore(own);
  // Compared as text, so that a department code "1" matches a selected id 1.
  const selectedIds = new Set(selected.map(({ mlovId }) => String(mlovId)));
  const rankOf = (section: AppointmentSection) => {
    if (ownId && section.id === ownId) return 0;
    return selectedIds.has(String(section.id)) ? 1 : 2;
  };
  const sections = [...groups.values()].sort((a, b) => rankOf(a) - rankOf(b) || byName(a, b));
  // Sorts each array in place; the result of the call isn't used.
  for (const { data } of sections) sortListOfObjectsAsPerDate(data, 'beginDateTime');
  return sections;
}
