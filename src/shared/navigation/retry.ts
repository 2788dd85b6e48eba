/**
 * Callbacks of everything on screen that has failed. One press retries all, for example a screen and its
 * header.
 */
const failures = new Set<() => void>();

/** Runs `retry` when the customer presses "Réessayer". Returns a function that ends the wait. */
export const waitForRetry = (retry: () => void): (() => void) => {
  failures.add(retry);
  return () => {
    failures.delete(retry);
  };
};

export const retryAll = (): void => failures.forEach((retry) => retry());
