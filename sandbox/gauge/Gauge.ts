import type { Account } from '../accounts/Account';
import type { Card } from '../accounts/Card';
import type { Customer } from '../world/Customer';

/** Account that a customer follows without signing in, and the balances between which its gauge fills up. */
export type Gauge = {
  /** Numbers of the account and the card, as the customer reads them. */
  account: string;
  card?: string;
  /** Thresholds of the gauge, in whole euros. */
  low: number;
  high: number;
  isShown: boolean;
  /** True if the bank knows only the booked balance. */
  lacksInstantBalance?: boolean;
};

/** Returns the accounts that a gauge can follow. */
export const gaugeAccountsOf = ({ accounts }: Customer): Account[] =>
  accounts.filter(({ terms }) => terms.family === 'COMPTE_A_VUE');

/**
 * Returns the cards in use. A deferred debit card that was never used is left out, because it has no
 * outstanding amount.
 */
export const gaugeCardsOf = ({ cards }: Account): Card[] =>
  cards.filter(({ state = 'AFFICHE', deferred }) => state === 'AFFICHE' && deferred?.length !== 0);

export const followedBy = (customer: Customer, gauge: Gauge) => {
  const account = gaugeAccountsOf(customer).find(({ terms }) => terms.number === gauge.account);
  return { account, card: account?.cards.find(({ number }) => number === gauge.card) };
};
