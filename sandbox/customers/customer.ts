/*
 * Fills in a short description of a customer and creates an `Account` from each of its terms. The
 * description is spread after the usual values, so what it gives wins, even a null such as `kitty:
 * null`.
 */
import { Account, type AccountTerms } from '../accounts/Account';
import type { Customer } from '../world/Customer';
import type { Day } from '../world/days';

/**
 * Number, name, description and accounts are required. Accounts come as plain terms, not as
 * `Account` objects.
 */
type Description = Pick<Customer, 'number' | 'name' | 'about'> &
  Partial<Omit<Customer, 'accounts'>> & { accounts: AccountTerms[] };

/** Creates a customer of the sandbox. Fields that the description leaves out get the usual values. */
export const customer = (today: Day, { accounts, ...description }: Description): Customer => ({
  secretCode: '123456',
  formerCodes: [],
  otherBanks: [],
  alerts: [],
  carbon: { status: 'STATIQUE', kilograms: 0 },
  kitty: { available: 0 },
  gauge: null,
  privateBanking: false,
  mortgage: false,
  consumerCredit: false,
  rights: ['VII', 'VIE', 'GRI'],
  tiers: {},
  statisticsId: `ZQ${description.number}`,
  lastConnection: new Date(Date.parse(today) - 5.5 * 3_600_000),
  securityPhone: `06 ** ** ** ${description.number.slice(-2)}`,
  needsSecurityCode: false,
  wrongCodes: 0,
  accountListFailures: 0,
  ...description,
  accounts: accounts.map((terms) => new Account(terms)),
});
