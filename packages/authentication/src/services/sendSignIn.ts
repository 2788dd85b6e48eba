import { ConsumedError, ENV, Either, clearSessionCookies, type CallOptions } from '@zq/core';
import { recordError } from '../errors/recordError';
import { CanceledAuthentError } from '../pipeline/task';

export type SignInTerms = {
  /** Aborts when the customer leaves the screen that has sent the sign-in. */
  signal?: AbortSignal;
  /**
   * Milliseconds to wait for the answer after that. Use 0 for a sign-in without a screen, whose request
   * is then dropped at once.
   */
  patienceMs?: number;
};

type SentSignIn = { signal?: AbortSignal; hasLeft: () => boolean; end: Promise<unknown> };

/**
 * Requests that the bank is checking: a sign-in, a further step of it, and maybe a sign-in without a screen.
 */
const sent = new Set<SentSignIn>();

const leftOnes = () => [...sent].filter(({ hasLeft }) => hasLeft());

/**
 * Sends a request that can open a session. A customer who leaves a sign-in must not be signed in, but the
 * bank can still open their session, even if the request is dropped. A device has only one session. So the
 * next sign-in waits until the answer has come and its session has ended.
 */
export const sendSignIn = async <Refusal, Answer>(
  send: (options: CallOptions) => Promise<Either<Refusal, Answer>>,
  { signal, patienceMs = 10_000 }: SignInTerms = {},
): Promise<Either<Refusal | ConsumedError, Answer>> => {
  const hasLeft = () => signal?.aborted ?? false;
  while (leftOnes().length > 0) {
    await Promise.all(leftOnes().map(({ end }) => end));
  }
  if (hasLeft()) {
    return NOBODY_LISTENS;
  }

  const request = new AbortController();
  const drop = () => request.abort();
  let limit: ReturnType<typeof setTimeout> | undefined;
  signal?.addEventListener('abort', () => {
    if (patienceMs === 0) {
      drop();
    } else if (sent.has(signIn)) {
      limit = setTimeout(drop, patienceMs);
    }
  });

  // An interceptor can hold the answer back. Once the request is dropped, nothing must wait for that either.
  const dropped = new Promise<typeof NOBODY_LISTENS>((resolve) => {
    request.signal.addEventListener('abort', () => resolve(NOBODY_LISTENS));
  });
  const answer = Promise.race([send({ signal: request.signal, isHeard: () => !hasLeft() }), dropped]);
  const end = answer
    .then(() => (hasLeft() && patienceMs > 0 ? clearSessionCookies(ENV.zqSiteBaseUrl) : undefined))
    .catch(recordError('sendSignIn#end'))
    .finally(() => {
      clearTimeout(limit);
      sent.delete(signIn);
    });
  const signIn: SentSignIn = { signal, hasLeft, end };
  sent.add(signIn);
  const outcome = await answer;
  return hasLeft() ? NOBODY_LISTENS : outcome;
};

/** True while the bank checks a sign-in that was sent with this signal. */
export const isBeingChecked = (signal: AbortSignal): boolean =>
  [...sent].some((signIn) => signIn.signal === signal);

const NOBODY_LISTENS = Either.left(new ConsumedError(new CanceledAuthentError()));
