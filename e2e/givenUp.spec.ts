/*
 * Checks what is left on the screen when a customer leaves the sign-in, either before entering a
 * code or while the bank still checks it. The usual path is to sign in, end the session through
 * the bank's switches, press something that needs a session, give up, and then press again. No
 * error may appear, nothing typed or ticked may get lost, and the second press has to work. The
 * session may only end once the page has sent its own requests, or one of these would open the
 * sign-in instead of the press under test.
 */
import type { Page } from '@playwright/test';
import { openMenu, signInTo } from './accountDetail';
import {
  button,
  customers,
  expect,
  finishSignIn,
  giveUpSignIn,
  holdAnswer,
  holdSignIn,
  numberField,
  openSignIn,
  ownPhone,
  signIn,
  signInAndEndSession,
  test,
  type Bank,
} from './bank';
import { expectNoMessage } from './lateFailure';
import { back, follow, heading, openWelcome, payloadLink, shown, tab, welcome } from './screens';
import { testPage } from './testPage';
import { deleteBeneficiary, openBeneficiaries } from './transfers';
import { approve, fillPayment, press, signInWithContacts } from './wero';

const SIGNING = 'sign_info.json';
const international = (page: Page) => page.getByRole('button', { name: /Virement\s+International/ });
/**
 * Pages in the background can have such a button as well, so hidden ones are left out. `first`
 * avoids the error that Playwright throws when a click matches several elements.
 */
const retry = (page: Page) => button(page, 'Réessayer').filter({ visible: true }).first();

/** Pages that need a sign-in as soon as they open, if the session has ended. */
const pages = {
  'the account that pays': 'virements/saisie',
  'a new beneficiary': 'virements/ajout-beneficiare',
  'the transfers under way': 'virements/suivi',
};

for (const [name, path] of Object.entries(pages)) {
  test(`a customer who gives up the sign-in for ${name} is asked once, and can try again`, async ({
    page,
    bank,
  }) => {
    await signInAndEndSession(page, bank, customers.single);
    await follow(page, `zqaction://${path}`);
    await giveUpSignIn(page);
    // Requests that the page sends later by itself must not open the sign-in again.
    await page.waitForTimeout(2000);
    await expect(numberField(page)).toBeHidden();
    await retry(page).click();
    await expect(numberField(page)).toBeVisible();
  });
}

test('after a sign-in, the home page loads what was missing because an earlier one was given up', async ({
  page,
  bank,
}) => {
  await openWelcome(page);
  // This page opens without a sign-in, unlike the other pages in the tabs.
  await follow(page, 'zqaction://accueil/contact');
  // Going back leads to the home page, which does need a sign-in, so it opens here without a press
  // on anything else.
  await back(page).click();
  await giveUpSignIn(page);
  await retry(page).click();
  await giveUpSignIn(page);
  // The third time, the sign-in succeeds. From here on nobody presses the retry button, so the
  // alerts and accounts below have to load by themselves.
  await follow(page, 'zqaction://accueil');
  await finishSignIn(page, bank, customers.camille);
  await expect(shown(page, 'Un nouvel appareil a accédé à vos comptes').first()).toBeVisible();
  await expect(page.getByRole('button', { name: /^Compte joint/ })).toBeVisible();
  await expect(retry(page)).toHaveCount(0);
});

test('after a sign-in, the home page loads the alerts that were still on their way when an earlier one was given up', async ({
  page,
  bank,
}) => {
  await openWelcome(page);
  await follow(page, 'zqaction://accueil/contact');
  // The press is passed as a function because it has to happen while the answer is held. The
  // result is a function that lets the answer go, which happens below only after the customer has
  // given up.
  const answer = await holdAnswer(bank, 'alertesnonlues-authsec.json', () => back(page).click());
  await giveUpSignIn(page);
  answer();
  await follow(page, 'zqaction://accueil');
  await finishSignIn(page, bank, customers.camille);
  await expect(shown(page, 'Un nouvel appareil a accédé à vos comptes').first()).toBeVisible();
});

test('payments into the plan load by themselves once the customer has signed in on another page', async ({
  page,
  bank,
}) => {
  await signInAndEndSession(page, bank);
  await follow(page, 'zqaction://virements/virements-pel/suivi');
  await giveUpSignIn(page);
  await expect(retry(page)).toBeVisible();
  await follow(page, 'zqaction://virements/suivi');
  await finishSignIn(page, bank, customers.camille);
  await expect(page.getByRole('button', { name: /Virement permanent/ }).first()).toBeVisible();
  // The page had failed to load before. Now it has to show the payment without a press on its
  // retry button.
  await follow(page, 'zqaction://virements/virements-pel/suivi');
  await expect(page.getByRole('button', { name: /150,00 €/ })).toBeVisible();
});

/**
 * Waits until the page has called a service. Otherwise, if the session ends before that, the sign-in opens
 * although the customer has pressed nothing.
 */
const asked = (bank: Bank, service: string, times = 1) =>
  expect.poll(() => bank.log.read(service).length).toBe(times);

/** Opens an account, and waits until its page has sent its requests. */
const signInToAccount = async (page: Page, bank: Bank) => {
  await signInTo(page, bank, 'Compte courant');
  // This request serves as the sign that the page has sent what it needs. Callers can end the
  // session right afterwards.
  await asked(bank, 'liste-operations-regularisees-authsec.json');
};

/** Presses that lead from an account to a page that needs a sign-in. */
const inAccount = {
  characteristics: async (page: Page) => (await openMenu(page)).getByText('Caractéristiques').click(),
  'bank details': (page: Page) => button(page, 'Mon RIB').click(),
};

for (const [name, open] of Object.entries(inAccount)) {
  test(`a customer who gives up the sign-in for the ${name} of an account can try again`, async ({
    page,
    bank,
  }) => {
    await signInToAccount(page, bank);
    bank.switches.endSession();
    await open(page);
    await giveUpSignIn(page);
    await retry(page).click();
    await finishSignIn(page, bank, customers.camille);
    // One pattern serves both runs: the overdraft belongs to the characteristics, the BIC to the
    // bank details.
    await expect(shown(page, /Autorisation de découvert|BIC-Adresse Swift/)).toBeVisible();
  });
}

test('a card with deferred debit shows its next operations after the sign-in that they need', async ({
  page,
  bank,
}) => {
  await signInAndEndSession(page, bank);
  const card = page.getByRole('button', { name: /^Carte Premier/ });
  await card.click();
  await giveUpSignIn(page);
  // The card itself is the way to try again here. After the sign-in, its dialog opens without a
  // third press.
  await card.click();
  await finishSignIn(page, bank, customers.camille);
  await expect(page.getByRole('dialog').getByText('RELIANE TRAINS')).toBeVisible();
});

test('a customer who gives up the sign-in for the carbon service sees no message', async ({ page, bank }) => {
  bank.switches.setRemoteFlag('widget_carbo_enabled', true);
  await signIn(page, bank, customers.single);
  const open = button(page, 'Accéder à Carbo');
  // Scrolls while the session still lasts. Later, anything that loads because it comes into view
  // could open the sign-in before the press does.
  await open.scrollIntoViewIfNeeded();
  bank.switches.endSession();
  await open.click();
  await giveUpSignIn(page);
  await expect(page.getByRole('alert')).toHaveCount(0);
  await expect(open).toBeVisible();
});

test('a customer who gives up the sign-in for another bank can press again', async ({ page, bank }) => {
  bank.switches.setRemoteFlag('external_account_enabled', true);
  await signIn(page, bank);
  const reauthenticate = button(page, 'Me réauthentifier').first();
  // The button has to be there before the session ends, because the page may need the session to
  // load it.
  await expect(reauthenticate).toBeVisible();
  bank.switches.endSession();
  await reauthenticate.click();
  await giveUpSignIn(page);
  await reauthenticate.click();
  await finishSignIn(page, bank, customers.camille);
  await expect(
    page.frameLocator('iframe').getByRole('heading', { name: 'Autorisation de consultation' }),
  ).toBeVisible();
});

test('a customer who gives up the sign-in before a signature sees no message, and stays where they were', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await openBeneficiaries(page);
  await expect(page.getByRole('button', { name: /Garage Tournebride/ })).toBeVisible();
  // The list comes in two pages.
  await asked(bank, 'liste-beneficiaires-authsec.json', 2);
  bank.switches.endSession();
  const add = button(page, 'Ajouter un bénéficiaire');
  await add.click();
  await giveUpSignIn(page);
  await expect(add).toBeVisible();

  await back(page).click();
  // The session is still over, since giving up a sign-in doesn't renew it. So this press asks for
  // a sign-in again without another call to the switches.
  await international(page).click();
  await giveUpSignIn(page);
  await expect(international(page)).toBeVisible();
});

test('a customer who gives up the sign-in before an approval sees no message, and can still approve', async ({
  page,
  bank,
}) => {
  await signInWithContacts(page, bank);
  await fillPayment(page);
  // The session ends between the request and its answer. So the sign-in only comes up when the
  // payment is already being prepared, not at the press itself.
  const answer = await holdAnswer(bank, SIGNING, () => press(page, 'Continuer'));
  bank.switches.endSession();
  answer();
  await giveUpSignIn(page);
  await press(page, 'Continuer');
  // The approval follows the sign-in directly: `Continuer` isn't pressed again.
  await finishSignIn(page, bank, customers.camille);
  await approve(page, bank);
  await expect(shown(page, 'Paiement envoyé')).toBeVisible();
});

test('a half-filled international transfer stays if the bank doesn’t answer when the customer returns to it', async ({
  page,
  bank,
  baseURL,
}) => {
  // Answers the address of the international transfer with a local test page, which has a field to
  // fill in. The route has to exist before the transfer is opened, as it has no effect on a page
  // that has already loaded.
  await page.route('**/icd/vupri/index-authsec.html*', async (route) =>
    route.fulfill({ response: await route.fetch({ url: `${baseURL}/sbm-mob/mob/sbm-test.html` }) }),
  );
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  await tab(page, 'Virements').click();
  await international(page).click();
  const field = testPage(page).getByLabel('Méthode', { exact: true });
  await field.fill('100 CHF');
  await tab(page, 'Accueil').click();
  bank.switches.fail(SIGNING, { status: 503, times: 1 });
  await tab(page, 'Virements').click();
  // The first request came when the transfer was opened, the second comes from the return to the
  // tab. Waiting for it makes sure that the failure has been used up before the checks below.
  await asked(bank, SIGNING, 2);
  await expectNoMessage(page);
  // A page that had been loaded again would have an empty field, so the value proves that the same
  // one is still open.
  await expect(field).toHaveValue('100 CHF');

  await tab(page, 'Accueil').click();
  bank.switches.endSession();
  await tab(page, 'Virements').click();
  await giveUpSignIn(page);
  // The same has to hold if the return asks for a sign-in and the customer gives it up.
  await expect(field).toHaveValue('100 CHF');
});

test('the page of a link that comes during the sign-in for an international transfer stays open', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await tab(page, 'Virements').click();
  bank.switches.endSession();
  await international(page).click();
  await expect(numberField(page)).toBeVisible();
  // The link arrives while the sign-in is open for something else. After the sign-in, the page of
  // the link must be on top, not the international transfer.
  await follow(page, 'zqaction://virements/suivi');
  await finishSignIn(page, bank, customers.camille);
  await expect(heading(page, 'Suivi de virement')).toBeVisible();
  await back(page).click();
  await expect(international(page)).toBeVisible();
});

test('a customer who gives up the sign-in before a beneficiary is deleted sees no error, and can still delete them', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await openBeneficiaries(page);
  await page.getByRole('button', { name: /Garage Tournebride/ }).click();
  await expect(button(page, 'Supprimer')).toBeVisible();
  bank.switches.endSession();
  await deleteBeneficiary(page);
  await giveUpSignIn(page);
  // Counted at once, because an error message would disappear by itself.
  expect(await shown(page, /n'a pas pu être supprimé/).count()).toBe(0);
  // The same button has to work again, and this time the deletion goes through once the customer
  // has signed in.
  await deleteBeneficiary(page);
  await finishSignIn(page, bank, customers.camille);
  await expect(shown(page, /Votre bénéficiaire a été supprimé/)).toBeVisible();
});

test('a customer who gives up the sign-in before they approve a payment can try again', async ({
  page,
  bank,
}) => {
  await ownPhone(page, bank, customers.camille);
  bank.switches.signBy('OOB');
  await signIn(page, bank);
  await follow(page, 'zqaction://virements/virements-pel/saisie');
  await page.getByRole('textbox', { name: 'Montant' }).fill('40');
  // As with the approval above, the session ends while the answer is on its way, so the sign-in
  // comes after the form has been sent.
  const answer = await holdAnswer(bank, SIGNING, () => button(page, 'Valider').click());
  bank.switches.endSession();
  answer();
  await giveUpSignIn(page);
  await button(page, 'Valider').click();
  await expect(numberField(page)).toBeVisible();
});

test('a customer who gives up a sign-in keeps the ticks that they have set', async ({ page, bank }) => {
  bank.switches.setRemoteFlag('pointage_multiple_enabled', true);
  await signInToAccount(page, bank);
  await page.getByRole('switch', { name: 'Pointer mes opérations :' }).click();
  await page.getByRole('checkbox').nth(1).click();
  bank.switches.endSession();
  // The label contains the number of ticks. The locator therefore finds the button for the second
  // press only if the one tick is still set.
  const validate = button(page, 'Valider la sélection (1)');
  await validate.click();
  await giveUpSignIn(page);
  await expect(shown(page, /erreur est survenue/)).toHaveCount(0);
  await validate.click();
  await finishSignIn(page, bank, customers.camille);
  await expect(page.getByText('Votre action a été prise en compte')).toBeVisible();
});

test('an operation keeps its tick and category if the customer gives up the sign-in for a change', async ({
  page,
  bank,
}) => {
  await signInToAccount(page, bank);
  await shown(page, 'GARAGE ROUVRELLE').first().click();
  const tick = page.getByRole('switch', { name: "Pointer l'opération" });
  await expect(tick).toBeVisible();
  const category = page.getByRole('button', { name: /^modifier la catégorie/ });
  const before = await category.innerText();
  bank.switches.endSession();
  await tick.click();
  await giveUpSignIn(page);
  // The switch must show the state that the bank knows, not the one that the customer asked for.
  await expect(tick).not.toBeChecked();

  // The session is still over from before, so this press opens the sign-in. Afterwards, the list
  // of categories opens without a second press.
  await category.click();
  await finishSignIn(page, bank, customers.camille);
  await button(page, 'Auto, moto').click();
  await button(page, 'Carburant').click();
  bank.switches.endSession();
  // Even this answer leads to a request that needs a session, as the sign-in that follows shows.
  // It ends the choice of a category, which must then be undone on the screen.
  await button(page, 'Refuser').click();
  await giveUpSignIn(page);
  await expect(page.getByRole('alert')).toHaveCount(0);
  await expect(category).toHaveText(before);
});

/** Leaves the sign-in while the bank checks the code, which is right. */
const leaveDuringCheck = async (page: Page, bank: Bank) => {
  // The sign-in must be open already. The result of `holdSignIn` releases the bank's answer, and
  // the order below matters: the customer has to be gone before it arrives.
  const answer = await holdSignIn(page, bank, customers.camille);
  await page.goBack();
  await expect(numberField(page)).toBeHidden();
  answer();
  // Leaves time for the late answer to have an effect, because the callers check that something
  // didn't happen, and such checks pass at once.
  await page.waitForTimeout(1000);
};

test('a customer who leaves a slow sign-in sees no message when it fails', async ({ page, bank }) => {
  await openSignIn(page);
  // The failure is combined with the hold in `leaveDuringCheck`: the answer first waits, then
  // arrives as a 503 when nobody is looking at the sign-in any more.
  bank.switches.fail('/sec/vk/authent.json', { status: 503, times: 1 });
  await leaveDuringCheck(page, bank);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the next customer finds their own accounts after the former one has left a slow sign-in', async ({
  page,
  bank,
}) => {
  await openSignIn(page);
  const answer = await holdSignIn(page, bank, customers.single);
  await back(page).click();
  await welcome(page).click();
  await finishSignIn(page, bank, customers.camille);
  // The answer for the former customer arrives when the next one is already signed in. It must not
  // replace their session or accounts.
  answer();
  await page.getByRole('button', { name: /^Compte joint/ }).click();
  await expect(page.getByText('1 234,50 €').last()).toBeVisible();
});

test('a customer who leaves the sign-in of a link while the bank checks their code is not signed in', async ({
  page,
  bank,
}) => {
  const link = payloadLink({ DEB_idview: 'AVI' });
  await openWelcome(page);
  await follow(page, link);
  await leaveDuringCheck(page, bank);
  await expect(heading(page, 'Virements')).toHaveCount(0);
  // The code was right, but the customer had left. Following the link once more must ask for the
  // number again instead of using that late success.
  await follow(page, link);
  await expect(numberField(page)).toBeVisible();
});

test('a customer who leaves the sign-in for an account while the bank checks their code is not signed in', async ({
  page,
  bank,
}) => {
  await signInAndEndSession(page, bank);
  // Removes the requests of the first sign-in, so that they can't be mistaken for those of the
  // second.
  bank.log.clear();
  await page.getByRole('button', { name: /^Compte joint/ }).click();
  await leaveDuringCheck(page, bank);
  // Nobody knows whose code it was, so the open pages have closed.
  await welcome(page).click();
  await expect(numberField(page)).toBeVisible();
});
