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
  /** Technical id of that card. */
  cardId?: string;
};

export type PlannedOperation = {
  number: string;
  day: Day;
  label: string;
  amount: Cents;
  isTransfer: boolean;
};

export const sumOf = (operations: readonly { amount: Cents }[]): Cents =>
  operations.reduce((sum, { amount }) => sum + amount, 0);
