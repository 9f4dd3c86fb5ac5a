import { useCallback, useSyncExternalStore } from 'react';

import { getValuesFromCommonDataStore, watchSessionValue, type SessionKey } from './session_store';

/** One fact of the session, drawn anew whenever it changes. */
export const useSessionValue = <Value>(name: SessionKey<Value>): Value | null | undefined =>
  useSyncExternalStore(
    useCallback((onWrite) => watchSessionValue(name, onWrite), [name]),
    () => getValuesFromCommonDataStore(name),
  );
