/*
 * Checks that askForTracking resolves to undefined without the native module or after a failed
 * question. This needs Platform.OS to be 'ios', because other systems never reach the module.
 */
import { requireOptionalNativeModule } from 'expo';
import { askForTracking } from './askForTracking';

jest.mock('expo', () => ({ requireOptionalNativeModule: jest.fn() }));

test.each([
  ['the native module is missing', () => null],
  [
    'the question fails',
    () => ({ requestPermissionsAsync: () => Promise.reject(new Error('not in the foreground')) }),
  ],
])('resolves even if %s', async (_name, find) => {
  jest.mocked(requireOptionalNativeModule).mockImplementation(find);
  await expect(askForTracking()).resolves.toBeUndefined();
});
