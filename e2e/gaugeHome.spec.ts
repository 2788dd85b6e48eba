/*
 * Tests the welcome page around the gauge: when the gauge is missing, hidden, slow, failed or
 * late, and in its second layout. The sandbox's switches hold, delay or fail chosen answers, and
 * have to be set before the reload or press that causes the request. Several tests let two things
 * overlap, such as an old request and a new sign-in, and check that the late one changes nothing
 * for the customer who is there now.
 */
import type { Page } from '@playwright/test';
import {
  button,
  closeMessage,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  holdAnswer,
  numberField,
  signIn,
  signInAndEndSession,
  test,
  type Bank,
} from './bank';
import { back, shown, signOut, tab, welcome } from './screens';

const GAUGE = 'meteo2.json';
const TOKEN = '/sec/jeton/authent.json';

const showBalance = (page: Page) => button(page, 'Afficher le solde');
const settings = (page: Page) => button(page, "Paramétrer l'affichage de la jauge");

/** Signs the customer in, then opens the application again. The device now knows them. */
const comeBack = async (page: Page, bank: Bank, number = customers.camille) => {
  // The number decides which state of the gauge appears after the reload, since the customers of
  // the sandbox have different settings.
  await signIn(page, bank, number);
  await page.reload();
  await expect(welcome(page)).toBeVisible();
};

/** Opens the sign-in and returns, so that the page loads the gauge again. */
const glanceAtSignIn = async (page: Page) => {
  // Returning to the welcome page asks for the gauge anew without a reload, so the page keeps its
  // memory. A held request can thus outlive a change of customer.
  await welcome(page).click();
  await expect(numberField(page)).toBeVisible();
  await back(page).click();
  await expect(welcome(page)).toBeVisible();
};

// Two customers stand for two cases: one has no active gauge and is offered to activate it, the
// other has one that hides the balance and is led to its settings.
test('lets the customer set up a missing gauge, or show a hidden one again', async ({ page, bank }) => {
  await comeBack(page, bank, customers.private);
  await expect(shown(page, "n'est pas active")).toBeVisible();
  await expect(settings(page)).toHaveText('Activer');

  await comeBack(page, bank, customers.single);
  await expect(shown(page, 'Consultez votre solde')).toBeVisible();
  await expect(shown(page, 'en un clin d’oeil !')).toBeVisible();
  await expect(settings(page)).toHaveText('Paramétrer');
  await settings(page).click();
  // The settings need a sign-in, and open right after it.
  await finishSignIn(page, bank, customers.single);
  await expect(page.getByRole('heading', { name: 'Compte favori et jauge' })).toBeVisible();
});

test('loads a failed gauge again on request, and lets the customer sign in while it is slow', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  // Fails once, so the reload meets the error and the retry gets a real answer. It is set after
  // the sign-in, which leaves the failure for the reload.
  bank.switches.fail(GAUGE, { times: 1 });
  await page.reload();
  await closeMessage(page, 'Service momentanément indisponible');
  await expect(shown(page, 'Le chargement de la jauge a échoué')).toBeVisible();
  await button(page, 'Réessayer').click();
  await expect(showBalance(page)).toBeVisible();

  // The same holds if the gauge is the first request to the bank.
  bank.switches.hold(GAUGE);
  // The gauge's answer stays held to the end of the test. Neither the balance nor the settings may
  // appear, yet the sign-in has to open.
  await page.reload();
  await expect(welcome(page)).toBeVisible();
  await expect(showBalance(page)).toHaveCount(0);
  await expect(settings(page)).toHaveCount(0);
  await welcome(page).click();
  await expect(numberField(page)).toBeVisible();
});

test('signs a customer in at once while their gauge is still loading, and keeps them signed in', async ({
  page,
  bank,
}) => {
  await signInAndEndSession(page, bank);
  // The reload asks for a token while the former session has ended. This answer is held, so the
  // sign-in overtakes it.
  const release = await holdAnswer(bank, TOKEN, () => page.reload());
  bank.switches.delay('auth_info.json', 500);
  await welcome(page).click();
  await finishSignIn(page, bank, customers.camille);
  await expect(currentAccounts(page)).toBeVisible();
  // The answer belongs to the time before the sign-in. It arrives when the customer is already
  // signed in, and must not end their new session.
  release();
  // Opening another page shows that the session still works, which the home page already on the
  // screen wouldn't prove.
  await tab(page, 'Cartes').click();
  await expect(page.getByRole('heading', { name: 'Vos cartes' })).toBeVisible();
  await expect(numberField(page)).toHaveCount(0);
});

test('turns the gauge’s pages and shows the assistant at the foot, in the second layout', async ({
  page,
  bank,
}) => {
  // Both flags are set before the first page loads, so that the application starts with the second
  // layout.
  bank.switches.setRemoteFlag('jauge_kwibo_enabled', true);
  bank.switches.setRemoteFlag('gauge_home_settings', { enabled_for_particular_bank: true });
  await comeBack(page, bank);
  const banner = shown(page, 'Que puis-je faire pour vous ?');
  const question = button(page, 'Poser une question...');
  await button(page, 'Page suivante').click();
  await expect(settings(page)).toBeVisible();
  await expect(banner).toBeVisible();
  await expect(question).toBeVisible();
  await button(page, 'Masquer Kwibo').click();
  // The hidden button can be reached neither by a touch nor with the keyboard.
  await expect(question).toHaveCount(0);
  await expect(page.locator('[inert]', { hasText: 'Que puis-je faire pour vous ?' })).toHaveCSS(
    'opacity',
    '0',
  );
  // Leaving the page and returning brings back the assistant that was hidden a moment ago, so
  // hiding it lasts for one visit to the page.
  await button(page, 'Aide & Urgence').click();
  await back(page).click();
  await expect(question).toBeVisible();
  await question.click();
  await expect(
    page.frameLocator('iframe[title=Kwibo]').getByRole('heading', { name: 'Kwibo' }),
  ).toBeVisible();

  // With the same flags, this customer without an active gauge gets no banner of the assistant.
  await comeBack(page, bank, customers.private);
  await expect(shown(page, 'Voir mes notifications')).toBeVisible();
  await expect(banner).toHaveCount(0);
});

// Camille's gauge is requested and held, then another customer signs in and out on the same page.
// When the answer comes at last, it must not show her balance to them.
test('never shows a late gauge to the next customer', async ({ page, bank }) => {
  await comeBack(page, bank);
  await expect(showBalance(page)).toBeVisible();
  // Held before the glance at the sign-in, because returning from there sends the request that has
  // to be late.
  const release = bank.switches.hold(GAUGE);
  await glanceAtSignIn(page);
  await welcome(page).click();
  await finishSignIn(page, bank, customers.single);
  await signOut(page);
  release();
  await expect(shown(page, 'Consultez votre solde')).toBeVisible();
  await expect(showBalance(page)).toHaveCount(0);

  // A reload reads what the device has stored, so this shows that the late gauge wasn't kept there
  // either.
  await page.reload();
  await expect(shown(page, 'Consultez votre solde')).toBeVisible();
});

test('shows no gauge on a device that the bank no longer knows, and asks for the customer number', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  // The device still has its stored data, but the bank no longer accepts it. The page has to find
  // this out from the answer to the gauge.
  bank.switches.expireDevices();
  await page.reload();
  await expect(shown(page, 'Le chargement de la jauge a échoué')).toBeVisible();
  // The failure is told in the gauge's own place, without a dialog over the page.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await welcome(page).click();
  // An empty field means that the page doesn't offer the former customer's number any more.
  await expect(numberField(page)).toHaveValue('');
});
