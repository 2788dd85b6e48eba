import type { Account } from '../accounts/Account';
import type { Operation } from './Operation';

/**
 * Returns an operation of an account by its number. Also finds the purchases behind a card's monthly debit.
 */
export const findOperation = ({ operations }: Account, number: string): Operation | undefined =>
  operations
    .flatMap((operation) => [operation, ...(operation.purchases ?? [])])
    .find((operation) => operation.number === number);

/** Ticks or unticks an operation. Returns false if the operation refuses this. */
export const point = (operation: Operation, isPointed: boolean): boolean => {
  if (!operation.refusesTicks) {
    operation.pointed = isPointed;
  }
  return !operation.refusesTicks;
};
