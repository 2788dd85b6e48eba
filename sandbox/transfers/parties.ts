/*
 * Turns accounts and beneficiaries into one common shape, `Party`, so that the transfer code can
 * treat both as payer or payee. `ownParties` and `outsideParties` are the entry points; each
 * builds a `record` for its parties, which the list of accounts sends to the client. The two kinds
 * of record have the same keys, with nulls or empty strings where a beneficiary has no such value.
 * The parties are computed on each call, so they show the labels and balances of that moment.
 */
import type { Account, Role } from '../accounts/Account';
import { BANK_CODE, BIC, ibanOf } from '../accounts/rib';
import type { Cents } from '../operations/Operation';
import type { Customer } from '../world/Customer';
import type { Day } from '../world/days';
import type { World } from '../world/World';
import type { Beneficiary, Payee } from './Beneficiary';

/** Payer or payee of a transfer: an account of the customer, or a beneficiary. */
export type Party = {
  id: string;
  iban: string;
  bic: string;
  /**
   * Null for a beneficiary saved without a name. `label` still has a value then.
   */
  name: string | null;
  /** Name in the lists of accounts. */
  label: string;
  /** Title of the section that shows it there. */
  group: string;
  /**
   * Set for the customer's own accounts only, as `beneficiary` is for outside parties only. Code
   * that handles both kinds must test which one is there.
   */
  account?: Account;
  beneficiary?: Beneficiary;
  /** Answer of the payee's bank to the check of the name. Undefined for the customer's own accounts. */
  payee?: Payee;
  /**
   * What the client receives for this party. The fields above are for the server's own use.
   */
  record: object;
};

/** Products that transfers can come from or go to, with the bank's codes for them. */
const PRODUCTS: Partial<Record<string, [codeProduit: string, codeSousProduit?: string]>> = {
  COMPTE_BANCAIRE: ['010'],
  LIVRETA: ['053'],
  LDD: ['054'],
  TERRAVO: ['070'],
  LIVRET_EPARGNE_POPULAIRE: ['069'],
  PEA_ESPECES: ['090', '003'],
  PLAN_EPARGNE_BANCAIRE: ['047'],
  COUVERTURE_SRD: ['078'],
  COMPTE_FLUVIA: ['138'],
  AVANCE_PATRIMOINE: ['064', '272'],
};

/**
 * A role without an entry here falls back to the group `GRIB` with the title "Autres comptes".
 */
const GROUPS: Partial<Record<Role, [groupeRole: string, title: string]>> = {
  TITULAIRE: ['TITU', 'Mes comptes'],
  MANDATAIRE: ['MAND', 'Comptes en procuration'],
  REPRESENTATION: ['REPR', 'Comptes que je représente'],
};

/** Returns the customer's own accounts that can send or receive transfers. */
export const ownParties = (customer: Customer, today: Day): Party[] =>
  customer.accounts
    .filter(({ terms }) => PRODUCTS[terms.product] && terms.state !== 'SUSPENDU')
    .map((account) => toOwnParty(customer, account, today));

export const outsideParties = (world: World, customer: Customer): Party[] =>
  world.beneficiaries.of(customer).map((beneficiary) => {
    const record = toOutsideRecord(beneficiary);
    const { libelleToDisplay: label, groupeRoleToDisplay: group } = record;
    // The order of the spread matters: the beneficiary's own `label` can be null, and the one from
    // the record replaces it.
    return { ...beneficiary, beneficiary, label, group, record };
  });

const toOwnParty = (customer: Customer, account: Account, today: Day): Party => {
  const { terms, balance, technicalId: id } = account;
  const iban = ibanOf(account);
  // A product with a single code gets the second code "000": LIVRETA gives "053" and "000", while
  // PEA_ESPECES gives "090" and "003". The empty fallback satisfies the type, as `ownParties` has
  // already dropped products without codes.
  const [codeProduit, codeSousProduit = '000'] = PRODUCTS[terms.product] ?? [''];
  const [groupeRole, groupeRoleToDisplay] = GROUPS[account.role] ?? ['GRIB', 'Autres comptes'];
  return {
    id,
    iban,
    bic: BIC,
    name: customer.name,
    label: terms.label,
    group: groupeRoleToDisplay,
    account,
    record: {
      id,
      identifiantPrestation: account.id,
      iban,
      codeBIC: BIC,
      codeBanque: BANK_CODE,
      codeCompte: terms.number,
      codeProduit,
      codeSousProduit,
      typeCompte: terms.family,
      formatCompte: 'S',
      nomBeneficiaire: customer.name,
      libelleToDisplay: terms.label,
      libellePersonnalise: null,
      groupeRole,
      groupeRoleToDisplay,
      indicateurICB: true,
      dateActivationIP: null,
      soldeToDisplay: toFrenchAmount(balance),
      montantSoldeIndicatif: toAmount(balance),
      montantSoldeVeille: toAmount(balance - account.inProgress(today)),
    },
  };
};

const toOutsideRecord = (beneficiary: Beneficiary) => {
  const { id, name, label, iban, bic, bank, format, takesInstant, instantSince } = beneficiary;
  const isForeign = format === 'H';
  // The displayed label is the customer's own label, else the name, else the IBAN, so it is not
  // null even for a nameless beneficiary. `instantSince` is a bare day and is sent as midnight
  // UTC.
  return {
    id,
    identifiantPrestation: id,
    iban,
    codeBIC: bic,
    codeBanque: bank.code,
    codeCompte: iban,
    codeProduit: '',
    codeSousProduit: '',
    typeCompte: 'BENEFICIAIRE',
    formatCompte: format,
    nomBeneficiaire: name,
    libelleToDisplay: label ?? name ?? iban,
    libellePersonnalise: label,
    groupeRole: 'GRIB',
    groupeRoleToDisplay: isForeign ? 'Bénéficiaires hors Zone SEPA' : 'Bénéficiaires Zone SEPA dont France',
    indicateurICB: takesInstant,
    dateActivationIP: instantSince ? `${instantSince}T00:00:00.000Z` : null,
    soldeToDisplay: null,
    montantSoldeIndicatif: null,
    montantSoldeVeille: null,
  };
};

/**
 * Amounts stay in whole cents, and `codeDecimalisation` tells the reader to shift by two places:
 * 15050 with 2 means 150.50 EUR.
 */
const toAmount = (cents: Cents) => ({ valeurMontant: cents, codeDecimalisation: 2, codeDevise: 'EUR' });

/** Formats cents as "1 234,50 EUR". */
export const toFrenchAmount = (cents: number): string => {
  // `toFixed(2)` keeps both decimals, so `rest` is "50" for 123450 cents and "00" for a round sum.
  const [euros, rest] = (cents / 100).toFixed(2).split('.');
  // Puts a gap wherever the digits left to the end form whole groups of three: "1234" becomes "1
  // 234". `\B` prevents a gap before the first digit, so "123" and "-123" stay as they are.
  return `${euros?.replaceAll(/\B(?=(\d{3})+$)/g, ' ')},${rest} EUR`;
};
