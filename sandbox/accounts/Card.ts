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
  /** For as long as its holder wants. */
  isLocked?: boolean;
  /** Never used: it has to be activated. */
  isNew?: boolean;
  /** How many countries its holder has said that they travel to. */
  countries?: number;
  /** What it pays in a month, how much of that is used, and what money it gives in a week. */
  ceiling?: Cents;
  used?: Cents;
  withdrawals?: Cents;
  /** What the card service says of it instead of the usual. */
  terms?: { detail?: Record<string, unknown>; ceilings?: Record<string, unknown> };
};

/** Purchases that will be debited at once. */
export type CardDebit = { day: Day; purchases: Purchase[]; isBeingUpdated?: boolean };

type Purchase = { day: Day; label: string; amount: Cents; category: CategoryKey };

/** "4821", as labels and other cards' owners see it. */
export const lastDigits = (card: Card): string => card.number.slice(-4);
