import { amountOf } from '@/accounts/montant';
import type { PelListeComptes } from './records';

/** An account in a list. */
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

/** Nothing for an account that no payment can name. */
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

/** The plans under the customer's roles, and which accounts may pay into each of them. A pair needs both of its accounts. */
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
