/*
 * Signs in, opens an account by its link and opens its menu, for the specs about account pages;
 * `openMenu` needs such a page on screen.
 */
import type { Page } from '@playwright/test';
import { customers, expect, signIn, type Bank } from './bank';
import { follow } from './screens';

export const back = (page: Page) =>
  page.getByRole('button', { name: "Retour à l'écran précédent" }).filter({ visible: true });

/**
 * An unknown label gives undefined despite the type, and fails only where the account is used.
 */
export const accountOf = (bank: Bank, label: string, number = customers.camille) =>
  bank.world.customer(number)!.accounts.find(({ terms }) => terms.label === label)!;

/** Opens an account by a link, so that it doesn't matter whether the home page shows it. */
export const openDetail = (page: Page, bank: Bank, label: string, number = customers.camille) =>
  follow(
    page,
    `zqaction://detail-prestation?idTechnique=${encodeURIComponent(accountOf(bank, label, number).technicalId)}`,
  );

export const signInTo = async (page: Page, bank: Bank, label: string, number = customers.camille) => {
  await signIn(page, bank, number);
  await openDetail(page, bank, label, number);
  await expect(page.getByRole('heading', { name: label, exact: true }).last()).toBeVisible();
};

/**
 * The returned locator is resolved at each use; this doesn't wait for the dialog itself.
 */
export const openMenu = async (page: Page) => {
  await page.getByRole('button', { name: "Plus d'actions possibles" }).filter({ visible: true }).click();
  return page.getByRole('dialog');
};
