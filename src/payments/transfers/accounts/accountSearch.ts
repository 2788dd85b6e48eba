import { filterAccountByTerm } from '../rules/textFields';
import type { VupriAccount } from '../services/records';

/** Fields of an account that the lists need. */
export type ListedAccount = Pick<
  VupriAccount,
  'id' | 'groupeRoleToDisplay' | 'libelleToDisplay' | 'libellePersonnalise'
> &
  Partial<Pick<VupriAccount, 'nomBeneficiaire' | 'iban' | 'codeBIC'>>;

/** Entry in the list of beneficiaries that leads to Wero payments. */
export const weroItem = {
  id: '8512fcf4-2aa0-11eb-adc1-Wero',
  groupeRoleToDisplay: 'Bénéficiaires Wero',
  libelleToDisplay: 'Envoyer de l’argent',
  libellePersonnalise: 'Instantané, gratuit et sécurisé !',
} as const satisfies ListedAccount;

export const isWeroItem = (entry: VupriAccount | typeof weroItem): entry is typeof weroItem =>
  entry.id === weroItem.id;

const SEPA_BENEFICIARIES = 'Bénéficiaires Zone SEPA dont France';

/**
 * Adds the entry for Wero before the beneficiaries of the SEPA zone or, if there are none, at the end. An
 * empty list stays empty.
 */
export const withWeroItem = (accounts: readonly VupriAccount[]): (VupriAccount | typeof weroItem)[] => {
  if (!accounts.length) {
    return [];
  }
  const found = accounts.findIndex(({ groupeRoleToDisplay }) => groupeRoleToDisplay === SEPA_BENEFICIARIES);
  const place = found < 0 ? accounts.length : found;
  return [...accounts.slice(0, place), weroItem, ...accounts.slice(place)];
};

/** Number of entries from which a list has a search field. */
export const SEARCHABLE_LENGTH = 10;

export const searchAccounts = <Account extends ListedAccount>(
  accounts: readonly Account[],
  term: string,
): readonly Account[] => {
  if (!term) {
    return accounts;
  }
  const listed = new Set<string>();
  return accounts.filter((account) => {
    const isListed = listed.has(account.id);
    listed.add(account.id);
    return (
      !isListed &&
      filterAccountByTerm(
        term,
        account.libelleToDisplay,
        account.nomBeneficiaire,
        account.libellePersonnalise,
        account.iban,
        account.codeBIC,
      )
    );
  });
};
