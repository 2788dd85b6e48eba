/*
 * Checks what surrounds the single screens: the first screen, the bottom tabs, the way back, and
 * what shows or is reported when code fails to load, to draw or to finish. Failures are produced
 * by intercepting scripts with `page.route` or by changing the running page, and the tabs are
 * changed through remote flags of the sandbox. What the application reports is read from
 * `globalThis.__platform`, which lives as long as the loaded page.
 */
import type { Page } from '@playwright/test';
import { button, customers, expect, finishSignIn, numberField, signIn, test } from './bank';
import { follow, heading, signOut, tab } from './screens';

/**
 * A screen can have a tablist of its own, so the bar of the application is taken as the last one
 * in the document.
 */
const bottomTabs = (page: Page) => page.getByRole('tablist').last().getByRole('tab');

/** Returns the screens that were opened, from the log of the crash reports. */
const visited = (page: Page) =>
  page.evaluate(() =>
    (globalThis as unknown as { __platform: { breadcrumbs: string[] } }).__platform.breadcrumbs
      .filter((line) => line.startsWith('Navigate to '))
      .map((line) => line.slice('Navigate to '.length)),
  );

test('starts on the gauge if the device knows its customer, and on the first access otherwise', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  // Polled, as the entry may be written after the button shows. The whole list is compared, so a
  // start that passed through another screen first would fail.
  await expect.poll(() => visited(page)).toEqual(['FirstAccessSection']);

  await signIn(page, bank);
  // A reload keeps what the device has stored but starts the log afresh, so the next list holds
  // the second start alone.
  await page.reload();
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  await expect.poll(() => visited(page)).toEqual(['GaugeHome']);
});

test('shows the mark of the application in a browser while the program is loading', async ({ page }) => {
  // With the scripts blocked, only what the HTML itself brings can appear, so the mark must not
  // depend on the program.
  await page.route('**/*.js', (route) => route.abort());
  await page.goto('/');
  await expect(page.locator('#mark')).toBeInViewport();
});

test('fits a dialog over the first screen into the window', async ({ page, bank }) => {
  await page.goto('/');
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  bank.switches.fail('');
  await button(page, 'Accéder à mes comptes').click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Service momentanément indisponible');
  // The dialog has to be exactly as wide as the window, neither cut off nor narrower.
  expect((await dialog.boundingBox())?.width).toBe(page.viewportSize()?.width);
});

test('replaces the contact tab by the assistant if the remote configuration says so', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await expect(bottomTabs(page)).toHaveText(['Accueil', 'Virements', 'Cartes', 'Contact', 'Autres']);

  // Set between two sign-ins, so one test sees both bars. The new tab takes the fourth place, and
  // its text is the label given here.
  bank.switches.setRemoteFlag('kwibo_tabbar_settings', {
    enabled: true,
    label: 'Kwibo',
    enabled_for_private_bank: false,
  });
  await signIn(page, bank);
  await expect(bottomTabs(page)).toHaveText(['Accueil', 'Virements', 'Cartes', 'Kwibo', 'Autres']);
  await tab(page, 'Kwibo').click();
  await expect(
    page.frameLocator('iframe[title=Kwibo]').getByRole('heading', { name: 'Kwibo' }),
  ).toBeVisible();
  // The press is reported, even if it didn't open a tab.
  const clicks = await page.evaluate(() =>
    globalThis.__platform!.tagEvents!.map(({ event }) => event.event_label),
  );
  expect(clicks).toContain('menu::clic-sur-kwibo');
});

test('shows the tabs of their own bank to a customer who signs in for a link after another one', async ({
  page,
  bank,
}) => {
  // No label is given, and the tab is still called Kwibo. It is switched off for the private bank,
  // so the second customer must get Contact back.
  bank.switches.setRemoteFlag('kwibo_tabbar_settings', { enabled: true, enabled_for_private_bank: false });
  await signIn(page, bank);
  await expect(tab(page, 'Kwibo')).toBeVisible();
  await signOut(page);
  // Followed while signed out, so the sign-in opens on the way to the page and the bar has to be
  // rebuilt for whoever signs in.
  await follow(page, 'zqaction://autres/rib');
  await finishSignIn(page, bank, customers.private);
  await expect(heading(page, 'RIB')).toBeVisible();
  await expect(bottomTabs(page)).toHaveText(['Accueil', 'Virements', 'Cartes', 'Contact', 'Autres']);
});

test('returns to the tab that was visited before', async ({ page, bank }) => {
  await signIn(page, bank);
  await tab(page, 'Cartes').click();
  await tab(page, 'Autres').click();
  // The tabs were visited in the order Accueil, Cartes, Autres, so one step back is Cartes and not
  // the first tab.
  await page.goBack();
  await expect(tab(page, 'Cartes')).toHaveAttribute('aria-selected', 'true');
});

test('shows a failure in place of a screen that can’t be drawn, and draws it at the next try', async ({
  page,
  bank,
}) => {
  await page.route('**/TabsListOperations-*.js', async (route) => {
    const response = await route.fetch();
    const code = await response.text();
    // Replaces the literal, in either kind of quotes, by an expression that throws while
    // `isBroken` is set and otherwise yields the same text. The throw sits in a function because
    // it is a statement and can't stand inside a conditional expression.
    const broken = code.replace(
      /(["'])Solde indicatif\1/,
      '(globalThis.isBroken ? (() => { throw new Error("broken") })() : "Solde indicatif")',
    );
    // If the text is ever reworded, the replacement finds nothing. This line then names the cause,
    // instead of a missing failure further down.
    expect(broken).not.toBe(code);
    await route.fulfill({ response, body: broken });
  });
  await signIn(page, bank, customers.single);
  // Set after the sign-in, as loading a page would clear it, and before the account opens, as that
  // draws the broken screen.
  await page.evaluate(() => Object.assign(globalThis, { isBroken: true }));
  await page.getByRole('button', { name: /^Compte courant/ }).click();

  await expect(page.getByText("L'accès au service a échoué")).toBeVisible();
  await expect(button(page, "Retour à l'écran précédent")).toBeVisible();
  await page.evaluate(() => Object.assign(globalThis, { isBroken: false }));
  await button(page, 'Réessayer').click();
  await expect(page.getByText(/^\d+(er)? \p{L}+ \d{4}$/u).first()).toBeVisible();
});

test('reports work behind a button that fails unnoticed, without anything of the customer', async ({
  page,
}) => {
  await page.goto('/');
  const work = button(page, 'Accéder à mes comptes');
  // Nobody waits for the promise of an async listener, so the error becomes an unhandled rejection
  // and no failure shows on the page.
  await work.evaluate((element) => {
    element.addEventListener('click', async () => {
      // The text contains an account and a name on purpose. The expected report has a fixed
      // message instead, and comparing the whole list rules out a second entry that carries the
      // text.
      throw new TypeError('No account FR76 of Camille');
    });
  });
  await work.click();
  await expect
    .poll(() => page.evaluate(() => globalThis.__platform!.errors))
    .toEqual([{ message: 'Unhandled promise', origin: 'reportUnhandledPromises' }]);
});

test('lets no other machine in the network reach the sandbox bank', async ({ server }) => {
  const switches = (host: string) => fetch(`${server.url.replace('localhost', host)}/sandbox/log`);
  // Shows that the address answers at all, so the refusal below is due to the host and not to a
  // wrong path.
  expect((await switches('127.0.0.1')).status).toBe(200);
  // Another address of the same machine.
  await expect(switches('127.0.0.2')).rejects.toThrow();
});

test('opens the sign-in at the second try if the code that screens share couldn’t be loaded at first', async ({
  page,
}) => {
  await page.route('**/__shared-*.js', (route) => route.abort());
  await page.goto('/');
  await button(page, 'Accéder à mes comptes').click();
  const retry = button(page, 'Réessayer');
  await expect(retry).toBeVisible();

  // Lifted before the retry, which has to request the script again. A failure that was remembered
  // from the first try would keep the sign-in shut.
  await page.unroute('**/__shared-*.js');
  await retry.click();
  await expect(numberField(page)).toBeVisible();
});
