import type { Page } from '@playwright/test';
import { button, customers, enterNumber, expect, numberField, openSignIn, test } from './bank';

const RECOVERY = '/swm/swm-reattribution.html';

const back = (page: Page) => page.getByRole('button', { name: "Retour à l'écran précédent" });

/** The bank's page for customers who have forgotten their number. */
const openForgottenNumber = async (page: Page) => {
  await openSignIn(page);
  await page.getByLabel('Identifiant oublié').click();
  const website = page.frameLocator('iframe');
  await expect(website.getByRole('heading', { name: 'Retrouver mon code client' })).toBeVisible();
  return website;
};

test.beforeEach(({ bank }) => {
  bank.switches.setRemoteFlag('new_restitutionIdBad_enabled', true);
  bank.switches.setRemoteFlag('restitution_id_url', '/swm/swm-restitution.html?enseigne=zq');
});

test('going back leads through the pages that were read, then out of them', async ({ page }) => {
  const website = await openForgottenNumber(page);
  await expect(page.getByRole('heading', { name: 'Identifiant oublié' })).toBeVisible();
  await website.getByRole('link', { name: 'Code secret oublié' }).click();
  await expect(website.getByRole('heading', { name: 'Nouveau code secret' })).toBeVisible();

  await back(page).click();
  await expect(website.getByRole('heading', { name: 'Retrouver mon code client' })).toBeVisible();
  await back(page).click();
  await expect(numberField(page)).toBeVisible();
});

test('a page that cannot be loaded says why and can be asked for again', async ({ page, bank }) => {
  await openSignIn(page);
  await enterNumber(page, customers.single);
  bank.switches.fail(RECOVERY, { status: 0 });
  await page.getByLabel('Code secret oublié').click();

  await expect(page.getByText("Une erreur s'est produite lors du chargement de la page.")).toBeVisible();
  await button(page, 'Plus de détail').click();
  await expect(page.getByText('Le serveur ne répond pas.')).toBeVisible();

  bank.switches.repair();
  await button(page, 'Réessayer').click();
  const website = page.frameLocator('iframe');
  await expect(website.getByRole('heading', { name: 'Nouveau code secret' })).toBeVisible();
});
