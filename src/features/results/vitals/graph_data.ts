import { getDateWithFormatForTableHeader } from '../../../foundation/dates';
import { BLOOD_PRESSURE, getDisplayValues, type DisplayValues, type Reading } from './readings';
import { convert, countInWhole, isSameUnit } from './units';

const withoutGraph: readonly string[] = [
  'Note',
  'Visual Acuity Test OD',
  'Visual Acuity Test OS',
  'Visual Acuity Test OU',
  'with/without correction',
];

export interface GraphPoint {
  value: number;
  /** As the reading is written. */
  text: string;
}

/** One reading, with two points for a blood pressure, of which either may be missing. */
export interface GraphPosition {
  points: readonly (GraphPoint | undefined)[];
  label: string;
  /** The whole reading with its unit, for who can't see where it stands. */
  text: string;
  /** Its place in the list of readings. */
  index: number;
}

export interface GraphData {
  /** The oldest first. */
  positions: GraphPosition[];
  /** That of the newest reading; all others are converted to it. */
  unit?: string;
  /** The smaller unit beside it, as inches beside feet. */
  minorUnit?: string;
}

const readNumber = (text = '') => (text.trim() ? Number(text) : NaN);

/** "5 ft 6 in" lies in the middle between 5 and 6 ft. */
const getNumber = ({ firstValue, secondValue, secondUnit }: DisplayValues) => {
  const parts = countInWhole(secondUnit);
  if (secondValue && !parts) return readNumber(`${firstValue}.${secondValue}`);
  return readNumber(firstValue) + (secondValue ? readNumber(secondValue) / parts! : 0);
};

const numbersOf = (name: string, shown: DisplayValues) =>
  name === BLOOD_PRESSURE ? (shown.firstValue ?? '').split('/').map(readNumber) : [getNumber(shown)];

/** The unit stands beside the value unless the axis tells the same. */
const writeValue = ({ firstValue, firstUnit, secondValue, secondUnit }: DisplayValues, unit?: string) =>
  secondValue || !isSameUnit(firstUnit, unit)
    ? [firstValue, firstUnit, secondValue, secondUnit].filter(Boolean).join(' ')
    : firstValue;

export const getGraphData = (name: string, readings: readonly Reading[]): GraphData => {
  if (withoutGraph.includes(name)) return { positions: [] };
  const shown = readings.map(getDisplayValues);
  const newest = shown.find((values) => numbersOf(name, values).some(Number.isFinite));
  const unit = newest?.firstUnit;

  const positions = readings.flatMap((reading, index): GraphPosition[] => {
    const values = shown[index]!;
    const points = numbersOf(name, values).map((number): GraphPoint | undefined => {
      const value = convert(number, values.firstUnit, unit);
      if (value === undefined || !Number.isFinite(value)) return undefined;
      const written = name === BLOOD_PRESSURE ? { ...values, firstValue: String(number) } : values;
      return { value, text: writeValue(written, unit)! };
    });
    const { eventEndDateTime: time, timeZone } = reading;
    const label = time ? getDateWithFormatForTableHeader(time, timeZone) : '';
    return points.some(Boolean) ? [{ points, label, text: writeValue(values)!, index }] : [];
  });
  const minorUnit = countInWhole(newest?.secondUnit) ? newest?.secondUnit : undefined;
  return { positions: positions.reverse(), unit, minorUnit };
};
