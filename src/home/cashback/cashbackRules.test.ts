/*
 * Fixes the texts, the button and the target page on both sides of the limit of 20 euros, and
 * which answers count as a usable kitty. Amounts enter the main table in cents and pass through
 * `amountOf`, so the conversion is covered too. Tests whose texts depend on the remote setting set
 * it themselves before they read a text.
 */
import { ENV } from '@zq/core';
import { remoteConfig } from '@/shared/remote-config';
import {
  amountOf,
  buttonLabelOf,
  determineLibelleAccessibiliteJauge,
  determineUrlRedirectionWidget,
  isCagnotteUsable,
  titleOf,
} from './cashbackRules';

/**
 * Builds a kitty that passes the check. `rest` is spread last, so a test can replace any field,
 * even the whole `CashBack` list.
 */
const kitty = (value?: number, rest = {}) => ({
  CodeRetour: 'OK',
  CashBack: [{ type: 'availableCashback', value }],
  ResiliatedDate: '',
  ...rest,
});

const READY = "Votre cagnotte est disponible, vous pouvez l'encaisser dès maintenant.";
/**
 * Takes the amount as text, because the rule prints a plain number: 20 − 12.5 gives `7.5`, not
 * `7.50`.
 */
const missing = (amount: string) => `Plus que ${amount} € pour pouvoir encaisser votre cagnotte cashback.`;
const { urlRedirectionCashbackCagnotteInf20: offers, urlRedirectionCashbackCagnotteSup20: account } = ENV;

// The last two rows lie on either side of the limit: 1999 cents leave 0.01 euros missing, while
// 2000 cents already count as reached. A missing value is treated as 0.
test.each([
  [undefined, 'Cagnotte déblocable dès 20€.', 'Voir les offres Cashback', missing('20'), offers],
  [1250, 'Cagnotte déblocable dès 20€.', 'Voir les offres Cashback', missing('7.5'), offers],
  [1999, 'Cagnotte déblocable dès 20€.', 'Voir les offres Cashback', missing('0.01'), offers],
  [2000, 'Votre cagnotte est débloquée.', 'Encaisser ma cagnotte', READY, account],
])('returns the texts and the page for a kitty of %s cents', async (cents, title, button, label, page) => {
  await remoteConfig.setDefaults({ get_cagnotte_cashback_enabled: false });
  const amount = amountOf(kitty(cents));
  expect([titleOf(amount), buttonLabelOf(amount)]).toEqual([title, button]);
  expect(determineLibelleAccessibiliteJauge(amount)).toBe(label);
  // The key is already encoded and must go into the address unchanged. Encoding it again would
  // turn `a%2Bb` into `a%252Bb`.
  expect(determineUrlRedirectionWidget({ cle: 'a%2Bb' }, kitty(cents))).toBe(`${page}?jpzqbad=a%2Bb`);
});

test('if any amount can be paid out, only an empty kitty has the button for offers', async () => {
  await remoteConfig.setDefaults({ get_cagnotte_cashback_enabled: true });
  expect([titleOf(0), titleOf(20)]).toEqual(['Votre cagnotte', 'Votre cagnotte']);
  // The limit for the button is then 0.01 euros, one cent, so 0 is below it and 0.01 is not.
  expect([0, 0.01].map(buttonLabelOf)).toEqual(['Voir les offres Cashback', 'Encaisser ma cagnotte']);
});

// An amount of 0 is still usable, since the widget decides separately whether to show it. Each
// refused row breaks one condition: no answer, another return code, no first entry, another type
// in first place, or a date of leaving.
test.each([
  [true, kitty(0)],
  [true, kitty(100, { ResiliatedDate: null })],
  [false, null],
  [false, kitty(100, { CodeRetour: 'KO' })],
  [false, kitty(100, { CashBack: [] })],
  [false, kitty(100, { CashBack: [{ type: 'waitingCashback', value: 100 }] })],
  [false, kitty(100, { ResiliatedDate: '2026-03-01' })],
])('a kitty can be shown: %s for %j', (isUsable, answer) => {
  expect(isCagnotteUsable(answer)).toBe(isUsable);
});
