/*
 * Drives the widget settings of the home page in a browser: hiding, adding, reordering by touch,
 * and signing in again to see what was kept. The tests sign in, open the settings through
 * `arrange` or the menu of a widget, change something there, and compare the rows or the home page
 * with what they expect. The order on the home page is read from its visible level-2 headings.
 * Changes made in the settings are confirmed with OK before the home page is read.
 */
import type { Page } from '@playwright/test';
import { button, currentAccounts, customers, expect, finishSignIn, signIn, test, type Bank } from './bank';
import { heading } from './screens';

const FIRST = 'Mes comptes bancaires';
const MORE = 'Pluss de Widgètes';

/**
 * A row offers removal while its widget is shown and addition while it is not, so the tests read
 * the state of a widget from which of these two buttons exists.
 */
const remove = (page: Page, label: string) =>
  button(page, `Retirer le widget ,${label}, de la page d'accueil`);
const add = (page: Page, label: string) => button(page, `Ajouter le widget ,${label}, à la page d'accueil`);
/**
 * Hidden matches are dropped because `boundingBox` in `middleOf` throws as soon as the locator
 * finds more than one element.
 */
const row = (page: Page, label: string) => page.getByText(label, { exact: true }).filter({ visible: true });

const titles = (page: Page) =>
  page
    .getByRole('heading', { level: 2 })
    .filter({ visible: true })
    .evaluateAll((headings) => headings.map((title) => title.getAttribute('aria-label')));

const arrange = async (page: Page) => {
  await button(page, 'Gestion des widgets').click();
  await expect(heading(page, 'Vos Widgets')).toBeVisible();
};

const signInAgain = async (page: Page, bank: Bank, number: string) => {
  await button(page, 'Se déconnecter').click();
  await button(page, 'Accéder à mes comptes').click();
  await finishSignIn(page, bank, number);
  await expect(button(page, 'Se déconnecter')).toBeVisible();
};

/**
 * A row that isn't rendered has no box, so the destructuring throws here. A box at x 10 with a
 * width of 100 gives 60 as its middle.
 */
const middleOf = async (page: Page, label: string) => {
  const { x, y, width, height } = (await row(page, label).boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
};

/** Drags a row with a finger: holds it until it follows, and drops it above another row. */
const drag = async (page: Page, label: string, above: string) => {
  const from = await middleOf(page, label);
  const to = await middleOf(page, above);
  const session = await page.context().newCDPSession(page);
  // Keeps x at the start of the drag, so the finger moves straight up or down. Without y the list
  // of touch points is empty, which is how the protocol expects a finger to be lifted.
  const touch = async (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) => {
    await session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: from.x, y }],
    });
    await page.waitForTimeout(16);
  };
  await touch('touchStart', from.y);
  await page.waitForTimeout(400);
  for (let step = 1; step <= 20; step++) {
    // Moves in 20 equal steps to 8 pixels above the middle of the target row. From 500 to a row at
    // 108, the first step lands on 480 and the last on 100.
    await touch('touchMove', from.y + ((to.y - 8 - from.y) * step) / 20);
  }
  await touch('touchEnd');
};

test('keeps a widget hidden until the customer adds it again at the end', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  // Each div around the heading matches here, up to the outermost. The next filter keeps those
  // that also hold a menu button, and `last` takes the innermost, because ancestors come first in
  // document order.
  const cashback = page.locator('div').filter({ has: heading(page, 'Cashback') });
  await cashback
    .filter({ has: button(page, 'ouvrir le menu de gestion des widgets') })
    .last()
    .getByRole('button')
    .click();
  await button(page, 'Masquer ce widget').click();
  await expect(heading(page, 'Cashback')).toHaveCount(0);

  await signInAgain(page, bank, customers.single);
  await expect(heading(page, 'Wero')).toBeVisible();
  await expect(heading(page, 'Cashback')).toHaveCount(0);

  await arrange(page);
  await expect(heading(page, MORE)).toBeVisible();
  await add(page, 'Cashback').click();
  await expect(remove(page, 'Cashback')).toBeVisible();
  await button(page, 'OK').click();
  await expect(currentAccounts(page)).toBeVisible();
  // Polls, because the visible accounts don't prove yet that the last widget is drawn.
  await expect.poll(async () => (await titles(page)).at(-1)).toBe('Cashback');
});

test('adds only one widget on a double press', async ({ page, bank }) => {
  const shown = page.getByRole('button', { name: /^Retirer le widget/ });
  await signIn(page, bank, customers.single);
  await arrange(page);
  // The locator is evaluated anew at each use, so it counts the rows before and after. With 5
  // rows, one addition gives 6, and a second one from the same double press would give 7.
  const count = await shown.count();
  await add(page, 'JOVIX').dblclick();
  await expect(remove(page, 'JOVIX')).toBeVisible();
  await expect(shown).toHaveCount(count + 1);
});

test('starts the home page with the widget that was dragged to the top, even at the next sign-in', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('widget_assurance_action_tile_enabled', true);
  await signIn(page, bank, customers.single);
  await arrange(page);
  await expect(remove(page, FIRST)).toHaveCount(0);
  // Removing the widget and adding it again puts it at the end, as the first test shows, so the
  // drag has a way to go.
  await remove(page, 'Assurer').click();
  // Waits, because a press right now would count as the second half of a double press.
  await page.waitForTimeout(500);
  await add(page, 'Assurer').click();
  await expect(remove(page, 'Assurer')).toBeVisible();

  await drag(page, 'Assurer', FIRST);
  // A smaller y is higher on the screen. Polls until the rows have settled after the drop.
  await expect
    .poll(async () => (await middleOf(page, 'Assurer')).y < (await middleOf(page, FIRST)).y)
    .toBe(true);
  await button(page, 'OK').click();
  await expect.poll(async () => (await titles(page))[0]).toBe('Assurer');
  // The order must survive a sign-out, not just the closing of the settings.
  await signInAgain(page, bank, customers.single);
  await expect.poll(async () => (await titles(page))[0]).toBe('Assurer');
});

test('lets a customer without loans add their widget, which says that there are none', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.single);
  await arrange(page);
  await add(page, 'Emprunter').click();
  await button(page, 'OK').click();
  await expect(heading(page, 'Emprunter')).toBeVisible();
  await expect(page.getByText('Vous ne disposez d’aucun prêt')).toBeVisible();
});
