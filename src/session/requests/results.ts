/*
 * Describes the requests for lab and imaging results, their histories, attachments and flowsheets
 * as plain definitions, and sends nothing itself. A definition pairs a payload builder with an
 * action type and the selector that reads the reply from the store. Plain results have one place
 * per kind, while histories, page lists and flowsheets are kept by an id, so there the request and
 * the selector must use the same key. The functions close over the given result and build their
 * payload from it.
 */
import {
  getChartImagingHistoricalResultsPayload,
  getChartImagingResultsAttachmentPayload,
  getChartImagingResultsPayload,
  getChartLabHistoricalResultsPayload,
  getChartLabResultsAttachmentPayload,
  getChartLabResultsPayload,
  getChartTabularViewPayload,
} from '../../api/builders/chart';
import type { Attachment, ChartResultItem, FlowsheetTable } from '../../api/types/results';
import { APIMETHODS } from '../../foundation/api_methods';
import { CRASHLYTICS_EVENT_TYPES } from '../../foundation/crash_log';
import { DocumentClass } from '../../foundation/labels';
import { isCode } from '../../foundation/service_codes';
import type { RootState } from '../../store/app_store';
import {
  GET_ATTACHMENTS,
  GET_CHART_IMAGING_HISTORICAL_RESULTS,
  GET_CHART_IMAGING_RESULTS,
  GET_CHART_LAB_HISTORICAL_RESULTS,
  GET_CHART_LAB_RESULTS,
  GET_CHART_TABULAR_VIEW_DATA,
} from '../../store/core/action_types';
import { TraceNames } from '../../telemetry/trace_names';
import type { RequestDefinition } from '../ask';
import type { PicturesDefinition } from '../use_pictures';
import { NOTHING, underId } from './sections';

const TRACES = {
  lab: TraceNames.CHARTS_WORKFLOW.LAB_RESULTS_SECTION,
  imaging: TraceNames.CHARTS_WORKFLOW.IMAGING_RESULTS_SECTION,
};

/**
 * Taken from the keys of TRACES, so a new kind added there fails to compile until results and
 * HISTORIES have an entry for it too.
 */
export type ResultKind = keyof typeof TRACES;

export const results: Record<ResultKind, RequestDefinition<ChartResultItem[]>> = {
  lab: {
    build: getChartLabResultsPayload,
    action: GET_CHART_LAB_RESULTS,
    select: (state) => state.chartLabResults.labsResultData,
    method: APIMETHODS.LAB_RESULTS,
    trace: TRACES.lab.ACTIVE_LOAD,
    ofPatient: true,
  },
  imaging: {
    build: getChartImagingResultsPayload,
    action: GET_CHART_IMAGING_RESULTS,
    select: (state) => state.chartImagingResults.imagingResultData,
    method: APIMETHODS.IMAGING_RESULTS,
    trace: TRACES.imaging.ACTIVE_LOAD,
    ofPatient: true,
  },
};

const HISTORIES = {
  lab: {
    build: getChartLabHistoricalResultsPayload,
    action: GET_CHART_LAB_HISTORICAL_RESULTS,
    select: (state: RootState) => state.chartLabResults.labsHistoricalResultsData,
  },
  imaging: {
    build: getChartImagingHistoricalResultsPayload,
    action: GET_CHART_IMAGING_HISTORICAL_RESULTS,
    select: (state: RootState) => state.chartImagingResults.imagingHistoricalResultsData,
  },
};

/** All results of the same order type, the given one included. */
export function resultHistory(
  kind: ResultKind,
  { clinicalOrderType, clinicalResultId }: ChartResultItem,
): RequestDefinition<ChartResultItem[]> {
  const { build, action, select } = HISTORIES[kind];
  const typeId = clinicalOrderType?.clinicalOrderTypeId;
  // Results without an id would outdate each other's requests.
  const resultId = clinicalResultId || `type ${typeId}`;
  return {
    // The builder is given the order type alone, so the key is added here, and select looks under
    // the same one. With clinicalResultId 'r7' it is 'r7'; with none and order type 12 it is 'type
    // 12'.
    build: () => ({ ...build(typeId), resultId }),
    action,
    // NOTHING is one shared object, so a key without an entry gives the same value at each read
    // instead of a new empty one.
    select: (state) => select(state)[resultId]?.historicalResultsData ?? NOTHING,
    method: CRASHLYTICS_EVENT_TYPES.HISTORICAL_RESULTS,
    trace: TRACES[kind].HISTORICAL_LOAD,
    ofPatient: true,
  };
}

/**
 * The document class of the result picks the builder, not the kind; whatever is not an imaging
 * result goes to the lab builder. Without a page the pageId is undefined, which is how resultPages
 * asks for the list.
 */
const attachmentPayload = ({ documentClass, resultId, locationId }: ChartResultItem, page?: Attachment) => {
  const isImaging = isCode(documentClass, DocumentClass.IMAGINGRESULT);
  const build = isImaging ? getChartImagingResultsAttachmentPayload : getChartLabResultsAttachmentPayload;
  return build(resultId, locationId, page?.pageId);
};

/** The list of the scanned pages; their pictures are fetched one by one. */
export const resultPages = (kind: ResultKind, result: ChartResultItem): RequestDefinition<Attachment[]> => {
  // The default makes the key a string for both carry and select; the payload is still built from
  // the result as it came.
  const { resultId = '' } = result;
  return {
    build: () => attachmentPayload(result),
    action: GET_ATTACHMENTS,
    carry: underId(resultId),
    select: (state) => state.documentAttachments.resultAttachmentData[resultId]?.attachmentData ?? NOTHING,
    method: CRASHLYTICS_EVENT_TYPES.DOCUMENT_ATTACHMENTS,
    trace: TRACES[kind].ATTACHMENT_LOAD,
    ofPatient: true,
  };
};

export const resultPictures = (
  kind: ResultKind,
  result: ChartResultItem,
): PicturesDefinition<Attachment> => ({
  build: (page) => attachmentPayload(result, page),
  method: CRASHLYTICS_EVENT_TYPES.DOCUMENT_ATTACHMENTS,
  trace: TRACES[kind].ATTACHMENT_INDIVIDUAL_LOAD,
});

/** The laboratory results of the same order type, analyte by analyte. */
export const flowsheet = ({
  resultId = '',
  clinicalResultId,
  clinicalOrderType,
  locationId,
}: ChartResultItem): RequestDefinition<FlowsheetTable[]> => ({
  // The request names the clinical result, but the reply is looked up under resultId, so the two
  // ids must not be swapped.
  build: () =>
    getChartTabularViewPayload(clinicalResultId, clinicalOrderType?.clinicalOrderTypeId, locationId),
  action: GET_CHART_TABULAR_VIEW_DATA,
  carry: underId(resultId),
  select: (state) => state.chartTabularView.tabularViewData[resultId]?.data ?? NOTHING,
  method: CRASHLYTICS_EVENT_TYPES.TABULAR_VIEW,
  trace: TRACES.lab.TABULAR_VIEW_LOAD,
  ofPatient: true,
});
