import { Either, ENV, type CallOptions } from '@zq/core';
import { cookies } from '@zq/platform';
import { sendSignIn, type SignInTerms } from './sendSignIn';

/** A line on which no answer comes until the request is dropped. */
const deadLine = ({ signal }: CallOptions) =>
  new Promise<Either<string, string>>((resolve) => {
    signal?.addEventListener('abort', () => resolve(Either.left('dropped')));
  });

/** A sign-in on a screen of its own, and the way to leave that. */
const post = (send: typeof deadLine, terms?: SignInTerms) => {
  const screen = new AbortController();
  const outcome = sendSignIn('/sign-in.json', send, { signal: screen.signal, ...terms });
  return { outcome, leave: () => screen.abort() };
};

const accept = async () => Either.right('signed in');
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => jest.useFakeTimers());

test('a line that is dead holds the next sign-in up for ten seconds, and one that goes on not at all', async () => {
  const { leave } = post(deadLine);
  expect(await post(accept).outcome).toEqual(Either.right('signed in'));

  leave();
  const next = jest.fn(accept);
  post(next);
  // Whoever has left while they waited is not signed in later.
  const impatient = jest.fn(accept);
  post(impatient).leave();
  await pass(9_900);
  expect(next).not.toHaveBeenCalled();
  await pass(200);
  expect(next).toHaveBeenCalledTimes(1);
  expect(impatient).not.toHaveBeenCalled();
});

test.each([
  ['an answer that something holds', () => new Promise<never>(() => {})],
  ['a phone that does not clear its cookies', accept],
])('%s keeps the next sign-in waiting no longer', async (_what, send) => {
  const clearing = jest.spyOn(cookies, 'read').mockReturnValue(new Promise(() => {}));
  const { leave } = post(send);
  leave();
  const next = jest.fn(accept);
  post(next);
  await pass(16_000);
  expect(next).toHaveBeenCalledTimes(1);
  clearing.mockRestore();
});

test('a sign-in without patience gives way at once', async () => {
  const { leave } = post(deadLine, { patienceMs: 0 });
  leave();
  expect(await post(accept).outcome).toEqual(Either.right('signed in'));
});

test('the session of whoever has left ends before the next one begins', async () => {
  let answer = () => {};
  const { outcome, leave } = post(
    () =>
      new Promise((resolve) => {
        answer = () => resolve(Either.right('signed in'));
      }),
  );
  leave();
  const next = post(async () => Either.right((await cookies.read(ENV.zqSiteBaseUrl)).length.toString()));
  await cookies.write(ENV.zqSiteBaseUrl, { name: 'session', value: 'late' });
  answer();
  expect(Either.isLeft(await outcome)).toBe(true);
  expect(await next.outcome).toEqual(Either.right('0'));
});
