/*
 * Checks the rules behind the form as plain functions, without rendering: which messages the
 * thresholds give, how typed text becomes numbers, and how balances become a ratio. Most cases are
 * table rows, so a new edge case usually needs one more row.
 */
import { computRatioGauge, mappedSoldeByPrestationId } from './gaugeRatio';
import { readWhole, toNumber, validationSchema } from './thresholds';

/**
 * Returns the messages in the order min, max, with undefined for a field that has no error.
 */
const findMessages = (min: string, max: string): (string | undefined)[] => {
  try {
    // The form also passes an empty text as undefined.
    validationSchema.validateSync({ min: min || undefined, max: max || undefined });
    return [undefined, undefined];
  } catch (error) {
    // The error lists its parts in `inner`, and `path` names the field.
    const { inner } = error as { inner: { path: string; message: string }[] };
    return ['min', 'max'].map((field) => inner.find(({ path }) => path === field)?.message);
  }
};

const CHANGE = 'Veuillez modifier le montant des bornes';
const BETWEEN = 'La borne Min doit être comprise entre -99 999€ et 99 999€';

// An unusable Min also affects Max: "abc" becomes `NaN`, and 500 > `NaN` is false, hence `CHANGE`.
// "1e3" is refused although `Number` would read it as 1000.
test.each([
  ['0', '1000', undefined, undefined],
  ['-99999', '-5', undefined, undefined],
  ['0', '1 000', undefined, undefined],
  ['0', '99\u202F999', undefined, undefined],
  ['', '', 'Veuillez saisir la borne Min', 'Veuillez saisir la borne Max'],
  ['', '500', 'Veuillez saisir la borne Min', CHANGE],
  ['abc', '500', 'Min doit être un nombre', CHANGE],
  ['0', '1e3', undefined, 'Max doit être un nombre'],
  ['12.5', '500', 'Min doit être un nombre entier', undefined],
  ['0', '12.5', undefined, 'Max doit être un nombre entier'],
  ['100', '100', undefined, CHANGE],
  ['-100000', '5', BETWEEN, undefined],
  ['100000', '5', BETWEEN, CHANGE],
  ['0', '100000', undefined, 'Le montant maximum autorisé est 99 999€'],
])('thresholds "%s" and "%s" show these errors: %s, %s', (min, max, ...messages) =>
  expect(findMessages(min, max)).toEqual(messages),
);

// `toEqual` treats `NaN` as equal to itself, so the empty text can be compared here.
test('reads the typed thresholds for the preview and for the bank', () => {
  expect(['1 000', '-5', '12.5', ''].map(readWhole)).toEqual([1000, -5, 12, Number.NaN]);
  expect(['1 000', '-5', '+7'].map(toNumber)).toEqual([1000, -5, 7]);
});

// For 0 between -500 and 500 the sum is 500 / 1000 = 0.5. Equal or reversed thresholds give 0,
// which also avoids a division by zero.
test.each([
  [250, 0, 1000, 0.25],
  [0, -500, 500, 0.5],
  [-50, 0, 1000, 0],
  [1500, 0, 1000, 1],
  [1000, 1000, 1000, 0],
  [2000, 1000, 0, 0],
  [undefined, 0, 1000, 0],
  [250, 0, Number.NaN, 0],
])('a balance of %s between %s and %s fills %s of the gauge', (balance, low, high, ratio) =>
  expect(computRatioGauge(balance, low, high)).toBe(ratio),
);

// "a" occurs twice and the later balance wins.
test('returns the balance of each account that has one', () => {
  const account = (idTechniquePourMobile: string, soldes?: object | null) => ({
    idTechniquePourMobile,
    soldes,
  });
  const groups = [
    { prestations: [account('a', { soldeTotal: 12.5 }), account('b', { soldeTotal: null }), account('c')] },
    {},
    { prestations: [account('a', { soldeTotal: -3 }), account('d', null)] },
  ];
  expect(mappedSoldeByPrestationId(groups as never)).toEqual({ a: -3, b: 0 });
});
