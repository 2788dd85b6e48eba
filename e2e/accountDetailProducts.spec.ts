/*
 * Checks the pages of a saver's products, mainly a savings book, whose operations arrive in pages,
 * and an advance. Several tests compare what is visible with the requests that the bank has
 * logged, because loading too often wouldn't show on screen. Failures and delays come from
 * `bank.switches`, set before the request they should hit. Moving between the operations, the
 * characteristics and other tabs checks that loaded data is kept or loaded again at the right
 * time.
 */
import type { Page } from '@playwright/test';
import { formatDisplayDateFr } from '@zq/core/src/utils/dates';
import { accountOf, back, openDetail, openMenu, signInTo } from './accountDetail';
import { button, customers, expect, test } from './bank';
import { call, openTestPage } from './testPage';

const BOOK = "Livret d'Épargne Populaire";
const ADVANCE = 'Avance Patrimoine';
const LIST = 'listeOperations.json';
const FUTURE = 'listeOperationsFutures.json';

const SAVER = customers.saver;
const FAILURE = "L'accès au service a échoué";

const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, typeof text === 'string' ? { exact: true } : {}).filter({ visible: true });
/**
 * Counts rely on the wording of the test data: a row is found by the first word of its label.
 */
const transfers = (page: Page) => shown(page, /^(VIR|ARRONDI|VERSEMENT) /);

/**
 * The wheel turns whatever lies under the pointer, so the pointer first moves to the middle of the
 * viewport.
 */
const scrollToEnd = async (page: Page) => {
  const { width, height } = page.viewportSize()!;
  await page.mouse.move(width / 2, height / 2);
  await page.mouse.wheel(0, 20_000);
};

test('loads a savings book page by page, and its planned operations separately', async ({ page, bank }) => {
  await signInTo(page, bank, BOOK, SAVER);
  // `planned` is the account's own array, not a copy: emptying it further down changes what the
  // bank answers.
  const { planned, operations } = accountOf(bank, BOOK, SAVER);
  const days = page.getByRole('heading', { level: 3 }).filter({ visible: true });
  await expect(days.first()).toHaveText(formatDisplayDateFr(operations[0].day));
  await expect(transfers(page)).toHaveCount(15);
  expect(bank.log.read(LIST)).toHaveLength(1);
  // The list renders its end only when it is near the screen, so one scroll isn't enough.
  await expect(async () => {
    // `count` doesn't wait, so `toPass` repeats the scroll and the count until 40 rows are there.
    await scrollToEnd(page);
    expect(await transfers(page).count()).toBe(40);
  }).toPass();
  await scrollToEnd(page);
  // The end has been reached: one request gave 15 rows and three gave 40, and another scroll must
  // not cause a fourth. The pause gives such a request time to appear.
  await page.waitForTimeout(500);
  expect(bank.log.read(LIST)).toHaveLength(3);

  await page.mouse.wheel(0, -20_000);
  await button(page, 'Opérations à venir').dblclick();
  await expect(transfers(page)).toHaveCount(planned.length);
  await expect(button(page, 'Opérations à venir')).toBeHidden();
  await expect(page.getByRole('heading', { name: BOOK, exact: true }).last()).toBeVisible();
  await scrollToEnd(page);
  await expect(transfers(page)).toHaveCount(planned.length);
  // Neither the double click nor the scroll may load the planned operations twice.
  expect(bank.log.read(FUTURE)).toHaveLength(1);

  await back(page).last().click();
  await expect(transfers(page)).toHaveCount(15);
  planned.length = 0;
  await button(page, 'Opérations à venir').click();
  await expect(shown(page, "Vous n'avez pas d'opération à venir identifiée")).toBeVisible();
});

test('shows the characteristics in sections, even if the first answer is unreadable', async ({
  page,
  bank,
}) => {
  await signInTo(page, bank, BOOK, SAVER);
  await expect(transfers(page)).toHaveCount(15);
  // Called once the operations are loaded, so that it's the answer with the characteristics that
  // can't be read.
  bank.switches.spoilEncryption();
  await (await openMenu(page)).getByText('Caractéristiques').click();
  await expect(shown(page, FAILURE)).toBeVisible();
  await button(page, 'Réessayer').click();
  await expect(shown(page, 'Date d’ouverture :')).toBeVisible();
  await expect(shown(page, /^\d{2}\/\d{2}\/\d{4}$/).first()).toBeVisible();
  await expect(shown(page, 'Taux en vigueur :')).toBeVisible();
  await expect(shown(page, '3.5%')).toBeVisible();
  await expect(page.getByRole('heading', { name: /^Situation au / })).toBeVisible();
});

test('ignores an answer for a product that the customer has left', async ({ page, bank }) => {
  // The longer path holds the operations of the savings book but not those of the advance, which
  // must load meanwhile.
  const release = bank.switches.hold('/ers/listeOperations.json');
  await signInTo(page, bank, BOOK, SAVER);
  // The request has to be under way before the customer leaves, or no late answer would follow.
  await expect.poll(() => bank.log.read(LIST).length).toBe(1);
  await back(page).last().click();
  await openDetail(page, bank, ADVANCE, SAVER);
  await expect(shown(page, 'INTERETS AVANCE').first()).toBeVisible();
  release();
  // An absence can't be awaited, so the late answer gets some time to show up.
  await page.waitForTimeout(500);
  await expect(transfers(page).filter({ hasNotText: 'VERSEMENT INITIAL' })).toHaveCount(0);
});

test('loads unreadable operations again on a retry, even from the page of their characteristics', async ({
  page,
  bank,
}) => {
  bank.switches.spoilEncryption();
  await signInTo(page, bank, BOOK, SAVER);
  await expect(shown(page, FAILURE)).toBeVisible();
  await (await openMenu(page)).getByText('Caractéristiques').click();
  await expect(shown(page, FAILURE)).toBeVisible();
  // Spoils the answer to the first retry too, so only the second one succeeds.
  bank.switches.spoilEncryption();
  await button(page, 'Réessayer').click();
  await expect(shown(page, FAILURE)).toBeVisible();
  await button(page, 'Réessayer').click();
  await expect(shown(page, 'Taux en vigueur :')).toBeVisible();
  await back(page).last().click();
  await expect(transfers(page)).toHaveCount(15);
});

test('loads the operations again after a page of the bank has changed them', async ({ page, bank }) => {
  await signInTo(page, bank, BOOK, SAVER);
  await expect(transfers(page)).toHaveCount(15);
  await (await openMenu(page)).getByText('Caractéristiques').click();
  await expect(shown(page, 'Taux en vigueur :')).toBeVisible();
  await openTestPage(page);
  await call(page, 'invaliderCache');
  // Dropping the cache loads nothing by itself; the second request comes with the return to the
  // tab.
  expect(bank.log.read(LIST)).toHaveLength(1);
  await page.getByRole('tab', { name: 'Accueil' }).click();
  await expect(shown(page, 'Taux en vigueur :')).toBeVisible();
  expect(bank.log.read(LIST)).toHaveLength(2);
  await back(page).last().click();
  await expect(transfers(page)).toHaveCount(15);
});

test('shows a message on a cover account without operations', async ({ page, bank }) => {
  await signInTo(page, bank, 'Compte de couverture SRD', SAVER);
  await expect(shown(page, "Aucune opération n'a été réalisée depuis 90 jours")).toBeVisible();
  await expect((await openMenu(page)).getByText('Voir mes relevés')).toBeVisible();
});

test('opens the page of an advance, and shows shortcuts instead of its menu if the remote configuration allows it', async ({
  page,
  bank,
}) => {
  await signInTo(page, bank, ADVANCE, SAVER);
  await button(page, 'Rembourser mon avance').click();
  await expect(page.locator('iframe')).toBeVisible();
  await expect(page.getByRole('heading', { name: ADVANCE, exact: true }).last()).toBeVisible();
  await expect((await openMenu(page)).getByText('Virement vers ce compte')).toBeVisible();
  await button(page, 'Fermer le menu').click();
  await back(page).last().click();

  bank.switches.setRemoteFlag('shortcuts_avances_pat_enabled', true);
  // The app is already running, so it's loaded anew to start with the flag.
  await page.reload();
  await signInTo(page, bank, ADVANCE, SAVER);
  await expect(button(page, 'Mes relevés')).toBeVisible();
  await expect(button(page, "Plus d'actions possibles")).toBeHidden();
  await button(page, 'Caractéristiques').click();
  await expect(shown(page, 'Garantie :')).toBeVisible();
});
