/*
 * Opens the developers' tools, which the program normally hides, and tries them. The setting that
 * hides them is changed in the scripts on their way to the browser, so useTestBuild has to run
 * before the sign-in loads the page. After that, openTools reaches the list, and the tests open a
 * tool and return to the list for the next one.
 */
import type { Page } from '@playwright/test';
import { button, expect, signIn, test } from './bank';
import { back } from './screens';

/**
 * In the built script !1 stands for false, and the replacement !0 for true.
 */
const SETTING = 'showTest:!1';

/**
 * Adds the developers' tools by changing one setting in the program. Returns a function that counts the
 * places where it was changed.
 */
const useTestBuild = async (page: Page) => {
  let count = 0;
  await page.route(/\.js(\?|$)/, async (route) => {
    const response = await route.fetch();
    const script = await response.text();
    // Splitting at the setting gives one piece more than there are matches: a script with one
    // match yields two pieces and adds 1.
    count += script.split(SETTING).length - 1;
    await route.fulfill({ response, body: script.replace(SETTING, 'showTest:!0') });
  });
  return () => count;
};

const openTools = async (page: Page) => {
  await page.getByRole('tab', { name: /Autres/ }).click();
  await button(page, 'Test').click();
  await expect(tool(page, 'UserAgentHandler')).toBeVisible();
};

const tool = (page: Page, name: string) => button(page, name);

test('lets developers change the user agent, and clear the data on the device', async ({ page, bank }) => {
  const settings = await useTestBuild(page);
  await signIn(page, bank);
  // Exactly one place is expected. Zero would mean that the setting is now written differently,
  // and with more, replace would change only the first in a script.
  expect(settings()).toBe(1);
  await openTools(page);
  await tool(page, 'UserAgentHandler').click();
  const field = page.getByRole('textbox', { name: 'User Agent' });
  await expect(field).toHaveValue(/^Z'Idade/);
  await field.fill('Essai/1');
  await button(page, 'Valider').click();
  await expect(page.getByText('Le changement a bien été pris en compte.')).toBeVisible();
  await button(page, 'OK').click();
  // Leaving the tool and opening it again shows that the value was stored and isn't just left over
  // in the field.
  await back(page).click();
  await tool(page, 'UserAgentHandler').click();
  await expect(field).toHaveValue('Essai/1');
  await button(page, 'Reset').click();
  await expect(field).toHaveValue(/^Z'Idade/);
  await back(page).click();

  const storedKeys = () =>
    page.evaluate(() => Object.keys(localStorage).filter((key) => /^@?(User|Global|profile)/.test(key)));
  // Finding a key first gives the later empty list a meaning. The pattern allows for a leading @,
  // as in this key.
  expect(await storedKeys()).toContain('@UserStore-storage/authToken');
  await button(page, 'clearDeviceData').click();
  expect(await storedKeys()).toEqual([]);
  await expect(tool(page, 'UserAgentHandler')).toBeVisible();
  // Clearing the device also signs the customer out at the bank, with a single request.
  await expect.poll(() => bank.log.read('/logout.json').length).toBe(1);
});

test('opens every tool', async ({ page, bank }) => {
  await useTestBuild(page);
  await signIn(page, bank);
  await openTools(page);

  await tool(page, 'ContextualHelpTester').click();
  await button(page, 'Start').click();
  const step = (name: string) => page.getByRole('heading', { name });
  await expect(step('Logout Icon')).toBeVisible();
  await button(page, 'Suivant').click();
  await expect(step('First Step')).toBeVisible();
  // Going back in the history has to close the guided tour.
  await page.goBack();
  await expect(step('First Step')).toHaveCount(0);

  await tool(page, 'GetCookiesFromWebView').click();
  await page.locator('iframe[src*="sbm-conseiller"]').waitFor();
  const shown: string[] = [];
  // The listener is added before the press. A dialog blocks the page until it is answered, so it
  // is dismissed as soon as its type is noted.
  page.once('dialog', (dialog) => {
    shown.push(dialog.type());
    void dialog.dismiss();
  });
  await button(page, 'Get all cookies').click();
  await expect.poll(() => shown).toEqual(['alert']);
  await back(page).click();

  await tool(page, 'Show App Revive Content').click();
  await expect(page.getByText('Pas de données').first()).toBeVisible();
  await back(page).click();

  await tool(page, 'Firebase').click();
  await page.getByRole('textbox').fill('bonjour');
  await button(page, 'crashlytics.log').click();
  // The typed word comes out behind a fixed text, so bonjour becomes the full line expected here.
  expect(await page.evaluate(() => globalThis.__platform!.breadcrumbs)).toContain(
    'Test crashlytics log bonjour',
  );
  await button(page, 'Afficher la liste des remote config').click();
  await expect(page.getByText('multiprofile_enabled')).toBeVisible();
});
