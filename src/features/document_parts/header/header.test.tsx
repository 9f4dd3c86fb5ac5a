/*
 * Renders the heads of documents and results and checks the texts a user would read, closed and
 * after a tap. Below that, tables of cases exercise the plain functions that choose titles,
 * labelled values and ids. The getByText calls are checks in themselves, as they throw unless
 * exactly one element matches.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { DocumentRecord } from '../../../api/types/documents';
import { ChartLabResultsDetails } from './ChartLabResultsDetails';
import { getDocumentHeaderValue, getValueWithStartingText } from './document_header';
import { DocumentAccordionDetails } from './DocumentAccordionDetails';
import { getHeaderObj } from './header_object';

const field = (value: string, key?: string) => ({ key, value });
/**
 * Two Type fields are there on purpose: only the first may show. Last modification, source,
 * provider and department are left out, which makes the four empty rows counted below.
 */
const record: DocumentRecord = {
  documentDescription: 'chest X-ray',
  additionalFields: [field('Type: Letter'), field('Type: Fax'), field('Priority: Urgent')],
  status: 'FOLLOW-UP',
  resultCategory: 'CRITICAL',
  assignedTo: 'drivera',
  createdBy: 'mchen',
  // Still the day before in the department's zone.
  createdDateTime: '2024-03-07T04:30:00Z',
  timeZone: 'Atlantic/Azores',
};

// In early March the Azores are one hour behind UTC, so 04:30Z has to read 03:30.
test('a document is headed by what it says of itself, its times in its own zone', () => {
  render(<DocumentAccordionDetails documentDetailsData={record} documentId={7} />);
  screen.getByText('Chest X-ray • #7');
  screen.getByText('to drivera • Mar 07, 2024 03:30 by mchen');
  screen.getByText('In Follow up');
  screen.getByText('Critical');
  // The rows must not be there before the head is opened.
  expect(screen.queryByText('Type:')).toBeNull();

  // Once open, "Urgent" stands in its row and on the badge, while the status has moved below the
  // rows and must still occur only once.
  fireEvent.press(screen.getByRole('button'));
  screen.getByText('Letter');
  expect(screen.getAllByText('Urgent')).toHaveLength(2);
  expect(screen.getAllByText('In Follow up')).toHaveLength(1);
  expect(screen.getAllByText('None recorded')).toHaveLength(4);
});

// The status alone is recorded, so the brief form has no rows left; the category badge still
// appears, worded as unknown.
test('where only what is recorded counts, the other rows are left out', () => {
  render(<DocumentAccordionDetails documentDetailsData={{ status: 'NEW' }} documentId={7} isBrief />);
  fireEvent.press(screen.getByRole('button'));
  screen.getByText('Unknown');
  expect(screen.queryByText('None recorded')).toBeNull();
});

// Berlin is one hour ahead of UTC on this date, which makes 04:30Z 05:30. Neither assignee nor
// user is given, so the line holds the created date alone.
test('a result tells date and time of one and the same moment', () => {
  const createdDate = '2024-03-07T04:30:00Z';
  render(
    <ChartLabResultsDetails
      resultData={{ displayName: 'CBC', resultId: 1, createdDate, timeZone: 'Europe/Berlin' }}
    />,
  );
  screen.getByText('created Mar 07, 2024 05:30 ');
});

// The second case separates an empty description from a null one: an empty text must not fall
// through to the message. The key with blanks around it shows that the header field is matched
// loosely.
test.each<[string, Parameters<typeof getDocumentHeaderValue>, string]>([
  ['the description', ['first', 'second', []], 'First'],
  ['an empty one, too', ['', 'second', []], ''],
  ['else the message', [null, 'second', []], 'Second'],
  [
    'else the field that is marked as header',
    [null, undefined, [field('a'), field('third', ' HEADER ')]],
    'Third',
  ],
  ['else nothing', [null, null, undefined], ''],
])('the header is %s', (_, given, header) => {
  expect(getDocumentHeaderValue(...given)).toBe(header);
});

// The first three fields are decoys: one without any value, one with a longer label, one with a
// blank before the colon.
test('a labelled text is found by its label alone, and keeps its colons', () => {
  const fields = [{}, field('Types: x'), field('Type : x'), field('Type:  At 10:30 ')];
  expect(getValueWithStartingText('Type', fields)).toBe('At 10:30');
  expect(getValueWithStartingText('Source', fields)).toBe('');
});

// Only the members named in the last column are compared. The DME id is the text "3", since it is
// cut from a labelled field, and the class in the last case has no entry in the table, hence the
// empty pair.
test.each<[string, DocumentRecord, object]>([
  ['LABRESULT', { labResultId: 1, messageDescription: 'CBC' }, { resultId: 1, resultName: 'CBC' }],
  ['ORDER', { orderId: 2, documentDescription: 'A - B - C' }, { resultId: 2, resultName: 'A' }],
  ['ORDER', { documentDescription: 'A-B-C' }, { resultName: 'A' }],
  ['ORDER', { documentDescription: 'X-ray Knee - Pain' }, { resultName: 'X-ray Knee' }],
  ['ORDER', { documentDescription: 'Whole' }, { resultName: 'Whole' }],
  ['DME', { additionalFields: [field('ID: 3')] }, { resultId: '3' }],
  ['CLINICALDOCUMENT', { documentDescription: 'x' }, { resultId: '', resultName: '' }],
])('%s: id and name stand where documents of this class have them', (documentClass, details, head) => {
  expect(getHeaderObj(documentClass, [details])).toMatchObject(head);
});
