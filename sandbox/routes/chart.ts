/*
 * Answers the requests that fill a patient's chart: its sections, the banner, and the lists of
 * allergies, vitals, vaccines, problems and medications. Most routes wrap a reply builder in
 * ofPatient, which has openChart check the location and find the patient by personId before the
 * builder runs. Routes that need more than the patient call openChart themselves and pass the
 * extra query values on. The section list and the order metadata are the same for everyone, so
 * they open no chart.
 */
import type { ChartOptionsReply } from '../../src/api/types/patient';
import { allergiesReply } from '../data/chart/allergies';
import {
  careTeamReply,
  imagingReply,
  insurancesReply,
  labReply,
  pharmaciesReply,
  portalStatusReply,
} from '../data/chart/banner';
import {
  dosageWarnings,
  drugLoadWarnings,
  drugWarnings,
  historyEvents,
  isMedicationType,
  medicationsReply,
} from '../data/chart/medications';
import { obHistoryReply, pregnancyProblemsReply } from '../data/chart/pregnancies';
import { problemsReply } from '../data/chart/problems';
import { orderMetaData, vaccinesReply } from '../data/chart/vaccines';
import { vitalsReply } from '../data/chart/vitals';
import { Refusal } from '../service/router';
import type { Routes } from '../service/router';
import { ofPatient, openChart, openPatient } from './open_chart';

/**
 * The order matters: a name's place in this list becomes its sequenceNumber, and its code is made
 * from the name. 'Lab Results', the seventh, gets sequenceNumber 6 and the code LAB_RESULTS.
 */
const sections = [
  'Documents',
  'Allergies',
  'Problems',
  'Medications',
  'Vaccines',
  'Vitals',
  'Lab Results',
  'Imaging Results',
  'Visits',
  // The app has no page for it.
  'Care Plans',
];

const chartOptions: ChartOptionsReply = {
  OP: [
    {
      sectionName: 'CHART',
      code: 'CHART',
      isVisible: true,
      parentCode: 'ANDROID_PATIENT_TAB_BAR',
      subSectionTabs: sections.map((sectionName, sequenceNumber) => ({
        sectionName,
        code: sectionName.toUpperCase().replaceAll(' ', '_'),
        sequenceNumber,
        isVisible: true,
        parentCode: 'CHART',
      })),
    },
  ],
  IP: [],
};

export const chart: Routes = {
  'GET platform/sections/ANDROID_PATIENT_TAB_BAR/subsections': () => chartOptions,

  // The patient's banner
  'GET interface/LabLocations': ofPatient(labReply),
  'GET interface/PatientImaging': ofPatient(imagingReply),
  'GET interface/OBHistory/BannerInfo': ofPatient(obHistoryReply),
  'GET interface/PatientPharmacies': ofPatient(pharmaciesReply),
  'GET interface/CareTeam': ofPatient(careTeamReply),
  'GET interface/PatientPortalStatus': ofPatient(portalStatusReply),
  'GET interface/Patients/:patientId/Insurance': ({ params }) =>
    insurancesReply(openPatient(params.patientId)),

  'GET interface/Allergies': ofPatient(allergiesReply),
  'GET interface/Vitals': ofPatient(vitalsReply),
  'GET interface/PatientImmunizations': ofPatient(vaccinesReply),
  'GET interface/OrderMetadata': () => orderMetaData,

  'GET interface/Problems': ({ query }) => {
    if (query.get('showPregnancyProblemsOnly') === 'true') return pregnancyProblemsReply(openChart(query));
    // The full list names its patient in personIds, but openChart reads only personId, so the
    // value is copied there first. The pregnancy list above returns before this and keeps the
    // personId it was sent.
    query.set('personId', query.get('personIds') ?? '');
    return problemsReply(openChart(query));
  },

  'GET interface/PatientMedications': ({ query }) => {
    const type = query.get('medicationType');
    // Checked before the chart is opened, so a request with both a wrong kind and an unknown
    // patient gets 400, not 404.
    if (!isMedicationType(type)) throw new Refusal(400, 'The request names no known kind of medications.');
    return medicationsReply(openChart(query), type);
  },
  'GET interface/MedicationHistoryEvents': ({ query }) =>
    historyEvents(openChart(query), query.get('fdbMedicationId') ?? ''),
  'GET interface/DrugWarnings': ofPatient(drugWarnings),
  'GET interface/DrugLoadWarnings': ofPatient(drugLoadWarnings),
  'GET interface/DosageRangeWarnings': ofPatient(dosageWarnings),
};
