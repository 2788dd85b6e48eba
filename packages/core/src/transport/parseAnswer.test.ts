/*
 * Runs `parseAnswer` on raw JSON texts, one row for each rule, and compares the whole result.
 */
import { parseAnswer } from './parseAnswer';

// In the first row, `name` keeps its null, because only entries of lists are removed.
test.each([
  [
    'removes null entries from lists of records, at any depth',
    '[null, {"cards": [{}, null], "name": null}]',
    [{ cards: [{}], name: null }],
  ],
  ['returns an empty list if all its entries are null', '{"cards": [null]}', { cards: [] }],
  ['reads an answer that begins with a byte order mark', '\uFEFF{"cards": []}', { cards: [] }],
  ['keeps null entries in lists of texts', '{"codes": ["12", null, "7"]}', { codes: ['12', null, '7'] }],
])('%s', (_, text, expected) => {
  expect(parseAnswer(text)).toEqual(expected);
});
