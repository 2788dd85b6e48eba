/*
 * Checks the name and icon found for a bank code. Numbers and text give the same bank, a leading
 * space is ignored, and an unknown code falls back to the default icon.
 */
import { getBankIcon, getBankName } from './banks';

test.each([
  [30004, 'BNP', 'banks/bnp'],
  ['30004', 'BNP', 'banks/bnp'],
  ['hellobank', 'Hello Bank', 'banks/hello-bank'],
  [' 30002', 'LCL', 'banks/lcl'],
  ['lcl', 'Banque inconnue', 'banks/default'],
  ['Bankia', 'Bankia', 'banks/default'],
  ['N26', 'N26', 'banks/n26'],
  ['Quazco', 'Zorvan', 'banks/zorvan'],
  ['', 'Banque inconnue', 'banks/default'],
  [undefined, 'Banque inconnue', 'banks/default'],
])('the code %p is the bank %s', (code, name, icon) => {
  expect([getBankName(code), getBankIcon(code)]).toEqual([name, icon]);
});
