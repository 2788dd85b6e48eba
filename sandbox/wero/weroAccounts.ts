import type { Account } from '../accounts/Account';
import { ibanOf } from '../accounts/rib';
import type { Customer } from '../world/Customer';

const isCurrent = ({ terms }: Account) => terms.family === 'COMPTE_A_VUE' && !terms.state;

/**
 * Returns the accounts with which a customer pays and is paid: their own current accounts, and those that
 * they have added.
 */
export const weroAccounts = ({ accounts }: Customer): Account[] =>
  accounts.filter((account) => isCurrent(account) && (account.role === 'TITULAIRE' || account.isAddedToWero));

/** Returns the accounts that the customer can still add. */
export const accountsOutsideWero = (customer: Customer): Account[] => {
  const used = weroAccounts(customer);
  return customer.accounts.filter((account) => isCurrent(account) && !used.includes(account));
};

/**
 * Returns an account's contract in the form that payments use: the IBAN, followed by the currency and a
 * number.
 */
export const contractOf = (account: Account): string => `${ibanOf(account)}EUR01`;
