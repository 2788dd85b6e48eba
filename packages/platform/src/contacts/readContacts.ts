import { AppState } from 'react-native';
import type { PhoneContact } from './types';

const KEPT_MS = 10_000;

let latest: { contacts: Promise<PhoneContact[]>; until: number } | undefined;
let isWatching = false;

/**
 * Everybody in the phone's contacts, in its own order. Fails where the customer has not allowed it. Who types a name
 * asks at each letter, and a phone takes its time for thousands of people and their pictures: it reads them once, until
 * the customer may have changed them.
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
