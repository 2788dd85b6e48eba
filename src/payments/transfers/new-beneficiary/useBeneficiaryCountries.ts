import { useMemo } from 'react';
import type { Countries, PersonalsInfo } from '../services/beneficiaries';
import { addressValues, typeOfBeneficiary } from './tracking';

/** Returns the countries of the bank and of the address, and the analytics values that depend on them. */
export const useBeneficiaryCountries = (
  { countries }: Countries,
  { bankCountryCode, adressCountryCode, adressLine }: PersonalsInfo,
) =>
  useMemo(() => {
    const find = (sought?: string | null) => countries.find(({ code }) => code === sought);
    const bankCountry = find(bankCountryCode);
    const addressCountry = find(adressCountryCode);
    return {
      bankCountry,
      addressCountry,
      values: {
        ...typeOfBeneficiary(bankCountry?.isSepa),
        // In the SEPA zone, an address is only given for transfers in other currencies. Only that one counts.
        ...addressValues(!!bankCountry?.isSepa && !!adressLine, addressCountry),
      },
    };
  }, [countries, bankCountryCode, adressCountryCode, adressLine]);
