import type {
  AuditHistoryReply,
  EncounterDocument,
  EncounterSummaryReply,
  JotterImagesReply,
} from '../../../src/api/types/documents';
import { allergiesReply } from './allergies';
import { usDate } from '../dates';
import { departmentOf } from '../departments';
import { diagnosticsOf } from './diagnostics';
import { medicationsOf } from './medications';
import { ageOf } from '../patients';
import type { Patient } from '../patients';
import { random } from '../random';
import { supportStaffOf } from '../staff';
import type { Visit } from './visits';
import { vitalsReply } from './vitals';

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

const section = (name: string, title: string, body: string) =>
  `<div class="clinicalsummary" sectionname="${name}"><h3>${title}</h3>${body || '<p class="emptysummary">None recorded</p>'}</div>`;

const list = (items: string[]) =>
  items.length ? `<ul>${items.map((item) => `<li>${item}</li>`).join('')}</ul>` : '';

const table = (rows: string[][]) =>
  rows.length
    ? `<table>${rows.map((cells) => `<tr>${cells.map((cell) => `<td>${cell}</td>`).join('')}</tr>`).join('')}</table>`
    : '';

/** The provider draws at some visits; the summary refers to the drawing by its path. */
const drawingOf = ({ id }: Visit) =>
  random('jotter', id).chance(0.35)
    ? { contentType: 'image/png', fileName: `${id}-exam.png`, filePath: `/jotter/${id}/exam.png` }
    : undefined;

export const jotterImages = (visit: Visit): JotterImagesReply => {
  const image = drawingOf(visit);
  return { HPI: null, ReviewOfSystems: [], PhysicalExam: image ? [image] : [] };
};

const vitalsAt = (patient: Patient, visit: Visit) =>
  (vitalsReply(patient)[0]?.results ?? [])
    .filter(({ eventId, value }) => String(eventId).startsWith(visit.id) && value)
    .map(({ display, value, resultUnits }) => [display!, `${value} ${resultUnits?.value ?? ''}`]);

export const encounterSummary = (patient: Patient, visit: Visit): EncounterSummaryReply => {
  const { firstName, lastName, born, sex } = patient;
  const { locationName } = departmentOf(visit.locationId);
  const medications = medicationsOf(patient).filter(
    ({ started, stopped }) => started <= visit.date && (!stopped || stopped > visit.date),
  );
  const tests = diagnosticsOf(patient).filter((one) => one.visit.id === visit.id);
  const allergies = allergiesReply(patient).objects ?? [];
  const drawn = drawingOf(visit);
  const complaint = `${firstName}, ${ageOf(patient, visit.date)}, comes for: ${visit.reason.toLowerCase()}.`;
  const plan = visit.problems.map(
    ({ condition, note }) =>
      `<div class="dxheadingsummary">${escaped(condition.name)} (${condition.code})</div><div class="dxorderssummary">${escaped(note ?? 'Continue the current treatment')}</div>`,
  );
  return {
    summary: [
      `<div id="SUMMARYHEADER"><b>${escaped(visit.reason)}</b> ${usDate(visit.date, '/')}, ${locationName}, ${visit.provider.fullName}</div>`,
      section(
        'Patient',
        'Patient',
        table([
          ['Name', escaped(`${firstName} ${lastName}`)],
          ['Date of birth', `${usDate(born, '/')} (${ageOf(patient, visit.date)}, ${sex})`],
        ]),
      ),
      section('HPI', 'History of Present Illness', `<p>${escaped(complaint)}</p>`),
      section('Vitals', 'Vitals', table(vitalsAt(patient, visit))),
      section(
        'AllergyList',
        'Allergies',
        list(
          allergies.map(({ allergyName }) => `<span class="activeallergy">${escaped(allergyName!)}</span>`),
        ),
      ),
      section(
        'MedicationList',
        'Medications',
        list(medications.map(({ drug }) => `<b>${escaped(drug.name)}</b><br>${escaped(drug.sig)}`)),
      ),
      section(
        'PhysicalExam',
        'Physical Exam',
        `<p class="normalpe">Alert, in no distress. Heart regular, lungs clear.</p>${drawn ? `<img src="${drawn.filePath}">` : ''}`,
      ),
      section('AssessmentPlan', 'Assessment and Plan', plan.join('')),
      section('Orders', 'Orders', list(tests.map(({ test }) => escaped(test.name)))),
    ].join('\n'),
  };
};

export const auditHistory = (patient: Patient, visit: Visit): AuditHistoryReply => {
  const nurse = random('audit', visit.id).pick(supportStaffOf(visit.locationId)).fullName;
  const { fullName } = visit.provider;
  const steps: [minutes: number, by: string, what: string][] = [
    [0, nurse, 'Checked in'],
    [5, nurse, 'Vitals entered'],
    [12, fullName, 'Encounter opened'],
    [31, fullName, 'Assessment and plan signed'],
    [95, fullName, 'Encounter closed'],
  ];
  const { timeZone } = departmentOf(patient.locationId);
  const items = steps.map(([minutes, by, what]) => {
    const time = new Date(visit.begin.getTime() + minutes * 60_000).toLocaleString('en-US', { timeZone });
    return `<strong>${what}</strong> <span>${by}</span> ${time}`;
  });
  return { auditHistory: list(items) };
};

/** Papers that were scanned at the visit. */
export const encounterDocuments = (patient: Patient, visit: Visit): EncounterDocument[] => {
  const { chance, int } = random('encounter documents', visit.id);
  if (!chance(0.3)) return [];
  return Array.from({ length: int(1, 3) }, (_, index) => {
    const encounterDocumentId = `${visit.id}${index + 1}`;
    return {
      encounterDocumentId,
      personId: patient.patientId,
      encounterId: visit.id,
      locationId: visit.locationId,
      createdDate: visit.begin.toISOString(),
      pages: Array.from({ length: int(1, 3) }, (__, page) => ({ pageId: page + 1 })),
    };
  });
};
