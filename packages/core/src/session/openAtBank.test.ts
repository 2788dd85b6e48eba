import { keepOpenAtBank, takeBackFromBank } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A bank that keeps its answer back until the request is dropped. */
const slowBank = (signal: AbortSignal) =>
  new Promise<void>((resolve) => signal.addEventListener('abort', () => resolve()));

test('what is still open is taken back once, and a slow bank holds nobody up for long', async () => {
  const [decided, left, waiting] = [jest.fn(), jest.fn(slowBank), jest.fn(slowBank)];
  keepOpenAtBank(decided).forget();
  void keepOpenAtBank(left).takeBack();
  keepOpenAtBank(waiting);

  const isOver = jest.fn();
  const end = takeBackFromBank().then(isOver);
  await jest.advanceTimersByTimeAsync(1_999);
  expect(isOver).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  await end;
  await takeBackFromBank();
  expect([decided, left, waiting].map(({ mock }) => mock.calls.length)).toEqual([0, 1, 1]);
});
