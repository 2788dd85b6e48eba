/*
 * Tests the search for operations by label within an account: when a result stays, when it counts
 * as outdated, and when it has to give way to the full list. The tests begin with openSearch,
 * which leaves the field open, and start each search with search. The label sent with the last
 * request in bank.log tells whether the page asked for a search or for all operations.
 */
import type { Page } from '@playwright/test';
import {
  button,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  numberField,
  signIn,
  test,
  type Bank,
} from './bank';
import { back } from './screens';

const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';
const SHOP = 'BOULANGERIE HERVIOU';

const field = (page: Page) => page.getByRole('textbox', { name: 'Recherchez une opération' });
const results = (page: Page) => page.getByRole('heading', { name: 'Résultats' });

const openSearch = async (page: Page, bank: Bank) => {
  await signIn(page, bank);
  await page
    .getByRole('button', { name: /^Compte courant/ })
    .first()
    .click();
  await button(page, 'Rechercher une opération').click();
};

/**
 * Replaces the text in the field; only the Enter key sends the search.
 */
const search = async (page: Page, label: string) => {
  await field(page).fill(label);
  await field(page).press('Enter');
};

test('finds operations by their label, and keeps the result until the search is cancelled', async ({
  page,
  bank,
}) => {
  await openSearch(page, bank);
  await expect(field(page)).toBeFocused();
  await expect(page.getByRole('tab', { name: 'À venir' })).toBeHidden();
  // The labels are in capitals, so this also checks that case doesn't matter.
  await search(page, SHOP.toLowerCase());

  await expect(results(page)).toBeVisible();
  await expect(page.getByText(/^\d+ opération\(s\)$/)).toBeVisible();
  await expect(page.getByText('Depuis les 6 derniers mois')).toBeVisible();

  // The text has changed since the search, so the list no longer matches it.
  await field(page).fill('autre');
  await expect(results(page)).toBeHidden();
  await expect(page.getByRole('button', { name: SHOP }).first()).toBeDisabled();
  // Typing the earlier text again makes the list usable without another search, as the count of
  // requests below confirms.
  await field(page).fill(SHOP.toLowerCase());
  await page.getByRole('button', { name: SHOP }).first().click();
  await expect(results(page)).toBeHidden();
  await back(page).last().click();
  await expect(results(page)).toBeVisible();
  // One request for the account and one for the search. Neither the edited text nor the return
  // from an operation has added a third.
  expect(bank.log.read(BOOKED)).toHaveLength(2);

  await button(page, 'Annuler').click();
  await expect(page.getByRole('tab', { name: 'Solde indicatif' })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'À venir' })).toBeVisible();
  await expect(page.getByText('2 847,36 €').last()).toBeVisible();
});

test('continues a search after no result, a failure or an ended session, and ends it when the customer leaves', async ({
  page,
  bank,
}) => {
  await openSearch(page, bank);
  await search(page, 'zzz');
  await expect(page.getByRole('heading', { name: /^Nous sommes désolés,/ })).toBeVisible();

  bank.switches.fail(BOOKED, { raison: 'err_tech', times: 1 });
  await search(page, SHOP);
  await page.getByRole('dialog').getByRole('button', { name: 'Fermer', exact: true }).click();
  await button(page, 'Réessayer').click();
  await expect(results(page)).toBeVisible();
  // The last request is the retry, and it has to carry the same text as the one that failed.
  expect(bank.log.read(BOOKED).at(-1)?.parameters.cl200_libelleOperation).toBe(SHOP);

  // The session ends unnoticed by the page, so the next search is what brings up the sign-in.
  // Afterwards that search has to finish without being entered again.
  bank.switches.endSession();
  await search(page, 'PHARMACIE');
  await expect(numberField(page)).toBeVisible();
  await finishSignIn(page, bank, customers.camille);
  await expect(results(page)).toBeVisible();
  await expect(field(page)).toHaveValue('PHARMACIE');
  await expect(page.getByRole('button', { name: 'PHARMACIE DU MOULIN' }).first()).toBeEnabled();

  // Leaving through the tab ends the search, so the account opens with its full list the next
  // time.
  await page.getByRole('tab', { name: 'Accueil' }).click();
  await expect(currentAccounts(page)).toBeVisible();
  await page
    .getByRole('button', { name: /^Compte courant/ })
    .first()
    .click();
  await expect(page.getByRole('tab', { name: 'À venir' })).toBeVisible();
  await expect(field(page)).toBeHidden();

  // The same happens to an open search field without a search.
  await button(page, 'Rechercher une opération').click();
  // Here the field is open but nothing was searched, and a different account is opened, which must
  // not inherit the field.
  await page.goBack();
  await page.getByRole('button', { name: /Compte joint/ }).click();
  await expect(page.getByRole('tab', { name: 'À venir' })).toBeVisible();
});

test('shows all operations of an account that is opened from its card, even after a search', async ({
  page,
  bank,
}) => {
  await openSearch(page, bank);
  // Each card is paired with the balance of its account, which shows that the right account has
  // opened. The two balances differ, so the second round moves to another account than the first.
  for (const [card, balance] of [
    ['Carte Premier', '2 847,36 €'],
    ['Carte Gold', '1 234,50 €'],
  ]) {
    await search(page, SHOP);
    // Leaves the search and one of its operations open behind the tab, which is the state that
    // could carry over to the account opened from the card.
    await page.getByRole('button', { name: SHOP }).first().click();
    await page.getByRole('tab', { name: 'Cartes' }).click();
    await page.getByRole('button', { name: card }).filter({ visible: true }).click();
    await button(page, 'Accéder aux détails du compte').click();
    await expect(page.getByText(balance).filter({ visible: true })).toBeVisible();
    await expect(results(page)).toBeHidden();
    // No label in the last request means that the whole list was asked for, not the earlier
    // result.
    expect(bank.log.read(BOOKED).at(-1)?.parameters.cl200_libelleOperation).toBeUndefined();
    // Leaves the card, because its tab keeps it open.
    await page.getByRole('tab', { name: 'Cartes' }).click();
    await back(page).click();
    await page.getByRole('tab', { name: 'Accueil' }).click();
    // The next round starts by filling the field, so it has to be open again.
    await button(page, 'Rechercher une opération').click();
  }
});
