import { isIOS, withoutBlanks } from '@zq/core';
import type { PhoneContact } from '@zq/platform';
import type { ProxyRecord } from '../services/records';

type Reachability = {
  /** Wero can pay them by it. */
  attainable?: boolean;
  canBePayer?: boolean;
  /** Wero itself has named it, so there is nothing to check. */
  isContactFromWero?: boolean;
};

/** Somebody to choose, from the phone or from Wero, with what Wero has said of them. */
export type WeroContact = Omit<PhoneContact, 'phoneNumbers' | 'emailAddresses'> & {
  phoneNumbers: readonly (PhoneContact['phoneNumbers'][number] & Reachability)[];
  emailAddresses: readonly (PhoneContact['emailAddresses'][number] & Reachability)[];
  contactAttainable?: boolean;
  contactCanBePayer?: boolean;
  /** Their numbers and addresses are not to be shown. */
  contactNimbra?: boolean | null;
};

/** One of the ways to reach a contact. */
export type ProxyEntry = {
  proxy: string;
  attainable: boolean;
  isContactFromWero: boolean;
  recordID: string;
  contactNimbra: boolean;
};

/** Numbers first, then addresses. */
export const listProxies = (contact: WeroContact, isRequest: boolean): ProxyEntry[] =>
  [
    ...contact.phoneNumbers.map((entry) => ({ ...entry, proxy: entry.number })),
    ...contact.emailAddresses.map((entry) => ({ ...entry, proxy: entry.email })),
  ].map(({ proxy, attainable, canBePayer, isContactFromWero }) => ({
    proxy,
    attainable: Boolean(isRequest ? canBePayer : attainable),
    isContactFromWero: Boolean(isContactFromWero),
    recordID: contact.recordID,
    contactNimbra: Boolean(contact.contactNimbra),
  }));

/** As the phone writes names. */
export const titleOf = ({ displayName, backTitle, givenName, middleName, familyName }: WeroContact): string =>
  isIOS ? [backTitle, givenName, middleName, familyName].filter(Boolean).join(' ') : displayName;

/** Makes somebody whom Wero has named look like a contact of the phone. */
export const createContactWero = (found: ProxyRecord): WeroContact => ({
  recordID: found.idTechniqueProxy,
  displayName: found.displayName,
  givenName: found.displayName,
  middleName: '',
  familyName: '',
  backTitle: '',
  thumbnailPath: '',
  phoneNumbers: [
    {
      label: 'EPI',
      number: found.proxyValue,
      isContactFromWero: true,
      canBePayer: found.canBePayer,
      attainable: true,
    },
  ],
  emailAddresses: [],
  contactAttainable: true,
  contactNimbra: found.contactNimbra,
});

/** Android names a number once for each account that has it. */
export const getUniqueContactValues = (contact: WeroContact): WeroContact => ({
  ...contact,
  phoneNumbers: uniqueBy(contact.phoneNumbers, ({ number }) => withoutBlanks(number)),
  emailAddresses: uniqueBy(contact.emailAddresses, ({ email }) => email.toLowerCase()),
});

const uniqueBy = <Entry>(entries: readonly Entry[], keyOf: (entry: Entry) => string): Entry[] => {
  const keys = entries.map(keyOf);
  return entries.filter((entry, index) => keys.indexOf(keyOf(entry)) === index);
};
