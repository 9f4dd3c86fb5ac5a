import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import type { PatientSearchResult } from '../../../api/types/patient';
import { answerTo, type Answer } from '../../../session/ask';
import { patientSearch } from '../../../session/requests/patient';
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

/** Hands over how a search ends whose own screen was left before this one opened. */
export const useEarlierSearch = (onEnd: (answer: Answer<PatientSearchResult[]>) => void) => {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!running) return;
    let isOpen = true;
    void answerTo(running, patientSearch('', '').select).then((answer) => isOpen && end(answer));
    return () => void (isOpen = false);
  }, []);
};
