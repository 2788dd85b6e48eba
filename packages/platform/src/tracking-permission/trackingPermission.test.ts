/*
 * Checks both functions of trackingPermission against a mocked Expo module that is missing, fails
 * or answers. Asking must resolve in any case, while a failed answer on an iPhone must count as a
 * refusal.
 */
import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';
import { askForTracking, isTrackingAllowed } from './trackingPermission';

jest.mock('expo', () => ({ requireOptionalNativeModule: jest.fn() }));

/**
 * A function, because a rejected promise that was created before anything handles it would be
 * reported as an unhandled rejection.
 */
const fail = () => Promise.reject(new Error('not in the foreground'));

test.each([
  ['the native module is missing', () => null],
  ['the question fails', () => ({ requestPermissionsAsync: fail })],
])('resolves even if %s', async (_name, find) => {
  jest.mocked(requireOptionalNativeModule).mockImplementation(find);
  await expect(askForTracking()).resolves.toBeUndefined();
});

// The Android case gets a module that fails, so its result true shows that the module's answer
// plays no part there.
test.each([
  ['forbids tracking if the iPhone’s owner has refused it', 'ios', async () => ({ granted: false }), false],
  ['allows tracking if the iPhone’s owner has agreed', 'ios', async () => ({ granted: true }), true],
  ['forbids tracking if the iPhone doesn’t answer', 'ios', fail, false],
  ['allows tracking on Android, which has no such question', 'android', fail, true],
] as const)('%s', async (_name, system, getPermissionsAsync, isAllowed) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.mocked(requireOptionalNativeModule).mockReturnValue({ getPermissionsAsync });
  expect(await isTrackingAllowed()).toBe(isAllowed);
});
