import type { CategoryKey } from '../operations/categories';
import type { Cents } from '../operations/Operation';
import type { Day } from '../world/days';

export type Card = {
  label: string;
  /** Four groups of four digits. */
  number: string;
  productGroup: string;
  state?: 'AFFICHE' | 'OPPOSITION' | 'INDISPONIBLE';
  /** The coming debits of a deferred-debit card, soonest first; one that was never used has none. */
  deferred?: CardDebit[];
};

/** Purchases that will be debited at once. */
export type CardDebit = { day: Day; purchases: Purchase[]; isBeingUpdated?: boolean };

type Purchase = { day: Day; label: string; amount: Cents; category: CategoryKey };

/** "4821", as labels and other cards' owners see it. */
export const lastDigits = (card: Card): string => card.number.slice(-4);
