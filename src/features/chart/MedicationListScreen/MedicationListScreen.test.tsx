/*
 * Tests the medication list and the details page together, against a transport whose calls wait
 * until a test answers or refuses them. That makes the order of arrival part of each test:
 * medications first, then warnings one by one, with failures in between. Details are opened by
 * tapping a row and rendering the details screen with the params that the mocked navigation
 * received. Between them the cases cover alerts, retries, the denied group, sorting by class and
 * the timeline.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { MedicationRecord } from '../../../api/types/chart';
import {
  activeMedications,
  deniedMedications,
  dosageRangeWarnings,
  drugLoadWarnings,
  drugWarnings,
  historicalMedications,
  medicationHistory,
} from '../../../session/requests/chart';
import { refuse, waitingUrls } from '../../../store/testing/transport';
import { MedicationDetailsScreen } from '../MedicationDetailsScreen/MedicationDetailsScreen';
import { navigate, openScreen, reply } from '../../patient/testing/open_screen';
import { MedicationListScreen } from './MedicationListScreen';

// Jest hoists this above the imports, so the screens get the mocked apiManager. The rest of the
// module stays real.
jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
}));

const flags = {
  ENABLE_MEDICATION_TIMELINE: true,
  MESSAGE_CONSTANTS: JSON.stringify({ WARNINGS_ALERT_MESSAGE: 'No warnings came' }),
};
const warningLists = [drugWarnings, drugLoadWarnings, dosageRangeWarnings];
const medication = (medicationName: string, more: Partial<MedicationRecord> = {}): MedicationRecord => ({
  medicationName,
  medicationEntryId: `M${medicationName}`,
  ...more,
});
/**
 * The warning names Warfarin while the fixture above makes the entry id MWarfarin. The tests
 * expect the warning to reach that row all the same.
 */
const warning = [
  {
    chartMedicationId: 'Warfarin',
    warnings: [{ severity: 'SEVERE', warningText: '<b>Brand&trade;</b>: INR <2 &amp; falling' }],
  },
];
/**
 * What must be left of the text above: the bold tags are gone and the trademark entity is a sign,
 * but "<2" survives although it starts like a tag.
 */
const WARNING = 'Brand™: INR <2 &amp; falling';

type Request = (typeof warningLists)[number] | typeof activeMedications;
const fail = ({ build }: Request) => act(() => refuse(build().url, { statusCode: 500, data: {} }));
/**
 * Returns test ids, not the texts matched, in the order of the screen. The two can differ in
 * spelling, so expectations must use the id.
 */
const seen = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ props }) => props.testID as string);

/**
 * Answers the active medications and nothing else; the other requests are still waiting when it
 * returns.
 */
const open = async (objects: MedicationRecord[] = [medication('Warfarin')]) => {
  await openScreen(<MedicationListScreen />, { flags });
  await reply(activeMedications, { objects });
};

/** Opens the details of what was tapped in the list. */
const openDetails = async () => {
  // The params are those of the latest navigation, so a row must have been pressed before.
  const [, params] = navigate.mock.calls.at(-1);
  await openScreen(<MedicationDetailsScreen route={{ params } as never} navigation={undefined as never} />, {
    flags,
  });
};

// One list is enough for a row to show its alert, but the loading text stays until the third has
// come, since a row without an alert may still get one.
test('a row has no alert before the warnings are there, and the page says so', async () => {
  await open();
  expect(seen(/Alert/)).toEqual(['Loading Alerts...']);
  await reply(drugWarnings, warning);
  expect(seen(/Alert/)).toEqual(['Loading Alerts...', 'Alert']);
  await reply(drugLoadWarnings, []);
  await reply(dosageRangeWarnings, []);
  expect(seen(/Alert/)).toEqual(['Alert']);

  fireEvent.press(screen.getByText('Warfarin'));
  await openDetails();
  // The list passed on complete warnings, so the details page has nothing to ask for.
  expect(waitingUrls()).toEqual([]);
  expect(screen.getByText(WARNING)).toBeVisible();
});

test('the worst warning comes first, last one without a severity; of another severity none shows', async () => {
  await open([medication('Warfarin', { numberOfRefills: 0 })]);
  // Case and the trailing space of 'severe ' must not matter to the ranking. MINOR is the one that
  // is dropped, while a warning with no severity is kept at the end.
  const warnings = [undefined, 'MINOR', 'Moderate', 'severe '].map((severity) => ({
    severity,
    warningText: `is ${severity}`,
  }));
  await reply(drugWarnings, [{ chartMedicationId: 'Warfarin', warnings }]);
  fireEvent.press(screen.getByText('Warfarin'));
  await openDetails();
  const texts = screen.getAllByText(/^is /).map(({ children }) => children.join('').trim());
  expect(texts).toEqual(['is severe', 'is Moderate', 'is undefined']);
  // Zero refills is a value and must not be taken for a missing one.
  expect(screen.getByText('0')).toBeVisible();
});

test('details opened before the warnings came deny none, and take up what comes', async () => {
  await open();
  fireEvent.press(screen.getByText('Warfarin'));
  await openDetails();
  const denials = () => screen.getAllByText('None recorded').length;
  // Other empty fields show the same text, so they are counted while the alerts are still loading.
  // At the end, with three empty lists, there must be exactly one more.
  const ofOtherFields = denials();
  expect(screen.getByText('Loading Alerts...')).toBeOnTheScreen();
  await fail(drugLoadWarnings);
  await reply(drugWarnings, warning);
  expect(screen.getByText('No warnings came')).toBeVisible();
  expect(screen.getByText(WARNING)).toBeVisible();
  await reply(dosageRangeWarnings, []);
  // One list failed and two arrived, yet the retry asks for all three, so each needs an answer
  // again.
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  for (const list of warningLists) await reply(list, []);
  expect(denials()).toBe(ofOtherFields + 1);
});

test('failed warnings leave the medications, and are asked for again alone', async () => {
  await open();
  await reply(historicalMedications, {});
  await reply(deniedMedications, {});
  await reply(drugWarnings, warning);
  await fail(drugLoadWarnings);
  // Not a list: it holds no fact about any drug.
  await reply(dosageRangeWarnings, { objects: [] });
  expect(screen.getByText('No warnings came')).toBeVisible();
  expect(seen(/Alert|Warf/)).toEqual(['Warfarin', 'Alert']);
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  // The retry covers the three warning lists, including the one that had arrived, and none of the
  // medication requests.
  expect(waitingUrls()).toEqual(warningLists.map(({ build }) => build().url));
});

/**
 * Picks out the empty text, the denied heading, drug names ending in "in" and the retry button.
 * "Try Again" is the text matched here, while the expected id is "Try again".
 */
const NONE = /None recorded|Denied P|No med|^[A-Z][a-z]*in$|Try Again/;
// Each row gives the historical reply, the denied reply or its failure, and the ids expected from
// top to bottom.
test.each<[string, object, object | 'failed', string[]]>([
  ['nothing', {}, {}, ['None recorded']],
  [
    'a denied one alone',
    {},
    { objects: [medication('Heparin', { status: 'DENIED' })] },
    ['Denied Prescriptions', 'Heparin'],
  ],
  [
    'an old one alone',
    { objects: [medication('Aspirin')] },
    {},
    ['Aspirin', 'Denied Prescriptions', 'None recorded'],
  ],
  ['no word on denied ones', {}, 'failed', ['Denied Prescriptions', 'Try again']],
])('the history with %s', async (_, old, denied, expected) => {
  await open();
  await reply(historicalMedications, old);
  fireEvent.press(screen.getByText('Historical'));
  // The denied request is unanswered here, so the page may not yet claim that there is nothing.
  expect(seen(/None recorded/)).toEqual([]);
  if (denied === 'failed') await fail(deniedMedications);
  else await reply(deniedMedications, denied);
  expect(seen(NONE)).toEqual(expected);
});

test('by class nothing is lost', async () => {
  await open([
    medication('Zinc'),
    medication('warfarin', { organClass: 'Heart', therapeuticClass: 'Anticoagulants' }),
    medication('Digoxin', { organClass: 'Heart' }),
    medication('Aspirin', { organClass: 'Heart', therapeuticClass: 'Anticoagulants' }),
  ]);
  // By name, lower-case warfarin stands between Digoxin and Zinc, so case does not count.
  expect(seen(/^(Zinc|warfarin|Digoxin|Aspirin)$/)).toEqual(['Aspirin', 'Digoxin', 'warfarin', 'Zinc']);
  fireEvent.press(screen.getByText('Sort: Name'));
  fireEvent.press(screen.getByText('Class'));
  fireEvent.press(screen.getByText('Apply'));
  // Digoxin has an organ class only and falls under an inner "Other" within Heart. Zinc has
  // neither class, and its "Other" appears once, not as both group and section.
  expect(seen(/^(Heart|Other|Anti|Zinc|warfarin|Digoxin|Aspirin)/)).toEqual([
    ...['Heart', 'Anticoagulants', 'Aspirin', 'warfarin', 'Other', 'Digoxin', 'Other', 'Zinc'],
  ]);
});

test('the history of a medication shows its events, the newest first', async () => {
  await open([medication('Warfarin', { fdbMedicationId: 12, stopReason: 'Bleeding' })]);
  for (const list of warningLists) await reply(list, []);
  fireEvent.press(screen.getByText('Warfarin'));
  await openDetails();
  await act(async () => fireEvent.press(screen.getByLabelText('History of Warfarin')));
  expect(medicationHistory.build().url).toContain('fdbMedicationId=12');
  // The second argument starts with the last digit of the day, so '2T09:00' is an hour before
  // '2T10:00'.
  const event = (type: string, date: string) => ({ type, date: `2024-01-0${date}:00Z` });
  await reply(medicationHistory, [
    ...[event('START', '2T10:00'), event('ENTER', '2T09:00'), event('ORDER', '2T10:00')],
    ...[event('HIDE', '3T10:00'), event('END', '4T10:00')],
  ]);
  // START and ORDER share a time and START was sent first, so ORDER stands above it. ORDER has no
  // label and shows its code; HIDE is absent.
  expect(screen.getAllByText(/ \| /).map(({ children }) => children.join('').split(' | ')[1])).toEqual([
    ...['Discontinued', 'ORDER', 'Started', 'Entered'],
  ]);
  // The stop reason belongs to the medication but may appear on the END card alone.
  expect(screen.getAllByText('Bleeding')).toHaveLength(1);
});
