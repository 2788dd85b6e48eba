/*
 * Checks that `amountOf` applies the decimals, so that -1050 with 2 becomes -10.5, and tells 0
 * from a missing value.
 */
import { amountOf } from './montant';

test('returns null instead of 0 for an amount without a value', () => {
  const amounts = [{ valeur: -1050, posDecimale: 2 }, { valeur: 0, posDecimale: 2 }, { devise: 'EUR' }, null];
  expect(amounts.map((montant) => amountOf(montant as never))).toEqual([-10.5, 0, null, null]);
});
