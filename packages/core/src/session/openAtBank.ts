type Open = { takeBack: () => Promise<unknown>; drop: () => void };

/** What waits at the bank for the customer to decide. */
const open = new Set<Open>();

/**
 * Remembers what now waits at the bank, and how the bank takes it back. Gives what does so, and what is called once
 * nothing waits there any more.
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
 * For a customer who goes while the bank still knows them: decided later, it would be for nothing. They don't wait long
 * for a slow bank, whose late answer would bring their session back.
 */
export const takeBackFromBank = async (): Promise<void> => {
  const entries = [...open];
  const limit = setTimeout(() => entries.forEach(({ drop }) => drop()), PATIENCE_MS);
  await Promise.allSettled(entries.map(({ takeBack }) => takeBack()));
  clearTimeout(limit);
};
