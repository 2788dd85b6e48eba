import type { CallOptions } from '../services';

type Open = { takeBack: () => Promise<unknown>; drop: () => void };

/** Operations that wait at the bank for the customer's decision, such as approvals. */
const open = new Set<Open>();

/**
 * Remembers an operation that waits at the bank for the customer's decision. `ask` has the bank cancel it. It
 * must pass its options on to the service, so that the request outlives the customer's session. Returns
 * `takeBack`, which calls `ask` once, and `forget` for an operation that no longer waits.
 */
export const keepOpenAtBank = (ask: (options: CallOptions) => Promise<unknown>) => {
  const request = new AbortController();
  let answer: Promise<unknown> | undefined;
  const forget = () => void open.delete(entry);
  const takeBack = () => (answer ??= ask({ signal: request.signal, isHeard: () => false }).finally(forget));
  const entry = { takeBack, drop: () => request.abort() };
  open.add(entry);
  return { takeBack, forget };
};

const PATIENCE_MS = 2_000;

/**
 * Cancels all operations that wait for the decision of a customer who is about to leave. Call this
 * while the bank still knows them. Drops the requests after two seconds, because a late answer
 * would bring the session back.
 */
export const takeBackFromBank = async (): Promise<void> => {
  const entries = [...open];
  const answers = Promise.allSettled(entries.map(({ takeBack }) => takeBack()));
  let limit: ReturnType<typeof setTimeout> | undefined;
  // A request that `Fetcher` still holds back doesn't end when it is dropped, so this doesn't wait for it.
  const end = new Promise<void>((resolve) => {
    limit = setTimeout(() => {
      entries.forEach(({ drop }) => drop());
      resolve();
    }, PATIENCE_MS);
  });
  await Promise.race([answers, end]);
  clearTimeout(limit);
};
