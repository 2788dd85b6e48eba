import { received } from '../received';
import type { PhoneContact } from './types';

/** A browser knows nobody but whom a journey puts into `__platform.contacts`. */
export const readContacts = async (): Promise<PhoneContact[]> =>
  received.contacts.map((contact, index) => ({
    recordID: String(index),
    displayName: [contact.givenName, contact.familyName].filter(Boolean).join(' '),
    givenName: '',
    middleName: '',
    familyName: '',
    backTitle: '',
    thumbnailPath: '',
    phoneNumbers: [],
    emailAddresses: [],
    ...contact,
  }));
