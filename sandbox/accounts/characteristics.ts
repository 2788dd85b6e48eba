import { addMonths, type Day } from '../world/days';
import type { Account } from './Account';
import { toCarte } from './prestation';

/** What the bank tells of an account beside its operations. */
export const toCharacteristics = (account: Account, today: Day) => ({
  devise: 'EUR',
  memeDevise: true,
  cartes: account.cards.map(toCarte),
  decouvert:
    account.terms.family === 'COMPTE_A_VUE' ? { authorise: account.balance >= 0, decouvert: 800 } : null,
  ...blocks[account.terms.product]?.(account, today),
});

type Block = (account: Account, today: Day) => Record<string, object>;

const savings = (product: object, { terms }: Account, today: Day) => ({
  caracteristiquesLivretDTO: {
    dateOuverture: addMonths(today, -18),
    fiscalite: 'Exonéré d’impôt et de prélèvements sociaux',
    plafondDefini: terms.ceiling !== undefined,
    montantPlafond: (terms.ceiling ?? 0) / 100,
    ...product,
  },
});

const book =
  (tauxInteret: number, versementDTO: object = { versement: false }): Block =>
  (account, today) =>
    savings({ tauxInteret, versementDTO }, account, today);

/** By the codes of the products. */
const blocks: Partial<Record<string, Block>> = {
  LIVRETA: book(2.4, { versement: true, periodicite: 'mensuel', montant: 150, joursVersement: [28] }),
  LDD: book(2.4),
  COMPTE_SUR_LIVRET: book(0.75),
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
