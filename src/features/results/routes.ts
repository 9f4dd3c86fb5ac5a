/*
 * Ties each results route to its parameters and to the screen that draws it. The type gives the
 * parameters by route name and the map gives the components under the same names, so a new route
 * needs an entry in both. Labs and imaging share one list component and one details component.
 */
import type { ChartResultItem } from '../../api/types/results';
import {
  CHART_IMAGING_RESULTS_DETAILS_SCREEN,
  CHART_IMAGING_RESULTS_LIST_SCREEN,
  CHART_LAB_RESULTS_DETAILS_SCREEN,
  CHART_LAB_RESULTS_LIST_SCREEN,
  CHART_VITALS_DETAILS_LIST_SCREEN,
  CHART_VITALS_LIST_SCREEN,
} from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';
import type { SectionParams } from '../patient/routes';
import { ResultDetailsScreen } from './ResultDetailsScreen/ResultDetailsScreen';
import { ResultListScreen } from './ResultListScreen/ResultListScreen';
import { VitalHistoryScreen } from './VitalHistoryScreen/VitalHistoryScreen';
import type { Reading } from './vitals/readings';
import { VitalsListScreen } from './VitalsListScreen/VitalsListScreen';

export interface ResultDetailsRouteParams {
  title: string;
  selectedResult: ChartResultItem;
}

/**
 * The computed keys compile only while the route constants keep their literal types; widened to
 * `string` they would be rejected.
 */
export type ResultsRoutes = {
  [CHART_LAB_RESULTS_LIST_SCREEN]: SectionParams;
  [CHART_LAB_RESULTS_DETAILS_SCREEN]: ResultDetailsRouteParams;
  [CHART_IMAGING_RESULTS_LIST_SCREEN]: SectionParams;
  [CHART_IMAGING_RESULTS_DETAILS_SCREEN]: ResultDetailsRouteParams;
  [CHART_VITALS_LIST_SCREEN]: SectionParams;
  /** The readings of the vital that the title names, the newest first. */
  [CHART_VITALS_DETAILS_LIST_SCREEN]: { title: string; vitalsList: Reading[] };
};

/**
 * Each entry is a function, so an imported screen is read when the function is called and not
 * while this module loads.
 */
export const resultsScreens: ScreensOf<ResultsRoutes> = {
  [CHART_LAB_RESULTS_LIST_SCREEN]: () => ResultListScreen,
  [CHART_LAB_RESULTS_DETAILS_SCREEN]: () => ResultDetailsScreen,
  [CHART_IMAGING_RESULTS_LIST_SCREEN]: () => ResultListScreen,
  [CHART_IMAGING_RESULTS_DETAILS_SCREEN]: () => ResultDetailsScreen,
  [CHART_VITALS_LIST_SCREEN]: () => VitalsListScreen,
  [CHART_VITALS_DETAILS_LIST_SCREEN]: () => VitalHistoryScreen,
};
