import type { Account } from '../accounts/Account';
import type { Card } from '../accounts/Card';
import type { Customer } from '../world/Customer';

/** The account that a customer follows without signing in, and the balances between which its gauge fills up. */
export type Gauge = {
  /** Numbers, as the customer reads them. */
  account: string;
  card?: string;
  /** In whole euros. */
  low: number;
  high: number;
  isShown: boolean;
  /** The bank only tells the booked balance. */
  lacksInstantBalance?: boolean;
};

/** Accounts that a gauge can follow. */
export const gaugeAccountsOf = ({ accounts }: Customer): Account[] =>
  accounts.filter(({ terms }) => terms.family === 'COMPTE_A_VUE');

/** Cards in use; a deferred one that never was has no outstanding amount to follow. */
export const gaugeCardsOf = ({ cards }: Account): Card[] =>
  cards.filter(({ state = 'AFFICHE', deferred }) => state === 'AFFICHE' && deferred?.length !== 0);

export const followedBy = (customer: Customer, gauge: Gauge) => {
  const account = gaugeAccountsOf(customer).find(({ terms }) => terms.number === gauge.account);
  return { account, card: account?.cards.find(({ number }) => number === gauge.card) };
};
