/*
 * Derives the inbox from the patients' files and visits. documentsWaiting and openVisits make the
 * items, allItems merges and sorts them, and chosen narrows them to users or a department.
 * messagesOf and inboxCounts then apply the same tests from categories, so a list is as long as
 * its total count says. documentGroup goes past the items and filters one patient's files
 * directly.
 */
import type {
  DocumentGroup,
  InboxBucketItem,
  InboxCategoryKey,
  InboxCountReply,
} from '../../src/api/types/inbox';
import { usDate } from './dates';
import { departmentOf } from './departments';
import { filesOf } from './chart/documents';
import { documentClasses } from './chart/chart_files';
import type { ChartFile } from './chart/chart_files';
import { ageOf, nameOf, patients } from './patients';
import type { Patient } from './patients';
import { random } from './random';
import { supportStaffOf } from './staff';
import type { StaffMember } from './staff';
import { visitsOf, visitToday } from './chart/visits';
import type { Visit } from './chart/visits';

/** One item of the inbox: some documents of one patient, or a visit that is still open. */
interface Item {
  patient: Patient;
  assignee: StaffMember;
  created: Date;
  files: ChartFile[];
  visit?: Visit;
}

/**
 * Looks at the first file only, which is enough because groupOf never puts different classes or
 * statuses into one group. Items of a visit have no files and so never match. Files with the
 * status FOLLOWUP are left to the followUp category.
 */
const has =
  (...classes: ChartFile['documentClass'][]) =>
  ({ files: [first] }: Item) =>
    first !== undefined && first.status !== 'FOLLOWUP' && classes.includes(first.documentClass);

/** Each category with the message type that asks for its list. */
const categories: Record<InboxCategoryKey, [messageType: string, belongs: (item: Item) => boolean]> = {
  encounter: ['ENCOUNTERS', ({ visit }) => visit !== undefined],
  patientCase: ['PATIENTCASE', has('PATIENTCASE')],
  result: ['RESULTS', has('LABRESULT', 'IMAGINGRESULT')],
  urgent: ['URGENT', ({ files }) => files.some(({ isUrgent }) => isUrgent)],
  order: [
    'ORDERS',
    has(
      'ORDER',
      'PRESCRIPTION',
      'VACCINE',
      'DME',
      'PHYSICIANAUTH',
      'CORRECTIVELENS',
      'SURGERY',
      'PATIENTINFO',
    ),
  ],
  document: ['DOCUMENTS', has('CLINICALDOCUMENT')],
  general: ['GENERAL', has('ADMIN', 'PHONEMESSAGE')],
  unknownDocument: ['UNKNOWNDOCUMENTS', () => false],
  followUp: ['FOLLOWUP', ({ files }) => files[0]?.status === 'FOLLOWUP'],
};

/** Results and orders that belong together wait as one item. */
const groupOf = (one: ChartFile) =>
  ['LABRESULT', 'IMAGINGRESULT', 'ORDER'].includes(one.documentClass)
    ? [one.documentClass, one.status, one.group, one.assignee.fullName].join('|')
    : one.id;

const documentsWaiting = (patient: Patient): Item[] => {
  // A Map keeps the order of insertion, so the first file of a group is the first that filesOf
  // gave.
  const groups = new Map<string, ChartFile[]>();
  for (const one of filesOf(patient)) {
    if (one.status === 'CLOSED') continue;
    groups.set(groupOf(one), [...(groups.get(groupOf(one)) ?? []), one]);
  }
  return [...groups.values()].map((files) => {
    // The first file speaks for the group. The assignee holds for all of its files, being part of
    // the group's key; the time is that of the first file alone.
    const { assignee, created } = files[0]!;
    return { patient, assignee, created, files };
  });
};

const openVisits = (patient: Patient): Item[] =>
  [...visitToday(patient), ...visitsOf(patient)]
    .filter(({ isClosed }) => !isClosed)
    .map((visit) => {
      // The source is keyed by the visit's id, because these items are made anew on every call and
      // the assignee shouldn't jump between calls.
      const { chance, pick } = random('visit assignee', visit.id);
      const assignee = chance(0.8) ? visit.provider : pick(supportStaffOf(visit.locationId));
      return { patient, assignee, created: visit.begin, files: [], visit };
    });

/**
 * The document items, made on first use and then kept for as long as the program runs. Open visits
 * are left out, since they are looked up on each call.
 */
let waiting: Item[] | undefined;

/** All open items of the practice, the latest first. */
const allItems = () => {
  waiting ??= patients.flatMap(documentsWaiting);
  // The spread makes a new array, so sorting in place doesn't touch the kept one.
  return [...waiting, ...patients.flatMap(openVisits)].sort(
    (a, b) => b.created.getTime() - a.created.getTime(),
  );
};

interface Choice {
  userNames: string[];
  locationId: string;
}

/** An inbox belongs to users, wherever their patients go; without users, the department's whole inbox is meant. */
const chosen = ({ userNames, locationId }: Choice) =>
  allItems().filter(({ assignee, patient }) =>
    userNames.length ? userNames.includes(assignee.userName) : patient.locationId === locationId,
  );

/**
 * Runtimes differ in the kind of space they put before AM or PM; replacing it gives the same text
 * on all of them.
 */
const clock = (time: Date, timeZone: string) =>
  time.toLocaleTimeString('en-US', { timeZone, hour: '2-digit', minute: '2-digit' }).replace(/\s/, ' ');

/**
 * A visit is named by its time and reason, a group of three files by the first name "and 2 more",
 * and a single file by its case description if it has one. The first file can be relied on, since
 * an item without a visit has at least one.
 */
const subjectOf = ({ files, visit }: Item, timeZone: string) => {
  if (visit) return `${usDate(visit.date)} ${clock(visit.begin, timeZone)} ${visit.reason}`;
  const [first, ...more] = files;
  return more.length
    ? `${first!.name} and ${more.length} more`
    : (first!.labels['Case Description'] ?? first!.name);
};

const bucketItem = (item: Item): InboxBucketItem => {
  const { patient, assignee, created, files, visit } = item;
  const { timeZone } = departmentOf(patient.locationId);
  const [first] = files;
  // The list runs from worst to mildest, and the first category found in any file wins: a group
  // with a NORMAL and an ABNORMAL file is ABNORMAL. It stays undefined if no file has one of
  // these.
  const worst = ['CRITICAL', 'ABNORMAL', 'UNKNOWN', 'NORMAL'].find((category) =>
    files.some((one) => one.category === category),
  );
  // For a visit there is no first file, so the ids and the description fall back to those of the
  // visit, the status to OPEN and the document count from 0 to 1.
  return {
    eventId: first?.id ?? visit?.id,
    messageId: first?.id ?? visit?.id,
    personId: patient.patientId,
    personName: nameOf(patient),
    age: ageOf(patient),
    gender: patient.sex,
    locationId: patient.locationId,
    chartId: `C${patient.patientId}`,
    createdDateTime: created.toISOString(),
    timeZone,
    subject: subjectOf(item, timeZone),
    status: { value: first?.status ?? 'OPEN' },
    assignedTo: assignee.fullName,
    priority: { value: first?.isUrgent ? 'URGENT' : 'CURRENT' },
    resultCategory: worst,
    messageDescription: first?.name ?? visit?.reason,
    documentCount: files.length || 1,
    ...(first && {
      eventClass: { code: first.documentClass, value: documentClasses[first.documentClass] },
      eventSubClass: { code: first.subClass, value: first.subClass },
      clinicalOrderTypeGroupName: first.group,
    }),
    ...(visit && { encounterId: visit.id, eventClass: { code: 'ENCOUNTER', value: 'Encounter' } }),
  };
};

export const messagesOf = (messageType: string, choice: Choice): InboxBucketItem[] => {
  // An unknown message type finds no entry; the empty array then leaves belongs undefined, and the
  // reply is an empty list.
  const [, belongs] = Object.values(categories).find(([type]) => type === messageType) ?? [];
  return belongs ? chosen(choice).filter(belongs).map(bucketItem) : [];
};

export const inboxCounts = (choice: Choice): InboxCountReply => {
  const items = chosen(choice);
  // An item can count in several categories: an urgent lab result that isn't in follow-up adds to
  // both result and urgent.
  const counts = Object.entries(categories).map(([key, [, belongs]]) => {
    const own = items.filter(belongs);
    // Counts items and not files, so a group with two critical results adds one.
    const count = (category: string) =>
      String(own.filter(({ files }) => files.some((one) => one.category === category)).length);
    return [
      key,
      { totalCount: String(own.length), critical: count('CRITICAL'), abnormal: count('ABNORMAL') },
    ];
  });
  return Object.fromEntries(counts) as InboxCountReply;
};

/** What names a group when its documents are asked for; what is left out doesn't narrow it. */
export interface GroupName {
  documentClass: string | null;
  status: string | null;
  clinicalOrderTypeGroupName: string | null;
  assignedTo: string | null;
  documentSubClass: string | null;
  encounterId: string | null;
}

/**
 * Unlike the inbox, this includes closed files unless the wanted status rules them out.
 */
export const documentGroup = (patient: Patient, name: GroupName): DocumentGroup => {
  // Both null and an empty string leave a field open. A wanted encounter never fits a file without
  // a visit.
  const fits = (wanted: string | null, found: string | undefined) => !wanted || wanted === found;
  const files = filesOf(patient).filter(
    (one) =>
      fits(name.documentClass, one.documentClass) &&
      fits(name.status, one.status) &&
      fits(name.clinicalOrderTypeGroupName, one.group) &&
      fits(name.assignedTo, one.assignee.fullName) &&
      fits(name.documentSubClass, one.subClass) &&
      fits(name.encounterId, one.visit?.id),
  );
  return {
    documentIds: files.map(({ id }) => id),
    documents: files.map((one) => ({
      documentId: one.id,
      documentDescription: one.name,
      createdDateTime: one.created.toISOString(),
      observationDateTime: one.visit?.begin.toISOString(),
      timeZone: departmentOf(patient.locationId).timeZone,
      eventClass: { code: one.documentClass, value: documentClasses[one.documentClass] },
      eventSubClass: { code: one.subClass, value: one.subClass },
      messageDescription: one.name,
      labResultId: one.record.labResultId,
      imagingResultId: one.record.imagingResultId,
    })),
  };
};
