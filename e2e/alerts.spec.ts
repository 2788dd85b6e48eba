/*
 * Checks the alerts on the home page: how they load, how closing or opening one marks it as read,
 * and where they lead. Most tests wait for the cards after the sign-in, act on one and then
 * compare the page with the bank's own record and its log. By holding back, failing or ending the
 * session, they also show that alerts neither block the rest of the page nor reach another
 * customer.
 */
import type { Page } from '@playwright/test';
import { button, currentAccounts, customers, expect, finishSignIn, giveUpSignIn, signIn, test } from './bank';
import { back } from './screens';

const LIST = 'alertesnonlues-authsec.json';
const READ = 'modifieralertealue-authsec.json';

/**
 * The text becomes part of a pattern, so characters with a special meaning there would have to be
 * escaped by the caller.
 */
const card = (page: Page, text: string) =>
  page.getByRole('button', { name: new RegExp(`^notification .*${text}`) });
const cards = (page: Page) => page.getByRole('button', { name: /^notification / });
const cross = (page: Page) => button(page, 'fermer la notification');
const placeholder = (page: Page) => page.getByRole('progressbar', { name: 'Chargement en cours' });
const shownPage = (page: Page, address: string) => page.frameLocator(`iframe[src*="${address}"]`);

test('marks an alert as read once it is closed or opened', async ({ page, bank }) => {
  // Held back so that the placeholder stays long enough to be seen.
  const answer = bank.switches.hold(LIST);
  await signIn(page, bank);
  await expect(button(page, /^Compte joint/)).toBeVisible();
  // Waits until only the alerts are still loading, because other parts of the page have placeholders, too.
  await expect(placeholder(page)).toHaveCount(1);
  await expect(cards(page)).toHaveCount(0);
  answer();
  await expect(cards(page)).toHaveCount(2);
  await expect(placeholder(page)).toHaveCount(0);

  // The second click of the double press lands on the other card, which must stay.
  await cross(page).first().dblclick();
  await expect(cards(page)).toHaveCount(1);
  // The order is that of the cards: the first has just been closed, the second will be opened.
  const [closed, opened] = bank.world.customer(customers.camille)!.alerts;
  // The bank learns of it by a call of its own, hence the polling. The second alert must still be
  // unmarked, which proves that the double press did not reach it.
  await expect.poll(() => [closed.isRead, opened.isRead]).toEqual([true, undefined]);

  await card(page, 'Un nouvel appareil').click();
  await expect(page.getByRole('heading', { name: 'Notification', exact: true }).first()).toBeVisible();
  await expect(
    shownPage(page, `detail/${opened.id}`).getByRole('article').getByText(opened.text),
  ).toBeVisible();
  await back(page).click();
  await expect(currentAccounts(page)).toBeVisible();
  await expect(cards(page)).toHaveCount(0);
  // Exactly one call for each alert, in the order of the customer's actions. Parameters arrive as
  // text, so the numbers are converted.
  expect(bank.log.read(READ).map(({ parameters }) => parameters.n15_id_alerte)).toEqual(
    [closed, opened].map(({ id }) => String(id)),
  );
  // Read alerts vanish without the list being loaded again.
  expect(bank.log.read(LIST)).toHaveLength(1);
});

test('lets the customer open an alert later if they give up the sign-in for it', async ({ page, bank }) => {
  await signIn(page, bank);
  await expect(cards(page)).toHaveCount(2);
  // Ends the session after the alerts are there, so that opening one is what asks for a new
  // sign-in.
  bank.switches.endSession();
  await card(page, 'Un nouvel appareil').click();
  // The page asks for a sign-in, too. After the customer has given one up, its call would open another.
  const script = shownPage(page, 'detail/').locator('body');
  await expect.poll(() => script.evaluate(() => 'waitingLists' in window)).toBe(true);
  await giveUpSignIn(page);
  await back(page).click();
  // An alert whose sign-in was given up has not been read, so both cards must remain.
  await expect(cards(page)).toHaveCount(2);

  await card(page, 'Un nouvel appareil').click();
  await finishSignIn(page, bank, customers.camille);
  // The page has asked for the sign-in, too.
  await expect(shownPage(page, 'detail/').getByRole('article').getByText('Un nouvel appareil')).toBeVisible();
  await back(page).click();
  // This time the customer has seen the alert, and its card is gone.
  await expect(cards(page)).toHaveCount(1);
});

test('the bell leads to all notifications', async ({ page, bank }) => {
  await signIn(page, bank);
  await button(page, 'Centre de notifications').click();
  await expect(page.getByRole('heading', { name: 'Notifications', exact: true }).first()).toBeVisible();
  await expect(
    shownPage(page, 'fil-alertes.html').getByRole('article').getByText('Solde sous le seuil choisi'),
  ).toBeVisible();
});

test('shows accounts without waiting for the alerts, and never shows late alerts to the next customer', async ({
  page,
  bank,
}) => {
  const answer = bank.switches.hold(LIST);
  await signIn(page, bank);
  // From here on the list is pending, and the account below has to open all the same.
  await expect.poll(() => bank.log.read(LIST).length).toBe(1);
  await button(page, /^Compte joint/).click();
  await expect(page.getByRole('heading', { name: /Compte joint/ })).toBeVisible();
  await back(page).click();

  await button(page, 'Se déconnecter').click();
  await button(page, 'Accéder à mes comptes').click();
  await finishSignIn(page, bank, customers.single);
  await expect(currentAccounts(page)).toBeVisible();
  // The second call is that of the next customer. Waiting for it ensures that the late answer
  // arrives while the app is loading alerts for somebody else.
  await expect.poll(() => bank.log.read(LIST).length).toBe(2);
  answer();
  await expect(placeholder(page)).toHaveCount(0);
  // Any card here would come from the list of the first customer.
  await expect(cards(page)).toHaveCount(0);
});

test('shows the whole home page even if the alerts fail', async ({ page, bank }) => {
  bank.switches.fail(LIST, { raison: 'err_tech' });
  await signIn(page, bank);
  // The failure must have happened before the absence of placeholders and messages means anything.
  await expect.poll(() => bank.log.read(LIST).length).toBe(1);
  await expect(placeholder(page)).toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(button(page, /^Compte joint/)).toBeVisible();
});
