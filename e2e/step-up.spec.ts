import type { Page } from '@playwright/test';
import {
  button,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  homeAtRest,
  numberField,
  openSignIn,
  signIn,
  test,
  type Bank,
} from './bank';
import { back, follow, heading, payloadLink, signOut, tab, welcome } from './screens';

const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';
const PLANNED = 'liste-operations-futures-sans-cdd-non-debitees-authsec.json';
/** Asked for beside the booked ones. */
const CORRECTED = 'liste-operations-regularisees-authsec.json';

const WITH_TOKEN = [
  { type_proc: 'authniv2', priorite: 2 },
  { type_proc: 'authniv1', priorite: 1 },
];

/** What the signed-out home shows is let in by the token too, but at a lower level. */
const signInsByToken = (bank: Bank) =>
  bank.log.read('/sec/jeton/authent.json').filter(({ parameters }) => parameters.cible === '300');

test('a device that the bank knows opens the accounts, and goes on after them, without a sign-in screen', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await signOut(page);
  bank.switches.offer(WITH_TOKEN);
  bank.log.clear();
  await button(page, 'Accéder à mes comptes').click();
  await expect(currentAccounts(page)).toBeVisible();
  expect(signInsByToken(bank)).toHaveLength(1);

  await homeAtRest(bank);
  bank.switches.endSession();
  await page.getByRole('button', { name: /Compte joint/ }).click();
  await expect(page.getByText('1 234,50 €').last()).toBeVisible();
  expect(signInsByToken(bank)).toHaveLength(2);
  expect(bank.log.read('gen_crypto.json')).toEqual([]);
});

test('a device whose token has expired asks for the customer number again', async ({ page, bank }) => {
  await signIn(page, bank);
  await signOut(page);
  bank.switches.offer(WITH_TOKEN);
  bank.switches.refuseSignIn({ raison: 'jeton_expire' });
  await button(page, 'Accéder à mes comptes').click();
  await expect(numberField(page)).toHaveValue('');
  await finishSignIn(page, bank, customers.camille);
  await expect(currentAccounts(page)).toBeVisible();
});

test('a token that is refused late leaves alone who types their number already', async ({ page, bank }) => {
  await signIn(page, bank);
  bank.switches.endSession();
  bank.switches.expireDevices();
  const refuse = bank.switches.hold('/sec/jeton/authent.json');
  await page.reload();
  await expect.poll(() => bank.log.read('/sec/jeton/authent.json').length).toBe(1);

  await button(page, 'Accéder à mes comptes').click();
  await numberField(page).fill(customers.camille);
  refuse();
  await page.waitForTimeout(500);
  await expect(numberField(page)).toHaveValue(customers.camille);
  await finishSignIn(page, bank, customers.camille);
  await expect(currentAccounts(page)).toBeVisible();
});

test('a customer whose device must be registered first is told so', async ({ page, bank }) => {
  await signIn(page, bank);
  await signOut(page);
  bank.switches.offer(WITH_TOKEN);
  bank.switches.refuseSignIn({ raison: 'insc_oblig' });
  await button(page, 'Accéder à mes comptes').click();
  await expect(page.getByRole('dialog')).toContainText('vous devez vous inscrire sur le site internet');
});

/** Opens an account whose booked and planned operations the bank answers at the same time, and waits for both. */
const openBothLists = async (page: Page, bank: Bank) => {
  const answers = [BOOKED, PLANNED].map((list) =>
    page.waitForResponse((response) => response.url().includes(list)).then((response) => response.finished()),
  );
  bank.log.clear();
  const release = [BOOKED, CORRECTED].map(bank.switches.hold);
  await page.getByRole('button', { name: /Compte joint/ }).click();
  await page.getByRole('tab', { name: 'À venir' }).click();
  await expect.poll(() => bank.log.read(PLANNED).length).toBe(1);
  release.forEach((answer) => answer());
  await Promise.all(answers);
};

test('two services that find the session ended share one sign-in, and each is sent again once', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await homeAtRest(bank);
  bank.switches.endSession();
  await openBothLists(page, bank);
  await expect(numberField(page)).toBeVisible();
  await finishSignIn(page, bank, customers.camille);

  await expect(page.getByRole('tab', { name: 'À venir' })).toBeVisible();
  await expect.poll(() => bank.log.read(BOOKED).length).toBe(2);
  await expect.poll(() => bank.log.read(PLANNED).length).toBe(2);
  expect(bank.log.read('/sec/vk/authent.json')).toHaveLength(1);
  await page.getByRole('tab', { name: 'Solde indicatif' }).click();
  await expect(page.getByText('1 234,50 €').last()).toBeVisible();
});

test('a customer who leaves the sign-in finds both lists failed, and signs in for both with one retry', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await homeAtRest(bank);
  bank.switches.endSession();
  await openBothLists(page, bank);
  await expect(numberField(page)).toBeVisible();
  await page.goBack();
  await expect(page.getByText("L'accès au service a échoué").last()).toBeVisible();
  await button(page, 'Réessayer').click();
  await finishSignIn(page, bank, customers.camille);
  await expect(page.getByRole('tab', { name: 'À venir' })).toBeVisible();
  await page.getByRole('tab', { name: 'Solde indicatif' }).click();
  await expect(page.getByText('1 234,50 €').last()).toBeVisible();
});

test('a customer who left the sign-in for the welcome page comes back to their home page', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await homeAtRest(bank);
  bank.switches.endSession();
  await page.getByRole('button', { name: /Compte joint/ }).click();
  await expect(numberField(page)).toBeVisible();
  await button(page, "Retour à l'écran précédent").click();
  await button(page, 'Accéder à mes comptes').click();
  await finishSignIn(page, bank, customers.camille);
  await expect(currentAccounts(page)).toBeVisible();
});

const check = (page: Page) => page.frameLocator('iframe').getByRole('button', { name: 'C’est bien moi' });
const passCheck = (page: Page) => check(page).click();

test('a customer whom the bank stops for a check goes on where they were once it has ended', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  const blocage = { isHidden: false, url: '/swm/zone-securite.html' };
  for (const list of [BOOKED, PLANNED]) {
    bank.switches.fail(list, { raison: 'NOUVEL_APPAREIL', action: 'BLOCAGE', blocage, times: 1 });
  }
  await openBothLists(page, bank);
  await passCheck(page);

  await page.getByRole('tab', { name: 'Solde indicatif' }).click();
  await expect(page.getByText('1 234,50 €').last()).toBeVisible();
  await expect.poll(() => bank.log.read(BOOKED).length).toBeGreaterThan(1);
  await expect.poll(() => bank.log.read(PLANNED).length).toBeGreaterThan(1);
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a sign-in that ends in a check opens the home page after it', async ({ page, bank }) => {
  bank.switches.checkAfterSignIn();
  await openSignIn(page);
  await finishSignIn(page, bank, customers.camille);
  await passCheck(page);
  await expect(currentAccounts(page)).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
  expect(bank.log.read('/sec/vk/authent.json')).toHaveLength(1);
});

test('the place of a link opens after the check that its sign-in ends in', async ({ page, bank }) => {
  bank.switches.checkAfterSignIn();
  await page.goto('/');
  await follow(page, 'zqaction://autres/rib');
  await finishSignIn(page, bank, customers.camille);
  await passCheck(page);
  await expect(button(page, /^Compte joint/)).toBeVisible();
  await expect(tab(page, 'Autres')).toHaveAttribute('aria-selected', 'true');

  // Where the accounts are open, the place opens among them.
  bank.switches.endSession();
  bank.switches.checkAfterSignIn();
  await follow(page, payloadLink({ DEB_idview: 'AVI' }));
  await finishSignIn(page, bank, customers.camille);
  await passCheck(page);
  await expect(heading(page, 'Virements')).toBeVisible();
});

test('a sign-in that a page has called for, and that ends in a check, leads back to that page', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  bank.switches.endSession();
  bank.switches.checkAfterSignIn();
  await page.getByRole('button', { name: /Compte joint/ }).click();
  await finishSignIn(page, bank, customers.camille);
  await passCheck(page);
  await expect(page.getByText('1 234,50 €').last()).toBeVisible();
  await expect(numberField(page)).toHaveCount(0);
});

test('who leaves the check after a sign-in is not in', async ({ page, bank }) => {
  bank.switches.checkAfterSignIn();
  await openSignIn(page);
  await finishSignIn(page, bank, customers.camille);
  await expect(check(page)).toBeVisible();
  // The code that was sent is used up: nothing would happen any more on the screen in between.
  await page.goBack();
  await welcome(page).click();
  await expect(numberField(page)).toBeVisible();
});

test('nor is who follows a link from there, and they don’t find the check on their way back', async ({
  page,
  bank,
}) => {
  bank.switches.checkAfterSignIn();
  await openSignIn(page);
  await finishSignIn(page, bank, customers.camille);
  await expect(check(page)).toBeVisible();
  await follow(page, 'zqaction://donner-mon-avis');
  await back(page).click();
  await welcome(page).click();
  await expect(numberField(page)).toBeVisible();
});

test('who goes back from the home page to the welcome stays signed in', async ({ page, bank }) => {
  await signIn(page, bank);
  await page.goBack();
  await welcome(page).click();
  await expect(currentAccounts(page)).toBeVisible();
  expect(bank.log.read('gen_crypto.json')).toHaveLength(1);
});

test('a check that nobody sees only takes its time', async ({ page, bank }) => {
  bank.switches.checkAfterSignIn({ isHidden: true, url: '/swm/zone-masquee.html' });
  await signIn(page, bank);
  expect(bank.log.read('/swm/zone-masquee.html')).toHaveLength(1);
});
