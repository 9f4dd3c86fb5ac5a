/*
 * Checks how raw vital records become the readings that lists, graphs and annotations show. Most
 * cases send records through `getVitalsFormattedData` and look at its maps: halves are joined into
 * blood pressures, names are put in order and the newest time comes first. The last ones call
 * `getDisplayValues` and `getAnnotation` directly.
 */
import type { VitalRecord } from '../../../api/types/chart';
import { getAnnotation } from './annotation';
import { getDisplayValues, getVitalsFormattedData, type Reading } from './readings';

const [MARCH, APRIL] = ['2024-03-07T10:00:00Z', '2024-04-07T10:00:00Z'];
/**
 * Records share one time and one group unless `more` says otherwise, so two halves belong together
 * by default. The display name is the bare code, which is why the maps below have keys such as
 * "WEIGHT".
 */
const record = (code: string, value: VitalRecord['value'], more: Partial<VitalRecord> = {}): VitalRecord => ({
  eventCodeId: `VITALS.${code}`,
  display: code,
  eventEndDateTime: MARCH,
  groupId: 1,
  value,
  ...more,
});
const upper = (value: VitalRecord['value'], more?: Partial<VitalRecord>) =>
  record('BLOODPRESSURE.SYSTOLIC', value, more);
const lower = (value: VitalRecord['value'], more?: Partial<VitalRecord>) =>
  record('BLOODPRESSURE.DIASTOLIC', value, more);
/**
 * The reason sits in the attributes; a 0 or an empty value beside it counts as not measured.
 */
const refused = { additionalAttributes: 'Not Performed: Patient refused' };
/**
 * The default covers a name that the map lacks.
 */
const valuesOf = (readings: readonly Reading[] = []) => readings.map(({ value }) => value);

// Halves are joined within one time and one group, and only if there are as many upper as lower
// ones. Results come newest first, and at one time the higher group id leads: with 120 in group 1
// and 80 in group 2, "/80" stands before "120". A whole record is split and written anew before it
// is compared, so "190 / 110 mmHg" becomes "190/110", and one that repeats its joined halves is
// dropped.
test.each<[string, VitalRecord[], VitalRecord['value'][]]>([
  ['both halves', [lower(80), upper(120)], ['120/80']],
  ['one half', [upper(120), lower(80, { groupId: 2 })], ['/80', '120']],
  [
    'an id that comes back at another time',
    [upper(120), lower(80), upper(130, { eventEndDateTime: APRIL }), lower(85, { eventEndDateTime: APRIL })],
    ['130/85', '120/80'],
  ],
  [
    'two taken at one visit',
    [upper(150), lower(95), upper(140, { groupId: 2 }), lower(90, { groupId: 2 })],
    ['140/90', '150/95'],
  ],
  [
    'two at one time without an id, the first upper value with the first lower one',
    [120, 140]
      .map((value) => upper(value, { groupId: undefined }))
      .concat([70, 95].map((value) => lower(value, { groupId: undefined }))),
    ['120/70', '140/95'],
  ],
  [
    'one lower value for two upper ones, so that nobody knows whose it is',
    [upper(120), upper(140), lower(95)],
    ['120', '140', '/95'],
  ],
  ['a record of the whole alone', [record('BLOODPRESSURE', '190/110')], ['190/110']],
  ['a whole one with its unit', [record('BLOODPRESSURE', '190 / 110 mmHg')], ['190/110']],
  [
    'codes in another letter case',
    [upper(120, { eventCodeId: 'vitals.bloodpressure.systolic' }), lower(80)],
    ['120/80'],
  ],
  [
    'a record of the whole before its halves',
    [record('BLOODPRESSURE', ''), upper(120), lower(80)],
    ['120/80'],
  ],
  ['a whole one with its unit in another spelling', [record('BLOODPRESSURE', '120/80 mm[Hg]')], ['120/80']],
  [
    'a whole one that repeats its halves, which have an id that it lacks',
    [upper(127), lower(79), record('BLOODPRESSURE', '127/79', { groupId: undefined })],
    ['127/79'],
  ],
  [
    'a whole one that tells another value than its halves',
    [upper(127), lower(79), record('BLOODPRESSURE', '140/90')],
    ['127/79', '140/90'],
  ],
  ['a whole one beside empty halves', [upper(''), lower(''), record('BLOODPRESSURE', '127/79')], ['127/79']],
  ['one not performed', [upper(0, refused), lower(0, refused)], ['']],
  ['one measured, and then not again', [upper(120), upper('', refused), lower(80)], ['120/80', '']],
  ['a lower value whose upper one was not measured', [upper('', refused), lower(80)], ['/80', '']],
])('blood pressure: %s', (_, results, expected) => {
  const { chartData } = getVitalsFormattedData({ results });
  // Halves and whole records must all end up under this one name, never under their own codes.
  expect([...chartData.keys()]).toEqual(['Blood Pressure']);
  const readings = chartData.get('Blood Pressure')!;
  expect(valuesOf(readings)).toEqual(expected);
  // A reason stands beside no value.
  expect(readings.map(({ additionalAttributes }) => additionalAttributes)).toEqual(
    expected.map((value) => (value === '' ? refused.additionalAttributes : undefined)),
  );
});

// The list skips a time at which nothing was measured, so the weight falls back to 150. The chart
// keeps the later record, whose raw 0 is still there.
test('the latest reading is the newest with a value, and 0 is one', () => {
  const later = { eventEndDateTime: APRIL };
  const { listData, chartData } = getVitalsFormattedData({
    results: [
      record('PAINSCALE', 7),
      record('PAINSCALE', 0, later),
      record('WEIGHT', 150),
      record('WEIGHT', 0, { ...later, additionalAttributes: 'Not Performed: Refused' }),
    ],
  });
  expect([...listData.values()].map(valuesOf)).toEqual([[0], [150]]);
  expect(valuesOf(chartData.get('WEIGHT'))).toEqual([0, 150]);
});

// The blood pressure takes the sequence of its upper half, 1, as its index among the other vitals
// and so lands behind HEIGHT. A missing sequence counts as infinite, and notes go last even with a
// 0.
test('vitals stand in the order of the section, blood pressure at its place and notes last', () => {
  const at = (childrenCollatingSequence?: number) => ({ childrenCollatingSequence });
  const { vitalsDictionary, groupedVitalsByDate } = getVitalsFormattedData({
    results: [
      record('NOTES', undefined, at(0)),
      record('OTHER', 1, at()),
      record('TEMPERATURE', 98, { ...at(2), displayUnit: { value: 'F' } }),
      lower(80, at(2)),
      upper(120, at(1)),
      record('HEIGHT', 70, { ...at(0), eventEndDateTime: undefined }),
    ],
  });
  expect([...vitalsDictionary.keys()]).toEqual(['HEIGHT', 'Blood Pressure', 'TEMPERATURE', 'OTHER', 'Note']);
  expect(vitalsDictionary.get('TEMPERATURE')?.[0]?.displayUnit?.value).toBe('°F');
  // Keys stand in the order of first occurrence; the record without a time is kept under an empty
  // key.
  expect([...groupedVitalsByDate.keys()]).toEqual([MARCH, '']);
});

// A degree sign or "deg" at the start is removed before the sign is added, so "°F" doesn't get a
// second one.
test.each(['F', '°F', '° F', 'deg F'])('a temperature in "%s" is one in °F', (value) => {
  const { chartData } = getVitalsFormattedData({
    results: [record('TEMPERATURE', 98, { resultUnits: { value } })],
  });
  expect(chartData.get('TEMPERATURE')?.[0]?.resultUnits?.value).toBe('°F');
});

test('a unit is never taken from another value', () => {
  const weight = { displayUnit: { value: 'lb' }, resultUnits: { value: 'kg' } };
  // Without a display value the plain value counts, and with it `resultUnits`; the "lb" of the
  // unused display field must not appear.
  expect(getDisplayValues(record('WEIGHT', 3.6, weight))).toEqual({ firstValue: '3.6', firstUnit: 'kg' });
  const displayed = {
    ...weight,
    displayValue: '7',
    displayMinorValue: '15',
    displayMinorUnit: { value: 'oz' },
  };
  // Relies on the order in which the fields are built: value, unit, smaller value, smaller unit.
  expect(Object.values(getDisplayValues(record('WEIGHT', 3.6, displayed)))).toEqual(['7', 'lb', '15', 'oz']);
});

// For a blood pressure the reason is first sought before the last colon and cut at the comma,
// which leaves "Patient refused" and drops the arm. A part that only repeats "Not Performed" is no
// reason. Pieces keep their order for blood pressure and O2 saturation and are reversed for other
// names, hence "Adult Standing" for a weight. BMI returns early, before its attributes are looked
// at.
test.each([
  ['Blood Pressure', 'Not Performed: Patient refused, Site: left arm', 'Not Performed (Patient refused)'],
  ['Blood Pressure', 'Not Performed: Patient refused', 'Not Performed (Patient refused)'],
  ['Weight', 'Not Performed', 'Not Performed'],
  ['Blood Pressure', 'Position: Standing, Cuff: Adult', 'Standing Adult'],
  ['Weight', 'Position: Standing, Cuff: Adult', 'Adult Standing'],
  ['Weight', 'Flag: ON', 'Out of Range'],
  ['O2 Saturation', 'O2 Saturation Oxygen Quantity: 2, Method: Nasal cannula', '2 L/min Nasal cannula'],
  ['BMI', 'Not Performed: Refused', ''],
])('%s with "%s" reads "%s"', (name, attributes, expected) => {
  expect(getAnnotation(name, attributes)).toBe(expected);
});
