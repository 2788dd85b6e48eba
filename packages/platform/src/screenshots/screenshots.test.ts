import * as capture from 'expo-screen-capture';
import { Platform } from 'react-native';
import { screenshots } from './screenshots';

jest.mock('expo-screen-capture', () => ({
  allowScreenCaptureAsync: jest.fn(),
  preventScreenCaptureAsync: jest.fn(),
  enableAppSwitcherProtectionAsync: jest.fn(),
  disableAppSwitcherProtectionAsync: jest.fn(),
}));

test.each(['ios', 'android'] as const)('a page can keep itself out of pictures on %s', async (system) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.clearAllMocks();
  await screenshots.block();
  expect(capture.preventScreenCaptureAsync).toHaveBeenCalledTimes(1);
  // Android keeps it out of the list of open applications by the same word, and does not know the other one.
  expect(capture.enableAppSwitcherProtectionAsync).toHaveBeenCalledTimes(system === 'ios' ? 1 : 0);
  await screenshots.allow();
  expect(capture.disableAppSwitcherProtectionAsync).toHaveBeenCalledTimes(system === 'ios' ? 1 : 0);
});
