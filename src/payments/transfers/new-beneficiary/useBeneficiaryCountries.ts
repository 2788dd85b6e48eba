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
        // Reports an address only in the SEPA zone. Customers give it there to send other currencies. Outside
        // the zone, every beneficiary needs one.
        ...addressValues(!!bankCountry?.isSepa && !!adressLine, addressCountry),
      },
    };
  }, [countries, bankCountryCode, adressCountryCode, adressLine]);
