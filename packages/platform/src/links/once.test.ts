/*
 * Checks with a stopped clock which repeated presses get through.
 */
import { once } from './once';

test('a double press opens a page only once, unless the first try fails', async () => {
  jest.useFakeTimers();
  const open = jest.fn(async (_url: string) => {});
  const openOnce = once(open);
  await openOnce('https://one.test');
  await openOnce('https://one.test');
  await openOnce('https://two.test');
  // Exactly 1,000 ms is no longer within the pause, so the same address opens again.
  jest.advanceTimersByTime(1_000);
  await openOnce('https://two.test');
  open.mockRejectedValueOnce(new Error('no browser'));
  // The failure clears the noted address, so the next try needs no wait.
  await expect(openOnce('https://three.test')).rejects.toThrow('no browser');
  await openOnce('https://three.test');
  expect(open.mock.calls.map(([url]) => new URL(url).host.split('.')[0])).toEqual([
    'one',
    'two',
    'two',
    'three',
    'three',
  ]);
  jest.useRealTimers();
});
