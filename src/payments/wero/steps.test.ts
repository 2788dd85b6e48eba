/*
 * Checks the small conversions behind the Wero steps: ceilings, emoji counts, and accounts turned
 * into list entries and back. All inputs are literals, so no store or bank is involved.
 */
import { toDebitAccount, toDebitEntry, toRequestAccount, toRequestEntry } from './accountEntries';
import { countEmoji } from './countEmoji';
import { readCeiling } from './readCeiling';

test.each([
  [500, 500],
  ['1500', 1500],
  [0, 0],
  ['', 1000],
  [null, 1000],
  ['illimité', 1000],
])('reads a ceiling of %p as %p euros', (ceiling, euros) => expect(readCeiling(ceiling)).toBe(euros));

// Joined symbols count by their parts: a flag is two regional letters, the family three people.
// Digits and "#" count only as keycaps.
test.each([
  ['Merci 🤗', 1],
  ['🇫🇷', 2],
  ['👨‍👩‍👧', 3],
  ['❤️ et 1️⃣', 2],
  ['12 #', 0],
])('%p contains %p emojis', (text, count) => expect(countEmoji(text)).toBe(count));

test('turns an account into a list entry and back without a change', () => {
  const account = {
    idTechniqueEmetteurWero: 'NDI=',
    identifiantPrestation: '004200000000000000000000042',
    libelleCompte: 'Compte de chèques',
    solde: { valeurMontant: 1999, codeDecimalisation: 2, codeDevise: 'EUR' },
  };
  // 1999 with 2 decimals is 19.99; the way back must restore both integers.
  expect(toDebitEntry(account)).toMatchObject({ accountBalance: 19.99, currency: 'EUR' });
  expect(toDebitAccount(toDebitEntry(account))).toEqual(account);

  const unknown = { ...account, solde: undefined };
  expect(toDebitAccount(toDebitEntry(unknown))).toEqual(unknown);

  // A balance of 0 must survive and not pass for a missing one.
  const asked = {
    libelle: 'Joint',
    idCompte: '7',
    solde: 0,
    currency: 'EUR',
    idEpiMoyenPaiement: 'm',
    idPrestation: 'p',
  };
  expect(toRequestAccount(toRequestEntry(asked))).toEqual(asked);
});
