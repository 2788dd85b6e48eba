/*
 * Checks which message the schemas give for the text of a single field. `messageOf` validates an
 * object with just that field and picks its message out of the collected errors. The table pairs a
 * schema, a field and a text with the expected message, or with undefined if the text is valid.
 */
import {
  validateBankData,
  validatePersonalsInfo,
  validatePersonalsInfoWithIsoAddressFields,
  validatePersonalsInfoWithIsoAddressFieldsOptionals,
} from './schemas';
import { InputTextValidationMessage as Message } from './wording';

type Schema = { validateSync: (values: Record<string, string | undefined>) => void };

/** Returns the message that a form shows below a field with that text. */
const messageOf = (schema: Schema, field: string, text: string): string | undefined => {
  try {
    // An empty text is passed as undefined, so the cases with '' test a field without a value.
    schema.validateSync({ [field]: text || undefined });
    return undefined;
  } catch (error) {
    const { inner } = error as { inner: { path: string; message: string }[] };
    // Required fields that aren't in the object fail as well, so the errors have to be narrowed
    // down to the tested field.
    return inner.find(({ path }) => path === field)?.message;
  }
};

const strict = validatePersonalsInfoWithIsoAddressFields;
const lenient = validatePersonalsInfoWithIsoAddressFieldsOptionals;

// Several cases sit on a limit. Eight groups of "XXXX " and "XX" make 42 characters but only 34
// without spaces, so that IBAN passes, while 35 in a row fail. "é" breaks two IBAN rules and gets
// the message of the first, the length.
test.each<[Schema, string, string, string | undefined]>([
  [validateBankData, 'iban', '', Message.NUMBER_ACCOUNT_LENGTH],
  [validateBankData, 'iban', 'é', Message.NUMBER_ACCOUNT_LENGTH],
  [validateBankData, 'iban', 'éé', Message.ALPHANUMERIC_CHARACTERS_ALLOWED_NUMBER_ACCOUNT],
  [validateBankData, 'iban', 'X'.repeat(35), Message.NUMBER_MAX_ACCOUNT_LENGTH],
  [validateBankData, 'iban', 'XXXX '.repeat(8).concat('XX'), undefined],
  [validateBankData, 'bic', '', undefined],
  [validateBankData, 'bic', 'BQLUFR22X', Message.BIC_LENGTH],
  [validateBankData, 'bic', 'BQLUFR22XXX', undefined],
  [validatePersonalsInfo, 'name', '', Message.FIELD_MANDATORY],
  [validatePersonalsInfo, 'name', 'Li', Message.NAME_LENGTH],
  [validatePersonalsInfo, 'name', 'Léa', Message.ALPHANUMERIC_CHARACTERS_ALLOWED],
  [validatePersonalsInfo, 'name', "O'Hara D’Arc ´t", undefined],
  [validatePersonalsInfo, 'address', '', undefined],
  [strict, 'city', '-', Message.FIELD_MANDATORY],
  [strict, 'address', 'a-b-c', Message.MOST_FOUR_SIGNIFICANT_CHARACTERS_ALLOWED],
  [strict, 'address', 'a-b-c-d', undefined],
  [strict, 'address', '', Message.FIELD_MANDATORY],
  [strict, 'country', '', Message.FIELD_MANDATORY],
  [strict, 'zipCode', '', undefined],
  [lenient, 'address', 'abc', Message.ADDRESS_LENGTH_ISO],
  [lenient, 'address', '', undefined],
  [lenient, 'city', '-', Message.FIELD_MANDATORY],
])('shows the message that belongs to the text of a field: case %#', (schema, field, text, message) => {
  expect(messageOf(schema, field, text)).toBe(message);
});
