/*
 * Checks how blocks of the bank's answer turn into the texts of a recap. The first table pairs a
 * kind of account and a product with the texts expected for them, the second lists combinations
 * that have no recap. The formatting functions are the real ones, so the expected texts also pin
 * down their French notation.
 */
import { toRecap } from './recap';
import type { CharacteristicsAnswer } from './records';

/**
 * Base values for several savings cases, which spread them and add what they test. 2.4 must come
 * out as '2,4 %' and 22_950 as '22 950,00 €'.
 */
const livret = {
  dateOuverture: '2019-03-12',
  fiscalite: 'Exonéré',
  plafondDefini: true,
  montantPlafond: 22_950,
  tauxInteret: 2.4,
};
/**
 * The same block serves two products: one formats its amount, the other merely needs the block to
 * be present.
 */
const peaEspeces = { montantDernierReleve: -12.5 };

// The two PEL cases differ in `versementLibre` alone: false gives an amount of '45,00 €', true
// gives an empty text although the bank sent 45. In the 'COUVERTURE_SRD' case, the text ends with
// the code 'USD' instead of a symbol.
test.each<[string, string, CharacteristicsAnswer['donnees'], object]>([
  [
    'COMPTE_EPARGNE',
    'LIVRETA',
    {
      caracteristiquesLivretDTO: {
        ...livret,
        versementDTO: { versement: true, periodicite: 'mensuel', montant: 150, joursVersement: [5, 20] },
      },
    },
    {
      recapitulatifType: 'TAUX_FIXE',
      taux: '2,4 %',
      dateOuverture: '12/03/2019',
      fiscalite: 'Exonéré',
      montantPlafond: '22 950,00 €',
      versementProgramme: {
        hasVersement: true,
        periode: 'Versement mensuel tous les 5 de chaque mois',
        montant: '150,00 €',
      },
      cartes: [],
    },
  ],
  [
    'COMPTE_EPARGNE',
    'TERRAVO',
    {
      caracteristiquesLivretDTO: {
        plafondDefini: false,
        tauxParTranche: [
          { montantInferieureTranche: 0, montantSuperieurTranche: 9999999999999.99, tauxTranche: 1 },
        ],
      },
    },
    {
      recapitulatifType: 'TAUX_VARIABLE',
      montantPlafond: 'Aucun',
      taux: [expect.objectContaining({ phraseMontant: 'Au delà de 0,00 €', phraseTaux: '1 %' })],
      versementProgramme: { hasVersement: false },
    },
  ],
  [
    'EPARGNE_A_TERME',
    'PLAN_EPARGNE_BANCAIRE',
    {
      caracteristiquesLivretDTO: { versementInitial: 1000, tauxNominalAnnuelBrut: 2, compteAssocie: '0417' },
    },
    { versementInitial: '1 000,00 €', tauxNominalAnnuelBrut: '2 %', compteAssocie: '0417', dateEcheance: '' },
  ],
  [
    'EPARGNE_A_TERME',
    'PEL',
    { caracteristiquesLivretDTO: { ...livret, versementLibre: false, versementProchaineEcheance: 45 } },
    { tauxAnnuelBrut: '2,4 %', versementEcheance: true, montantVersement: '45,00 €' },
  ],
  [
    'EPARGNE_A_TERME',
    'PEL',
    { caracteristiquesLivretDTO: { ...livret, versementLibre: true, versementProchaineEcheance: 45 } },
    { versementEcheance: false, montantVersement: '' },
  ],
  [
    'PRET',
    'PROVISA',
    { caracteristiquesProvisa: { etat: 'SUSPENDU', dateSuspension: '2026-02-01', reserveUtilisee: 300 } },
    { etatContrat: 'Suspendu depuis le 01/02/2026', montantReserveUtilise: '300,00 €' },
  ],
  [
    'PRET',
    'CREDIT_FIDEVA',
    { caracteristiquesCreditFideva: { etat: 'actif', taux: 6.25 } },
    { etatContrat: 'Actif', taux: '6,25 %' },
  ],
  [
    'EPARGNE_FINANCIERE',
    'PEA_ESPECES',
    { caracteristiquesPEAEspeces: peaEspeces },
    { soldeDernierReleve: '- 12,50 €' },
  ],
  [
    'EPARGNE_FINANCIERE',
    'COUVERTURE_SRD',
    {
      devise: 'USD',
      memeDevise: false,
      decouvert: { authorise: true, decouvert: 100 },
      caracteristiquesPEAEspeces: peaEspeces,
    },
    { cartes: [], decouvert: '100,00 USD' },
  ],
  ['COMPTE_A_VUE', 'COMPTE_BANCAIRE', {}, { decouvert: 'Montant indisponible' }],
])('describes %s %s', (typePrestation, produit, donnees, expected) => {
  // `donnees` is spread last, so a case can override the euro defaults.
  const recap = toRecap({ devise: 'EUR', memeDevise: true, cartes: [], ...donnees }, produit, typePrestation);
  // French number formats contain no-break spaces, which `\s` matches too. Replacing them lets the
  // table use ordinary spaces. The trip through JSON also drops undefined properties.
  const plain = JSON.parse(JSON.stringify(recap).replaceAll(/\s/g, ' ')) as typeof recap;
  // Compares just the properties that a case names, but nested plain objects such as
  // `versementProgramme` have to match as a whole.
  expect(plain).toEqual(expect.objectContaining(expected));
});

// These cases cover a product that belongs to another kind of account, a block that the answer
// lacks, and a product without a recap.
test.each<[string, string, CharacteristicsAnswer['donnees']]>([
  ['COMPTE_EPARGNE', 'PEL', { caracteristiquesLivretDTO: livret }],
  ['EPARGNE_A_TERME', 'LIVRETA', { caracteristiquesLivretDTO: livret }],
  ['COMPTE_EPARGNE', 'LIVRETA', {}],
  ['EPARGNE_FINANCIERE', 'COUVERTURE_SRD', {}],
  ['PRET', 'COMPTE_FLUVIA', { caracteristiquesProvisa: {} }],
])('returns null for %s %s with %j', (typePrestation, produit, donnees) => {
  // No defaults are added here, so an empty answer reaches the function as it is.
  expect(toRecap(donnees, produit, typePrestation)).toBeNull();
});
