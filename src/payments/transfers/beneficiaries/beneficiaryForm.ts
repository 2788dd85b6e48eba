import { changeToTypingApostrophe } from '../rules/textFields';
import type { BeneficiaryChange, BeneficiaryDetail } from '../services/beneficiaries';

/** Fields of a beneficiary that the customer can change. */
export type BeneficiaryForm = ReturnType<typeof toFormValues>;

export const toFormValues = (of: BeneficiaryDetail) => ({
  name: of.nameOfBeneficiary ?? '',
  benefWording: of.label ?? '',
  trackNumber: of.benefBuildingNumber ?? '',
  address: of.addressOfBeneficiary ?? '',
  zipCode: of.benefPostalCode ?? '',
  city: of.cityOfBeneficiary ?? '',
  countrySubDivision: of.benefCountrySubDivision ?? '',
  country: of.countryOfBeneficiary ?? '',
});

export const toChange = (of: BeneficiaryDetail, form: BeneficiaryForm): BeneficiaryChange => ({
  an200_idAccount: of.codeAccount,
  an200_addressOfBeneficiary: changeToTypingApostrophe(form.address),
  an200_cityOfBeneficiary: form.city,
  an200_countryOfBeneficiary: form.country,
  an200_nameOfBeneficiary: changeToTypingApostrophe(form.name),
  an200_label: changeToTypingApostrophe(form.benefWording),
  cl200_buildingNumber: unlessAbsent(of.benefBuildingNumber, form.trackNumber),
  cl200_countrySubDivision: unlessAbsent(of.benefCountrySubDivision, form.countrySubDivision),
  cl200_postalCode: unlessAbsent(of.benefPostalCode, form.zipCode),
});

/** Returns undefined if the bank has no value and the customer gives none. The field is then not sent. */
const unlessAbsent = (former: string | null | undefined, text: string) =>
  former == null && !text ? undefined : text;

const trackedNames = {
  address: 'adresse',
  trackNumber: 'numero-adresse',
  city: 'ville',
  countrySubDivision: 'province',
  zipCode: 'code-postal',
  benefWording: 'libelle',
  name: 'nom-beneficiaire',
} satisfies Partial<Record<keyof BeneficiaryForm, string>>;

/** Returns the changed fields by their names in analytics, such as "adresse|ville". */
export const nameChangedFields = (of: BeneficiaryDetail, form: BeneficiaryForm): string => {
  const former = toFormValues(of);
  return (Object.keys(trackedNames) as (keyof typeof trackedNames)[])
    .filter((field) => former[field] !== form[field])
    .map((field) => trackedNames[field])
    .join('|');
};
