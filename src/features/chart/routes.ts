/*
 * Ties the route names of the chart to the parameters they take and to the screens they show.
 * ChartRoutes holds the parameters and chartScreens the components, both keyed by the same
 * constants, so a new route needs an entry in each. The five lists share SectionParams, while the
 * detail routes carry parameters of their own.
 */
import type { AllergyRecord } from '../../api/types/chart';
import {
  ALLERGY_DETAILS,
  ALLERGY_LIST,
  MEDICATION_DETAILS,
  MEDICATION_LIST,
  PATIENT_CHART,
  PROBLEM_DETAILS,
  PROBLEM_LIST,
  VACCINE_DETAILS,
  VACCINE_LIST,
  VISITS_LIST,
} from '../../foundation/routes';
import type { ScreensOf } from '../../foundation/screen_props';
import type { SectionParams } from '../patient/routes';
import { AllergyDetailsScreen } from './AllergyDetailsScreen/AllergyDetailsScreen';
import { AllergyListScreen } from './AllergyListScreen/AllergyListScreen';
import {
  MedicationDetailsScreen,
  type MedicationDetailsRouteParams,
} from './MedicationDetailsScreen/MedicationDetailsScreen';
import { MedicationListScreen } from './MedicationListScreen/MedicationListScreen';
import { PatientChartScreen } from './PatientChartScreen/PatientChartScreen';
import {
  ProblemDetailsScreen,
  type ProblemDetailsRouteParams,
} from './ProblemDetailsScreen/ProblemDetailsScreen';
import { ProblemListScreen } from './ProblemListScreen/ProblemListScreen';
import {
  VaccineDetailsScreen,
  type VaccineDetailsRouteParams,
} from './VaccineDetailsScreen/VaccineDetailsScreen';
import { VaccineListScreen } from './VaccineListScreen/VaccineListScreen';
import { VisitsListScreen } from './VisitsListScreen/VisitsListScreen';

export type ChartRoutes = {
  /** "true" for an appointment by video. */
  [PATIENT_CHART]: { title: string };
  [ALLERGY_LIST]: SectionParams;
  /**
   * The whole record travels with the route, not an id to load it by, so the page shows the
   * allergy as it was when it was opened.
   */
  [ALLERGY_DETAILS]: { title: string; item: AllergyRecord; selectedValue: number };
  [PROBLEM_LIST]: SectionParams;
  [PROBLEM_DETAILS]: ProblemDetailsRouteParams;
  [MEDICATION_LIST]: SectionParams;
  [MEDICATION_DETAILS]: MedicationDetailsRouteParams;
  [VACCINE_LIST]: SectionParams;
  [VACCINE_DETAILS]: VaccineDetailsRouteParams;
  [VISITS_LIST]: SectionParams;
};

/**
 * Each value is a function that returns the component, not the component itself. The import is
 * thus read only when the function is called, which lets this table be built even while a screen
 * in an import cycle with it is still loading.
 */
export const chartScreens: ScreensOf<ChartRoutes> = {
  [PATIENT_CHART]: () => PatientChartScreen,
  [ALLERGY_LIST]: () => AllergyListScreen,
  [ALLERGY_DETAILS]: () => AllergyDetailsScreen,
  [PROBLEM_LIST]: () => ProblemListScreen,
  [PROBLEM_DETAILS]: () => ProblemDetailsScreen,
  [MEDICATION_LIST]: () => MedicationListScreen,
  [MEDICATION_DETAILS]: () => MedicationDetailsScreen,
  [VACCINE_LIST]: () => VaccineListScreen,
  [VACCINE_DETAILS]: () => VaccineDetailsScreen,
  [VISITS_LIST]: () => VisitsListScreen,
};
