/*
 * Checks the change of unit at 100 kilograms and the rounding.
 */
import { weightOf } from './CarboScore';

test.each([
  [45.678, '45,68 Kg'],
  [99.5, '99,5 Kg'],
  [100, '0,1 t'],
  [250, '0,25 t'],
])('%s kilograms read %s', (kilograms, weight) => {
  expect(weightOf(kilograms)).toBe(weight);
});
