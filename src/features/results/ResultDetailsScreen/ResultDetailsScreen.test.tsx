/*
 * Drives the details screen with the real store and with answers given by hand, so each test
 * decides when a reply arrives. The helper open wraps a result in a route and waits for
 * openScreen; reply or refuse then settles one request, found by its url, and the assertions read
 * what is drawn. The cases cover the first view, values and blanks in the tables, imaging, and a
 * lost connection.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { ChartResultItem } from '../../../api/types/results';
import {
  CHART_IMAGING_RESULTS_DETAILS_SCREEN,
  CHART_LAB_RESULTS_DETAILS_SCREEN,
} from '../../../foundation/routes';
import { fakeDevice } from '../../../platform/testing/fake_device';
import { actionHistory } from '../../../session/requests/documents';
import { flowsheet } from '../../../session/requests/results';
import { refuse, waitingUrls } from '../../../store/testing/transport';
import { openScreen, reply } from '../../patient/testing/open_screen';
import { ResultDetailsScreen } from './ResultDetailsScreen';

jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Work that is tied to focus through this hook does not run in these tests, so they prove
  // nothing about it.
  useFocusEffect: () => undefined,
  // Each call returns a new mock, so a test here cannot check where the screen navigates.
  useNavigation: () => ({ navigate: jest.fn() }),
}));

/**
 * The order type makes the laboratory screen ask for a flowsheet. The location of its own keeps
 * the screen from putting another in its place.
 */
const lipids: ChartResultItem = {
  resultId: 5,
  clinicalResultId: 'R5',
  locationId: 9,
  displayName: 'Lipids',
  clinicalOrderType: { clinicalOrderTypeId: 3 },
};
/**
 * The route's name alone decides the kind, so passing the imaging route turns the same result into
 * an imaging one.
 */
const open = async (selectedResult: ChartResultItem, name: string = CHART_LAB_RESULTS_DETAILS_SCREEN) => {
  const route = { name, key: '', params: { title: '', selectedResult } } as never;
  await openScreen(<ResultDetailsScreen route={route} />);
};
/**
 * Built from the same result as the screen's own request, so that its url finds the one that is
 * waiting.
 */
const table = flowsheet(lipids);

// The empty reply has no first table, so hasAnalytes is false and the document opens. The object
// {} is no array, so hasAnalytes is true and the table view opens with its error, as it does after
// a refusal.
test.each<[string, () => Promise<void>, view: string, text: string]>([
  ['a table', () => reply(table, [{ analyteList: ['HDL'] }]), 'Table', 'HDL'],
  ['an empty one', () => reply(table, []), 'Document', 'Notes'],
  ['an unreadable one', () => reply(table, {}), 'Table', 'Try Again'],
  ['a failed one', () => act(() => refuse(table.build().url, { statusCode: 500 })), 'Table', 'Try Again'],
])('a laboratory result with %s opens in the view that tells most', async (_, settle, view, text) => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  await open(lipids);
  // No view is chosen before the flowsheet settles, so the frame is still waiting for it.
  expect(screen.getByText('Loading Lab Results...')).toBeOnTheScreen();
  await settle();
  expect(screen.getByRole('tab', { selected: true }).props.testID).toBe(view);
  expect(screen.getByText(text)).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('Document'));
  expect(screen.getByText('Analytes')).toBeVisible();
});

test('a measured 0 is shown in both tables, and only an absent value is blank', async () => {
  const unit = { unitText: 'mg/dL' };
  const observation = { display: 'HDL', resultUnits: { value: 'g/L' } };
  await open({ ...lipids, observations: [{ ...observation, value: 0 }, observation] });
  const analyteObservations = [
    { date: '2024-01-02', observationValues: [{ resultValue: 0, ...unit }, unit] },
  ];
  await reply(table, [
    {
      dateList: ['2024-01-02'],
      analyteList: ['HDL'],
      analyteModel: [{ analyteName: 'HDL', analyteObservations }],
    },
  ]);
  // getByText throws on a second match, so this also proves that the entry with a unit but no
  // value shows no unit.
  expect(screen.getByText(/mg\/dL/)).toHaveTextContent('0 mg/dL');
  fireEvent.press(screen.getByTestId('Document'));
  expect(screen.getByText(/g\/L/)).toHaveTextContent('0 g/L');
});

test('two analytes of one name keep their own values in the flowsheet', async () => {
  const date = '2024-01-02';
  // If rows were matched by name alone, both would take the first model and 60 would not appear.
  const analyteModel = [40, 60].map((resultValue) => ({
    analyteName: 'HDL',
    analyteObservations: [{ date, observationValues: [{ resultValue }] }],
  }));
  await open(lipids);
  await reply(table, [{ dateList: [date], analyteList: ['HDL', 'HDL'], analyteModel }]);
  expect(screen.getByText('40')).toBeOnTheScreen();
  expect(screen.getByText('60')).toBeOnTheScreen();
});

test('an analyte without a name and a value without a date keep their place in the flowsheet', async () => {
  const analyteObservations = [{ observationValues: [{ resultValue: 4.1 }] }];
  await open(lipids);
  // The lists hold empty texts where the records lack the field; a strict comparison would leave
  // the cell blank.
  await reply(table, [{ dateList: [''], analyteList: [''], analyteModel: [{ analyteObservations }] }]);
  expect(screen.getByText('4.1')).toBeOnTheScreen();
});

test('an imaging result waits for no table and has no analytes', async () => {
  // This result has an order type, so it is the kind that holds the flowsheet back.
  await open(lipids, CHART_IMAGING_RESULTS_DETAILS_SCREEN);
  expect(waitingUrls()).not.toContain(table.build().url);
  expect(screen.getByText('Attachments')).toBeVisible();
  expect(screen.queryByText('Analytes')).toBeNull();
});

test('opened without a connection it says so, and loads once there is one; read, it stays', async () => {
  // Without an order type the document view is chosen at once, which leaves the history as the one
  // request that can hold back the frame.
  const imaging = { ...lipids, clinicalOrderType: undefined };
  await open(imaging);
  // The history is still unanswered here, so going offline puts it out of reach and the content
  // gives way.
  await act(async () => fakeDevice.setConnected(false));
  expect(screen.queryByText('Notes')).toBeNull();
  await act(async () => fakeDevice.setConnected(true));
  const note = { actionId: 1, actionNote: 'Call the patient', isPinnedToTop: true };
  // Asked for before and after the gap.
  await reply(actionHistory('lab', 5), [note]);
  await reply(actionHistory('lab', 5), [note]);
  // The history has been read by now, so losing the connection no longer hides anything.
  await act(async () => fakeDevice.setConnected(false));
  expect(screen.getAllByText('Call the patient')[0]).toBeVisible();
});
