/*
 * Checks the rules of the package that need no screen or server, one table for each: which codes
 * are valid, which error a reason makes, and how a phone number is shown.
 */
import { isCsaCodeValid } from './code';
import { generateError } from './errors';
import { formatPhoneNumber } from './formatPhoneNumber';

test.each([
  ['AB12CD', true],
  ['abcdef', true],
  ['12345a', true],
  ['123456', false],
  ['AB12C', false],
  ['AB12CDE', false],
  ['AB 2CD', false],
  ['AB12CÉ', false],
  ['', false],
  [undefined, false],
])('%p is a valid code: %p', (code, isValid) => expect(isCsaCodeValid(code)).toBe(isValid));

// The last row is a reason that no class lists, so it must give the technical error and still keep
// its own text.
test.each([
  ['4031', 'CsaIncorrectError', false],
  ['4032', 'CsaBloqueError', true],
  ['csa_bloque', 'CsaBloqueError', true],
  ['4033', 'CsaBlocageGlobalError', false],
  ['seuil_global_csa', 'CsaBlocageGlobalError', false],
  ['4034', 'CsaPerimeError', true],
  ['4037', 'CsaPerimeError', true],
  ['4035', 'TsNonActiveError', false],
  ['4036', 'TsNonDeclareError', false],
  ['err_tech', 'CsaTechnicalError', true],
  ['ts_non_active', 'CsaTechnicalError', true],
])('the reason %s makes a %s, which requires a new code: %p', (raison, name, mustReset) => {
  const error = generateError(raison);
  expect(error).toMatchObject({ name, raison, message: raison });
  expect(error.mustResetCsaSteps()).toBe(mustReset);
});

// The plus sign is not part of a pair, so +33612345678 is split as 33 61 23 45 67, and the final 8
// stays attached.
test.each([
  ['0612345678', '06 12 34 56 78'],
  ['+33612345678', '+33 61 23 45 678'],
  ['06 ** ** ** 42', '06 ** ** ** 42'],
  ['', ''],
  [undefined, ''],
])('shows the phone %p as %p', (phone, shown) => expect(formatPhoneNumber(phone)).toBe(shown));
