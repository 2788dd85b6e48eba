/*
 * Checks that certain actions of a customer are reported for statistics with the right details.
 * Each row of the table gives a title, the steps that lead to the action, and the fields that the
 * report must contain. One loop turns the rows into tests, which run the steps and then search the
 * events recorded in the page.
 */
import type { Page } from '@playwright/test';
import { button, customers, expect, finishSignIn, signIn, test, type Bank } from './bank';
import { giveCamera } from './camera';
import { back, tab, welcome } from './screens';
import { openWeroHub, skipWeroTour } from './wero';

const events = (page: Page) =>
  page.evaluate(() => globalThis.__platform!.tagEvents!.map(({ event }) => event));

/**
 * The gauge is on the welcome screen, and the customer must be known to the phone. So this signs
 * in once, reloads to get back there, and then signs in a second time by pressing the gauge.
 */
const signInByGauge = async (page: Page, bank: Bank) => {
  await signIn(page, bank);
  await page.reload();
  await expect(welcome(page)).toBeVisible();
  await button(page, /^Le montant est actuellement masqué/).click();
  await finishSignIn(page, bank, customers.camille);
  await expect(page.getByRole('heading', { name: 'Compte courant' })).toBeVisible();
};

for (const [title, visit, event] of [
  [
    'the tab "Autres", of a customer who signed in by way of the gauge',
    async (page: Page, bank: Bank) => {
      await signInByGauge(page, bank);
      await tab(page, 'Autres').click();
    },
    { event: 'screen', page_category_1: 'autres', page_name: 'accueil', user_is_logged: 'true' },
  ],
  [
    'the scanner of QR codes',
    async (page: Page, bank: Bank) => {
      // The camera and the tour are dealt with before the sign-in, so that neither stands in the
      // way of the scanner.
      await giveCamera(page);
      await skipWeroTour(page);
      await signIn(page, bank);
      await openWeroHub(page);
      await button(page, /Scanner un QR Code Wero/).click();
    },
    { event: 'screen', page_category_2: 'qr-code', page_name: 'scan-qr-code' },
  ],
  [
    'the way back from the choice of a category',
    async (page: Page, bank: Bank) => {
      await signIn(page, bank);
      await button(page, /^Compte courant/).click();
      await page.getByText('BOULANGERIE').filter({ visible: true }).first().click();
      await page.getByRole('button', { name: /^modifier la catégorie/ }).click();
      await expect(button(page, 'Loisirs')).toBeVisible();
      await back(page).click();
    },
    { event_label: 'clic-sur-retour', page_name: 'choix-categorie', page_field_1: 'compte-a-vue' },
  ],
  [
    'the press on the account of a card, with the type that the bank gives the card',
    async (page: Page, bank: Bank) => {
      await signIn(page, bank, customers.single);
      await button(page, /^Carte Classique/).click();
      await button(page, 'Accéder aux détails du compte').click();
    },
    { event_label: 'clic-sur-consultation-compte', page_field_4: 'visa-classique' },
  ],
] as const) {
  test(`reports ${title}`, async ({ page, bank }) => {
    await visit(page, bank);
    // Events may be recorded after the press, hence the polling. `objectContaining` compares just
    // the fields in the row, so a report may carry more of them, and earlier events do not matter.
    await expect.poll(() => events(page)).toContainEqual(expect.objectContaining(event));
  });
}
