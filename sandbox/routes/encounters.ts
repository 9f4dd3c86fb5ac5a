/*
 * Lists a patient's encounters and the user's visits of today, and serves the summary, drawings,
 * history and papers of a single visit. Visits and patient cases come from different sources and
 * are brought into one shape, so that they can be filtered and sorted as one list. Routes for a
 * single visit go through openVisit, which finds the patient from the encounter's id and refuses
 * blocked ones.
 */
import type { VisitEncounter } from '../../src/api/types/chart';
import { caseFiles } from '../data/chart/correspondence';
import type { ChartFile } from '../data/chart/chart_files';
import {
  auditHistory,
  encounterDocuments,
  encounterSummary,
  isLost,
  jotterImages,
} from '../data/chart/encounters';
import { withGaps } from '../data/chart/gaps';
import { typedPage } from '../data/chart/scans';
import { encountersOf, visitEncounter, visitToday } from '../data/chart/visits';
import { nameOf, patients } from '../data/patients';
import type { Patient } from '../data/patients';
import { staffMember } from '../data/staff';
import { Content, Refusal } from '../service/router';
import type { Routes } from '../service/router';
import { openChart, openVisit } from './open_chart';

/**
 * Gives a case the shape of a visit. Every status but CLOSED is reported as OPEN, while stage
 * keeps the exact status.
 */
const caseEncounter = (one: ChartFile): VisitEncounter => ({
  encounterId: one.id,
  encounterTypeString: 'PATIENTCASE',
  encounterCurrentStatus: one.status === 'CLOSED' ? 'CLOSED' : 'OPEN',
  reasonForVisit: one.name,
  registrationDateTime: one.created.toISOString(),
  documentSubClass: one.subClass,
  stage: one.status,
  specialty: undefined,
});

/**
 * Keeps the encounters of the wanted types, the latest first. Without visitTypes the route passes
 * an empty list of types, and nothing matches.
 */
const encountersListed = (patient: Patient, types: string[]) => {
  // Both sources need a readable registrationDateTime: Date.parse gives NaN for anything else, and
  // the sort order would then be undefined.
  const encounters = [...encountersOf(patient).map(visitEncounter), ...caseFiles(patient).map(caseEncounter)]
    .filter(({ encounterTypeString }) => types.includes(encounterTypeString ?? ''))
    .sort((a, b) => Date.parse(b.registrationDateTime!) - Date.parse(a.registrationDateTime!));
  return withGaps(patient, encounters, 'registrationDateTime');
};

/** Whom the user has seen today, the latest first. */
const recentlySeen = (userName: string) => {
  const userId = staffMember(userName)?.userId;
  // Nothing here sorts by time. Reversing puts the latest first only while patients and their
  // visits of today are listed from early to late. The reversed array is a new one, so the shared
  // patients list keeps its order.
  return patients
    .filter(({ providerId, access }) => providerId === userId && access !== 'blocked')
    .flatMap((patient) =>
      visitToday(patient).map((visit) => ({
        ...visitEncounter(visit),
        patientId: patient.patientId,
        patientName: nameOf(patient),
      })),
    )
    .reverse();
};

export const encounters: Routes = {
  'GET interface/Encounters': ({ query, session }) =>
    query.get('action') === 'recent'
      ? recentlySeen(session.userName)
      : encountersListed(openChart(query), query.get('visitTypes')?.split(',') ?? []),
  'GET platform/suggestions': () => ['Hernandez', 'Nguyen', '555'],

  'GET interface/Encounters/:id': ({ params }) => {
    const { patient, visit } = openVisit(params.id);
    return encounterSummary(patient, visit);
  },
  'GET interface/Encounters/:id/JotterImages': ({ params }) => jotterImages(openVisit(params.id).visit),
  'GET interface/Encounters/:id/AuditHistory': ({ params }) => {
    const { patient, visit } = openVisit(params.id);
    return auditHistory(patient, visit);
  },

  // The papers of an encounter, or one page of them
  'GET interface/EncounterDocuments': ({ query }) => {
    // Called only for its refusals: an unknown location, an unknown patient or a blocked one ends
    // the request here.
    openChart(query);
    const { patient, visit } = openVisit(query.get('encounterId'));
    const found = encounterDocuments(patient, visit);
    const pageId = query.get('pageId');
    if (!pageId) return found;
    // The document must be among the papers of this very visit; a missing id matches none and is
    // refused too.
    if (!found.some(({ encounterDocumentId }) => encounterDocumentId === query.get('encounterDocumentId')))
      throw new Refusal(404, 'No such document.');
    // Lost pages are known by document and page together: page 2 of document 17 is looked up as
    // '17/2'.
    if (isLost(`${query.get('encounterDocumentId')}/${pageId}`)) throw new Refusal(404, 'No such page.');
    return new Content(
      'image/png',
      typedPage(['Consent to treatment', `Page ${pageId}`, '', nameOf(patient)]),
    );
  },
};
