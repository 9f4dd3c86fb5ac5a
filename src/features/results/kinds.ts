/*
 * Gathers the texts, routes, screens, traces and reset actions of the two kinds of results in one
 * table, so that shared code can look them up by kind. Each entry has common texts, a part for the
 * list and a part for the details; useHistories, for one, takes the screen for its requests from
 * the list part. The entries are constant and keep their literal types, and a kind of ResultKind
 * without an entry fails to compile.
 */
import { HELP_CENTER_URL_KEYS } from '../../foundation/config_flags';
import { SECTIONS } from '../../foundation/event_names';
import { LabelConstants } from '../../foundation/labels';
import {
  CHART_IMAGING_RESULTS_DETAILS_SCREEN,
  CHART_IMAGING_RESULTS_LIST_SCREEN,
  CHART_LAB_RESULTS_DETAILS_SCREEN,
  CHART_LAB_RESULTS_LIST_SCREEN,
} from '../../foundation/routes';
import { SCREENS } from '../../foundation/screens';
import type { ResultKind } from '../../session/requests/results';
import {
  RESET_ATTACHMENTS,
  RESET_CHART_IMAGING_RESULTS,
  RESET_CHART_LAB_RESULTS,
  RESET_CHART_TABULAR_VIEW_DATA,
  RESET_DOCUMENT_ACTION_HISTORY_DATA,
  RESET_INTERPRETATIONS,
} from '../../store/core/action_types';
import { TraceNames } from '../../telemetry/trace_names';

/**
 * Short names that keep the entries below readable; both point to the shared constants and copy
 * nothing.
 */
const TRACES = TraceNames.CHARTS_WORKFLOW;
const HELP = HELP_CENTER_URL_KEYS;
/**
 * The action types that both kinds reset for their details. Each is turned into an action of the
 * form { type } below. Imaging uses these three, while laboratory results add the one for tabular
 * data and so have four. A type added here takes effect for both kinds.
 */
const detailResets = [RESET_ATTACHMENTS, RESET_INTERPRETATIONS, RESET_DOCUMENT_ACTION_HISTORY_DATA];

/** Laboratory and imaging results have the same screens; this is all in which these differ by name. */
export const kinds = {
  lab: {
    title: LabelConstants.LAB_RESULTS_LIST.LAB_RESULTS,
    loadingText: LabelConstants.LOADING_LAB_RESULTS,
    emptyText: LabelConstants.NO_LAB_RESULTS,
    help: [SECTIONS.HELP_CENTER.LAB_RESULTS, HELP.CHART_LAB_RESULTS],
    /** As analytics name it. */
    section: LabelConstants.PATINET_CHART_SUBSECTIONS.LAB_RESULTS,
    list: {
      route: CHART_LAB_RESULTS_LIST_SCREEN,
      manners: { screen: SCREENS.CHART_LAB_RESULTS },
      trace: TRACES.LAB_RESULTS_SECTION.LAB_RESULTS_SECTION_LOAD,
      resets: [{ type: RESET_CHART_LAB_RESULTS }],
    },
    details: {
      route: CHART_LAB_RESULTS_DETAILS_SCREEN,
      screen: SCREENS.CHART_LAB_RESULTS_DETAILS_SCREEN,
      trace: TRACES.LAB_RESULTS_SECTION.LAB_RESULTS_DETAILS_SECTION_LOAD,
      resets: [...detailResets, RESET_CHART_TABULAR_VIEW_DATA].map((type) => ({ type })),
    },
  },
  imaging: {
    title: LabelConstants.IMAGING_RESULTS_LIST.IMAGING_RESULTS,
    loadingText: LabelConstants.LOADING_IMAGING_RESULTS,
    emptyText: LabelConstants.NO_IMAGING_RESULTS,
    help: [SECTIONS.HELP_CENTER.IMAGING_RESULTS, HELP.CHART_IMAGING_RESULTS],
    section: LabelConstants.PATINET_CHART_SUBSECTIONS.IMAGING_RESULTS,
    list: {
      route: CHART_IMAGING_RESULTS_LIST_SCREEN,
      manners: { screen: SCREENS.CHART_IMAGING_RESULTS, silent: true },
      trace: TRACES.IMAGING_RESULTS_SECTION.IMAGING_RESULTS_SECTION_LOAD,
      resets: [{ type: RESET_CHART_IMAGING_RESULTS }],
    },
    details: {
      route: CHART_IMAGING_RESULTS_DETAILS_SCREEN,
      screen: SCREENS.CHART_IMAGING_RESULTS_DETAILS_SCREEN,
      trace: TRACES.IMAGING_RESULTS_SECTION.IMAGING_RESULTS_DETAILS_SECTION_LOAD,
      resets: detailResets.map((type) => ({ type })),
    },
  },
} as const satisfies Record<ResultKind, object>;
