import { filterAccountByTerm } from '../rules/textFields';
import type { VupriAccount } from '../services/records';

/** What lists need to know of an account. */
export type ListedAccount = Pick<
  VupriAccount,
  'id' | 'groupeRoleToDisplay' | 'libelleToDisplay' | 'libellePersonnalise'
> &
  Partial<Pick<VupriAccount, 'nomBeneficiaire' | 'iban' | 'codeBIC'>>;

/** Leads to the payments by phone number from among the beneficiaries. */
export const weroItem = {
  id: '8512fcf4-2aa0-11eb-adc1-Wero',
  groupeRoleToDisplay: 'Bénéficiaires Wero',
  libelleToDisplay: 'Envoyer de l’argent',
  libellePersonnalise: 'Instantané, gratuit et sécurisé !',
} as const satisfies ListedAccount;

export const isWeroItem = (entry: VupriAccount | typeof weroItem): entry is typeof weroItem =>
  entry.id === weroItem.id;

const SEPA_BENEFICIARIES = 'Bénéficiaires Zone SEPA dont France';

/** Before the beneficiaries of the SEPA zone, or last. Who can pay nobody does not see it either. */
export const withWeroItem = (accounts: readonly VupriAccount[]): (VupriAccount | typeof weroItem)[] => {
  if (!accounts.length) {
    return [];
  }
  const found = accounts.findIndex(({ groupeRoleToDisplay }) => groupeRoleToDisplay === SEPA_BENEFICIARIES);
  const place = found < 0 ? accounts.length : found;
  return [...accounts.slice(0, place), weroItem, ...accounts.slice(place)];
};

/** From this many entries on, a list can be searched. */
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
