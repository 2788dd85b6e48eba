/*
 * Formats accounts and their cards for the list of accounts. `toPrestation` divides the balance
 * into a booked part and today's part, fills in defaults for terms that the account leaves out,
 * and calls `toCarte` for its cards. `toCarte` is also used by the characteristics, so a change to
 * it shows in both answers.
 */
import { sumOf } from '../operations/Operation';
import { toFrenchDay, type Day } from '../world/days';
import { opaqueId, type Account } from './Account';
import type { Card } from './Card';

/** Returns an account as it appears in the list of accounts. */
export const toPrestation = (account: Account, withAmounts: boolean, today: Day) => {
  const { terms, cards, balance } = account;
  // Stays 0 unless the terms set `hasBookedBalance`; otherwise this call creates the history if
  // nothing has needed it yet. With a balance of 100000 and -2500 booked today, `soldeActuel` is
  // 1025, `soldeEnCours` -25 and `soldeTotal` 1000, so the first two add up to the third.
  const inProgress = account.inProgress(today);
  return {
    id: account.id,
    idTechnique: account.technicalId,
    idTechniquePourMobile: account.mobileId,
    idTechniquePourMobileBase64: Buffer.from(account.mobileId).toString('base64'),
    typePrestation: terms.family,
    numeroCompteFormate: terms.number,
    labelToDisplay: terms.label,
    labelUtilisateursPrestation: terms.label,
    soldes: {
      soldeActuel: (balance - inProgress) / 100,
      soldeEnCours: inProgress / 100,
      avecSoldeEnCours: withAmounts,
      devise: 'EUR',
      montantOperationsCartes: 0,
      codeDecimalisation: 2,
      soldeTotal: balance / 100,
    },
    role: terms.joint ? 'COTITULAIRE' : 'TITULAIRE',
    numeroOrdre: 1,
    idprli: '',
    regroupementProduits: terms.productGroup ?? '',
    cartes: cards.map(toCarte),
    produit: terms.product,
    plafondDefini: terms.ceiling !== undefined,
    releveEnLigneEligible: true,
    montantPlafond: (terms.ceiling ?? 0) / 100,
    etatPrestation: terms.state ?? 'AFFICHE',
    dateSuspension: terms.suspendedSince ?? null,
    groupeRoleDTO: account.role,
    libelleOriginal: terms.label,
    affichageMontantOperationsCartes: false,
    codeFamille: '',
    rapprochement: terms.belongsToFormer ?? false,
    prefixe: null,
    montantIntradayBienRecupere: withAmounts || null,
    dateSolde: null,
    assuranceVie: terms.lifeInsurance ?? false,
    compteJoint: terms.joint ?? false,
    hasCDD: cards.some(({ deferred }) => deferred),
    ferme: terms.closed ?? false,
  };
};

/**
 * Whether `deferred` exists decides the form of the answer. Without it, `carteDebitDiffere` is
 * false, the next debit is 0 and the fields for the following month are absent, because spreading
 * undefined adds nothing. With it, entry 0 is the next debit and entry 1 the one after, so the
 * array must stay sorted by day. `idTechnique` must remain the `opaqueId` of the number exactly as
 * the card has it, blanks included: the route for a card's outstanding purchases finds the card by
 * that same hash.
 */
export const toCarte = ({ label, number, productGroup, state = 'AFFICHE', deferred }: Card) => ({
  numeroCompteFormate: number,
  id: number.replaceAll(' ', '').padStart(32, '0'),
  idTechnique: opaqueId(number),
  idTechniquePourMobile: opaqueId(`mobile ${number}`),
  labelToDisplay: label,
  regroupementProduits: productGroup,
  montantRestantADepenser: null,
  montantDepense: null,
  montantTotalPossibleADepenser: null,
  dateFinDepense: null,
  devise: 'EUR',
  etatCarte: state,
  carteDebitDiffere: deferred !== undefined,
  montantProchaineEcheance: sumOf(deferred?.[0]?.purchases ?? []) / 100,
  labelUtilisateursPrestation: '',
  // The bank sends this number already encoded for an address.
  numeroCarteTechnique: encodeURIComponent(opaqueId(`technical ${number}`)),
  ...(deferred && {
    montantProchaineEcheanceMoisSuivant: sumOf(deferred[1]?.purchases ?? []) / 100,
    dateProchaineEcheanceFormatee: toFrenchDay(deferred[0]?.day ?? ''),
    dateProchaineEcheanceMoisSuivantFormatee: toFrenchDay(deferred[1]?.day ?? ''),
  }),
});
