/*
 * Writes up a visit as HTML and supplies what hangs on it: drawings, the audit history and scanned
 * papers. encounterSummary joins the sections of the written chart with those that talk makes from
 * the visit's problems, adds the tests ordered then, and wraps each one with written. Nothing is
 * stored here: random choices are seeded with the visit's id, so separate requests for the same
 * visit agree, such as the drawings in the summary and those from jotterImages.
 */
import type {
  AuditHistoryReply,
  EncounterDocument,
  EncounterSummaryReply,
  JotterImageRef,
  JotterImagesReply,
} from '../../../src/api/types/documents';
import { usDate } from '../dates';
import { departmentOf } from '../departments';
import { diagnosticsOf } from './diagnostics';
import { escaped, list } from '../html';
import { ageOf, yearsOf } from '../patients';
import type { Patient } from '../patients';
import { random } from '../random';
import { supportStaffOf } from '../staff';
import type { Visit } from './visits';
import { storyOf } from './stories';
import { recordsAt } from './written_chart';
import type { WrittenSection } from './written_chart';

/** Of one section of the summary, which refers to the drawing by its path. */
const drawingOf = ({ id }: Visit, name: string, share: number): JotterImageRef[] =>
  random('jotter', id, name).chance(share)
    ? [{ contentType: 'image/png', fileName: `${id}-${name}.png`, filePath: `/jotter/${id}/${name}.png` }]
    : [];

/** The provider draws at some visits. */
export const jotterImages = (visit: Visit): JotterImagesReply => ({
  HPI: drawingOf(visit, 'history', 0.15),
  ReviewOfSystems: undefined,
  PhysicalExam: drawingOf(visit, 'exam', 0.35),
});

/** Of every twelve drawings and scanned papers, one is lost. */
export const isLost = (name: string) => random('lost', name).chance(0.08);

/**
 * A section may have no list of drawings at all, and the default turns that into an empty text.
 */
const pictures = (images: JotterImageRef[] = []) =>
  images.map(({ filePath }) => `<img src="${filePath}" alt="Drawing">`).join('');

/**
 * The body goes in as HTML, so whoever makes a section must escape its texts first. The name
 * becomes the id, which is what a link within the page, such as #AssessmentPlan, points to. An
 * empty body gets a placeholder, so the section still shows.
 */
const written = ({ name, title, body }: WrittenSection) =>
  `<div class="clinicalsummary" id="${name}" sectionname="${name}"><h3>${title}</h3>${body || '<p class="emptysummary">None recorded</p>'}</div>`;

/**
 * Returns exactly three sections in a fixed order. encounterSummary takes them apart by position,
 * so the history has to stay first.
 */
const talk = (patient: Patient, visit: Visit): WrittenSection[] => {
  const { HPI, PhysicalExam } = jotterImages(visit);
  // The name is set after the spread, so that of the condition wins over any name in the story.
  const stories = visit.problems.map((problem) => ({ ...storyOf(problem), name: problem.condition.name }));
  const complaint = `${patient.firstName}, ${ageOf(patient, visit.date)}, comes for: ${visit.reason.toLowerCase()}.`;
  const history = stories.map(
    (story) =>
      `<div class="hpi_template_summary"><b>${escaped(story.name)}</b>: ${escaped(story.history)}.</div>`,
  );
  // The text None marks a story without a symptom and would otherwise be listed as one.
  const symptoms = stories
    .filter(({ symptom }) => symptom !== 'None')
    .map(({ symptom }) => `<b>${escaped(symptom)}</b>`);
  // A problem without a finding adds nothing, not even an empty paragraph.
  const findings = stories.flatMap(({ finding }) =>
    finding ? `<p class="abnormalpe">${escaped(finding)}.</p>` : [],
  );
  return [
    {
      name: 'HPI',
      title: 'History of Present Illness',
      body: `<p>${escaped(complaint)}</p>${history.join('')}${pictures(HPI)}`,
    },
    {
      name: 'ReviewOfSystems',
      title: 'Review of Systems',
      body: `${list(symptoms)}<p>No fever, no weight loss, no chest pain.</p>`,
    },
    {
      name: 'PhysicalExam',
      title: 'Physical Exam',
      body: `<p class="normalpe">Alert, in no distress. Abdomen soft.</p>${findings.join('')}${pictures(PhysicalExam)}`,
    },
  ];
};

/** What was written at a visit, or ordered without one. */
export const encounterSummary = (patient: Patient, visit: Visit): EncounterSummaryReply => {
  const { locationName } = departmentOf(visit.locationId);
  const chart = recordsAt(patient, visit);
  // Awaited tests are included, since the section lists what was ordered and not what came back.
  const tests = diagnosticsOf(patient).filter((one) => one.visit.id === visit.id);
  const orders = {
    name: 'Orders',
    title: 'Orders',
    body: list(tests.map(({ test }) => escaped(test.name))),
  };
  // The history stands near the top and the other two sections after the vaccines, so they are
  // split here.
  const [history, ...examination] = talk(patient, visit);
  // Without a meeting there is no history or examination to show, only the patient, the
  // medications, the plan and the orders. Otherwise pregnancies are left out when empty, while
  // other empty sections keep their heading and the placeholder.
  const sections = visit.isOrdersOnly
    ? [chart.patient, chart.medications, chart.plan, orders]
    : [
        chart.patient,
        history!,
        chart.vitals,
        chart.allergies,
        chart.medications,
        ...(chart.pregnancies.body ? [chart.pregnancies] : []),
        chart.family,
        chart.social,
        chart.vaccines,
        ...examination,
        chart.results,
        chart.plan,
        orders,
      ];
  const when = yearsOf(patient) < 18 ? 'in 6 months' : 'in 3 months';
  return {
    summary: [
      `<div id="SUMMARYHEADER"><b>${escaped(visit.reason)}</b> ${usDate(visit.date, '/')}, ${locationName}, ${visit.provider.fullName}</div>`,
      '<div class="clinicalsummary"><a href="#AssessmentPlan">Go to assessment and plan</a></div>',
      ...sections.map(written),
      `<div class="clinicalsummary"><div class="encountercareplan_summary">Goals were set with the patient.</div><div class="returntooffice">Return to office: ${when}</div><p class="reviewedmessage">Medications reviewed with the patient</p></div>`,
    ].join('\n'),
  };
};

export const auditHistory = (patient: Patient, visit: Visit): AuditHistoryReply => {
  // Seeded with the visit, so the same person is named each time the history is opened.
  const nurse = random('audit', visit.id).pick(supportStaffOf(visit.locationId)).fullName;
  const { fullName } = visit.provider;
  // Minutes count from the beginning of the visit and go up, as the list isn't sorted later. For a
  // visit that begins at 9:00 the encounter is opened at 9:12 and closed at 10:35.
  const steps: [minutes: number, by: string, what: string][] = [
    [0, nurse, 'Checked in'],
    [5, nurse, 'Vitals entered'],
    [12, fullName, 'Encounter opened'],
    [31, fullName, 'Assessment and plan signed'],
    [95, fullName, 'Encounter closed'],
  ];
  const { timeZone } = departmentOf(patient.locationId);
  const items = steps.map(([minutes, by, what]) => {
    // The zone is passed on because toLocaleString would otherwise use that of the machine the
    // code runs on.
    const time = new Date(visit.begin.getTime() + minutes * 60_000).toLocaleString('en-US', { timeZone });
    return `<strong>${what}</strong> by <span>${by}</span> ${time}`;
  });
  return { auditHistory: list(items) };
};

/** Papers that were scanned at the visit. */
export const encounterDocuments = (patient: Patient, visit: Visit): EncounterDocument[] => {
  // One source serves all the draws below: whether there are papers, how many, and then the pages
  // of each. Changing their order would change the papers of existing visits.
  const { chance, int } = random('encounter documents', visit.id);
  if (!chance(0.3)) return [];
  return Array.from({ length: int(1, 3) }, (_, index) => {
    // There are at most three papers, so the number added to the visit's id is a single digit.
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
