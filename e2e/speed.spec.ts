/*
 * Checks what the sign-in and the first pages request, how often, and what the customer sees
 * meanwhile. The sign-in tests type everything first, set a switch on the simulated bank, press
 * the last button, and read the bank's log before they release the answer they held. A switch has
 * to be set before the press, because the press sends the requests it is meant for. The tests at
 * the end watch the browser instead: scripts fetched by XHR, and calls for animation frames.
 */
import type { Page } from '@playwright/test';
import {
  button,
  currentAccounts,
  customers,
  enterNumber,
  expect,
  numberField,
  openSignIn,
  signIn,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { tab } from './screens';

const ACCESS = 'Accéder à mes comptes';
const LEVEL_CHECK = 'auth_info.json';
const ACCOUNTS = 'liste-prestations-authsec.json';
const ALERTS = 'alertesnonlues-authsec.json';
const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';

/** Does everything up to the press that sends the secret code. */
const typeEverything = async (page: Page, bank: Bank) => {
  await openSignIn(page);
  await enterNumber(page, customers.camille);
  await typeSecretCode(page, bank);
};

test('requests the accounts once, while the bank is still checking the customer', async ({ page, bank }) => {
  await typeEverything(page, bank);
  // Nothing may be requested before the press, so that the single entry counted at the end must
  // come from it.
  expect(bank.log.read(ACCOUNTS)).toEqual([]);
  const release = bank.switches.hold(LEVEL_CHECK);
  await button(page, 'Valider le code secret').click();
  await expect.poll(() => bank.log.read(ACCOUNTS).map(({ status }) => status)).toEqual([200]);
  // A null status marks a request without an answer. The accounts already have their 200 at this
  // point, so the two requests overlap instead of running one after the other.
  await expect.poll(() => bank.log.read(LEVEL_CHECK).at(-1)).toMatchObject({ status: null });
  // The accounts have arrived, but must stay off the screen until the level check has passed.
  await expect(currentAccounts(page)).toHaveCount(0);

  release();
  await expect(page.getByRole('button', { name: /Compte joint/ })).toBeVisible();
  // Still one entry after the release: the page shows the early answer and doesn't ask again.
  expect(bank.log.read(ACCOUNTS)).toHaveLength(1);
});

test('shows a message if the level check is refused, and the accounts at the next attempt', async ({
  page,
  bank,
}) => {
  await typeEverything(page, bank);
  // Limited to one refusal, so that the second attempt can succeed.
  bank.switches.fail(LEVEL_CHECK, { raison: 'err_tech', times: 1 });
  // The customer must never see this refusal, neither now nor on the home page.
  bank.switches.fail(ACCOUNTS, { raison: 'err_tech', times: 1 });
  const release = bank.switches.hold(LEVEL_CHECK);
  await button(page, 'Valider le code secret').click();
  // A refusal with a reason still has the status 200. Waiting for it here uses up the single
  // refusal of the accounts before the level check is answered.
  await expect.poll(() => bank.log.read(ACCOUNTS).map(({ status }) => status)).toEqual([200]);
  release();

  const dialog = page.getByRole('dialog');
  await dialog.getByRole('button', { name: 'Fermer', exact: true }).click();
  await expect(dialog).toBeHidden();
  // This press alone has to lead to the accounts. Nothing is typed a second time.
  await button(page, ACCESS).click();
  await expect(page.getByRole('button', { name: /Compte joint/ })).toBeVisible();
});

for (const service of [ACCOUNTS, ALERTS]) {
  test(`shows no failure of ${service} until the customer is signed in`, async ({ page, bank }) => {
    await typeEverything(page, bank);
    // Without a reason, the failure comes as a 503, which the poll below waits for.
    bank.switches.fail(service, { times: 1 });
    const release = bank.switches.hold(LEVEL_CHECK);
    await button(page, 'Valider le code secret').click();
    await expect.poll(() => bank.log.read(service).map(({ status }) => status)).toEqual([503]);
    // A check for no dialog would pass at once, so a wrong one first gets half a second to appear.
    await page.waitForTimeout(500);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    release();
    await expect(page.getByRole('dialog')).toBeVisible();
    await expect(currentAccounts(page)).toHaveCount(1);
  });
}

test('opens no accounts if the customer goes back during the level check', async ({ page, bank }) => {
  await typeEverything(page, bank);
  const release = bank.switches.hold(LEVEL_CHECK);
  await button(page, 'Valider le code secret').click();
  // Going back makes sense as a test only once the early request is out and the level check is
  // still held.
  await expect.poll(() => bank.log.read(ACCOUNTS).length).toBe(1);
  await button(page, "Retour à l'écran précédent").click();
  await expect(button(page, ACCESS)).toBeVisible();
  release();
  // Gives the released answer time to act on the page the customer has returned to.
  await page.waitForTimeout(500);
  await button(page, ACCESS).click();
  await expect(numberField(page)).toBeVisible();
});

test('requests the operations of each account once if the customer changes accounts quickly', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  const release = bank.switches.hold(BOOKED);
  await page.getByRole('button', { name: /^Compte courant.*4716/ }).click();
  await button(page, "Retour à l'écran précédent").click();
  await page.getByRole('button', { name: /Compte joint/ }).click();
  await expect.poll(() => bank.log.read(BOOKED).length).toBe(2);
  release();

  // Relies on the order of the accounts in the test data: the first two must be those pressed
  // above, in that order.
  const [first, second] = bank.world.customer(customers.camille)!.accounts;
  await expect(page.getByText(second.operations[0].label).first()).toBeVisible();
  expect(bank.log.read(BOOKED).map(({ parameters }) => parameters.b64e200_prestationIdTechnique)).toEqual([
    first.technicalId,
    second.technicalId,
  ]);
});

test('loads no code that a screen has to wait for, from the start to the accounts', async ({
  page,
  bank,
}) => {
  const waitedFor: string[] = [];
  page.on('request', (request) => {
    // Scripts loaded by a tag or an import have the type "script" and don't count here.
    if (request.resourceType() === 'xhr' && request.url().endsWith('.js')) {
      waitedFor.push(request.url());
    }
  });
  await signIn(page, bank);
  expect(waitedFor).toEqual([]);
});

test('draws nothing while nothing moves, even if the assistant’s icon is animated', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('kwibo_tabbar_settings', {
    enabled: true,
    label: 'Kwibo',
    enabled_for_private_bank: false,
  });
  await signIn(page, bank);
  await expect(tab(page, 'Kwibo').locator('canvas')).toBeVisible();
  // Each poll measures for a full second, so the page may settle between tries. An endless
  // animation at 60 frames per second would count about 60, far above the limit.
  await expect.poll(() => countDrawings(page)).toBeLessThan(10);
});

/** Returns how often the page asks to be drawn within a second. */
const countDrawings = (page: Page) =>
  page.evaluate(async () => {
    // Counts the calls while passing them on, so the page keeps drawing as usual during the
    // measurement.
    const original = window.requestAnimationFrame;
    let count = 0;
    window.requestAnimationFrame = (draw) => {
      count++;
      return original(draw);
    };
    await new Promise((resolve) => setTimeout(resolve, 1_000));
    // Puts the original back, so that the next poll doesn't wrap this wrapper.
    window.requestAnimationFrame = original;
    return count;
  });
