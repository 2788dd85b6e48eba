/*
 * Follows a visitor who isn't signed in through the two ways to resume a request, then back to the
 * start. The agency way stays in the application and shows its content in an iframe, while the
 * website way opens popups over an unchanged screen. The steps back at the end must uncover the
 * earlier screens in reverse order.
 */
import type { Page } from '@playwright/test';
import { button, expect, test } from './bank';

const title = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).filter({ visible: true });
const back = (page: Page) => button(page, "Retour à l'écran précédent").filter({ visible: true }).click();

test('continues a request for an account where it began: in an agency, or on the website', async ({
  page,
}) => {
  await page.goto('/');
  await button(page, "J'ai déjà initié une demande").click();
  await expect(title(page, 'Demande initiée')).toBeVisible();

  await button(page, 'En agence').click();
  await expect(title(page, 'Connexion')).toBeVisible();
  await expect(page.frameLocator('iframe').getByText('Demande en agence')).toBeVisible();
  await back(page);

  await button(page, 'En ligne').click();
  for (const [open, heading] of [
    [button(page, 'Finaliser ma demande'), 'Finaliser ma demande'],
    [page.getByRole('link', { name: 'Je souhaite ouvrir un compte' }), 'Demander un compte'],
  ] as const) {
    // The wait starts before the click, since a popup that opens at once would otherwise be
    // missed.
    const [outside] = await Promise.all([page.waitForEvent('popup'), open.click()]);
    await expect(outside.getByRole('heading', { name: heading })).toBeVisible();
    await outside.close();
    await expect(title(page, "S'authentifier")).toBeVisible();
  }

  await back(page);
  await expect(title(page, 'Demande initiée')).toBeVisible();
  await back(page);
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
});
