import { parseHtml } from './parseHtml';

const CONTEXT = `<html><head><style>p{}</style></head><body><style>b{}</style>
  <div id="VALIDE"><p>Payer <b>12,50&nbsp;&euro;</b> à L'Épi &amp; Co</p></div>
  <div id="MARKER">APPEL</div></body></html>`;

test('elements are found by id and by tag, with their text and as they were written', () => {
  const page = parseHtml(CONTEXT);
  expect(page.findById('VALIDE')?.text).toBe("Payer 12,50\u00A0€ à L'Épi & Co");
  expect(page.findById('MARKER')?.outerHtml).toBe('<div id="MARKER">APPEL</div>');
  expect(page.findByTag('body')?.findByTag('style')?.text).toBe('b{}');
  expect(page.findById('SIGNALE')).toBeUndefined();
});

test('an accent is written out as the letter that it is', () => {
  expect(parseHtml('<p>Épargne &lt; 5</p>').findByTag('p')?.outerHtml).toBe('<p>Épargne &lt; 5</p>');
});
