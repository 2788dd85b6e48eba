/*
 * Builds the schemas that validate the bank data and the personal details of a beneficiary. A rule
 * pairs a pattern or a test with its message, and the first broken rule decides which message
 * appears, so the order of the rules matters. A message as second argument of `fieldRules` makes
 * the field required; without it, an empty field passes.
 */
import { formSchema } from '@zq/components';
import { fieldRules, type Rule } from '@/payments/common/fieldRules';
import { InputTextValidationMessage as Message } from './wording';

/** Counts the digits and the letters without accents. */
const countSignificant = (text: string) => text.replaceAll(/[^A-Za-z0-9]/g, '').length;

const allowedCharacters: Rule = [/^[A-Za-z0-9 /\-?:().,'+´’]*$/, Message.ALPHANUMERIC_CHARACTERS_ALLOWED];
/**
 * A city such as "-" has only allowed characters but no letter or digit, so it is treated like an
 * empty one.
 */
const significantCity: Rule = [(text) => countSignificant(text) > 0, Message.FIELD_MANDATORY];
const significantStreet: Rule = [
  (text) => countSignificant(text) >= 4,
  Message.MOST_FOUR_SIGNIFICANT_CHARACTERS_ALLOWED,
];

const optional = fieldRules([allowedCharacters]);

const identityFields = {
  name: fieldRules([[/^.{3,}$/s, Message.NAME_LENGTH], allowedCharacters], Message.FIELD_MANDATORY),
  benefWording: optional,
};

export const noRequiredAdressFields = {
  zipCode: optional,
  countrySubDivision: optional,
  trackNumber: optional,
};

export const validateBankData = formSchema({
  iban: fieldRules(
    [
      [/^.{2,}$/s, Message.NUMBER_ACCOUNT_LENGTH],
      [(text) => text.replaceAll(/\s/g, '').length <= 34, Message.NUMBER_MAX_ACCOUNT_LENGTH],
      [/^[A-Za-z0-9\s]*$/, Message.ALPHANUMERIC_CHARACTERS_ALLOWED_NUMBER_ACCOUNT],
    ],
    Message.NUMBER_ACCOUNT_LENGTH,
  ),
  bic: fieldRules([[/^([A-Za-z0-9]{8}|[A-Za-z0-9]{11})$/, Message.BIC_LENGTH]]),
});

export const validatePersonalsInfo = formSchema(identityFields);

export const validatePersonalsInfoWithIsoAddressFields = formSchema({
  ...identityFields,
  ...noRequiredAdressFields,
  city: fieldRules([allowedCharacters, significantCity], Message.FIELD_MANDATORY),
  address: fieldRules([allowedCharacters, significantStreet], Message.FIELD_MANDATORY),
  country: fieldRules([], Message.FIELD_MANDATORY),
});

/**
 * An address may stay empty here, but a filled one must meet each rule. "abc" fails on its length,
 * while "a-b-c" is long enough and fails because only three characters are significant.
 */
export const validatePersonalsInfoWithIsoAddressFieldsOptionals = formSchema({
  ...identityFields,
  ...noRequiredAdressFields,
  city: fieldRules([allowedCharacters, significantCity]),
  address: fieldRules([[/^.{4,}$/s, Message.ADDRESS_LENGTH_ISO], allowedCharacters, significantStreet]),
});
