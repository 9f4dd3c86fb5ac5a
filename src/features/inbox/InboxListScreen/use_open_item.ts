/*
 * Turns a tap on a list item into an opened page. The item must first pass the check on its
 * category and ids, then the awaited permission check; after that it is stored in the common data,
 * the opening is noted, a trace starts and navigation follows. Encounters go to the full summary
 * by their ids, other items to the page that getItemPage picks.
 */
import { useNavigation } from '@react-navigation/native';

import type { InboxBucketItem } from '../../../api/types/inbox';
import { storeInboxItemInCommonData } from '../../../foundation/patient_context';
import { FULL_ENCOUNTER_SUMMARY } from '../../../foundation/routes';
import type { InboxListCategory } from '../../../session/requests/inbox';
import { TraceNames } from '../../../telemetry/trace_names';
import { startTrace } from '../../../telemetry/traces';
import { noteInboxItemOpened } from '../../document_parts/inbox_items/item_event';
import { getItemPage, isGroupPage } from '../../document_parts/inbox_items/item_pages';
import { patientOfInboxItem, type UserPermissionProps } from '../../patient/access/with_user_permissions';
import { InboxConfig } from '../inbox_config';

const TRACES = TraceNames.INBOX_WORKFLOW;

/** What the page of an item stops: one for a single document, another for a group. */
const traces = {
  result: [TRACES.LABS_AND_IMAGING_DETAILS_LOAD, TRACES.LABS_AND_IMAGING_GROUPING_DETAILS_LOAD],
  order: [TRACES.ORDERS_RX_AUTH_DETAILS_LOAD, TRACES.ORDERS_RX_AUTH_GROUPING_DETAILS_LOAD],
  general: [TRACES.ADMIN_PHONE_MSGS_DETAILS_LOAD, TRACES.ADMIN_PHONE_MSGS_DETAILS_LOAD],
  patientCase: [TRACES.PATIENT_CASE_DETAILS_LOAD, TRACES.PATIENT_CASE_DETAILS_LOAD],
} as const;

/** Opens an item of a list, once the user is allowed to see its patient. */
export function useOpenItem(
  category: InboxListCategory,
  items: InboxBucketItem[],
  openPatientOf: UserPermissionProps['checkUserPermissionsForListItem'],
) {
  const navigation = useNavigation();

  const openEncounter = ({ encounterId, personId }: InboxBucketItem) => {
    // Started before navigating, so that the measured time includes the change of page.
    startTrace(TRACES.ENCOUNTER_SUMMARY_LOAD);
    navigation.navigate(FULL_ENCOUNTER_SUMMARY, {
      encounterId,
      personId,
      isInvokedFromPatientChart: false,
      isClosedEncounter: false,
      isOrderGroupSummary: false,
    });
  };

  return async (item: InboxBucketItem, itemIndex: number) => {
    // The practice has not settled which page a follow-up has, and a visit without its ids has none.
    if (category === 'followUp' || (category === 'encounter' && !(item.encounterId && item.personId))) return;
    // Awaited before anything is stored or noted, so a refused item changes no shared data.
    if (!(await openPatientOf(patientOfInboxItem(item)))) return;
    const { individualEventItemTapEventName: heading } = InboxConfig[category];
    // True for result, order and general; followUp has already returned above.
    const isDocument = category !== 'encounter' && category !== 'patientCase';
    storeInboxItemInCommonData(item, heading, isDocument);
    noteInboxItemOpened(heading);
    if (category === 'encounter') return openEncounter(item);

    // The page is picked from the whole list and the position, so itemIndex must refer to this
    // same items array.
    const { name, params } = getItemPage(InboxConfig[category].navigationSource, items, itemIndex);
    // Slot 1 is for a group page, slot 0 for a single document. General and patientCase hold the
    // same trace in both slots, so they need no case of their own.
    startTrace(traces[category][isGroupPage(name) ? 1 : 0]);
    navigation.navigate(name, params);
  };
}
