/*
 * Checks how a customer gets past the bank's demands for a sign-in or a security zone, and where
 * they end up afterwards. The helpers bring the session into a known state, such as ended, left at
 * the sign-in or known by its token. The tests then set refusals on the bank's switches, act, and
 * judge both the screen and the number of requests in the bank's log. Switches must be set after
 * the preparation and before the action they are meant for, otherwise the wrong sign-in meets
 * them. The log is cleared where earlier requests would spoil a count.
 */
import type { Page } from '@playwright/test';
import {
  button,
  closeMessage,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  holdAnswer,
  homeAtRest,
  numberField,
  openSignIn,
  signIn,
  signInAndEndSession,
  test,
  type Bank,
} from './bank';
import { back, choose, follow, heading, payloadLink, signOut, tab, welcome } from './screens';

const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';
const PLANNED = 'liste-operations-futures-sans-cdd-non-debitees-authsec.json';
/** List that loads together with the booked operations. */
const CORRECTED = 'liste-operations-regularisees-authsec.json';

const WITH_TOKEN = [
  { type_proc: 'authniv2', priorite: 2 },
  { type_proc: 'authniv1', priorite: 1 },
];

/** Signs in and out. From then on, the bank lets the device sign in by its token. */
const visitOnce = async (page: Page, bank: Bank) => {
  // The token is offered after the sign-out, so this first sign-in still goes by number and secret
  // code.
  await signIn(page, bank);
  await signOut(page);
  bank.switches.offer(WITH_TOKEN);
};

/**
 * Returns the sign-ins by the device's token, without those of the signed-out home
 * page, whose level is lower.
 */
const signInsByToken = (bank: Bank) =>
  bank.log.read('/sec/jeton/authent.json').filter(({ parameters }) => parameters.cible === '300');

test('a device that the bank knows opens the accounts, and continues an ended session, without a sign-in screen', async ({
  page,
  bank,
}) => {
  await visitOnce(page, bank);
  // Drops the requests of the first visit, whose sign-in by number would otherwise break the last
  // check of this test.
  bank.log.clear();
  await welcome(page).click();
  await expect(currentAccounts(page)).toBeVisible();
  expect(signInsByToken(bank)).toHaveLength(1);

  await homeAtRest(bank);
  bank.switches.endSession();
  await page.getByRole('button', { name: /Compte joint/ }).click();
  await expect(page.getByText('1 234,50 €').last()).toBeVisible();
  // The count is a total: one sign-in opened the accounts, and the second continued the ended
  // session.
  expect(signInsByToken(bank)).toHaveLength(2);
  // A sign-in by number requests this file, so an empty list shows that the token alone was
  // enough.
  expect(bank.log.read('gen_crypto.json')).toEqual([]);
});

test('a device whose token has expired asks for the customer number again', async ({ page, bank }) => {
  await visitOnce(page, bank);
  bank.switches.refuseSignIn({ raison: 'jeton_expire' });
  await welcome(page).click();
  // The field must be empty: the number used at the first visit isn't filled in.
  await expect(numberField(page)).toHaveValue('');
  await finishSignIn(page, bank, customers.camille);
  await expect(currentAccounts(page)).toBeVisible();
});

test('the late refusal of a token doesn’t disturb a customer who is typing their number', async ({
  page,
  bank,
}) => {
  await signInAndEndSession(page, bank);
  bank.switches.expireDevices();
  // Takes the action that causes the request, here the reload, and gives back the function that
  // lets the held refusal go.
  const refuse = await holdAnswer(bank, '/sec/jeton/authent.json', () => page.reload());

  await welcome(page).click();
  await numberField(page).fill(customers.camille);
  refuse();
  // The number is in the field before the refusal arrives. Without this pause, the check could
  // pass before the refusal had any effect.
  await page.waitForTimeout(500);
  await expect(numberField(page)).toHaveValue(customers.camille);
  await finishSignIn(page, bank, customers.camille);
  await expect(currentAccounts(page)).toBeVisible();
});

test('shows a message if the customer must first register on the web site', async ({ page, bank }) => {
  await visitOnce(page, bank);
  bank.switches.refuseSignIn({ raison: 'insc_oblig' });
  await welcome(page).click();
  await expect(page.getByRole('dialog')).toContainText('vous devez vous inscrire sur le site internet');
});

/**
 * Opens an account, and waits until the bank has sent its booked and planned operations,
 * both at the same time.
 */
const openBothLists = async (page: Page, bank: Bank) => {
  // The waiting starts before the clicks, because waitForResponse sees only answers that come
  // after its call. Waiting for finished() as well makes sure that the body has arrived, not just
  // the headers.
  const answers = [BOOKED, PLANNED].map((list) =>
    page.waitForResponse((response) => response.url().includes(list)).then((response) => response.finished()),
  );
  // The counts of the callers start here: the first request of a list makes 1, and its repeat
  // makes 2.
  bank.log.clear();
  // The method is handed to map as a bare function, so it must work without its object. The result
  // is one release function per list.
  const release = [BOOKED, CORRECTED].map(bank.switches.hold);
  await page.getByRole('button', { name: /Compte joint/ }).click();
  await page.getByRole('tab', { name: 'À venir' }).click();
  // The booked operations are still held at this moment, so their answer can't arrive before the
  // planned ones have been requested.
  await expect.poll(() => bank.log.read(PLANNED).length).toBe(1);
  release.forEach((answer) => answer());
  await Promise.all(answers);
};

test('two requests that need a sign-in share one, and each of them is sent again once', async ({
  page,
  bank,
}) => {
  await signInAndEndSession(page, bank);
  await openBothLists(page, bank);
  await expect(numberField(page)).toBeVisible();
  await finishSignIn(page, bank, customers.camille);

  await expect(page.getByRole('tab', { name: 'À venir' })).toBeVisible();
  // One refused request and one repeat make 2. The log was cleared inside openBothLists, so
  // nothing older is counted.
  await expect.poll(() => bank.log.read(BOOKED).length).toBe(2);
  await expect.poll(() => bank.log.read(PLANNED).length).toBe(2);
  // Both lists were refused, yet the customer signs in once. The sign-in of the preparation is no
  // longer in the log.
  expect(bank.log.read('/sec/vk/authent.json')).toHaveLength(1);
  await page.getByRole('tab', { name: 'Solde indicatif' }).click();
  await expect(page.getByText('1 234,50 €').last()).toBeVisible();
});

test('a customer who leaves the sign-in finds both lists failed, and loads both with one retry', async ({
  page,
  bank,
}) => {
  await signInAndEndSession(page, bank);
  await openBothLists(page, bank);
  await expect(numberField(page)).toBeVisible();
  // Leaves the sign-in without finishing it, so the requests waiting for it have to fail instead
  // of staying pending.
  await page.goBack();
  await expect(page.getByText("L'accès au service a échoué").last()).toBeVisible();
  // A single press has to bring back both lists. The two tabs are then checked one after the
  // other.
  await button(page, 'Réessayer').click();
  await finishSignIn(page, bank, customers.camille);
  await expect(page.getByRole('tab', { name: 'À venir' })).toBeVisible();
  await page.getByRole('tab', { name: 'Solde indicatif' }).click();
  await expect(page.getByText('1 234,50 €').last()).toBeVisible();
});

/** Opens an account after the session has ended, and goes back from the sign-in to the welcome page. */
const leaveSignInForWelcome = async (page: Page, bank: Bank) => {
  await signInAndEndSession(page, bank);
  await page.getByRole('button', { name: /Compte joint/ }).click();
  await expect(numberField(page)).toBeVisible();
  // Uses the button of the page, which leads to the welcome page. The browser's own way back, in
  // the test above, leads to the account.
  await back(page).click();
  await expect(welcome(page)).toBeVisible();
};

test('a customer who left the sign-in for the welcome page comes back to their home page', async ({
  page,
  bank,
}) => {
  await leaveSignInForWelcome(page, bank);
  await welcome(page).click();
  await finishSignIn(page, bank, customers.camille);
  // The home page opens, not the account whose request had asked for the sign-in.
  await expect(currentAccounts(page)).toBeVisible();
});

test('the browser’s arrow doesn’t lead back to the accounts of a customer whose session has ended', async ({
  page,
  bank,
}) => {
  await leaveSignInForWelcome(page, bank);
  // Goes one step back, then one step forward. Both must end on the welcome page.
  for (const direction of [-1, 1]) {
    await page.evaluate((steps) => history.go(steps), direction);
    // The welcome page is already visible before the step, so an immediate check would pass
    // without testing anything.
    await page.waitForTimeout(500);
    await expect(welcome(page)).toBeVisible();
    // The amount must be absent from the document, not just hidden.
    await expect(page.getByText('1 234,50 €')).toHaveCount(0);
  }
});

/**
 * Looks inside the iframe. The locator is resolved at each use, so it can be created before the
 * zone is there.
 */
const zoneButton = (page: Page) =>
  page.frameLocator('iframe').getByRole('button', { name: 'C’est bien moi' });
const passZone = (page: Page) => zoneButton(page).click();

test('after a security zone, the customer is back where they were', async ({ page, bank }) => {
  await signIn(page, bank);
  const blocage = { isHidden: false, url: '/swm/zone-securite.html' };
  for (const list of [BOOKED, PLANNED]) {
    // One refusal per list, so that the repeat after the zone gets its operations.
    bank.switches.fail(list, { raison: 'NOUVEL_APPAREIL', action: 'BLOCAGE', blocage, times: 1 });
  }
  await openBothLists(page, bank);
  // Two lists were refused with a zone, but one press has to be enough for both.
  await passZone(page);

  await page.getByRole('tab', { name: 'Solde indicatif' }).click();
  await expect(page.getByText('1 234,50 €').last()).toBeVisible();
  // More than 1 means that the list was requested again after its refusal. Unlike after a shared
  // sign-in, the exact number is left open.
  await expect.poll(() => bank.log.read(BOOKED).length).toBeGreaterThan(1);
  await expect.poll(() => bank.log.read(PLANNED).length).toBeGreaterThan(1);
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a customer who goes back from a security zone meets it again only if they ask for the operations', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  const blocage = { isHidden: false, url: '/swm/zone-securite.html' };
  // Without a limit, the bank refuses until repair() is called. This is what lets the zone come
  // back at the retry.
  bank.switches.fail(BOOKED, { raison: 'CONTROLE', action: 'BLOCAGE', blocage });
  await choose(page, /^Compte joint/);
  await expect(zoneButton(page)).toBeVisible();
  await page.goBack();
  await closeMessage(page, 'Le service est momentanément indisponible.');
  // The bank would still refuse, so a zone that is gone here shows that nothing asked for the
  // operations by itself.
  await expect(page.locator('iframe')).toHaveCount(0);

  await button(page, 'Réessayer').click();
  await expect(zoneButton(page)).toBeVisible();
  // Must come before the zone is passed, otherwise the repeated request would be refused again.
  bank.switches.repair();
  await passZone(page);
  await expect(page.getByText('1 234,50 €').last()).toBeVisible();
});

test('the home page opens after a sign-in and its security zone', async ({ page, bank }) => {
  bank.switches.stopAfterSignIn();
  await openSignIn(page);
  await finishSignIn(page, bank, customers.camille);
  await passZone(page);
  await expect(currentAccounts(page)).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
  // Passing the zone completes the sign-in that led to it, without a second one.
  expect(bank.log.read('/sec/vk/authent.json')).toHaveLength(1);
});

test('the page of a link opens after the sign-in and its security zone', async ({ page, bank }) => {
  bank.switches.stopAfterSignIn();
  await page.goto('/');
  await follow(page, 'zqaction://autres/rib');
  await finishSignIn(page, bank, customers.camille);
  await passZone(page);
  await expect(button(page, /^Compte joint/)).toBeVisible();
  await expect(tab(page, 'Autres')).toHaveAttribute('aria-selected', 'true');

  // The same holds if the accounts are already open.
  bank.switches.endSession();
  // Set again for the second sign-in, since the first one has already gone through its zone.
  bank.switches.stopAfterSignIn();
  await follow(page, payloadLink({ DEB_idview: 'AVI' }));
  await finishSignIn(page, bank, customers.camille);
  await passZone(page);
  await expect(heading(page, 'Virements')).toBeVisible();
});

test('the page that needed a sign-in shows again after the sign-in and its security zone', async ({
  page,
  bank,
}) => {
  await signInAndEndSession(page, bank);
  // Set after the preparation, whose own sign-in must go through without a zone.
  bank.switches.stopAfterSignIn();
  await page.getByRole('button', { name: /Compte joint/ }).click();
  await finishSignIn(page, bank, customers.camille);
  await passZone(page);
  await expect(page.getByText('1 234,50 €').last()).toBeVisible();
  await expect(numberField(page)).toHaveCount(0);
});

test('a customer who leaves the security zone after a sign-in is not signed in', async ({ page, bank }) => {
  bank.switches.stopAfterSignIn();
  await openSignIn(page);
  await finishSignIn(page, bank, customers.camille);
  await expect(zoneButton(page)).toBeVisible();
  // The code on the sign-in screen is used up, so going back must skip this screen.
  await page.goBack();
  await welcome(page).click();
  // Being asked for the number again is the proof: a customer who is signed in gets from the
  // welcome page straight to the accounts.
  await expect(numberField(page)).toBeVisible();
});

test('a customer who leaves a security zone by a link is not signed in, and doesn’t find it again', async ({
  page,
  bank,
}) => {
  bank.switches.stopAfterSignIn();
  await openSignIn(page);
  await finishSignIn(page, bank, customers.camille);
  await expect(zoneButton(page)).toBeVisible();
  await follow(page, 'zqaction://donner-mon-avis');
  // Going back from the page of the link must pass over the zone and reach the welcome page.
  await back(page).click();
  await welcome(page).click();
  await expect(numberField(page)).toBeVisible();
});

test('a customer who goes back from the home page to the welcome page stays signed in', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await page.goBack();
  await welcome(page).click();
  await expect(currentAccounts(page)).toBeVisible();
  // The one entry belongs to the first sign-in. A second would mean that the customer had to start
  // again.
  expect(bank.log.read('gen_crypto.json')).toHaveLength(1);
});

test('a customer can sign in while a security zone runs on a hidden page', async ({ page, bank }) => {
  bank.switches.stopAfterSignIn({ isHidden: true, url: '/swm/zone-masquee.html' });
  // Nobody presses anything in the zone here, so the sign-in has to continue by itself.
  await signIn(page, bank);
  expect(bank.log.read('/swm/zone-masquee.html')).toHaveLength(1);
});

test('a customer can try again if the bank still refuses after a hidden security zone', async ({
  page,
  bank,
}) => {
  const blocage = { isHidden: true, url: '/swm/zone-masquee.html' };
  const service = 'liste-prestations-authsec.json';
  bank.switches.fail(service, { raison: 'NOUVEL_APPAREIL', action: 'BLOCAGE', blocage, times: 5 });
  await openSignIn(page);
  await finishSignIn(page, bank, customers.camille);
  await closeMessage(page, 'Le service est momentanément indisponible.');
  // The message comes after four refused requests, and one of the five refusals is left. The retry
  // meets that fifth one, and has to get the accounts by asking once more.
  expect(bank.log.read(service)).toHaveLength(4);
  await button(page, 'Réessayer').first().click();
  await expect(button(page, /Compte joint/)).toBeVisible();
});
