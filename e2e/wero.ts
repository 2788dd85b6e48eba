import type { Page } from '@playwright/test';
import type { Bank } from './bank';

/** Brings the running application a link to the hub of payments between people. */
export const openWeroHub = (page: Page) =>
  page.evaluate(() => globalThis.__platform!.openApplicationLink!('zqaction://virements/wero'));

/** The customer has been shown around the hub before. */
export const skipWeroTour = (page: Page) =>
  page.addInitScript(() => {
    if (window.origin !== 'null') {
      localStorage.setItem('@GlobalStorage-storage/newWeroTourAlreadyPlayed', 'true');
    }
  });

/** The text of a customer's code; with an amount, in hundredths, it asks for that. */
export const codeOf = (bank: Bank, number: string, amount?: number) => {
  const customer = bank.world.customer(number)!;
  return { text: bank.world.codes.make({ customer, account: customer.accounts[0], amount }) };
};
