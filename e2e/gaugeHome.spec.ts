import type { Page } from '@playwright/test';
import { button, expect, numberField, signIn, test } from './bank';

const access = (page: Page) => button(page, 'Accéder à mes comptes');

/** The device has come to know its customer, who opens the application anew. */
const comeBack = async (page: Page) => {
  await page.reload();
  await expect(access(page)).toBeVisible();
};

test('a customer whom the device knows sees their gauge, and signs in from there', async ({ page, bank }) => {
  await signIn(page, bank);
  await comeBack(page);
  await expect(button(page, 'Afficher le solde')).toBeVisible();
  await access(page).click();
  await expect(numberField(page)).toBeVisible();
});
