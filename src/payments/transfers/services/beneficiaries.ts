import {
  UnansweredError,
  WITH_DATA,
  requireFields,
  serviceBuilder,
  toTechnicalError,
  type ServerAnswer,
} from '@zq/core';
import { check, get, post } from '@/payments/common/endpoints';
import { vuPriHandleError, vuPriHandleSignedError } from '@/payments/common/errors';
import type { SignedParams } from '@/security/signature/signing';

const MANAGEMENT = '/icd/vupri/data/gestion-beneficiaires';

/** A country to whose banks the customer may send money. */
export type Country = {
  /** Two letters. */
  code: string;
  label: string;
  isSepa: boolean;
  lengthIban?: number | null;
  /** How its account numbers begin. */
  prefixIban?: string | null;
  /** Its banks are only found by their BIC. */
  bicMandatory: boolean;
};

export type Countries = {
  countries: Country[];
  /** Nobody compares the payee's name for now. */
  vopDisabled: boolean;
};

export const CountriesVupriService = serviceBuilder.build<void, ServerAnswer<Countries>>(
  { ...get(`${MANAGEMENT}/get-countries-authsec.json`), lists: { donnees: { countries: [] } } },
  vuPriHandleError,
);

/** Where an account number leads. */
export type BankData = {
  sepa: boolean;
  /** Under which the bank remembers the account. */
  refSiCheckDetailBank: string;
  /** Whether the customer may send other currencies than the euro there. */
  eligibleVi: boolean;
  bankCountryCode: string;
};

/** Somebody whom the bank is ready to add, as it repeats them; what was not given is empty or absent. */
export type PersonalsInfo = {
  /** Under which they are signed and saved. */
  refSiCheckPersonalData: string;
  beneficiaryName: string;
  beneficiaryWording?: string | null;
  accountNumber: string;
  bic?: string | null;
  bankLabel?: string | null;
  bankCountryCode: string;
  benefBuildingNumber?: string | null;
  adressLine?: string | null;
  benefPostalCode?: string | null;
  city?: string | null;
  benefCountrySubDivision?: string | null;
  adressCountryCode?: string | null;
};

export type BankDataAnswer = ServerAnswer<BankData>;
export type PersonalsInfoAnswer = ServerAnswer<PersonalsInfo>;

export const checkBankDataService = serviceBuilder.build<
  { cl200_accountNumber: string; cl200_bic: string },
  BankDataAnswer
>({ ...check(`${MANAGEMENT}/check-bank-detail-authsec.json`), ...WITH_DATA }, vuPriHandleError);

export const checkPersonalsInfoService = serviceBuilder.build<
  {
    cl200_beneficiaryName: string;
    cl200_refSiCheckDetailBank: string;
    cl200_adressCountryCode?: string;
    cl500_adressLine: string;
    cl200_buildingNumber: string;
    cl200_countrySubDivision: string;
    cl200_postalCode: string;
    cl200_beneficiaryWording: string;
    cl200_city: string;
    cl200_foreignCurrency?: boolean;
  },
  PersonalsInfoAnswer
>({ ...check(`${MANAGEMENT}/check-personal-data-authsec.json`), ...WITH_DATA }, vuPriHandleError);

export const generateTokenBenefService = serviceBuilder.build<
  { an200_idAccount: string },
  ServerAnswer<{ jetonAcquisition: string }>
>({ ...get(`${MANAGEMENT}/generate-token-authsec.json`), ...WITH_DATA }, vuPriHandleError);

export type SaveBeneficiaryQuery = { an200_idAccount: string; cl1000_jtn: string } & SignedParams;

export const saveBenefService = serviceBuilder.build<SaveBeneficiaryQuery, ServerAnswer>(
  post(`${MANAGEMENT}/save-account-authsec.json`),
  vuPriHandleSignedError,
);

/** Somebody in the list of those whom the customer may pay. */
export type BeneficiaryRow = {
  /** By which other services know them. */
  encryptedId: string;
  /** The account number. It can stand in the list twice. */
  codeAccount?: string | null;
  /** Of the bank. */
  codeRib?: string | null;
  labelToDisplay?: string | null;
  nameOfBeneficiary?: string | null;
  /** The customer's own word for them. */
  label?: string | null;
  bic?: string | null;
};

export type BeneficiaryPage = {
  beneficiaries?: BeneficiaryRow[] | null;
  lastPage: number | string;
  vopDisabled: boolean;
};

export type BeneficiaryDetail = Omit<BeneficiaryRow, 'codeRib' | 'codeAccount'> & {
  /** A change names them by it. */
  codeAccount: string;
  /** "H" lies outside of the SEPA zone. */
  accountFormat?: string | null;
  nomBanque: string | null;
  nomPays: string | null;
  benefBuildingNumber: string | null;
  addressOfBeneficiary: string | null;
  benefPostalCode: string | null;
  cityOfBeneficiary: string | null;
  benefCountrySubDivision: string | null;
  countryOfBeneficiary: string | null;
  countryLabelOfBeneficiary: string | null;
};

export type EditableBeneficiary = {
  beneficiary: BeneficiaryDetail;
  /** Where a beneficiary can live. */
  countries: Country[];
};

/** A field that is left out stays as it was; an empty one is erased. */
export type BeneficiaryChange = {
  /** The account number. */
  an200_idAccount: string;
  an200_addressOfBeneficiary: string;
  an200_cityOfBeneficiary: string;
  an200_countryOfBeneficiary: string;
  an200_nameOfBeneficiary: string;
  an200_label: string;
  cl200_buildingNumber?: string;
  cl200_countrySubDivision?: string;
  cl200_postalCode?: string;
};

const LIST = get(`${MANAGEMENT}/liste-beneficiaires-authsec.json`);

export const listBeneficiariesService = serviceBuilder.build<
  { an200_page: number },
  ServerAnswer<BeneficiaryPage>
>({ ...LIST, lists: { donnees: { beneficiaries: [] } } });

/** The same without a word when it fails: the customer has not asked for it. */
export const checkBeneficiariesService = serviceBuilder.build<
  { an200_page: number },
  ServerAnswer<BeneficiaryPage>
>(
  { ...LIST, ...WITH_DATA, handleFetchUIErrors: false },
  toTechnicalError,
  // What is not whole does not tell that somebody is missing.
  requireFields('beneficiaries', 'lastPage'),
);

export const DetailsBeneficiaryVupriService = serviceBuilder.build<
  { an200_codeAccount: string },
  ServerAnswer<{ beneficiary: BeneficiaryDetail }>
>(
  { ...get(`${MANAGEMENT}/detail-beneficiaires-authsec.json`), ...WITH_DATA },
  vuPriHandleError,
  requireFields('beneficiary'),
);

export const DetailsEditBeneficiaryVupriService = serviceBuilder.build<
  { an200_idAccount: string },
  ServerAnswer<EditableBeneficiary>
>(
  { ...get(`${MANAGEMENT}/detail-modification-authsec.json`), lists: { donnees: { countries: [] } } },
  vuPriHandleError,
  requireFields('beneficiary'),
);

export const editBeneficiaryService = serviceBuilder.build<BeneficiaryChange & SignedParams, ServerAnswer>(
  post(`${MANAGEMENT}/modifier-beneficiaires-authsec.json`),
  vuPriHandleSignedError,
);

export const deleteBeneficiaryService = serviceBuilder.build<{ an200_codeAccount: string }, ServerAnswer>(
  post(`${MANAGEMENT}/supprimer-beneficiaires-authsec.json`),
  (failure) => (failure ? vuPriHandleError(failure) : new UnansweredError()),
);
