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

/** Country to whose banks the customer may send money. */
export type Country = {
  /** Two letters. */
  code: string;
  label: string;
  isSepa: boolean;
  lengthIban?: number | null;
  /** Letters with which its IBANs begin. */
  prefixIban?: string | null;
  /** True if a bank there can't be identified without its BIC. */
  bicMandatory: boolean;
};

export type Countries = {
  countries: Country[];
  /** True while the bank doesn't verify the names of payees (VOP). */
  vopDisabled: boolean;
};

export const CountriesVupriService = serviceBuilder.build<void, ServerAnswer<Countries>>(
  { ...get(`${MANAGEMENT}/get-countries-authsec.json`), lists: { donnees: { countries: [] } } },
  vuPriHandleError,
);

/** Answer of the bank about an account number. */
export type BankData = {
  sepa: boolean;
  /** Reference of the checked account for the next step. */
  refSiCheckDetailBank: string;
  /** True if the customer may send other currencies than the euro there. */
  eligibleVi: boolean;
  bankCountryCode: string;
};

/** New beneficiary, as the bank has checked them. Fields that the customer left out are empty or missing. */
export type PersonalsInfo = {
  /** Reference with which the beneficiary is signed and saved. */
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

/** Entry of the list of beneficiaries. */
export type BeneficiaryRow = {
  /** Identifies the beneficiary in other services. */
  encryptedId: string;
  /** Account number. The list can contain it twice. */
  codeAccount?: string | null;
  /** Code of the bank. */
  codeRib?: string | null;
  labelToDisplay?: string | null;
  nameOfBeneficiary?: string | null;
  /** Name that the customer has given to the beneficiary. */
  label?: string | null;
  bic?: string | null;
};

export type BeneficiaryPage = {
  beneficiaries?: BeneficiaryRow[] | null;
  lastPage: number | string;
  vopDisabled: boolean;
};

export type BeneficiaryDetail = Omit<BeneficiaryRow, 'codeRib' | 'codeAccount'> & {
  /** Account number, by which a change names the beneficiary. */
  codeAccount: string;
  /** "H" for an account outside the SEPA zone. */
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
  /** Countries for the address of a beneficiary. */
  countries: Country[];
};

/** Change of a beneficiary. The bank keeps a field that is left out, and clears an empty one. */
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

/** Loads the same list, but shows no error, because the customer hasn't asked for it. */
export const checkBeneficiariesService = serviceBuilder.build<
  { an200_page: number },
  ServerAnswer<BeneficiaryPage>
>(
  { ...LIST, ...WITH_DATA, handleFetchUIErrors: false },
  toTechnicalError,
  // An incomplete answer can't prove that a beneficiary is missing.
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
