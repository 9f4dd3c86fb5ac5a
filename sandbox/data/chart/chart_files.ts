import { daysAgo } from '../dates';
import { idOf } from './ids';
import type { Kind } from './ids';
import type { Patient } from '../patients';
import { random } from '../random';
import { providerOf, supportStaffOf } from '../staff';
import type { StaffMember } from '../staff';
import type { Visit } from './visits';
import type { DocumentRecord } from '../../../src/api/types/documents';

/** The classes of documents, by the code that requests name, as the chart's browser calls them. */
export const documentClasses = {
  LABRESULT: 'Lab Results',
  IMAGINGRESULT: 'Imaging Results',
  CLINICALDOCUMENT: 'Clinical Documents',
  ENCOUNTERDOCUMENT: 'Encounter Documents',
  PATIENTCASE: 'Patient Cases',
  ORDER: 'Orders',
  PRESCRIPTION: 'Prescriptions',
  VACCINE: 'Vaccine Orders',
  DME: 'Durable Medical Equipment',
  PHYSICIANAUTH: 'Physician Authorizations',
  CORRECTIVELENS: 'Corrective Lenses',
  SURGERY: 'Surgeries',
  ADMIN: 'Admin Documents',
  PHONEMESSAGE: 'Phone Messages',
  PATIENTINFO: 'Patient Information',
  LETTER: 'Letters',
} as const;
export type DocumentClass = keyof typeof documentClasses;

export type Category = 'NORMAL' | 'ABNORMAL' | 'CRITICAL' | 'UNKNOWN';

/** A document as the practice files it: the chart's browser, its own page and the inbox all show it from here. */
export interface ChartFile {
  id: string;
  patient: Patient;
  documentClass: DocumentClass;
  subClass: string;
  name: string;
  created: Date;
  createdBy: string;
  /** Until it is "CLOSED", the document stands in the inbox of its assignee. */
  status: string;
  assignee: StaffMember;
  provider: StaffMember;
  isUrgent: boolean;
  category?: Category;
  visit?: Visit;
  /** Documents of one group stand in the inbox as one item. */
  group: string;
  pages: number;
  /** The record lists this page, but the service no longer has it. */
  lostPage?: number;
  /** What the page lists as "label: text". */
  labels: Record<string, string>;
  /** Members that only this class has. */
  record: Partial<DocumentRecord>;
}

type Given = Pick<ChartFile, 'documentClass' | 'name' | 'created'> & Partial<ChartFile>;

/** How many days a document usually waits for somebody. */
const openFor: Partial<Record<DocumentClass, number>> = {
  LABRESULT: 240,
  IMAGINGRESULT: 240,
  PATIENTCASE: 60,
  LETTER: 0,
};

const statusOf = ({ documentClass, created }: Given, { pick, chance }: ReturnType<typeof random>) => {
  const since = daysAgo(openFor[documentClass] ?? 40);
  if (created.toISOString().slice(0, 10) < since || chance(0.2)) return 'CLOSED';
  if (documentClass === 'LABRESULT' && chance(0.04)) return 'HOLD';
  return pick(['REVIEW', 'REVIEW', 'REVIEW', 'REVIEW', 'FOLLOWUP']);
};

/** Files a document: who gets it and how far it has come follow from its id, unless they are given. */
export const file = (patient: Patient, kind: Kind, index: number, given: Given): ChartFile => {
  const id = idOf(patient, kind, index);
  const source = random('file', id);
  const provider = given.visit?.provider ?? providerOf(patient.providerId);
  const helpers = supportStaffOf(patient.locationId);
  return {
    id,
    patient,
    subClass: documentClasses[given.documentClass],
    provider,
    createdBy: source.pick(helpers).fullName,
    status: statusOf(given, source),
    assignee: source.chance(0.7) ? provider : source.pick(helpers),
    isUrgent: source.chance(0.07),
    group: '',
    pages: 0,
    labels: {},
    record: {},
    ...given,
  };
};
