import type { Cents } from '../operations/Operation';
import type { Day } from '../world/days';

export type Card = {
  label: string;
  /** Four groups of four digits. */
  number: string;
  productGroup: string;
  state?: 'AFFICHE' | 'OPPOSITION' | 'INDISPONIBLE';
  /** The coming debits of a deferred-debit card. */
  deferred?: { next: Cents; nextDay: Day; following: Cents; followingDay: Day };
};

/** "4821", as labels and other cards' owners see it. */
export const lastDigits = (card: Card): string => card.number.slice(-4);
