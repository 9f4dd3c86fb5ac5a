/*
 * Loads the parts of an encounter summary, its HTML form and the audit history, each into a state
 * field of its own. A GET action picks a request in one of the workflows, and the outcome goes to
 * the field and flag that the slice describes for it. The eight parts of the summary share one
 * section and one workflow; the HTML summary and the audit history have their own.
 */
import { workflow } from '../../store/core/workflow';
import {
  GET_ASSESSMENT_AND_PLAN,
  GET_ENCOUNTERS,
  GET_ENCOUNTER_HTML_SUMMARY,
  GET_FOLLOW_UP,
  GET_ORDERS_AND_DIAGNOSIS,
  GET_PATIENT_GOALS,
  GET_PATIENT_INFO,
  GET_TOPIC_OF_DISCUSSIONS,
} from '../action_types';
import { chartRecord } from '../shapes/chart_record';
import { onChartRequest, type ChartRequest } from '../shapes/chart_request';
import { chartSection, nothing } from '../shapes/chart_section';

// Not among the chart's types, since no screen sends them: the other half of the store has requests of these names.
const GET_ORDER_META_DATA = 'encounterSummary/getOrderMetaData';
/**
 * Joins the name and the request of auditHistorySlice, as the string before it does for
 * `encounterSummary` and `getOrderMetaData`. Renaming a section or its request would break the
 * match.
 */
const GET_AUDIT_HISTORY = 'auditHistory/getAuditHistoryList';

/** Each part of the summary loads by itself; no part raises `loading`. */
export const encounterSummarySlice = chartSection(
  'encounterSummary',
  {
    assessmentAndPlan: nothing(),
    ordersAndDiagnosis: nothing(),
    orderMetaData: nothing(),
    patientGoals: nothing(),
    followUp: nothing(),
    encounters: nothing(),
    topicOfDiscussions: nothing(),
    patientInfo: nothing(),
    loadingAssessmentAndPlan: false,
    loadingOrdersAndDiagnosis: false,
    loadingOrderMetaData: false,
    loadingPatientGoals: false,
    loadingFollowUp: false,
    loadingEncounters: false,
    loadingTopicOfDiscussions: false,
    patientInfoLoading: false,
    loading: false,
  },
  {
    assessmentAndPlan: { request: 'getAssessmentAndPlan', flag: 'loadingAssessmentAndPlan' },
    ordersAndDiagnosis: { request: 'getOrdersAndDiagnosis', flag: 'loadingOrdersAndDiagnosis' },
    orderMetaData: {
      request: 'getOrderMetaData',
      flag: 'loadingOrderMetaData',
      complete: [false, false, false],
    },
    patientGoals: { request: 'getPatientGoals', flag: 'loadingPatientGoals' },
    followUp: { request: 'getFollowUp', flag: 'loadingFollowUp' },
    encounters: { request: 'getEncounters', flag: 'loadingEncounters' },
    topicOfDiscussions: { request: 'getTopicOfDiscussions', flag: 'loadingTopicOfDiscussions' },
    patientInfo: { request: 'getPatientInfo', flag: 'patientInfoLoading', complete: [true, true, true] },
  },
);

/**
 * Binds the slice and spreads `more` last, so an option given there wins over the arguments before
 * it. `field` is limited to the keys of the slice's lists, which keeps out plain flags such as
 * `loading`.
 */
const onSummary = (
  field: keyof typeof encounterSummarySlice.lists,
  on: string,
  worker: string,
  more?: Partial<ChartRequest>,
) => onChartRequest(encounterSummarySlice, field, { on, worker, ...more });

/**
 * Eight requests can be open at once, since no two share a field or a flag. Just the plan and the
 * goals ask to keep `data` on failure; the other six leave that to the default.
 */
export const watchEncounterSummary = workflow(
  'watchEncounterSummary',
  onSummary('assessmentAndPlan', GET_ASSESSMENT_AND_PLAN, 'fetchAssessmentAndPlan', { failureKeeps: 'data' }),
  onSummary('ordersAndDiagnosis', GET_ORDERS_AND_DIAGNOSIS, 'fetchOrdersAndDiagnosis'),
  onSummary('orderMetaData', GET_ORDER_META_DATA, 'fetchOrderMetaData'),
  onSummary('patientGoals', GET_PATIENT_GOALS, 'fetchPatientGoals', { failureKeeps: 'data' }),
  onSummary('followUp', GET_FOLLOW_UP, 'fetchFollowUp'),
  onSummary('encounters', GET_ENCOUNTERS, 'fetchEncounters'),
  onSummary('topicOfDiscussions', GET_TOPIC_OF_DISCUSSIONS, 'fetchTopicOfDiscussions'),
  onSummary('patientInfo', GET_PATIENT_INFO, 'fetchPatientInfo'),
);

/**
 * One field with one request, so a single chartRecord call gives both slice and saga.
 */
export const [encounterHtmlSummarySlice, watchEncounterHtmlSummary] = chartRecord({
  name: 'encounterHtmlSummary',
  field: 'encounterHtmlSummaryData',
  request: 'getEncounterHtmlSummary',
  saga: 'watchEncounterHtmlSummary',
  on: GET_ENCOUNTER_HTML_SUMMARY,
  worker: 'fetchEncounterHtmlSummary',
});

/**
 * Slice and workflow are declared apart because they differ on `wholeOnly`: true for the list
 * here, false for the request that fills it. A chartRecord description has one place for that
 * option.
 */
export const auditHistorySlice = chartSection(
  'auditHistory',
  { auditHistoryData: nothing(), loading: false },
  { auditHistoryData: { request: 'getAuditHistoryList', wholeOnly: true } },
);

/**
 * With `takes: 'latest'` a repeated request ends the one before, so the history asked for last is
 * the one that stays.
 */
export const watchAuditHistory = workflow(
  'watchAuditHistory',
  onChartRequest(auditHistorySlice, 'auditHistoryData', {
    on: GET_AUDIT_HISTORY,
    worker: 'fetchAuditHistoryList',
    takes: 'latest',
    // The section has no entries: it keeps an answer to a `key` together with that key.
    wholeOnly: false,
  }),
);
