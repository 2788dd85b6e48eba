import { createSessionCheck, useSingleRun, type Either } from '@zq/core';
import { useIsAtStep } from './useIsAtStep';

/**
 * Returns `[start, isRunning]` for work that a press starts. Another press does nothing until the work has
 * ended. The work gets `isWanted`, which returns true while the same customer is still at this screen, or at
 * a sign-in or approval that the work has opened. Called with the outcome, `isWanted` also returns false if
 * the customer gave up that sign-in. Nothing was done then, so nothing must show.
 */
export const useTask = <Args extends unknown[]>(
  work: (isWanted: (outcome?: Either<Error, unknown>) => boolean, ...args: Args) => Promise<void>,
) => {
  const isAtStep = useIsAtStep();
  return useSingleRun((...args: Args) => {
    const isCustomerThere = createSessionCheck();
    return work((outcome) => isCustomerThere(outcome) && isAtStep(), ...args);
  });
};
