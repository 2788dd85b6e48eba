/*
 * Checks a new beneficiary in two steps, first the account and then the person. The first step
 * stores the account and returns a reference, which the second step needs to find the account
 * again and to build the complete beneficiary. That one is stored as a draft under another
 * reference, and nothing is added to the customer's list here. A refused step stores nothing.
 */
import { BANK_CODE } from '../accounts/rib';
import { failure, success } from '../envelope';
import type { Customer } from '../world/Customer';
import type { World } from '../world/World';
import { beneficiary, toIban, type Address } from './Beneficiary';
import { countries } from './countries';
import type { Country, NewAccount } from './NewBeneficiaries';
import { newId } from './Transfers';

/** Codes of the French banks that are recognised in an IBAN. For others, the customer must give a BIC. */
const KNOWN_BANKS = new Set([BANK_CODE, '14518', '20041', '30002', '30438']);

/** Checks the account number of a new beneficiary, and asks for a BIC if the number names no known bank. */
export const checkBankDetail = (world: World, customer: Customer, form: URLSearchParams) => {
  // Spaces and lower case are accepted, so "fr76 3000 2" is read as "FR7630002".
  const number = (form.get('cl200_accountNumber') ?? '').replaceAll(/\s/g, '').toUpperCase();
  const bic = (form.get('cl200_bic') ?? '').toUpperCase();
  // Only two letters followed by two digits count as the start of an IBAN. Any other number, or a
  // country that isn't in the list, leaves this undefined, and the BIC must then name the country.
  const own = countryOf(/^[A-Z]{2}(?=\d\d)/.exec(number)?.[0]);
  // A length of 0 marks a country without IBANs, so its numbers skip this check.
  if (own?.lengthIban && !isIban(number, own)) {
    return failure('err_funct_225', {
      action: 'Le numéro de compte saisi est incorrect. Veuillez le vérifier.',
    });
  }
  // Characters 5 and 6 of a BIC are its country: "ABCDBEBB" gives "BE".
  const country = own ?? countryOf(bic.slice(4, 6));
  // In a French IBAN, the five characters after the check digits are the bank: "FR7630002…" gives
  // "30002", which is known. In other SEPA countries the IBAN is enough, unless the country
  // demands a BIC, as Monaco does.
  const isKnownBank =
    own?.isSepa && !own.bicMandatory && (own.code !== 'FR' || KNOWN_BANKS.has(number.slice(4, 9)));
  if (!country || (!isKnownBank && !bic)) {
    return failure('err_funct_226', {
      action: 'Nous n’avons pas reconnu la banque du bénéficiaire. Veuillez saisir son code BIC/SWIFT.',
    });
  }
  // The made-up BIC, "BQLUDE22XXX" for Germany, is reached only for a recognised bank, since the
  // check above refuses the others without a BIC.
  const account = { number, bic: bic || `BQLU${country.code}22XXX`, country };
  return success({
    sepa: country.isSepa,
    refSiCheckDetailBank: world.newBeneficiaries.keepAccount(customer, account),
    eligibleVi: customer.rights.includes('VIE'),
    bankCountryCode: country.code,
  });
};

/** Checks the name and the address of a new beneficiary. The answer repeats them for the recap. */
export const checkPersonalData = (world: World, customer: Customer, form: URLSearchParams) => {
  const account = world.newBeneficiaries.findAccount(customer, form.get('cl200_refSiCheckDetailBank'));
  const name = form.get('cl200_beneficiaryName')?.trim() ?? '';
  const address = toAddress(form);
  // Outside the SEPA zone, street, city and country are required. Building, postal code and
  // subdivision stay optional everywhere.
  const isAddressMissing = !account?.country.isSepa && !(address.street && address.city && address.country);
  if (!account || name.length < 3 || isAddressMissing) {
    return failure('err_funct_230', {
      action: 'Les informations de votre bénéficiaire sont incomplètes. Veuillez les vérifier.',
    });
  }
  const added = toBeneficiary(account, name, form.get('cl200_beneficiaryWording') || null, address);
  return success({
    refSiCheckPersonalData: world.newBeneficiaries.prepare(customer, added),
    beneficiaryName: name,
    beneficiaryWording: added.label,
    accountNumber: account.number,
    bic: account.bic,
    bankLabel: added.bank.name,
    bankCountryCode: account.country.code,
    benefBuildingNumber: address.building,
    adressLine: address.street,
    benefPostalCode: address.postalCode,
    city: address.city,
    benefCountrySubDivision: address.subdivision,
    adressCountryCode: address.country,
  });
};

const countryOf = (code?: string): Country | undefined => countries.find((country) => country.code === code);

/**
 * Builds the IBAN again from the country and the part after the check digits. Wrong check digits
 * make the two differ.
 */
const isIban = (number: string, { code, lengthIban }: Country) =>
  number.length === lengthIban && number === toIban(code, number.slice(4));

/**
 * Empty fields become undefined, so they count as missing in the address check and drop out of the
 * JSON answer.
 */
const toAddress = (form: URLSearchParams): Partial<Address> => ({
  building: form.get('cl200_buildingNumber') || undefined,
  street: form.get('cl500_adressLine') || undefined,
  postalCode: form.get('cl200_postalCode') || undefined,
  city: form.get('cl200_city') || undefined,
  subdivision: form.get('cl200_countrySubDivision') || undefined,
  country: form.get('cl200_adressCountryCode') || undefined,
});

const toBeneficiary = (
  { number, bic, country }: NewAccount,
  name: string,
  label: string | null,
  address: Partial<Address>,
) =>
  beneficiary({
    // The usual id comes from the IBAN, but a customer may add an account that is already in the list.
    id: newId(),
    name,
    label,
    country: country.code,
    account: number.slice(4),
    iban: number,
    bic,
    format: country.isSepa ? 'S' : 'H',
    address,
    takesInstant: country.isSepa,
  });
