import type { Day } from '../world/days';
import type { CategoryKey } from './categories';

/** Money is counted in whole cents. */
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
  /** The purchases behind the monthly debit of a deferred-debit card. */
  purchases?: Operation[];
  /** That card: its technical id, and the name under which a search finds the debit. */
  card?: { id: string; label: string };
  /** The customer can neither tick nor untick it. */
  refusesTicks?: boolean;
};

export type PlannedOperation = {
  number: string;
  day: Day;
  label: string;
  amount: Cents;
  isTransfer: boolean;
  /** Purchases that will be debited at once, and the card that they were made with. */
  purchases?: { number: string; label: string; amount: Cents }[];
  card?: string;
};

/** Numbers name an operation among all of the bank's: each account has a range of its own, above this one. */
export const numbersOf = (accountNumber: string): number => Number(accountNumber.slice(-8)) * 1_000_000;

/** An operation that the bank put right, and what the customer got back. */
export type Refund = { day: Day; label: string; amount: Cents };

export const sumOf = (operations: readonly { amount: Cents }[]): Cents =>
  operations.reduce((sum, { amount }) => sum + amount, 0);
