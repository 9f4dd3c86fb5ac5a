import {
  getFormatedPatientName,
  isFemalePatient,
  storeChartDocumentDetailsInCommonData,
  storeDocumentDetailsInCommonData,
  storeDocumentDetailsInCommonDataForNextPreviousNavigation,
} from './patient_context';
import { AllowedCommonDataStoreKeys as KEYS, getValuesFromCommonDataStore } from './session_store';

const item = {
  eventId: 7,
  personId: 42,
  age: '61 y',
  gender: 'F',
  documentCount: '2',
  eventClass: { code: 'LABRESULT', value: 'Lab result' },
  eventSubClass: { code: 'CBC', value: 'Blood count' },
  status: { value: 'REVIEW' },
};

test.each([
  [undefined, { DocumentCount: undefined }],
  [['a'], { DocumentCount: 1 }],
  [['a', 'b', 'c'], { DocumentCount: 3, IsConsolidatedDocument: 1, ConsolidatedDocuments: 'a,b,c' }],
])('a result out of the group %j names its patient and its document', (documentIds, group) => {
  storeDocumentDetailsInCommonData(
    { documentDetails: { messageDescription: 'CBC' }, imagingResultId: 5 },
    item,
    {
      documentIds,
    },
  );
  expect(getValuesFromCommonDataStore(KEYS.INBOX_SELECTED_DOCUMENT)).toStrictEqual({
    Documentclass: 'LABRESULT',
    Documentsubclass: undefined,
    DocumentName: 'CBC 5',
    Documentid: 5,
    'inbox selected section heading': 'Labs/ Imaging',
    ...group,
  });
  expect(
    [KEYS.PATIENT_ID_KEY, KEYS.PATIENT_AGE, KEYS.PATIENT_GENDER].map(getValuesFromCommonDataStore),
  ).toEqual([42, '61 y', 'Female']);
});

test('a row of another section’s group stands under that section’s heading', () => {
  storeDocumentDetailsInCommonData({}, item, null, 'Orders/ Rxs/ Auths');
  expect(getValuesFromCommonDataStore(KEYS.INBOX_SELECTED_DOCUMENT)).toMatchObject({
    'inbox selected section heading': 'Orders/ Rxs/ Auths',
  });
});

test('the next document replaces both records', () => {
  storeDocumentDetailsInCommonDataForNextPreviousNavigation(item, 'Next', 'Encounters');
  expect(getValuesFromCommonDataStore(KEYS.PATIENT_COMMON_DETAILS)).toMatchObject({
    documentTypeId: 7,
    documentClass: 'LABRESULT',
    documentsubclass: 'CBC',
    status: 'REVIEW',
  });
  expect(getValuesFromCommonDataStore(KEYS.INBOX_SELECTED_DOCUMENT)).toMatchObject({
    DocumentName: ' 7',
    NavigatedFrom: 'Next',
    IsConsolidatedDocument: 1,
  });
});

test('the next case goes by the id of its type', () => {
  const next = {
    ...item,
    subType: { mlovId: 77 },
    eventClass: { code: 'PATIENTCASE', value: 'Patient Cases' },
  };
  storeDocumentDetailsInCommonDataForNextPreviousNavigation(next, 'Next', 'Patient Cases', false);
  expect(getValuesFromCommonDataStore(KEYS.INBOX_SELECTED_DOCUMENT)).toMatchObject({
    Documentclass: 'Patient Cases',
    Documentid: 77,
  });
});

test('an empty chart document clears the fields, not the record', () => {
  storeChartDocumentDetailsInCommonData({ displayName: 'Aspirin', id: 3 }, 'Active');
  storeChartDocumentDetailsInCommonData({});
  expect(getValuesFromCommonDataStore(KEYS.CHART_SELECTED_DOCUMENT)).toEqual({});
  expect(getValuesFromCommonDataStore(KEYS.CHART_LIST_VIEW_TYPE)).toBeNull();
});

test('names and genders of the chart', () => {
  const ofGender = (value: string) => isFemalePatient({ reply: [{ gender: { value } }] });
  expect([ofGender('F'), ofGender('female'), ofGender('M'), isFemalePatient({ reply: [] })]).toEqual([
    true,
    true,
    false,
    false,
  ]);
  expect(getFormatedPatientName('William Doe Jr', 'Bill')).toBe('Bill Doe Jr');
  expect(getFormatedPatientName('William Doe', '')).toBe('William Doe');
});
