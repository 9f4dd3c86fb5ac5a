import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { ApiObject } from '../../api/request';
import * as requests from '../../session/requests/chart';
import { answer, refuse, success } from '../../store/testing/transport';
import { openScreen } from '../patient/testing/open_screen';
import { AllergyListScreen } from './AllergyListScreen/AllergyListScreen';
import { ProblemListScreen } from './ProblemListScreen/ProblemListScreen';
import { VaccineListScreen } from './VaccineListScreen/VaccineListScreen';
import { visitTypes } from './VisitsListScreen/visit_filters';
import { VisitsListScreen } from './VisitsListScreen/VisitsListScreen';

jest.mock('../../api/transport', () => ({
  ...jest.requireActual('../../api/transport'),
  apiManager: jest.fn(),
}));

interface List {
  Screen: ComponentType;
  build: () => ApiObject;
  /** What the screen asks for besides, with an answer that never matters here. */
  others?: [() => ApiObject, object][];
  loader: string;
  /** A reply with one record, which shows this text. */
  full: [reply: object, text: string];
  empty: object;
}

const lists: Record<string, List> = {
  allergies: {
    Screen: AllergyListScreen,
    build: requests.allergies.build,
    loader: 'Loading Allergies...',
    full: [{ objects: [{ allergyName: 'Latex', reactionStatus: { value: 'Active' } }] }, 'Latex'],
    empty: {},
  },
  problems: {
    Screen: ProblemListScreen,
    build: requests.problems.build,
    loader: 'Loading Problems...',
    full: [
      {
        objects: [
          {
            annotatedDisplay: 'Asthma',
            lifeCycleStatus: { value: 'Active' },
            persistence: { code: 'CHRONIC' },
          },
        ],
      },
      'Asthma',
    ],
    empty: { objects: [] },
  },
  vaccines: {
    Screen: VaccineListScreen,
    build: requests.vaccines.build,
    others: [[requests.orderMetaData.build, {}]],
    loader: 'Loading Vaccines...',
    full: [{ objects: [{ display: 'Tdap', resultStatus: { code: 'ADMINISTERED' } }] }, 'Tdap'],
    empty: {},
  },
  visits: {
    Screen: VisitsListScreen,
    build: requests.visits(visitTypes.All).build,
    loader: 'Loading Visits & Cases...',
    full: [[{ encounterTypeString: 'ORDERSONLY', reasonForVisit: 'Refills' }], 'Refills'],
    empty: [],
  },
};

const NOTHING = /none recorded|no .* documented/i;

describe.each(Object.entries(lists))('%s', (_, { Screen, build, others = [], loader, full, empty }) => {
  const [content, text] = full;
  const settle = async (act1: (url: string) => Promise<void>) => {
    await act(() => act1(build().url));
    for (const [other, reply] of others) await act(() => answer(other().url, success(reply)));
  };

  beforeEach(async () => {
    jest.spyOn(console, 'error').mockImplementation(() => undefined);
    await openScreen(<Screen />);
  });

  test('denies nothing while it loads, then shows the records', async () => {
    expect(screen.getByText(loader)).toBeVisible();
    expect(screen.queryByText(NOTHING)).toBeNull();
    await settle((url) => answer(url, success(content)));
    expect(screen.getByText(text)).toBeVisible();
    expect(screen.queryByText(loader)).toBeNull();
  });

  test.each<[string, (url: string) => Promise<void>]>([
    ['failed', (url) => refuse(url, { statusCode: 500, message: 'Broken', data: {} })],
    ['timed out', (url) => refuse(url, new Error('timeout'))],
    ['refused', (url) => refuse(url, { statusCode: 403, message: 'awselb', data: {} })],
    ['without content', (url) => answer(url, { statusCode: 'SCS' })],
    ['of another form', (url) => answer(url, success({ objects: {} }))],
    [
      'with a broken record',
      (url) => answer(url, success(Array.isArray(empty) ? [null] : { objects: [null] })),
    ],
  ])('an answer that is %s can be asked for again, and denies nothing', async (__, fail) => {
    await settle(fail);
    expect(screen.queryByText(loader)).toBeNull();
    expect(screen.queryByText(NOTHING)).toBeNull();
    await act(async () => fireEvent.press(screen.getByText('Try Again')));
    await settle((url) => answer(url, success(content)));
    expect(screen.getByText(text)).toBeVisible();
  });

  test('tells that nothing is recorded once the service has said so', async () => {
    await settle((url) => answer(url, success(empty)));
    expect(screen.getByText('None recorded')).toBeVisible();
    await act(async () => fireEvent.press(screen.getByText('Refresh')));
    expect(screen.getByText(loader)).toBeVisible();
  });
});
