import type { FetchRequest } from '@zq/core';

type SentSignIn = { address: string; request: AbortController; isGivenUp: boolean };

/** What the bank is checking: the customer's sign-in, and maybe one without a screen beside it. */
const sent = new Set<SentSignIn>();

export const sendSignIn = async <Outcome>(
  address: string,
  send: (signal: AbortSignal) => Promise<Outcome>,
  callersSignal?: AbortSignal,
): Promise<Outcome> => {
  const request = new AbortController();
  if (callersSignal?.aborted) {
    request.abort();
  }
  callersSignal?.addEventListener('abort', () => request.abort());
  const signIn = { address, request, isGivenUp: false };
  sent.add(signIn);
  try {
    return await send(request.signal);
  } finally {
    sent.delete(signIn);
  }
};

const givenUp = () => [...sent].filter(({ isGivenUp }) => isGivenUp);

/**
 * The customer has left while the bank checks them. Also a request that is aborted can still bring its session, so the
 * answer is heard out: whoever has sent the request ends that session.
 */
export const giveUpSentSignIns = (): void =>
  sent.forEach((signIn) => {
    signIn.isGivenUp = true;
  });

/** Nothing of its answer may be kept, nor may it open a further step or a check. */
export const isGivenUpSignIn = (request: FetchRequest): boolean =>
  givenUp().some(({ address }) => address === request);

/** The next customer has waited long enough for what was given up. */
export const dropGivenUpSignIns = (): void => givenUp().forEach(({ request }) => request.abort());
