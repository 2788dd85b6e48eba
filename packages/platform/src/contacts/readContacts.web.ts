import { received } from '../received';
import type { PhoneContact } from './types';

/** Returns the contacts that a journey has put into `__platform`, because browsers have none. */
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
