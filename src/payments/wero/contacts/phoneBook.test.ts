/*
 * Checks the search, the sorting and the removal of duplicates on small invented address books.
 * `contact` builds each entry from a name, and the search cases run against the shared list
 * `people`, which no test changes.
 */
import type { PhoneContact } from '@zq/platform';
import { getUniqueContactValues } from './contact';
import { getFilteredContacts, quickSort } from './phoneBook';

/**
 * `more` is spread last, so it replaces defaults such as the record ID or the empty lists.
 */
const contact = (contactNames: string, more: Partial<PhoneContact> = {}): PhoneContact => {
  // A name without a space leaves the family name empty: "Émile" becomes first name "Émile" and
  // family name "".
  const [givenName = '', familyName = ''] = contactNames.split(' ');
  return {
    recordID: contactNames,
    displayName: contactNames,
    givenName,
    middleName: '',
    familyName,
    backTitle: '',
    thumbnailPath: '',
    phoneNumbers: [],
    emailAddresses: [],
    ...more,
  };
};

const people = [
  contact('Jeanne Marchal'),
  contact('Émile', { phoneNumbers: [{ label: '', number: '06 12 34 56 78' }] }),
  contact('Siobhán O´Connor'),
  contact("Inès D'Almeida"),
  contact('', { recordID: 'nameless', emailAddresses: [{ email: 'Zoe.Martin@example.net' }] }),
];

// The number case passes because blanks are dropped on both sides: "0612345" is part of
// "0612345678". "jea xyz" finds nobody, since each piece has to occur in some name.
test.each([
  ['mar jea', ['Jeanne Marchal']],
  ['jea xyz', []],
  ['emil', ['Émile']],
  ['ÉMIL', ['Émile']],
  ['oconnor siobhan', ['Siobhán O´Connor']],
  ['d’alm', ["Inès D'Almeida"]],
  ["o'con", ['Siobhán O´Connor']],
  ['0612 345', ['Émile']],
  [' ZOE.mar ', ['nameless']],
])('a search for "%s" finds %j', (query, found) => {
  expect(getFilteredContacts(people, query).map(({ recordID }) => recordID)).toEqual(found);
});

test('sorts first names from A to Z, and keeps the order of all others below', () => {
  const names = ['bob', 'Alice', 'Émile', '', '42 Marc'];
  expect(quickSort(names.map((name) => contact(name))).map(({ displayName }) => displayName)).toEqual([
    'Alice',
    'bob',
    'Émile',
    '',
    '42 Marc',
  ]);
});

test('lists a number once, even if two accounts of the phone contain it', () => {
  // "06 12" and "0612" differ only by a blank, and the two addresses only by case. The first
  // spelling of each is expected to stay.
  const twice = contact('Anna', {
    phoneNumbers: ['06 12', '07', '0612'].map((number) => ({ label: '', number })),
    emailAddresses: ['A@b.fr', 'a@b.fr'].map((email) => ({ email })),
  });
  const { phoneNumbers, emailAddresses } = getUniqueContactValues(twice);
  expect(phoneNumbers.map(({ number }) => number)).toEqual(['06 12', '07']);
  expect(emailAddresses).toEqual([{ email: 'A@b.fr' }]);
});
