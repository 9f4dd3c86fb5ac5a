import type { ChartResultItem } from '../../api/types/results';
import type {
  CHART_IMAGING_RESULTS_DETAILS_SCREEN,
  CHART_IMAGING_RESULTS_LIST_SCREEN,
  CHART_LAB_RESULTS_DETAILS_SCREEN,
  CHART_LAB_RESULTS_LIST_SCREEN,
  CHART_VITALS_LIST_SCREEN,
} from '../../foundation/routes';
import type { SectionParams } from '../patient/routes';

export interface ResultDetailsRouteParams {
  title: string;
  selectedResult: ChartResultItem;
}
import type { ScreensOf } from '../../foundation/screen_props';

export type ResultsRoutes = {
  [CHART_LAB_RESULTS_LIST_SCREEN]: SectionParams;
  [CHART_LAB_RESULTS_DETAILS_SCREEN]: ResultDetailsRouteParams;
  [CHART_IMAGING_RESULTS_LIST_SCREEN]: SectionParams;
  [CHART_IMAGING_RESULTS_DETAILS_SCREEN]: ResultDetailsRouteParams;
  [CHART_VITALS_LIST_SCREEN]: SectionParams;
};

export const resultsScreens: ScreensOf<ResultsRoutes> = {};
