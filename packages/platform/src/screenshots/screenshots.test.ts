import system from 'expo-screen-capture/build/ExpoScreenCapture';
import { Platform } from 'react-native';
import { screenshots } from './screenshots';

jest.mock('expo-screen-capture/build/ExpoScreenCapture', () => ({
  allowScreenCapture: jest.fn(),
  preventScreenCapture: jest.fn(),
  enableAppSwitcherProtection: jest.fn(),
  disableAppSwitcherProtection: jest.fn(),
}));

test.each(['ios', 'android'] as const)('a page can keep itself out of screenshots on %s', async (name) => {
  jest.replaceProperty(Platform, 'OS', name);
  jest.clearAllMocks();
  await screenshots.block();
  expect(system.preventScreenCapture).toHaveBeenCalledTimes(1);
  // On Android, the first call also hides the page in the list of open applications, and the second one
  // doesn't exist.
  expect(system.enableAppSwitcherProtection).toHaveBeenCalledTimes(name === 'ios' ? 1 : 0);

  // Enlarged texts have made Android create a new window, in which screenshots aren't blocked yet.
  jest.mocked(system.allowScreenCapture).mockClear();
  await screenshots.block();
  expect(system.preventScreenCapture).toHaveBeenCalledTimes(2);
  expect(system.allowScreenCapture).not.toHaveBeenCalled();

  await screenshots.allow();
  expect(system.allowScreenCapture).toHaveBeenCalledTimes(1);
  expect(system.disableAppSwitcherProtection).toHaveBeenCalledTimes(name === 'ios' ? 1 : 0);
});
