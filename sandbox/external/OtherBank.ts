import { opaqueId } from '../accounts/Account';
import type { Cents } from '../operations/Operation';
import type { Day } from '../world/days';

export type OtherAccount = {
  id: string;
  label: string;
  number: string;
  balance: Cents;
  /** Day on which the balance was read. */
  day: Day;
  operations: { label: string; amount: Cents }[];
};

/** Connection to another bank, whose accounts the customer lets this bank read. */
export type OtherBank = {
  /** Interbank code. */
  code: string;
  name: string;
  /** Identifier of the connection. A customer can have two connections to the same bank. */
  retrieverId: string;
  reachedBy: 'dsp2' | 'webscraping';
  /** True if nothing new can be read until the customer signs in there again. */
  needsSignIn: boolean;
  accounts: OtherAccount[] | null;
};

/** Banks that a customer can add. */
export const BANKS = { '14518': 'Fortuneo', '20041': 'Banque postale', '30002': 'LCL' } as const;

type Terms = Pick<OtherAccount, 'label' | 'number' | 'balance' | 'day'> &
  Partial<Pick<OtherAccount, 'operations'>>;

export const otherAccount = ({ operations = [], ...terms }: Terms): OtherAccount => ({
  ...terms,
  id: opaqueId(`externe ${terms.number}`),
  operations,
});

/** Returns a new account, which the customer finds after a sign-in at another bank. */
export const foundAt = ({ accounts, retrieverId }: OtherBank, day: Day): OtherAccount => {
  const place = (accounts?.length ?? 0) + 1;
  return otherAccount({
    label: 'Livret',
    number: `${retrieverId.slice(-8).padStart(10, '0')}${place}`,
    balance: 152_000 + place,
    day,
    operations: [{ label: 'VERSEMENT', amount: 152_000 + place }],
  });
};
