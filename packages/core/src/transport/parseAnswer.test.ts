import { parseAnswer } from './parseAnswer';

test.each([
  [
    'leaves out absent records, also within records',
    '[null, {"cards": [{}, null], "name": null}]',
    [{ cards: [{}], name: null }],
  ],
  ['leaves a list empty that holds only absent entries', '{"cards": [null]}', { cards: [] }],
  ['keeps the place of each text and number', '{"codes": ["12", null, "7"]}', { codes: ['12', null, '7'] }],
])('%s', (_, text, expected) => {
  expect(parseAnswer(text)).toEqual(expected);
});
