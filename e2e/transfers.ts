import type { Page } from '@playwright/test';
import { button, enterSecretCode, expect, type Bank } from './bank';
import { amountField, choose, heading, tab } from './screens';

/**
 * Opens a new transfer, and chooses who is paid and which account pays. The step for the amount comes next.
 */
export const startTransfer = async (page: Page, to: RegExp, from = /Compte courant/) => {
  await tab(page, 'Virements').click();
  await choose(page, 'Virements');
  await expect(heading(page, /Depuis\s+quel compte/)).toBeVisible();
  await choose(page, from);
  await choose(page, to);
};

export const typeAmount = async (page: Page, amount: string) => {
  await amountField(page).fill(amount);
  await button(page, 'Valider le montant').click();
};

/** Fills in the steps of a transfer that follow the amount, up to the recap. */
export const chooseKindAndReason = async (page: Page, kind = /^Virement classique/) => {
  await choose(page, kind);
  await button(page, 'Loyer').click();
  await button(page, 'Suivant').click();
};

/** Sentence that confirms an order for a transfer. */
export const taken = (page: Page) => page.getByText('a bien été pris en compte le').filter({ visible: true });

/** Orders the transfer of the recap with the secret code, up to the page that confirms it. */
export const orderTransfer = async (page: Page, bank: Bank) => {
  await button(page, 'Valider le virement').click();
  await enterSecretCode(page, bank);
  await expect(taken(page)).toBeVisible();
};

/** Opens the list of the transfers that the customer has ordered, both coming and past ones. */
export const openOrders = async (page: Page) => {
  await tab(page, 'Virements').click();
  await button(page, 'Suivi virements').click();
  await button(page, 'Virements').filter({ visible: true }).click();
};

export const openBeneficiaries = async (page: Page) => {
  await tab(page, 'Virements').click();
  await button(page, /^Gestion\s+bénéficiaires$/).click();
};

/** Deletes the beneficiary whose details are open, and confirms it. */
export const deleteBeneficiary = async (page: Page) => {
  await button(page, 'Supprimer').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Supprimer' }).click();
};
