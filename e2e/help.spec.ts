/*
 * Checks the help sheet that opens over the page before any sign-in: its entries, its height under
 * a finger, the keyboard focus, and the way from it to the form that blocks a card. A press on an
 * entry closes the sheet and opens a page. The form sits in an iframe, while the sign-in that it
 * needs opens in the page around it. Several tests hold back an answer of the bank, to make sure
 * that a late one disturbs neither the sheet nor the form.
 */
import type { Page } from '@playwright/test';
import { button, customers, expect, finishSignIn, numberField, signIn, test } from './bank';
import { signOut } from './screens';

const GAUGE = '/abm/restit/perso/meteo2.json';

const help = (page: Page) => button(page, 'Aide & Urgence');
const sheet = (page: Page) => page.getByRole('dialog', { name: "Modale d'aide et d'urgence" });
/**
 * Without `exact`, Playwright would also accept headings that merely contain the name, in upper or
 * lower case.
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const problem = (page: Page) => button(page, 'Signaler un problème avec mon application');

const openHelp = async (page: Page) => {
  await page.goto('/');
  await help(page).click();
  // The content of the sheet is loaded as a script of its own, so the sheet can be open before its
  // entries exist.
  await expect(button(page, 'Opposition carte')).toBeVisible();
};

const acceptMeasures = (page: Page) =>
  page.addInitScript(() => {
    // The script runs in each frame before the frame's own code. A frame without a real origin
    // reports the string `null`, and access to `localStorage` would throw there.
    if (window.origin !== 'null') {
      const categories = { PRIVACY_CAT_2: '1', PRIVACY_CAT_4: '1' };
      localStorage.setItem('tag-manager/consent', JSON.stringify({ categories, savedAt: Date.now() }));
    }
  });

/** Returns how much of the window's height the sheet takes, in percent. */
const share = async (page: Page) => {
  // The box is null while the sheet isn't visible. The function then returns null, so a poll for a
  // number simply goes on.
  const box = await sheet(page).boundingBox();
  const { height } = page.viewportSize()!;
  // Counts from the top edge of the sheet to the bottom of the window. In a window 800 pixels
  // high, a sheet that starts at 80 takes 100 * 720 / 800 = 90 percent.
  return box && Math.round((100 * (height - box.y)) / height);
};

/** Moves a finger over the screen. `from` and `to` are heights in percent of the window. */
const drag = async (page: Page, from: number, to: number) => {
  const { width, height } = page.viewportSize()!;
  // Real touch events go through the DevTools protocol, which only Chromium browsers offer.
  const session = await page.context().newCDPSession(page);
  const touch = async (type: 'touchStart' | 'touchMove' | 'touchEnd', at?: number) => {
    // The protocol wants an empty list of points when the finger lifts, so the last call passes no
    // height.
    const touchPoints = at === undefined ? [] : [{ x: width / 4, y: (at * height) / 100 }];
    await session.send('Input.dispatchTouchEvent', { type, touchPoints });
    await page.waitForTimeout(16);
  };
  await touch('touchStart', from);
  for (let step = 1; step <= 20; step++) {
    // Twenty small moves instead of one jump: from 30 to 65, the finger advances by 1.75 percent
    // each time.
    await touch('touchMove', from + ((to - from) * step) / 20);
  }
  // Pauses before the finger lifts, so that the sheet doesn't continue to move by itself.
  await page.waitForTimeout(100);
  await touch('touchEnd');
};

test('offers help before any sign-in, and closes the sheet after a press on an entry', async ({ page }) => {
  await openHelp(page);
  for (const section of ['Carte', 'Contact', 'Infos légales', 'Assistance']) {
    await expect(sheet(page).getByRole('heading', { name: section, exact: true })).toBeVisible();
  }
  await expect(button(page, 'Contester ou faire une réclamation')).toHaveCount(0);
  // The entry depends on the consent to analytics, which nobody has given here. The test that
  // calls `acceptMeasures` finds it.
  await expect(problem(page)).toHaveCount(0);
  await button(page, 'Résilier un produit ou service').click();
  await expect(heading(page, 'Demande de résiliation')).toBeVisible();
  await expect(sheet(page)).toBeHidden();

  await page.goBack();
  await expect(help(page)).toBeFocused();
});

test('lets a customer who has lost a card block it, with a sign-in on the way', async ({ page, bank }) => {
  await openHelp(page);
  await button(page, 'Opposition carte').click();
  await expect(sheet(page)).toBeHidden();
  const form = page.frameLocator('iframe');
  const block = form.getByRole('button', { name: 'Mettre en opposition' });
  await form.getByRole('textbox', { name: 'Quatre derniers chiffres' }).fill('4821');
  await block.click();
  await expect(numberField(page)).toBeVisible();

  // A customer who gives up the sign-in can press the button again.
  await page.goBack();
  await block.click();
  await finishSignIn(page, bank, customers.camille);
  // The form finishes after the sign-in by itself: the button was pressed twice, and the digits
  // were typed only once.
  await expect(form.getByText('C’est fait')).toBeVisible();
});

test('lets a customer block a lost card on somebody else’s phone', async ({ page, bank }) => {
  // Signs in and out first, so that the device knows one customer when another one blocks a card
  // on it.
  await signIn(page, bank, customers.single);
  await signOut(page);
  await help(page).click();
  await button(page, 'Opposition carte').click();
  const form = page.frameLocator('iframe');
  await form.getByRole('textbox', { name: 'Quatre derniers chiffres' }).fill('4821');
  await form.getByRole('button', { name: 'Mettre en opposition' }).click();
  await finishSignIn(page, bank, customers.camille);
  await expect(form.getByText('C’est fait')).toBeVisible();
});

test('opens no late sign-in over the page on which the customer blocks a card', async ({ page, bank }) => {
  await page.goto('/');
  const release = bank.switches.hold('auth_info.json');
  await button(page, 'Accéder à mes comptes').click();
  // The request has to be on its way before the customer turns to the help. Otherwise there would
  // be no late answer to test.
  await expect.poll(() => bank.log.read('auth_info.json').length).toBe(1);
  await help(page).click();
  await button(page, 'Opposition carte').click();
  const digits = page.frameLocator('iframe').getByRole('textbox', { name: 'Quatre derniers chiffres' });
  await digits.fill('4821');
  release();
  await page.waitForTimeout(1000);
  await expect(numberField(page)).toHaveCount(0);
  // The digits would be gone if the late answer had made the form load again.
  await expect(digits).toHaveValue('4821');
});

test('opens no late sign-in over the help', async ({ page, bank }) => {
  await page.goto('/');
  const release = bank.switches.hold('auth_info.json');
  await button(page, 'Accéder à mes comptes').click();
  await expect.poll(() => bank.log.read('auth_info.json').length).toBe(1);
  await help(page).click();
  await expect(sheet(page)).toBeVisible();
  release();
  await page.waitForTimeout(1000);
  await expect(numberField(page)).toHaveCount(0);
  await expect(sheet(page)).toBeVisible();
  await page.keyboard.press('Escape');
  // Only the late answer is dropped. A new press must still open the sign-in.
  await button(page, 'Accéder à mes comptes').click();
  await expect(numberField(page)).toBeVisible();
});

test('lets a customer block a card without waiting for the gauge', async ({ page, bank }) => {
  await signIn(page, bank);
  // The function that releases the answer isn't kept, so the gauge stays without an answer for the
  // rest of the test. The reload makes the page ask for it.
  bank.switches.hold(GAUGE);
  await page.reload();
  await help(page).click();
  await button(page, 'Opposition carte').click();
  const form = page.frameLocator('iframe');
  await form.getByRole('textbox', { name: 'Quatre derniers chiffres' }).fill('4821');
  await form.getByRole('button', { name: 'Mettre en opposition' }).click();
  await finishSignIn(page, bank, customers.camille);
  await expect(form.getByText('C’est fait')).toBeVisible();
});

test('lets a customer who accepts the analytics report a problem with the application', async ({ page }) => {
  // Comes before the page opens, because an init script only takes effect at the next navigation.
  await acceptMeasures(page);
  await openHelp(page);
  await problem(page).click();
  await expect(heading(page, 'Signaler un problème')).toBeVisible();
  // Nobody has signed in on this device, so the address names no customer.
  await expect(page.locator('iframe[src*="myfeedback-public"]')).toHaveAttribute('src', /idstat=$/);

  const events = await page.evaluate(() => globalThis.__platform!.tagEvents!.map(({ event }) => event));
  // Other events may occur in between, and the order doesn't matter; these two only have to be
  // among them.
  expect(events).toEqual(
    expect.arrayContaining([
      expect.objectContaining({
        event_label: 'clic-sur-aide-et-urgences',
        page_category_1: 'authentification',
      }),
      expect.objectContaining({ event_label: 'clic-sur-signaler-un-probleme-avec-mon-application' }),
    ]),
  );
});

test('ignores the second half of a double press on the help', async ({ page }) => {
  await openHelp(page);
  await page.keyboard.press('Escape');
  // The background goes last, so its absence shows that the sheet has closed completely before the
  // button is measured.
  await expect(button(page, 'Arrière-plan de la modale')).toHaveCount(0);
  const { x, y, height } = (await help(page).boundingBox())!;
  for (const _half of ['first', 'second']) {
    // Clicks a point on the screen, not an element. The second half then hits whatever has moved
    // under the finger, while a click on the button would wait until nothing covers it.
    await page.mouse.click(x + 4, y + height / 2);
    await page.waitForTimeout(100);
  }
  await expect.poll(() => share(page)).toBe(90);
  await page.waitForTimeout(300);
  await expect(sheet(page)).toBeVisible();
  await button(page, 'Opposition carte').click();
  await expect(heading(page, 'Opposition carte')).toBeVisible();
});

test('a finger can pull the sheet down to half its height, up again, and away', async ({ page }) => {
  await openHelp(page);
  await expect.poll(() => share(page)).toBe(90);
  await drag(page, 30, 65);
  // The finger moved by 35 percent, which would leave 90 - 35 = 55. The sheet ends at 50 because
  // it settles at a fixed height.
  await expect.poll(() => share(page)).toBe(50);
  // A customer who closes the sheet by mistake can open it again at once, and at its full height.
  await page.keyboard.press('Escape');
  await help(page).press('Enter');
  await expect.poll(() => share(page)).toBe(90);

  await drag(page, 30, 65);
  await expect.poll(() => share(page)).toBe(50);
  // The sheet now starts at the middle of the window, so the finger has to touch below 50 to hit
  // it. That is why this movement begins at 80.
  await drag(page, 80, 45);
  await expect.poll(() => share(page)).toBe(90);

  // A finger first scrolls the content. The sheet only follows once the content is back at its start.
  await drag(page, 85, 30);
  // On some phones, the last pixels of the button stay visible.
  await expect(button(page, 'Opposition carte')).not.toBeInViewport({ ratio: 0.1 });
  await drag(page, 30, 80);
  await expect(button(page, 'Opposition carte')).toBeInViewport();
  // Read once, without a poll: this movement may only bring the content back and must leave the
  // height alone.
  expect(await share(page)).toBe(90);
  await drag(page, 25, 95);
  await expect(sheet(page)).toBeHidden();
  await expect(help(page)).toBeFocused();
});

test('keeps the keyboard focus in the sheet until Escape or a press beside it closes it', async ({
  page,
}) => {
  await page.goto('/');
  await help(page).press('Enter');
  await expect(button(page, 'Opposition carte')).toBeFocused();
  // A search by role skips what is hidden from assistive technology. Zero matches mean that the
  // page behind the sheet is out of reach for a screen reader, even if it can still be seen.
  await expect(button(page, 'Accéder à mes comptes')).toHaveCount(0);
  await page.keyboard.press('Shift+Tab');
  await expect(help(page)).toHaveCount(0);
  await page.keyboard.press('Tab');
  await page.keyboard.press('Escape');
  await expect(sheet(page)).toBeHidden();
  await expect(help(page)).toBeFocused();

  await help(page).press('Enter');
  await expect.poll(() => share(page)).toBe(90);
  // The middle of the background lies behind the sheet. The click therefore aims near the top, in
  // the tenth of the window that the sheet leaves free.
  await button(page, 'Arrière-plan de la modale').click({ position: { x: 50, y: 60 } });
  await expect(sheet(page)).toBeHidden();
  await expect(help(page)).toBeFocused();
});

test('offers to load the help again if there was no connection', async ({ page }) => {
  // Matches the script with the content of the sheet. Once the route is removed, the retry button
  // has to fetch it without a reload of the page.
  const code = '**/HelpUrgency*.js';
  await page.route(code, (route) => route.abort());
  await page.goto('/');
  await help(page).click();
  await expect(heading(page, 'Aide & Urgence')).toBeVisible();
  await page.unroute(code);
  await button(page, 'Réessayer').click();
  await button(page, 'Mentions légales').click();
  await expect(heading(page, 'Mentions légales')).toBeVisible();
});

test('shows a new message above the sheet, and closes the message first', async ({ page, bank }) => {
  await signIn(page, bank);
  await page.reload();
  await expect(button(page, 'Afficher le solde')).toBeVisible();
  await button(page, 'Accéder à mes comptes').click();
  await expect(numberField(page)).toBeVisible();
  // The two switches work together: the answer waits until `release` and then arrives as a
  // failure. They are set while the sign-in is open, so that they apply to the request that
  // follows the return to the home page.
  bank.switches.hold(GAUGE);
  bank.switches.fail(GAUGE);
  await page.goBack();
  await help(page).click();
  await expect.poll(() => share(page)).toBe(90);

  bank.switches.release(GAUGE);
  // Both the sheet and the message are dialogs. The message is the one without the entry for
  // blocking a card.
  const message = page.getByRole('dialog').filter({ hasNotText: 'Opposition carte' });
  await expect(message.getByRole('button', { name: 'Fermer', exact: true })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(message).toHaveCount(0);
  // Closing the message gives the focus back to the sheet beneath it, so the next Escape closes
  // the sheet.
  await expect(button(page, 'Opposition carte')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(sheet(page)).toBeHidden();
  await expect(help(page)).toBeFocused();
});
