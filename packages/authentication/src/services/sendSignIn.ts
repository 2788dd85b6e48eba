import {
  ConsumedError,
  ENV,
  Either,
  clearSessionCookies,
  type CallOptions,
  type FetchRequest,
} from '@zq/core';
import { recordError } from '../errors/recordError';
import { CanceledAuthentError } from '../pipeline/task';

export type SignInTerms = {
  /** Of the place that has called for the sign-in: it ends when the customer leaves. */
  signal?: AbortSignal;
  /** How long their answer is heard out then. 0 is for what needs no customer: it is dropped at once. */
  patienceMs?: number;
};

type SentSignIn = { address: string; signal?: AbortSignal; hasLeft: () => boolean; end: Promise<unknown> };

/** What the bank is checking: the customer's sign-in, a further step of it, and maybe one without a screen beside them. */
const sent = new Set<SentSignIn>();

const leftOnes = () => [...sent].filter(({ hasLeft }) => hasLeft());

/**
 * Posts whatever may bring a session: who leaves a sign-in is not in. The bank can let them in all the same, even if the
 * request is dropped, and a device has one session. So the answer is heard out, and its session ended, before the next
 * sign-in goes.
 */
export const sendSignIn = async <Refusal, Answer>(
  address: string,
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

  // Nor does anybody wait for an answer that came, and that something on its way here holds.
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
  const signIn: SentSignIn = { address, signal, hasLeft, end };
  sent.add(signIn);
  const outcome = await answer;
  return hasLeft() ? NOBODY_LISTENS : outcome;
};

/** True while the bank checks what was sent from the place with this signal. */
export const isBeingChecked = (signal: AbortSignal): boolean =>
  [...sent].some((signIn) => signIn.signal === signal);

/** Nothing of its answer may be kept, nor may it open a further step or a check. */
export const isLeftSignIn = (request: FetchRequest): boolean =>
  leftOnes().some(({ address }) => address === request);

const NOBODY_LISTENS = Either.left(new ConsumedError(new CanceledAuthentError()));
