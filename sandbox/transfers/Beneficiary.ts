import { opaqueId } from '../accounts/Account';
import type { Day } from '../world/days';

/** Somebody outside of the customer's own accounts whom they may pay. */
export type Beneficiary = {
  id: string;
  /** As the customer has given it; without one they can't be paid. */
  name: string | null;
  /** The customer's own word for them. */
  label: string | null;
  iban: string;
  bic: string;
  bank: { code: string; name: string };
  /** "H" lies outside of the SEPA zone. */
  format: 'S' | 'H';
  address: Partial<Address>;
  /** What their bank answers when it is asked for the account's holder. */
  payee: Payee;
  /** Their bank takes part in instant transfers, but may not be reached. */
  takesInstant: boolean;
  isReachable: boolean;
  instantSince?: Day;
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
  /** Two letters. */
  country: string;
};

type Description = Partial<Beneficiary> & Pick<Beneficiary, 'name'> & { country?: string; account: string };

/** A beneficiary in order, unless the description says otherwise. */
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

/** The account number of a bank in any country, with the check digits that everybody verifies. */
export const toIban = (country: string, account: string): string => {
  const digits = `${account}${country}00`.replaceAll(/[A-Z]/g, (letter) => String(letter.charCodeAt(0) - 55));
  return `${country}${String(98n - (BigInt(digits) % 97n)).padStart(2, '0')}${account}`;
};
