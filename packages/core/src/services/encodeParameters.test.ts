/*
 * Checks the text that `encodeParameters` makes of a record, once with lists repeated and once
 * with lists joined by commas.
 */
import { encodeParameters } from './encodeParameters';

// Each row holds the record, the `repeat` form and the `comma` form. They differ only for a list
// with elements: `[2, 3]` gives `b=2&b=3` or `b=2%2C3`.
test.each([
  [{ a: 1, b: [2, 3], c: null, d: undefined }, 'a=1&b=2&b=3&c=', 'a=1&b=2%2C3&c='],
  [{ ids: [] }, '', ''],
  [
    { text: "l'été (100 %)" },
    'text=l%27%C3%A9t%C3%A9%20%28100%20%25%29',
    'text=l%27%C3%A9t%C3%A9%20%28100%20%25%29',
  ],
  [{ id: 'a+b/c=' }, 'id=a%2Bb%2Fc%3D', 'id=a%2Bb%2Fc%3D'],
  [
    { on: true, at: new Date(0) },
    'on=true&at=1970-01-01T00%3A00%3A00.000Z',
    'on=true&at=1970-01-01T00%3A00%3A00.000Z',
  ],
  [{ filter: { max: 5 } }, 'filter%5Bmax%5D=5', 'filter%5Bmax%5D=5'],
])('encodes %j', (parameters, query, form) => {
  expect(encodeParameters(parameters, 'repeat')).toBe(query);
  expect(encodeParameters(parameters, 'comma')).toBe(form);
});
