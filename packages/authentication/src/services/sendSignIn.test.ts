/*
 * Checks how long a sign-in waits for an earlier one that the customer has left. `post` gives each
 * sign-in its own signal, so `leave` aborts just that one, and the `send` function decides when an
 * answer comes. The clock is fake, so waits pass only through `pass`.
 */
import { Either, ENV, type CallOptions } from '@zq/core';
import { cookies } from '@zq/platform';
import { sendSignIn, type SignInTerms } from './sendSignIn';

/** Sends a request without an answer. It ends only when it is dropped. */
const deadLine = ({ signal }: CallOptions) =>
  new Promise<Either<string, string>>((resolve) => {
    signal?.addEventListener('abort', () => resolve(Either.left('dropped')));
  });

/** Sends a sign-in from a screen of its own. `leave` closes that screen. */
const post = (send: typeof deadLine, terms?: SignInTerms) => {
  const screen = new AbortController();
  // `terms` comes last, so a test can override the signal too.
  const outcome = sendSignIn(send, { signal: screen.signal, ...terms });
  return { outcome, leave: () => screen.abort() };
};

const accept = async () => Either.right('signed in');
/**
 * The async variant also lets promise callbacks run between the timers.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => jest.useFakeTimers());

test('a sign-in waits up to ten seconds for one that the customer has left, and not for others', async () => {
  const { leave } = post(deadLine);
  expect(await post(accept).outcome).toEqual(Either.right('signed in'));

  leave();
  const next = jest.fn(accept);
  post(next);
  // This sign-in is left while it waits, so it must never be sent.
  const impatient = jest.fn(accept);
  post(impatient).leave();
  // Stops at 9.9 seconds, then goes on to 10.1, so the limit must lie between the two.
  await pass(9_900);
  expect(next).not.toHaveBeenCalled();
  await pass(200);
  expect(next).toHaveBeenCalledTimes(1);
  expect(impatient).not.toHaveBeenCalled();
});

test.each([
  ['an answer that is held back', () => new Promise<never>(() => {})],
  ['cookies that the phone never removes', accept],
])('the next sign-in doesn’t wait forever for %s', async (_what, send) => {
  // Reading the cookies never finishes, so any step that waits for it hangs.
  const clearing = jest.spyOn(cookies, 'read').mockReturnValue(new Promise(() => {}));
  const { leave } = post(send);
  leave();
  const next = jest.fn(accept);
  post(next);
  await pass(16_000);
  expect(next).toHaveBeenCalledTimes(1);
  clearing.mockRestore();
});

test('the next sign-in doesn’t wait for one whose patience is 0', async () => {
  const { leave } = post(deadLine, { patienceMs: 0 });
  leave();
  expect(await post(accept).outcome).toEqual(Either.right('signed in'));
});

test('the session of a sign-in that the customer has left ends before the next sign-in begins', async () => {
  let answer = () => {};
  const { outcome, leave } = post(
    () =>
      new Promise((resolve) => {
        answer = () => resolve(Either.right('signed in'));
      }),
  );
  leave();
  // Answers with the number of cookies present when it is sent, so "0" shows that the late session
  // was already gone.
  const next = post(async () => Either.right((await cookies.read(ENV.zqSiteBaseUrl)).length.toString()));
  await cookies.write(ENV.zqSiteBaseUrl, { name: 'session', value: 'late' });
  answer();
  // The bank accepted the sign-in, but the customer had left, so the outcome isn't a success.
  expect(Either.isLeft(await outcome)).toBe(true);
  expect(await next.outcome).toEqual(Either.right('0'));
});
