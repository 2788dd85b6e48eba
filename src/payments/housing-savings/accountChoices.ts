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

export const getGroupeRoleLabel = (groupeRole: string): string => groupLabels[groupeRole] ?? 'Autres comptes';

type Couple = PelListeComptes['groupeCoupleComptes'][number]['coupleComptes'][number];

const toChoice = ({ idPrestaTech, libelle, numero, solde }: Couple['emetteur']): AccountChoice => {
  const amount = amountOf(solde);
  return {
    idPrestaTech,
    label: libelle,
    value: numero,
    ...(amount !== null && { amount, currency: solde?.devise ?? undefined }),
  };
};

/** The plans under the customer's roles, and which accounts may pay into each of them. */
export const toPlans = ({ groupeCoupleComptes }: Pick<PelListeComptes, 'groupeCoupleComptes'>) => {
  const payers = new Map<string, AccountChoice[]>();
  const sections = (groupeCoupleComptes ?? []).map(({ groupeRole, coupleComptes }): AccountSection => ({
    title: getGroupeRoleLabel(groupeRole),
    data: coupleComptes.map(({ beneficiaire, emetteur }) => {
      const { idPrestaTech } = beneficiaire;
      payers.set(idPrestaTech, [...(payers.get(idPrestaTech) ?? []), toChoice(emetteur)]);
      return toChoice(beneficiaire);
    }),
  }));
  return { sections: sections.filter(({ data }) => data.length > 0), payers };
};
