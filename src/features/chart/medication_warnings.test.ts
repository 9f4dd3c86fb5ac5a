/*
 * Checks which warnings are tied to a medication, in what order they are listed, and which of them
 * raise an alert. Both helpers run a medication through combineWithWarnings: textsFor then reads
 * the texts with getWarnings, and alertFor asks hasAlert.
 */
import type { MedicationWarning } from '../../api/types/chart';
import { combineWithWarnings, getWarnings, hasAlert, type WarningLists } from './medication_warnings';

const none: WarningLists = { drugWarnings: [], drugLoadWarnings: [], dosageRangeWarnings: [] };
/**
 * `more` is spread last, so it can replace the severity as well as add a type.
 */
const entry = (
  chartMedicationId: MedicationWarning['chartMedicationId'],
  orderId: MedicationWarning['orderId'],
  warningText = 'found',
  more: Partial<MedicationWarning> = {},
): MedicationWarning => ({
  chartMedicationId,
  orderId,
  warnings: [{ severity: 'SEVERE', warningText, ...more }],
});
const textsFor = (lists: Partial<WarningLists>, medicationEntryId?: string) =>
  getWarnings(combineWithWarnings({ medicationEntryId }, { ...none, ...lists })).map(
    ({ warningText }) => warningText,
  );

// The first character of the medication's id is cut off before comparing: "M7" is looked up as
// "7", and "M" as an empty id, which ties nothing. In the fourth row the chart id "8" is present,
// so the matching order id isn't consulted.
test.each<[string, MedicationWarning, string | undefined, boolean]>([
  ['its chart id', entry('7', undefined), 'M7', true],
  ['a chart id that came as a number', entry(7, undefined), 'M7', true],
  ['the id of its order alone', entry(undefined, '7'), 'M7', true],
  ['the order of another chart medication', entry('8', '7'), 'M7', false],
  ['no id, like the medication', entry(undefined, undefined), undefined, false],
  ['an empty id, like the medication', entry(undefined, ''), 'M', false],
])('a warning that names %s', (_, warning, medicationEntryId, isTied) => {
  for (const list of ['drugWarnings', 'drugLoadWarnings', 'dosageRangeWarnings'])
    expect(textsFor({ [list]: [warning] }, medicationEntryId)).toEqual(isTied ? ['found'] : []);
});

// "by order" is reached only through the load warning, whose order it shares. "by both" matches
// the load and the medication alike, yet is listed once, among the doses of the load and so before
// "by id".
test('dosage warnings are tied by those for the same drug, and by the medication’s own id', () => {
  const lists = {
    drugLoadWarnings: [entry('7', 'order', 'load')],
    dosageRangeWarnings: [
      entry(undefined, 'order', 'by order'),
      entry(undefined, '7', 'by id'),
      entry('7', '', 'by both'),
    ],
  };
  expect(textsFor(lists, 'M7')).toEqual(['load', 'by order', 'by both', 'by id']);
});

test('only a severe warning that still holds raises an alert', () => {
  const alertFor = (list: keyof WarningLists, more: Partial<MedicationWarning>) =>
    hasAlert(
      combineWithWarnings(
        { medicationEntryId: 'M7' },
        { ...none, [list]: [entry('7', undefined, '', more)] },
      ),
    );
  expect(alertFor('drugWarnings', { severity: 'Severe' })).toBe(true);
  expect(alertFor('drugWarnings', { severity: 'SERIOUS' })).toBe(false);
  // Obsolete warnings are filtered out of drugWarnings alone; the same type among the dosage
  // warnings still raises the alert.
  expect(alertFor('drugWarnings', { type: 'Obsolete' })).toBe(false);
  expect(alertFor('dosageRangeWarnings', { type: 'Obsolete' })).toBe(true);
});
