type Open = { takeBack: () => Promise<unknown>; drop: () => void };

/** Operations that wait at the bank for the customer's decision, such as approvals. */
const open = new Set<Open>();

/**
 * Remembers an operation that waits at the bank for the customer's decision. `ask` has the bank cancel it.
 * Returns `takeBack`, which calls `ask` once, and `forget` for an operation that no longer waits.
 */
export const keepOpenAtBank = (ask: (signal: AbortSignal) => Promise<unknown>) => {
  const request = new AbortController();
  let answer: Promise<unknown> | undefined;
  const forget = () => void open.delete(entry);
  const takeBack = () => (answer ??= ask(request.signal).finally(forget));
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
  const limit = setTimeout(() => entries.forEach(({ drop }) => drop()), PATIENCE_MS);
  await Promise.allSettled(entries.map(({ takeBack }) => takeBack()));
  clearTimeout(limit);
};
