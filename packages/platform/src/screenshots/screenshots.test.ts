import system from 'expo-screen-capture/build/ExpoScreenCapture';
import { Platform } from 'react-native';
import { screenshots } from './screenshots';

jest.mock('expo-screen-capture/build/ExpoScreenCapture', () => ({
  allowScreenCapture: jest.fn(),
  preventScreenCapture: jest.fn(),
  enableAppSwitcherProtection: jest.fn(),
  disableAppSwitcherProtection: jest.fn(),
}));

test.each(['ios', 'android'] as const)('a page can keep itself out of pictures on %s', async (name) => {
  jest.replaceProperty(Platform, 'OS', name);
  jest.clearAllMocks();
  await screenshots.block();
  expect(system.preventScreenCapture).toHaveBeenCalledTimes(1);
  // Android keeps it out of the list of open applications by the same word, and does not know the other one.
  expect(system.enableAppSwitcherProtection).toHaveBeenCalledTimes(name === 'ios' ? 1 : 0);

  // Enlarged texts have given Android a new window, which knows of nothing.
  jest.mocked(system.allowScreenCapture).mockClear();
  await screenshots.block();
  expect(system.preventScreenCapture).toHaveBeenCalledTimes(2);
  expect(system.allowScreenCapture).not.toHaveBeenCalled();

  await screenshots.allow();
  expect(system.allowScreenCapture).toHaveBeenCalledTimes(1);
  expect(system.disableAppSwitcherProtection).toHaveBeenCalledTimes(name === 'ios' ? 1 : 0);
});
