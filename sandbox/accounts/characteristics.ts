/*
 * Describes an account by fields common to all products plus one block chosen by the product code.
 * `toCharacteristics` looks the code up in `blocks` and spreads the result into the answer; a
 * product without an entry gets the common fields alone. Dates are counted from `today`, so they
 * move with the sandbox's day. Amounts are in euros, which is why balances and ceilings are
 * divided by 100 while the literals are not.
 */
import { addMonths, type Day } from '../world/days';
import type { Account } from './Account';
import { toCarte } from './prestation';

/** Returns the characteristics of an account. They depend on its product. */
export const toCharacteristics = (account: Account, today: Day) => ({
  devise: 'EUR',
  memeDevise: true,
  cartes: account.cards.map(toCarte),
  decouvert:
    account.terms.family === 'COMPTE_A_VUE' ? { authorise: account.balance >= 0, decouvert: 800 } : null,
  ...blocks[account.terms.product]?.(account, today),
});

/**
 * The result is spread at the top level of the answer, so its key becomes a field there and must
 * not repeat a common one such as `cartes`.
 */
type Block = (account: Account, today: Day) => Record<string, object>;

/**
 * `product` is spread last, so a product can replace a default, as PLAN_EPARGNE_BANCAIRE does with
 * `fiscalite`. `plafondDefini` tells a missing ceiling from one of zero, since `montantPlafond` is
 * 0 in both cases.
 */
const savings = (product: object, { terms }: Account, today: Day) => ({
  caracteristiquesLivretDTO: {
    dateOuverture: addMonths(today, -18),
    fiscalite: 'Exonéré d’impôt et de prélèvements sociaux',
    plafondDefini: terms.ceiling !== undefined,
    montantPlafond: (terms.ceiling ?? 0) / 100,
    ...product,
  },
});

/**
 * Takes the rate first and returns the block, so a table entry needs only the figures that differ.
 * Without a second argument, the account has no regular payment.
 */
const book =
  (tauxInteret: number, versementDTO: object = { versement: false }): Block =>
  (account, today) =>
    savings({ tauxInteret, versementDTO }, account, today);

/** Upper limit that the bank sends for a band of interest rates without one. */
const NO_LIMIT = 9_999_999_999_999.99;

/** Characteristics that only some products have, by the code of the product. */
const blocks: Partial<Record<string, Block>> = {
  LIVRETA: book(2.4, { versement: true, periodicite: 'mensuel', montant: 150, joursVersement: [28] }),
  LDD: book(2.4),
  COMPTE_SUR_LIVRET: book(0.75),
  // Has rates by band in place of a single `tauxInteret`. Each band starts at the amount where the
  // one before ends, and the last one uses `NO_LIMIT`.
  TERRAVO: (account, today) =>
    savings(
      {
        dateTaux: addMonths(today, -4),
        tauxParTranche: [
          { montantInferieureTranche: 0, montantSuperieurTranche: 50_000, tauxTranche: 0.8 },
          { montantInferieureTranche: 50_000, montantSuperieurTranche: 150_000, tauxTranche: 1.1 },
          { montantInferieureTranche: 150_000, montantSuperieurTranche: NO_LIMIT, tauxTranche: 1.35 },
        ],
        versementDTO: { versement: false },
      },
      account,
      today,
    ),
  // Only `capitalVerse` follows the balance; the other amounts are fixed and don't change when a
  // transfer is booked.
  PLAN_EPARGNE_BANCAIRE: (account, today) =>
    savings(
      {
        fiscalite: 'Prélèvement forfaitaire unique',
        compteAssocie: 'Compte courant',
        dateEcheance: addMonths(today, 78),
        premierVersement: addMonths(today, -18),
        prochainVersement: addMonths(today, 1),
        dernierVersement: addMonths(today, -1),
        versementInitial: 10_000,
        versementMensuel: 100,
        tauxNominalAnnuelBrut: 2.75,
        tauxRendementActuarielAnnuelBrut: 2.62,
        capitalVerse: account.balance / 100,
        interetEnCoursAcquisition: 402.18,
        interetAcquisSortieAnticipee: 146.25,
        capitalVersePremierJanvier: 10_600,
        interetEnCoursAcquisitionPremierJanvier: 168.4,
        capitalVerseHuitAnniversaire: 19_600,
        interetBrutsVersesEcheance: 3_312.07,
      },
      account,
      today,
    ),
  // The balance is negative while the reserve is in use, so the sign is turned: -120000 cents
  // gives 1200 euros used. Any state other than SUSPENDU is sent as `actif`.
  PROVISA: ({ terms, balance }, today) => ({
    caracteristiquesProvisa: {
      etat: terms.state === 'SUSPENDU' ? 'SUSPENDU' : 'actif',
      dateSuspension: terms.suspendedSince ?? null,
      montantMaximumReserve: 3_000,
      periodicite: 'Mensuelle',
      comptePrelevement: 'Compte courant',
      dateSituation: addMonths(today, -1),
      tauxHorsAssurance: 9.85,
      reserveUtilisee: -balance / 100,
      montantProchaineEcheance: 60,
    },
  }),
  // Used and available amounts add up to the authorised 10,000 euros. A balance of -250000 cents
  // gives 2,500 used and 7,500 available, so the authorised amount and the constant in
  // `montantDisponible` must change together.
  CREDIT_FIDEVA: ({ balance }, today) => ({
    caracteristiquesCreditFideva: {
      etat: 'actif',
      montantUtilise: -balance / 100,
      montantDisponible: 10_000 + balance / 100,
      montantAutorise: 10_000,
      dateOuverture: addMonths(today, -30),
      dateDernierReleve: addMonths(today, -1),
      taux: 4.6,
    },
  }),
  // The last day of the previous year comes from the first four characters of `today`: a day in
  // 2031 gives "2030-12-31". This relies on the year coming first in a `Day`.
  PEL: (account, today) =>
    savings(
      {
        tauxInteret: 2,
        dateEcheance: addMonths(today, 30),
        periodiciteVersement: 'Mensuelle',
        epargneVerse: account.balance / 100,
        interetAcquis: 285.6,
        versementEffectues: 540,
        versementLibre: false,
        versementProchaineEcheance: 45,
        dateDernierJourAnneeDerniere: `${Number(today.slice(0, 4)) - 1}-12-31`,
      },
      account,
      today,
    ),
  // Opening and end are 18 months back and 42 months ahead, 60 months in all. The balance goes out
  // as that of the last statement, while the total paid in is fixed.
  PEA_ESPECES: (account, today) => ({
    caracteristiquesPEAEspeces: {
      dateOuverture: addMonths(today, -18),
      dateEcheance: addMonths(today, 42),
      totalVersement: 9_400,
      dateTotalVersement: today,
      montantPlafondDuCumulDesVersements: 150_000,
      messagePeaEnPhaseDeDesinvestissement: '',
      dateDernierReleve: addMonths(today, -1),
      montantDernierReleve: account.balance / 100,
    },
  }),
};
