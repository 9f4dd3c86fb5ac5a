/*
 * Drives the problem list through its real requests, with only the transport mocked. Each test
 * opens the screen, answers or refuses the requests and then reads the page or presses its
 * controls. The table of cases covers which message appears, and how often, when either reply is
 * empty or fails. The others cover categories and sorting, choices that were not applied, and the
 * hand-over to the details screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { ProblemRecord } from '../../../api/types/chart';
import { pregnancyProblems, problems } from '../../../session/requests/chart';
import { refuse } from '../../../store/testing/transport';
import { navigate, openScreen, reply } from '../../patient/testing/open_screen';
import { ProblemDetailsScreen } from '../ProblemDetailsScreen/ProblemDetailsScreen';
import { ProblemListScreen } from './ProblemListScreen';

// Everything else in the transport module stays real; only apiManager is replaced, so the requests
// wait until a test settles them.
jest.mock('../../../api/transport', () => ({
  ...jest.requireActual('../../../api/transport'),
  apiManager: jest.fn(),
}));

/**
 * Two short, distinct messages, so that said can tell the failure on problems from the failure on
 * pregnancy.
 */
const flags = {
  MESSAGE_CONSTANTS: JSON.stringify({
    PROBLEMS_API_FAILURE_MESSAGE: 'No problems came',
    PREGNANCY_PROBLEMS_API_FAILURE_MESSAGE: 'No pregnancy came',
  }),
};
/**
 * Active by default, with annotatedDisplay doubling as problemId so that each row has a key.
 * Without a code the problem has no persistence at all.
 */
const problem = (
  annotatedDisplay: string,
  code?: string,
  more: Partial<ProblemRecord> = {},
): ProblemRecord => ({
  annotatedDisplay,
  problemId: annotatedDisplay,
  lifeCycleStatus: { value: 'Active' },
  persistence: code ? { code } : undefined,
  ...more,
});
/**
 * isHidden has to be false here: a record that lacks the field is not listed.
 */
const anemia = { objects: [{ annotatedDisplay: 'Anemia', isHidden: false }] };
const asthma = { objects: [problem('Asthma', 'CHRONIC')] };

const facts = {
  chronic: 'No chronic problems documented',
  acute: 'No acute problems documented',
  pregnancy: 'No pregnancy problems documented',
  problemsFailed: 'No problems came',
  pregnancyFailed: 'No pregnancy came',
  none: 'None recorded',
  known: 'No Known Problems',
};
/** What the page says, with how often it says so. */
const said = () =>
  Object.entries(facts).flatMap(([name, text]) => {
    // A text that is absent leaves no entry, and the rest follow the order of facts, so the
    // expected arrays must keep that order too.
    const { length } = screen.queryAllByText(text);
    return length ? [`${name} ${length}`] : [];
  });

/**
 * A refusal is matched by the url the request builds, and act lets the screen render its outcome
 * before the test goes on.
 */
const settle = (request: typeof problems, content: object | 'failed') =>
  content === 'failed'
    ? act(() => refuse(request.build().url, { statusCode: 500, data: {} }))
    : reply(request, content);

// The counts follow from the layout. If problems fail, the message stands once above the list and
// once in each of the chronic and acute categories, which makes 3; the uncategorized one starts
// closed. With anemia the pregnancy category stands alone and has a row, so only the message above
// the list is left.
test.each<[string, object | 'failed', object | 'failed', string[]]>([
  ['nothing at all', {}, {}, ['none 1']],
  ['known to have none', { noKnownProblems: true }, {}, ['known 1']],
  ['nothing but hidden ones', {}, { objects: [{ isHidden: true }] }, ['chronic 1', 'acute 1', 'pregnancy 1']],
  ['no answer on problems', 'failed', {}, ['problemsFailed 3']],
  ['problems of pregnancy alone', 'failed', anemia, ['problemsFailed 1']],
  ['no answer on pregnancy', asthma, 'failed', ['pregnancyFailed 1']],
  [
    'no answer on pregnancy, and no empty category to tell it in',
    { objects: [problem('Asthma', 'CHRONIC'), problem('Cough', 'ACUTE')] },
    'failed',
    ['pregnancyFailed 1'],
  ],
])('a woman with %s', async (_, ofAll, ofPregnancy, expected) => {
  await openScreen(<ProblemListScreen />, { sex: 'F', flags });
  await settle(problems, ofAll);
  // One answer is not enough: the page keeps loading until the pregnancy request has settled as
  // well, even if the first one failed.
  expect(screen.getByText('Loading Problems...')).toBeOnTheScreen();
  await settle(pregnancyProblems, ofPregnancy);
  expect(said()).toEqual(expected);
});

test('each problem stands in its category, also one that has none', async () => {
  await openScreen(<ProblemListScreen />);
  // Three diagnoses share one identifier and differ in sourceVacabulary, so the number of lines
  // starting with J45 shows how many of them get through.
  const codes = ['ICD9', 'ICD10', undefined].map((sourceVacabulary) => ({
    sourceVacabulary,
    sourceIdentifier: 'J45',
    sourceString: String(sourceVacabulary),
  }));
  await reply(problems, {
    objects: [
      problem('cough', 'ACUTE', { lastModifiedDateTime: '2024-01-02T00:00:00Z' }),
      problem('Bronchitis', 'ACUTE', { lastModifiedDateTime: '2024-03-02T00:00:00Z' }),
      problem('Undated', 'ACUTE'),
      problem('Asthma', 'CHRONIC', { diagnoses: codes }),
      problem('Odd', 'OTHER'),
      problem('Plain'),
      problem('Old', 'CHRONIC', { lifeCycleStatus: { value: 'Historical' } }),
    ],
  });
  const names = () =>
    screen.queryAllByText(/^(cough|Bron|Und|Ast|Odd|Plain|Old)/).map((node) => node.props.testID);
  // This category starts closed, so Odd and Plain can be read only after it is opened.
  fireEvent.press(screen.getByText('Not Categorized'));
  // Sorting ignores case, as cough comes before Undated. An unknown code and a missing one both
  // land in the last category, and Old is absent because it is historical.
  expect(names()).toEqual(['Asthma', 'Bronchitis', 'cough', 'Undated', 'Odd', 'Plain']);

  fireEvent.press(screen.getByText('Sort: Alphabetical'));
  fireEvent.press(screen.getByText('Last modified'));
  fireEvent.press(screen.getByText('Show ICD-10 Codes'));
  // The switch has been flipped but not applied, so the rows must not show codes yet.
  expect(screen.queryByText('J45 - ICD10')).toBeNull();
  fireEvent.press(screen.getByText('Apply'));
  // By date the acute problems run March, January, undated.
  expect(names()).toEqual(['Asthma', 'Bronchitis', 'cough', 'Undated', 'Odd', 'Plain']);
  expect(screen.getAllByText(/^J45/)).toHaveLength(1);

  fireEvent.press(screen.getByText('Asthma'));
  expect(navigate).toHaveBeenCalledWith(
    'ProblemDetailsScreen',
    expect.objectContaining({ selectedValue: 0, showCodes: true }),
  );
});

test.each([
  ['beside the sheet keeps', 0, true],
  ['on the cross discards', 1, false],
])('a tap %s a choice that was not applied', async (_, nth, isKept) => {
  // The number in each case picks one of the two elements labelled Close: 0 lies beside the sheet,
  // 1 is the cross. Hidden elements have to be included in the search to reach both.
  await openScreen(<ProblemListScreen />);
  await reply(problems, asthma);
  fireEvent.press(screen.getByText('Sort: Alphabetical'));
  fireEvent.press(screen.getByText('Last modified'));
  fireEvent.press(screen.getAllByLabelText('Close', { includeHiddenElements: true })[nth]!);
  // The chip still reads Alphabetical because nothing was applied. Opening the sheet again shows
  // whether the pending choice survived.
  fireEvent.press(screen.getByText('Sort: Alphabetical'));
  expect(screen.getByRole('radio', { name: 'Last modified', checked: isKept })).toBeTruthy();
});

test('a problem without a status is active in the list and in its details', async () => {
  await openScreen(<ProblemListScreen />);
  await reply(problems, { objects: [problem('Asthma', 'CHRONIC', { lifeCycleStatus: undefined })] });
  fireEvent.press(screen.getByText('Asthma'));
  // The parameters of the real navigation call are fed to the details screen, so the test also
  // covers what the list hands over.
  const [, params] = navigate.mock.calls[0];
  await openScreen(<ProblemDetailsScreen route={{ params } as never} navigation={undefined as never} />);
  expect(screen.getByText('Active')).toBeVisible();
});
