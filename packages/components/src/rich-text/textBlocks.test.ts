/*
 * Checks the blocks of text made from parsed HTML. The table compares the alignment and the text
 * of each block, and the last test also compares the marks of each run.
 */
import { parseHtml } from '@zq/core';
import { textBlocksOf } from './textBlocks';

// Loose text keeps the default alignment on the left, while `p` and `div` centre theirs and `li`
// returns to the left.
test.each([
  ['a text without tags', 'Solde &lt; 5&nbsp;€', [['left', 'Solde < 5\u00A0€']]],
  [
    'paragraphs with line breaks and indents',
    '<p>\n  Un  <b>virement</b>\n</p>\n<div>Deux</div>',
    [
      ['center', 'Un virement '],
      ['center', 'Deux'],
    ],
  ],
  [
    'loose text around a paragraph',
    'Avant<p>Dedans</p>après',
    [
      ['left', 'Avant'],
      ['center', 'Dedans'],
      ['left', 'après'],
    ],
  ],
  ['line breaks', 'Un<br/> deux', [['left', 'Un\ndeux']]],
  [
    'lists',
    '<ol><li>Un</li><li>Deux</li></ol><ul><li>Trois</li></ul>',
    [
      ['left', '1. Un'],
      ['left', '2. Deux'],
      ['left', '• Trois'],
    ],
  ],
  [
    'a page with scripts',
    '<html><head><title>T</title></head><body><script>alert(1)</script><p>Vu</p></body></html>',
    [['center', 'Vu']],
  ],
  ['a paragraph without text', '<p> </p>', []],
])('reads %s', (_, html, blocks) => {
  // Joins the runs, so that these cases don't depend on how a line is split into them.
  expect(
    textBlocksOf(parseHtml(html)).map(({ alignment, runs }) => [
      alignment,
      runs.map(({ text }) => text).join(''),
    ]),
  ).toEqual(blocks);
});

test('keeps the emphasis that comes from tags or from styles', () => {
  // The weight of 700 must become `isStrong` and the colour must come out in lower case, while the
  // font family is dropped.
  const html =
    '<p style="text-align: right">Payez <b>12 € <u>demain</u></b>, <span style="color: #E9041E; font-weight: 700; font-family: X">vite</span> ou <a href="https://bank.test">ici</a></p>';
  expect(textBlocksOf(parseHtml(html))).toEqual([
    {
      alignment: 'right',
      runs: [
        { text: 'Payez ' },
        { text: '12 € ', isStrong: true },
        { text: 'demain', isStrong: true, isUnderlined: true },
        { text: ', ' },
        { text: 'vite', isStrong: true, color: '#e9041e' },
        { text: ' ou ' },
        { text: 'ici', isUnderlined: true, link: 'https://bank.test' },
      ],
    },
  ]);
});
