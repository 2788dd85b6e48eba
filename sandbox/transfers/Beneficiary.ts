import { opaqueId } from '../accounts/Account';
import type { Cents } from '../operations/Operation';
import type { Day } from '../world/days';

/** Person or company that the customer can pay. */
export type Beneficiary = {
  id: string;
  /** Name that the customer gave. If it is missing, the application asks for it before a transfer. */
  name: string | null;
  /** Short name that the customer chose for the lists. */
  label: string | null;
  iban: string;
  bic: string;
  bank: { code: string; name: string };
  /** "S" is inside the SEPA zone, "H" outside. */
  format: 'S' | 'H';
  address: Partial<Address>;
  /** Answer of the beneficiary's bank when it compares the name with the holder of the account. */
  payee: Payee;
  /** True if the beneficiary's bank takes part in instant transfers. */
  takesInstant: boolean;
  /** False while that bank can't receive instant transfers. */
  isReachable: boolean;
  /** First day on which instant transfers to this beneficiary are possible. */
  instantSince?: Day;
  /** Price of a transfer to this beneficiary. If it is missing, transfers are free. */
  price?: Cents;
};

export type Payee = {
  status: 'MATCH' | 'ALMOST_MATCH' | 'NO_MATCH' | 'UNAVAILABLE';
  nameOfPayee: string | null;
  clientResponsibilityEngaged: boolean;
};

export type Address = {
  building: string;
  street: string;
  postalCode: string;
  city: string;
  subdivision: string;
  /** Code of two letters. */
  country: string;
};

type Description = Partial<Beneficiary> & Pick<Beneficiary, 'name'> & { country?: string; account: string };

/**
 * Creates a beneficiary from a description. Unless it says otherwise, the beneficiary's bank confirms the
 * name and takes instant transfers.
 */
export const beneficiary = ({ country = 'FR', account, ...description }: Description): Beneficiary => {
  const { name } = description;
  const iban = toIban(country, account);
  return {
    id: opaqueId(`beneficiary ${iban}`),
    label: null,
    iban,
    bic: `${country === 'FR' ? 'BQLU' : 'BQEX'}${country}22XXX`,
    bank: { code: account.slice(0, 5), name: 'Banque Lumarine' },
    format: 'S',
    address: { country },
    payee: { status: 'MATCH', nameOfPayee: name, clientResponsibilityEngaged: false },
    takesInstant: true,
    isReachable: true,
    ...description,
  };
};

/** Returns the IBAN of an account, with its check digits. */
export const toIban = (country: string, account: string): string => {
  const digits = `${account}${country}00`.replaceAll(/[A-Z]/g, (letter) => String(letter.charCodeAt(0) - 55));
  return `${country}${String(98n - (BigInt(digits) % 97n)).padStart(2, '0')}${account}`;
};
