/*
 * Checks which controls the Tab key and Shift+Tab reach in tab panels and long lists, and that the
 * focus lands where the customer can see it. The walks start from a control that is focused by
 * hand, press the key a fixed number of times through walk, and compare the collected texts with
 * the expected order. For the operations, that order comes from the sandbox's own data, which
 * openOperations returns. Other tests look at the list right after wheel scrolling, when its rows
 * may stand in the page in another order than on screen.
 */
import type { Page } from '@playwright/test';
import { formatDisplayDateFr } from '@zq/core/src/utils/dates';
import type { Operation } from '../sandbox/operations/Operation';
import { button, customers, expect, ownPhone, signIn, test, type Bank } from './bank';
import { amountField, choose, follow, heading, tab } from './screens';
import { press } from './wero';

const focused = (page: Page) => page.locator(':focus');

/** Presses a key several times. Returns the text of each focused control, and marks those that can't be seen. */
const walk = async (page: Page, key: string, presses: number) => {
  const texts: string[] = [];
  while (texts.length < presses) {
    await page.keyboard.press(key);
    texts.push(
      await page.evaluate(() => {
        // This function runs in the browser, so it can use nothing from the test's scope, and only
        // its returned text comes back.
        const control = document.activeElement!;
        const { left, top, width } = control.getBoundingClientRect();
        // Probes the point halfway across the control and 2 pixels below its top edge. A control
        // at left 20, top 300 and width 100 is probed at (70, 302). If a header covers that point,
        // the element found lies outside the control. Beyond the viewport the result is null, and
        // contains(null) is false.
        const isSeen = control.contains(document.elementFromPoint(left + width / 2, top + 2));
        // The prefix makes a covered control fail the patterns of startingWith, which are anchored
        // at the beginning of the text.
        return isSeen ? control.textContent : `hidden: ${control.textContent}`;
      }),
    );
  }
  return texts;
};

/**
 * Names are compared as beginnings because the text of a control goes on after the name. Thus
 * 'Livret' also accepts a longer name that begins with it.
 */
const startingWith = (names: string[]) => names.map((name) => expect.stringMatching(`^${name}`) as unknown);

const openOperations = async (page: Page, bank: Bank) => {
  await signIn(page, bank);
  await choose(page, /^Compte courant/);
  // The first account in the sandbox must be the one that the pattern above opens, or the wait for
  // its first operation fails.
  const { operations } = bank.world.customer(customers.camille)!.accounts[0];
  await expect(page.getByText(operations[0].label).first()).toBeVisible();
  return operations;
};

test('skips the controls of the tab that an account has closed', async ({ page, bank }) => {
  await openOperations(page, bank);
  // press puts the focus on the tab itself, so the Tab key below starts from there and would enter
  // the closed panel first if its controls could still take the focus.
  await tab(page, 'À venir').press('Enter');
  await expect(page.getByText('Encours cartes')).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(focused(page)).toBeInViewport();
});

test('skips the controls of the tab that the Vigilo has closed', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  await follow(page, 'zqaction://vigilo');
  await button(page, 'Réglages').click();
  await tab(page, 'Opérations à valider').press('Enter');
  // Waits for the other panel before going back, so that the settings have really been closed
  // once.
  await expect(page.getByText('Rafraîchir')).toBeInViewport();
  await tab(page, 'Réglages').press('Enter');
  await page.keyboard.press('Tab');
  const name = page.getByRole('textbox', { name: 'Nom du terminal' });
  await expect(name).toBeFocused();
  // A ratio of 1 demands the whole field inside the viewport; by default, a sliver would do.
  await expect(name).toBeInViewport({ ratio: 1 });
});

test('shows each account below the header on the way up', async ({ page, bank }) => {
  await signIn(page, bank);
  await page.getByRole('button', { name: /^PEA/ }).focus();
  // Listed from the bottom to the top, as Shift+Tab meets them when it starts from PEA.
  const names = [
    'Compte-titres',
    'PER',
    'Assurance vie',
    'Compte à terme',
    'PEL',
    'Compte sur livret',
    'Livret',
  ];
  expect(await walk(page, 'Shift+Tab', names.length)).toEqual(startingWith(names));
});

/** Scrolls with the wheel, so that the list reuses its rows in another order. */
const scroll = async (page: Page, distance: number) => {
  // The wheel scrolls what lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(200, 500);
  // A distance of -1,000 takes 5 steps of -200. The pause after a step lets the page react before
  // the next one, as in real scrolling.
  for (let moved = 0; moved < Math.abs(distance); moved += 200) {
    await page.mouse.wheel(0, 200 * Math.sign(distance));
    await page.waitForTimeout(30);
  }
};

const nameOf = ({ label, purchases }: Operation) => (purchases ? 'Carte Premier' : label);

test('reaches each operation in both directions, after scrolling too', async ({ page, bank }) => {
  const operations = await openOperations(page, bank);
  // Today's operations have no page yet, so they are no buttons.
  const names = operations.filter(({ day }) => day < bank.world.today).map(nameOf);
  await scroll(page, 3_000);
  await scroll(page, -3_000);
  await page.getByRole('button', { name: names[0] }).first().focus();
  // The focus starts on names[0], so 40 presses reach names[1] to names[40]. The way back starts
  // at names[40] and ends at names[0].
  expect(await walk(page, 'Tab', 40)).toEqual(startingWith(names.slice(1, 41)));
  expect(await walk(page, 'Shift+Tab', 40)).toEqual(startingWith(names.slice(0, 40).toReversed()));
});

test('has only the operations near the screen in the page after scrolling, each under its own day', async ({
  page,
  bank,
}) => {
  const operations = await openOperations(page, bank);
  await scroll(page, 3_000);
  // Builds the texts of the whole list, with a heading before the first operation of a day. Days
  // A, A, B give A, first, second, B, third. The first operation has no predecessor, so it gets a
  // heading too.
  const inOrder = operations.flatMap((operation, place) => {
    const name = nameOf(operation);
    return operation.day === operations[place - 1]?.day ? [name] : [formatDisplayDateFr(operation.day), name];
  });
  await expect(async () => {
    const rows = await page.locator('h3, button').filter({ hasText: /\d/, visible: true }).allTextContents();
    // Only a heading can equal an expected text exactly, since a button also holds its amount. If
    // the heading is rows[2] and stands at 30 in the full list, the rows must match from 28 on.
    const firstDay = rows.findIndex((text) => inOrder.includes(text));
    const start = inOrder.indexOf(rows[firstDay]) - firstDay;
    expect(rows.length).toBeGreaterThan(12);
    expect(rows).toEqual(startingWith(inOrder.slice(start, start + rows.length)));
  }).toPass();
});

test('opens an operation that is pressed while the list puts its rows in order', async ({ page, bank }) => {
  await openOperations(page, bank);
  await scroll(page, 3_000);
  await scroll(page, -1_000);
  const places = await page
    .locator('button')
    .filter({ hasText: '€', visible: true })
    .evaluateAll((rows) => rows.map((row) => row.getBoundingClientRect().top));
  const tabBar = (await tab(page, 'Accueil').boundingBox())!;
  // Takes the lowest row that can be pressed above the tab bar. Tops of 500, 580 and 660 give
  // points at 520, 600 and 680; with a tab bar at 650, the press goes to 600.
  await page.mouse.move(200, Math.max(...places.map((top) => top + 20).filter((y) => y < tabBar.y)));
  await page.mouse.down();
  // Holds the press long enough for the list to reorder its rows. If the pressed button were
  // replaced before the release, it would get no click.
  await page.waitForTimeout(400);
  await page.mouse.up();
  await expect(heading(page, /^Détails? /)).toBeVisible();
});

test('reaches each of 60 contacts for Wero, and the field above them', async ({ page, bank }) => {
  // Numbers from 10 to 69 have two digits each, so no name is contained in another one, as
  // Contact1 would be in Contact10.
  const names = Array.from({ length: 60 }, (_, place) => `Contact${10 + place}`);
  // An init script runs before the page's own scripts, so the contacts are there when the
  // application first looks for them.
  await page.addInitScript((known) => {
    const contacts = known.map((givenName, place) => ({
      givenName,
      phoneNumbers: [{ label: '', number: `06 00 00 ${String(1_000 + place)}` }],
    }));
    globalThis.__platform = { ...globalThis.__platform, contacts };
  }, names);
  await signIn(page, bank);
  await press(page, 'Envoyer');
  await amountField(page).fill('12,50');
  await press(page, 'Continuer');
  await press(page, /Compte courant/);
  await page.getByRole('button', { name: names[0] }).focus();
  expect(await walk(page, 'Tab', 59)).toEqual(names.slice(1).map((name) => expect.stringContaining(name)));

  const search = page.getByRole('textbox', { name: /^Nom/ });
  await search.focus();
  await expect(page.getByRole('button', { name: names[0] })).toBeInViewport();
  // Types into whatever has the focus, so the value below also proves that the field has kept it.
  await page.keyboard.type(names[7]);
  await expect(search).toHaveValue(names[7]);
});
