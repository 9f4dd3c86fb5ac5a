/*
 * Drives the result list with the real store and with answers given by hand. The helper open draws
 * the laboratory list and answers it with the given results; expand presses the button of a
 * collapsed row and leaves its history waiting for the test's reply. The cases cover replies out
 * of order, results without ids, failure, a lost connection and sorting.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import type { ChartResultItem } from '../../../api/types/results';
import { CHART_LAB_RESULTS_LIST_SCREEN } from '../../../foundation/routes';
import { fakeDevice } from '../../../platform/testing/fake_device';
import { resultHistory, results } from '../../../session/requests/results';
import { refuse, waitingUrls } from '../../../store/testing/transport';
import { navigate, openScreen, reply } from '../../patient/testing/open_screen';
import { ResultListScreen } from './ResultListScreen';

// The navigation library stays real here, so useNavigation returns what openScreen provides and
// its navigate can be checked.
jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
}));

/**
 * A count of 2 is what makes the button read "1 Historical". The order type differs by name, so
 * that each row has a history request of its own.
 */
const result = (displayName: string, more: Partial<ChartResultItem> = {}): ChartResultItem => ({
  displayName,
  clinicalResultId: displayName,
  clinicalOrderType: { clinicalOrderTypeId: `type of ${displayName}` },
  clinicalResults: [{ clinicalOrderTypeCount: 2 }],
  ...more,
});
const [lipids, iron] = [result('Lipids'), result('Iron')];

const open = async (...shown: ChartResultItem[]) => {
  const route = { name: CHART_LAB_RESULTS_LIST_SCREEN, key: '', params: { title: '' } } as const;
  await openScreen(<ResultListScreen route={route} />);
  await reply(results.lab, shown);
};
/**
 * The index counts collapsed rows only: an expanded one reads "Hide Historical", so a second call
 * with 0 presses the next row.
 */
const expand = (index = 0) => act(async () => fireEvent.press(screen.getAllByText('1 Historical')[index]!));
const historyOf = (one: ChartResultItem) => resultHistory('lab', one);

test('two rows expanded quickly show both histories, without the rows themselves', async () => {
  await open(lipids, iron);
  await expand();
  await expand();
  // Answered in the reverse order of the presses, so a reply that went to the row pressed last
  // would show up in the wrong place.
  await reply(historyOf(iron), [iron, result('Iron last year')]);
  await reply(historyOf(lipids), [result('Lipids last year'), lipids]);
  expect(screen.getAllByText(/last year/).map(({ props }) => props.testID)).toEqual([
    'Lipids last year',
    'Iron last year',
  ]);
  // Both replies contain the row's own result; if it were not left out, the name would appear
  // twice.
  expect(screen.getAllByText('Lipids')).toHaveLength(1);

  // What was fetched is kept.
  await act(async () => fireEvent.press(screen.getAllByText('Hide Historical')[0]!));
  expect(screen.queryByText('Lipids last year')).toBeNull();
  await expand();
  expect(waitingUrls()).toEqual([]);
  fireEvent.press(screen.getByText('Lipids last year'));
  expect(navigate).toHaveBeenCalledWith('ChartLabResultsDetailsScreen', {
    title: '',
    selectedResult: result('Lipids last year'),
  });
});

test('results without an id have histories of their own', async () => {
  // With both ids undefined, a lookup by id would take the two rows for one.
  const one = { ...lipids, clinicalResultId: undefined };
  const other = { ...iron, clinicalResultId: undefined };
  await open(one, other);
  await expand();
  // One press must unfold one row, although the ids are equal.
  expect(screen.getAllByText('Hide Historical')).toHaveLength(1);
  await expand();
  await reply(historyOf(one), [result('Lipids last year')]);
  await reply(historyOf(other), [result('Iron last year')]);
  expect(screen.getAllByText(/last year/).map(({ props }) => props.testID)).toEqual([
    'Lipids last year',
    'Iron last year',
  ]);
});

test('a history that failed can be asked for again; offline nothing expands', async () => {
  await open(lipids);
  await act(async () => fakeDevice.setConnected(false));
  await expand();
  expect(screen.queryByText('Hide Historical')).toBeNull();
  await act(async () => fakeDevice.setConnected(true));
  // The press made offline left the row collapsed, so its button is found again under the same
  // text.
  await expand();
  await act(() => refuse(historyOf(lipids).build().url, { statusCode: 500, message: 'Broken', data: {} }));
  // The failed history stays unfolded with its error, and pressing there sends the request that
  // the next line answers.
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  await reply(historyOf(lipids), [result('Lipids last year')]);
  expect(screen.getByText('Lipids last year')).toBeVisible();
});

test('the newest result comes first, by the date on which it was observed', async () => {
  // "unreadable" falls back to its created date, 2 March, and lands between 3 March and 1 March.
  // "old" keeps its observed date although it was created in 2025, and the result without dates
  // goes last.
  await open(
    result('neither date'),
    result('unreadable', { observationDateTime: 'soon', createdDate: '2024-03-02T09:00:00Z' }),
    result('old', { observationDateTime: '2024-03-01T09:00:00Z', createdDate: '2025-01-01T09:00:00Z' }),
    result('new', { observationDateTime: '2024-03-03T09:00:00Z' }),
  );
  const rows = screen.getAllByText(/^(neither date|unreadable|old|new)$/);
  expect(rows.map(({ props }) => props.testID)).toEqual(['new', 'unreadable', 'old', 'neither date']);
  // The badge counts the result without a date as well.
  expect(within(screen.getByTestId('count badge')).getByText('4')).toBeVisible();
});
