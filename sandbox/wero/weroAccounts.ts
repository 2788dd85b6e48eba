import type { Account } from '../accounts/Account';
import { ibanOf } from '../accounts/rib';
import type { Customer } from '../world/Customer';

const isCurrent = ({ terms }: Account) => terms.family === 'COMPTE_A_VUE' && !terms.state;

/** Where a customer pays and is paid: current accounts of their own, and those that they have added. */
export const weroAccounts = ({ accounts }: Customer): Account[] =>
  accounts.filter((account) => isCurrent(account) && (account.role === 'TITULAIRE' || account.isAddedToWero));

/** The accounts that they may add. */
export const accountsOutsideWero = (customer: Customer): Account[] => {
  const used = weroAccounts(customer);
  return customer.accounts.filter((account) => isCurrent(account) && !used.includes(account));
};

/** The contract, as payments know it: the IBAN comes first, and the rest tells what is held there. */
export const contractOf = (account: Account): string => `${ibanOf(account)}EUR01`;
