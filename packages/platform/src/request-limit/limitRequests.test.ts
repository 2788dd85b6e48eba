/*
 * Tests the time limit of requests with fake timers and a fake client. Each test starts one
 * request, moves the clock and then checks three things: how the caller's promise ended, whether
 * the client's signal was aborted, and in some cases whether a timer is left.
 */
import { limitRequests } from './limitRequests';

const { fetch } = globalThis;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  globalThis.fetch = fetch;
  jest.useRealTimers();
});

const never = () => new Promise<never>(() => {});

/** Sends a request whose answer comes after some seconds, and the body of the answer some seconds later. */
const start = (answerAfter?: number, bodyAfter?: number) => {
  const wait = (seconds?: number) =>
    seconds === undefined ? never() : new Promise((resolve) => setTimeout(resolve, 1_000 * seconds));
  const client = jest.fn(async (_request: unknown, _options?: RequestInit) => {
    await wait(answerAfter);
    return { ok: true, ...readers(() => wait(bodyAfter).then(() => 'les comptes')) } as unknown as Response;
  });
  // The fake must be in place first, because `limitRequests` wraps the `fetch` that it finds when
  // called.
  globalThis.fetch = client as typeof fetch;
  limitRequests();
  const caller = new AbortController();
  const outcome = globalThis
    .fetch('https://bank.test/comptes', { method: 'POST', signal: caller.signal })
    .then((response) => response.text())
    .catch((error: Error) => error.name);
  // This is the signal that the client received, not the caller's own.
  return { caller, outcome, isClosed: () => client.mock.lastCall?.[1]?.signal?.aborted };
};

/**
 * All four must exist, because the wrapper binds each of them as soon as the answer arrives.
 */
const readers = (read: () => Promise<string>) => ({ arrayBuffer: read, blob: read, json: read, text: read });

test.each([
  ['answer never comes', undefined, undefined],
  ['body never comes', 1, undefined],
  ['body comes a minute after the answer', 10, 60],
])('a request whose %s fails after a minute, and its connection is closed', async (_case, answer, body) => {
  const { outcome, isClosed } = start(answer, body);
  // In the last case the body would come after 10 + 60 = 70 seconds, so the limit strikes first.
  await jest.advanceTimersByTimeAsync(59_999);
  expect(isClosed()).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  expect(isClosed()).toBe(true);
  expect(await outcome).toBe('Error');
});

test('a slow answer within a minute is read completely and leaves no timer behind', async () => {
  const { outcome, isClosed } = start(30, 29);
  await jest.advanceTimersByTimeAsync(59_000);
  expect([await outcome, isClosed(), jest.getTimerCount()]).toEqual(['les comptes', false, 0]);
});

test.each([
  ['before the answer', undefined],
  ['before the body', 1],
])('a request that its caller aborts %s ends at once', async (_case, answer) => {
  const { caller, outcome, isClosed } = start(answer);
  // After two seconds, the answer due after one has arrived and its body is being awaited.
  await jest.advanceTimersByTimeAsync(2_000);
  caller.abort();
  expect([await outcome, isClosed(), jest.getTimerCount()]).toEqual(['AbortError', true, 0]);
});
