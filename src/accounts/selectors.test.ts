/*
 * Runs the selectors on small invented families and compares the labels of the accounts they
 * return. The first table covers which loans are listed and which entries are added for the
 * others. The second sends each id through both lookup selectors, with or without a family,
 * because they differ in the ids they accept.
 */
import type { Prestation, PrestationType, SyntheseProduit } from './prestation';
import { selectAccount, selectAccountByTechnicalIdForMobile, selectSyntheseProduit } from './selectors';

/**
 * `rest` comes last, so it can replace the defaults. An account has no id unless the test gives it
 * one.
 */
const account = (labelToDisplay: string, rest: Partial<Prestation> = {}): Prestation => ({
  labelToDisplay,
  typePrestation: 'COMPTE_A_VUE',
  etatPrestation: 'AFFICHE',
  ...rest,
});

/**
 * Uses the product code as the label, so the expected labels tell which products were kept.
 */
const loan = (produit: string) => account(produit, { typePrestation: 'PRET', produit });

const group = (
  groupeProduit: PrestationType,
  prestations: Prestation[],
  rest: Partial<SyntheseProduit> = {},
) => ({ groupeProduit, prestations, ...rest }) as SyntheseProduit;

const labelsOf = ({ prestations }: SyntheseProduit) =>
  prestations.map(({ labelToDisplay }) => labelToDisplay);

describe('selectSyntheseProduit', () => {
  // `PEL` isn't among the loans with a detail page, so it is the one that has to disappear.
  const loans = [loan('COMPTE_FLUVIA'), loan('PEL'), loan('CREDIT_FIDEVA')];

  // Columns: the name of the test, the families, whether it is the private bank, and the expected
  // labels in order.
  test.each<[string, SyntheseProduit[] | null, boolean | undefined, string[]]>([
    ['returns nothing without a list', null, undefined, []],
    [
      'returns nothing for a family that is not in the list',
      [group('COMPTE_A_VUE', [account('Compte')])],
      undefined,
      [],
    ],
    [
      'returns only loans with a detail page',
      [group('PRET', loans)],
      undefined,
      ['COMPTE_FLUVIA', 'CREDIT_FIDEVA'],
    ],
    [
      'adds one entry for each kind of other loans',
      [group('PRET', loans, { avecCreditConso: true, avecCreditImmo: true })],
      false,
      ['COMPTE_FLUVIA', 'CREDIT_FIDEVA', 'Crédits immobiliers', 'Crédits à la consommation'],
    ],
    [
      'uses other words for consumer loans at the private bank',
      [group('PRET', [], { avecCreditConso: true })],
      true,
      ['Crédits de trésorerie'],
    ],
  ])('%s', (_, groups, isPrivateBank, labels) => {
    const select = selectSyntheseProduit('PRET');
    expect(labelsOf(select(groups, isPrivateBank))).toEqual(labels);
    // The result is the same again, so the first call didn't add its entries to the answer.
    expect(labelsOf(select(groups, isPrivateBank))).toEqual(labels);
  });
});

describe('looking for an account', () => {
  // "Sans id" comes first, so a search without an id would find it if two missing ids counted as
  // equal. "c" is the mobile id of "Livret" and the own id of "Prêt"; the earlier family wins.
  const groups = [
    group('COMPTE_A_VUE', [
      account('Sans id'),
      account('Courant', { idTechnique: 'a+/=', cartes: [{ idTechnique: 'carte' }] as never }),
    ]),
    group('COMPTE_EPARGNE', [account('Livret', { idTechnique: 'b', idTechniquePourMobile: 'c' })]),
    group('PRET', [account('Prêt', { idTechnique: 'c', typePrestation: 'PRET' })]),
  ];

  // After the family come the label expected from `selectAccount` and the one expected from the
  // mobile selector. A label left out is undefined, so that selector must find nothing: "b" finds
  // "Livret" by its own id, but not as a mobile id.
  test.each<[string, string | undefined, PrestationType | undefined, ...(string | undefined)[]]>([
    ['finds it by its own id', 'a+/=', undefined, 'Courant'],
    ['finds it by the id of one of its cards', 'carte', undefined, 'Courant'],
    [
      'finds the first one by a mobile id that is also the id of a later one',
      'c',
      undefined,
      'Livret',
      'Livret',
    ],
    [
      'finds it by a mobile id within its family, but only with the selector for mobile ids',
      'c',
      'COMPTE_EPARGNE',
      undefined,
      'Livret',
    ],
    ['finds it by its own id within its family', 'b', 'COMPTE_EPARGNE', 'Livret'],
    ['finds nothing by the id of another family', 'b', 'COMPTE_A_VUE'],
    ['finds nothing without an id', undefined, undefined],
    ['finds nothing by an unknown id', 'z', undefined],
  ])('%s', (_, id, famille, ...[byAnyId, byMobileId]) => {
    expect(selectAccount(id)(groups, famille)?.labelToDisplay).toBe(byAnyId);
    expect(selectAccountByTechnicalIdForMobile(id)(groups, famille)?.labelToDisplay).toBe(byMobileId);
  });
});
