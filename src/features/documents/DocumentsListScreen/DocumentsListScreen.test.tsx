/*
 * Drives the documents screen through a mocked transport. Each test opens the screen, answers the
 * request for the classes, then presses or types and checks both the address that waits and what
 * is drawn. A request stays open until the test answers it, so each must be settled before the
 * next is started, or `asked` fails on the second address.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { DocumentSuggestion } from '../../../api/types/documents';
import { fakeDevice } from '../../../platform/testing/fake_device';
import { documentClasses, documentSearch } from '../../../session/requests/document_browser';
import { answer, refuse, success, waitingUrls } from '../../../store/testing/transport';
import { describeLists } from '../../patient/testing/list_states';
import { navigate, openScreen, reply } from '../../patient/testing/open_screen';
import { DocumentsListScreen } from './DocumentsListScreen';

// Jest lifts this above the imports, so the screen gets the mocked `apiManager` while the rest of
// the module stays real.
jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
}));

/** The service need not send their ids. */
const classOf = (suggestion: string, suggestionValue: string): DocumentSuggestion => ({
  suggestion,
  suggestionValue,
  suggestionType: 'documentclass',
  count: 2,
});
/**
 * Given out of order on purpose: sorted by name in any case, with `_OTHER` last, they must come
 * out as Labs, orders, Other.
 */
const classes = [classOf('Other', '_OTHER'), classOf('orders', 'ORDER'), classOf('Labs', 'LAB')];
/**
 * The `&` in its value has to arrive encoded, as `H%26P`, or it would split the address into
 * another parameter.
 */
const subClass = {
  ...classOf('Blood & urine', 'H&P'),
  suggestionType: 'DocumentSubclass',
  parentNum: 'one',
};
const document = (suggestion: string, parentNum: string): DocumentSuggestion => ({
  id: suggestion,
  suggestion,
  documentClass: 'LAB',
  parentNum,
});

const open = async () => {
  // LAB is the one supported type here, which is why the SECRET document below is refused.
  await openScreen(<DocumentsListScreen />, { flags: { SUPPORTED_DOCUMENT_TYPES: { labs: 'LAB' } } });
  await reply(documentClasses, classes);
};
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
/** The end of the only request that waits. */
const asked = () => {
  // With nothing waiting, `url` is an empty string, so the comparison in the test fails instead of
  // this helper.
  const [url = '', ...others] = waitingUrls();
  expect(others).toEqual([]);
  return url;
};
const answers = (...entries: DocumentSuggestion[]) => act(() => answer(asked(), success(entries)));
/**
 * The name is the second child of the rendered label, so this depends on how `CustomLabel` builds
 * its children.
 */
const texts = () => screen.getAllByText(/^(Labs|orders|Other)$/).map(({ props }) => props.children[1]);

describeLists({
  documents: {
    Screen: DocumentsListScreen,
    build: documentClasses.build,
    loader: 'Loading Documents...',
    full: [[classOf('Labs', 'LAB')], 'Labs'],
    empty: [],
  },
});

test('the documents are found by class and sub-class, one of each being open', async () => {
  const complain = jest.spyOn(console, 'error').mockReset();
  await open();
  expect(texts()).toEqual(['Labs', 'orders', 'Other']);
  await press('Labs');
  expect(asked()).toMatch(/documentclass=LAB$/);
  // Under the class itself, rows with the parent 'one' are expected and 'two' is left out.
  // Ferritin, also 'two', does show once the sub-class is open.
  await answers(subClass, document('Loose page', 'one'), document('Of another level', 'two'));
  expect(screen.queryByText('Of another level')).toBeNull();
  await press('Blood & urine');
  expect(asked()).toMatch(/documentclass=LAB&documentClassGroup=&documentsubclass=H%26P$/);
  await answers(document('Ferritin', 'two'));
  await press('Ferritin');
  expect(navigate).toHaveBeenCalledWith('DocumentsDetailsScreen', {
    title: '',
    documentType: 'LAB',
    documentTypeId: 'Ferritin',
    documentName: 'Ferritin',
  });

  await press('orders');
  // Opening another class must also close the sub-class that was open in the first.
  expect(screen.queryByText('Ferritin')).toBeNull();
  // React does when two rows share a key, of which it would lose one.
  expect(complain).not.toHaveBeenCalled();
  await act(() => refuse(asked(), { statusCode: 500, message: 'Broken', data: {} }));
  await press('Try Again');
  await answers({ ...document('MRI', 'one'), documentClass: 'SECRET' });
  // Ferritin has already navigated in this test; without clearing that call the last check would
  // fail.
  navigate.mockClear();
  await press('MRI');
  screen.getByText('Document type not supported');
  expect(navigate).not.toHaveBeenCalled();
});

test('without a connection a class stays closed, and the open one open', async () => {
  await open();
  await press('Labs');
  await answers(document('Loose page', 'one'));
  await act(async () => fakeDevice.setConnected(false));
  // 'orders' must not open and 'Labs' must not close, so one expanded heading remains after each
  // press.
  for (const pressed of ['orders', 'Labs']) {
    await press(pressed);
    expect(screen.getAllByRole('button', { expanded: true })).toHaveLength(1);
  }
  screen.getByText('Loose page');
  expect(waitingUrls()).toEqual([]);
});

test('a search waits for the end of the word, and ends with the screen', async () => {
  await open();
  const type = (text: string) =>
    act(async () => fireEvent.changeText(screen.getByTestId('Search documents'), text));
  const pause = (time: number) => act(async () => jest.advanceTimersByTime(time));
  // One letter is too short for a search, so the classes stay.
  await type('f');
  screen.getByText('Labs');
  await type('fe');
  // The third letter comes 400 ms after the second and restarts the pause of 500 ms: 400 ms later
  // nothing is asked yet, and 100 ms after that 'fer' is.
  await pause(400);
  await type('fer');
  await pause(400);
  screen.getByText('Loading Documents...');
  expect(waitingUrls()).toEqual([]);
  await pause(100);
  expect(asked()).toBe(documentSearch('fer').build().url);
  // The first entry is a heading, by its parent 'none', and its id LAB gathers Ferritin. The
  // highlighted piece keeps the document's own capital, 'Fer'.
  await answers({ id: 'LAB', suggestion: 'Lab results', parentNum: 'none' }, document('Ferritin', 'one'));
  screen.getByText('Lab results');
  screen.getByText('Fer');

  // Leaves a search pending and unmounts; twice the pause then passes without a request.
  await type('ferr');
  screen.unmount();
  await pause(1000);
  expect(waitingUrls()).toEqual([]);
});
