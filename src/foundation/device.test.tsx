import { act, renderHook } from '@testing-library/react-native';

import { fakeDevice } from '../platform/testing/fake_device';
import { fetchDeviceInfo, useAppNetworkStatus } from './device';

test('a screen follows the connection while it is shown', async () => {
  const { result, unmount } = renderHook(() => useAppNetworkStatus());
  expect(result.current).toBeUndefined();
  await act(async () => {});
  expect(result.current).toBe(true);
  act(() => fakeDevice.setConnected(false));
  expect(result.current).toBe(false);
  act(() => fakeDevice.setConnected(null));
  expect(result.current).toBe(true);
  unmount();
  expect(fakeDevice.networkListeners.size).toBe(0);
});

test('the build number ends the readable version', () => {
  expect(fetchDeviceInfo()).toMatchObject({
    readableVersion: '2.3.1.77',
    isTablet: false,
    systemName: 'Android',
  });
});
