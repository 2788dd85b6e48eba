import type { Account, Family, Role } from './Account';
import { opaqueId } from './Account';
import { lastDigits, type Card } from './Card';
import { toFrenchDay } from '../world/days';
import { sumOf } from '../operations/Operation';

const euros = (cents: number) => cents / 100;

/** An account as the account list shows it. */
export const toPrestation = (account: Account, withAmounts: boolean) => {
  const { terms } = account;
  const role = terms.role ?? 'TITULAIRE';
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
      soldeActuel: euros(account.balance),
      soldeEnCours: 0,
      avecSoldeEnCours: withAmounts,
      devise: 'EUR',
      montantOperationsCartes: 0,
      codeDecimalisation: 2,
      soldeTotal: euros(account.balance),
    },
    role: terms.joint ? 'COTITULAIRE' : 'TITULAIRE',
    numeroOrdre: 1,
    idprli: '',
    regroupementProduits: terms.productGroup ?? '',
    cartes: account.cards.map(toCarte),
    produit: terms.product,
    plafondDefini: terms.ceiling !== undefined,
    releveEnLigneEligible: true,
    montantPlafond: euros(terms.ceiling ?? 0),
    etatPrestation: terms.state ?? 'AFFICHE',
    dateSuspension: terms.suspendedSince ?? null,
    groupeRoleDTO: role,
    libelleOriginal: terms.label,
    affichageMontantOperationsCartes: false,
    codeFamille: '',
    rapprochement: false,
    prefixe: null,
    montantIntradayBienRecupere: withAmounts ? true : null,
    dateSolde: null,
    assuranceVie: terms.lifeInsurance ?? false,
    compteJoint: terms.joint ?? false,
    hasCDD: account.cards.some(({ deferred }) => deferred),
    ferme: terms.closed ?? false,
  };
};

export const toCarte = (card: Card) => ({
  numeroCompteFormate: card.number,
  id: card.number.replaceAll(' ', '').padStart(32, '0'),
  idTechnique: opaqueId(card.number),
  idTechniquePourMobile: opaqueId(`mobile ${card.number}`),
  labelToDisplay: card.label,
  regroupementProduits: card.productGroup,
  montantRestantADepenser: null,
  montantDepense: null,
  montantTotalPossibleADepenser: null,
  dateFinDepense: null,
  devise: 'EUR',
  etatCarte: card.state ?? 'AFFICHE',
  carteDebitDiffere: card.deferred !== undefined,
  montantProchaineEcheance: euros(card.deferred?.next ?? 0),
  labelUtilisateursPrestation: '',
  numeroCarteTechnique: opaqueId(`card ${lastDigits(card)}`),
  ...(card.deferred && {
    montantProchaineEcheanceMoisSuivant: euros(card.deferred.following),
    dateProchaineEcheanceFormatee: toFrenchDay(card.deferred.nextDay),
    dateProchaineEcheanceMoisSuivantFormatee: toFrenchDay(card.deferred.followingDay),
  }),
});

/** All accounts of one family, whole and split by the customer's role. */
export const toSynthese = (
  family: Family,
  accounts: Account[],
  withAmounts: boolean,
  credits: { mortgage: boolean; consumerCredit: boolean },
) => {
  const roles = [...new Set(accounts.map(({ terms }) => terms.role ?? 'TITULAIRE'))];
  const inRole = (role: Role) => accounts.filter(({ terms }) => (terms.role ?? 'TITULAIRE') === role);
  const total = (some: Account[]) => ({
    solde: withAmounts ? euros(sumOf(some.map(({ balance }) => ({ amount: balance })))) : null,
    devise: 'EUR',
    calculPossible: withAmounts,
  });
  return {
    groupeProduit: family,
    listeSyntheseParRole: roles.map((role) => ({
      prestations: inRole(role).map((account) => toPrestation(account, withAmounts)),
      groupeRole: role,
      avecMontant: withAmounts,
      soldesParGroupeRole: { ...total(inRole(role)), groupeRole: role },
    })),
    avecMontant: withAmounts,
    hasGroupeTitulaire: roles.includes('TITULAIRE'),
    ...(family === 'PRET' && { avecCreditConso: credits.consumerCredit, avecCreditImmo: credits.mortgage }),
    soldesParGroupeProduit: { ...total(accounts), groupeProduit: family },
    prestations: roles.flatMap((role) => inRole(role).map((account) => toPrestation(account, withAmounts))),
  };
};
