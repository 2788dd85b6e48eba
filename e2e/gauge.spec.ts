/*
 * Follows the gauge on the welcome page, which shows a known customer's balance before they sign
 * in. Each test first signs in and reloads, because the gauge needs a device that knows its
 * customer. From there the tests press the balance, turn the pages or open the settings, and check
 * where the customer lands and when a sign-in is asked for. The bank's log tells when data was
 * requested.
 */
import type { Page } from '@playwright/test';
import {
  button,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  numberField,
  signIn,
  test,
  type Bank,
} from './bank';
import { back, follow } from './screens';

const HIDDEN_BALANCE = 'Le montant est actuellement masqué. Appuyez pour voir les opérations';
const LAST_OPERATIONS = 'ope_compte.json';

/**
 * This button stands on the welcome page of a known device, so seeing it means that the reload has
 * finished.
 */
const access = (page: Page) => button(page, 'Accéder à mes comptes');

/** Opens the application again. The device now knows its customer. */
const comeBack = async (page: Page) => {
  // The reload drops what the page holds in memory. What the device has stored stays, so the
  // customer is known but has to sign in again.
  await page.reload();
  await expect(access(page)).toBeVisible();
};

/** Turns to the next page of the gauge with the keyboard. */
const turnPage = (page: Page) => page.getByRole('group', { name: /^Page \d sur \d$/ }).press('ArrowRight');

test('shows the balance when the customer asks for it, and hides it again when they return', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await comeBack(page);
  await expect(button(page, /Voir mes notifications$/)).toBeVisible();
  await expect(button(page, 'Aide & Urgence')).toBeVisible();

  // The bell belongs to its tile, so a press on it does the same.
  await page.getByRole('img', { name: 'Centre de notifications' }).click();
  // The notifications belong to a customer, so the press on the bell leads to the sign-in.
  await expect(numberField(page)).toBeVisible();
  await page.goBack();

  await button(page, 'Afficher le solde').click();
  // The accessible name carries the plain amount, while the visible text has the French format.
  await expect(button(page, /^Solde du compte : 2847.36 EUR/)).toHaveText('2 847,36 €');
  await expect(button(page, 'Masquer le solde')).toBeVisible();

  await access(page).click();
  await expect(numberField(page)).toBeVisible();
  await page.goBack();
  // The balance was visible before the customer left for the sign-in. Coming back must hide it
  // again.
  await expect(button(page, 'Afficher le solde')).toBeVisible();
  await expect(button(page, HIDDEN_BALANCE)).toBeVisible();
});

/** Has Camille come back to the welcome page, and press her hidden balance there. */
const pressHiddenBalance = async (page: Page, bank: Bank) => {
  await signIn(page, bank);
  await comeBack(page);
  await button(page, HIDDEN_BALANCE).click();
};

// The press is remembered across the sign-in: its customer lands on the operations, not on the
// home page.
test('opens the operations after a press on the hidden balance and a sign-in', async ({ page, bank }) => {
  await pressHiddenBalance(page, bank);
  await finishSignIn(page, bank, customers.camille);
  await expect(page.getByRole('heading', { name: 'Compte courant' })).toBeVisible();
});

test('leads back to the welcome page if the customer leaves the sign-in after a press on the balance', async ({
  page,
  bank,
}) => {
  await pressHiddenBalance(page, bank);
  await expect(numberField(page)).toBeVisible();
  await page.goBack();
  await expect(access(page)).toBeVisible();
});

// The remembered press belongs to Camille. It must not open an account for the other customer, nor
// leave a message.
test('leads to the home page after a press on the balance if another customer signs in', async ({
  page,
  bank,
}) => {
  await pressHiddenBalance(page, bank);
  await finishSignIn(page, bank, customers.single);
  await expect(currentAccounts(page)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

/**
 * Ways from the welcome page to something that belongs to the customer. The last two first open a
 * page that needs no sign-in and then go back, which must not be a way round it.
 */
const places: [string, (page: Page) => Promise<void>][] = [
  ['the balance', (page) => button(page, HIDDEN_BALANCE).click()],
  [
    'the settings',
    async (page) => {
      await turnPage(page);
      await button(page, "Paramétrer l'affichage de la jauge").click();
    },
  ],
  [
    'the cards behind a page for anybody',
    async (page) => {
      await button(page, 'Aide & Urgence').click();
      await button(page, 'Opposition carte').click();
      await back(page).click();
    },
  ],
  [
    'the accounts behind a link for anybody',
    async (page) => {
      await follow(page, 'zqaction://accueil/contact');
      await back(page).click();
    },
  ],
];
for (const [place, press] of places) {
  test(`a former session that comes back doesn’t open ${place}`, async ({ page, bank, context }) => {
    await signIn(page, bank);
    // Copies the cookies of the live session. They are put back after the reload, so the browser
    // has a session that the page hasn't started itself.
    const session = await context.cookies();
    await comeBack(page);
    await expect(button(page, HIDDEN_BALANCE)).toBeVisible();
    // Put back once the welcome page is complete, so that the cookies matter for the press that
    // follows and not for the loading.
    await context.addCookies(session);
    await press(page);
    await expect(numberField(page)).toBeVisible();
  });
}

// The operations cost a request of their own. It is made when their page is first shown, not when
// the gauge loads.
test('loads the last operations at the first look at them, once the customer has chosen to show them', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await comeBack(page);
  await turnPage(page);
  await button(page, "Paramétrer l'affichage de la jauge").click();
  await finishSignIn(page, bank, customers.camille);
  await page.getByRole('switch', { name: 'Encours CB' }).click();
  await page.getByRole('switch', { name: 'Dernières opérations comptabilisées' }).click();
  await button(page, 'Enregistrer les modifications').click();
  // Waits for the saving to reach the bank, because the reload that follows could cut it off.
  await expect.poll(() => bank.log.read('enregistrer.json')).toHaveLength(1);

  await comeBack(page);
  await expect(button(page, 'Afficher le solde')).toBeVisible();
  // The gauge has loaded by now and shows its first page, so an empty log proves that the
  // operations weren't fetched in advance.
  expect(bank.log.read(LAST_OPERATIONS)).toEqual([]);
  await turnPage(page);
  await expect(page.getByText('Solde actuel')).toBeVisible();
  // Takes the amounts that a screen reader would find and leaves out hidden copies. The list must
  // match in number and order: the balance, then four operations.
  await expect(page.locator('[dir=auto]:not([aria-hidden=true] *)', { hasText: /€$/ })).toHaveText([
    '2 847,36 €',
    '- 452,70 €',
    '45,00 €',
    '- 9,14 €',
    // Salary, for example, on its day of the month.
    /€$/,
  ]);
  // Exactly one request, so showing the page didn't load the operations twice.
  expect(bank.log.read(LAST_OPERATIONS)).toHaveLength(1);
});
