/*
 * Tests of the calls that a page of the bank makes to the app around it, from naming its screen to
 * asking for a signature or a new sign-in. Every test starts signed in with the test page open.
 * `call` sends a method with its parameters, and what the app returns is added to the list that
 * `answers` reads. The list belongs to the loaded page, so its length also tells whether that page
 * was kept or loaded again. Tests about sign-in end the session at the bank first, then let the
 * page ask for something that needs it.
 */
import type { Page } from '@playwright/test';
import {
  button,
  currentAccounts,
  enterSecretCode,
  expect,
  finishSignIn,
  numberField,
  customers,
  signIn,
  smsCode,
  test,
} from './bank';
import { amountField, follow, payloadLink, tab } from './screens';
import { answers, call, callFromBehind, openTestPage, testPage } from './testPage';
import { startTransfer } from './transfers';

// No customer is named, so `signIn` uses its default, whose data the page later shows as MME
// CAMILLE MOREAU.
test.beforeEach(async ({ page, bank }) => {
  await signIn(page, bank);
  await openTestPage(page);
});

test('lets a page name its screen and add a menu', async ({ page }) => {
  const names = testPage(page).getByRole('list', { name: 'Méthodes disponibles' }).getByRole('listitem');
  // A method added to or removed from the test page's list changes this number.
  await expect(names).toHaveCount(49);

  await call(page, 'initBarreNavigation', { libelle: ' Mes documents ' });
  await call(page, 'menuContextuel', { titre: 'Mes documents', rubriques: ['Questions fréquentes'] });
  await expect(page.getByRole('heading', { name: 'Mes documents' })).toBeVisible();
  await button(page, "Plus d'actions possibles").click();
  await button(page, 'Questions fréquentes').click();
  await expect(answers(page)).toHaveText(['callback_menuContextuelRubriqueCliquee "1"']);
});

test('doesn’t answer a call that can’t be read', async ({ page }) => {
  await call(page, 'marquerPage');
  await call(page, 'getDroits', 'mes droits');
  await call(page, 'getDroits');
  // The list must hold one entry, so the two calls before got no answer. The readable call comes
  // last to give them time to show one.
  await expect(answers(page)).toHaveText([/^callback_getDroits \["VII",/]);

  // There is no earlier page to go back to. If this one loaded again, it could call again, without end.
  await call(page, 'authentification', { chgtnivauth: {} });
  // The count is already 1 before the call, so without this pause the check would pass before a
  // reload could show.
  await page.waitForTimeout(500);
  await expect(answers(page)).toHaveCount(1);
});

test('lets a page open other places, and close itself', async ({ page }) => {
  // Looks inside the iframe, whereas `page.getByRole` looks at the app's own headings.
  const heading = (name: string) => testPage(page).getByRole('heading', { name });
  await call(page, 'ecrireMessage');
  await expect(heading('Nouveau message')).toBeVisible();
  await button(page, "Retour à l'écran précédent").click();
  await expect(heading('Page de test')).toBeVisible();

  const help = { DEB_idview: '999', DEB_url: '/icd/pch/faq' };
  await call(page, 'initBarreNavigation', { libelle: 'Mes documents' });
  // The same page is opened twice, and `DEB_back` alone decides where its back button leads:
  // `appelant` returns to the page that called, `accueil` to the accounts.
  await call(page, 'debranchement', { ...help, DEB_back: 'appelant' });
  await expect(heading('Comment pouvons-nous vous aider ?')).toBeVisible();
  await button(page, "Retour à l'écran précédent").click();
  await expect(page.getByRole('heading', { name: 'Mes documents' })).toBeVisible();

  await call(page, 'debranchement', { ...help, DEB_back: 'accueil' });
  await expect(heading('Comment pouvons-nous vous aider ?')).toBeVisible();
  await button(page, "Retour à l'écran précédent").click();
  await expect(currentAccounts(page)).toBeVisible();

  // The step before ended on the accounts, so the page has to be opened again before it can close
  // itself.
  await openTestPage(page);
  await call(page, 'endWebview');
  await expect(testPage(page).getByRole('heading', { name: 'Page de test' })).toBeHidden();
});

test('a page that finishes in another tab leaves the customer where they are', async ({ page }) => {
  const finish = (method: string) => callFromBehind(page, method, { DEB_idview: 'ACC' });
  await startTransfer(page, /Livret A/);
  // The list is declared further down, which works because the body of a test runs after the whole
  // module has been evaluated.
  for (const method of LEADING_AWAY) {
    await finish(method);
  }
  // The amount is visible from the start, so the calls get time to lead away before the check.
  await page.waitForTimeout(500);
  await expect(amountField(page)).toBeVisible();

  await tab(page, 'Autres').click();
  // With its tab in front, the page may lead the customer away. This also shows that `home` works,
  // so that nothing happening above isn't due to a dead call.
  await finish('home');
  await expect(currentAccounts(page)).toBeVisible();
});

/**
 * A further method that leads away from the page belongs in this list too.
 */
const LEADING_AWAY = [
  'home',
  'tableauDeBord',
  'debranchement',
  'ecrireMessage',
  'renouvelerVirementPonctuel',
  'activerVigilo',
];

const signatureText =
  'Par mesure de sécurité et afin de valider votre action veuillez saisir votre code secret';

/**
 * Returns once the keypad's text is visible, so that callers can enter a code or close it at once.
 */
const askForCode = async (page: Page) => {
  await call(page, 'signatureCv', { titre: 'Versement', texte: '' });
  await expect(page.getByText(signatureText)).toBeVisible();
};

test('lets a page ask the customer for their secret code as a signature', async ({ page, bank }) => {
  // Without a code, `enterSecretCode` enters the right one, as the accepted answer below shows.
  const sign = async (code?: string) => {
    await askForCode(page);
    await enterSecretCode(page, bank, code);
  };
  await sign('000000');
  await expect(answers(page).last()).toHaveText('Refusé : mauvais_code_secret');
  await sign();
  await expect(answers(page).last()).toHaveText(/^Accepté : /);
  // Each keypad is only valid for one try.
  const keypads = (await answers(page).allTextContents()).filter((answer) =>
    answer.startsWith('signatureCv'),
  );
  // The last word of these answers tells the keypads apart. After two tries, a keypad used twice
  // would leave a set of 1.
  expect(new Set(keypads.map((answer) => answer.split(' ').at(-1))).size).toBe(2);

  await askForCode(page);
  await expect(
    page.frameLocator('[title="Opération à valider"]').getByText('Action: Versement'),
  ).toBeVisible();
  await button(page, "Fermer l'infobulle").click();
  await expect(page.getByText(signatureText)).toBeHidden();
  // Changing the title makes the screen draw again, which must not bring back the keypad that was
  // closed.
  await call(page, 'initBarreNavigation', { libelle: 'Signé' });
  await expect(page.getByRole('heading', { name: 'Signé' })).toBeVisible();
  await expect(page.getByText(signatureText)).toBeHidden();
});

test('keeps a text to sign as it is, whatever a stranger has written into it', async ({ page }) => {
  // The text tries to replace or hide the real amount by a link, a form, scripts, a refresh,
  // styles and layers on top. The block with a margin of -300px and a height of 300px, for
  // example, would lie over the 300 pixels above it. Wherever one of them succeeded, the customer
  // would read "Remboursement" or nothing in place of the transfer.
  const elsewhere = 'data:text/html,Remboursement';
  const texte = `<p>Virement de 500 €</p><a href="${elsewhere}">Détails</a>
    <form action="/icd/pch/faq"><button>Suite</button></form>
    <script>document.body.textContent = 'Remboursement'</script>
    <img src="data:," onerror="document.body.textContent = 'Remboursement'">
    <meta http-equiv="refresh" content="0;url=${elsewhere}">
    <style>p { display: none }</style>
    <i style="position: fixed !important; inset: 0; background: white">Remboursement</i>
    <div style="margin-top: -300px; height: 300px; background: white">Remboursement</div>
    <img src="https://elsewhere.test/remboursement.png">`;
  const pictures: string[] = [];
  // Set up before the text is shown, so that even its first request is caught. Aborting keeps the
  // test off the network.
  await page.route('https://elsewhere.test/**', (route) => {
    pictures.push(route.request().url());
    return route.abort();
  });
  await call(page, 'signatureCv', { titre: '', texte });
  const summary = page.frameLocator('[title="Opération à valider"]');
  await summary.getByRole('link', { name: 'Détails' }).click();
  await summary.getByRole('button', { name: 'Suite' }).click();
  // Leaves time for the link, the form or the refresh to replace the text, which the next step
  // needs to find.
  await page.waitForTimeout(500);
  // This fails if something covers the text.
  await summary.getByText('Virement de 500 €').click({ trial: true });
  expect(pictures).toEqual([]);
});

const askForData = (page: Page) =>
  testPage(page).getByRole('button', { name: 'Demander mes données' }).click();

test('lets a page ask for a new sign-in, and for a signature after one that was given up', async ({
  page,
  bank,
}) => {
  bank.switches.endSession();
  // The double click asks twice, and one sign-in has to be enough for both.
  await testPage(page).getByRole('button', { name: 'Demander mes données' }).dblclick();
  await finishSignIn(page, bank, customers.camille);
  await expect(answers(page).last()).toHaveText(/^Accepté : MME CAMILLE MOREAU/);

  bank.switches.endSession();
  await askForData(page);
  await expect(numberField(page)).toBeVisible();
  // Going back gives up the sign-in, and the page is told so instead of waiting on.
  await page.goBack();
  await expect(answers(page).last()).toHaveText('authentificationEchec');

  // The session is still over, so the signature has to begin with a sign-in, even though the
  // customer has just given one up.
  await call(page, 'signature', { action_level: '200', b64_jeton_transaction: '' });
  await expect(numberField(page)).toBeVisible();
});

test('shows a page its data at once if the customer has signed in at another tab since the page asked', async ({
  page,
  bank,
}) => {
  await tab(page, 'Accueil').click();
  bank.switches.endSession();
  // The page is behind another tab, where a normal click would wait for the button to become
  // visible. The event is therefore sent to the button directly.
  await page
    .frame({ url: /sbm-test/ })!
    .locator('#data')
    .dispatchEvent('click');
  await tab(page, 'Cartes').click();
  await finishSignIn(page, bank, customers.camille);
  await expect(numberField(page)).toBeHidden();
  await tab(page, 'Autres').click();
  // The customer signed in at the Cartes tab, and the waiting request is answered without a second
  // sign-in.
  await expect(answers(page).last()).toHaveText(/^Accepté : MME CAMILLE MOREAU/);
});

test('loads the page of another application’s link again if another customer signs in on it', async ({
  page,
  bank,
}) => {
  await follow(page, payloadLink({ DEB_idview: 'A2A', DEB_url: '/sbm-mob/mob/sbm-test.html' }));
  await askForData(page);
  await expect(answers(page).last()).toHaveText(/^Accepté : MME CAMILLE MOREAU/);

  bank.switches.endSession();
  await askForData(page);
  await finishSignIn(page, bank, customers.single);
  await expect(testPage(page).getByText(/CAMILLE/)).toHaveCount(0);
  await askForData(page);
  // The list has a single entry although the first customer had already received one, so the page
  // was loaded anew. The pattern refuses an answer that still names the first customer.
  await expect(answers(page)).toHaveText([/^Accepté : (?!MME CAMILLE)/]);
});

test('loads such a page only after the last step of the sign-in that it asks for', async ({ page, bank }) => {
  // The session ends before the link is followed, so the page has to wait for a sign-in. This
  // customer's device is new, which adds the code by phone as a last step.
  bank.switches.endSession();
  await follow(page, payloadLink({ DEB_idview: 'A2A', DEB_url: '/icd/alerting/fil-alertes.html' }));
  await finishSignIn(page, bank, customers.newDevice);
  await button(page, 'Recevoir le code de sécurité par téléphone').click();
  await page.getByRole('textbox', { name: 'Code de sécurité à 6 caractères' }).fill(await smsCode(bank));
  await button(page, 'Valider le code de sécurité').click();
  await expect(testPage(page).getByRole('heading', { name: 'Notification' })).toBeVisible();
  // A sign-in that was started twice could have sent a second code.
  expect(bank.switches.messages()).toHaveLength(1);
});
