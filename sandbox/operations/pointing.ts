import type { Account } from '../accounts/Account';
import type { Operation } from './Operation';

/** An account's operation by its number, also among the purchases behind a card's monthly debit. */
export const findOperation = ({ operations }: Account, number: string): Operation | undefined =>
  operations
    .flatMap((operation) => [operation, ...(operation.purchases ?? [])])
    .find((operation) => operation.number === number);

/** Ticks an operation or takes the tick away; some refuse. */
export const point = (operation: Operation, isPointed: boolean): boolean => {
  if (!operation.refusesTicks) {
    operation.pointed = isPointed;
  }
  return !operation.refusesTicks;
};
