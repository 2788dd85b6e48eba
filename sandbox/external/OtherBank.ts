import { opaqueId } from '../accounts/Account';
import type { Cents } from '../operations/Operation';
import type { Day } from '../world/days';

export type OtherAccount = {
  id: string;
  label: string;
  number: string;
  balance: Cents;
  /** When the other bank told the balance. */
  day: Day;
  operations: { label: string; amount: Cents }[];
};

/** What the customer holds elsewhere and lets the bank read. */
export type OtherBank = {
  /** Interbank code. */
  code: string;
  name: string;
  /** Names this connection: there may be two to one bank. */
  retrieverId: string;
  reachedBy: 'dsp2' | 'webscraping';
  /** Nothing more is read until the customer signs in there again. */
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

/** An account that the customer finds at a bank once they are signed in there. */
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
