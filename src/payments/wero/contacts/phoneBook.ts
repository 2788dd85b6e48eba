import { AbstractUserFriendlyError, Either, TechnicalError, isIOS, withoutBlanks } from '@zq/core';
import { permissions, readContacts, type PermissionStatus, type PhoneContact } from '@zq/platform';
import { getUniqueContactValues, type WeroContact } from './contact';

/** Error if the application has no access to the contacts. */
export class ContactFunctionalError extends AbstractUserFriendlyError {
  override name = 'ContactFunctionalError';

  constructor(
    readonly userFriendlyMessage: string,
    readonly raison: PermissionStatus,
  ) {
    super(userFriendlyMessage);
  }
}

type Contacts = Either<Error, WeroContact[]>;

export const isAccessGiven = async (): Promise<boolean> =>
  ['granted', 'limited'].includes(await permissions.check('contacts'));

/**
 * Returns the phone's contacts. Without access, the reason is always "blocked", because the step then
 * explains what the access is for.
 */
export const getAllContacts = async (): Promise<Contacts> =>
  (await isAccessGiven())
    ? read((contacts) => contacts)
    : Either.left(new ContactFunctionalError('Accès blocked', 'blocked'));

/**
 * Returns the contacts that match a search. Reads them from the phone again, because they may have changed.
 */
export const searchContactMatchingQuery = async (query: string): Promise<Contacts> => {
  const status = await permissions.check('contacts');
  return status === 'granted' || status === 'limited'
    ? read((contacts) => getFilteredContacts(contacts, query))
    : Either.left(new ContactFunctionalError(`contact ko, status : ${status}`, status));
};

const read = async (select: (contacts: PhoneContact[]) => PhoneContact[]): Promise<Contacts> => {
  try {
    const contacts = quickSort(select(await readContacts()));
    return Either.right(isIOS ? contacts : contacts.map(getUniqueContactValues));
  } catch (cause) {
    return Either.left(Object.assign(new TechnicalError(), { cause }));
  }
};

/**
 * Returns the contacts that match parts of the name in any order, digits of a number, or a part of an
 * address.
 */
export const getFilteredContacts = <Contact extends PhoneContact>(
  contacts: readonly Contact[],
  query: string,
): Contact[] => {
  const digits = withoutBlanks(query);
  const folded = fold(query.trim());
  const pieces = folded.split(/\s+/);
  return contacts.filter(({ givenName, middleName, familyName, phoneNumbers, emailAddresses }) => {
    const names = [givenName, middleName, familyName].filter(Boolean).map(fold);
    return (
      (names.length > 0 && pieces.every((piece) => names.some((name) => name.includes(piece)))) ||
      phoneNumbers.some(({ number }) => withoutBlanks(number).includes(digits)) ||
      emailAddresses.some(({ email }) => fold(email).includes(folded))
    );
  });
};

/** Leaves out apostrophes. An iPhone types curved ones, while an address book can have plain ones or accents. */
const fold = (text: string) => removeAccents(text).toLowerCase().replaceAll(/['’]/g, '');

/**
 * Removes accents, even separate ones as in "O´Connor". The expression lists them, because `\p{Diacritic}`
 * takes the phones' engine two to four times as long, and each search compares thousands of names.
 */
const removeAccents = (text: string) =>
  text.normalize('NFD').replaceAll(/[\^`\u00a8\u00af\u00b4\u00b7\u00b8\u02b0-\u036f]/g, '');

/**
 * Sorts contacts whose first name begins with a letter from A to Z. All others follow in the order of the
 * phone.
 */
export const quickSort = <Contact extends Pick<PhoneContact, 'givenName'>>(
  contacts: Contact[],
): Contact[] => {
  const [named, others] = [true, false].map((isNamed) =>
    contacts.filter(({ givenName }) => /^[a-z]/i.test(givenName) === isNamed),
  ) as [Contact[], Contact[]];
  // A single collator compares thousands of names much faster than `localeCompare`.
  const { compare } = new Intl.Collator('fr');
  return [...named.toSorted((a, b) => compare(a.givenName, b.givenName)), ...others];
};
