/*
 * Feeds five list screens of the chart to the shared checks of describeLists. Each entry pairs a
 * screen with the builder of its request, the text of its loader, a reply of one record beside the
 * text expected for it, and a reply without records. No reply comes over the network, as the
 * transport's apiManager is mocked.
 */
import * as requests from '../../session/requests/chart';
import { describeLists, type TestedList } from '../patient/testing/list_states';
import { AllergyListScreen } from './AllergyListScreen/AllergyListScreen';
import { MedicationListScreen } from './MedicationListScreen/MedicationListScreen';
import { ProblemListScreen } from './ProblemListScreen/ProblemListScreen';
import { VaccineListScreen } from './VaccineListScreen/VaccineListScreen';
import { visitTypes } from './VisitsListScreen/visit_filters';
import { VisitsListScreen } from './VisitsListScreen/VisitsListScreen';

// Jest hoists this call above the imports, so the screens get the mock from the start. Only
// apiManager is replaced; whatever else they import from the transport stays real.
jest.mock('../../api/transport', () => ({
  ...jest.requireActual('../../api/transport'),
  apiManager: jest.fn(),
}));

/**
 * The empty replies differ on purpose of shape: a list without entries, an object without the
 * `objects` key, and for visits a bare array, since their reply isn't wrapped.
 */
const lists: Record<string, TestedList> = {
  allergies: {
    Screen: AllergyListScreen,
    build: requests.allergies.build,
    loader: 'Loading Allergies...',
    full: [{ objects: [{ allergyName: 'Latex', reactionStatus: { value: 'Active' } }] }, 'Latex'],
    empty: { objects: [] },
  },
  medications: {
    Screen: MedicationListScreen,
    build: requests.activeMedications.build,
    loader: 'Loading Medications...',
    full: [{ objects: [{ medicationName: 'Aspirin' }] }, 'Aspirin'],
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

describeLists(lists);
