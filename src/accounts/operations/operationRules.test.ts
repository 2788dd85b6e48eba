/*
 * Checks the rules that lists and details apply to operations: icons and categories, the parts of
 * an id, confirmed ticks and the card behind a monthly debit. Most inputs pass through the real
 * mapping functions, so a change in the models can fail these tests too.
 */
import type { Carte } from '@/accounts/prestation';
import { findAggregateCard, isAccountHasCardLumerOrPindro } from './aggregateCard';
import { getCategoryId, getIconCategory, updateOperation } from './categories';
import { mapOperationDTOtoOperationModel, mapOperationFutureDTOtoOperationModel } from './models';
import {
  getOperationIcon,
  getOperationsPointedFromIds,
  getSplitedOpeInfos,
  isOperationCategorisee,
} from './operationRules';
import type { OperationCouranteDTO, OperationFutureDTO, SourceOperation } from './records';

/**
 * The default id ends with "CARD" and the default label with "4821". The card tests below rely on
 * both, so changing either breaks them.
 */
const booked = (more: object = {}) =>
  mapOperationDTOtoOperationModel({
    idOpe: '1/31012024/CARD',
    mnt: -10,
    libOpe: 'DEBIT',
    libOpeComplet: 'DEBIT MENSUEL CARTE X4821',
    listeOpeFilles: [],
    dateOpe: '2024-01-31',
    ...more,
  } as unknown as OperationCouranteDTO);

const future = mapOperationFutureDTOtoOperationModel({
  montant: { value: '1' },
} as unknown as OperationFutureDTO);

describe("a category's icon", () => {
  // An id has a meaning only together with its source: "100" gives 'operations/3000' for TALLYON
  // but 'operations/100' for GDB. GTC has no icon, while a missing source still gets
  // 'operations/3000'.
  it.each<[SourceOperation | undefined, string, string | undefined]>([
    ['TALLYON', '1', 'operations/telephonie'],
    ['TALLYON', '1002', 'operations/retrait_depots'],
    ['TALLYON', '144', 'operations/retrait_depots'],
    ['TALLYON', '100', 'operations/3000'],
    ['GDB', '100', 'operations/100'],
    ['GDB', '99', 'operations/1200'],
    ['GTC', '1', undefined],
    ['INCONNU', '1', 'operations/3000'],
    [undefined, '1', 'operations/3000'],
  ])('of source %s and id %s is %s', (source, id, icon) => {
    expect(getIconCategory(source, id)).toBe(icon);
  });

  it('appears only on operations with details', () => {
    const cat = { id: '1', lib: '' };
    expect(getOperationIcon(booked({ cat, categorisable: true }), 'TALLYON')).toBe('operations/telephonie');
    // Without `categorisable` and with an empty list of purchases, the operation has no details,
    // so its category alone brings no icon.
    expect(getOperationIcon(booked({ cat }), 'TALLYON')).toBeUndefined();
    expect(getOperationIcon(future, 'GTC')).toBeUndefined();
  });
});

// An empty id counts as no category, just like a missing category or operation: all lead to
// "10000".
it.each([
  ['its own', booked({ cat: { id: '12', lib: '' } }), '12'],
  ['none', booked({ cat: { id: '', lib: '' } }), '10000'],
  ['none for a future operation', future, '10000'],
  ['none without an operation', undefined, '10000'],
])('returns the category of an operation: %s', (_, operation, id) => {
  expect(getCategoryId(operation)).toBe(id);
});

it.each([
  [{ id: '12', lib: 'Logement' }, true],
  [{ id: '10000', lib: 'Non catégorisé' }, false],
  [null, false],
])('is categorised with the category %j: %s', (cat, expected) => {
  expect(isOperationCategorisee(booked({ cat }))).toBe(expected);
});

it('sets a new category without changing the old object', () => {
  // Kept in its own variable so that the last check can tell a replaced category from one changed
  // in place. The missing label becomes '', and the subcategory is reset as well.
  const cat = { id: '1', lib: 'Abonnements' };
  const record = { cat } as OperationCouranteDTO;
  updateOperation(record, { id: '2' });
  expect(record).toEqual({ cat: { id: '2', lib: '' }, ssCat: { id: '', lib: '' } });
  expect(cat.id).toBe('1');
});

// Only the first two slashes separate parts. In the second case the rest is split into "a", "b+"
// and "=", then joined again to "a/b+/=". Missing parts are null.
it.each([
  ['12/31012024/ID', { splittedIdOpe: '12', dateOperation: '31012024', prestationIdTechnique: 'ID' }],
  ['12/31012024/a/b+/=', { splittedIdOpe: '12', dateOperation: '31012024', prestationIdTechnique: 'a/b+/=' }],
  ['12', { splittedIdOpe: '12', dateOperation: null, prestationIdTechnique: null }],
  [undefined, { splittedIdOpe: null, dateOperation: null, prestationIdTechnique: null }],
])('splits the id %s', (id, parts) => {
  expect(getSplitedOpeInfos(id)).toEqual(parts);
});

it('keeps only the ticks that the bank confirmed', () => {
  // Numbers are compared whole: "1" is dropped although "12" was confirmed. The entry for "2"
  // stays with its value false, because a removed tick is a confirmed change too.
  const selection = new Map([
    ['1/31012024/A', true],
    ['2/31012024/A', false],
    ['12/31012024/A', true],
  ]);
  expect([...getOperationsPointedFromIds(selection, ['2', '12'])]).toEqual([
    ['2/31012024/A', false],
    ['12/31012024/A', true],
  ]);
});

describe("a card's monthly debit", () => {
  const card = { id: '10371', idTechnique: 'CARD', numeroCompteFormate: '4821' } as Carte;
  const debit = { cat: { id: '2000', lib: 'Agregat' }, listeOpeFilles: [{ dateOpe: '2024-01-02' }] };

  // Each failing case changes one condition: the card's id, its number, the purchases or the
  // category. The card is found only if all of them fit, and blanks after the number in the label
  // don't matter.
  it.each([
    ['its card', debit, card, card],
    ['no card with another id', debit, { ...card, idTechnique: 'OTHER' }, undefined],
    ['no card with another number', debit, { ...card, numeroCompteFormate: '1111' }, undefined],
    ['the card if blanks follow its number', { ...debit, libOpeComplet: 'CARTE X4821  ' }, card, card],
    ['no card without purchases', { ...debit, listeOpeFilles: [] }, card, undefined],
    ['no card in another category', { ...debit, cat: { id: '1', lib: '' } }, card, undefined],
  ])('shows %s', (_, operation, carte, expected) => {
    expect(findAggregateCard(booked(operation), [carte])).toBe(expected);
  });

  it('has an extra explanation for some cards', () => {
    expect(isAccountHasCardLumerOrPindro([card])).toBe(true);
    expect(isAccountHasCardLumerOrPindro([{ ...card, id: '10372' }])).toBe(false);
  });
});
