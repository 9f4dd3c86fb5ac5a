/*
 * Gathers the files of a chart into one list and serves it as single records, pages, a browsable
 * tree and a search. filesOf merges the four sources and keeps the result per patient, and
 * everything else here filters or reshapes that list. The browser goes from classes to sub-classes
 * to documents: classList gives the top, classContent and classDocuments what lies below, with
 * headings doing the grouping and documentEntry the leaves.
 */
import type { DocumentRecord, DocumentSuggestion } from '../../../src/api/types/documents';
import type { Attachment } from '../../../src/api/types/results';
import { caseFiles, correspondence } from './correspondence';
import { dayIn, usDate } from '../dates';
import { departmentOf } from '../departments';
import { documentClasses } from './chart_files';
import type { ChartFile, DocumentClass } from './chart_files';
import { ownerOf, perPatient } from './ids';
import { orderFiles } from './orders';
import type { Patient } from '../patients';
import { resultFiles } from './results';

/** Every document of the patient, the latest first. */
export const filesOf = perPatient('files', (patient): ChartFile[] =>
  [...resultFiles(patient), ...orderFiles(patient), ...caseFiles(patient), ...correspondence(patient)].sort(
    (a, b) => b.created.getTime() - a.created.getTime(),
  ),
);

/**
 * Needs no patient, because the first five characters of the id name the owner. An id without a
 * known owner or file gives undefined.
 */
export const fileNamed = (id: string): ChartFile | undefined => {
  const owner = ownerOf(id);
  return owner && filesOf(owner).find((one) => one.id === id);
};

/**
 * A file x with three pages gives xp3, xp2, xp1, so callers have to sort by sequence. A file with
 * 0 pages gives an empty list.
 */
export const pagesOf = ({ id, pages }: Pick<ChartFile, 'id' | 'pages'>): Attachment[] =>
  // The service doesn't send the pages in order.
  Array.from({ length: pages }, (_, index) => ({
    pageId: `${id}p${index + 1}`,
    sequence: index + 1,
  })).reverse();

export const documentRecord = (one: ChartFile): DocumentRecord => {
  const { locationName, timeZone } = departmentOf(one.patient.locationId);
  // The three fixed labels come after the file's own and replace any of the same name.
  const labels = {
    ...one.labels,
    Priority: one.isUrgent ? 'Urgent' : 'Normal',
    Department: locationName,
    ID: one.id,
  };
  const time = one.created.toISOString();
  // The file's own record is spread last, so its fields win over the ones set here.
  return {
    documentClass: one.documentClass,
    documentDescription: one.name,
    additionalFields: [
      { key: 'header', value: one.name },
      ...Object.entries(labels).map(([label, text]) => ({ key: label, value: `${label}: ${text}` })),
    ],
    assignedTo: one.assignee.fullName,
    userFullName: one.provider.fullName,
    createdBy: one.createdBy,
    createdDateTime: time,
    lastModifiedBy: one.provider.fullName,
    lastModifiedDateTime: time,
    timeZone,
    status: one.status,
    resultCategory: one.category,
    locationId: one.patient.locationId,
    pages: pagesOf(one),
    ...one.record,
  };
};

// The chart's document browser: classes, their sub-classes, documents

/** Classes with few documents stand together under one heading. */
const otherClasses = '_OTHER';
/**
 * classList folds these classes into one heading and classContent unfolds them again. Both read
 * this list, so a class added here moves in both places.
 */
const rare: DocumentClass[] = [
  'DME',
  'PHYSICIANAUTH',
  'CORRECTIVELENS',
  'SURGERY',
  'PATIENTINFO',
  'LETTER',
  'ADMIN',
];

/**
 * The word in parentNum depends on the depth at which the entry is shown, so the caller passes it.
 * The date is taken in the department's time zone, since a document made late in the evening may
 * already belong to the next day in UTC.
 */
const documentEntry = (one: ChartFile, parentNum: string): DocumentSuggestion => ({
  suggestion: one.name,
  suggestionType: 'document',
  parentNum,
  id: one.id,
  documentClass: one.documentClass,
  documentSubClass: one.subClass,
  chartDate: usDate(dayIn(departmentOf(one.patient.locationId).timeZone, one.created)),
  resultCategory: one.category,
  matchStrings: one.visit ? [one.visit.reason] : [],
});

/**
 * Files with the same suggestionValue fall under one heading; the suggestion is the text shown.
 */
type Heading = Pick<DocumentSuggestion, 'suggestion' | 'suggestionValue'>;

/** One entry for each heading that has documents. */
const headings = (
  files: ChartFile[],
  headingOf: (one: ChartFile) => Heading,
  rest: Partial<DocumentSuggestion>,
): DocumentSuggestion[] => {
  const found = new Map<string, DocumentSuggestion & { count: number }>();
  for (const one of files) {
    const heading = headingOf(one);
    const id = heading.suggestionValue ?? '';
    const entry = found.get(id) ?? { ...heading, id, count: 0, ...rest };
    // Setting a known key again keeps its place in the map, so headings stand in the order of
    // their first file. Files of the classes DME, LETTER, DME give DME with a count of 2, then
    // LETTER with 1.
    found.set(id, { ...entry, count: entry.count + 1 });
  }
  return [...found.values()];
};

const classHeading = ({ documentClass }: ChartFile): Heading => ({
  suggestion: documentClasses[documentClass],
  suggestionValue: documentClass,
});

const subClassHeading = ({ subClass }: ChartFile): Heading => ({
  suggestion: subClass,
  suggestionValue: subClass,
});

export const classList = (patient: Patient) =>
  headings(
    filesOf(patient),
    (one) =>
      rare.includes(one.documentClass)
        ? { suggestion: 'Other', suggestionValue: otherClasses }
        : classHeading(one),
    { suggestionType: 'documentclass', parentNum: 'zero' },
  );

/** What lies below a class, or below a sub-class of it. */
export const classContent = (patient: Patient, documentClass: string, subClass?: string | null) => {
  const files = filesOf(patient);
  // The shared heading is no real class, so it must be caught before the files are filtered by
  // class. It opens into the classes behind it, one level further down.
  if (documentClass === otherClasses) {
    const others = files.filter((one) => rare.includes(one.documentClass));
    return headings(others, classHeading, { suggestionType: 'documentclass', parentNum: 'one' });
  }
  const own = files.filter((one) => one.documentClass === documentClass);
  if (subClass) {
    return own.filter((one) => one.subClass === subClass).map((one) => documentEntry(one, 'two'));
  }
  const groups = headings(own, subClassHeading, { suggestionType: 'documentsubclass', parentNum: 'one' });
  // A single sub-class would only add a needless step, so its documents are listed at once. A
  // class without files gives an empty list.
  return groups.length > 1 ? groups : own.map((one) => documentEntry(one, 'one'));
};

/** All documents of a class that was opened below the heading of the rare ones. */
export const classDocuments = (patient: Patient, documentClass: string) =>
  filesOf(patient)
    .filter((one) => one.documentClass === documentClass)
    .map((one) => documentEntry(one, 'two'));

export const searchDocuments = (patient: Patient, text: string) => {
  // An empty text is contained in every name, so it finds all documents.
  const wanted = text.trim().toLowerCase();
  const found = filesOf(patient).filter((one) =>
    [one.name, one.visit?.reason ?? ''].some((part) => part.toLowerCase().includes(wanted)),
  );
  // The classes of the hits come first, then the hits. Rare classes appear here under their own
  // names, not under the shared heading.
  return [
    ...headings(found, classHeading, { suggestionType: 'documentclass', parentNum: 'none' }),
    ...found.map((one) => documentEntry(one, 'one')),
  ];
};
