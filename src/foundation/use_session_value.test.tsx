/*
 * Follows one session key through a hook and counts the drawings to show which writes cause one.
 */
import { act, renderHook } from '@testing-library/react-native';

import { AllowedCommonDataStoreKeys as KEYS, setValuesInCommonDataStore as write } from './session_store';
import { useSessionValue } from './use_session_value';

test('a fact of the session is followed from the first drawing until the screen closes', () => {
  write(KEYS.CONTEXT_DEPARTMENT, 'North');
  let drawn = 0;
  const { result, unmount } = renderHook(() => {
    drawn += 1;
    return useSessionValue(KEYS.CONTEXT_DEPARTMENT);
  });
  expect(result.current).toBe('North');
  act(() => write(KEYS.TENANT_NAME, 'Riverbend'));
  // The write to another key reached no watcher of this one.
  expect(drawn).toBe(1);
  act(() => write(KEYS.CONTEXT_DEPARTMENT, 'South'));
  expect(result.current).toBe('South');
  unmount();
  write(KEYS.CONTEXT_DEPARTMENT, null);
  // One drawing for North and one for South; the write after closing adds none.
  expect(drawn).toBe(2);
});
