/*
 * Turns a beneficiary's details into two titled sections, personal information first and bank data
 * second. Missing values become empty texts instead of dropping their entry, and both address
 * layouts yield three entries, so the personal section has five in either case. The display label
 * takes precedence over the plain label, even if the display label is only an empty text.
 */
import { isOutsideSepa } from '../rules/isOutsideSepa';
import type { BeneficiaryDetail } from '../services/beneficiaries';
import { BeneficiaryWording as Wording, formatNumberAccount } from './wording';

type Entry = [title: string, value: string];

/** Returns the sections of a beneficiary's details. */
export const describeBeneficiary = (of: BeneficiaryDetail): { title: string; entries: Entry[] }[] => [
  {
    title: Wording.PERSONAL_INFO_TITLE,
    entries: [
      [Wording.BENEFICIARY_NAME_LABEL, of.nameOfBeneficiary ?? ''],
      [Wording.LABEL_BENEFICIARY, of.labelToDisplay || of.label || ''],
      ...describeAddress(of),
    ],
  },
  {
    title: Wording.DATA_BANK_TITLE,
    entries: [
      [
        isOutsideSepa(of.accountFormat) ? Wording.BENEFICIARY_IBAN_BBAN : Wording.BENEFICIARY_IBAN,
        formatNumberAccount(of.codeAccount),
      ],
      [Wording.COUNTRY_OF_BANK_BENEFICIARY, of.nomPays ?? ''],
      [Wording.BANK_NAME_LABEL, of.nomBanque ?? ''],
    ],
  },
];

/**
 * Returns the entries for the address. Older addresses have no number and no postal code of their own, so
 * they get other titles.
 */
const describeAddress = (of: BeneficiaryDetail): Entry[] => {
  // One filled part of these three is enough for the newer titles; null and empty texts count as
  // missing. With only the postal code "59000" and the city "Lille", the second entry reads "59000
  // Lille".
  const { benefBuildingNumber, benefPostalCode, benefCountrySubDivision } = of;
  const { addressOfBeneficiary, cityOfBeneficiary, countryLabelOfBeneficiary } = of;
  return benefBuildingNumber || benefPostalCode || benefCountrySubDivision
    ? [
        [Wording.ADDRESS_LABEL, join(' ', benefBuildingNumber, addressOfBeneficiary)],
        [join(', ', Wording.ZIP_CODE, Wording.CITY_LABEL), join(' ', benefPostalCode, cityOfBeneficiary)],
        [
          join(', ', Wording.COUNTRY_SUB_DIVISION, Wording.COUNTRY_ADDRESS_LABEL),
          join(', ', benefCountrySubDivision, countryLabelOfBeneficiary),
        ],
      ]
    : [
        [Wording.ADDRESS_LABEL_LEGACY, addressOfBeneficiary ?? ''],
        [Wording.CITY_LABEL, cityOfBeneficiary ?? ''],
        [Wording.COUNTRY_ADDRESS_LABEL, countryLabelOfBeneficiary ?? ''],
      ];
};

/**
 * Drops null and empty parts before joining, so no separator is left over: a missing subdivision
 * and "France" give "France", and two missing parts give an empty text.
 */
const join = (separator: string, ...parts: (string | null)[]) => parts.filter(Boolean).join(separator);
