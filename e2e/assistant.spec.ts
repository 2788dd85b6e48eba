import type { Page } from '@playwright/test';
import { button, currentAccounts, expect, signIn, test, type Bank } from './bank';
import { follow, tab } from './screens';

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

test('a question can be typed at once, over the accounts, which are there again afterwards', async ({
  page,
}) => {
  await tab(page, 'Kwibo').click();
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

test('the assistant marks its tab, until it is read or its customer leaves', async ({ page, bank }) => {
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
  await expect(tab(page, 'Kwibo')).toBeVisible();
  await expect(badge(page)).toHaveCount(0);
});

test('of two quick presses on the tabs below the panel, the last one counts', async ({ page }) => {
  await tab(page, 'Kwibo').click();
  await expect(questionField(page)).toBeFocused();
  await page.evaluate(() => {
    for (const name of ['Cartes', 'Autres']) {
      document.querySelector<HTMLElement>(`[role=tab][aria-label=${name}]`)!.click();
    }
  });
  await expect(frames(page)).toHaveCount(0);
  await expect(tab(page, 'Autres')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(currentAccounts(page)).toBeVisible();
});

test('the page can end itself', async ({ page }) => {
  await tab(page, 'Kwibo').click();
  await assistant(page).getByRole('button', { name: 'Fermer l’assistant' }).click();
  await expect(frames(page)).toHaveCount(0);
  await expect(currentAccounts(page)).toBeVisible();
});

test('without its page the panel says so, and the tabs still lead away', async ({ page }) => {
  await page.route('**/icd/pch/index-public.html', (route) => route.abort());
  await tab(page, 'Kwibo').click();
  await expect(page.getByText("Une erreur s'est produite lors du chargement de la page.")).toBeVisible();
  await tab(page, 'Cartes').click();
  await expect(frames(page)).toHaveCount(0);
  await expect(tab(page, 'Cartes')).toHaveAttribute('aria-selected', 'true');
});

test('a link that leads elsewhere closes the panel', async ({ page }) => {
  await tab(page, 'Kwibo').click();
  await expect(questionField(page)).toBeFocused();
  await follow(page, 'zqaction://autres/parametres-cookies');
  await expect(page.getByRole('heading', { name: 'Paramétrer mes cookies' }).first()).toBeVisible();
  await expect(frames(page)).toHaveCount(0);
});

test('a link opens the assistant in full screen, and back leads to where that was', async ({ page }) => {
  await tab(page, 'Autres').click();
  await follow(page, 'zqaction://kwibo');
  await expect(questionField(page)).toBeFocused();
  await expect(tab(page, 'Autres')).toBeHidden();
  await page.goBack();
  await expect(frames(page)).toHaveCount(0);
  await expect(tab(page, 'Autres')).toHaveAttribute('aria-selected', 'true');
});

test('the banner offers the assistant over the accounts, and keeps away once it was dismissed', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('kwibo_banner_settings', {
    enabled: true,
    firstEligibleSession: 1,
    repeatEverySessionsAfterDismiss: 2,
    maxPassiveShowsWithoutAction: 5,
  });
  await signIn(page, bank);
  await expect(banner(page)).toBeInViewport({ ratio: 1 });
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, 300);
  await expect(banner(page)).toHaveCount(0);
  await page.mouse.wheel(0, -100);
  await expect(banner(page)).toBeInViewport({ ratio: 1 });

  await button(page, 'Masquer Kwibo').dblclick();
  await expect(banner(page)).toHaveCount(0);
  await signIn(page, bank);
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
