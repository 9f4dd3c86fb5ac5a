import type { VitalRecord, VitalsReply } from '../../../api/types/chart';
import { sortDateDesc } from '../../../foundation/dates';
import { isCode } from '../../../foundation/service_codes';
import { sortByKey, sortByKeyDesc } from '../../../foundation/sorting';

export const BLOOD_PRESSURE = 'Blood Pressure';
export const NOT_PERFORMED = 'Not Performed';
const NOTE = 'Note';
const DEGREE = '°';

const CODES = {
  SYSTOLIC: 'VITALS.BLOODPRESSURE.SYSTOLIC',
  DIASTOLIC: 'VITALS.BLOODPRESSURE.DIASTOLIC',
  BLOODPRESSURE: 'VITALS.BLOODPRESSURE',
  TEMPERATURE: 'VITALS.TEMPERATURE',
  NOTES: 'VITALS.NOTES',
};

const codeOf = ({ eventCodeId }: VitalRecord) =>
  Object.values(CODES).find((known) => isCode(eventCodeId, known)) ?? eventCodeId;

/** What the screens show of one measurement; a blood pressure is made of two records. */
export interface Reading extends VitalRecord {
  systolicValue?: VitalRecord['value'];
  diastolicValue?: VitalRecord['value'];
  isSystolicAbnormal?: boolean;
  isDiastolicAbnormal?: boolean;
}

/** By the names of the vitals, whose order is that of all screens. */
export interface FormattedVitals {
  /** The readings of the latest time that has a value. */
  listData: Map<string, Reading[]>;
  /** All readings, the newest first. */
  chartData: Map<string, Reading[]>;
  /** All readings in the order of the reply. */
  vitalsDictionary: Map<string, Reading[]>;
  /** All records by the time at which they were taken. */
  groupedVitalsByDate: Map<string, VitalRecord[]>;
}

/** The groups stand in the order in which their keys first occur. */
const groupInOrder = <Item>(items: readonly Item[], keyOf: (item: Item) => string | undefined) => {
  const groups = new Map<string, Item[]>();
  for (const item of items) {
    const key = keyOf(item) ?? '';
    groups.set(key, [...(groups.get(key) ?? []), item]);
  }
  return groups;
};

const timeOf = ({ eventEndDateTime }: VitalRecord) => eventEndDateTime ?? '';

// Values

/** A measured 0 is a value; with "Not Performed" it only fills the field. */
const isGiven = (value: unknown, attributes?: string) =>
  value === 0 ? !attributes?.includes(NOT_PERFORMED) : Boolean(value);

const textOf = (value: unknown, attributes?: string) =>
  isGiven(value, attributes) ? String(value) : undefined;

export interface DisplayValues {
  firstValue?: string;
  firstUnit?: string;
  /** The smaller part of a reading in two units, as the inches beside feet. */
  secondValue?: string;
  secondUnit?: string;
}

/** Value and unit always belong together: another pairing would turn pounds into kilograms. */
export const getDisplayValues = (reading: Reading): DisplayValues => {
  const { displayValue, value, additionalAttributes } = reading;
  if (isGiven(displayValue, additionalAttributes)) {
    return {
      firstValue: String(displayValue),
      firstUnit: textOf(reading.displayUnit?.value),
      secondValue: textOf(reading.displayMinorValue),
      secondUnit: textOf(reading.displayMinorUnit?.value),
    };
  }
  if (isGiven(value, additionalAttributes)) {
    return { firstValue: String(value), firstUnit: textOf(reading.resultUnits?.value) };
  }
  return {};
};

const hasValue = (reading: Reading) => getDisplayValues(reading).firstValue !== undefined;

// Blood pressures

const halvesAndWhole: readonly string[] = [CODES.SYSTOLIC, CODES.DIASTOLIC, CODES.BLOODPRESSURE];

/** "Not Performed" stands for itself, whatever fills the field beside it. */
const measuredOf = ({ value, additionalAttributes }: VitalRecord) =>
  additionalAttributes?.includes(NOT_PERFORMED) ? undefined : textOf(value);

const toBloodPressure = (systolic?: VitalRecord, diastolic?: VitalRecord): Reading => {
  const [upper, lower] = [systolic, diastolic].map((half) => half && measuredOf(half));
  return {
    ...(systolic ?? diastolic)!,
    display: BLOOD_PRESSURE,
    value: (upper ?? '') + (lower ? `/${lower}` : ''),
    // They are those of one half.
    displayValue: undefined,
    displayMinorValue: undefined,
    systolicValue: upper,
    diastolicValue: lower,
    isSystolicAbnormal: systolic?.isAbnormal,
    isDiastolicAbnormal: diastolic?.isAbnormal,
  };
};

/** A whole one tells both in its text, and now and then their unit, too. */
const splitBloodPressure = (whole: VitalRecord): Reading => {
  const { firstValue = '', firstUnit } = getDisplayValues(whole);
  const [text = '', unit = firstUnit] = firstValue.split(/(mm\W*hg\W*)$/i);
  const [systolic, diastolic] = text
    .split('/')
    .map((half) => ({ ...whole, value: half.trim(), resultUnits: { value: unit } }));
  return toBloodPressure(systolic, diastolic);
};

/** The measured ones of one group. One taken again has its halves in the same order. */
const joinHalves = (records: readonly VitalRecord[]): Reading[] => {
  const byCode = groupInOrder(records.filter(measuredOf), codeOf);
  const [uppers = [], lowers = []] = [byCode.get(CODES.SYSTOLIC), byCode.get(CODES.DIASTOLIC)];
  if (uppers.length === lowers.length) return uppers.map((upper, nth) => toBloodPressure(upper, lowers[nth]));
  // With one missing, nobody knows which.
  return [
    ...uppers.map((upper) => toBloodPressure(upper)),
    ...lowers.map((lower) => toBloodPressure(undefined, lower)),
  ];
};

/** Of one time: what was measured, then each reason why something was not. An empty reading stands only alone. */
const getBloodPressuresOfTime = (records: readonly VitalRecord[]): Reading[] => {
  const joined = [...groupInOrder(records, ({ groupId }) => String(groupId)).values()].flatMap(joinHalves);
  const isWhole = ({ eventCodeId }: VitalRecord) => isCode(eventCodeId, CODES.BLOODPRESSURE);
  const all = records.map((record) => (isWhole(record) ? splitBloodPressure(record) : record));
  const isRepeated = (whole: VitalRecord) => joined.some(({ value }) => value === whole.value);
  const measured = [...joined, ...all.filter((one) => isWhole(one) && !isRepeated(one))].filter(measuredOf);

  const empty = all.filter((one) => !measuredOf(one)).map((one) => toBloodPressure(one));
  const notPerformed = [...groupInOrder(empty, ({ additionalAttributes }) => additionalAttributes)]
    .filter(([attributes]) => attributes.includes(NOT_PERFORMED))
    .map(([, [first]]) => first!);
  const found = [...measured, ...notPerformed];
  return found.length ? found : empty.slice(0, 1);
};

const getBloodPressures = (byCode: ReadonlyMap<string, VitalRecord[]>): Reading[] => {
  const records = halvesAndWhole.flatMap((code) => byCode.get(code) ?? []);
  const found = [...groupInOrder(records, timeOf).values()].flatMap(getBloodPressuresOfTime);
  return sortByKey(found, 'groupId');
};

// All vitals

const withDegree = (unit: VitalRecord['displayUnit']) =>
  unit?.value ? { ...unit, value: unit.value.replace(/^\s*(°|deg(ree)?s?)?\s*/i, DEGREE) } : undefined;

const formatReading = (reading: VitalRecord): Reading => {
  if (isCode(reading.eventCodeId, CODES.NOTES))
    return { ...reading, display: NOTE, value: reading.value ?? '' };
  if (!isCode(reading.eventCodeId, CODES.TEMPERATURE)) return reading;
  const { displayUnit, resultUnits } = reading;
  return { ...reading, displayUnit: withDegree(displayUnit), resultUnits: withDegree(resultUnits) };
};

const compareGroups = ([codeA, [a]]: [string, VitalRecord[]], [codeB, [b]]: [string, VitalRecord[]]) => {
  if (codeA === CODES.NOTES) return 1;
  if (codeB === CODES.NOTES) return -1;
  const [first, second] = [a?.childrenCollatingSequence, b?.childrenCollatingSequence];
  return (first ?? Infinity) === (second ?? Infinity) ? 0 : (first ?? Infinity) - (second ?? Infinity);
};

/** The vitals in the order of the section, the notes last. */
const getSortedGroups = (byCode: ReadonlyMap<string, VitalRecord[]>): Reading[][] => {
  const groups = [...byCode]
    .sort(compareGroups)
    .filter(([code]) => !halvesAndWhole.includes(code))
    .map(([, readings]) => readings.map(formatReading));
  const bloodPressures = getBloodPressures(byCode);
  if (bloodPressures.length)
    groups.splice(bloodPressures[0]?.childrenCollatingSequence ?? 0, 0, bloodPressures);
  return groups;
};

export const getVitalsFormattedData = ({ results }: VitalsReply[number]): FormattedVitals => {
  if (!results) throw new TypeError('The reply holds no readings');
  const byCode = groupInOrder(results, codeOf);
  const vitalsDictionary = groupInOrder(getSortedGroups(byCode).flat(), ({ display }) => display);
  const formatted: FormattedVitals = {
    listData: new Map(),
    chartData: new Map(),
    vitalsDictionary,
    groupedVitalsByDate: groupInOrder(results, timeOf),
  };
  for (const [name, readings] of vitalsDictionary) {
    const byTime = groupInOrder(readings, timeOf);
    const times = sortDateDesc([...byTime.keys()]).map((time) => sortByKeyDesc(byTime.get(time)!, 'groupId'));
    formatted.listData.set(name, times.find((group) => group.some(hasValue)) ?? times[0]!);
    formatted.chartData.set(name, times.flat());
  }
  return formatted;
};
