/*
 * Checks that a version below the minimum is held on the update page, whose one button opens the
 * store, and that the start goes on when the store has nothing newer. The tests share `open`,
 * which sets the bank's remote flag and a fake store offer before the page loads, so both are
 * there at the first start.
 */
import type { Page } from '@playwright/test';
import { button, expect, test, type Bank } from './bank';
import { follow } from './screens';

const TITLE = 'Mettre à jour l’application';
const STORE_PAGE = '/informations-mentions-legales';

/** Opens the application while the bank asks for a version that the customer doesn't have. */
const open = async (page: Page, bank: Bank, shouldUpdate: boolean, address = '/') => {
  bank.switches.setRemoteFlag('in_app_update_settings', { enabled: true, minimum_version: '99.0.0' });
  // The script has to be registered before `goto`, because it runs ahead of the page's own code.
  // It is serialized into the browser, so it sees only the values passed as its argument, not the
  // variables of this module.
  await page.addInitScript(
    ([isThere, path]) => {
      const other = { trackViewUrl: location.origin + path };
      globalThis.__platform = { storeOffer: { shouldUpdate: isThere, storeVersion: '99.0.0', other } };
    },
    [shouldUpdate, STORE_PAGE] as const,
  );
  await page.goto(address);
};

test('leads from a version that is too old to the store, and nowhere else', async ({ page, bank }) => {
  await open(page, bank, true);
  await expect(page.getByText(TITLE)).toBeVisible();
  await expect(page.getByRole('button')).toHaveCount(1);
  // Listening starts before the click, or a popup that opens quickly would be missed.
  const popup = page.waitForEvent('popup');
  await button(page, "Mise à jour de l'application").click();
  expect((await popup).url()).toContain(STORE_PAGE);

  // Neither a link nor a shortcut leads past this page.
  await follow(page, 'zqaction://virements');
  await page.evaluate(() => globalThis.__platform!.tapShortcut!('Comptes'));
  // The button count is already right before a wrong navigation could happen, so the check would
  // pass too early without this pause.
  await page.waitForTimeout(500);
  await expect(page.getByRole('button')).toHaveCount(1);
  await expect(page.getByText(TITLE)).toBeVisible();
});

test('stops a version that is too old even if a link has started it', async ({ page, bank }) => {
  await open(page, bank, true, '/virements');
  await expect(page.getByText(TITLE)).toBeVisible();
  await expect(page.getByRole('button')).toHaveCount(1);
});

test('starts as usual if the store has no newer version', async ({ page, bank }) => {
  // The flag still demands 99.0.0 here. Only `shouldUpdate` differs from the tests above, so this
  // shows that the store's answer decides.
  await open(page, bank, false);
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  await page.waitForTimeout(500);
  await expect(page.getByText(TITLE)).toHaveCount(0);
});
