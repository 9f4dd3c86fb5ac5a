import type { AllergyRecord } from '../../api/types/chart';
import type {
  ALLERGY_DETAILS,
  ALLERGY_LIST,
  MEDICATION_LIST,
  PATIENT_CHART,
  PROBLEM_LIST,
  VACCINE_LIST,
  VISITS_LIST,
} from '../../foundation/routes';
import type { SectionParams } from '../patient/routes';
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

export const chartScreens: ScreensOf<ChartRoutes> = {};
