/*
 * Makes up the paperwork around a patient: cases, phone messages, administrative and clinical
 * documents, letters, and records from elsewhere. All of it goes through file, which derives the
 * id from patient, kind and number and fills in status, assignee and urgency. Two functions work
 * the other way and turn a finished document into replies: one describes it as a case, the other
 * invents the steps that led to its status. The numbers given to file must therefore be unique
 * within a kind.
 */
import type { AssociatedPatientCase, DocumentActionHistoryEntry } from '../../../src/api/types/documents';
import { daysAgo } from '../dates';
import { departmentOf } from '../departments';
import { documentClasses, file } from './chart_files';
import type { ChartFile, DocumentClass } from './chart_files';
import { idOf, perPatient } from './ids';
import { medicationsOf } from './medications';
import { ageOf, yearsOf } from '../patients';
import type { Patient } from '../patients';
import { random } from '../random';
import { supportStaffOf } from '../staff';
import { visitsOf } from './visits';

/** A moment in the last days, within office hours. */
const lately = (days: number, { int }: ReturnType<typeof random>) =>
  new Date(Date.parse(`${daysAgo(int(1, days))}T13:00:00Z`) + int(0, 540) * 60_000);

// Patient cases

/** Those that name a drug are of patients who take one. */
const cases: [subject: string, text: string, callType: string, fromYears?: number][] = [
  ['Refill request', 'Asks for a refill of DRUG, has three days left', 'Refill'],
  ['Side effects', 'Feels dizzy in the morning since starting DRUG', 'Clinical question'],
  ['Test results', 'Would like to talk about the latest results', 'Results', 18],
  ['Symptoms since last visit', 'Cough has not improved after a week, no fever', 'Clinical question'],
  ['Form to be completed', 'Needs a signed form by Friday', 'Administrative'],
  ['Referral', 'The specialist has no record of the referral', 'Referral'],
  ['Billing question', 'Was billed twice for the same visit', 'Billing'],
];

export const caseFiles = perPatient('cases', (patient, source): ChartFile[] => {
  // Only drugs that can be refilled and are still taken are named in a case.
  const regular = medicationsOf(patient).filter(({ refills, stopped }) => refills && !stopped);
  // Cases that mention DRUG are dropped if there is no such drug, since the pick below needs at
  // least one. A child without regular drugs keeps four of the seven.
  const possible = cases.filter(
    ([, text, , fromYears = 0]) =>
      yearsOf(patient) >= fromYears && (regular.length || !text.includes('DRUG')),
  );
  return source.sample(possible, source.int(1, 5)).map(([subject, text, callType], index) => {
    // The replacement is a function, so a drug is picked only if the text really contains DRUG,
    // and never from an empty list.
    const description = text.replace('DRUG', () => source.pick(regular).drug.name);
    const isCalledBack = source.chance(0.7);
    // The same kind and number go to file and to idOf, which makes the case id in the record equal
    // to the id of the document. The days are drawn in two steps, which favors recent cases; those
    // older than 60 days come out closed.
    return file(patient, 'patientCase', index + 1, {
      documentClass: 'PATIENTCASE',
      subClass: callType,
      name: subject,
      created: lately(source.pick([7, 30, 200]), source),
      labels: {
        Type: 'Patient Case',
        Source: source.pick(['Phone', 'Patient Portal']),
        'Case Description': description,
        ...(source.chance(0.2) && { 'Person to Call (if other than patient)': patient.contact.name }),
      },
      record: {
        patientCaseId: idOf(patient, 'patientCase', index + 1),
        subject,
        messageDescription: subject,
        callType,
        isOutboundOnly: source.chance(0.1),
        ...(isCalledBack && { callbackNumber: patient.phones.cell, callbackNumberType: 'Mobile' }),
      },
    });
  });
});

/**
 * The description is read back from the label "Case Description", so that label must keep its
 * name. The record itself holds only the subject in messageDescription.
 */
export const associatedCase = (one: ChartFile): AssociatedPatientCase => ({
  patientCaseId: one.id,
  personId: one.patient.patientId,
  locationId: one.patient.locationId,
  status: one.status,
  priority: one.isUrgent ? '1' : '2',
  subject: one.name,
  messageDescription: one.labels['Case Description'],
  createdBy: one.createdBy,
  createdDateTime: one.created.toISOString(),
  createdDate: one.created.toISOString(),
  timeZone: departmentOf(one.patient.locationId).timeZone,
});

// Phone messages, administrative and clinical documents, letters

type Template = [
  documentClass: DocumentClass,
  name: string,
  subClass: string,
  pages: number,
  fromYears?: number,
];

/**
 * No pages means that it came by phone, otherwise by fax. Templates without an age suit everybody.
 */
const templates: Template[] = [
  ['PHONEMESSAGE', 'Please call back about the appointment', 'General', 0],
  ['PHONEMESSAGE', 'Pharmacy asks to clarify the directions', 'Pharmacy', 0],
  ['PHONEMESSAGE', 'Home nurse reports blood pressure 158/92', 'Clinical', 0, 65],
  ['ADMIN', 'Prior authorization form', 'Insurance', 2],
  ['ADMIN', 'Disability parking application', 'Forms', 1, 50],
  ['ADMIN', 'Release of records', 'Forms', 3],
  ['CLINICALDOCUMENT', 'Cardiology consultation note', 'Consultations', 3, 40],
  ['CLINICALDOCUMENT', 'Emergency department discharge summary', 'Hospital', 4],
  ['CLINICALDOCUMENT', 'Physical therapy progress note', 'Consultations', 2, 8],
  ['CLINICALDOCUMENT', 'Colonoscopy report', 'Procedures', 2, 45],
];

/**
 * Age can leave fewer templates than the six that may be asked for: a child of 5 has five.
 */
const messages = (patient: Patient, source: ReturnType<typeof random>): ChartFile[] =>
  source
    .sample(
      templates.filter(([, , , , fromYears = 0]) => yearsOf(patient) >= fromYears),
      source.int(2, 6),
    )
    .map(([documentClass, name, subClass, pages], index) => {
      // Clinical documents share their kind with letters and records brought along. They are
      // numbered from 1, the records have 400 and the letters start at 500, so their ids stay
      // apart.
      const kind = documentClass === 'CLINICALDOCUMENT' ? 'document' : 'message';
      // Needed before the document exists, because its record repeats the id under a name that
      // depends on the class.
      const id = idOf(patient, kind, index + 1);
      return file(patient, kind, index + 1, {
        documentClass,
        name,
        subClass,
        pages,
        created: lately(source.pick([10, 35, 300]), source),
        labels: { Type: documentClasses[documentClass], Source: pages ? 'Fax' : 'Phone' },
        record: {
          messageDescription: name,
          internalNote: source.chance(0.4) ? 'Patient was told that we answer by tomorrow.' : '',
          ...(documentClass === 'ADMIN' && { adminId: id }),
          ...(documentClass === 'PHONEMESSAGE' && { phoneMessageId: id }),
        },
      });
    });

/**
 * Takes the first three check-ups in the list and writes each letter a day after the visit began.
 * Passing the visit also makes its provider the provider of the letter. Letters wait for nobody,
 * so any from before today is closed.
 */
const letters = (patient: Patient): ChartFile[] =>
  visitsOf(patient)
    .filter(({ isCheckUp }) => isCheckUp)
    .slice(0, 3)
    .map((visit, index) =>
      file(patient, 'document', 500 + index, {
        documentClass: 'LETTER',
        subClass: 'Patient Letters',
        name: `Summary of your visit, ${visit.reason.toLowerCase()}`,
        created: new Date(visit.begin.getTime() + 86_400_000),
        createdBy: visit.provider.fullName,
        visit,
        labels: { Type: 'Letter', Source: 'Encounter' },
        record: { letterId: idOf(patient, 'letter', index + 1) },
      }),
    );

/** Of every ten patients, one has brought a thick file along, and one a file of which a page was lost. */
const broughtAlong = (patient: Patient): ChartFile[] => {
  const documents: Partial<Record<string, Pick<ChartFile, 'name' | 'pages' | 'lostPage'>>> = {
    0: { name: 'Records of the previous practice', pages: 10 },
    5: { name: 'Hospital records, incomplete', pages: 3, lostPage: 2 },
  };
  // Looks at the last digit of the id: 120 gets the thick file, 125 the incomplete one, and 123
  // finds nothing.
  const given = documents[patient.patientId.slice(-1)];
  if (!given || yearsOf(patient) < 1) return [];
  // At 200 days old it is far beyond the 40 days that clinical documents stay open, so it is
  // closed.
  return [
    file(patient, 'document', 400, {
      documentClass: 'CLINICALDOCUMENT',
      subClass: 'Hospital',
      created: new Date(`${daysAgo(200)}T15:00:00Z`),
      labels: { Type: documentClasses.CLINICALDOCUMENT, Source: 'Scan' },
      ...given,
    }),
  ];
};

export const correspondence = perPatient('correspondence', (patient, source): ChartFile[] => [
  ...messages(patient, source),
  ...letters(patient),
  ...broughtAlong(patient),
]);

// What was done with a document

/** What brings a document that was assigned into its present state. */
const lastActions: Partial<Record<string, string>> = {
  HOLD: 'Put on hold',
  FOLLOWUP: 'Marked for follow-up',
  CLOSED: 'Closed',
};

/**
 * Tells a history that ends in the status the document already has. Creation and assignment come
 * first, then perhaps a note, and last the step that closed, held or marked it.
 */
export const actionHistory = (one: ChartFile): DocumentActionHistoryEntry[] => {
  const source = random('actions', one.id);
  const nurse = source.pick(supportStaffOf(one.patient.locationId)).fullName;
  const steps: Partial<DocumentActionHistoryEntry>[] = [
    { action: 'Created', actionBy: one.createdBy, status: 'NEW' },
    { action: 'Assigned', actionBy: nurse, assignedTo: one.assignee.fullName, status: 'REVIEW' },
  ];
  if (source.chance(0.5)) {
    const actionNote = `Spoke with ${one.patient.firstName} (${ageOf(one.patient)}), will call again tomorrow.`;
    steps.push({ action: 'Note added', actionBy: nurse, actionNote, isPinnedToTop: source.chance(0.6) });
  }
  // REVIEW has no entry, because the assignment has already brought the document there and no
  // further step is needed.
  const action = lastActions[one.status];
  if (action) steps.push({ action, actionBy: one.provider.fullName, status: one.status });
  // Ids are the document's number times ten plus the position, so 731 gives 7310, 7311 and so on;
  // this stays unique up to ten steps, and there are at most four. Steps are 45 minutes apart, so
  // the third comes 90 minutes after creation. None lies in the future, which can give the last
  // steps of a fresh document the same time.
  return steps.map((step, index) => ({
    actionId: Number(one.id) * 10 + index,
    actionGroup: 'Document',
    actionDateTime: new Date(Math.min(one.created.getTime() + index * 45 * 60_000, Date.now())).toISOString(),
    timeZone: departmentOf(one.patient.locationId).timeZone,
    priority: one.isUrgent ? 'Urgent' : 'Normal',
    ...step,
  }));
};
