/*
 * Turns what other modules know about a patient into order documents, and answers for the details
 * of a single prescription. Tests, medications and vaccine doses each lead to an order of their
 * own, while a few further orders are drawn at random by age. Each list builds its documents
 * through file, with a kind and a number, and orderFiles joins them. The prescription details come
 * straight from the medication list, so they don't depend on these documents.
 */
import type { DocumentRecord, PrescriptionReply } from '../../../src/api/types/documents';
import { homePharmacyOf } from './banner';
import { daysAgo } from '../dates';
import { diagnosticsOf, isLab } from './diagnostics';
import { file } from './chart_files';
import type { ChartFile, DocumentClass } from './chart_files';
import { perPatient } from './ids';
import { medicationsOf } from './medications';
import { yearsOf } from '../patients';
import type { Patient } from '../patients';
import { noon } from './problems';
import type { Random } from '../random';
import { providerOf } from '../staff';
import { dosesOf, routeOf } from './vaccines';
import { visitsOf } from './visits';

/** Orders for a laboratory or an imaging center; each result refers to its own. */
const testOrders = (patient: Patient): ChartFile[] =>
  diagnosticsOf(patient).map(({ index, orderId, test, visit }) =>
    file(patient, 'order', index, {
      documentClass: 'ORDER',
      subClass: isLab(test) ? 'Lab' : 'Imaging',
      name: `${test.name} - ${visit.reason}`,
      created: visit.begin,
      createdBy: visit.provider.fullName,
      visit,
      group: isLab(test) ? test.group : 'Radiology',
      labels: {
        Type: 'ORDER',
        Source: 'Encounter',
        Diagnoses: visit.problems[0]?.condition.name ?? 'Check-up',
      },
      record: {
        orderId,
        receiverNote: isLab(test) ? 'Fasting sample' : 'Please compare with the earlier study',
        ...(isLab(test) && {
          specimenCollectedBy: 'Lab staff',
          specimenCollectionDateTime: visit.begin.toISOString(),
          specimenSourceName: test.group === 'Urine' ? 'Urine' : 'Blood',
        }),
      },
    }),
  );

/**
 * Only medications prescribed at a visit here have a document. The index counts the skipped ones
 * too, so index + 1 stays equal to the number within prescriptionId; filtering the list first
 * would shift it.
 */
const prescriptions = (patient: Patient): ChartFile[] =>
  medicationsOf(patient).flatMap(({ visit, drug, prescriptionId }, index) =>
    visit
      ? [
          file(patient, 'prescription', index + 1, {
            documentClass: 'PRESCRIPTION',
            subClass: 'New Prescription',
            name: drug.name,
            created: visit.begin,
            createdBy: visit.provider.fullName,
            visit,
            labels: {
              Type: 'Prescription - New',
              Source: 'Encounter',
              'Prescribed Quantity': `${drug.quantity} ${drug.unit}`,
            },
            record: { prescriptionId, noteToPharmacy: 'Generic permitted' },
          }),
        ]
      : [],
  );

/**
 * Shared by all vaccine orders; each record spreads it into an object of its own.
 */
const vaccineOrder: Partial<DocumentRecord> = {
  orderingMode: 'Administer in office',
  vfcStatus: { codeDescription: 'Not eligible' },
  vaccinePublicity: { codeDescription: 'Reminder by any method' },
};

/**
 * A dose that is only prescribed is dated two days ago, and any other on the day of the dose.
 * These orders name no visit.
 */
const vaccineOrders = (patient: Patient): ChartFile[] =>
  dosesOf(patient).map(({ vaccine, date, state }, index) =>
    file(patient, 'vaccine', index + 1, {
      documentClass: 'VACCINE',
      name: vaccine.name,
      created: new Date(noon(state === 'PRESCRIBED' ? daysAgo(2) : date)),
      createdBy: providerOf(patient.providerId).fullName,
      labels: { Type: 'VACCINE', Source: 'Encounter' },
      record: { ...vaccineOrder, administerRouteDescription: routeOf(vaccine) },
    }),
  );

/**
 * The second entry is the youngest age at which the order makes sense; the last adds fields to the
 * record.
 */
type Other = [
  documentClass: DocumentClass,
  fromYears: number,
  name: string,
  record?: Partial<DocumentRecord>,
];

/**
 * A patient of 40 can get five of these: the monitor, physical therapy, the excision and both
 * handouts. Below the age of 8 there is nothing to choose from.
 */
const others: Other[] = [
  ['DME', 35, 'Blood pressure monitor, automatic'],
  ['DME', 70, 'Walker with front wheels'],
  ['PHYSICIANAUTH', 8, 'Physical therapy, 12 visits'],
  ['PHYSICIANAUTH', 65, 'Home health nursing, 8 weeks'],
  ['CORRECTIVELENS', 45, 'Reading glasses, +1.5 both eyes', { orderingMode: 'Dispense as written' }],
  ['SURGERY', 18, 'Excision of skin lesion, outpatient'],
  ['PATIENTINFO', 35, 'Eating well with high blood pressure', { handoutSource: 'Riverbend handouts' }],
  ['PATIENTINFO', 12, 'Exercises for a healthy back', { handoutSource: 'Riverbend handouts' }],
];

/** Pages of the signed forms that come with some orders. */
const forms: Partial<Record<DocumentClass, number>> = { DME: 1, PHYSICIANAUTH: 2 };

/**
 * Draws up to two of the orders that suit the patient's age. The functions are taken out of the
 * random source and called on their own, so they must work without a receiver.
 */
const otherOrders = (patient: Patient, { int, pick, sample }: Random): ChartFile[] =>
  sample(
    others.filter(([, fromYears]) => yearsOf(patient) >= fromYears),
    int(0, 2),
  ).map(([documentClass, , name, record = {}], index) => {
    // One of the first four visits in the list. The code below allows for there being none: the
    // order is then created now, with no visit.
    const visit = pick(visitsOf(patient).slice(0, 4));
    // Test orders use the same kind with the numbers of their diagnostics. Starting at 800 keeps
    // the two apart as long as those numbers stay below it.
    return file(patient, 'order', 800 + index, {
      documentClass,
      name,
      created: visit?.begin ?? new Date(),
      visit,
      pages: forms[documentClass] ?? 0,
      labels: { Type: documentClass, Source: 'Encounter' },
      record,
    });
  });

/**
 * Only the last list draws from this source; the others follow from data that is settled
 * elsewhere.
 */
export const orderFiles = perPatient('other orders', (patient, source): ChartFile[] => [
  ...testOrders(patient),
  ...prescriptions(patient),
  ...vaccineOrders(patient),
  ...otherOrders(patient, source),
]);

/**
 * Also answers for a medication without a visit, which has no document above; its approval is then
 * dated on the day it was started. An unknown id gives undefined.
 */
export const prescriptionReply = (
  patient: Patient,
  prescriptionId: string,
): PrescriptionReply | undefined => {
  const medication = medicationsOf(patient).find((one) => one.prescriptionId === prescriptionId);
  if (!medication) return undefined;
  // A missing problem means the prenatal drug, hence the fixed pregnancy diagnosis below. A
  // refused refill puts the date of refusal in place of the approval, so a reply has one of the
  // two.
  const { drug, problem, visit, started, refills, denied } = medication;
  // The name has a field of its own in the reply, and the rest of the pharmacy goes into the
  // details.
  const { pharmacyName, ...pharmacy } = homePharmacyOf(patient);
  const provider = providerOf(patient.providerId).fullName;
  return {
    diagnosisOrders: [
      {
        diagnosisDisplay: problem
          ? `${problem.condition.name} (${problem.condition.code})`
          : 'Pregnancy (Z34.90)',
        orders: [
          {
            catalog: { value: drug.name },
            structuredDosage: { structuredSigDescription: drug.sig },
            quantityValue: drug.quantity,
            quantityUnit: drug.unit,
            numberOfRefills: refills,
            daysSupply: drug.days,
            dispenseAsWritten: drug.key === 'levothyroxine',
            receivingOrganization: pharmacyName,
            receivingOrganizationDetails: pharmacy,
            originalOrderingProviderName: provider,
            submittingOrganizationDetails: {
              street: '12 Main Street',
              city: 'Fairhaven',
              state: 'MA',
              zipcodeName: '02719',
              primaryNumber: '5550110000',
            },
            lastModifiedBy: provider,
            ...(denied
              ? { deniedDateTime: noon(denied) }
              : { appovedDateTime: noon(visit?.date ?? started) }),
          },
        ],
      },
    ],
  };
};
