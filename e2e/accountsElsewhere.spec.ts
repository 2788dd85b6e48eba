/*
 * Drives the home page in a browser against a test bank and checks what it shows of accounts held
 * at other banks. A test sets the bank's switches first, then signs in, and from there acts as the
 * customer would. Pressing the button of another bank starts a connection whose status the app
 * asks for repeatedly, until a web page opens in a frame or the bank refuses. What the customer
 * sees is checked on the page, while the bank's log tells how often a service was called. Several
 * tests end a connection early and check that nothing of it surfaces later.
 */
import type { Page } from '@playwright/test';
import { button, currentAccounts, customers, expect, finishSignIn, signIn, test, type Bank } from './bank';
import { back } from './screens';

/**
 * These names are the last segments of request paths. The first test compares them with whole
 * segments, and the others pass them to the log to read the calls of one service.
 */
const LIST = 'get-comptes-externes-authsec.json';
const DETAIL = 'get-detail-banque-dsp2-authsec.json';
const STATUS = 'find-transaction-detailBanque-dsp2-authsec.json';

const bankName = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/**
 * Playwright refuses to act if this matches several frames, so a second open page would make the
 * test fail instead of being overlooked.
 */
const website = (page: Page) => page.frameLocator('iframe');
/**
 * Places count from 0 among the buttons now on the page: 0 is the bank that needs a new agreement,
 * 1 the one that needs a new sign-in. They are looked up anew at each use, so they shift once a
 * button disappears.
 */
const reauthenticate = (page: Page, place: number) => button(page, 'Me réauthentifier').nth(place);

/**
 * Signs in a customer who sees three other banks. The second needs a new agreement, the third a new sign-in.
 */
const signInWithOtherBanks = async (page: Page, bank: Bank) => {
  // The flag has to be in place before the home page loads, so it comes ahead of the sign-in.
  bank.switches.setRemoteFlag('external_account_enabled', true);
  await signIn(page, bank);
};

test("lists accounts at other banks after the customer's own, and adds another one", async ({
  page,
  bank,
}) => {
  await signInWithOtherBanks(page, bank);
  await expect(bankName(page, 'Comptes externes')).toBeVisible();
  await expect(bankName(page, 'Fortuneo')).toBeVisible();
  // The log keeps the calls in order, so positions in this array tell which service was asked
  // first.
  const paths = bank.log.read().map(({ path }) => path.split('/').at(-1));
  // If the list was never requested, `indexOf` gives -1, which is greater than no position, so the
  // test fails in that case too.
  expect(paths.indexOf(LIST)).toBeGreaterThan(paths.indexOf('liste-prestations-authsec.json'));
  const account = page.getByRole('button', { name: /^Compte Fortuneo/ });
  await expect(account).toContainText('612,48 €');
  await expect(account).toContainText(/au \d\d\/\d\d\/\d{4}/);
  await expect(page.getByText('Livret +', { exact: true })).toBeVisible();
  // This account is shown as plain text, since it cannot be opened. The plus sign is escaped
  // because it would otherwise mean a repetition.
  await expect(page.getByRole('button', { name: /^Livret \+/ })).toHaveCount(0);

  await button(page, 'Ajouter un compte').first().click();
  await website(page).getByRole('button', { name: 'M’identifier auprès de ma banque' }).click();
  await expect(website(page).getByText('C’est fait.')).toBeVisible();
  await back(page).click();
  // The comma right after the name keeps "Livret +" from matching, so this is the account that has
  // just been added.
  await expect(page.getByRole('button', { name: /^Livret ,/ })).toContainText('1 520,03 €');

  // The locator searches the page again, so it still works after the list has been drawn anew.
  await account.click();
  await expect(website(page).getByText('VIREMENT RECU')).toBeVisible();
});

test('shows no amounts of a bank that needs a new agreement until the customer gives it', async ({
  page,
  bank,
}) => {
  // Two status calls are answered with "not yet", and the third brings the connection.
  bank.switches.delayBankConnections(2);
  await signInWithOtherBanks(page, bank);
  const account = page.getByText('Compte postal', { exact: true });
  await expect(account).toBeVisible();
  // A count of 0 would also hold on a page that is still loading, so the account must be visible
  // first.
  await expect(page.getByText('183,05 €')).toHaveCount(0);
  // Both banks with a button show the message, hence two.
  await expect(
    page.getByText(
      'Vous pourrez retrouver vos soldes et vos détails d’opérations, en vous réauthentifiant maintenant.',
    ),
  ).toHaveCount(2);

  // The double press must start a single connection, which the one call for the details proves
  // below.
  await reauthenticate(page, 0).dblclick();
  await expect(reauthenticate(page, 0)).toHaveAttribute('aria-busy', 'true');
  // The calls are counted once this page is open, because the app has then stopped asking: two
  // delayed answers and the final one make three.
  await expect(website(page).getByRole('heading', { name: 'Autorisation de consultation' })).toBeVisible();
  expect(bank.log.read(DETAIL)).toHaveLength(1);
  expect(bank.log.read(STATUS)).toHaveLength(3);
  await website(page).getByRole('button', { name: 'M’identifier auprès de ma banque' }).click();
  await expect(website(page).getByText('C’est fait.')).toBeVisible();
  await back(page).click();
  await expect(page.getByText('183,05 €')).toBeVisible();
});

test('no longer asks for a sign-in at another bank once the customer has signed in there', async ({
  page,
  bank,
}) => {
  await signInWithOtherBanks(page, bank);
  await reauthenticate(page, 1).click();
  await website(page).getByRole('button', { name: 'M’identifier auprès de ma banque' }).click();
  await expect(website(page).getByText('C’est fait.')).toBeVisible();
  await back(page).click();
  // Two buttons were there before. The one left belongs to the bank that still needs an agreement.
  await expect(button(page, 'Me réauthentifier')).toHaveCount(1);
});

test('opens no other bank if the customer has moved on meanwhile', async ({ page, bank }) => {
  bank.switches.delayBankConnections(1);
  await signInWithOtherBanks(page, bank);
  await reauthenticate(page, 0).click();
  await page.getByRole('tab', { name: 'Virements', exact: true }).click();
  // With one delay, the second status call is the one that succeeds, so from here on the app could
  // open the page.
  await expect.poll(() => bank.log.read(STATUS).length).toBe(2);
  // Without this pause the next check would pass before a frame had the time to appear.
  await page.waitForTimeout(500);
  await expect(page.locator('iframe')).toHaveCount(0);
  await page.getByRole('tab', { name: 'Accueil', exact: true }).click();
  // The button must not stay busy after an abandoned connection, or the customer could not try
  // again.
  await expect(reauthenticate(page, 0)).toHaveAttribute('aria-busy', 'false');
});

test('opens the other bank through a page of our bank if the remote configuration says so', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('reauth_dsp2_webview_enabled', true);
  await signInWithOtherBanks(page, bank);
  await reauthenticate(page, 0).click();
  await expect(website(page).getByRole('heading', { name: 'Renouveler mon accord' })).toBeVisible();
  await website(page).getByRole('button', { name: 'M’identifier auprès de ma banque' }).click();
  await expect(website(page).getByText('C’est fait.')).toBeVisible();
  await back(page).click();
  await expect(page.getByText('183,05 €')).toBeVisible();
  // On this way the page of our bank takes over, so the app itself never asks for the details.
  expect(bank.log.read(DETAIL)).toEqual([]);
});

test('shows an error instead of a page if the other bank refuses', async ({ page, bank }) => {
  // No delay, but a refusal as the outcome.
  bank.switches.delayBankConnections(0, true);
  await signInWithOtherBanks(page, bank);
  await reauthenticate(page, 0).click();
  const refusal = page.getByRole('dialog');
  await expect(refusal).toContainText(
    "Erreur lors de l'ajout d'une banque. Veuillez renouveler votre demande ultérieurement.",
  );
  await refusal.getByRole('button', { name: 'Fermer', exact: true }).click();
  await expect(refusal).toBeHidden();
  await expect(bankName(page, 'Comptes externes')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('shows the next customer nothing of a connection that is still in progress', async ({ page, bank }) => {
  // So many delays keep the connection pending for the whole test.
  bank.switches.delayBankConnections(100);
  await signInWithOtherBanks(page, bank);
  await reauthenticate(page, 0).click();
  await expect.poll(() => bank.log.read(STATUS).length).toBe(1);
  await currentAccounts(page).scrollIntoViewIfNeeded();
  await button(page, 'Se déconnecter').click();
  await button(page, 'Accéder à mes comptes').click();
  // Counted after the sign-out, so any further status call would come from a connection that has
  // outlived its customer.
  const asked = bank.log.read(STATUS).length;
  await finishSignIn(page, bank, customers.single);
  await expect(currentAccounts(page)).toBeVisible();
  // Leaves time for another status call, should the app still be asking.
  await page.waitForTimeout(2_500);
  expect(bank.log.read(STATUS)).toHaveLength(asked);
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('lets the customer add a first bank, and load the list again after a failure', async ({
  page,
  bank,
}) => {
  bank.world.customer(customers.camille)!.otherBanks = [];
  // Just the first call fails, so that the retry below succeeds.
  bank.switches.fail(LIST, { raison: 'err_tech', times: 1 });
  await signInWithOtherBanks(page, bank);
  await expect(page.getByText("L'accès au service a échoué")).toBeVisible();
  await button(page, 'Réessayer').click();
  await expect(page.getByText("Vous n'avez ajouté aucun compte externe")).toBeVisible();

  // Expects the button that adds a bank to be within reach: directly on the page while the list is
  // empty, later in the menu that has to be opened first.
  const addBank = async (name: string) => {
    await button(page, 'Ajouter une banque').click();
    await website(page).getByLabel('Votre banque').selectOption(name);
    await website(page).getByRole('button', { name: 'Ajouter cette banque' }).click();
    await expect(website(page).getByText('C’est fait.')).toBeVisible();
    await back(page).click();
    await expect(bankName(page, name)).toBeVisible();
  };
  await addBank('LCL');
  // If the list contains banks, the button is in the menu of the widget.
  await page
    .locator('div')
    .filter({ has: bankName(page, 'Comptes externes') })
    .filter({ has: button(page, 'ouvrir le menu de gestion des widgets') })
    .last()
    .getByRole('button', { name: 'ouvrir le menu de gestion des widgets' })
    .click();
  await addBank('Fortuneo');
});
