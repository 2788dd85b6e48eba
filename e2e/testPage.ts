import type { Page } from '@playwright/test';

/** The page of the bank that is shown: as a rule the one that calls every method of the application. */
export const testPage = (page: Page) =>
  page.locator('iframe').filter({ visible: true }).last().contentFrame();

export const openTestPage = async (page: Page) => {
  // As on a phone, a reload would end the session.
  await page.evaluate(() =>
    globalThis.__platform!.openApplicationLink!('zorvan://autres/webview?url=/sbm-mob/mob/sbm-test.html'),
  );
  await testPage(page).getByRole('button', { name: 'Appeler' }).waitFor();
};

/** The parameters travel as JSON; a text goes as it is. */
export const call = async (page: Page, method: string, parameters: object | string = {}) => {
  const text = typeof parameters === 'string' ? parameters : JSON.stringify(parameters);
  await testPage(page).getByLabel('Méthode', { exact: true }).fill(method);
  await testPage(page).getByLabel('Paramètres (JSON)').fill(text);
  await testPage(page).getByRole('button', { name: 'Appeler' }).click();
};

/** What the application has answered so far: the function that it called, and the values as JSON. */
export const answers = (page: Page) =>
  testPage(page).getByRole('log', { name: 'Réponses' }).getByRole('listitem');
