/*
 * Runs the real library over a fake of its native module, so the library's own counting of keys is
 * tested along with ours.
 */
import { allowScreenCapture, forbidScreenCapture } from './screen_capture';

const mockNative = {
  preventScreenCapture: jest.fn(async () => {}),
  allowScreenCapture: jest.fn(async () => {}),
};
jest.mock('expo-screen-capture/build/ExpoScreenCapture', () => ({
  __esModule: true,
  default: {
    // Jest lifts the mock above the constant, so mockNative may be read only when a call comes.
    preventScreenCapture: () => mockNative.preventScreenCapture(),
    allowScreenCapture: () => mockNative.allowScreenCapture(),
  },
}));

test('each time screenshots are forbidden, the present window hears of it, until they are allowed', async () => {
  await forbidScreenCapture();
  await forbidScreenCapture();
  expect(mockNative.preventScreenCapture).toHaveBeenCalledTimes(2);
  expect(mockNative.allowScreenCapture).not.toHaveBeenCalled();
  await allowScreenCapture();
  // Both keys are released, yet the native side hears of it once.
  expect(mockNative.allowScreenCapture).toHaveBeenCalledTimes(1);
});
