/*
 * Checks what an analytics event contains for a given state of the session store. The tests fill
 * the store, build a record through `event` or `extras` and compare the plain data that comes out.
 * The store outlives a single test, so it is cleared before each one, and values have to be stored
 * before the event is built, because the record reads them at that moment.
 */
import { EVENT_TYPES as TYPES } from '../foundation/event_names';
import {
  AllowedCommonDataStoreKeys as KEYS,
  CommonDataStoreData,
  setValuesInCommonDataStore as store,
} from '../foundation/session_store';
import { getEventRequestObjTemplate } from './event_record';

/**
 * The trip through JSON drops undefined properties and keeps null ones, so the tests see what the
 * JSON text of the event would carry.
 */
const event = (eventType: string, call = {}) => {
  const record = getEventRequestObjTemplate({ eventType, parentSection: '', section: '', ...call });
  return JSON.parse(JSON.stringify(record)) as typeof record;
};
/** What an event says beyond the twenty shared properties. */
const extras = (eventType: string, call = {}) =>
  Object.entries(event(eventType, call).event_properties).slice(20);

// Null rather than undefined matters here: `extras` cuts off the first twenty entries, and a
// shared property lost in the JSON trip would pull a later one into the cut.
beforeEach(() => {
  CommonDataStoreData.forEach((key) => store(key, null));
});

test('an event names the user, the device and the open patient as far as they are known', () => {
  expect(event(TYPES.LOGOUT)).toMatchObject({
    user_id: '0',
    user_properties: { Username: '0', Speciality: '' },
  });
  expect(extras(TYPES.LOGOUT)).toEqual([]);

  store(KEYS.USERID, 'pat');
  store(KEYS.PLATFORM, 'Android');
  store(KEYS.DEVICE_NAME, 'Acme One');
  store(KEYS.PATIENT_ID_KEY, 7);
  // Patient facts pass a truthiness filter, so 0 is left out and two of the three stored facts are
  // expected.
  store(KEYS.PATIENT_AGE, 0);
  store(KEYS.PATIENT_GENDER, 'Female');
  expect(event(TYPES.LOGOUT)).toMatchObject({ user_id: 'pat', os_name: 'Android', device_model: 'Acme One' });
  expect(extras(TYPES.LOGOUT)).toEqual([
    ['PatientID', 7],
    ['PatientGender', 'Female'],
  ]);
});

test('a type overrides a shared property in its place', () => {
  store(KEYS.PLATFORM, 'Android');
  const timed = event(TYPES.FIREBASE_EVENT, { parentSection: 'Load', duration: '0' }).event_properties;
  // Source, Device and DeviceOS come first, so Platform has index 3; spreading the type's own
  // value over it replaces the value without moving the key.
  expect(Object.keys(timed)[3]).toBe('Platform');
  expect(timed).toMatchObject({ Platform: 'lumora_android', EventType: 'Load', Duration: '0' });
  expect(event(TYPES.FIREBASE_EVENT).event_properties).toMatchObject({ Platform: 'Android' });
});

describe('the same type says something else in another section', () => {
  // Runs after the outer clearing, and fills the store alike for all rows. Index, for one, is
  // missing from the Inbox row because of its section, not for want of a value: the Search row
  // finds 3 there.
  beforeEach(() => {
    store(KEYS.INVOKED_FROM, 'Inbox');
    store(KEYS.HasGACI, true);
    store(KEYS.SEARCH_RESULT_TAPPED_PATIENT_INDEX, 3);
    store(KEYS.INDIVIDUAL_SELECTED_ITEM_NAME, 'Penicillin');
    store(KEYS.CHART_SELECTED_DOCUMENT, { Documentclass: 'X' });
    store(KEYS.INBOX_SELECTED_DOCUMENT, {
      DocumentName: 'CBC',
      'Analyte View': 'Full',
      NavigatedFrom: 'Next',
    });
    store(KEYS.APPOINTMENT_CARD_DETAILS, { encounterdtatus: 'OPEN' });
    store(KEYS.SCHEDULE_FILTERS_COUNT, { 'schedule selected status': [{ value: 'All' }] });
    // The stored key starts with a space; the property expected of the event doesn't.
    store(KEYS.VISITS_FILTER_DETAILS, { IsDefault: true, ' DictationUserPreference': 'on' });
    store(KEYS.CHART_SORT_BY, 'Name');
  });

  test.each([
    [
      TYPES.PATIENT_LIST_SELECTION,
      { parentSection: 'Inbox' },
      { InvokedFrom: 'Inbox', HasGACI: true },
      'Index',
    ],
    [TYPES.PATIENT_LIST_SELECTION, { section: 'Search' }, { Index: 3 }, 'Encounterstatus'],
    [TYPES.PATIENT_LIST_SELECTION, { section: 'Appointment' }, { Encounterstatus: 'OPEN' }, 'HasGACI'],
    [
      TYPES.INDIVIDUAL_ITEM_DETAIL_TAP_EVENT,
      { parentSection: 'chart' },
      { DocumentName: 'Penicillin' },
      'Inboxtype',
    ],
    [
      TYPES.INDIVIDUAL_ITEM_DETAIL_TAP_EVENT,
      { parentSection: 'Inbox' },
      { DocumentName: 'CBC', Inboxtype: 'Inbox', NavigatedFrom: 'Next' },
      'Analyte View',
    ],
    [TYPES.ANALYTE_TABLE_TAP_EVENT, {}, { DocumentName: 'CBC', 'Analyte View': 'Full' }, 'NavigatedFrom'],
    [
      TYPES.FILTER_APPLY_EVENT,
      { parentSection: 'Summary' },
      { Isdefault: true, Value: 'Null', DictationUserPreference: 'on' },
      'IsDefault',
    ],
    [
      TYPES.FILTER_APPLY_EVENT,
      { parentSection: 'OP AppointmentFilterApplied' },
      { Status: 'All' },
      'Filtertabs',
    ],
    [TYPES.FILTER_APPLY_EVENT, { parentSection: 'healthprofile' }, { Filtertabs: 'Name' }, 'Department'],
  ])('%s %p', (type, call, present, absent) => {
    const properties = Object.fromEntries(extras(type, call));
    expect(properties).toMatchObject(present);
    // `toMatchObject` ignores surplus properties, so the absent one needs its own check. The array
    // makes the name a single key, not a path.
    expect(properties).not.toHaveProperty([absent]);
  });
});

test('an error event takes its text from the record, else from the schedule filter', () => {
  store(KEYS.SCHEDULE_FILTERS_ALERT_MSG, 'Save?');
  // A status of 0 and an empty request id are falsy but still have to reach the event.
  const error = { message: 'Network Error', statusCode: 0, requestId: '' };
  expect(Object.fromEntries(extras(TYPES.ERROR_EVENT, { error }))).toMatchObject({
    Alertmessage: 'Network Error',
    Errorcode: 0,
    APIXRequestId: '',
  });
  const answered = Object.fromEntries(extras(TYPES.ERROR_EVENT));
  expect(answered).toMatchObject({ Alertmessage: 'Save?' });
  expect(answered).not.toHaveProperty('Errorcode');
});
