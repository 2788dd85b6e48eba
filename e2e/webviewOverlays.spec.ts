/*
 * Tests of what the app lays over a page of the bank at its request: questions with buttons, a
 * choice of a day, and a full screen. Each test starts signed in with the test page open, makes
 * the request with `call`, acts as the customer and compares the complete list of answers where
 * one is due. Some also leave by a link or by going back, to see that nothing of the overlay stays
 * behind.
 */
import { button, expect, hideStatusBar, signIn, test } from './bank';
import { back, follow } from './screens';
import { answers, call, openTestPage, testPage } from './testPage';

test.beforeEach(async ({ page, bank }) => {
  await signIn(page, bank);
  await openTestPage(page);
});

test('shows a question for a page, and returns the customer’s answer', async ({ page }) => {
  await call(page, 'ouvrirPopin', {
    typeMessage: 'CONFIRM',
    texteMessage: '<p>Modifier <b>votre plafond</b>&nbsp;?</p><script>document.title = "…"</script>',
    libelleBouton1: 'Annuler',
    libelleBouton2: 'Continuer',
  });
  const question = page.getByRole('dialog');
  await expect(question.getByText('Modifier votre plafond')).toBeVisible();
  // The second button is shown first. The pattern leaves out other buttons that the dialog may
  // have.
  await expect(question.getByRole('button', { name: /Annuler|Continuer/ })).toHaveText([
    'Continuer',
    'Annuler',
  ]);
  // The second press of the double click must not send a second answer.
  await button(page, 'Annuler').dblclick();
  await expect(question).toBeHidden();
  await expect(answers(page)).toHaveText(['clicPopinBouton1 "0"']);

  await call(page, 'ouvrirPopinV2', { typepopin: 'INFO', message: 'Votre demande est partie.', boutons: [] });
  await expect(question.getByText('Votre demande est partie.')).toBeVisible();
  // This question has no buttons of its own, yet closing it with Escape still answers the page
  // with "0".
  await page.keyboard.press('Escape');
  await expect(answers(page)).toHaveText(['clicPopinBouton1 "0"', 'callback_ouvrirPopinV2 "0"']);
});

test('shows a long question from its beginning, and lets the customer scroll to the answers', async ({
  page,
}) => {
  // On a screen this small, the twenty paragraphs push the button out of view, which the test
  // needs.
  await page.setViewportSize({ width: 320, height: 568 });
  await call(page, 'ouvrirPopin', {
    texteMessage: `<p>Conditions</p>${'<p>Votre plafond est valable pendant trente jours.</p>'.repeat(20)}`,
    libelleBouton1: 'Accepter',
  });
  await expect(page.getByText('Conditions')).toBeInViewport();
  await expect(button(page, 'Accepter')).not.toBeInViewport();
  // The wheel scrolls what lies under the pointer, so the pointer first moves to the middle of the
  // screen. The distance of 5000 is more than enough to reach the end.
  await page.mouse.move(160, 280);
  await page.mouse.wheel(0, 5000);
  await expect(button(page, 'Accepter')).toBeInViewport();
});

test('lets a page ask for a day', async ({ page }) => {
  // Pages write days as day/month/year, while the field uses year-month-day: 05/03/2026 becomes
  // 2026-03-05, and is turned back for the answer.
  const days = { datePre: '05/03/2026', dateMin: '01/03/2026', dateMax: '31/03/2026' };
  await call(page, 'showDatePicker', days);
  await expect(page.getByLabel('Date', { exact: true })).toHaveValue('2026-03-05');
  await button(page, 'Confirmer').click();
  await expect(answers(page)).toHaveText(['callback_showDatePicker "05/03/2026"']);

  await call(page, 'showDatePicker', days);
  // 2 April lies after `dateMax`, 31 March, so confirming leaves the dialog open. Cancelling then
  // answers with an empty text, so that the page isn't left waiting.
  await page.getByLabel('Date', { exact: true }).fill('2026-04-02');
  await button(page, 'Confirmer').click();
  await expect(page.getByRole('dialog', { name: 'Choisir une date' })).toBeVisible();
  await button(page, 'Annuler').click();
  await expect(answers(page)).toHaveText([
    'callback_showDatePicker "05/03/2026"',
    'callback_showDatePicker ""',
  ]);
});

test('closes the question for a day if a link opens another place', async ({ page }) => {
  await call(page, 'showDatePicker', { datePre: '05/03/2026' });
  const question = page.getByRole('dialog', { name: 'Choisir une date' });
  await expect(question).toBeVisible();
  await follow(page, 'zqaction://autres/rib');
  await expect(question).toBeHidden();
  // The page is back in front, but the question that the link closed must not return with it.
  await back(page).click();
  await expect(testPage(page).getByRole('button', { name: 'Appeler' })).toBeVisible();
  await expect(question).toBeHidden();
});

/**
 * Runs in the browser, where it reads the orientation that the app last asked for.
 */
const turned = () => globalThis.__platform?.orientation;
/**
 * The page sends these switches as texts, not as booleans.
 */
const everything = { rotationBool: 'true', pleinEcranBool: 'true', paysageForceBool: 'true' };

test('lets a page take the whole screen and give it back', async ({ page }) => {
  const title = page.getByRole('heading', { name: 'Ma vidéo' });
  await call(page, 'initBarreNavigation', { libelle: 'Ma vidéo' });
  await expect(title).toBeVisible();
  await call(page, 'rotationPleinEcran', everything);
  await expect(title).toBeHidden();
  expect(await page.evaluate(turned)).toBe('landscape');

  await hideStatusBar(page);
  await button(page, 'Sortir du mode plein écran').click();
  await expect(title).toBeVisible();
  await expect(answers(page)).toHaveText(['closePleinEcranSucces']);
  expect(await page.evaluate(turned)).toBe('portrait');
});

test('shows the next screen as usual after the customer has left a full screen', async ({ page }) => {
  await call(page, 'rotationPleinEcran', everything);
  await expect(button(page, 'Sortir du mode plein écran')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading').first()).toBeVisible();
  // The screen may turn back a moment after the heading appears, so the orientation is polled.
  await expect.poll(() => page.evaluate(turned)).toBe('portrait');
});
