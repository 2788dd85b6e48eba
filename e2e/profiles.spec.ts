import type { Page } from '@playwright/test';
import {
  button,
  customers,
  enterNumber,
  expect,
  numberField,
  openSignIn,
  test,
  typeSecretCode,
} from './bank';

const NEXT_CUSTOMER = { authToken: 'token of the next', idStat: 'the next' };

/** Leaves the device with two customers, in the middle of a switch to the second one. */
const breakSwitchOff = (page: Page) =>
  page.evaluate((next) => {
    const profile = (localId: string, user: object) =>
      JSON.stringify({
        localId,
        label: 'Identifiant',
        serializedUserStorage: JSON.stringify(user),
        cookies: {},
      });
    const stored = {
      idList: '["0","1"]',
      lastUsedProfileId: '1',
      switchUnderWay: 'true',
      profile_0: profile('0', {}),
      profile_1: profile('1', next),
    };
    Object.entries(stored).forEach(([key, value]) => localStorage.setItem(`profile-storage/${key}`, value));
  }, NEXT_CUSTOMER);

const userValue = (page: Page, key: string) =>
  page.evaluate((name) => JSON.parse(localStorage.getItem(`@UserStore-storage/${name}`) ?? 'null'), key);

test('a sign-in that the bank answers after a switch leaves nothing to the next customer', async ({
  page,
  bank,
}) => {
  await openSignIn(page);
  await enterNumber(page, customers.single);
  await typeSecretCode(page, bank);
  await breakSwitchOff(page);
  const answerSignIn = bank.switches.hold('/sec/vk/authent.json');
  await button(page, 'Valider le code secret').click();
  await expect.poll(() => bank.log.read('/sec/vk/authent.json').length).toBe(1);

  await page.evaluate(() => globalThis.__platform!.openApplicationLink!('zqaction://entry'));
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  answerSignIn();
  await page.waitForTimeout(500);
  for (const [key, value] of Object.entries(NEXT_CUSTOMER)) {
    expect(await userValue(page, key)).toBe(value);
  }
  await button(page, 'Accéder à mes comptes').click();
  await expect(numberField(page)).toBeVisible();
});
