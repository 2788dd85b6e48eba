import type { CategoryKey } from '../operations/categories';
import type { Cents } from '../operations/Operation';
import type { Day } from '../world/days';

export type Card = {
  label: string;
  /** Four groups of four digits. */
  number: string;
  productGroup: string;
  state?: 'AFFICHE' | 'OPPOSITION' | 'INDISPONIBLE';
  /** Next debits of a deferred-debit card, soonest first. Other cards don't have this field. */
  deferred?: CardDebit[];
  /** True while the holder has locked the card. */
  isLocked?: boolean;
  /** True if the card must still be activated. */
  isNew?: boolean;
  /** Number of countries to which the holder plans to travel. */
  countries?: number;
  /**
   * Ceiling for payments. `used` is the part that is already spent, and `withdrawals` the ceiling for
   * withdrawals.
   */
  ceiling?: Cents;
  used?: Cents;
  withdrawals?: Cents;
  /** Fields that replace the usual ones in the answers about the card. */
  terms?: { detail?: Record<string, unknown>; ceilings?: Record<string, unknown> };
};

/** Purchases that will be debited together. */
export type CardDebit = { day: Day; purchases: Purchase[]; isBeingUpdated?: boolean };

type Purchase = { day: Day; label: string; amount: Cents; category: CategoryKey };

/** Returns the last four digits of the number, such as "4821". */
export const lastDigits = (card: Card): string => card.number.slice(-4);
