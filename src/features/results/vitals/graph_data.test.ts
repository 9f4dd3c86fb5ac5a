/*
 * Checks the way from readings to a graph: `getGraphData` orders, converts and writes the points,
 * then `getTicks` and `writeTick` make the axis. Readings are built newest first, and the first
 * one with a number sets the unit for the rest.
 */
import { getTicks, writeTick } from './axis';
import { getGraphData } from './graph_data';
import type { Reading } from './readings';

/**
 * Fills the plain value and its unit, which are used only when a reading has no display value.
 */
const single = (value: string | number, unit?: string): Reading => ({ value, resultUnits: { value: unit } });
/**
 * Fills the display fields, the only ones that can hold a second, smaller unit.
 */
const double = (displayValue: string, unit: string, displayMinorValue: string, minor: string): Reading => ({
  displayValue,
  displayUnit: { value: unit },
  displayMinorValue,
  displayMinorUnit: { value: minor },
});

/** The newest reading comes first, as in the list; the graph begins with the oldest. */
test.each<[string, Reading[], [number, string][], unit: string | undefined]>([
  [
    'numbers',
    [single(70), single(72.5)],
    [
      [72.5, '72.5'],
      [70, '70'],
    ],
    undefined,
  ],
  [
    'texts, which have no place',
    [single(152), single('refused'), single(150)],
    [
      [150, '150'],
      [152, '152'],
    ],
    undefined,
  ],
  [
    'heights, which rise with each inch',
    [double('5', 'ft', '10', 'in'), double('5', 'ft', '9', 'in')],
    [
      [5.75, '5 ft 9 in'],
      [5.8333, '5 ft 10 in'],
    ],
    'ft',
  ],
  [
    'weights in other units, on the axis of the newest',
    [single(22, 'lbs'), double('7', 'lb', '8', 'oz'), single(3, 'kg'), single(9, 'stones')],
    [
      [9, '9 stones'],
      [6.6139, '3 kg'],
      [7.5, '7 lb 8 oz'],
      [22, '22'],
    ],
    'lbs',
  ],
  [
    'temperatures',
    [single(98.6, '°F'), single(37, '°C')],
    [
      [98.6, '37 °C'],
      [98.6, '98.6'],
    ],
    '°F',
  ],
])('%s', (_, readings, expected, unit) => {
  // "Any" is neither a blood pressure nor a name without a graph, so each position has exactly one
  // point.
  const data = getGraphData('Any', readings);
  // Four decimals make fractions comparable: 5 ft 10 in is 5 + 10/12, which becomes 5.8333.
  const points = data.positions.map(({ points: [point] }) => [Number(point!.value.toFixed(4)), point!.text]);
  expect(points).toEqual(expected);
  expect(data.unit).toBe(unit);
});

test('a blood pressure has two points, of which one may be missing, and each knows its reading', () => {
  // "/80" splits into an empty half and 80, so its first point is undefined, while "130" gives a
  // single point. The empty reading is dropped, but the others keep their places in the list: 3, 2
  // and 0.
  const readings = ['130', '', '/80', '120/75'].map((value) => single(value, 'mmHg'));
  const { positions } = getGraphData('Blood Pressure', readings);
  expect(positions.map(({ points, index }) => [index, ...points.map((point) => point?.value)])).toEqual([
    [3, 120, 75],
    [2, undefined, 80],
    [0, 130],
  ]);
});

test.each([
  ['mm Hg', 'mmHg', 'mm[Hg]', 'MM HG', 'mm/Hg'],
  ['beats/min', 'bpm', 'BPM', 'beats per minute', 'Beats/Minute', '/min'],
  ['kg', 'kgs', 'Kg.', 'kilograms'],
  ['lbs.', 'LB', 'pounds'],
  ['°F', '°f', 'F', 'deg F', 'Fahrenheit'],
  ['inches', 'in.', 'IN'],
])('%s is one unit in all its spellings', (...spellings) => {
  // The first spelling sets the unit of the axis. A spelling not recognised as the same unit would
  // add itself to the text, so a bare "60" proves the match.
  const { positions } = getGraphData(
    'Any',
    spellings.map((unit) => single(60, unit)),
  );
  expect(positions.map(({ points }) => points[0])).toEqual(spellings.map(() => ({ value: 60, text: '60' })));
});

// 98 reads as a number, so only the conversion from its unit can drop it.
test('a blood pressure in an unknown unit is drawn with it, and one that is none is left out', () => {
  const { positions } = getGraphData('Blood Pressure', [
    single('130/85', 'mmHg'),
    single('190/110', 'torr'),
    single('98', '%'),
  ]);
  expect(positions.map(({ points }) => points.map((point) => point?.text))).toEqual([
    ['190 torr', '110 torr'],
    ['130', '85'],
  ]);
});

// The name alone decides; the value 5 could be drawn.
test('notes and the like have no graph', () => {
  expect(getGraphData('Note', [single(5)]).positions).toEqual([]);
});

// The first step that needs at most five intervals wins. From 97.9 to 98.7, steps of 0.1 would
// need eight, so 0.2 is taken, from 97.8 to 98.8. Equal ends are widened first: 81 becomes 72.9 to
// 89.1, which steps of 5 cover from 70 to 90. With inches the steps are parts of a foot, here
// 2/12.
test.each<[number, number, string | undefined, string[]]>([
  [97.9, 98.7, undefined, ['97.8', '98', '98.2', '98.4', '98.6', '98.8']],
  [66, 122, undefined, ['60', '80', '100', '120', '140']],
  [0, 0, undefined, ['0', '0.2', '0.4', '0.6', '0.8', '1']],
  [-2, -2, undefined, ['-3', '-2.5', '-2', '-1.5', '-1']],
  [81, 81, undefined, ['70', '75', '80', '85', '90']],
  [5.4, 5.8, 'in', ['5 ft 4 in', '5 ft 6 in', '5 ft 8 in', '5 ft 10 in']],
  [7.2, 8.1, 'oz', ['7 ft', '7 ft 4 oz', '7 ft 8 oz', '7 ft 12 oz', '8 ft', '8 ft 4 oz']],
  [8, 27, 'oz', ['5 ft', '10 ft', '15 ft', '20 ft', '25 ft', '30 ft']],
])('an axis from %d to %d %s', (lowest, highest, minorUnit, expected) => {
  // `writeTick` rounds to two decimals, which hides the floating-point error of multiplied steps.
  // Without a minor unit it leaves out "ft".
  const ticks = getTicks(lowest, highest, minorUnit);
  expect(ticks.map((tick) => writeTick(tick, 'ft', minorUnit))).toEqual(expected);
});
