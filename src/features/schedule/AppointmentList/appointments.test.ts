/*
 * Checks how appointments are gathered into ordered sections, and how the texts and the color of a
 * card follow from its record. The code under test reads the session store, so each case writes
 * the values it depends on before calling it. Nothing here resets them afterwards, so a new case
 * should set its own.
 */
import type { AppointmentRecord, FilterListItem } from '../../../api/types/schedule';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { colorOfStatus, demographicsOf, nameOf, notesOf, startTimeOf } from './appointment_texts';
import { getAppointmentSections } from './sections';

/**
 * Fills only what grouping and sorting read. The hour needs two digits to make a valid time, and
 * the location follows from whether the id is odd.
 */
const visit = (userName: string, userId: number, hour: number): AppointmentRecord => ({
  userName,
  userId,
  locationDisplay: userId % 2 ? 'Odd' : 'Even',
  locationCode: String(userId % 2),
  beginDateTime: `2026-03-05T${hour}:00:00Z`,
});
/**
 * The later visit of "adams" comes first, so merging and sorting are both put to work. Its small
 * letter would sort after the capitals if case counted.
 */
const day = [visit('adams', 1, 12), visit('Cole', 3, 11), visit('Baker', 2, 10), visit('adams', 1, 10)];
const selected = (...ids: number[]) => ids.map((mlovId) => ({ mlovId }) as FilterListItem);

// In the first case Cole is both the own and a selected provider, yet appears once and on top. In
// the second the own id is the same but has no effect, since the user is no physician.
test.each<[string, boolean, number, FilterListItem[], string[]]>([
  ['a physician’s own section comes first, once', true, 3, selected(3, 2), ['Cole', 'Baker', 'adams']],
  ['others see the selected providers first', false, 3, selected(2), ['Baker', 'adams', 'Cole']],
  ['without a selection the names decide', false, 3, [], ['adams', 'Baker', 'Cole']],
])('%s', (_, isPhysician, own, providers, names) => {
  setValuesInCommonDataStore(KEYS.IS_PHYSICIAN, isPhysician);
  setValuesInCommonDataStore(KEYS.PRACTITIONER_USER_ID, own);
  const sections = getAppointmentSections(day, 'Provider', providers);
  expect(sections.map(({ sectionName }) => sectionName)).toEqual(names);
  const adams = sections.find(({ sectionName }) => sectionName === 'adams');
  // Characters 11 and 12 of the time are the hour, so this expects both visits in one section with
  // the earlier one first.
  expect(adams?.data.map(({ beginDateTime }) => beginDateTime?.slice(11, 13))).toEqual(['10', '12']);
});

test('a card tells the facts of its appointment, and hides those of a masked patient', () => {
  // The masking text has to be stored before a name is judged by it.
  setValuesInCommonDataStore(KEYS.LD_CONFIGS, { PATIENT_LASTNAME_MASKINGTEXT: '***' });
  const card: AppointmentRecord = {
    patientName: 'Robert Lane',
    alternateFirstName: 'Bob',
    patientAge: '45yo',
    patientSexDisplay: 'male',
    patientDob: '03-05-1980',
    beginDateTime: '2026-03-05T19:30:00Z',
    timeZone: 'America/New_York',
    appointmentNotes: [
      null,
      { note: 'Fasting', isDisplayOnSchedule: true },
      { note: 'Hidden' },
      { note: 'Interpreter', isDisplayOnSchedule: true },
    ],
  };
  expect([nameOf(card), ...demographicsOf(card)]).toEqual(['Bob Lane', '45 yo', 'M', 'Mar 5, 1980']);
  expect(demographicsOf({ ...card, patientName: 'Robert ***' })).toEqual(['-']);
  // New York is still on standard time on this day, five hours behind UTC, so 19:30 becomes 14:30.
  expect(startTimeOf(card)).toEqual(['02:30', 'PM']);
  expect(notesOf(card)).toBe('Fasting; Interpreter');
  // Colors are compared with each other and not with palette values, so a new shade doesn't break
  // the test.
  const colors = ['Ready For Provider', 'READY FOR PROVIDER ', 'Other'].map((encounterStatus) =>
    colorOfStatus({ encounterStatus }),
  );
  expect(colors[1]).toBe(colors[0]);
  expect(colors[2]).not.toBe(colors[0]);
});
