/*
 * Applies the inbox selection for the page that opened the filter. The page's route picks a
 * request and a trace from one table; the request is built from the selection and travels inside
 * the apply action, which applyFilter handles along with the saving of defaults. The counts in the
 * common data store and the analytics event follow without waiting for the outcome.
 */
import type { InboxFilterParams } from '../../../api/builders/inbox';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { SCREENS } from '../../../foundation/screens';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { inboxCounts, inboxList, type InboxListCategory } from '../../../session/requests/inbox';
import type { RootState } from '../../../store/app_store';
import { INBOX_FILTER_APPLY } from '../../../store/core/action_types';
import type { InboxFilterInvocationRoute } from '../../../store/session/filter_apply';
import { EventService } from '../../../telemetry/event_service';
import { TraceNames } from '../../../telemetry/trace_names';
import { startTrace } from '../../../telemetry/traces';
import { applyFilter } from '../../filters/saved_filters';
import { getInboxFilterParams } from '../../filters/selection';

const TRACES = TraceNames.INBOX_WORKFLOW;
const COUNT = LabelConstants.INBOX_FILTERS_COUNT;

/**
 * Fixes the category, so that each list can be called with the filter alone, just as inboxCounts
 * is.
 */
const listOf = (category: InboxListCategory) => (filter: InboxFilterParams) => inboxList(category, filter);

/** Of each page: where the payload carries its request, that request, and the trace that the page stops. */
const pages = {
  Inbox: ['inboxCountPayload', inboxCounts, TRACES.INBOX_TO_DETAIL],
  Encounters: ['patientEncountersPayload', listOf('encounter'), TRACES.ENCOUNTER_LIST_LOAD],
  'Patient Cases': ['patientCasesPayload', listOf('patientCase'), TRACES.PATIENT_CASES_LIST_LOAD],
  'Labs/Imaging': ['patientLabsAndImagingPayload', listOf('result'), TRACES.LAB_IMAGING_LIST_LOAD],
  'Orders/Rxs/Auths': ['patientOrdersRxAuthPayload', listOf('order'), TRACES.ORDERS_RX_AUTH_LIST_LOAD],
  'Admin/ Phone Messages': [
    'patientAdminPhoneMessagesPayload',
    listOf('general'),
    TRACES.ADMIN_PHONE_MSGS_LIST_LOAD,
  ],
  'Need Followup': ['needFollowUpPayload', listOf('followUp'), TRACES.NEED_FOLLOW_UP_LIST_LOAD],
} as const satisfies { [page in InboxFilterInvocationRoute]?: unknown };

/** The pages that open the filter. */
export type InboxFilterPage = keyof typeof pages;

export function applyInbox(
  { selectedDepartments, selectedUsersAndRoles }: RootState['inboxFilterState']['data'],
  invocationRoute: InboxFilterPage,
  isSetAsDefault: boolean,
): void {
  // For 'Labs/Imaging' this yields patientLabsAndImagingPayload, the list of results and the trace
  // of that list. The parameter type admits only keys of the table, so the lookup finds an entry.
  const [member, requestFor, trace] = pages[invocationRoute];
  const request = requestFor(getInboxFilterParams(selectedDepartments, selectedUsersAndRoles));
  // Started before the action goes out, so that the time of the fetch falls within the trace.
  startTrace(trace);
  // Some requests bring a trace of their own, which runs beside that of the page.
  if (request.trace) startTrace(request.trace);
  // Users and roles are saved under the name physicians, the name by which the filter is also
  // seeded.
  const applied = { departments: selectedDepartments, physicians: selectedUsersAndRoles };
  // The request sits under a key that differs by page. A new filter makes the pages loaded so far
  // meaningless, so the list starts again at page 1.
  const action = { type: INBOX_FILTER_APPLY, payload: { invocationRoute, [member]: request.build(1) } };
  // The promise is deliberately not awaited; the lines below run while the fetch may still be
  // under way.
  void applyFilter('notificationDefaultFilter', applied, isSetAsDefault, action, SCREENS.INBOX_FILTERS);

  // A list that is not loaded counts as 0.
  setValuesInCommonDataStore(KEYS.INBOX_FILTERS_COUNT, {
    [COUNT.SELECTED_DEPARTMENTS_COUNT]: selectedDepartments?.length ?? 0,
    [COUNT.SELECTED_USER_AND_ROLES_COUNT]: selectedUsersAndRoles?.length ?? 0,
  });
  EventService.getInstance().triggerAmplitude(
    EVENT_TYPES.FILTER_APPLY_EVENT,
    SECTIONS.INBOX2,
    SECTIONS.NOTIFICATION,
  );
}
