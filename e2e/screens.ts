import type { Page } from '@playwright/test';
import { button, expect } from './bank';

/**
 * Elements that journeys look for on many screens. A stack keeps the screens below in the page, but hides
 * them.
 */
export const back = (page: Page) =>
  button(page, "Retour à l'écran précédent").filter({ visible: true }).last();
export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
/**
 * Opens the tab "Cartes". The tab is near the button that signs. A press on it right after that button counts
 * as the second half of a double press and does nothing, so this tries until the tab is open.
 */
export const leaveForCards = (page: Page) =>
  expect(async () => {
    await tab(page, 'Cartes').click();
    await expect(tab(page, 'Cartes')).toHaveAttribute('aria-selected', 'true', { timeout: 500 });
  }).toPass();

export const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name, exact: true }).filter({ visible: true }).first();
export const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
/** Text that a screen reader says as soon as it appears. */
export const said = (page: Page, text: string) =>
  page.locator('[aria-live="polite"]').filter({ hasText: text });

/** Presses the first visible button whose name matches. A text can be a part of the name. */
export const choose = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();

export const amountField = (page: Page) =>
  page.getByRole('textbox', { name: 'Montant' }).filter({ visible: true });

/** Button that is only there while nobody is signed in. */
export const welcome = (page: Page) => button(page, 'Accéder à mes comptes');

/** Opens the application while nobody is signed in. */
export const openWelcome = async (page: Page) => {
  await page.goto('/');
  await expect(welcome(page)).toBeVisible();
};

export const signOut = async (page: Page) => {
  await button(page, 'Se déconnecter').click();
  await expect(welcome(page)).toBeVisible();
};

/** Opens a link in the running application, as if it came from outside. */
export const follow = (page: Page, link: string) =>
  page.evaluate((url) => globalThis.__platform!.openApplicationLink!(url), link);

/** Starts the application with a link. */
export const startWith = (page: Page, link: string) => page.goto(`/lien?url=${encodeURIComponent(link)}`);

/** Returns a link with a payload, which names a place by its code. */
export const payloadLink = (payload: object) =>
  `zqaction://${Buffer.from(JSON.stringify(payload)).toString('base64')}`;
