import type { AllergyRecord } from '../../api/types/chart';
import {
  ALLERGY_DETAILS,
  ALLERGY_LIST,
  type MEDICATION_LIST,
  PATIENT_CHART,
  type PROBLEM_LIST,
  type VACCINE_LIST,
  type VISITS_LIST,
} from '../../foundation/routes';
import type { SectionParams } from '../patient/routes';
import { AllergyDetailsScreen } from './AllergyDetailsScreen/AllergyDetailsScreen';
import { AllergyListScreen } from './AllergyListScreen/AllergyListScreen';
import { PatientChartScreen } from './PatientChartScreen/PatientChartScreen';
import type { ScreensOf } from '../../foundation/screen_props';

export type ChartRoutes = {
  /** "true" for an appointment by video. */
  [PATIENT_CHART]: { title: string };
  [ALLERGY_LIST]: SectionParams;
  [ALLERGY_DETAILS]: { title: string; item: AllergyRecord; selectedValue: number };
  [PROBLEM_LIST]: SectionParams;
  [MEDICATION_LIST]: SectionParams;
  [VACCINE_LIST]: SectionParams;
  [VISITS_LIST]: SectionParams;
};

export const chartScreens: ScreensOf<ChartRoutes> = {
  [PATIENT_CHART]: () => PatientChartScreen,
  [ALLERGY_LIST]: () => AllergyListScreen,
  [ALLERGY_DETAILS]: () => AllergyDetailsScreen,
};
