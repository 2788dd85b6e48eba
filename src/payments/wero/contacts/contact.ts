import { isIOS, withoutBlanks } from '@zq/core';
import type { PhoneContact } from '@zq/platform';
import type { ProxyRecord } from '../services/records';

type Reachability = {
  /** True if Wero can send money to this number or address. */
  attainable?: boolean;
  canBePayer?: boolean;
  /** True if a search in Wero found it. It then needs no further check. */
  isContactFromWero?: boolean;
};

/** Contact from the phone or from Wero, with Wero's answer about it. */
export type WeroContact = Omit<PhoneContact, 'phoneNumbers' | 'emailAddresses'> & {
  phoneNumbers: readonly (PhoneContact['phoneNumbers'][number] & Reachability)[];
  emailAddresses: readonly (PhoneContact['emailAddresses'][number] & Reachability)[];
  contactAttainable?: boolean;
  contactCanBePayer?: boolean;
  /** True if the customer must not see the numbers and addresses. */
  contactNimbra?: boolean | null;
};

/** Phone number or e-mail address of a contact. */
export type ProxyEntry = {
  proxy: string;
  attainable: boolean;
  isContactFromWero: boolean;
  recordID: string;
  contactNimbra: boolean;
};

/** Returns the phone numbers of a contact, then the e-mail addresses. */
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

/** Returns the name of a contact as the phone shows it. */
export const titleOf = ({ displayName, backTitle, givenName, middleName, familyName }: WeroContact): string =>
  isIOS ? [backTitle, givenName, middleName, familyName].filter(Boolean).join(' ') : displayName;

/** Turns a person whom a search in Wero has found into a contact. */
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

/**
 * Removes repeated numbers and addresses. Android returns a number once for each account that contains it.
 */
export const getUniqueContactValues = (contact: WeroContact): WeroContact => ({
  ...contact,
  phoneNumbers: uniqueBy(contact.phoneNumbers, ({ number }) => withoutBlanks(number)),
  emailAddresses: uniqueBy(contact.emailAddresses, ({ email }) => email.toLowerCase()),
});

const uniqueBy = <Entry>(entries: readonly Entry[], keyOf: (entry: Entry) => string): Entry[] => {
  const keys = entries.map(keyOf);
  return entries.filter((entry, index) => keys.indexOf(keyOf(entry)) === index);
};
