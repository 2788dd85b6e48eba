/*
 * Checks the form rules together with `readAmount`, by running each schema on a single field.
 * `refusal` turns the error that a schema throws into a plain message, or undefined if the text
 * passes. The tables can therefore list accepted and refused texts side by side.
 */
import { validateAmount, validateMessage, validateSearchEPI, readAmount } from './validators';

type Schema = { validateSync: (values: Record<string, string | undefined>) => void };

/** Returns the error that the form shows under the field. */
const refusal = (schema: Schema, field: string, text: string) => {
  try {
    // Empty text goes in as undefined, so the empty rows also cover the validators' default
    // values.
    schema.validateSync({ [field]: text || undefined });
    return undefined;
  } catch (error) {
    return (error as Error).message;
  }
};

test.each([
  ['12,5', 12.5],
  ['12 ,5', 12.5],
  ['12.5', 12.5],
  ['1 2', 12],
  ['12,', 12],
  ['12,100', 12.1],
  // Copied from a page or a document
  ['\u200e234,56\u00a0', 234.56],
  ['500', 500],
  ['', 'Montant obligatoire.'],
  ['1,2.3', 'Montant incorrect.'],
  [',5', 'Montant incorrect.'],
  ['douze', 'Montant incorrect.'],
  ['-5', 'Montant incorrect.'],
  ['12,345', 'Le montant est limité à 2 chiffres après la virgule.'],
  ['0,50', 'Le montant doit être supérieur ou égal à 1 €.'],
  ['0', 'Le montant doit être supérieur ou égal à 1 €.'],
  ['500,01', 'Le montant doit être inférieur ou égal à 500 €.'],
])('reads the amount "%s" as: %s', (text, outcome) => {
  // A refusal wins over the number. "12,100" passes because it is read as 12.1, which has one
  // decimal, while "12,345" keeps three and is refused.
  expect(refusal(validateAmount(500), 'amount', text) ?? readAmount(text)).toBe(outcome);
});

// Limits count what a reader sees as one character. The first reaction has three such characters
// although it consists of many code points, and the second has four.
test.each([
  ['reaction', '👩‍👩‍👧👍🏽🇫🇷', true],
  ['reaction', '❤️👍🏽🇫🇷🎉', false],
  ['motif', 'é'.repeat(250), true],
  ['motif', 'e\u0301'.repeat(251), false],
])('accepts the %s "%s": %s', (field, text, isAccepted) => {
  expect(refusal(validateMessage(), field, text) === undefined).toBe(isAccepted);
});

test.each([
  ['', true],
  [' +33 6 12 34 56 78 ', true],
  ['lou@exemple.fr', true],
  // An iPhone puts invisible characters around a number that is copied from its contacts.
  ['\u202d+33 6 12 34 56 78\u202c', true],
  ['06.12.34.56.78', false],
  ['lou@exemple', false],
  ['lou', false],
])('accepts "%s" for a search in Wero: %s', (text, isAccepted) => {
  expect(refusal(validateSearchEPI(), 'search', text) === undefined).toBe(isAccepted);
});
