import type { AccountsListAnswer, Prestation, PrestationType, SyntheseProduit } from './prestation';
import { ProductType } from './productType';

type Groups = readonly SyntheseProduit[] | null | undefined;

export const selectSyntheseParGroupeProduit = (answer: AccountsListAnswer): SyntheseProduit[] =>
  answer.donnees.syntheseParGroupeProduit;

export const selectIsPrivateBank = (answer: AccountsListAnswer): boolean => answer.donnees.banquePrivee;

/**
 * Returns a function that selects the accounts of a family. Loans without a detail page are replaced by one
 * entry for each kind.
 */
export const selectSyntheseProduit =
  (famille: PrestationType) =>
  (groups: Groups, isPrivateBank = false): SyntheseProduit =>
    buildSynthese(groups, famille, (label) => ({ id: label, ...genericLoan(label) }), isPrivateBank);

/** Returns the three families of savings accounts, in the order in which they are shown. */
export const selectSyntheseEpargne = (groups: Groups): SyntheseProduit[] =>
  (['COMPTE_EPARGNE', 'EPARGNE_A_TERME', 'EPARGNE_FINANCIERE'] as const).map((famille) =>
    copyGroup(groups, famille),
  );

/**
 * Returns a function that finds an account by any of its ids or by the id of one of its cards. Within a
 * family, only `idTechnique` counts.
 */
export const selectAccount =
  (id: string | undefined) =>
  (groups: Groups, famille?: PrestationType): Prestation | undefined =>
    famille
      ? selectSyntheseProduit(famille)(groups).prestations.find((account) => isNamed(account.idTechnique, id))
      : findAccount(
          groups,
          ({ idTechnique, idTechniquePourMobile, cartes }) =>
            isNamed(idTechnique, id) ||
            isNamed(idTechniquePourMobile, id) ||
            !!cartes?.some((carte) => isNamed(carte.idTechnique, id)),
        );

export const selectAccountByTechnicalIdForMobile =
  (id: string | undefined) =>
  (groups: Groups, famille?: PrestationType): Prestation | undefined =>
    findAccount(famille ? [selectSyntheseProduit(famille)(groups)] : groups, (account) =>
      isNamed(account.idTechniquePourMobile, id),
    );

/** Returns a copy of a family, so that callers can change it without changing the answer. */
export const buildSynthese = (
  groups: Groups,
  famille: PrestationType,
  toLoan: (label: string) => Prestation,
  isPrivateBank = false,
): SyntheseProduit => {
  const synthese = copyGroup(groups, famille);
  synthese.prestations = synthese.prestations.filter(isListed);
  if (synthese.avecCreditImmo) {
    synthese.prestations.push(toLoan('Crédits immobiliers'));
  }
  if (synthese.avecCreditConso) {
    synthese.prestations.push(toLoan(isPrivateBank ? 'Crédits de trésorerie' : 'Crédits à la consommation'));
  }
  return synthese;
};

const copyGroup = (groups: Groups, famille: PrestationType): SyntheseProduit => {
  const group = groups?.find(({ groupeProduit }) => groupeProduit === famille);
  return group ? copy(group) : emptySynthese();
};

export const genericLoan = (label: string): Prestation => ({
  labelToDisplay: label,
  groupeRoleDTO: 'TITULAIRE',
  typePrestation: 'PRET',
  etatPrestation: 'AFFICHE',
});

const LOANS_WITH_A_DETAIL: readonly unknown[] = [
  ProductType.COMPTE_FLUVIA,
  ProductType.PROVISA,
  ProductType.AVANCE_PATRIMOINE,
  ProductType.CREDIT_FIDEVA,
];

const isListed = ({ typePrestation, produit }: Prestation) =>
  typePrestation !== 'PRET' || LOANS_WITH_A_DETAIL.includes(produit);

const emptySynthese = (): SyntheseProduit => ({
  groupeProduit: 'none',
  listeSyntheseParRole: [],
  avecMontant: false,
  hasGroupeTitulaire: false,
  prestations: [],
  soldesParGroupeProduit: { solde: null, devise: null, groupeProduit: null, calculPossible: false },
});

/** True if both ids are the same. Without an id, no account matches, even if it has none either. */
const isNamed = (own: string | null | undefined, id: string | undefined) => !!id && own === id;

const findAccount = (groups: Groups, matches: (account: Prestation) => boolean): Prestation | undefined => {
  for (const { prestations } of groups ?? []) {
    const account = prestations.find(matches);
    if (account) {
      return account;
    }
  }
  return undefined;
};

/** Copies a value by way of JSON. Nothing gets lost, because the answer came as JSON. */
const copy = <A>(value: A): A => JSON.parse(JSON.stringify(value)) as A;
