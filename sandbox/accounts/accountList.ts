/*
 * Builds the answer with all accounts of a customer, nested by family and then by role, with
 * totals at both levels. Accounts are first sorted into families, empty families are dropped, and
 * `toGroup` splits the rest by role and has `toPrestation` format each account. `withAmounts`
 * decides whether the totals are numbers or null.
 */
import { randomBytes } from 'node:crypto';
import { sumOf } from '../operations/Operation';
import type { Customer } from '../world/Customer';
import type { Day } from '../world/days';
import { opaqueId, type Account, type Family } from './Account';
import { toPrestation } from './prestation';

/**
 * The order here is the order of the groups in the answer, and an account of a family that isn't
 * listed would not appear. PRET can stay without accounts if the customer has a consumer credit or
 * a mortgage. For other families `credits` is false, which has no values and adds no fields when
 * spread.
 */
const FAMILIES: Family[] = [
  'COMPTE_A_VUE',
  'COMPTE_EPARGNE',
  'EPARGNE_A_TERME',
  'EPARGNE_FINANCIERE',
  'PRET',
];

/** Returns all accounts of a customer, by family. */
export const toAccountList = (customer: Customer, withAmounts: boolean, today: Day) => ({
  syntheseParGroupeProduit: FAMILIES.map((family) => ({
    family,
    accounts: customer.accounts.filter(({ terms }) => terms.family === family),
    credits: family === 'PRET' && {
      avecCreditConso: customer.consumerCredit,
      avecCreditImmo: customer.mortgage,
    },
  }))
    .filter(({ accounts, credits }) => accounts.length > 0 || Object.values(credits).includes(true))
    .map(({ family, accounts, credits }) => ({
      groupeProduit: family,
      ...toGroup(accounts, withAmounts, today),
      ...credits,
      soldesParGroupeProduit: { ...toTotal(accounts, withAmounts), groupeProduit: family },
    })),
  idTransaction: randomBytes(24).toString('base64'),
  hasSpecificProfilTiers: false,
  banquePrivee: customer.privateBanking,
  droitUtilisateurs: { consultationCompte: true, personnalisation: true, modificationRce: true },
  idAbonneEncoded: opaqueId(customer.number),
  avecMontant: withAmounts,
  compteJointAvecCDD: false,
  memeDevise: true,
});

/** Returns the accounts of one family, once by the customer's role and once all together. */
const toGroup = (accounts: Account[], withAmounts: boolean, today: Day) => {
  // A Set keeps the order of insertion, so roles come in the order in which the accounts first
  // show them.
  const roles = [...new Set(accounts.map(({ role }) => role))];
  const byRole = roles.map((role) => {
    const held = accounts.filter((account) => account.role === role);
    return {
      prestations: held.map((account) => toPrestation(account, withAmounts, today)),
      groupeRole: role,
      avecMontant: withAmounts,
      soldesParGroupeRole: { ...toTotal(held, withAmounts), groupeRole: role },
    };
  });
  // The flat list follows the roles, not the customer's own order: holder, proxy, holder becomes
  // holder, holder, proxy. Accounts with the same role keep their relative order.
  return {
    listeSyntheseParRole: byRole,
    avecMontant: withAmounts,
    hasGroupeTitulaire: roles.includes('TITULAIRE'),
    prestations: byRole.flatMap(({ prestations }) => prestations),
  };
};

/**
 * Adds in cents and divides once at the end, so 1050 and 205 give 12.55.
 */
const toTotal = (accounts: Account[], withAmounts: boolean) => ({
  solde: withAmounts ? sumOf(accounts.map(({ balance }) => ({ amount: balance }))) / 100 : null,
  devise: withAmounts ? 'EUR' : null,
  calculPossible: withAmounts,
});
