import { amountOf } from '@/accounts/montant';
import type { PelListeComptes } from './records';

/** Account or plan in a list. */
export type AccountChoice = {
  idPrestaTech: string;
  label: string;
  value: string;
  amount?: number;
  currency?: string;
};

export type AccountSection = { title: string; data: AccountChoice[] };

const groupLabels: Partial<Record<string, string>> = {
  TITU: 'Mes comptes',
  MAND: 'Comptes par procuration',
  REPR: 'Comptes en représentation',
  CLUB: 'Club d’investissement',
};

export const getGroupeRoleLabel = (groupeRole?: string | null): string =>
  groupLabels[groupeRole ?? ''] ?? 'Autres comptes';

type Couple = NonNullable<
  NonNullable<NonNullable<PelListeComptes['groupeCoupleComptes']>[number]['coupleComptes']>[number]
>;

/** Returns undefined if the account lacks the identifier that a payment needs. */
const toChoice = (account: Couple['emetteur']): AccountChoice | undefined => {
  const { idPrestaTech, libelle, numero, solde } = account ?? {};
  const amount = amountOf(solde);
  return idPrestaTech
    ? {
        idPrestaTech,
        label: libelle ?? '',
        value: numero ?? '',
        ...(amount !== null && { amount, currency: solde?.devise ?? undefined }),
      }
    : undefined;
};

/**
 * Returns the plans, grouped by the customer's role, and the accounts that can pay into each plan. Skips a
 * pair if the bank has left out one of its two accounts.
 */
export const toPlans = ({ groupeCoupleComptes }: Pick<PelListeComptes, 'groupeCoupleComptes'>) => {
  const payers = new Map<string, AccountChoice[]>();
  const sections = (groupeCoupleComptes ?? []).map(({ groupeRole, coupleComptes }): AccountSection => ({
    title: getGroupeRoleLabel(groupeRole),
    data: (coupleComptes ?? []).flatMap((couple) => {
      const plan = toChoice(couple?.beneficiaire);
      const payer = toChoice(couple?.emetteur);
      if (!plan || !payer) {
        return [];
      }
      payers.set(plan.idPrestaTech, [...(payers.get(plan.idPrestaTech) ?? []), payer]);
      return [plan];
    }),
  }));
  return { sections: sections.filter(({ data }) => data.length > 0), payers };
};
