/*
 * Turns the checked data into titled rows for the two sections of the recap. Each section is a
 * fixed list, which sets the order, and a row without a value drops out.
 */
import { BeneficiaryWording, formatNumberAccount } from '../beneficiaries/wording';
import type { Country, PersonalsInfo } from '../services/beneficiaries';

export type RecapRow = { title: string; result: string };

/**
 * Empty parts go before joining, so no stray separator remains: no postal code and "Köln" give
 * "Köln". If no part is left, the result is an empty text, which makes withContent drop the row.
 */
const join = (separator: string, ...parts: (string | null | undefined)[]) =>
  parts.filter(Boolean).join(separator);

/** Leaves out the rows without a value. */
const withContent = (rows: [title: string, result?: string | null][]): RecapRow[] =>
  rows.flatMap(([title, result]) => (result ? [{ title, result }] : []));

export const personalRows = (info: PersonalsInfo, addressCountry?: Country): RecapRow[] =>
  withContent([
    [BeneficiaryWording.BENEFICIARY_NAME_LABEL, info.beneficiaryName],
    [BeneficiaryWording.LABEL_BENEFICIARY, info.beneficiaryWording],
    [BeneficiaryWording.ADDRESS_LABEL, join(' ', info.benefBuildingNumber, info.adressLine)],
    [
      join(', ', BeneficiaryWording.ZIP_CODE, BeneficiaryWording.CITY_LABEL),
      join(' ', info.benefPostalCode, info.city),
    ],
    [
      join(', ', BeneficiaryWording.COUNTRY_SUB_DIVISION, BeneficiaryWording.COUNTRY_ADDRESS_LABEL),
      join(', ', info.benefCountrySubDivision, addressCountry?.label),
    ],
  ]);

/**
 * An unknown country is treated like one outside the SEPA zone: the title then covers both an IBAN
 * and another account number.
 */
export const bankRows = (info: PersonalsInfo, bankCountry?: Country): RecapRow[] =>
  withContent([
    [
      bankCountry?.isSepa ? BeneficiaryWording.BENEFICIARY_IBAN : BeneficiaryWording.BENEFICIARY_IBAN_BBAN,
      formatNumberAccount(info.accountNumber),
    ],
    [BeneficiaryWording.COUNTRY_OF_BANK_BENEFICIARY, bankCountry?.label],
    [BeneficiaryWording.BENEFICIARY_BIC_LABEL, info.bic],
    [BeneficiaryWording.BANK_NAME_LABEL, info.bankLabel],
  ]);
