import type { Account } from '../accounts/Account';
import { ibanOf } from '../accounts/rib';
import type { Customer } from '../world/Customer';

/** Current accounts of their own: customers pay and are paid there. */
export const weroAccounts = ({ accounts }: Customer): Account[] =>
  accounts.filter(
    ({ role, terms }) => terms.family === 'COMPTE_A_VUE' && role === 'TITULAIRE' && !terms.state,
  );

/** The contract, as payments know it: the IBAN comes first, and the rest tells what is held there. */
export const contractOf = (account: Account): string => `${ibanOf(account)}EUR01`;
