/*
 * Checks an assistant that opens in an iframe below the page's tabs, from its tab, a link or a
 * banner. The remote flag that offers it is set before every test signs in, so each journey starts
 * on the accounts with the tab on offer. The small helpers at the top return locators, which look
 * at the page anew at each use. A journey therefore proves that the panel has closed by waiting
 * until no iframe is left, and then checks which page and tab the customer is back on.
 */
import type { Page } from '@playwright/test';
import { button, currentAccounts, expect, signIn, test, type Bank } from './bank';
import { follow, tab } from './screens';

/**
 * Looks inside the iframe, whereas `frames` counts the iframe element itself and so can tell that
 * it is gone.
 */
const assistant = (page: Page) => page.frameLocator('iframe[title=Kwibo]');
const frames = (page: Page) => page.locator('iframe[title=Kwibo]');
const questionField = (page: Page) => assistant(page).getByLabel('Votre question');
const banner = (page: Page) => page.getByText('Que puis-je faire pour vous ?');
const badge = (page: Page) => page.getByTestId('kwibo-badge').filter({ visible: true });

const offerAssistant = (bank: Bank) =>
  bank.switches.setRemoteFlag('kwibo_tabbar_settings', {
    enabled: true,
    label: 'Kwibo',
    enabled_for_private_bank: false,
  });

test.beforeEach(async ({ page, bank }) => {
  offerAssistant(bank);
  await signIn(page, bank);
});

test('lets the customer type a question at once, and returns to the accounts afterwards', async ({
  page,
}) => {
  await tab(page, 'Kwibo').click();
  // The keyboard types into whatever has the focus, so the question would get lost if this didn't
  // wait for the field.
  await expect(questionField(page)).toBeFocused();
  await page.keyboard.type('Quel est mon plafond ?');
  await page.keyboard.press('Enter');
  await expect(assistant(page).getByText('Le plafond de votre carte')).toBeVisible();
  await expect(tab(page, 'Kwibo')).toHaveAttribute('aria-selected', 'true');

  await tab(page, 'Kwibo').click();
  await expect(frames(page)).toHaveCount(0);
  await expect(currentAccounts(page)).toBeVisible();
  await expect(tab(page, 'Accueil')).toHaveAttribute('aria-selected', 'true');
});

test('marks the assistant’s tab until the customer reads the answer or signs out', async ({ page, bank }) => {
  // Opens and closes the panel around one press, so the badge is checked while the panel is
  // closed.
  const ask = async (name: string) => {
    await tab(page, 'Kwibo').click();
    await expect(questionField(page)).toBeFocused();
    await assistant(page).getByRole('button', { name }).click();
    await tab(page, 'Kwibo').click();
    await expect(frames(page)).toHaveCount(0);
  };
  await ask('Me prévenir d’une réponse');
  await expect(badge(page)).toHaveCount(1);
  await ask('J’ai lu la réponse');
  await expect(badge(page)).toHaveCount(0);

  await ask('Me prévenir d’une réponse');
  await button(page, 'Se déconnecter').click();
  await signIn(page, bank);
  // Without this wait, the check for no badge could pass before the tabs are on screen.
  await expect(tab(page, 'Kwibo')).toBeVisible();
  await expect(badge(page)).toHaveCount(0);
});

test('opens the last of two tabs that are pressed quickly below the panel', async ({ page }) => {
  await tab(page, 'Kwibo').click();
  await expect(questionField(page)).toBeFocused();
  // Presses both tabs within one script, so the page can't finish closing the panel between them.
  // Separate clicks by Playwright would leave it time.
  await page.evaluate(() => {
    for (const name of ['Cartes', 'Autres']) {
      document.querySelector<HTMLElement>(`[role=tab][aria-label=${name}]`)!.click();
    }
  });
  await expect(frames(page)).toHaveCount(0);
  await expect(tab(page, 'Autres')).toHaveAttribute('aria-selected', 'true');
  // A single step back reaches the accounts, so neither the panel nor the first tab may stay in
  // the history.
  await page.goBack();
  await expect(currentAccounts(page)).toBeVisible();
});

test('closes the panel when its page asks for that', async ({ page }) => {
  await tab(page, 'Kwibo').click();
  await assistant(page).getByRole('button', { name: 'Fermer l’assistant' }).click();
  await expect(frames(page)).toHaveCount(0);
  await expect(currentAccounts(page)).toBeVisible();
});

test('shows a failure if the assistant’s page can’t be loaded, and the tabs still work', async ({ page }) => {
  await page.route('**/icd/pch/index-public.html', (route) => route.abort());
  await tab(page, 'Kwibo').click();
  await expect(page.getByText("Une erreur s'est produite lors du chargement de la page.")).toBeVisible();
  await tab(page, 'Cartes').click();
  await expect(frames(page)).toHaveCount(0);
  await expect(tab(page, 'Cartes')).toHaveAttribute('aria-selected', 'true');
});

test('closes the panel when a link opens another place', async ({ page }) => {
  await tab(page, 'Kwibo').click();
  await expect(questionField(page)).toBeFocused();
  await follow(page, 'zqaction://autres/parametres-cookies');
  await expect(page.getByRole('heading', { name: 'Paramétrer mes cookies' }).first()).toBeVisible();
  await expect(frames(page)).toHaveCount(0);
});

test('opens the assistant in full screen from a link, and returns to the same tab afterwards', async ({
  page,
}) => {
  await tab(page, 'Autres').click();
  await follow(page, 'zqaction://kwibo');
  await expect(questionField(page)).toBeFocused();
  // Tells the full screen from the panel, which leaves the tabs in reach.
  await expect(tab(page, 'Autres')).toBeHidden();
  await page.goBack();
  await expect(frames(page)).toHaveCount(0);
  await expect(tab(page, 'Autres')).toHaveAttribute('aria-selected', 'true');
});

test('offers the assistant in a banner, and skips the next sign-in after the customer has closed it', async ({
  page,
  bank,
}) => {
  // The customer is already signed in at this point, so the banner's settings are followed by
  // another sign-in.
  bank.switches.setRemoteFlag('kwibo_banner_settings', {
    enabled: true,
    firstEligibleSession: 1,
    repeatEverySessionsAfterDismiss: 2,
    maxPassiveShowsWithoutAction: 5,
  });
  await signIn(page, bank);
  await expect(banner(page)).toBeInViewport({ ratio: 1 });
  // The wheel scrolls what is under the pointer, so the pointer is moved onto the page first.
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, 300);
  await expect(banner(page)).toHaveCount(0);
  // Scrolling down by 300 hides the banner, and 100 back up must be enough to show it, though the
  // page isn't at its top yet.
  await page.mouse.wheel(0, -100);
  await expect(banner(page)).toBeInViewport({ ratio: 1 });

  await button(page, 'Masquer Kwibo').dblclick();
  await expect(banner(page)).toHaveCount(0);
  await signIn(page, bank);
  // A banner that comes late would be missed without this pause, because a count of 0 passes at
  // once. With a repeat value of 2, the first sign-in after the dismissal shows none, and the
  // second shows it again.
  await page.waitForTimeout(500);
  await expect(banner(page)).toHaveCount(0);
  await signIn(page, bank);
  await expect(banner(page)).toBeInViewport({ ratio: 1 });

  await button(page, 'Poser une question...').click();
  await expect(banner(page)).toHaveCount(0);
  await expect(questionField(page)).toBeFocused();
  await tab(page, 'Kwibo').click();
  await expect(frames(page)).toHaveCount(0);
  await expect(banner(page)).toHaveCount(0);
});
