import type { Page } from '@playwright/test';
import { button, expect, numberField, signIn, test } from './bank';

const HIDDEN_BALANCE = 'Le montant est actuellement masqué. Appuyez pour voir les opérations';

const access = (page: Page) => button(page, 'Accéder à mes comptes');

/** The device has come to know its customer, who opens the application anew. */
const comeBack = async (page: Page) => {
  await page.reload();
  await expect(access(page)).toBeVisible();
};

test('the balance shows when its customer asks for it, and is hidden again when they come back', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await comeBack(page);
  await expect(button(page, /Voir mes notifications$/)).toBeVisible();
  await expect(button(page, 'Aide & Urgence')).toBeVisible();

  await button(page, 'Afficher le solde').click();
  await expect(button(page, /^Solde du compte : 2847.36 EUR/)).toHaveText('2 847,36 €');
  await expect(button(page, 'Masquer le solde')).toBeVisible();

  await access(page).click();
  await expect(numberField(page)).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Afficher le solde')).toBeVisible();
  await expect(button(page, HIDDEN_BALANCE)).toBeVisible();
});
