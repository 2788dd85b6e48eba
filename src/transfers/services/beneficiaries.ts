import { FORM_CONTENT_TYPE, serviceBuilder, type ServerAnswer } from '@zq/core';
import type { SignedParams } from '@/signature/signing';
import { vuPriHandleError } from './errors';

const MANAGEMENT = '/icd/vupri/data/gestion-beneficiaires';

const get = (endpoint: string) => ({ method: 'GET', endpoint: `${MANAGEMENT}/${endpoint}` }) as const;

const post = (endpoint: string) =>
  ({ method: 'POST', endpoint: `${MANAGEMENT}/${endpoint}`, contentType: FORM_CONTENT_TYPE }) as const;

/** A country to whose banks the customer may send money. */
export type Country = {
  /** Two letters. */
  code: string;
  label: string;
  isSepa: boolean;
  lengthIban: number;
  /** How its account numbers begin. */
  prefixIban: string | null;
  /** Its banks are only found by their BIC. */
  bicMandatory: boolean;
};

export type Countries = {
  countries: Country[];
  /** Nobody compares the payee's name for now. */
  vopDisabled: boolean;
};

export const CountriesVupriService = serviceBuilder.build<void, ServerAnswer<Countries>>(
  get('get-countries-authsec.json'),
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
>(post('check-bank-detail-authsec.json'), vuPriHandleError);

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
>(post('check-personal-data-authsec.json'), vuPriHandleError);

export const generateTokenBenefService = serviceBuilder.build<
  { an200_idAccount: string },
  ServerAnswer<{ jetonAcquisition: string }>
>(get('generate-token-authsec.json'), vuPriHandleError);

export type SaveBeneficiaryQuery = { an200_idAccount: string; cl1000_jtn: string } & SignedParams;

export const saveBenefService = serviceBuilder.build<SaveBeneficiaryQuery, ServerAnswer>(
  post('save-account-authsec.json'),
  vuPriHandleError,
);
