/*
 * Checks searches, decoded text and regenerated source on a small page and on a fragment.
 */
import { parseHtml } from './parseHtml';

const CONTEXT = `<html><head><style>p{}</style></head><body><style>b{}</style>
  <div id="VALIDE"><p>Payer <b>12,50&nbsp;&euro;</b> à L'Épi &amp; Co</p></div>
  <div id="MARKER">APPEL</div></body></html>`;

test('finds elements by id and by tag, with their text and their source', () => {
  const page = parseHtml(CONTEXT);
  // `&nbsp;` becomes U+00A0, which isn't equal to a plain space.
  expect(page.findById('VALIDE')?.text).toBe("Payer 12,50\u00A0€ à L'Épi & Co");
  expect(page.findById('MARKER')?.outerHtml).toBe('<div id="MARKER">APPEL</div>');
  // The head has a style too, `p{}`. Getting `b{}` proves that a nested search stays inside its
  // element.
  expect(page.findByTag('body')?.findByTag('style')?.text).toBe('b{}');
  expect(page.findById('SIGNALE')).toBeUndefined();
});

test('keeps accented letters in the source of an element', () => {
  expect(parseHtml('<p>Épargne &lt; 5</p>').findByTag('p')?.outerHtml).toBe('<p>Épargne &lt; 5</p>');
});
