/*
 * Takes customers along the main road: sign-in, current accounts, the operations of an account,
 * and the ways out by sign-out, reload or long absence. The switches of the sandbox bank make
 * answers fail, wait or come in smaller batches, and its log shows how many requests arrived.
 * Several tests check what must be absent, such as data of an ended session, a second message or a
 * needless request.
 */
import { success } from '../sandbox/envelope';
import {
  SECRET_CODE,
  button,
  currentAccounts,
  customers,
  enterNumber,
  enterSecretCode,
  expect,
  finishSignIn,
  isUnderStatusBar,
  numberField,
  openSignIn,
  signIn,
  test,
  turn,
} from './bank';

const ACCOUNTS = 'liste-prestations-authsec.json';
const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';

test('a new customer signs in on the scrambled keypad and sees their current accounts', async ({
  page,
  bank,
}) => {
  await openSignIn(page);
  const next = button(page, 'Valider le code client');
  // No number has been entered yet, so the button must not react. finishSignIn goes on from this
  // same screen.
  await expect(next).toBeDisabled();
  await finishSignIn(page, bank, customers.camille);

  await expect(currentAccounts(page)).toBeVisible();
  const joint = page.getByRole('button', { name: /Compte joint/ });
  await expect(joint).toContainText('**** 1148');
  await expect(joint).toContainText('1 234,50 €');
});

test('a wrong code is refused, then a new keypad takes the right one', async ({ page, bank }) => {
  await openSignIn(page);
  await enterNumber(page, customers.single);
  await enterSecretCode(page, bank, '654321');

  const refusal = page.getByRole('dialog');
  await expect(refusal).toBeVisible();
  await refusal.getByRole('button', { name: 'Fermer', exact: true }).click();
  await expect(refusal).toBeHidden();
  await expect(page.getByRole('progressbar', { name: '0 chiffres sur 6 entrés' })).toBeVisible();
  // A keypad costs one 'gen_ui' request, so the second one belongs to the keypad that replaces the
  // used one. Waiting for it keeps the right code from being typed on the old keypad.
  await expect.poll(() => bank.log.read('gen_ui').length).toBe(2);

  await enterSecretCode(page, bank, SECRET_CODE);
  await expect(currentAccounts(page)).toBeVisible();
});

test('loads older operations while the customer scrolls, until there are none', async ({ page, bank }) => {
  // The condition of the poll below divides by the same 40, so both numbers must change together.
  bank.switches.setOperationsPerBatch(40);
  await signIn(page, bank, customers.single);
  await page.getByRole('button', { name: /^Compte courant/ }).click();
  // The pattern fits a date such as "1er mars 2025" or "12 mars 2025". Once one is visible, the
  // first batch is on screen.
  await expect(page.getByText(/^\d+(er)? \p{L}+ \d{4}$/u).first()).toBeVisible();
  expect(bank.log.read(BOOKED)).toHaveLength(1);

  const viewport = page.viewportSize()!;
  // The wheel scrolls what lies under the pointer, so the pointer must be over the list first.
  await page.mouse.move(viewport.width / 2, viewport.height / 2);
  await expect
    .poll(
      async () => {
        // The list grows with each batch and its end moves down, so one scroll isn't enough and
        // each poll scrolls again.
        await page.mouse.wheel(0, 20_000);
        // This holds once there is one request more than the operations fill. For 80 operations, 2
        // + 2 <= n + 1 needs n = 3 requests. For 100, 2.5 + 2 <= n + 1 needs n = 4.
        return bank.world.customer(customers.single)!.accounts[0].operations.length / 40 + 2 <=
          bank.log.read(BOOKED).length + 1
          ? 'all'
          : 'more';
      },
      { timeout: 30_000 },
    )
    .toBe('all');
  const asked = bank.log.read(BOOKED).length;
  // Leaves the end of the list and reaches it again. This would cause another request if the list
  // hadn't kept in mind that nothing is left, and the pause gives such a request time to arrive.
  await page.mouse.wheel(0, -2_000);
  await page.mouse.wheel(0, 20_000);
  await page.waitForTimeout(500);
  expect(bank.log.read(BOOKED)).toHaveLength(asked);
});

test('shows a hidden header again once the keyboard focus reaches it', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  await page.getByRole('button', { name: /^Compte courant/ }).click();
  await expect(page.getByText(/^\d+(er)? \p{L}+ \d{4}$/u).first()).toBeVisible();
  const viewport = page.viewportSize()!;
  await page.mouse.move(viewport.width / 2, viewport.height / 2);
  // Scrolling down moves the header under the status bar, where its buttons can still take the
  // focus.
  await page.mouse.wheel(0, 700);
  const back = button(page, "Retour à l'écran précédent");
  await expect.poll(() => isUnderStatusBar(back)).toBe(true);
  // Shift+Tab moves backwards, so the controls come from last to first. The header must return
  // because of the focus alone, as nothing scrolls up here.
  for (const control of [/^Plus d'actions/, 'Rechercher une opération', "Retour à l'écran précédent"]) {
    await page.keyboard.press('Shift+Tab');
    await expect(button(page, control)).toBeFocused();
  }
  await expect.poll(() => isUnderStatusBar(back)).toBe(false);
});

test('offers to load failed accounts again, and shows that the bank is slow', async ({ page, bank }) => {
  await openSignIn(page);
  await finishSignIn(page, bank, customers.unlucky);
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('button', { name: 'Fermer', exact: true }).click();
  // Current accounts and savings come from one list, and each widget says that its part is missing.
  await expect(page.getByText("L'accès au service a échoué")).toHaveCount(2);

  // Holding the answer keeps the button busy until answer() is called. Otherwise the busy state
  // could come and go between two checks.
  const answer = bank.switches.hold(ACCOUNTS);
  const retry = button(page, 'Réessayer').first();
  await expect(retry).toHaveAttribute('aria-busy', 'false');
  await retry.click();
  await expect(retry).toHaveAttribute('aria-busy', 'true');
  answer();
  await expect(page.getByRole('button', { name: /^Compte courant/ }).first()).toBeVisible();
  await expect(retry).toBeHidden();
});

test('shows a failure only in the widgets for accounts if the answer has no data', async ({ page, bank }) => {
  // The envelope reports success but carries null as its data. This happens once, so the retry at
  // the end receives real accounts.
  bank.switches.fail(ACCOUNTS, { body: JSON.stringify(success(null)), times: 1 });
  await openSignIn(page);
  await finishSignIn(page, bank, customers.single);
  await page.getByRole('dialog').getByRole('button', { name: 'Fermer', exact: true }).click();
  await expect(page.getByText("L'accès au service a échoué")).toHaveCount(2);
  // The failure must stay inside the widgets, so the sign-out and the tabs have to be there as
  // usual.
  await expect(button(page, 'Se déconnecter')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Virements', exact: true })).toBeVisible();
  await button(page, 'Réessayer').first().click();
  await expect(page.getByRole('button', { name: /^Compte courant/ })).toBeVisible();
});

test('shows a single message if the bank is down', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  bank.switches.fail('');
  await page.getByRole('button', { name: /^Compte courant/ }).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Service momentanément indisponible');
  await dialog.getByRole('button', { name: 'Fermer', exact: true }).click();
  await expect(dialog).toBeHidden();
  // A second failed request could open its message after the first one was closed. The pause gives
  // it time to do so.
  await page.waitForTimeout(500);
  await expect(dialog).toBeHidden();
});

test('starts from the beginning after a reload of a signed-in screen', async ({ page, bank }) => {
  const failures: Error[] = [];
  // The listener is there before the first page loads, so it also collects errors thrown during
  // the reload.
  page.on('pageerror', (error) => failures.push(error));
  await signIn(page, bank);
  await page.getByRole('button', { name: /Compte joint/ }).click();
  await expect(page.getByRole('tab', { name: 'À venir' })).toBeVisible();
  await page.reload();
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  await expect(page.getByText('1 234,50 €')).toHaveCount(0);
  expect(failures).toEqual([]);
});

test('shows no accounts after the page was hidden for ten minutes', async ({ page, bank }) => {
  await page.clock.install();
  await signIn(page, bank, customers.single);
  await page.getByRole('button', { name: /^Compte courant/ }).click();
  await page.getByRole('button', { name: /votre solde indicatif/ }).click();
  // The dialog is open on purpose when the page gets hidden, since it could outlast the screen
  // below it.
  await expect(page.getByRole('dialog')).toBeVisible();
  await turn(page, 'hidden');
  await page.clock.fastForward('10:00');
  await turn(page, 'visible');
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(currentAccounts(page)).toHaveCount(0);
});

test('shows the next customer on the device nothing of the previous one', async ({ page, bank }) => {
  await signIn(page, bank);
  await button(page, 'Se déconnecter').click();
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  // While the new customer's accounts are held, a "Compte joint" on screen could only come from
  // the previous customer.
  const release = bank.switches.hold(ACCOUNTS);
  await button(page, 'Accéder à mes comptes').click();
  await numberField(page).fill(customers.single);
  await button(page, 'Valider le code client').click();
  await enterSecretCode(page, bank);
  // This button shows that the home page is open. Without this wait, the count of zero below would
  // also pass on a screen that is still empty.
  await expect(button(page, 'Se déconnecter')).toBeVisible();
  await expect(page.getByText('Compte joint')).toHaveCount(0);
  release();
  await expect(page.getByRole('button', { name: /^Compte courant/ })).toHaveCount(1);
});
