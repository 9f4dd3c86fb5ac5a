import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
} from '../../foundation/session_store';
import { LOGOUT } from '../../store/core/action_types';
import { answer, holdRequests, success, waitingUrls } from '../../store/testing/transport';
import '../../store/whole_store';
import { askFor, type RequestDefinition } from '../ask';
import { dispatchAction } from '../dispatch';
import * as banner from './banner';
import * as chart from './chart';
import { appointments } from './schedule';
import * as session from './session';

jest.mock('../../api/transport', () => ({
  ...jest.requireActual('../../api/transport'),
  apiManager: jest.fn(),
}));

const definitions = {
  ...banner,
  ...chart,
  ...session,
  appointments: appointments(true, '2026-03-05'),
} as unknown as Record<string, RequestDefinition<unknown>>;

test.each(Object.entries(definitions))(
  '%s: the action sends the request, and its answer is where it is looked for',
  async (_, definition) => {
    holdRequests();
    dispatchAction({ type: LOGOUT });
    setValuesInCommonDataStore(KEYS.PATIENT_ID_KEY, 7);
    const asked = askFor(definition);
    const [url = ''] = waitingUrls();
    expect(url).toBe(definition.build().url);
    await answer(url, success([{ createdDateTime: '' }]));
    await expect(asked).resolves.toMatchObject({ kind: 'reply' });
  },
);
