import type { ComponentProps } from 'react';

import { results } from '../../session/requests/results';
import { describeLists, type TestedList } from '../patient/testing/list_states';
import { kinds } from './kinds';
import { ResultListScreen } from './ResultListScreen/ResultListScreen';

jest.mock('../../api/transport', () => ({
  ...jest.requireActual('../../api/transport'),
  apiManager: jest.fn(),
}));

const listOf = (kind: 'lab' | 'imaging'): TestedList => {
  const route = { name: kinds[kind].list.route } as ComponentProps<typeof ResultListScreen>['route'];
  return {
    Screen: () => <ResultListScreen route={route} />,
    build: results[kind].build,
    loader: kinds[kind].loadingText,
    full: [[{ displayName: 'Ferritin' }], 'Ferritin'],
    empty: [],
    emptyText: kinds[kind].emptyText,
  };
};

describeLists({ lab: listOf('lab'), imaging: listOf('imaging') });
