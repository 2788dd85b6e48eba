/*
 * Checks where the Wero entry is put in a list and which entries a search keeps. `account` builds
 * short records whose label equals their id, so the expected results can be written as lists of
 * ids.
 */
import type { VupriAccount } from '../services/records';
import { searchAccounts, weroItem, withWeroItem } from './accountSearch';

const account = (id: string, more: Partial<VupriAccount> = {}) =>
  ({ id, groupeRoleToDisplay: 'Mes comptes', libelleToDisplay: id, ...more }) as VupriAccount;

const sepa = { groupeRoleToDisplay: 'Bénéficiaires Zone SEPA dont France' };

const ids = (accounts: readonly { id: string }[]) => accounts.map(({ id }) => id);

test('lists Wero before the beneficiaries of the SEPA zone, or last', () => {
  expect(ids(withWeroItem([account('a'), account('b', sepa), account('c', sepa)]))).toEqual([
    'a',
    weroItem.id,
    'b',
    'c',
  ]);
  expect(ids(withWeroItem([account('a')]))).toEqual(['a', weroItem.id]);
  expect(withWeroItem([])).toEqual([]);
});

// The empty term returns the list as it is, with `livret` twice; any other term drops repeated
// ids. Case is ignored but accents count, and a space in the term isn't skipped, so "fr76 1"
// misses FR7614518. The null name of `julien` must not break the search.
test.each([
  ['', ['livret', 'julien', 'livret', weroItem.id]],
  ['ÉPARGNE', ['livret']],
  ['epargne', []],
  ['fr76 1', []],
  ['fr761', ['julien']],
  ['gratuit', [weroItem.id]],
])('a search for "%s" finds %j', (term, found) => {
  const livret = account('livret', { libellePersonnalise: 'Épargne' });
  const julien = account('julien', { iban: 'FR7614518', nomBeneficiaire: null });
  expect(ids(searchAccounts([livret, julien, livret, weroItem], term))).toEqual(found);
});
