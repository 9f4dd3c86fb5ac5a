/*
 * Runs the shared list checks on the lab, imaging and vitals screens. Each entry hands over a
 * screen, its request builder and the texts expected while loading, when full and when empty.
 */
import type { ComponentProps } from 'react';

import { vitals } from '../../session/requests/chart';
import { results } from '../../session/requests/results';
import { describeLists, type TestedList } from '../patient/testing/list_states';
import { kinds } from './kinds';
import { ResultListScreen } from './ResultListScreen/ResultListScreen';
import { VitalsListScreen } from './VitalsListScreen/VitalsListScreen';

// Only `apiManager` is a mock; the rest of the transport module stays real.
jest.mock('../../api/transport', () => ({
  ...jest.requireActual('../../api/transport'),
  apiManager: jest.fn(),
}));

const listOf = (kind: 'lab' | 'imaging'): TestedList => {
  // The cast is needed because the route has a name but no params.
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

/**
 * The display name, not the value, is what the full list is searched for.
 */
const weight = { eventCodeId: 'VITALS.WEIGHT', display: 'Weight', value: 150 };

describeLists({
  lab: listOf('lab'),
  imaging: listOf('imaging'),
  vitals: {
    Screen: VitalsListScreen,
    build: vitals.build,
    loader: 'Loading Vitals...',
    full: [[{ results: [weight] }], 'Weight'],
    empty: [{ results: [] }],
    emptyText: 'No vitals',
  },
});
