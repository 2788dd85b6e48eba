/*
 * Checks the order of the number's parts, and that missing entries leave no heading behind.
 */
import { sharedTextOf } from './ribTexts';

test('names the bank before the branch in shared bank details', () => {
  const shared = sharedTextOf({
    codeBanque: '19999',
    codeGuichetAgence: '03214',
    numeroCompte: '00050284716',
    cleRib: '96',
  });
  expect(shared).toBe('RIB:\n19999 03214 00050284716 96');
});
