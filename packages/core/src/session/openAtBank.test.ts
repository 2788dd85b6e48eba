/*
 * Tests how `keepOpenAtBank` and `takeBackFromBank` share the list of open operations. Fake timers
 * make the two-second limit exact, and the call counts show how often the bank was asked.
 */
import { keepOpenAtBank, takeBackFromBank } from '.';
import type { CallOptions } from '../services';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Bank that doesn't answer until the request is aborted. */
const slowBank = ({ signal }: CallOptions) =>
  new Promise<void>((resolve) => signal?.addEventListener('abort', () => resolve()));

test('takes open operations back once, and waits no more than two seconds for a slow bank', async () => {
  const [decided, left, waiting] = [jest.fn(), jest.fn(slowBank), jest.fn(slowBank)];
  keepOpenAtBank(decided).forget();
  // This first call leaves its request running, so `takeBackFromBank` finds the operation again
  // and gets the same answer without a second call.
  void keepOpenAtBank(left).takeBack();
  keepOpenAtBank(waiting);

  const isOver = jest.fn();
  const end = takeBackFromBank().then(isOver);
  await jest.advanceTimersByTimeAsync(1_999);
  expect(isOver).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  await end;
  // Dropping the requests has settled them and emptied the list, so this call asks nobody.
  await takeBackFromBank();
  expect([decided, left, waiting].map(({ mock }) => mock.calls.length)).toEqual([0, 1, 1]);
});
