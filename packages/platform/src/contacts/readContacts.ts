import { AppState } from 'react-native';
import type { PhoneContact } from './types';

const KEPT_MS = 10_000;

let latest: { contacts: Promise<PhoneContact[]>; until: number } | undefined;
let isWatching = false;

/**
 * Returns everybody in the phone's contacts, in their order. Fails if the customer hasn't allowed this. The
 * answer is kept for a few seconds, because callers ask for it at each typed letter, and a phone is slow with
 * thousands of contacts. A customer who leaves the application may change the contacts, so they are then read
 * again.
 */
export const readContacts = (): Promise<PhoneContact[]> => {
  if (!isWatching) {
    isWatching = true;
    AppState.addEventListener('change', forget);
  }
  if (!latest || Date.now() >= latest.until) {
    latest = { contacts: readAll(), until: Date.now() + KEPT_MS };
    latest.contacts.catch(forget);
  }
  return latest.contacts;
};

const forget = () => {
  latest = undefined;
};

const readAll = async (): Promise<PhoneContact[]> => {
  const { Contact, ContactField } = await import('expo-contacts');
  const contacts = await Contact.getAllDetails([
    ContactField.FULL_NAME,
    ContactField.GIVEN_NAME,
    ContactField.MIDDLE_NAME,
    ContactField.FAMILY_NAME,
    ContactField.COMPANY,
    ContactField.THUMBNAIL,
    ContactField.PHONES,
    ContactField.EMAILS,
  ] as const);
  return contacts.map((contact) => {
    const names = {
      givenName: contact.givenName ?? '',
      middleName: contact.middleName ?? '',
      familyName: contact.familyName ?? '',
    };
    const company = contact.company ?? '';
    const hasName = Object.values(names).some(Boolean);
    return {
      ...names,
      recordID: contact.id,
      displayName: contact.fullName || company,
      backTitle: hasName ? '' : company,
      thumbnailPath: contact.thumbnail ?? '',
      phoneNumbers: contact.phones.flatMap(({ label = '', number }) => (number ? [{ label, number }] : [])),
      emailAddresses: contact.emails.flatMap(({ address }) => (address ? [{ email: address }] : [])),
    };
  });
};
