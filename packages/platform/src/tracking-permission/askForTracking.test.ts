import { requireOptionalNativeModule } from 'expo';
import { askForTracking } from './askForTracking';

jest.mock('expo', () => ({ requireOptionalNativeModule: jest.fn() }));

test.each([
  ['there is nobody to ask', () => null],
  [
    'the question fails',
    () => ({ requestPermissionsAsync: () => Promise.reject(new Error('not in the foreground')) }),
  ],
])('whoever waits goes on when %s', async (_name, find) => {
  jest.mocked(requireOptionalNativeModule).mockImplementation(find);
  await expect(askForTracking()).resolves.toBeUndefined();
});
