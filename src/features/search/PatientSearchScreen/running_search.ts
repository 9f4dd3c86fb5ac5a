import { useSyncExternalStore } from 'react';

import { GET_PATIENT_RESULTS } from '../../../store/core/action_types';
import { followRequests, onceEnded } from '../../../store/core/request_end';

/** The search under way, which goes on when its screen is left. */
let running: object | undefined;
const listeners = new Set<() => void>();

const setRunning = (request?: object) => {
  running = request;
  listeners.forEach((listener) => listener());
};

followRequests(GET_PATIENT_RESULTS, (request) => {
  setRunning(request);
  onceEnded(request, () => {
    if (running === request) setRunning();
  });
});

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Whether results are on their way, whichever screen has asked for them. */
export const useRunningSearch = (): boolean => useSyncExternalStore(subscribe, () => running !== undefined);
