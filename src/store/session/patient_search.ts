/*
 * Keeps the matches of a patient search, three lists of recent activity and the permission to open
 * a patient. A request action starts a worker, and its answer becomes an action of the matching
 * slice. The search is wired by hand, since it stores the bare list; the others hand their names
 * to the shared record factory and get back the slice together with its workflow.
 */
import type { ApiErrorObject } from '../../api/types/envelope';
import type { PatientSearchResult, UserPermissionReply } from '../../api/types/patient';
import {
  GET_PATIENT_RESULTS,
  GET_RECENT_ENCOUNTERS,
  GET_RECENT_PATIENT_ENCOUNTERS,
  GET_RECENT_SUGGESTIONS,
  GET_USER_PERMISSIONS,
  LOGOUT,
  PARTIAL_LOGOUT,
  RESET_USER_PERMISSIONS,
} from '../core/action_types';
import { record } from '../core/record';
import { onRequest, withoutNulls } from '../core/request';
import { requestSection } from '../core/request_section';
import { onReset, workflow } from '../core/workflow';

/** Holds the list of matches alone, without the envelope it came in. */
export const patientSearchResultsSlice = requestSection<PatientSearchResult[] | ApiErrorObject>({
  name: 'patientSearchResults',
  set: 'setPatientResults',
  reset: 'resetPatientResults',
});

/**
 * A logout empties the matches and also outdates a search still under way, so a late answer cannot
 * bring them back.
 */
export const patientSearchSaga = workflow(
  'patientSearchSaga',
  onRequest({
    on: GET_PATIENT_RESULTS,
    worker: 'fetchPatientResults',
    // Nulls are taken out first, so [null, match] is stored as [match]. A body whose reply is null
    // leaves the earlier matches standing.
    done: (body) => patientSearchResultsSlice.set(withoutNulls(body).reply),
    failed: patientSearchResultsSlice.fail,
    outdatedBy: ['patientSearchResults/resetPatientResults'],
  }),
  onReset('resetSearch', [LOGOUT, PARTIAL_LOGOUT], () => patientSearchResultsSlice.reset([])),
);

/**
 * Derived from the parameter of record, so an option added there is accepted here without being
 * listed again.
 */
type RecordSpec<Field extends string> = Parameters<typeof record<unknown[], Field>>[0];

/** The lists of the user's recent activity hold no reply until one is asked for, which counts as an error. */
const recentList = <Field extends string>(spec: RecordSpec<Field> & { field: Field }) =>
  record<unknown[], Field>({
    ...spec,
    guard: 'none',
    resetTo: [],
    hidesLoading: false,
    initial: { [spec.field]: [], isError: true } as RecordSpec<Field>['initial'],
  });

/**
 * Opens as suggestionDetails: [] with isError: true. The presets of recentList are spread after
 * this object and would win over options of the same name.
 */
export const [suggestionsSlice, recentSuggestionsSaga] = recentList({
  name: 'recentSuggestions',
  field: 'suggestionDetails',
  set: 'setSuggestions',
  reset: 'resetSuggestions',
  saga: 'recentSuggestionsSaga',
  on: GET_RECENT_SUGGESTIONS,
  worker: 'fetchRecentSuggestions',
  resetWorker: 'resetRecentSuggestions',
});

export const [recentEncountersSlice, recentEncounterSaga] = recentList({
  name: 'recentEncounters',
  field: 'recentEncounterDetails',
  set: 'setRecentEncounters',
  reset: 'resetRecentEncounters',
  saga: 'recentEncounterSaga',
  on: GET_RECENT_ENCOUNTERS,
  worker: 'fetchRecentEncounters',
  resetWorker: 'resetRecentEncounter',
});

/**
 * A section of its own, so fetching these does not disturb the general list of encounters.
 */
export const [recentEncountersByPatientTypeSlice, recentPatientEncountersSaga] = recentList({
  name: 'recentEncountersByPatientType',
  field: 'recentPatientEncounterDetails',
  set: 'setRecentPatientEncounters',
  reset: 'resetRecentPatientEncounters',
  saga: 'recentPatientEncountersSaga',
  on: GET_RECENT_PATIENT_ENCOUNTERS,
  worker: 'fetchRecentPatientEncounters',
  resetWorker: 'resetRecentPatientEncounter',
});

/** Whether the user may open the patient last asked about. */
export const [userPermissionsConfigSlice, userPermissionsSaga] = record<UserPermissionReply>({
  name: 'userPermissions',
  set: 'setUserPermissions',
  reset: 'resetUserPermissions',
  resetTo: {},
  saga: 'userPermissionsSaga',
  on: GET_USER_PERMISSIONS,
  worker: 'fetchUserPermissions',
  request: 'userPermissionsPayload',
  guard: 'none',
  resetWorker: 'resetUserPermissionsConfig',
  resets: [LOGOUT, RESET_USER_PERMISSIONS, PARTIAL_LOGOUT],
});
