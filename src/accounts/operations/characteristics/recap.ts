/*
 * Turns the bank's answer about an account into texts for display. Each product has a table whose
 * keys are the names of the texts and whose values are small functions that read a block and
 * format one field. `toRecap` picks the table and the block from the kind of account and the
 * product, then a shared helper runs the functions. The result's type is derived from the table,
 * so adding an entry is enough to extend both.
 */
import { getCurrencySymbol } from '@zq/components';
import { formatDateFr, type DateValue } from '@zq/core';
import {
  formatDecouvert,
  formatEtat,
  formatTauxPercent,
  formatVersementProgramme,
  formatteTauxVariable,
  withSymbol,
  type VersementProgramme,
} from '../characteristicsWording';
import type { Block, CharacteristicsAnswer } from './records';

/**
 * Each product may appear in one list only: the map built from these lists keeps a single type per
 * product, and a later entry would replace an earlier one.
 */
const PRODUCTS = {
  TAUX_FIXE: [
    'LIVRETA',
    'LIVRET_JEUNE',
    'LDD',
    'LIVRET_EPARGNE_POPULAIRE',
    'LIVRET_EPARGNE_PLUS',
    'CEL',
    'LIVRET_JUNELO',
    'COMPTE_SUR_LIVRET',
  ],
  TAUX_VARIABLE: ['TERRAVO', 'BANQUE_ORVELIA'],
  TAUX_PEB: ['PLAN_EPARGNE_BANCAIRE'],
  TAUX_PEL: ['PEL'],
} as const;

export type RecapitulatifType = keyof typeof PRODUCTS | 'NON_DEFINI';

/**
 * Turns the lists around for lookup by product, for example 'PEL' to 'TAUX_PEL'.
 */
const typeOfProduct = new Map<string, RecapitulatifType>(
  Object.entries(PRODUCTS).flatMap(([type, products]) =>
    products.map((product) => [product, type as RecapitulatifType] as const),
  ),
);

/** Returns how a savings product pays interest. This decides which characteristics it has. */
export const getRecapitulatifType = (produit?: string): RecapitulatifType =>
  typeOfProduct.get(produit ?? '') ?? 'NON_DEFINI';

/**
 * Function that makes one text of the recap from a block of the bank's answer. `name` is the name of the
 * text, and usually that of the bank's field, too.
 */
type Line<Text = unknown> = (block: Block, name: string, symbol: string) => Text;

/**
 * Makes a line that formats one field. Without `source`, the field has the same name as the text.
 */
const line =
  <Value, Text>(word: (value: Value, symbol: string) => Text, source?: string): Line<Text | ''> =>
  (block, name, symbol) => {
    // `dateOuverture: date()` reads `block.dateOuverture`, while `taux: rate('tauxInteret')` reads
    // `block.tauxInteret`, so that 2.4 becomes '2,4 %'.
    const value = block[source ?? name] as Value | null | undefined;
    // `== null` covers null and undefined. A value of 0 is still formatted, which a plain truth
    // test would prevent.
    return value == null ? '' : word(value, symbol);
  };

const amount = (source?: string) => line(withSymbol, source);
const date = (source?: string) => line((value: DateValue) => formatDateFr(value), source);
const rate = (source?: string) => line((value: number) => formatTauxPercent(value), source);
/**
 * Unlike the formatted lines, this one leaves a missing field undefined instead of making it an
 * empty text.
 */
const asSent: Line<string | undefined> = (block, name) => block[name] as string | undefined;
/**
 * Keeps two cases apart: 'Aucun' if no ceiling is defined, and an empty text if there is one but
 * its amount is missing.
 */
const ceiling: Line<string> = ({ plafondDefini, montantPlafond }, _name, symbol) =>
  plafondDefini ? (montantPlafond == null ? '' : withSymbol(montantPlafond as number, symbol)) : 'Aucun';
/**
 * A missing block counts as no scheduled payment, so the formatter gets an object in either case.
 */
const payments: Line<ReturnType<typeof formatVersementProgramme>> = ({ versementDTO }, _name, symbol) =>
  formatVersementProgramme((versementDTO as VersementProgramme | null) ?? { versement: false }, symbol);
const state: Line<string> = ({ etat, dateSuspension }) => formatEtat(etat ?? '', dateSuspension);

/**
 * `Text` is inferred as the literal, such as 'TAUX_FIXE', and not as string. This lets code that
 * uses a recap tell the variants apart by `recapitulatifType`.
 */
const always =
  <Text extends string>(text: Text): Line<Text> =>
  () =>
    text;

const fixedRate = {
  recapitulatifType: always('TAUX_FIXE'),
  taux: rate('tauxInteret'),
  dateOuverture: date(),
  fiscalite: asSent,
  montantPlafond: ceiling,
  versementProgramme: payments,
};

/**
 * Here `taux` is made from the list of brackets in `tauxParTranche`, not from a single rate as in
 * the fixed table.
 */
const variableRate = {
  recapitulatifType: always('TAUX_VARIABLE'),
  taux: line(formatteTauxVariable, 'tauxParTranche'),
  dateTaux: date(),
  dateOuverture: date(),
  fiscalite: asSent,
  montantPlafond: ceiling,
  versementProgramme: payments,
};

const bankSavingsPlan = {
  recapitulatifType: always('TAUX_PEB'),
  fiscalite: asSent,
  dateOuverture: date(),
  dateEcheance: date(),
  compteAssocie: asSent,
  premierVersement: date(),
  prochainVersement: date(),
  dernierVersement: date(),
  versementInitial: amount(),
  versementMensuel: amount(),
  tauxNominalAnnuelBrut: rate(),
  tauxRendementActuarielAnnuelBrut: rate(),
  capitalVerse: amount(),
  interetEnCoursAcquisition: amount(),
  interetAcquisSortieAnticipee: amount(),
  capitalVersePremierJanvier: amount(),
  interetEnCoursAcquisitionPremierJanvier: amount(),
  capitalVerseHuitAnniversaire: amount(),
  interetBrutsVersesEcheance: amount(),
};

/**
 * Two lines depend on `versementLibre`. If it is true, `versementEcheance` is false and
 * `montantVersement` is empty, even if the bank sends an amount. Otherwise an amount of 45 gives
 * '45,00 €'.
 */
const housingSavingsPlan = {
  recapitulatifType: always('TAUX_PEL'),
  dateOuverture: date(),
  tauxAnnuelBrut: rate('tauxInteret'),
  dateEcheance: date(),
  fiscalite: asSent,
  periodiciteVersement: asSent,
  montantEpargneVerse: amount('epargneVerse'),
  interetAcquis: amount(),
  versementsEffectues: amount('versementEffectues'),
  versementEcheance: (({ versementLibre }) => !versementLibre) as Line<boolean>,
  dateDernierJourAnneeDerniere: date(),
  montantVersement: ((block, name, symbol) =>
    block.versementLibre ? '' : amount('versementProchaineEcheance')(block, name, symbol)) as Line<string>,
  montantPlafond: ceiling,
};

const creditReserve = {
  etatContrat: state,
  montantProchaineEcheance: amount(),
  taux: rate('tauxHorsAssurance'),
  periodicite: asSent,
  montantReserveMaximum: amount('montantMaximumReserve'),
  montantReserveUtilise: amount('reserveUtilisee'),
  comptePrelevement: asSent,
  dateSituation: date(),
};

const creditLine = {
  dateOuverture: date(),
  etatContrat: state,
  montantUtilise: amount(),
  montantDisponible: amount(),
  montantAutorise: amount(),
  taux: rate(),
  dateDernierReleve: date(),
};

const sharePlan = {
  dateOuverture: date(),
  dateEcheance: date(),
  totalVersement: amount(),
  dateTotalVersement: date(),
  montantPlafondDuCumulDesVersements: amount(),
  messagePeaEnPhaseDeDesinvestissement: asSent,
  dateDernierReleve: date(),
  soldeDernierReleve: amount('montantDernierReleve'),
};

/** Returns the characteristics of an account as texts, or null if the bank sends none for this product. */
export const toRecap = (
  { cartes, decouvert, memeDevise, devise, ...blocks }: CharacteristicsAnswer['donnees'],
  produit?: string,
  typePrestation?: string,
) => {
  const symbol = getCurrencySymbol(devise);
  // Checks the block first, so a missing one gives null instead of a recap full of empty texts.
  // The cards come from the top of the answer and are added unformatted.
  const word = <Lines extends Record<string, Line>>(lines: Lines, block: Block | null | undefined) =>
    block ? { ...wordLines(lines, block, symbol), cartes } : null;

  switch (typePrestation) {
    case 'COMPTE_EPARGNE':
    case 'EPARGNE_A_TERME':
      // The joined key requires both parts to fit. A PEL listed as 'COMPTE_EPARGNE' gives
      // 'COMPTE_EPARGNE TAUX_PEL', which matches no case and returns null.
      switch (`${typePrestation} ${getRecapitulatifType(produit)}` as const) {
        case 'COMPTE_EPARGNE TAUX_FIXE':
          return word(fixedRate, blocks.caracteristiquesLivretDTO);
        case 'COMPTE_EPARGNE TAUX_VARIABLE':
          return word(variableRate, blocks.caracteristiquesLivretDTO);
        case 'EPARGNE_A_TERME TAUX_PEB':
          return word(bankSavingsPlan, blocks.caracteristiquesLivretDTO);
        case 'EPARGNE_A_TERME TAUX_PEL':
          return word(housingSavingsPlan, blocks.caracteristiquesLivretDTO);
        default:
          return null;
      }
    // For loans and financial savings, the product itself is the key, because the table of
    // interest types lists savings products alone.
    case 'PRET':
      switch (produit) {
        case 'PROVISA':
          return word(creditReserve, blocks.caracteristiquesProvisa);
        case 'CREDIT_FIDEVA':
          return word(creditLine, blocks.caracteristiquesCreditFideva);
        default:
          return null;
      }
    case 'EPARGNE_FINANCIERE':
      switch (produit) {
        case 'PEA_ESPECES':
        case 'PEA_PME_ESPECES':
          return word(sharePlan, blocks.caracteristiquesPEAEspeces);
        case 'COUVERTURE_SRD':
          // The block serves merely as a sign that the bank knows the account; the text comes from
          // `decouvert`. It receives the currency code, where the default case below passes the
          // symbol.
          return blocks.caracteristiquesPEAEspeces
            ? { cartes, decouvert: formatDecouvert(decouvert, memeDevise, devise ?? '') }
            : null;
        default:
          return null;
      }
    // Other kinds of account, and a missing kind, never return null. They get the overdraft text
    // without cards.
    default:
      return { decouvert: formatDecouvert(decouvert, memeDevise, symbol) };
  }
};

/**
 * Passes each function its own key, which is how lines without a `source` find their field.
 */
const wordLines = <Lines extends Record<string, Line>>(lines: Lines, block: Block, symbol: string) =>
  Object.fromEntries(Object.entries(lines).map(([name, toText]) => [name, toText(block, name, symbol)])) as {
    /**
     * `Object.fromEntries` forgets which key has which type. The cast restores it from the table,
     * so it must keep matching what the functions return.
     */
    [Name in keyof Lines]: ReturnType<Lines[Name]>;
  };
