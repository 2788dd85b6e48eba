/*
 * Tests the page that lists the operations of an account, from the ways that lead to it to the
 * state it keeps while the customer is elsewhere. Tests mostly start with openAccount, then use
 * the page like a customer and compare the result with bank.world. Where a list has to be kept or
 * loaded in parts, the number of requests in bank.log is the proof. Switches act on requests that
 * come later, so they are set before the step that sends them.
 */
import type { Page } from '@playwright/test';
import { formatDisplayDateFr } from '@zq/core/src/utils/dates';
import { addDays } from '../sandbox/world/days';
import { button, customers, expect, isUnderStatusBar, signIn, test, type Bank } from './bank';
import { back, follow, heading, tab } from './screens';

const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';
const POINTING = 'pointage-multiple-operation-compte-authsec.json';

/**
 * Opens the first account whose button fits the pattern, and returns once the tab of booked
 * operations is there. The pattern and the customer belong together: a caller that changes one has
 * to make sure that the other still fits.
 */
const openAccount = async (
  page: Page,
  bank: Bank,
  name = /^Compte courant/,
  customer = customers.camille,
) => {
  await signIn(page, bank, customer);
  await page.getByRole('button', { name }).first().click();
  await expect(page.getByRole('tab', { name: 'Solde indicatif' })).toBeVisible();
};

test('shows the shortcuts of a current account, and returns from them to its operations', async ({
  page,
  bank,
}) => {
  await openAccount(page, bank);
  for (const name of ['Mon RIB', 'Mes relevés', 'Gestion de budget', 'Découvert Autorisé']) {
    await expect(button(page, name)).toBeVisible();
  }
  await button(page, 'Mes relevés').click();
  await expect(page.getByRole('heading', { name: 'Documents' }).first()).toBeVisible();
  // Clicking a locator that matches several elements is an error in Playwright, so last picks one
  // of the back buttons.
  await back(page).last().click();
  await expect(button(page, 'Mes relevés')).toBeVisible();
});

test('shows refunds by date, and only on the account that has some', async ({ page, bank }) => {
  await openAccount(page, bank);
  await button(page, 'Voir mes opérations de remboursement').click();
  const panel = page.getByRole('dialog');
  await expect(panel.getByRole('heading', { name: 'Opérations de remboursement' })).toBeVisible();
  await expect(panel.getByText('8,50 €', { exact: true })).toBeVisible();
  // Accepts dates such as "1er mars 2024" and "12 août 2024"; the u flag lets the month contain
  // accented letters. The list demands exactly two dates in this order, the one 6 days ago before
  // the one 41 days ago.
  await expect(panel.getByText(/^(1er|\d+) \p{L}+ \d{4}$/u)).toHaveText(
    [-6, -41].map((days) => formatDisplayDateFr(addDays(bank.world.today, days))),
  );
  await button(page, 'Fermer').click();

  await back(page).click();
  await page.getByRole('button', { name: /Compte joint/ }).click();
  await expect(page.getByText('1 234,50 €').last()).toBeVisible();
  // The button is also missing before the second account has asked for its refunds. Waiting for
  // the second request, one for each account, keeps the check below from passing too early.
  await expect.poll(() => bank.log.read('liste-operations-regularisees-authsec.json').length).toBe(2);
  await expect(button(page, 'Voir mes opérations de remboursement')).toBeHidden();
});

test('closes a panel or a message when the browser leaves its screen', async ({ page, bank }) => {
  await openAccount(page, bank);
  const panel = page.getByRole('dialog');
  for (const name of [
    'Voir mes opérations de remboursement',
    "Plus d'actions possibles",
    "Pop-In plus d'information sur votre solde indicatif",
  ]) {
    await button(page, name).click();
    await expect(panel).toBeVisible();
    // Uses the history of the browser, not a button of the page, so the panel gets no click that
    // could close it.
    await page.goBack();
    await expect(panel).toBeHidden();
    // Going back has left the account, so it is opened again for the next panel.
    await page
      .getByRole('button', { name: /^Compte courant/ })
      .first()
      .click();
  }
});

test('ticks several operations at once, and lists those that the bank refuses', async ({ page, bank }) => {
  bank.switches.setRemoteFlag('pointage_multiple_enabled', true);
  await openAccount(page, bank);
  const mode = page.getByRole('switch', { name: 'Pointer mes opérations :' });
  const boxes = page.getByRole('checkbox');
  // Clicks the first boxes in turn, so tick(3) reaches the indexes 0, 1 and 2. A click toggles, so
  // the boxes have to be empty beforehand.
  const tick = async (count: number) => {
    for (let index = 0; index < count; index++) {
      await boxes.nth(index).click();
    }
  };
  const { operations } = bank.world.customer(customers.camille)!.accounts[0];
  // A function, so that each call counts the current state of the sandbox. It counts the whole
  // account, so the numbers below hold only if nothing is ticked at the start.
  const ticked = () => operations.filter(({ pointed }) => pointed).length;

  await mode.click();
  // The pattern allows nothing but white space after the words, so it fits the button only while
  // it shows no count.
  await expect(button(page, /^Valider la sélection\s*$/)).toBeDisabled();
  await tick(3);
  // Fails the request as a whole and only once, so the second attempt reaches the normal handling
  // of the sandbox.
  bank.switches.fail(POINTING, { raison: 'err_tech', times: 1 });
  await button(page, 'Valider la sélection (3)').click();
  await expect(
    page.getByText('Une erreur est survenue. Veuillez réessayer ultérieurement.').first(),
  ).toBeVisible();
  // After a complete failure the mode stays on and the boxes are emptied, which lets the customer
  // choose again. The next call of tick depends on that.
  await expect(mode).toBeChecked();
  await expect(boxes.first()).not.toBeChecked();

  await tick(3);
  await button(page, 'Valider la sélection (3)').click();
  await expect(button(page, 'Voir la liste')).toBeVisible();
  // The message about the first attempt would cover this button.
  await expect(page.getByTestId('errorToastWrapper')).toHaveCount(0, { timeout: 1500 });
  await button(page, 'Voir la liste').click();
  await expect(page.getByRole('heading', { name: 'Liste des opérations non pointées' })).toBeVisible();
  // Three operations were sent and the bank has accepted two, so one is left in this list.
  await expect(page.getByText('1 opération', { exact: true })).toBeVisible();
  await back(page).last().click();
  await expect(button(page, 'Voir la liste')).toBeHidden();
  expect(ticked()).toBe(2);

  // A successful request has ended the mode, unlike the failed one, so it has to be switched on
  // again.
  await mode.click();
  // Only the operations that the bank has accepted are ticked.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  // A tick that changes while the bank answers isn't part of the request.
  const release = bank.switches.hold(POINTING);
  await page.getByRole('checkbox', { checked: true }).first().click();
  await button(page, 'Valider la sélection (1)').click();
  // The locator is resolved again and now finds the other ticked box, as the first one is no
  // longer ticked. This change comes after the request, so it is dropped: one of the two ticks
  // remains, on the page and in the sandbox.
  await page.getByRole('checkbox', { checked: true }).first().click();
  release();
  await expect(page.getByText('Votre action a été prise en compte')).toBeVisible();
  await mode.click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
  expect(ticked()).toBe(1);
});

test('keeps the list while the customer looks at an operation, even if a link named the account by its mobile id', async ({
  page,
  bank,
}) => {
  bank.switches.setOperationsPerBatch(30);
  await signIn(page, bank);
  const [account] = bank.world.customer(customers.camille)!.accounts;
  // The link carries the mobile id, which is encoded so that special characters survive in the
  // query.
  await follow(
    page,
    `zqaction://accueil/operations/courantes?idTechnique=${encodeURIComponent(account.mobileId)}&typePrestation=COMPTE_A_VUE`,
  );
  await expect(page.getByRole('tab', { name: 'Solde indicatif' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Compte courant' })).toBeVisible();

  const viewport = page.viewportSize()!;
  await page.mouse.move(viewport.width / 2, viewport.height / 2);
  await expect
    .poll(async () => {
      // Scrolls only until the second request is logged. Going on would load a third batch and
      // spoil the count at the end.
      if (bank.log.read(BOOKED).length < 2) {
        await page.mouse.wheel(0, 5_000);
      }
      return bank.log.read(BOOKED).length;
    })
    .toBe(2);
  // The request for the second batch has to carry the technical id, although the link gave the
  // mobile id.
  expect(bank.log.read(BOOKED)[1].parameters.b64e200_prestationIdTechnique).toBe(account.technicalId);

  // With 30 operations in a batch, the second one holds the indexes 30 to 59, so this part lies
  // within it. Operations with purchases are left out.
  const older = account.operations.slice(32, 60).find(({ purchases }) => !purchases)!;
  // Names may repeat, so the amount is matched too. It is kept in cents: -1234 becomes 12.34 and
  // then 12,34, without its sign.
  const row = page
    .getByRole('button', { name: older.label })
    .filter({ hasText: (Math.abs(older.amount) / 100).toFixed(2).replace('.', ',') });
  await row.scrollIntoViewIfNeeded();
  await row.click();
  await expect(page.getByRole('tab', { name: 'Solde indicatif' })).toBeHidden();
  await back(page).last().click();
  await expect(row).toBeInViewport();
  // Still two requests, so the list was kept and not loaded again after the return.
  expect(bank.log.read(BOOKED)).toHaveLength(2);
});

test("offers neither several ticks nor another category on an account of the bank's older system", async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('pointage_multiple_enabled', true);
  await openAccount(page, bank, /^Compte courant/, customers.private);
  // Waits for the page to be filled, because a missing switch proves nothing before that. The flag
  // is on, so its absence is due to the account.
  await expect(button(page, 'Mes relevés')).toBeVisible();
  await expect(page.getByRole('switch', { name: 'Pointer mes opérations :' })).toBeHidden();

  const { operations } = bank.world.customer(customers.private)!.accounts[0];
  const { label } = operations.find(({ day }) => day !== bank.world.today)!;
  await page.getByRole('button', { name: label }).last().click();
  await expect(page.getByText('Catégorie :', { exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: /^modifier la/ })).toBeHidden();
});

test('shows the header of an account that opens from a scrolled home page, even if its operations fail', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 250);
  // Makes sure that the home page has really scrolled before the account opens; otherwise the test
  // would pass without checking anything.
  await expect.poll(() => isUnderStatusBar(button(page, 'Se déconnecter'))).toBe(true);
  bank.switches.fail(BOOKED);
  await page.getByRole('button', { name: /^Compte joint/ }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Fermer', exact: true }).click();
  await expect(button(page, 'Réessayer')).toBeVisible();
  // A ratio of 1 asks for the whole button, so a header that is partly scrolled away fails.
  await expect(back(page)).toBeInViewport({ ratio: 1 });
  await expect(heading(page, 'Compte joint')).toBeInViewport({ ratio: 1 });
  await back(page).click();
  // The home page was left scrolled down, but has to be back at its top.
  await expect.poll(() => isUnderStatusBar(button(page, 'Se déconnecter'))).toBe(false);
});

test('keeps a tab in view if the browser scrolls to something in the other one', async ({ page, bank }) => {
  await openAccount(page, bank);
  await page.getByRole('tab', { name: 'À venir' }).click();
  const other = page.getByText('Encours cartes');
  await expect(other).toBeInViewport();
  await page.getByRole('tab', { name: 'Solde indicatif' }).click();
  await expect(other).not.toBeInViewport();
  // Does by script what a browser may do by itself, for example to reveal a focused element. The
  // hidden tab must not be drawn into view by it.
  await other.evaluate((title) => title.scrollIntoView());
  await expect(button(page, 'Mon RIB')).toBeInViewport({ ratio: 1 });
});

test('opens the list of transfers or direct debits from a planned operation, above the first screen of its tab', async ({
  page,
  bank,
}) => {
  await openAccount(page, bank);
  const { planned } = bank.world.customer(customers.camille)!.accounts[0];
  // Each entry holds the kind of operation, the page it opens and the page that one step back
  // leads to, which isn't the account. The const assertion keeps the three types apart, so that
  // isTransfer stays a boolean.
  for (const [isTransfer, place, hub] of [
    [true, 'Suivi de virement', 'Suivi virements'],
    [false, 'Mes prélèvements', 'Mes demandes'],
  ] as const) {
    await page.getByRole('tab', { name: 'À venir' }).click();
    const { label } = planned.find(
      (operation) => operation.isTransfer === isTransfer && !operation.purchases,
    )!;
    await page.getByRole('button', { name: label }).first().click();
    await expect(heading(page, place)).toBeVisible();
    await back(page).click();
    await expect(button(page, hub)).toBeVisible();
    // The account is still open in this tab, and the next round relies on that when it presses the
    // tab of planned operations.
    await tab(page, 'Accueil').click();
  }
});
