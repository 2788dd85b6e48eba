import type { Prestation, PrestationType, SyntheseProduit } from './prestation';
import { selectAccount, selectAccountByTechnicalIdForMobile, selectSyntheseProduit } from './selectors';

const account = (labelToDisplay: string, rest: Partial<Prestation> = {}): Prestation => ({
  labelToDisplay,
  typePrestation: 'COMPTE_A_VUE',
  etatPrestation: 'AFFICHE',
  ...rest,
});

const loan = (produit: string) => account(produit, { typePrestation: 'PRET', produit });

const group = (
  groupeProduit: PrestationType,
  prestations: Prestation[],
  rest: Partial<SyntheseProduit> = {},
) => ({ groupeProduit, prestations, ...rest }) as SyntheseProduit;

const labelsOf = ({ prestations }: SyntheseProduit) =>
  prestations.map(({ labelToDisplay }) => labelToDisplay);

describe('the synthesis of a family', () => {
  const loans = [loan('COMPTE_FLUVIA'), loan('PEL'), loan('CREDIT_FIDEVA')];

  test.each<[string, SyntheseProduit[] | null, boolean | undefined, string[]]>([
    ['no list', null, undefined, []],
    ['another family only', [group('COMPTE_A_VUE', [account('Compte')])], undefined, []],
    ['loans without a detail', [group('PRET', loans)], undefined, ['COMPTE_FLUVIA', 'CREDIT_FIDEVA']],
    [
      'loans that the list sums up',
      [group('PRET', loans, { avecCreditConso: true, avecCreditImmo: true })],
      false,
      ['COMPTE_FLUVIA', 'CREDIT_FIDEVA', 'Crédits immobiliers', 'Crédits à la consommation'],
    ],
    [
      "the private bank's name for the same",
      [group('PRET', [], { avecCreditConso: true })],
      true,
      ['Crédits de trésorerie'],
    ],
  ])('%s', (_, groups, isPrivateBank, labels) => {
    const select = selectSyntheseProduit('PRET');
    expect(labelsOf(select(groups, isPrivateBank))).toEqual(labels);
    // What it adds must not end up in the answer that it was given.
    expect(labelsOf(select(groups, isPrivateBank))).toEqual(labels);
  });
});

describe('the account that an id names', () => {
  const groups = [
    group('COMPTE_A_VUE', [
      account('Sans id'),
      account('Courant', { idTechnique: 'a+/=', cartes: [{ idTechnique: 'carte' }] as never }),
    ]),
    group('COMPTE_EPARGNE', [account('Livret', { idTechnique: 'b', idTechniquePourMobile: 'c' })]),
    group('PRET', [account('Prêt', { idTechnique: 'c', typePrestation: 'PRET' })]),
  ];

  test.each<[string, string | undefined, PrestationType | undefined, ...(string | undefined)[]]>([
    ['its own id', 'a+/=', undefined, 'Courant'],
    ['the id of one of its cards', 'carte', undefined, 'Courant'],
    ['a mobile id, before the same id further down', 'c', undefined, 'Livret', 'Livret'],
    ['a mobile id within the family', 'c', 'COMPTE_EPARGNE', undefined, 'Livret'],
    ['its own id within the family', 'b', 'COMPTE_EPARGNE', 'Livret'],
    ['an id of another family', 'b', 'COMPTE_A_VUE'],
    ['no id', undefined, undefined],
    ['an unknown id', 'z', undefined],
  ])('%s', (_, id, famille, ...[byAnyId, byMobileId]) => {
    expect(selectAccount(id)(groups, famille)?.labelToDisplay).toBe(byAnyId);
    expect(selectAccountByTechnicalIdForMobile(id)(groups, famille)?.labelToDisplay).toBe(byMobileId);
  });
});
