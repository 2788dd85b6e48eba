import { rememberCustomer, useSingleRun, type Either } from '@zq/core';
import { useIsAtStep } from './useIsAtStep';

/**
 * [start, whether it is under way]: what a press starts, once until it has ended. The work is told how to ask whether
 * its outcome is still wanted: by the same customer, still at this screen or under a sign-in that it called for. Given
 * the outcome, it also says no when they gave that sign-in up: nothing was done, and nothing is said of it.
 */
export const useTask = <Args extends unknown[]>(
  work: (isWanted: (outcome?: Either<Error, unknown>) => boolean, ...args: Args) => Promise<void>,
) => {
  const isAtStep = useIsAtStep();
  return useSingleRun((...args: Args) => {
    const isCustomerThere = rememberCustomer();
    return work((outcome) => isCustomerThere(outcome) && isAtStep(), ...args);
  });
};
