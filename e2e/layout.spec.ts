/*
 * Measures where things stand on screens of several sizes, and whether what doesn't fit can be
 * reached by scrolling. Most checks read bounding boxes and compare margins, polling where the
 * page may still be moving. One test instead installs a recorder in the page that looks at titles
 * and folding sections in every frame, because a short jump would escape a single measurement.
 * Tests of low or narrow screens shrink the window only after they have reached the page in
 * question.
 */
import type { Locator, Page } from '@playwright/test';
import { openMenu, signInTo } from './accountDetail';
import { button, customers, expect, signIn, test } from './bank';
import { back, heading, tab } from './screens';
import { chooseKindAndReason, startTransfer, typeAmount } from './transfers';

const boxOf = async (part: Locator) => (await part.boundingBox())!;

/** Returns the free space to the left and to the right. */
const marginsOf = async (page: Page, part: Locator) => {
  // Rounding hides fractions of a pixel. A part 608 wide that starts at 286 on a screen of 1180
  // gives 286 on both sides.
  const { x, width } = await boxOf(part);
  return [Math.round(x), Math.round(page.viewportSize()!.width - x - width)];
};

const cross = (page: Page) => button(page, 'fermer la notification');

for (const [device, viewport] of [
  ['a phone', { width: 390, height: 844 }],
  ['a tablet', { width: 1180, height: 820 }],
] as const) {
  test(`on ${device} the last alert is centred`, async ({ page, bank }) => {
    await page.setViewportSize(viewport);
    await signIn(page, bank);
    // Both alerts must be there before one is closed, or the count of one could be met while the
    // second is still to come.
    await expect(cross(page)).toHaveCount(2);
    await cross(page).first().click();
    await expect(cross(page)).toHaveCount(1);
    // The alert is expected to be 274 wide, which leaves 58 on each side of the phone and 453 on
    // each side of the tablet.
    const middle = (viewport.width - 274) / 2;
    await expect
      .poll(() => marginsOf(page, page.getByRole('button', { name: /^notification / }).locator('../..')))
      .toEqual([middle, middle]);
  });
}

test('shows one column on a tablet, below headers of full width, and scrolls from its edges', async ({
  page,
  bank,
}) => {
  await page.setViewportSize({ width: 1180, height: 820 });
  await signIn(page, bank);
  const account = page.getByRole('button', { name: /^Compte courant/ });
  await expect.poll(() => marginsOf(page, account.first())).toEqual([286, 286]);
  const products = page.getByRole('tablist', { name: 'Barre de navigation principale' });
  // A margin of 270 makes the bar 640 wide. The accounts above start 16 further in on each side.
  expect(await marginsOf(page, products)).toEqual([270, 270]);

  const { y } = await boxOf(account.first());
  // This point lies left of the column, which begins at 270, so the wheel turns over the empty
  // edge.
  await page.mouse.move(40, 500);
  await page.mouse.wheel(0, 200);
  await expect.poll(async () => (await boxOf(account.first())).y).toBeLessThan(y - 100);

  await account.first().click();
  const operation = page.getByRole('button', { name: /GARAGE ROUVRELLE/ });
  await expect.poll(() => marginsOf(page, operation)).toEqual([286, 286]);

  await tab(page, 'Autres').click();
  await expect(heading(page, 'Autres')).toBeVisible();
  // The button in the header reaches almost to the right edge of the screen, while the entry
  // checked next stays within the column.
  const [, right] = await marginsOf(page, button(page, 'Se déconnecter').filter({ visible: true }));
  expect(right).toBeLessThan(32);
  const [left] = await marginsOf(page, button(page, 'RIB').filter({ visible: true }));
  expect(left).toBeGreaterThan(286);
});

/** Records each position of the line below a title, and each height of a section that folds. */
const notePlaces = () => {
  // Titles can move by this much until their font has loaded. Until then, the machine's own font is used.
  const ofFonts = 20;
  // The function is sent to the page as text, so it can use nothing declared outside it. The
  // global is how the test reads the record later.
  const places: Record<string, number[]> = {};
  Object.assign(globalThis, { places });
  const note = (name: string, place: number) => {
    const noted = (places[name] ??= []);
    // For the first place `at(-1)` is undefined and the difference is NaN, so the negated
    // comparison lets it in; `>` would not. Later places are compared with the last one noted, not
    // the last one seen: after 100, a place of 115 is skipped, but 121 is noted. A slow drift is
    // thus caught too.
    if (!(Math.abs(place - noted.at(-1)!) <= ofFonts)) {
      noted.push(Math.round(place));
    }
  };
  const look = () => {
    for (const bar of document.querySelectorAll('[data-testid="title-line"]')) {
      // A title that is fully transparent doesn't count, so a line may take its place before it is
      // shown.
      if (bar.checkVisibility({ opacityProperty: true })) {
        note(bar.parentElement!.ariaLabel!, bar.getBoundingClientRect().left);
      }
    }
    for (const body of document.querySelectorAll('[data-testid="accordion-body"]')) {
      if (body.checkVisibility()) {
        note(body.previousElementSibling!.textContent, body.getBoundingClientRect().height);
      }
    }
    // Asks for the next frame each time, so the watch lasts as long as the document.
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
};

test('keeps titles and sections in their place from the start, even when the customer returns', async ({
  page,
  bank,
}) => {
  const readPlaces = () =>
    page.evaluate(() => (globalThis as unknown as { places: Record<string, number[]> }).places);
  // Must precede the sign-in, which opens the page, or the first frames would go unseen.
  await page.addInitScript(notePlaces);
  await signIn(page, bank);
  for (const name of ['Autres', 'Accueil', 'Autres']) {
    await tab(page, name).click();
    // Long enough for a section to open.
    await page.waitForTimeout(1000);
  }
  const places = await readPlaces();
  // Without this, the next check would also pass if the recorder had found nothing.
  expect(Object.keys(places)).toEqual(expect.arrayContaining(['Mes comptes courants', 'Vie quotidienne']));
  expect(Object.entries(places).filter(([, noted]) => noted.length > 1)).toEqual([]);

  await button(page, 'Réduire la section Vie quotidienne').click();
  // A browser shortens an animation that is reversed halfway, so this waits for its end.
  await page.waitForTimeout(500);
  await button(page, 'Déplier la section Vie quotidienne').click();
  // Shows that the recorder does notice movement: a section that unfolds gradually must leave more
  // than four heights.
  await expect.poll(async () => (await readPlaces())['Vie quotidienne'].length).toBeGreaterThan(4);
});

test('keeps the menu of a savings book away from the edge', async ({ page, bank }) => {
  await signIn(page, bank, customers.saver);
  await page.getByRole('button', { name: /^Livret d'Épargne Populaire/ }).click();
  const menu = button(page, "Plus d'actions possibles").filter({ visible: true });
  // The second margin is the one to the right.
  await expect.poll(async () => (await marginsOf(page, menu))[1]).toBe(16);
});

test('selects no text on a double press, neither on the button nor on the page that it opens', async ({
  page,
  bank,
}) => {
  const selected = () => page.evaluate(() => String(getSelection()));
  await signIn(page, bank);
  // The second press can land on the page that the first one opens, so both places are covered by
  // one double click.
  await button(page, 'Accéder à Carbo').dblclick();
  await expect(heading(page, 'Mon Empreinte Carbone')).toBeVisible();
  expect(await selected()).toBe('');
  await page.getByRole('heading', { name: 'Mon Empreinte Carbone' }).last().dblclick();
  // Text must remain selectable on purpose, so selection can't simply be switched off for the
  // whole page.
  expect(await selected()).not.toBe('');
});

test('scrolls a menu that is higher than the screen to its last entry', async ({ page, bank }) => {
  await signInTo(page, bank, 'Compte courant');
  const menu = await openMenu(page);
  await page.setViewportSize({ width: 320, height: 380 });
  const last = menu.getByText('Estimer mon taux de change');
  // Proves that the entry starts out of sight, so that the wheel is what brings it in.
  await expect(last).not.toBeInViewport();
  // The wheel acts where the pointer is, so it has to be over the menu first.
  await menu.getByText('Voir mes relevés').hover();
  await page.mouse.wheel(0, 400);
  await expect(last).toBeInViewport({ ratio: 1 });
});

test('scrolls the keypad for a signature to its button on a low screen, as large text needs it', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await startTransfer(page, /Compte joint/);
  await typeAmount(page, '12');
  await chooseKindAndReason(page);
  await button(page, 'Valider le virement').click();
  const validate = button(page, 'Valider le code secret');
  await expect(validate).toBeVisible();
  // The window shrinks only now, so that the steps of the transfer run at the usual size.
  await page.setViewportSize({ width: 320, height: 300 });
  await expect(validate).not.toBeInViewport();
  await page.getByText('Saisissez votre code secret').hover();
  await page.mouse.wheel(0, 400);
  await expect(validate).toBeInViewport({ ratio: 1 });
});

test('keeps a long title away from the back button', async ({ page, bank }) => {
  await signIn(page, bank);
  await tab(page, 'Autres').click();
  await button(page, 'Paramétrer ma jauge').click();
  await page.setViewportSize({ width: 240, height: 568 });
  const title = await boxOf(heading(page, 'Compte favori et jauge'));
  const arrow = await boxOf(back(page));
  // The title may begin exactly where the arrow ends, but not before: an arrow from 8 to 48 allows
  // 48 or more.
  expect(title.x).toBeGreaterThanOrEqual(arrow.x + arrow.width);
});
