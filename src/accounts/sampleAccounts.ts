/*
 * Builds a complete answer with four families of accounts, using small helpers that fill in the
 * fields the screens expect. `avecMontant` is passed on to each family and its role list, but the
 * balances stay in the answer either way. The loan family shows both ways of listing a loan:
 * "Réserve" is a `PROVISA`, which `selectSyntheseProduit` keeps, and `avecCreditImmo` makes it add
 * "Crédits immobiliers".
 */
import type { AccountsListAnswer, Carte, Prestation, PrestationType, SyntheseProduit } from './prestation';

/** Returns the accounts of an invented customer, for work on the screens without a bank. */
export const sampleAccounts = (avecMontant: boolean): AccountsListAnswer => ({
  commun: { statut: 'OK', raison: '', action: '', origine: 'cbo' },
  donnees: {
    syntheseParGroupeProduit: [
      group(avecMontant, 'COMPTE_A_VUE', [
        account(1, 'COMPTE_A_VUE', 'Compte bancaire', 'COMPTE_A_VUE', 1234.5, [
          card(1, false),
          card(2, true),
        ]),
        account(2, 'COMPTE_A_VUE', 'Compte joint', 'COMPTE_A_VUE', -12, []),
      ]),
      group(avecMontant, 'COMPTE_EPARGNE', [
        { ...account(3, 'COMPTE_EPARGNE', 'Livret A', 'LIVRETA', 5737.5), ...ceiling(22950) },
        { ...account(4, 'COMPTE_EPARGNE', 'Livret développement', 'LDD', 1200), ...ceiling(12000) },
      ]),
      group(avecMontant, 'EPARGNE_FINANCIERE', [
        account(5, 'EPARGNE_FINANCIERE', 'Compte titres', 'COMPTE_TITRES', 18250.75),
      ]),
      {
        ...group(avecMontant, 'PRET', [account(6, 'PRET', 'Réserve', 'PROVISA', 3000)]),
        avecCreditImmo: true,
        avecCreditConso: false,
      },
    ],
    banquePrivee: false,
  },
  caract: { chiffrement: false, id_cle: '' },
});

/**
 * Adds the balances in hundredths, which limits the rounding errors of decimal fractions: 1234.5
 * and -12 become 123450 - 1200 = 122250, so `solde` is 1222.5. A missing balance counts as 0. The
 * role list and the family hold the same array, so a change in place would show in both.
 */
const group = (
  avecMontant: boolean,
  groupeProduit: PrestationType,
  prestations: Prestation[],
): SyntheseProduit => ({
  groupeProduit,
  listeSyntheseParRole: [{ groupeRole: 'TITULAIRE', prestations, avecMontant }],
  avecMontant,
  hasGroupeTitulaire: true,
  soldesParGroupeProduit: {
    solde: prestations.reduce((sum, { soldes }) => sum + 100 * (soldes?.soldeTotal ?? 0), 0) / 100,
    devise: 'EUR',
    groupeProduit,
    calculPossible: true,
  },
  prestations,
});

/**
 * Derives the ids from `rank`, so each account needs a rank of its own. Rank 1 gives "compte1",
 * filled up with "A" to 28 characters. A rank of two digits would make the formatted number
 * longer.
 */
const account = (
  rank: number,
  typePrestation: PrestationType,
  labelToDisplay: string,
  produit: string,
  solde: number,
  cartes: Carte[] = [],
): Prestation => ({
  id: String(rank).padStart(32, '0'),
  idTechnique: `compte${rank}`.padEnd(28, 'A'),
  idTechniquePourMobile: `mobile${rank}`.padEnd(28, 'A'),
  idTechniquePourMobileBase64: `mobile64${rank}`.padEnd(40, 'A'),
  typePrestation,
  numeroCompteFormate: `00123 0000456789${rank}`,
  labelToDisplay,
  libelleOriginal: labelToDisplay,
  soldes: { soldeActuel: solde, soldeTotal: solde, devise: 'EUR' },
  regroupementProduits: '',
  cartes,
  produit,
  plafondDefini: false,
  montantPlafond: 0,
  etatPrestation: 'AFFICHE',
  dateSuspension: null,
  groupeRoleDTO: 'TITULAIRE',
  rapprochement: false,
  assuranceVie: false,
});

/**
 * Has to be spread after the account, to replace its `plafondDefini: false` and its limit of 0.
 */
const ceiling = (montantPlafond: number) => ({ plafondDefini: true, montantPlafond });

/**
 * The 9 before the rank keeps the `id` of card 1 apart from that of account 1.
 */
const card = (rank: number, carteDebitDiffere: boolean): Carte => ({
  id: `9${rank}`.padStart(32, '0'),
  idTechnique: `carte${rank}`.padEnd(28, 'A'),
  numeroCompteFormate: `4970 00** **** 000${rank}`,
  labelToDisplay: 'Carte Visa',
  regroupementProduits: 'CARTE_CBV',
  devise: 'EUR',
  etatCarte: 'AFFICHE',
  carteDebitDiffere,
  montantProchaineEcheance: carteDebitDiffere ? -245.9 : 0,
  numeroCarteTechnique: null,
});
