import type { AccountsListAnswer, Prestation, PrestationType, SyntheseProduit } from './prestation';
import { ProductType } from './productType';

type Groups = readonly SyntheseProduit[] | null | undefined;

export const selectSyntheseParGroupeProduit = (answer: AccountsListAnswer): SyntheseProduit[] =>
  answer.donnees.syntheseParGroupeProduit;

export const selectIsPrivateBank = (answer: AccountsListAnswer): boolean => answer.donnees.banquePrivee;

/** A family's prestations, the customer's other loans summed up in one entry for each kind. */
export const selectSyntheseProduit =
  (famille: PrestationType) =>
  (groups: Groups, isPrivateBank = false): SyntheseProduit =>
    buildSynthese(groups, famille, (label) => ({ id: label, ...genericLoan(label) }), isPrivateBank);

/** Savings books, term savings and financial savings, in this order, with all that they hold. */
export const selectSyntheseEpargne = (groups: Groups): SyntheseProduit[] =>
  (['COMPTE_EPARGNE', 'EPARGNE_A_TERME', 'EPARGNE_FINANCIERE'] as const).map((famille) =>
    copyGroup(groups, famille),
  );

/** The account that an id names, by itself or through one of its cards. */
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

/** Gives a new synthesis, so that its callers may change it without touching the answer. */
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

/** An absent id names nothing, also where an account has none. */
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

/** The answer came as JSON, so that its text is all of it. */
const copy = <A>(value: A): A => JSON.parse(JSON.stringify(value)) as A;
