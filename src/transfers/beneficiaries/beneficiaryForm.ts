/*
 * Carries a beneficiary between the service's field names and the form's. `toFormValues` fills the
 * form from a loaded detail, and `toChange` turns the form back into a `BeneficiaryChange`. The
 * bank's name, the IBAN and the BIC only travel towards the form; the change names its account by
 * the `codeAccount` passed beside it. `nameChangedFields` compares two states of the form for
 * analytics.
 */
import type { FieldKind } from '@zq/components';
import { changeToTypingApostrophe } from '../rules/textFields';
import type { BeneficiaryChange, BeneficiaryDetail } from '../services/beneficiaries';

export type BeneficiaryForm = {
  name: string;
  benefWording: string;
  trackNumber?: string;
  address: string;
  zipCode?: string;
  city: string;
  countrySubDivision?: string;
  country: string;
  bankName: string;
  iban: string;
  bic: string;
};

/**
 * The `Record` type makes a forgotten field a compile error. The three bank fields start disabled
 * because `toChange` does not send them.
 */
export const initialStatus: Record<keyof BeneficiaryForm, FieldKind> = {
  name: 'valid',
  benefWording: 'valid',
  trackNumber: 'valid',
  address: 'valid',
  zipCode: 'valid',
  city: 'valid',
  countrySubDivision: 'valid',
  country: 'valid',
  bankName: 'disabled',
  iban: 'disabled',
  bic: 'disabled',
};

/** What the bank does not have and the customer leaves alone stays absent. */
export const toFormValues = (of: BeneficiaryDetail): BeneficiaryForm => ({
  name: of.nameOfBeneficiary ?? '',
  benefWording: of.label ?? '',
  trackNumber: of.benefBuildingNumber ?? undefined,
  address: of.addressOfBeneficiary ?? '',
  zipCode: of.benefPostalCode ?? undefined,
  city: of.cityOfBeneficiary ?? '',
  countrySubDivision: of.benefCountrySubDivision ?? undefined,
  country: of.countryOfBeneficiary ?? '',
  bankName: of.nomBanque ?? '',
  iban: of.codeAccount,
  bic: of.bic ?? '',
});

/**
 * Only the address, the name and the wording have their apostrophes converted. An optional field
 * that the form lacks stays undefined here.
 */
export const toChange = (codeAccount: string, form: BeneficiaryForm): BeneficiaryChange => ({
  an200_idAccount: codeAccount,
  an200_addressOfBeneficiary: changeToTypingApostrophe(form.address),
  an200_cityOfBeneficiary: form.city,
  an200_countryOfBeneficiary: form.country,
  an200_nameOfBeneficiary: changeToTypingApostrophe(form.name),
  an200_label: changeToTypingApostrophe(form.benefWording),
  cl200_buildingNumber: form.trackNumber,
  cl200_countrySubDivision: form.countrySubDivision,
  cl200_postalCode: form.zipCode,
});

/**
 * The order of these keys is the order of the labels: a new city and a new address give
 * "adresse|ville", whichever was typed first. A field without an entry, such as `country`, is not
 * reported.
 */
const trackedNames = {
  address: 'adresse',
  trackNumber: 'numero-adresse',
  city: 'ville',
  countrySubDivision: 'province',
  zipCode: 'code-postal',
  benefWording: 'libelle',
  name: 'nom-beneficiaire',
} satisfies Partial<Record<keyof BeneficiaryForm, string>>;

/** The names under which the analytics service knows what has changed. */
export const nameChangedFields = (former: BeneficiaryForm, current: BeneficiaryForm): string =>
  (Object.keys(trackedNames) as (keyof typeof trackedNames)[])
    .filter((field) => (former[field] ?? '') !== (current[field] ?? ''))
    .map((field) => trackedNames[field])
    .join('|');
