import type { Page } from '@playwright/test';
import { follow } from './screens';

/**
 * Page of the bank on screen. This is usually the test page, which can call every method of the application.
 */
export const testPage = (page: Page) =>
  page.locator('iframe').filter({ visible: true }).last().contentFrame();

export const openTestPage = async (page: Page) => {
  // Opens the page by a link, because a reload would end the session, as on a phone.
  await follow(page, 'zorvan://autres/webview?url=/sbm-mob/mob/sbm-test.html');
  await testPage(page).getByRole('button', { name: 'Appeler' }).waitFor();
};

/** Calls a method of the application. The parameters are sent as JSON, but a text is sent as it is. */
export const call = async (page: Page, method: string, parameters: object | string = {}) => {
  const text = typeof parameters === 'string' ? parameters : JSON.stringify(parameters);
  await testPage(page).getByLabel('Méthode', { exact: true }).fill(method);
  await testPage(page).getByLabel('Paramètres (JSON)').fill(text);
  await testPage(page).getByRole('button', { name: 'Appeler' }).click();
};

/** Calls a method from the test page, even if another screen covers it. */
export const callFromBehind = (page: Page, method: string, parameters: object = {}) =>
  page
    .frame({ url: /sbm-test/ })!
    .evaluate(`native_interaction_method('${method}', '${JSON.stringify(parameters)}')`);

/**
 * Returns the answers of the application so far. Each has the name of the page's function, and the values as
 * JSON.
 */
export const answers = (page: Page) =>
  testPage(page).getByRole('log', { name: 'Réponses' }).getByRole('listitem');
