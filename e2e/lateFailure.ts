import type { Page } from '@playwright/test';
import { expect, type Bank } from './bank';
import { follow } from './screens';

export const CARDS = 'getListeCartes-authsec.json';

/**
 * Makes the next request of a service fail, and holds this answer back. Returns a function that releases it,
 * and then expects no message over what the customer sees.
 */
export const holdFailure = (page: Page, bank: Bank, path: string) => {
  const release = bank.switches.hold(path);
  bank.switches.fail(path, { status: 503, times: 1 });
  return async () => {
    const failure = page.waitForResponse((response) => response.url().includes(path));
    release();
    await (await failure).finished();
    await expectNoMessage(page);
  };
};

/** Expects that no message appears. It would come a moment after the failure. */
export const expectNoMessage = async (page: Page) => {
  await page.waitForTimeout(500);
  await expect(page.getByRole('dialog')).toHaveCount(0);
};

/** Opens the cards while the bank still holds back their failure. Returns the function of `holdFailure`. */
export const leaveSlowCards = async (page: Page, bank: Bank) => {
  const failCards = holdFailure(page, bank, CARDS);
  await follow(page, 'zqaction://cartes');
  await expect.poll(() => bank.log.read(CARDS).length).toBe(1);
  return failCards;
};
