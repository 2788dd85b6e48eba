/*
 * Drives the page where a customer picks the account and the two thresholds behind the balance
 * gauge, and checks both what the page shows and what reaches the bank. All tests but one get
 * there through `openSettings`; the other signs in, reloads and has to sign in again on the way.
 * The `bank` fixture plays the server: its log tells which requests came in, and its switches make
 * an answer fail, get lost or wait. A switch has to be set before the press that sends the
 * request.
 */
import type { Page } from '@playwright/test';
import {
  button,
  closeMessage,
  customers,
  expect,
  finishSignIn,
  openSignIn,
  signIn,
  test,
  type Bank,
} from './bank';
import { back } from './screens';

/**
 * The switches and the log take this as the name of the service, and one test looks for it in the
 * address of a response, so it must stay a literal part of that address.
 */
const SAVE = 'perso/enregistrer.json';

const tab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(name) });
const low = (page: Page) => page.getByRole('textbox', { name: 'Min EUR' });
const high = (page: Page) => page.getByRole('textbox', { name: 'Max EUR' });
const account = (page: Page) => button(page, /^Votre compte favori/);
const save = (page: Page) => button(page, 'Enregistrer les modifications');
const toast = (page: Page) => page.getByText('Vos modifications ont été enregistrées avec succès.');
/**
 * An attribute is a string, which is why the number is converted. The assertion retries, so it
 * also waits for a preview that is still changing.
 */
const expectFilled = (page: Page, percent: number) =>
  expect(page.getByRole('progressbar', { name: 'Aperçu de la jauge' })).toHaveAttribute(
    'aria-valuenow',
    String(percent),
  );

const openSettings = async (page: Page, bank: Bank, number = customers.camille) => {
  await openSignIn(page);
  await finishSignIn(page, bank, number);
  await tab(page, 'Autres').click();
  await button(page, /^Paramétrer\s+ma jauge$/).click();
  // The save button shows that the page has opened, even for a customer without accounts.
  await expect(save(page)).toBeVisible();
};

test('lets the gauge follow another account, and shows a preview', async ({ page, bank }) => {
  await openSettings(page, bank);
  await expectFilled(page, 57);
  await account(page).click();
  await page.getByRole('radio', { name: /^Compte joint/ }).click();
  // The list receives the pressed keys until it has closed.
  await expect(account(page)).toBeFocused();
  await expectFilled(page, 25);
  await low(page).fill('0');
  await high(page).fill('1000');
  // The balance of this account is 1 234,50 €, as the end of the test shows. It lies above the
  // maximum of 1000, so the gauge is full.
  await expectFilled(page, 100);
  // Clears the field first. Otherwise, a busy browser may count the old amount, too, and cut off the new one.
  await high(page).clear();
  await high(page).fill('2 469');
  // With a minimum of 0, a balance of 1234.50 is exactly half of 2469. The space in the typed
  // amount must not spoil the result.
  await expectFilled(page, 50);
  await save(page).click();
  await expect(toast(page)).toBeVisible();

  const [{ mobileId }] = bank.world
    .customer(customers.camille)!
    .accounts.filter(({ terms }) => terms.label === 'Compte joint');
  const [{ parameters }] = bank.log.read(SAVE);
  // Comparing entries instead of objects also fixes the order of the parameters. The card number
  // only has to be non-empty.
  expect(Object.entries(parameters)).toEqual([
    ['n15_seuilHaut', '2469'],
    ['n15_seuilBas', '0'],
    ['b64_idPrestationTech', mobileId],
    ['b64_numeroCarteTech', expect.stringMatching(/./)],
    ['n15_restitPerso', '1'],
    ['a100_codeAction', 'UPD'],
  ]);

  await button(page, /^Paramétrer\s+ma jauge$/).click();
  await expect(account(page)).toHaveAccessibleName(/Compte joint/);
  await expect(high(page)).toHaveValue('2469');
  // One read for each time the settings were opened, so the second opening asked the bank again.
  expect(bank.log.read('perso/restit.json')).toHaveLength(2);

  await page.reload();
  await button(page, 'Afficher le solde').click();
  // The amount appears without another sign-in and belongs to the account just chosen. `\s` also
  // matches non-breaking spaces.
  await expect(page.getByText(/^1\s234,50\s€$/)).toBeVisible();
});

test('doesn’t accept thresholds with no room between them', async ({ page, bank }) => {
  await openSettings(page, bank);
  await low(page).fill('100');
  await high(page).fill('100');
  await expect(page.getByText('Veuillez modifier le montant des bornes')).toBeVisible();
  await expect(save(page)).toBeDisabled();
  // A difference of one is enough: 100 and 100 are refused, 100 and 101 pass.
  await high(page).fill('101');
  await expect(page.getByText('Veuillez modifier le montant des bornes')).toHaveCount(0);
  await expect(save(page)).toBeEnabled();
});

test('keeps what was typed after a refused save, so that the customer can try again', async ({
  page,
  bank,
}) => {
  // Only the first save fails. The log keeps the refused request too, hence the two entries at the
  // end.
  bank.switches.fail(SAVE, { raison: 'err_is', times: 1 });
  await openSettings(page, bank);
  await high(page).fill('1 000');
  await save(page).click();
  await closeMessage(page, "Erreur lors de l'enregistrement de vos modifications");
  await expect(high(page)).toHaveValue('1 000');
  await save(page).click();
  await expect(toast(page)).toBeVisible();
  expect(bank.log.read(SAVE)).toHaveLength(2);
});

test('shows the saved settings at the next visit, even if the bank’s answer got lost', async ({
  page,
  bank,
}) => {
  // The bank stores the change but the page gets no answer, so the page reports a failure although
  // the next visit shows 3000.
  bank.switches.loseAnswer(SAVE, { times: 1 });
  await openSettings(page, bank);
  await high(page).fill('3000');
  await save(page).click();
  await closeMessage(page, 'Une erreur est survenue');
  await closeMessage(page, "Erreur lors de l'enregistrement de vos modifications");
  await back(page).click();
  await button(page, /^Paramétrer\s+ma jauge$/).click();
  await expect(high(page)).toHaveValue('3000');
});

test('leaves a customer in the tab that they opened while their settings were being saved', async ({
  page,
  bank,
}) => {
  await openSettings(page, bank);
  const answer = bank.switches.hold(SAVE);
  await high(page).fill('3000');
  await save(page).click();
  await expect(save(page)).toHaveAttribute('aria-busy', 'true');
  await tab(page, 'Virements').click();
  await expect(tab(page, 'Virements')).toHaveAttribute('aria-selected', 'true');
  // Starts to listen before the answer is released. The other way round, the response could pass
  // unnoticed, and the test would wait until its timeout.
  const saved = page.waitForResponse((response) => response.url().includes(SAVE));
  answer();
  await (await saved).finished();
  await expect(tab(page, 'Virements')).toHaveAttribute('aria-selected', 'true');

  await tab(page, 'Autres').click();
  await expect(high(page)).toHaveValue('3000');
  // The settings were loaded from the bank again, so this isn't just what was typed.
  expect(bank.log.read('perso/restit.json')).toHaveLength(2);
});

test('opens the settings with the new values, even if these are still being saved', async ({
  page,
  bank,
}) => {
  await openSettings(page, bank);
  const answer = bank.switches.hold(SAVE);
  await high(page).fill('3000');
  await save(page).click();
  await expect.poll(() => bank.log.read(SAVE)).toHaveLength(1);
  await back(page).click();
  await button(page, /^Paramétrer\s+ma jauge$/).click();
  await expect(page.getByRole('heading', { name: 'Compte favori et jauge' })).toBeVisible();
  // A check for absence passes at once, so this leaves time for fields with old values to appear
  // by mistake. They may only come once the save has been answered.
  await page.waitForTimeout(300);
  await expect(high(page)).toHaveCount(0);
  answer();
  await expect(high(page)).toHaveValue('3000');
});

test('returns to the settings after a sign-in, if the customer opened them before', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.single);
  await page.reload();
  await button(page, "Paramétrer l'affichage de la jauge").click();
  await finishSignIn(page, bank, customers.single);
  await low(page).fill('0');
  await high(page).fill('2000');
  // At this moment, the message about the last connection covers the button.
  await save(page).press('Enter');
  await expect(toast(page)).toBeVisible();
  // The save of this customer is an `ADD`, whereas the first test expects `UPD` for another
  // customer.
  expect(bank.log.read(SAVE)[0].parameters).toMatchObject({ a100_codeAction: 'ADD', n15_seuilHaut: '2000' });
});

test('tells a customer without accounts that there is nothing to choose, and goes back', async ({
  page,
  bank,
}) => {
  bank.world.customer(customers.single)!.accounts = [];
  await openSettings(page, bank, customers.single);
  await closeMessage(page, 'Vous ne possédez aucun compte consultable');
  await expect(button(page, /^Paramétrer\s+ma jauge$/)).toBeVisible();
});
