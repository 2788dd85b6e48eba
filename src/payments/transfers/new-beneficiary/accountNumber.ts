import { withoutBlanks } from '@zq/core';
import type { Country } from '../services/beneficiaries';

/** Returns the format of an IBAN, such as "FR + 25 caractères". Empty if the country has no fixed format. */
export const ibanHelper = (code: string, lengthIban: number | null | undefined, isSepa: boolean): string =>
  isSepa && lengthIban ? `${code} + ${lengthIban - 2} caractères` : '';

/** True if an IBAN is long enough for its country. Outside the SEPA zone, any number counts as complete. */
export const isAccountNumberWhole = (number: string, country?: Country): boolean =>
  !country?.isSepa || withoutBlanks(number).length >= (country.lengthIban ?? 0);

/**
 * Returns a pattern for the account number, such as "FRXX…". Undefined if the bank doesn't give the prefix.
 */
export const numberAccountPlaceHolderHelper = (country?: Country): string | undefined => {
  if (!country?.isSepa) {
    return 'X'.repeat(27);
  }
  return country.prefixIban?.padEnd(country.lengthIban ?? 0, 'X');
};
