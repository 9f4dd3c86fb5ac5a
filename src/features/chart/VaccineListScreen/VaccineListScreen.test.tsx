/*
 * Checks the vaccine list and the details screen by the texts they render. The transport is
 * mocked, so each test settles the requests itself and can hold one back while the other is
 * answered. The tests cover the order of classes, the three outcomes for a refusal's reason, and
 * the statement date of a combined vaccine.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { VaccineRecord } from '../../../api/types/chart';
import { orderMetaData, vaccines } from '../../../session/requests/chart';
import { refuse } from '../../../store/testing/transport';
import { navigate, openScreen, reply } from '../../patient/testing/open_screen';
import { VaccineDetailsScreen } from '../VaccineDetailsScreen/VaccineDetailsScreen';
import { VaccineListScreen } from './VaccineListScreen';

jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
}));

/**
 * The display text doubles as the order id, and class ids derive from names, as in "id of Hib", so
 * that statements can refer to them. The extra fields are spread last and override the rest.
 */
const vaccine = (
  display: string,
  classes: string[],
  code = 'ADMINISTERED',
  more: Partial<VaccineRecord> = {},
): VaccineRecord => ({
  display,
  orderId: display,
  resultStatus: { code },
  clinicalOrderClasses: classes.map((name) => ({ name, clinicalOrderClassId: `id of ${name}` })),
  ...more,
});
/**
 * Gathers the test ids in the order on screen: category titles, vaccines beginning with "v ", and
 * texts of a single word, such as the class names.
 */
const seen = () =>
  screen.queryAllByText(/^(Administered|Not Given|Ordered|v |[A-Za-z]+$)/).map(({ props }) => props.testID);

test('vaccines stand in their classes, those of several in each, those of none in the last', async () => {
  await openScreen(<VaccineListScreen />);
  await reply(orderMetaData, {});
  await reply(vaccines, {
    objects: [
      vaccine('v combined', ['zoster', 'Influenza']),
      vaccine('v without', [], 'Administered'),
      vaccine('v early', ['flu'], undefined, { administrationDateTime: '2020-01-01T12:00:00Z' }),
      vaccine('v late', ['Flu'], undefined, { administrationDateTime: '2021-01-01T12:00:00Z' }),
      vaccine('v unknown', ['flu'], 'ENTERED_IN_ERROR'),
    ],
  });
  // "Flu" precedes "flu" because the names differ only in case and its vaccine was given in 2021,
  // not 2020. "v without" counts as administered though its code is cased differently, "v unknown"
  // fits no category, and the empty "Not Given" group is absent.
  expect(seen().slice(1)).toEqual([
    ...['Administered', 'Flu', 'v late', 'flu', 'v early', 'Influenza', 'v combined'],
    ...['zoster', 'v combined', 'Other', 'v without', 'Ordered, not administered'],
  ]);
  expect(screen.getByText('5')).toBeVisible();
});

// Each row holds the end of the test's name, the way the reasons settle, and the text expected.
// The id 3 is a number here and the record's '3' a text, yet they must match.
test.each<[string, () => Promise<void>, string]>([
  [
    'is shown',
    () => reply(orderMetaData, { orderNotDoneReasons: [{ id: 3, categoryDisplayText: 'Refused' }] }),
    'Refused',
  ],
  [
    'is none where no entry matches',
    () => reply(orderMetaData, { orderNotDoneReasons: [] }),
    'None recorded',
  ],
  [
    'is told to be missing when none came',
    () => act(() => refuse(orderMetaData.build().url, new Error('timeout'))),
    "We couldn't fetch the details at the moment, please try again later.",
  ],
])('the reason for which a vaccine was not given %s', async (_, settle, reason) => {
  await openScreen(<VaccineListScreen />);
  await reply(vaccines, {
    objects: [
      vaccine('v refused', ['Tdap'], 'REFUSED', {
        refusedReason: '3',
        refusedDate: '2020-01-02',
        updateDateTime: '2020-01-02T12:00:00Z',
      }),
    ],
  });
  // The vaccines have arrived but the reasons have not, so the list is still held back.
  expect(screen.getByText('Loading Vaccines...')).toBeOnTheScreen();
  await settle();
  // This group starts closed, so it must be opened before its row can be pressed.
  fireEvent.press(screen.getByText('Not Given'));
  fireEvent.press(screen.getByText('v refused'));
  // The details are rendered with the very parameters the list passed to navigate, which tests
  // both screens together.
  const [, params] = navigate.mock.calls[0];
  await openScreen(<VaccineDetailsScreen route={{ params } as never} navigation={undefined as never} />);
  expect(screen.getByText('Not Given Reason:')).toBeVisible();
  expect(screen.getByText(reason)).toBeVisible();
});

test('details tell the date of the statement for the class that was opened', async () => {
  // Each class has its own statement, Polio from 2020 and Hib from 2021. Opened under Hib, the
  // details must show the second; taking the first statement found would fail here.
  const vaccineDetails = {
    ...vaccine('v', ['Polio', 'Hib'], undefined, {
      dose: 2,
      doseUnits: { value: 'mL' },
      vaccineInformationStatements: [
        { clinicalOrderClassId: 'id of Polio', dateOnVis: '2020-01-02' },
        { clinicalOrderClassId: 'id of Hib', dateOnVis: '2021-03-04' },
      ],
    }),
    refusedReasonDetails: null,
    isNotGiven: false,
  };
  const route = { params: { title: '', vaccineDetails, vaccineClass: 'Hib' } };
  await openScreen(<VaccineDetailsScreen route={route as never} navigation={undefined as never} />);
  expect(screen.getByText('Mar 04, 2021')).toBeVisible();
  expect(screen.getByText('2 mL')).toBeVisible();
});
