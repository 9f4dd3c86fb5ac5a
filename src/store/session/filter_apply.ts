import { put, select } from 'redux-saga/effects';

import type { ApiObject } from '../../api/request';
import type { FilterListItem } from '../../api/types/schedule';
import type { FilterSelection } from '../../api/types/session';
import {
  GET_ADMIN_PHONE_MESSAGES_LIST,
  GET_APPOINTMENTS_LIST,
  GET_CLINICAL_DOCUMENTS_LIST,
  GET_INBOX_COUNT,
  GET_LABS_AND_IMAGING,
  GET_NEED_FOLLOW_UP,
  GET_ORDER_RX_AUTH_LIST,
  GET_PATIENT_CASES,
  GET_PATIENT_ENCOUNTER_DETAILS,
  INBOX_FILTER_APPLY,
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_USER_CONFIG,
  SCHEDULE_FILTER_APPLY,
} from '../core/action_types';
import { takeTicket } from '../core/freshness';
import { whenEnded, type RequestEnd } from '../core/request_end';
import { section, type AppAction } from '../core/section';
import { onReset, workflow, type Steps, type Watch } from '../core/workflow';
import { inboxFilterSlice, scheduleFilterSlice } from './filter_selection';
import { rereadUserConfig, saveUserConfig } from './user_config';

/*
 * Applying a filter commits the selection, fetches the list behind the filter screen for it, and saves it as the
 * user's default if asked to. No step depends on the success of an earlier one.
 */

interface FilterApplyPayload {
  isSetAsDefault?: boolean;
  userConfigPayload: ApiObject;
  fetchUserConfigPayload: ApiObject;
  userDetails: FilterListItem;
  sectionDataWithCodes: FilterSelection;
}

interface FilterApplySpec<Payload> {
  on: string;
  worker: string;
  refetch: (payload: Payload) => Steps;
  commit: (selection: FilterSelection) => AppAction;
}

const onFilterApply = <Payload extends FilterApplyPayload>(spec: FilterApplySpec<Payload>): Watch => ({
  on: spec.on,
  worker: spec.worker,
  takes: 'every',
  *run(action) {
    const payload = action.payload as Payload;
    const { isSetAsDefault, userConfigPayload, fetchUserConfigPayload, userDetails } = payload;
    yield put(spec.commit(payload.sectionDataWithCodes));
    // Only a newer default replaces one that is still to be saved, not a selection for this session alone.
    const isNewestDefault =
      isSetAsDefault && takeTicket({ outdatedBy: [RESET_USER_CONFIG], list: spec.on, newestOnly: true });

    yield* spec.refetch(payload);
    if (!isNewestDefault) return;
    if (isNewestDefault()) yield* saveUserConfig(userConfigPayload);
    if (isNewestDefault()) yield* rereadUserConfig(fetchUserConfigPayload, userDetails);
  },
});

interface LoadingMark {
  showLoading: () => AppAction;
  hideLoading: () => AppAction;
}

/**
 * Dispatches the list's own request and waits for its end. So the list has one road for all its requests, and of a
 * page load, another day's schedule and an apply, only the newest may fill it.
 */
function* underMark(mark: LoadingMark, request: ApiObject, action: AppAction): Steps<RequestEnd> {
  const isNewest = takeTicket({ list: mark.showLoading().type, newestOnly: true });
  try {
    yield put(mark.showLoading());
    const ended = whenEnded(request);
    yield put(action);
    return yield ended;
  } finally {
    if (isNewest()) yield put(mark.hideLoading());
  }
}

const marked = (isLoading: boolean) => () => ({ isLoading, isError: false });

interface ScheduleFilterApplyState {
  isLoading: boolean;
  isError: boolean;
  /** Why the last apply could not fetch the appointments. */
  data?: unknown;
}

export const scheduleFilterApplySlice = section(
  'ScheduleFilterApply',
  marked(false)() as ScheduleFilterApplyState,
  {
    showLoading: marked(true),
    hideLoading: marked(false),
    setError: (_, data: unknown) => ({ data, isLoading: false, isError: true }),
  },
);

const scheduleMark = scheduleFilterApplySlice.actions;

export const scheduleFilterApplySaga = workflow(
  'scheduleFilterApplySaga',
  onFilterApply<FilterApplyPayload & { appointmentsPayload: ApiObject }>({
    on: SCHEDULE_FILTER_APPLY,
    worker: 'applyScheduleFilters',
    *refetch({ appointmentsPayload }) {
      const end = yield* underMark(scheduleMark, appointmentsPayload, {
        type: GET_APPOINTMENTS_LIST,
        appointmentsPayload,
      });
      if (end !== 'failed') return;
      const failure = yield select(({ appointments }) => appointments.appointmentDetails);
      yield put(scheduleMark.setError(failure));
    },
    commit: scheduleFilterSlice.commit,
  }),
  onReset('resetScheduleFilterApplyState', [LOGOUT, PARTIAL_LOGOUT], scheduleMark.hideLoading),
);

/** The pages that open the inbox filter, by the names under which they do. */
export const InboxFilterInvocationRoutes = {
  INBOX: 'Inbox',
  ENCOUNTERS: 'Encounters',
  PATIENT_CASES: 'Patient Cases',
  LABS_IMAGING: 'Labs/Imaging',
  ORDERS_RX_AUTH: 'Orders/Rxs/Auths',
  ADMIN_PHONE_MESSAGES: 'Admin/ Phone Messages',
  CLINICAL_DOCUMENTS: 'Clinical Documents',
  NEED_FOLLOW_UP: 'Need Followup',
} as const;
export type InboxFilterInvocationRoute =
  (typeof InboxFilterInvocationRoutes)[keyof typeof InboxFilterInvocationRoutes];

/** Of each page: where the payload carries its request, and how that is asked for. */
const inboxRequests = {
  Inbox: ['inboxCountPayload', (payload) => ({ type: GET_INBOX_COUNT, payload })],
  Encounters: ['patientEncountersPayload', firstPage(GET_PATIENT_ENCOUNTER_DETAILS, 'encounters')],
  'Patient Cases': ['patientCasesPayload', firstPage(GET_PATIENT_CASES, 'patientCases')],
  'Labs/Imaging': ['patientLabsAndImagingPayload', firstPage(GET_LABS_AND_IMAGING, 'labsAndImaging')],
  'Orders/Rxs/Auths': ['patientOrdersRxAuthPayload', firstPage(GET_ORDER_RX_AUTH_LIST, 'orderRXAuth')],
  'Admin/ Phone Messages': [
    'patientAdminPhoneMessagesPayload',
    firstPage(GET_ADMIN_PHONE_MESSAGES_LIST, 'adminPhoneMessages'),
  ],
  'Clinical Documents': [
    'clinicalDocumentsPayload',
    firstPage(GET_CLINICAL_DOCUMENTS_LIST, 'clinicalDocuments'),
  ],
  'Need Followup': ['needFollowUpPayload', firstPage(GET_NEED_FOLLOW_UP, 'needFollowUp')],
} as const satisfies Record<InboxFilterInvocationRoute, [string, (request: ApiObject) => AppAction]>;

function firstPage(type: string, list: string) {
  return (payload: ApiObject) => ({ type, combinedPayload: { payload, [list]: { previous: [] } } });
}

type InboxFilterApplyPayload = FilterApplyPayload & {
  invocationRoute: InboxFilterInvocationRoute;
} & { [member in (typeof inboxRequests)[InboxFilterInvocationRoute][0]]?: ApiObject };

/** Tells the inbox that its lists begin anew for another selection. */
export const inboxFilterApplySlice = section('InboxFilterApply', marked(false)(), {
  showLoading: marked(true),
  hideLoading: marked(false),
});

const inboxMark = inboxFilterApplySlice.actions;

export const inboxFilterApplySaga = workflow(
  'inboxFilterApplySaga',
  onFilterApply<InboxFilterApplyPayload>({
    on: INBOX_FILTER_APPLY,
    worker: 'applyInboxFilters',
    *refetch(payload) {
      const { invocationRoute } = payload;
      const [member, ask] = inboxRequests[invocationRoute] ?? [];
      const request = member && payload[member];
      // Without any user or role chosen there is nothing to count.
      const countsNobody = invocationRoute === 'Inbox' && request?.params?.userName === '';
      if (request && !countsNobody) yield* underMark(inboxMark, request, ask(request));
    },
    commit: inboxFilterSlice.commit,
  }),
  onReset('resetInboxFilterApplyState', [LOGOUT, PARTIAL_LOGOUT], inboxMark.hideLoading),
);
