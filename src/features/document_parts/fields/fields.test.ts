/*
 * Pins down which rows documents and orders show and in what order, through the two functions that
 * build them. Both run on small records, and their rows are flattened to "label = value" texts for
 * comparison. Several tests give the same fields to both, because a document merges repeated
 * labels and drops empty rows where an order does not.
 */
import type { DocumentRecord, PrescriptionOrder, PrescriptionReply } from '../../../api/types/documents';
import { getDocumentFields } from './document_fields';
import type { DetailFieldItem } from './field_parsing';
import { getAdditionalFieldsToBeRenderedAsPerOrderType } from './order_fields';

/**
 * Makes additional fields that have only a text, as the label is parsed from the text itself.
 */
const fields = (...values: string[]) => values.map((value) => ({ value }));
const shown = (rows: readonly DetailFieldItem[]) => rows.map(({ key, value }) => `${key} = ${value}`);

/**
 * The values "x" stand in the fields that must lose: `city` wins over `cityName`, but
 * `zipcodeName` over `zipcode`. Zero refills check that a 0 is not taken for a missing value.
 */
const prescription: PrescriptionReply = {
  diagnosisOrders: [
    {
      diagnosisDisplay: 'Asthma',
      orders: [
        {
          quantityValue: 30,
          quantityUnit: 'tablet',
          numberOfRefills: 0,
          dispenseAsWritten: true,
          receivingOrganization: 'Harbor Drugs',
          receivingOrganizationDetails: {
            city: 'Fairhaven',
            cityName: 'x',
            zipcode: 'x',
            zipcodeName: '02719',
          },
          lastModifiedBy: 'drivera',
          appovedDateTime: '2024-03-06T12:00:00Z',
        },
      ],
    },
  ],
};

const documentOf = (record: DocumentRecord, type = 'LABRESULT', reply?: PrescriptionReply) =>
  shown(getDocumentFields(record, type, reply));
const orderOf = (type: string | undefined, record: DocumentRecord, reply?: PrescriptionReply) =>
  shown(getAdditionalFieldsToBeRenderedAsPerOrderType(type, [record], reply));

test('values keep their colons; of a diagnosis only the code goes', () => {
  // "Remarks" has no colon and ": x" has no label, so neither makes a row. "Diagnoses" is renamed
  // to "Diagnosis", and in a document the later "E11.9" then replaces it.
  const texts = ['Dilution: 1:1000', 'Diagnoses: J45: Asthma: mild', 'Diagnosis: E11.9', 'Remarks', ': x'];
  expect(documentOf({ additionalFields: fields(...texts) })).toEqual([
    'Dilution = 1:1000',
    'Diagnosis = E11.9',
  ]);
  // An order does not merge rows, so the first diagnosis is still there, without its code "J45"
  // but with its second colon.
  expect(orderOf('DME', { additionalFields: fields(...texts) })).toContain('Diagnosis = Asthma: mild');
});

test('a document repeats nothing of its head and its notes; an order keeps its id and notes', () => {
  const additionalFields = fields('Type: x', 'Status: x', 'ID: 7', 'Internal Note: x', 'Type : x', 'Empty:');
  // "Type " with a space is not the label the head shows, so it stays, while "Empty" goes for lack
  // of a value.
  expect(documentOf({ additionalFields })).toEqual(['Type  = x']);
  expect(orderOf('x', { additionalFields })).toEqual([
    'ID = 7',
    'Internal Note = x',
    'Type  = x',
    'Empty = ',
  ]);
});

test('only a clinical document is described, in the place of a field of that name', () => {
  const record = { documentDescription: 'Letter', additionalFields: fields('Description: old', 'Copy: yes') };
  expect(documentOf(record, 'CLINICALDOCUMENT')).toEqual(['Description = Letter', 'Copy = yes']);
  expect(documentOf(record)).toEqual(['Description = old', 'Copy = yes']);
});

test('a prescription counts once what the document tells, too', () => {
  // All three texts repeat rows of the prescription under other labels. Its "DAW = Yes" is shown
  // although the document says "No".
  const additionalFields = fields('Dispense as Written: No', 'Prescribed Quantity: 30', 'No. of Refills: 0');
  expect(documentOf({ additionalFields }, 'PRESCRIPTION', prescription)).toEqual([
    'Diagnosis = Asthma',
    'Prescribed Qty = 30 tablet',
    'Refills = 0',
    'DAW = Yes',
    'Pharmacy = Harbor Drugs\nFairhaven, 02719',
    'Approved By = drivera Mar 06, 2024',
  ]);
  // A new prescription ignores the order's own texts, and without a reply only the "DAW" row is
  // left.
  expect(orderOf('Prescription - New', { additionalFields })).toEqual(['DAW = Not entered']);
});

test.each<[string, PrescriptionOrder, string]>([
  ['a denial by nobody known', { deniedDateTime: '2024-03-06T12:00:00Z' }, 'Denied By = Mar 06, 2024'],
  ['a pharmacy without an address', { receivingOrganization: 'Harbor' }, 'Pharmacy = Harbor'],
  [
    'an address without a name',
    { submittingOrganizationDetails: { city: 'Fairhaven' } },
    'Prescriber = Fairhaven',
  ],
])('a prescription tells the known half: %s', (_, order, row) => {
  // The diagnosis here has no name but still takes the first row, which `slice` cuts off.
  const rows = orderOf('Prescription - New', {}, { diagnosisOrders: [{ orders: [order] }] });
  expect(rows.slice(1)).toEqual(['DAW = Not entered', row]);
});

// In early March New York is five hours behind UTC, so 05:30 becomes 00:30 of the same day. The
// space after "Vaccine" and around "HEADER" checks that codes match regardless of case and
// padding. A handout needs both its description and its source, and an ordering mode is shown only
// for the types that list it.
test.each<[string | undefined, DocumentRecord, string[]]>([
  [
    'ORDER',
    {
      specimenCollectionDateTime: '2024-03-06T05:30:00Z',
      timeZone: 'America/New_York',
      additionalFields: fields('Note to Provider: x'),
    },
    ['Specimen Collection Date Time = Mar 06, 2024 00:30'],
  ],
  ['Vaccine ', { vfcStatus: { codeDescription: 'Eligible' } }, ['VFC Status = Eligible']],
  ['PATIENTINFO', { documentDescription: 'Back', handoutSource: 'Web' }, ['Handout = Back (Web)']],
  ['PATIENTINFO', { documentDescription: 'Back' }, []],
  [undefined, { orderingMode: 'x' }, []],
  [
    'Letter',
    { orderingMode: 'x', additionalFields: [{ key: ' HEADER ', value: 'Chest: front' }] },
    ['Description = Chest: front', 'Chest = front'],
  ],
])('an order of the type %s tells what belongs to it', (type, record, rows) => {
  expect(orderOf(type, record)).toEqual(rows);
});
