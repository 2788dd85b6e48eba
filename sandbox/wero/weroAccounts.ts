import type { Account } from '../accounts/Account';
import type { Customer } from '../world/Customer';

/** Current accounts of their own: customers pay and are paid there. */
export const weroAccounts = ({ accounts }: Customer): Account[] =>
  accounts.filter(
    ({ role, terms }) => terms.family === 'COMPTE_A_VUE' && role === 'TITULAIRE' && !terms.state,
  );
