import type { Page } from '@playwright/test';
import { customers, enterSecretCode, expect, ownPhone, signIn, type Bank } from './bank';
import { amountField, follow } from './screens';

/** Opens the hub of Wero in the running application, by a link. */
export const openWeroHub = (page: Page) => follow(page, 'zqaction://virements/wero');

/** Marks the guided tour of the hub as seen, so that it doesn't open. */
export const skipWeroTour = (page: Page) =>
  page.addInitScript(() => {
    if (window.origin !== 'null') {
      localStorage.setItem('@GlobalStorage-storage/newWeroTourAlreadyPlayed', 'true');
    }
  });

/** Returns the text of a customer's QR code. With an amount in hundredths, the code asks for that money. */
export const codeOf = (bank: Bank, number: string, amount?: number) => {
  const customer = bank.world.customer(number)!;
  return { text: bank.world.codes.make({ customer, account: customer.accounts[0], amount }) };
};

export const title = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).filter({ visible: true });
export const hub = (page: Page) => title(page, 'QR Code Wero');
export const recap = (page: Page) => title(page, 'Récapitulatif');
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();

/** Operation in the list on the bank's own page. */
export const operation = (page: Page, text: RegExp) =>
  page.frameLocator('iframe').getByRole('listitem').filter({ hasText: text });

/**
 * Signs Camille in on a phone whose contacts are Baptiste and Anna. Wero knows both. Baptiste is a customer
 * of this bank too, so a journey can see the money arrive.
 */
export const signInWithContacts = async (page: Page, bank: Bank, { hasPhone = true } = {}) => {
  const { tiers } = bank.world.customer(customers.single)!;
  bank.switches.changeCustomer(customers.single, { tiers: { ...tiers, HI425: 'true' } });
  if (hasPhone) {
    await ownPhone(page, bank, customers.camille);
  }
  await page.addInitScript((number) => {
    const contacts = [
      { givenName: 'Baptiste', phoneNumbers: [{ label: 'mobile', number }] },
      { givenName: 'Anna', emailAddresses: [{ email: 'anna.keller@example.net' }] },
    ];
    globalThis.__platform = { ...globalThis.__platform, contacts };
  }, `06 ${customers.single}`);
  await skipWeroTour(page);
  await signIn(page, bank);
};

/** Fills in a payment of 12,50 € to Baptiste, from the home page or the hub up to the recap. */
export const fillPayment = async (page: Page) => {
  await press(page, 'Envoyer');
  await expect(title(page, 'Quel montant ?')).toBeVisible();
  await amountField(page).fill('12,50');
  await press(page, 'Continuer');
  await press(page, /Compte courant/);
  await press(page, /^Baptiste.*contact atteignable/);
  await expect(recap(page)).toBeVisible();
};

export const approve = async (page: Page, bank: Bank) => {
  await press(page, "Accepter l'opération");
  await enterSecretCode(page, bank);
};

/** Fills in a request of 60 € to Anna, from the home page or the hub up to the recap. */
export const fillRequest = async (page: Page) => {
  await press(page, 'Demander');
  await amountField(page).fill('60');
  await press(page, 'Continuer');
  await press(page, /^Anna.*contact atteignable/);
  await press(page, /Compte courant/);
  await expect(recap(page)).toBeVisible();
};
