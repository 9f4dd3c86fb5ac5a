/*
 * Invents vital signs for each visit of a patient and lists them as chart records. bodyOf gives
 * the lasting traits of the adult body, stageOf scales them to the age at the visit, and measure
 * adds active problems and chance to get one set of readings per visit. measureAgain derives a
 * second set from a high blood pressure. vitalsReply walks the visits, latest first, and puts
 * identity, time and nurse around each reading. The random source is shared along this path, so
 * adding or moving a draw changes the values after it.
 */
import type { VitalRecord, VitalsReply } from '../../../src/api/types/chart';
import { departmentOf } from '../departments';
import { perPatient } from './ids';
import { yearsOf } from '../patients';
import type { Patient } from '../patients';
import type { Random } from '../random';
import { supportStaffOf } from '../staff';
import { problemsAt, visitsOf } from './visits';
import type { Visit } from './visits';

/**
 * The part of a record that depends on what was measured. Ids, names, times and the nurse are
 * added in vitalsReply.
 */
type Reading = Pick<
  VitalRecord,
  | 'value'
  | 'displayValue'
  | 'displayUnit'
  | 'displayMinorValue'
  | 'displayMinorUnit'
  | 'resultUnits'
  | 'isAbnormal'
  | 'additionalAttributes'
>;

/** Codes in the order in which the section lists them, with the names shown. */
const names = {
  'VITALS.HEIGHT': 'Height',
  'VITALS.WEIGHT': 'Weight',
  'VITALS.BLOODPRESSURE.SYSTOLIC': 'Systolic',
  'VITALS.BLOODPRESSURE.DIASTOLIC': 'Diastolic',
  'VITALS.HEARTRATE': 'Heart Rate',
  'VITALS.RESPIRATIONRATE': 'Respiration Rate',
  'VITALS.O2SATURATION': 'O2 Saturation',
  'VITALS.TEMPERATURE': 'Temperature',
  'VITALS.BMI': 'BMI',
  'VITALS.PAINSCALE': 'Pain Scale',
  'VITALS.HEADCIRCUMFERENCE': 'Head Circumference',
  'VITALS.BIRTHWEIGHT': 'Birth Weight',
  'VITALS.NOTES': 'Notes',
};
/**
 * Taken from the table above, so a reading under an unknown code does not compile.
 */
type Code = keyof typeof names;

/** What a body of this age and sex measures, before the differences from visit to visit. */
const bodyOf = perPatient('body', ({ sex }, source) => ({
  inches: sex === 'F' ? source.int(60, 69) : source.int(65, 75),
  massIndex: source.int(20, 36),
  pulse: source.int(62, 84),
  pressure: source.int(106, 124),
  drift: source.int(-2, 3),
}));

/** How a child differs from an adult, by years: the part of the adult height, and how much faster heart and lungs go. */
const childhood = [
  [0, 0.3, 65, 24],
  [1, 0.445, 45, 14],
  [2, 0.52, 35, 11],
  [5, 0.645, 22, 6],
  [10, 0.82, 10, 4],
  [14, 0.95, 4, 1],
  [17, 1, 0, 0],
] as const;

/**
 * Interpolates between the two rows around the age. At 3.5 years, halfway between the rows for 2
 * and 5, the height is 0.5825 of the adult one, the pulse 29 faster (28.5 rounded) and the
 * breathing 9 faster (8.5 rounded).
 */
const stageOf = (years: number) => {
  // From 17 years on no row is later and this is -1. Negative positions count from the end in
  // at(), so the next line still finds rows, and the check after it returns the adult values
  // before they are used.
  const next = childhood.findIndex(([from]) => from > years);
  const [after, before] = [childhood.at(next)!, childhood.at(next - 1)!];
  if (next < 0) return { height: 1, pulse: 0, breaths: 0 };
  const part = (years - before[0]) / (after[0] - before[0]);
  const between = (column: 1 | 2 | 3) => before[column] + part * (after[column] - before[column]);
  return { height: between(1), pulse: Math.round(between(2)), breaths: Math.round(between(3)) };
};

const plain = (value: number, unit: string, isAbnormal = false, additionalAttributes = ''): Reading => ({
  value: String(value),
  resultUnits: { value: unit },
  isAbnormal,
  additionalAttributes,
});

/** Babies are weighed in pounds and ounces. */
const babyWeight = (pounds: number): Reading => {
  // Rounded to whole ounces before the split, so the remainder stays below 16. 12.7 pounds are 203
  // ounces, shown as 12 lb 11 oz, while the value itself keeps the decimal pounds.
  const ounces = Math.round(pounds * 16);
  return {
    ...plain(pounds, 'lbs', false, 'Method: Without clothes'),
    displayValue: String(Math.floor(ounces / 16)),
    displayUnit: { value: 'lb' },
    displayMinorValue: String(ounces % 16),
    displayMinorUnit: { value: 'oz' },
  };
};

/**
 * Values are worked out in full first, and the early returns come after that. The result holds
 * just the codes that were measured; a code left out gives no record.
 */
const measure = (patient: Patient, visit: Visit, source: Random): Partial<Record<Code, Reading>> => {
  const body = bodyOf(patient);
  const years = yearsOf(patient, visit.date);
  const isChild = years < 18;
  // Age in months with fractions, at 30.4375 days each. Growth needs this, while the years above
  // serve for age limits.
  const months = (visit.begin.getTime() - Date.parse(patient.born)) / 2_629_800_000;
  const active = problemsAt(patient, visit.date);
  const has = (code: string) => active.some(({ condition }) => condition.code === code);
  const yearsAgo = (Date.now() - visit.begin.getTime()) / 31_557_600_000;

  const stage = stageOf(months / 12);
  const inches = Math.round(body.inches * stage.height);
  // The body mass index of a child: 17 below three years, then rising slowly, 17.5 at ten.
  const childs = years < 3 ? 17 : 15 + years / 4;
  // How far the adult build has taken over: 0 up to the age of 10, 0.5 at 15 and 1 from 20 on.
  const grown = Math.min(1, Math.max(0, months / 12 - 10) / 10);
  // Blends the two builds. At 15 the child's index is 18.75; with an adult index of 28 and no
  // drift the result is 18.75 + 0.5 × 9.25 = 23.375. A positive drift makes earlier visits
  // lighter, so the patient gains weight towards today.
  const massIndex = childs + grown * (body.massIndex - body.drift * yearsAgo * 0.3 - childs);
  // Turns the index back into pounds, varied by up to half a point. Dividing by 70.3 instead of
  // 703 and then by 10 after rounding leaves one decimal: index 25 at 68 inches gives 1644 and so
  // 164.4 pounds.
  const pounds = Math.round(((massIndex + source.next() - 0.5) * inches ** 2) / 70.3) / 10;
  const systolic = (isChild ? 90 + years : body.pressure) + (has('I10') ? 22 : 0) + source.int(-7, 9);
  // Follows the systolic value so that the pair stays plausible: 130 gives 81 before the variation
  // of -3 to 4.
  const diastolic = Math.round(systolic * 0.62) + source.int(-3, 4);
  // Calculated in tenths of a degree. With a sore throat or an ear infection the lowest result is
  // 100.9 - 0.5 = 100.4, which is just the limit for abnormal below, so these visits show a fever.
  const fahrenheit = Math.round((has('J02.9') || has('H66.90') ? 100.9 : 98.2) * 10 + source.int(-5, 8)) / 10;
  const onOxygen = has('J44.9') && source.chance(0.4);
  const saturation = has('J44.9') ? source.int(89, 94) : source.int(96, 100);
  // Sitting is listed twice to make it twice as likely as standing. Both halves of the blood
  // pressure share this text.
  const cuff = `Position: ${source.pick(['Sitting', 'Sitting', 'Standing'])}, Site: ${source.pick(['Left arm', 'Right arm'])}`;

  if (visit.isRemote) return {};
  // Now and then a patient does not want to be measured.
  if (source.chance(0.04)) {
    // The diastolic half is left out here, so measureAgain gets no number for it and adds nothing.
    const refused = { value: '', additionalAttributes: 'Not Performed: Patient refused' };
    return {
      'VITALS.WEIGHT': refused,
      'VITALS.BLOODPRESSURE.SYSTOLIC': refused,
      'VITALS.NOTES': { value: 'Patient prefers to be measured at the next visit' },
    };
  }
  // Parts that depend on age are spread behind a condition and vanish when it is false: blood
  // pressure from 3 years, index from 2, head circumference below 25 months, birth weight below 2.
  // The index shown is recalculated from the rounded weight and height, 164.4 pounds at 68 inches
  // giving 25, but its abnormal flag uses the index before the variation.
  return {
    'VITALS.HEIGHT': {
      value: String(inches),
      displayValue: String(Math.floor(inches / 12)),
      displayUnit: { value: 'ft' },
      displayMinorValue: String(inches % 12),
      displayMinorUnit: { value: 'in' },
      resultUnits: { value: 'in' },
    },
    'VITALS.WEIGHT': months < 24 ? babyWeight(pounds) : plain(pounds, 'lbs', false, 'Method: With clothes'),
    ...(years >= 3 && {
      'VITALS.BLOODPRESSURE.SYSTOLIC': plain(systolic, 'mmHg', systolic >= 140, cuff),
      'VITALS.BLOODPRESSURE.DIASTOLIC': plain(diastolic, 'mmHg', diastolic >= 90, cuff),
    }),
    'VITALS.HEARTRATE': plain(body.pulse + stage.pulse + source.int(-6, 8), 'bpm'),
    'VITALS.RESPIRATIONRATE': plain(source.int(12, 18) + stage.breaths, 'bpm'),
    'VITALS.O2SATURATION': plain(
      saturation,
      '%',
      saturation < 92,
      onOxygen ? 'O2 Saturation Oxygen Quantity: 2, Method: Nasal cannula' : 'Method: Room air',
    ),
    'VITALS.TEMPERATURE': {
      ...plain(fahrenheit, 'F', fahrenheit >= 100.4, `Method: ${isChild ? 'Temporal' : 'Oral'}`),
      displayValue: String(fahrenheit),
      displayUnit: { value: 'F' },
    },
    ...(years >= 2 && {
      'VITALS.BMI': plain(
        Math.round((pounds / inches ** 2) * 7030) / 10,
        'kg/m2',
        !isChild && massIndex > 30,
      ),
    }),
    ...(has('M54.50') || has('M17.9') || has('S93.409A')
      ? { 'VITALS.PAINSCALE': plain(source.int(2, 8), '/10') }
      : {}),
    ...(months < 25 && {
      'VITALS.HEADCIRCUMFERENCE': plain(
        Math.round((13.7 + 5.4 * (1 - Math.exp(-months / 7))) * 10) / 10,
        'in',
      ),
    }),
    ...(months < 2 && { 'VITALS.BIRTHWEIGHT': babyWeight(Math.round(pounds * 8.2) / 10) }),
    ...(source.chance(0.12) && { 'VITALS.NOTES': { value: 'Measured twice, second reading entered' } }),
  };
};

/** A high blood pressure is taken again before the patient leaves. */
const measureAgain = (readings: Partial<Record<Code, Reading>>): Partial<Record<Code, Reading>> => {
  const halves = ['VITALS.BLOODPRESSURE.SYSTOLIC', 'VITALS.BLOODPRESSURE.DIASTOLIC'] as const;
  // The second reading is 8 lower in both halves. A missing one becomes NaN, which the next line
  // turns away.
  const [systolic, diastolic] = halves.map((code) => Number(readings[code]?.value) - 8);
  // 132 is 140 less 8, so a repeat needs a first systolic value of at least 140; a high diastolic
  // value alone brings none. 150/94 is repeated as 142/86, where just the systolic half is still
  // abnormal.
  if (!systolic || !diastolic || systolic < 132) return {};
  return {
    [halves[0]]: plain(systolic, 'mmHg', systolic >= 140, 'Position: Sitting, Repeated: After rest'),
    [halves[1]]: plain(diastolic, 'mmHg', diastolic >= 90, 'Position: Sitting, Repeated: After rest'),
  };
};

/**
 * Readings of all visits, latest first; those of one visit were taken a few minutes after it began. Charts from an older
 * system came without any, and one in ten patients has told of measurements from long ago without a date.
 */
export const vitalsReply = perPatient('vitals', (patient, source): VitalsReply => {
  if (patient.isSparse) return [{ results: [] }];
  // Keys come in the order in which they were written, so this list also gives the position of
  // each code in the section.
  const codes = Object.keys(names) as Code[];
  const { timeZone } = departmentOf(patient.locationId);
  const visits = visitsOf(patient);
  const results = visits.flatMap((visit, index) => {
    // Relies on visits being sorted latest first: the last one is the oldest. The final digit of
    // the patient's id picks the same patients each time.
    const isUndated = index === visits.length - 1 && patient.patientId.endsWith('7');
    const taken = new Date(visit.begin.getTime() + 5 * 60_000).toISOString();
    const first = measure(patient, visit, source);
    const nurse = source.pick(supportStaffOf(visit.locationId)).fullName;
    // The repeat, with nth 1, adds a '1' to the event id so that it differs from the first
    // reading. Group ids grow with time and leave two numbers per visit: of three visits the
    // latest has 6 and 7, the oldest 2 and 3.
    return [first, measureAgain(first)].flatMap((readings, nth) =>
      codes.flatMap((code): VitalRecord[] => {
        const reading = readings[code];
        if (!reading) return [];
        return [
          {
            eventId: `${visit.id}${code}${nth || ''}`,
            eventCodeId: code,
            eventCode: { code, value: names[code] },
            eventEndDateTime: isUndated ? undefined : taken,
            timeZone,
            groupId: (visits.length - index) * 2 + nth,
            display: names[code],
            administeredBy: nurse,
            childrenCollatingSequence: codes.indexOf(code),
            ...reading,
          },
        ];
      }),
    );
  });
  return [{ results }];
});
