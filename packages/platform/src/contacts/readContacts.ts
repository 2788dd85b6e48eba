import type { PhoneContact } from './types';

/** Everybody in the phone's contacts, in its own order. Fails where the customer has not allowed it. */
export const readContacts = async (): Promise<PhoneContact[]> => {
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
