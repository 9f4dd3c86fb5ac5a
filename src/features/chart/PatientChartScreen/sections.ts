/*
 * Decides which chart sections a user is offered, and in what order. The service sends tabs with a
 * code, a heading and a sequence number; chartSections adds the icon, feature toggle, analytics
 * name and route that the app holds for that code. getOfferedSections joins the two, so a new
 * section needs an entry here as well as a tab from the service. The result is built anew on each
 * call and no state is kept.
 */
import type { ChartSectionTab } from '../../../api/types/patient';
import { AppImages } from '../../../components/images/AppImages';
import type { Picture } from '../../../components/images/picture';
import { featureTogglesInUse, isSubFeatureEnabled } from '../../../foundation/feature_toggles';
import {
  ALLERGY_LIST,
  CHART_IMAGING_RESULTS_LIST_SCREEN,
  CHART_LAB_RESULTS_LIST_SCREEN,
  CHART_VITALS_LIST_SCREEN,
  DOCUMENTS_LIST,
  MEDICATION_LIST,
  PROBLEM_LIST,
  VACCINE_LIST,
  VISITS_LIST,
} from '../../../foundation/routes';
import type { AppRoutes } from '../../../foundation/screen_props';
import type { SectionParams } from '../../patient/routes';

/** The routes that open as a section does. */
type SectionRoute = {
  /**
   * Maps each route to its own name if it accepts SectionParams and to never otherwise; the lookup
   * by keyof below then gathers the remaining names into a union. A route that demands further
   * parameters drops out, so naming it in chartSections fails to compile.
   */
  [Name in keyof AppRoutes]: SectionParams extends AppRoutes[Name] ? Name : never;
}[keyof AppRoutes];

interface ChartSection {
  Icon: Picture;
  /**
   * Checked as a sub-feature of PATIENT_CHART, not on its own.
   */
  toggle: string;
  /** What analytics call it. */
  name: string;
  route: SectionRoute;
}

const TOGGLES = featureTogglesInUse;

/** The sections that this app can show, by the codes of the service. */
const chartSections: Partial<Record<string, ChartSection>> = {
  DOCUMENTS: {
    Icon: AppImages.Documents,
    toggle: TOGGLES.PATIENT_CHART_DOCUMENT,
    name: 'Documents',
    route: DOCUMENTS_LIST,
  },
  ALLERGIES: {
    Icon: AppImages.Allergies,
    toggle: TOGGLES.PATIENT_CHART_ALLERGY,
    name: 'allergies',
    route: ALLERGY_LIST,
  },
  PROBLEMS: {
    Icon: AppImages.Problems,
    toggle: TOGGLES.PATIENT_CHART_PROBLEM,
    name: 'problems',
    route: PROBLEM_LIST,
  },
  MEDICATIONS: {
    Icon: AppImages.Medicines,
    toggle: TOGGLES.PATIENT_CHART_MEDICATION,
    name: 'medications',
    route: MEDICATION_LIST,
  },
  VACCINES: {
    Icon: AppImages.Vaccines,
    toggle: TOGGLES.PATIENT_CHART_IMMUNIZATION,
    name: 'vaccines',
    route: VACCINE_LIST,
  },
  VITALS: {
    Icon: AppImages.Vitals,
    toggle: TOGGLES.PATIENT_CHART_VITALS,
    name: 'chartvitals',
    route: CHART_VITALS_LIST_SCREEN,
  },
  LAB_RESULTS: {
    Icon: AppImages.Lab,
    toggle: TOGGLES.PATIENT_CHART_LAB_RESULTS,
    name: 'labresult',
    route: CHART_LAB_RESULTS_LIST_SCREEN,
  },
  IMAGING_RESULTS: {
    Icon: AppImages.Imaging,
    toggle: TOGGLES.PATIENT_CHART_IMAGING,
    name: 'imaging',
    route: CHART_IMAGING_RESULTS_LIST_SCREEN,
  },
  VISITS: {
    Icon: AppImages.Visits,
    toggle: TOGGLES.PATIENT_CHART_VISIT,
    name: 'visitHistory',
    route: VISITS_LIST,
  },
};

/**
 * The title is the service's sectionName, so the wording of a row can change without a change to
 * the app.
 */
export interface OfferedSection extends ChartSection {
  title: string;
}

/** What the service lists, the app knows and the practice has switched on, in the order of the service. */
export const getOfferedSections = (tabs: readonly ChartSectionTab[]): OfferedSection[] =>
  [...tabs]
    .sort((a, b) => Number(a.sequenceNumber) - Number(b.sequenceNumber))
    .flatMap(({ code = '', sectionName = '', isVisible }) => {
      // The list is copied before sorting because sort works in place and tabs is readonly. Number
      // makes the comparison numeric, so '2' comes before '10' even if the numbers arrive as text.
      // A code without an entry in chartSections yields undefined here, and the tab is dropped.
      const section = chartSections[code];
      const isOffered = isVisible && section && isSubFeatureEnabled(TOGGLES.PATIENT_CHART, section.toggle);
      // flatMap filters and maps in one pass: an empty array adds nothing, a single-element array
      // adds the section.
      return isOffered ? [{ ...section, title: sectionName }] : [];
    });
