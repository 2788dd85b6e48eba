/*
 * Checks the time limit of tagManager with an SDK that answers one question and leaves another
 * open.
 */
import { TurboModuleRegistry } from 'react-native';
import { tagManager } from './tagManager';

test('reading the consent fails after a time limit if the SDK never answers', async () => {
  jest.useFakeTimers();
  const never = () => new Promise(() => {});
  jest
    .spyOn(TurboModuleRegistry, 'get')
    .mockReturnValue({ getLastTimeConsentWasSaved: never, retrieveInfo: async () => '1' } as never);
  expect(await tagManager.retrieveInfo('PRIVACY_CAT_4')).toBe('1');
  const outcome = tagManager.getLastTimeConsentWasSaved().catch((error: Error) => error.message);
  await jest.advanceTimersByTimeAsync(2_000);
  expect(await outcome).toContain('did not answer in time');
  // Both paths must leave no timer behind: the answer that came at once and the one that never
  // came.
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
