import type { Day } from '../world/days';
import type { CategoryKey } from './categories';

/** Amount of money in whole cents. */
export type Cents = number;

export type Operation = {
  number: string;
  day: Day;
  label: string;
  fullLabel: string;
  amount: Cents;
  category: CategoryKey;
  pointed: boolean;
  tags: { label: string }[];
  /** Purchases behind the monthly debit of a deferred debit card. */
  purchases?: Operation[];
  /** Card of such a monthly debit: its technical id, and the name by which a search finds the debit. */
  card?: { id: string; label: string };
  /** True if the customer can neither tick nor untick the operation. */
  refusesTicks?: boolean;
};

export type PlannedOperation = {
  number: string;
  day: Day;
  label: string;
  amount: Cents;
  isTransfer: boolean;
  /** Purchases that will be debited in one sum, and the card that they were made with. */
  purchases?: { number: string; label: string; amount: Cents }[];
  card?: string;
};

/**
 * Returns the number above which the operations of an account are numbered. Each account has a range of its
 * own, because a number identifies one operation of the whole bank.
 */
export const numbersOf = (accountNumber: string): number => Number(accountNumber.slice(-8)) * 1_000_000;

/** Operation that the bank has corrected, and the amount that the customer got back. */
export type Refund = { day: Day; label: string; amount: Cents };

export const sumOf = (operations: readonly { amount: Cents }[]): Cents =>
  operations.reduce((sum, { amount }) => sum + amount, 0);
