/** What failed and is on screen: a header, for example, comes back together with its screen. */
const failures = new Set<() => void>();

/** Gives the function that ends the wait. */
export const waitForRetry = (retry: () => void): (() => void) => {
  failures.add(retry);
  return () => {
    failures.delete(retry);
  };
};

export const retryAll = (): void => failures.forEach((retry) => retry());
