/*
 * Browser tests of the bank's web pages as the app shows them in an iframe. They cover going back
 * through the pages, loading one again after a failure, sending forms, keeping typed values and
 * fitting a tall text. The first two tests start from the sign-in screen, because the pages they
 * need are opened there. The next four sign in, open a test page and drive it from inside the
 * iframe. The last one needs no bank: it runs the script from `tellHeight` in a bare page and
 * reads the height that the script posts.
 */
import { tellHeight } from '@zq/platform/src/web-view/tellHeight';
import { button, customers, enterNumber, expect, numberField, openSignIn, signIn, test } from './bank';
import { back, heading, tab } from './screens';
import { call, openTestPage, testPage } from './testPage';

const RECOVERY = '/swm/swm-reattribution.html';

test('goes back through the pages that were read, and then leaves them', async ({ page, bank }) => {
  // Both flags are set before the sign-in screen opens, so that the app finds them however early
  // it reads them.
  bank.switches.setRemoteFlag('new_restitutionIdBad_enabled', true);
  bank.switches.setRemoteFlag('restitution_id_url', '/icd/pch/faq');
  await openSignIn(page);
  await page.getByLabel('Identifiant oublié').click();
  await expect(page.getByRole('heading', { name: 'Identifiant oublié' })).toBeVisible();

  const website = page.frameLocator('iframe');
  const title = website.getByRole('heading');
  await expect(title).toHaveText('Comment pouvons-nous vous aider ?');
  await website.getByRole('link', { name: 'Espace client et sécurité' }).click();
  await expect(title).toHaveText('Espace client et sécurité');
  await expect(page.locator('iframe')).toBeFocused();
  await website.getByRole('link', { name: 'Mes codes d’accès' }).click();
  await expect(title).toHaveText('Code client et code secret');

  // Two links were followed, so the first two steps back stay inside the website. The third finds
  // no earlier page there and returns to the sign-in screen.
  await back(page).click();
  await expect(title).toHaveText('Espace client et sécurité');
  await back(page).click();
  await expect(title).toHaveText('Comment pouvons-nous vous aider ?');
  await back(page).click();
  await expect(numberField(page)).toBeVisible();
});

test('shows why a page can’t be loaded, and lets the customer load it again', async ({ page, bank }) => {
  await openSignIn(page);
  await enterNumber(page, customers.single);
  // Status 0 makes the request end without an answer, which is why the details say that the server
  // doesn't respond. It has to be set before the click that loads the page.
  bank.switches.fail(RECOVERY, { status: 0 });
  await page.getByLabel('Code secret oublié').click();

  await expect(page.getByText("Une erreur s'est produite lors du chargement de la page.")).toBeVisible();
  await button(page, 'Plus de détail').click();
  await expect(page.getByText('Le serveur ne répond pas.')).toBeVisible();

  bank.switches.repair();
  await button(page, 'Réessayer').click();
  const website = page.frameLocator('iframe');
  await expect(website.getByRole('heading', { name: 'Nouveau code secret' })).toBeVisible();
  await expect(page.locator('iframe')).toBeFocused();
});

test('sends a page the fields of its form', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  await openTestPage(page);
  await call(page, 'debranchement', {
    DEB_idview: '999',
    DEB_url: '/icd/olc/dispatch-authsec.html',
    DEB_typeRequest: 'POST',
    DEB_viewParams: { motif: 'débit' },
  });
  await expect(testPage(page).getByRole('heading', { name: 'Réclamation carte' })).toBeVisible();
  // `toMatchObject` also compares the length of the list, so the form must have been sent exactly
  // once. The accent in the value shows that the encoding survives the trip.
  expect(bank.log.read('/icd/olc/dispatch-authsec.html')).toMatchObject([
    { method: 'POST', parameters: { motif: 'débit' } },
  ]);
});

test('shows the answer to a form in the page, even if the form asks for a new window', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.single);
  await openTestPage(page);
  await testPage(page).getByLabel('Motif').fill('débit');
  await testPage(page).getByRole('button', { name: 'Envoyer dans une nouvelle fenêtre' }).click();
  await expect(testPage(page).getByText('débit')).toBeVisible();
  // A new window would count as a second page of the context.
  expect(page.context().pages()).toHaveLength(1);
});

test('keeps what was typed while a page follows its own links', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  await openTestPage(page);
  const field = testPage(page).getByLabel('Méthode', { exact: true });
  await field.fill('saisie');
  // Three links that must not load a new document: one whose handler cancels it, one that runs a
  // script, and one that changes just the hash. The `void` matters, because a script link that
  // yields a string replaces the document with it.
  await field.evaluate(({ ownerDocument: { body } }) =>
    body.insertAdjacentHTML(
      'beforeend',
      `<a href="/icd/pch/faq" onclick="event.preventDefault()">Aide</a>
      <a href="javascript:void (document.title = 'Fait')">Faire</a>
      <a href="#/suite">Suite</a>`,
    ),
  );
  const place = () => field.evaluate(() => window.location.hash);
  for (const name of ['Aide', 'Faire', 'Suite']) {
    await testPage(page).getByRole('link', { name }).click();
  }
  await expect.poll(place).toBe('#/suite');
  await expect(field).toHaveValue('saisie');
  expect(await field.evaluate(() => document.title)).toBe('Fait');

  // Of the three links, only the one with a hash added a step to the history. One step back
  // therefore clears the hash in the same document, and the typed value remains.
  await back(page).click();
  await expect.poll(place).toBe('');
  await expect(field).toHaveValue('saisie');
});

test('starts a page again if it is opened again, but keeps it if the customer returns to its tab', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.single);
  await openTestPage(page);
  const field = testPage(page).getByLabel('Méthode', { exact: true });
  await call(page, 'initBarreNavigation', { libelle: 'Étape 2' });
  await tab(page, 'Accueil').click();
  await tab(page, 'Autres').click();
  await expect(heading(page, 'Étape 2')).toBeVisible();
  // `call` leaves the name of the method in this field, so finding it here shows that the document
  // wasn't loaded again.
  await expect(field).toHaveValue('initBarreNavigation');

  await tab(page, 'Accueil').click();
  await openTestPage(page);
  await expect(heading(page, 'Étape 2')).toBeHidden();
  await expect(field).toHaveValue('');
  await back(page).click();
  await expect(heading(page, 'Vie quotidienne')).toBeVisible();
});

test('shrinks a text of the bank that is larger than the phone can draw', async ({ page }) => {
  await page.setViewportSize({ width: 300, height: 150 });
  const open = async (largestArea?: number) => {
    await page.setContent(
      `<!doctype html><meta name="viewport" content="width=device-width">${'<p>Montant : 500 EUR</p>'.repeat(40)}`,
    );
    await page.evaluate(
      `window.ReactNativeWebView = { postMessage: (text) => { window.told = Number(text); } };
      ${tellHeight(largestArea)}`,
    );
    // The bottom edge of the last paragraph is where the text ends. If it had no box, the end
    // would be 0 and the last check would fail.
    const { y = 0, height = 0 } = (await page.getByText('Montant').last().boundingBox()) ?? {};
    return { height: await page.evaluate<number>('window.told'), end: y + height };
  };
  expect((await open()).height).toBeGreaterThan(1_000);
  // At a width of 300, an area of 300 * 700 leaves a height of 700, while the unlimited text is
  // over 1,000 high. The text must therefore shrink, end within the height that was told, and
  // still fill more than 600 of it.
  const { height, end } = await open(300 * 700);
  expect(height).toBeLessThanOrEqual(700);
  expect(end).toBeLessThanOrEqual(height);
  expect(end).toBeGreaterThan(600);
});
