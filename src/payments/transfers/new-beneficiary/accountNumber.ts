import { withoutBlanks } from '@zq/core';
import type { Country } from '../services/beneficiaries';

/** "FR + 25 caractères" */
export const ibanHelper = (code: string, lengthIban: number | null | undefined, isSepa: boolean): string =>
  isSepa && lengthIban ? `${code} + ${lengthIban - 2} caractères` : '';

/** A short number that the bank would refuse is no right one yet. */
export const isAccountNumberWhole = (number: string, country?: Country): boolean =>
  !country?.isSepa || withoutBlanks(number).length >= (country.lengthIban ?? 0);

/** What an account number looks like; nothing when the bank does not tell. */
export const numberAccountPlaceHolderHelper = (country?: Country): string | undefined => {
  if (!country?.isSepa) {
    return 'X'.repeat(27);
  }
  return country.prefixIban?.padEnd(country.lengthIban ?? 0, 'X');
};
