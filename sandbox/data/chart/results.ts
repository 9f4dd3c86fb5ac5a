/*
 * Files the reported tests of a patient as result documents and lists them for the chart, by type
 * of order. Diagnostics hold the medical side, and resultFiles adds what a document needs, such as
 * pages, notes and names. resultItems then brings the two together again by result id, so the id
 * of a file must equal the resultId of its diagnostic.
 */
import type { ChartResultItem } from '../../../src/api/types/results';
import { departmentOf } from '../departments';
import { diagnosticsOf, findingsOf, isLab } from './diagnostics';
import type { Diagnostic } from './diagnostics';
import { file } from './chart_files';
import type { ChartFile } from './chart_files';
import { perPatient } from './ids';
import type { Patient } from '../patients';
import { studies } from './test_catalog';
import type { Visit } from './visits';

/**
 * Stands as the creator of each result document and as the facility of each item.
 */
export const laboratory = {
  name: 'Fairhaven Regional Diagnostics',
  address1: '40 Harbor Road',
  cityName: 'Fairhaven',
  stateName: 'MA',
  zipcodeName: '02719',
  phoneNumber: '5550142200',
  faxNumber: '5550142201',
};

/** The heart is shown from all sides. */
const manyPages: Partial<Record<string, number>> = { [studies.echo.name]: 10 };

/**
 * Empty for a normal result, which needs no remark from the practice.
 */
const noteOn = ({ category, test }: Diagnostic) =>
  category === 'NORMAL' ? '' : `${test.name} reviewed, see the plan of the last visit`;

/**
 * Unlike the orders, which exist for every diagnostic, a document is made only once the result has
 * been reported.
 */
export const resultFiles = perPatient('result files', (patient, source): ChartFile[] =>
  diagnosticsOf(patient).flatMap((diagnostic) => {
    const { index, resultId, orderId, visit, test, category, observations, reported } = diagnostic;
    if (!reported) return [];
    // Kept as a constant so that TypeScript still knows the kind of test where its group is read
    // below.
    const isLabResult = isLab(test);
    // Laboratory results have up to two pages and often none. Images have one to three, except for
    // the echo with its ten, and the viewer link goes to about half of the images.
    return [
      file(patient, 'result', index, {
        documentClass: isLabResult ? 'LABRESULT' : 'IMAGINGRESULT',
        subClass: isLabResult ? test.group : 'Radiology',
        name: test.name,
        created: reported,
        createdBy: laboratory.name,
        category,
        visit,
        group: isLabResult ? test.group : 'Radiology',
        pages: isLabResult ? source.pick([0, 0, 1, 2]) : (manyPages[test.name] ?? source.int(1, 3)),
        labels: {
          Type: isLabResult ? 'Lab Result' : 'Imaging Result',
          Source: 'Interface',
          'Outside Provider/Lab/Pharmacy': laboratory.name,
        },
        record: {
          messageDescription: test.name,
          observations,
          tieToOrderId: orderId,
          internalNote: noteOn(diagnostic),
          patientNote:
            category === 'NORMAL' ? 'Your results are normal.' : 'Please call us about this result.',
          isConfidential: source.chance(0.05),
          ...(isLabResult ? { labResultId: resultId } : { imagingResultId: resultId }),
          ...(isLabResult || source.chance(0.5)
            ? {}
            : { dicomViewerLink: `https://pacs.riverbend.example/study/${resultId}` }),
        },
      }),
    ];
  }),
);

type ResultType = 'LABRESULT' | 'IMAGINGRESULT';

/** The first result of a chart that came from an older system has lost its dates. */
const datesOf = ({ created, patient }: ChartFile, visit: Visit, index: number) => {
  if (patient.isSparse && index === 0) return {};
  const time = created.toISOString();
  return {
    observationDateTime: visit.begin.toISOString(),
    createdDate: time,
    createdDateTime: time,
    lastModifiedDate: time,
  };
};

/**
 * The document supplies names, notes and status; the diagnostic supplies the visit, the test and
 * the observations. Only imaging results get their findings spelled out as text. The count tells
 * how many results of this order type the chart has.
 */
const itemOf = (
  result: ChartFile,
  { index, test, visit, observations }: Diagnostic,
  count: number,
): ChartResultItem => ({
  resultId: result.id,
  documentId: result.id,
  clinicalResultId: `R${result.id}`,
  locationId: visit.locationId,
  displayName: result.name,
  status: result.status,
  priority: result.isUrgent ? 'Urgent' : 'Normal',
  resultCategory: result.category,
  ...datesOf(result, visit, index),
  createdUser: result.createdBy,
  lastModifiedUser: result.provider.fullName,
  timeZone: departmentOf(visit.locationId).timeZone,
  providerNote: result.record.internalNote,
  externalNote: result.record.patientNote ?? undefined,
  resultNotes: isLab(test)
    ? ''
    : findingsOf(test, result.category)
        .map(([organ, finding]) => `${organ}: ${finding}.`)
        .join(' '),
  documentClass: result.documentClass,
  assignedTo: result.assignee.fullName,
  providerUsername: result.provider.userName,
  source: 'Interface',
  hasAttachment: result.pages > 0,
  tieToOrderId: result.record.tieToOrderId,
  clinicalOrderType: { clinicalOrderTypeId: test.typeId },
  clinicalResults: [{ clinicalOrderTypeCount: count }],
  facility: laboratory,
  observations,
});

/** The latest result of each order type, or with an order type given, all of that type. */
export const resultItems = (
  patient: Patient,
  type: ResultType,
  typeId?: string | null,
): ChartResultItem[] => {
  // By id, so that each diagnostic finds its document without a search.
  const files = new Map(resultFiles(patient).map((result) => [result.id, result]));
  const byType = new Map<string, Diagnostic[]>();
  for (const diagnostic of diagnosticsOf(patient)) {
    // Also passes over diagnostics that have no document because nothing was reported yet.
    if (files.get(diagnostic.resultId)?.documentClass !== type) continue;
    // Each one goes in front, which reverses the order within a type: A1, B1, A2 become A2, A1
    // under A and B1 under B. Taking the first as the latest relies on diagnosticsOf giving the
    // oldest first.
    byType.set(diagnostic.test.typeId, [diagnostic, ...(byType.get(diagnostic.test.typeId) ?? [])]);
  }
  // The document is sure to exist, as only diagnostics that have one were put into byType.
  const item = (diagnostic: Diagnostic, count: number) =>
    itemOf(files.get(diagnostic.resultId)!, diagnostic, count);
  // An empty text counts as no type given, and a type that the chart doesn't have gives an empty
  // list.
  if (typeId) {
    const all = byType.get(typeId) ?? [];
    return all.map((diagnostic) => item(diagnostic, all.length));
  }
  // A type is in the map only with at least one diagnostic, so the first entry exists.
  return [...byType.values()].map((all) => item(all[0]!, all.length));
};
