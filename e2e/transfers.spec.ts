/*
 * Takes transfers from the first choice of accounts to the bank's answer, with all that can come
 * between: wrong codes, approvals on a phone, lost answers, ended sessions, links and changes of
 * tab. fillWizard leads to the recap, where a check runs; the signature follows, and then the
 * request that makes the transfer. The tests hold or fail these requests at a chosen moment, and
 * release them after the customer has done something else. What counts in the end is the message
 * on screen together with the balances, orders and request logs of the sandbox.
 */
import type { Page } from '@playwright/test';
import { formatDateFr } from '@zq/core/src/utils/dates';
import { toIban } from '../sandbox/transfers/Beneficiary';
import { accountOf, signInTo } from './accountDetail';
import {
  activatePhone,
  button,
  closeMessage,
  customers,
  enterSecretCode,
  expect,
  finishSignIn,
  giveUpSignIn,
  holdAnswer,
  losses,
  ownPhone,
  passMidnight,
  pressBrowserBack,
  signIn,
  signInBySms,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { expectNoMessage, holdFailure } from './lateFailure';
import { tapApproval, userValue } from './notifications';
import { amountField, back, choose, follow, payloadLink, shown, tab } from './screens';
import { answers, call } from './testPage';
import { chooseKindAndReason, orderTransfer, startTransfer, taken, typeAmount } from './transfers';
import { openWeroHub, skipWeroTour } from './wero';

const DAY_MS = 86_400_000;
/**
 * The check goes out for the recap, before any signature. The request below makes the transfer, so
 * its log shows how many orders were sent.
 */
const CHECK = 'vupri-check.json';
const SAVE = 'vupri-save.json';
/**
 * Shown when the order succeeds after the customer has left its pages. The amount is the default
 * of fillWizard.
 */
const SENT = 'Votre virement de 12,50 € à Julien a été envoyé.';
const JOINT = /Compte joint/;
const title = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).filter({ visible: true });
const recap = (page: Page) => title(page, 'Recapitulatif');
const validate = (page: Page) => button(page, 'Valider le virement');

/** Fills in the wizard, from the tab up to the recap. */
const fillWizard = async (
  page: Page,
  { from = /Compte courant/, to = JOINT, amount = '12,50', kind = /^Virement classique/ } = {},
) => {
  // The payee comes before the account that pays, unlike the order of the steps on screen.
  await startTransfer(page, to, from);
  await typeAmount(page, amount);
  await chooseKindAndReason(page, kind);
  // Waits for the recap but not for its check, so a test can hold the check and still get here.
  await expect(recap(page)).toBeVisible();
};

test('a customer pays into another of their accounts after a wrong secret code', async ({ page, bank }) => {
  const [from, to] = ['Compte courant', 'Compte joint'].map((label) => accountOf(bank, label));
  // Copies the two numbers, because the accounts are the sandbox's own and change with the
  // transfer.
  const before = [from.balance, to.balance];
  await signIn(page, bank);
  await fillWizard(page);
  await validate(page).click();
  await enterSecretCode(page, bank, '000000');
  await closeMessage(page, 'Saisie incorrecte, veuillez réessayer.');
  // The wrong code leaves the transfer at its recap, so the signature can start again without
  // filling anything in.
  await orderTransfer(page, bank);
  // The bank counts days in Paris, so the expected day doesn't depend on the time zone of the
  // machine that runs the test.
  const today = new Date().toLocaleDateString('fr-FR', { timeZone: 'Europe/Paris' });
  await expect(shown(page, today).first()).toBeVisible();
  // Balances are in cents: 12,50 € takes 1250 from one account and adds 1250 to the other.
  expect([from.balance, to.balance]).toEqual([before[0] - 1250, before[1] + 1250]);

  await button(page, 'Partager votre virement').click();
  expect(await page.evaluate(() => globalThis.__platform!.sharedTexts)).toEqual([
    "Bonjour,\nJe viens d’effectuer le virement de 12,50 EUR pour Loyer depuis l'application ZQ.\nA bientôt !",
  ]);

  // The way back from the confirmation leads to the hub and not into the finished wizard, where
  // the transfer could be ordered again.
  await pressBrowserBack(page);
  await expect(title(page, 'Suivi et Bénéficiaires')).toBeVisible();
  await page.getByRole('tab', { name: 'Accueil' }).click();
  await choose(page, /^Compte courant/);
  await expect(shown(page, 'VIR COMPTE JOINT').first()).toBeVisible();
});

/** Moments at which an earlier request fails. Its message must not cover the outcome of the order. */
const moments = {
  'while the customer types the code': 'before',
  'while the bank carries the order out': 'meanwhile',
} as const;

// The key completes the title, and the value selects the branch below.
for (const [when, moment] of Object.entries(moments)) {
  test(`confirms a transfer and shows nothing else, even if an earlier request fails ${when}`, async ({
    page,
    bank,
  }) => {
    const OUTSTANDING = 'get-encours-carte-authsec.json';
    await signIn(page, bank);
    // With hold and fail together, the request is sent when the card opens, but its failure
    // arrives only when the test releases it.
    bank.switches.hold(OUTSTANDING);
    bank.switches.fail(OUTSTANDING, { times: 1 });
    await choose(page, /^Carte Premier/);
    await button(page, 'Fermer').click();
    await fillWizard(page);
    await validate(page).click();
    await typeSecretCode(page, bank);
    // Starts listening before the release, since a response that comes earlier would be missed. It
    // is awaited further down.
    const failure = page.waitForResponse((response) => response.url().includes(OUTSTANDING));
    if (moment === 'meanwhile') {
      bank.switches.hold(SAVE);
      await button(page, 'Valider le code secret').click();
      // A click returns before its request has arrived. The poll makes sure that the bank is busy
      // with the order when the earlier request fails.
      await expect.poll(() => bank.log.read(SAVE).length).toBe(1);
    }
    bank.switches.release(OUTSTANDING);
    await (await failure).finished();
    // Gives the application time to react to the failure before the order goes on.
    await page.waitForTimeout(300);
    if (moment === 'meanwhile') {
      bank.switches.release(SAVE);
    } else {
      // In the other case the code is typed but not yet validated, so the order is sent only after
      // the failure has arrived.
      await button(page, 'Valider le code secret').click();
    }
    await expect(taken(page)).toBeVisible();
    // A late message needs a moment to appear; without the pause, the check for no dialog could
    // pass too early.
    await page.waitForTimeout(500);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
}

test('confirms a transfer and shows nothing else, even if an alert can’t be marked as read', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  const failAlert = holdFailure(page, bank, 'modifieralertealue-authsec.json');
  await button(page, 'fermer la notification').first().click();
  await fillWizard(page);
  await orderTransfer(page, bank);
  // The failure is let go only now, when the transfer has been ordered, so that it would have to
  // appear over the outcome.
  await failAlert();
});

test('a link to a new transfer asks for both accounts, even if another transfer is unfinished', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  // Leaves a complete but unsent transfer behind. The link must take over none of its accounts,
  // nor its amount.
  await fillWizard(page);
  await tab(page, 'Accueil').click();
  await follow(page, 'zqaction://virements/saisie');
  await expect(title(page, /Depuis\s+quel compte/)).toBeVisible();
  await choose(page, /Compte courant/);
  await expect(title(page, /Vers quel\s+bénéficiaire/)).toBeVisible();
  await choose(page, JOINT);
  await expect(amountField(page)).toHaveValue('');
});

test('an instant transfer is approved on the phone', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  await fillWizard(page, { to: /Julien/, kind: /^Virement instantané/ });
  await expect(shown(page, "Date d'exécution")).toBeVisible();
  await validate(page).click();
  // On the customer's own phone, the approval is accepted first and then signed with the code.
  await button(page, "Accepter l'opération").click();
  await enterSecretCode(page, bank);
  await expect(taken(page)).toBeVisible();
  await pressBrowserBack(page);
  await expect(title(page, 'Suivi et Bénéficiaires')).toBeVisible();
});

test('an approved transfer is made, even if the customer leaves before the bank has confirmed the approval', async ({
  page,
  bank,
}) => {
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  await fillWizard(page, { to: /Julien/, kind: /^Virement instantané/ });
  await validate(page).click();
  await button(page, "Accepter l'opération").click();
  const ACCEPT = '/oobDevice/accept';
  // The bank's answer is held before the code is entered, because the code is what sends this
  // request.
  const release = bank.switches.hold(ACCEPT);
  await enterSecretCode(page, bank);
  // Leaves the page only once the approval has reached the bank; from then on the transfer has to
  // be made.
  await expect.poll(() => bank.log.read(ACCEPT).length).toBe(1);
  await follow(page, 'zqaction://cartes');
  await expect(tab(page, 'Cartes')).toHaveAttribute('aria-selected', 'true');
  release();
  await closeMessage(page, SENT, 'J’ai compris');
  // One request in the log: the transfer is completed although its page is gone, and isn't sent
  // twice.
  expect(bank.log.read(SAVE)).toHaveLength(1);
});

test.describe('on a tablet', () => {
  // These settings hold for this group alone, and make the browser pass for an iPad in name and
  // size.
  test.use({
    userAgent:
      'Mozilla/5.0 (iPad; CPU OS 18_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/18.0 Mobile/15E148 Safari/604.1',
    viewport: { width: 820, height: 1180 },
  });

  /**
   * Orders a transfer, and waits until the tablet has asked once whether it is approved. The tablet asks
   * again after five seconds.
   */
  const waitForPhone = async (page: Page, bank: Bank) => {
    // Registers a phone at the bank without activating this browser, so the approval has to come
    // from elsewhere and the tablet can only wait for it.
    bank.switches.enrolPhone(customers.camille);
    await signIn(page, bank);
    await fillWizard(page, { to: /Julien/, kind: /^Virement instantané/ });
    await validate(page).click();
    await expect(button(page, "Annuler l'opération")).toBeVisible();
    // From here there are about five seconds before the next question, in which a test can change
    // the bank's answer.
    await expect.poll(() => bank.log.read('oob_signstatus.json').length).toBe(1);
  };

  test('a transfer approved on the phone is made, even if the customer leaves the tablet’s page right after', async ({
    page,
    bank,
  }) => {
    await waitForPhone(page, bank);
    // Approves between two questions, so the tablet doesn't know it yet when the customer leaves.
    // The message proves that the transfer was completed all the same.
    bank.switches.answerOnPhone(customers.camille);
    await follow(page, 'zqaction://cartes');
    await closeMessage(page, SENT, 'J’ai compris');
    await expect(tab(page, 'Cartes')).toHaveAttribute('aria-selected', 'true');
  });

  test('confirms a transfer approved on the phone, even if the request that ends the approval fails', async ({
    page,
    bank,
  }) => {
    await waitForPhone(page, bank);
    const ABORT = 'oob_abortsign.json';
    bank.switches.fail(ABORT, { status: 503 });
    bank.switches.answerOnPhone(customers.camille);
    // The longer timeout covers the five seconds until the tablet asks again and learns of the
    // approval.
    await expect(taken(page)).toBeVisible({ timeout: 10_000 });
    // Makes sure that the failing request was really sent; otherwise the missing message would
    // prove nothing.
    await expect.poll(() => bank.log.read(ABORT).length).toBeGreaterThan(0);
    await expectNoMessage(page);
  });

  test('shows no message if the tablet can’t ask whether a transfer is approved', async ({ page, bank }) => {
    await waitForPhone(page, bank);
    const STATUS = 'oob_signstatus.json';
    bank.switches.fail(STATUS, { status: 503 });
    // Waits for the second question, the first one that fails. The tablet then has to go on
    // waiting, with its button to cancel still there.
    await expect.poll(() => bank.log.read(STATUS).length, { timeout: 10_000 }).toBe(2);
    await expectNoMessage(page);
    await expect(button(page, "Annuler l'opération")).toBeVisible();
  });

  test('a link opens its page, and ends the approval for which the tablet waits', async ({ page, bank }) => {
    await waitForPhone(page, bank);
    await follow(page, payloadLink({ DEB_idview: 'AVI' }));
    await expect(title(page, 'Suivi et Bénéficiaires')).toBeVisible();
    // The empty list shows that nothing was left to approve on the phone once the link had opened
    // its page.
    expect(bank.switches.answerOnPhone(customers.camille)).toEqual([]);
  });

  test('shows no message about the missing phone after the customer has opened another tab', async ({
    page,
    bank,
  }) => {
    await signIn(page, bank);
    await tab(page, 'Virements').click();
    // Holds the question whether the customer can sign, so that they can leave before the answer
    // is known.
    const release = bank.switches.hold('sign_info.json');
    await choose(page, /Virement\s+International/);
    await expect.poll(() => bank.log.read('sign_info.json').length).toBe(1);
    await tab(page, 'Cartes').click();
    release();
    await page.waitForTimeout(1000);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await tab(page, 'Virements').click();
    // The same tap without leaving does show the message. Its absence above is thus due to the
    // change of tab.
    await choose(page, /Virement\s+International/);
    await closeMessage(page, 'Veuillez activer le Vigilo sur un Smartphone');
  });
});

test('the notification of a transfer doesn’t disturb its approval that is already open', async ({
  page,
  bank,
}) => {
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  await fillWizard(page, { to: /Julien/, kind: /^Virement instantané/ });
  await validate(page).click();
  await expect(button(page, "Accepter l'opération")).toBeVisible();
  // Reads the approval that is pending for this user, so the notification below names the same one
  // that is already open.
  const [{ id }] = bank.world.approvals.listFor(await userValue(page, 'seaId'), true);
  await tapApproval(page, id);
  // Leaves time for the notification to take effect. The open approval must then still accept the
  // customer's answer.
  await page.waitForTimeout(500);
  await button(page, "Accepter l'opération").click();
  await enterSecretCode(page, bank);
  await expect(taken(page)).toBeVisible();
});

test('a customer who can sign reaches the bank’s page for other currencies', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  await startTransfer(page, JOINT);
  await button(page, 'Effectuer mon virement dans une autre devise').click();
  await expect(title(page, 'Virement International')).toBeVisible();
  await expect(page.locator('iframe[src*="acquisition/international"]')).toBeVisible();
  // The bank's page was opened from the amount step, and the way back has to return there.
  await page.goBack();
  await expect(amountField(page)).toBeVisible();
});

test('the bank’s page opens once the customer has activated their phone for it', async ({ page, bank }) => {
  await signIn(page, bank);
  await page.getByRole('tab', { name: 'Virements' }).click();
  await choose(page, /Virement\s+International/);
  await closeMessage(page, 'Activation du Vigilo', 'Valider');
  await activatePhone(page, bank);
  // The page opens by itself after the activation, without a second tap on the tile.
  await expect(page.locator('iframe[src*="acquisition/international"]')).toBeVisible();
});

test('an approval that the bank’s page has asked for reaches that page', async ({ page, bank, baseURL }) => {
  // Serves the test page under the address of the bank's page. It can call the application's
  // methods, so the test can ask for an approval in the bank's place.
  await page.route('**/icd/vupri/index-authsec.html*', async (route) =>
    route.fulfill({ response: await route.fetch({ url: `${baseURL}/sbm-mob/mob/sbm-test.html` }) }),
  );
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  await page.getByRole('tab', { name: 'Virements' }).click();
  await choose(page, /Virement\s+International/);
  await expect(answers(page)).toHaveCount(0);
  await tab(page, 'Accueil').click();
  // On the customer's return, the application asks again whether they can sign. The page stays usable
  // meanwhile.
  const release = bank.switches.hold('sign_info.json');
  await tab(page, 'Virements').click();
  // The first request came with the opening of the page, and the second comes with the return to
  // it. The third, below, is the one for the signature.
  await expect.poll(() => bank.switches.log('sign_info.json').length).toBe(2);
  await call(page, 'signature', { action_level: '200', b64_jeton_transaction: 'YWJj', titre: '', texte: '' });
  await expect.poll(() => bank.switches.log('sign_info.json').length).toBe(3);
  // Releases the answers only when both questions are waiting, so the signature has to survive the
  // check that the return has started.
  release();
  await button(page, "Accepter l'opération").click();
  await enterSecretCode(page, bank);
  // The array has one pattern, so exactly one answer must have reached the page.
  await expect(answers(page)).toHaveText([/^signatureReussie/]);
});

test('an order that the bank refuses can be sent again', async ({ page, bank }) => {
  const { balance } = accountOf(bank, 'Compte courant');
  await signIn(page, bank);
  await fillWizard(page);
  // The refusal contains bold tags, which the message must not show. It happens once, so the
  // second attempt succeeds.
  bank.switches.fail(SAVE, { raison: 'err_funct_1', action: 'Solde <b>insuffisant</b>.', times: 1 });
  await validate(page).click();
  await enterSecretCode(page, bank);
  await closeMessage(page, 'Solde insuffisant.');
  await expect(recap(page)).toBeVisible();
  await orderTransfer(page, bank);
  // A single debit of 1250 cents: the refused attempt has cost nothing.
  expect(accountOf(bank, 'Compte courant').balance).toBe(balance - 1250);
});

test('a transfer is signed with a code by SMS', async ({ page, bank }) => {
  // After a sign-in by SMS the signature asks for a code by SMS too, instead of the secret code.
  await signInBySms(page, bank);
  await fillWizard(page, { to: /Ana Marsan/ });
  await validate(page).click();
  await button(page, 'Envoyer').click();
  const field = page.getByRole('textbox', { name: 'Code de sécurité à 6 caractères' });
  await field.fill('ABCDE1');
  await button(page, 'Valider').click();
  await expect(shown(page, 'Le code de sécurité saisi est incorrect.')).toBeVisible();
  // Takes the newest message, which belongs to the code requested for this transfer. The field can
  // be filled again after the wrong code.
  await field.fill(bank.switches.messages().at(-1)!.code);
  await button(page, 'Valider').click();
  await expect(taken(page)).toBeVisible();
});

test.describe('far from Paris', () => {
  // Martinique is four hours behind UTC. A plain day such as 2027-05-01, read as midnight in UTC,
  // falls on 30 April at 20:00 there, so a careless conversion would show or send the day before.
  test.use({ timezoneId: 'America/Martinique' });

  test('a transfer is made on the day that was picked', async ({ page, bank }) => {
    await signIn(page, bank);
    await startTransfer(page, JOINT);
    await typeAmount(page, '20');
    await choose(page, /^Virement différé/);
    // The bank takes orders for a year at most.
    const day = new Date(Date.now() + 60 * DAY_MS).toISOString().slice(0, 10);
    await page.getByLabel('Date', { exact: true }).fill(day);
    await button(page, 'Confirmer').click();
    await button(page, 'Suivant').click();
    const written = formatDateFr(day);
    await expect(shown(page, written)).toBeVisible();
    await orderTransfer(page, bank);
    await expect(shown(page, written)).toBeVisible();
    // Compares the day in the bank's own record, since the screen could show the right day while
    // another one was sent.
    expect(bank.world.transfers.of(bank.world.customer(customers.camille)!)[0].day).toBe(day);
  });
});

test.describe('in the evening in Guadeloupe', () => {
  // This is 23:50 in Paris and 18:50 in Guadeloupe, so the day changes in Paris ten minutes later
  // while the customer's own day goes on.
  test.use({ timezoneId: 'America/Guadeloupe', now: new Date('2027-03-02T22:50:00Z') });

  test('a transfer that is filled in over midnight in Paris is made on the new day', async ({
    page,
    bank,
  }) => {
    await signIn(page, bank);
    await startTransfer(page, JOINT);
    await typeAmount(page, '20');
    await choose(page, /^Virement classique/);
    // Midnight passes between the choice of the kind and the recap. A day fixed at the choice
    // would be 2 March.
    await passMidnight(page, bank);
    await button(page, 'Suivant').click();
    await expect(shown(page, '03/03/2027')).toBeVisible();
    await orderTransfer(page, bank);
    expect(bank.world.transfers.of(bank.world.customer(customers.camille)!)[0].day).toBe('2027-03-03');
    // A single check shows that the recap had the new day from the start, and didn't have to be
    // corrected by a second one.
    expect(bank.switches.log(CHECK)).toHaveLength(1);
  });
});

test('orders the amount that the customer has changed during a slow check', async ({ page, bank }) => {
  const { balance } = accountOf(bank, 'Compte courant');
  await signIn(page, bank);
  // Held before the wizard starts, so the recap opens while its first check, for 10 €, is still
  // unanswered.
  const release = bank.switches.hold(CHECK);
  await fillWizard(page, { amount: '10' });
  await expect(button(page, 'Annuler')).toBeDisabled();
  await button(page, 'Modifier le montant').click();
  await typeAmount(page, '20');
  await expect(shown(page, '20,00 €')).toBeVisible();
  // The answer for the old amount arrives after the change, and must not bring the 10 € back.
  release();

  const releaseToken = bank.switches.hold('vupri-generate-token.json');
  // A double tap while the signature is being prepared must lead to one order. The amount is
  // locked meanwhile, so that what is signed can't differ from what is shown.
  await validate(page).dblclick();
  await expect(button(page, 'Modifier le montant')).toBeDisabled();
  releaseToken();
  await enterSecretCode(page, bank);
  await expect(taken(page)).toBeVisible();
  // 20 € are 2000 cents, the changed amount and not the first one.
  expect(accountOf(bank, 'Compte courant').balance).toBe(balance - 2000);
  expect(bank.switches.log(SAVE)).toHaveLength(1);
});

test('asks for the rhythm of a permanent transfer before the signature if the customer skipped that step', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await fillWizard(page);
  await button(page, 'Modifier le type de virement').click();
  await choose(page, /^Virement permanent/);
  await expect(title(page, 'À quel rythme')).toBeVisible();
  // Two steps back, from the rhythm to the kind and on to the recap. The transfer is now permanent
  // but has no rhythm.
  await page.goBack();
  await page.goBack();
  await expect(recap(page)).toBeVisible();
  // With the rhythm missing, this leads to the skipped step and back to the recap instead of the
  // signature.
  await validate(page).click();
  await choose(page, 'Tous les mois');
  await button(page, 'Valider').click();
  await choose(page, "Jusqu'à nouvel ordre");
  await expect(recap(page)).toBeVisible();
  await orderTransfer(page, bank);
  const [order] = bank.world.transfers.of(bank.world.customer(customers.camille)!);
  expect(order.schedule?.periodicity).toBe('mensuelle');
});

test('a customer above the ceiling can raise it or pay less', async ({ page, bank }) => {
  await signIn(page, bank);
  // One cent above the ceiling. The 5000 typed further down lies exactly on it and is accepted.
  await fillWizard(page, { amount: '5000,01' });
  await closeMessage(page, 'dépasse votre plafond', 'Augmenter mon plafond');
  await expect(title(page, 'Gestion des plafonds')).toBeVisible();
  await page.goBack();
  // Nothing was raised on the page for the ceilings, so the message comes again on the way back
  // and the transfer stays blocked.
  await closeMessage(page, 'dépasse votre plafond');
  await expect(validate(page)).toBeDisabled();
  await button(page, 'Modifier le montant').click();
  await typeAmount(page, '5000');
  await expect(validate(page)).toBeEnabled();
});

for (const [how, loss] of losses) {
  test(`opens the list of orders, and pays only once, if the answer ${how}`, async ({ page, bank }) => {
    const { balance } = accountOf(bank, 'Compte courant');
    await signIn(page, bank);
    await fillWizard(page);
    // The bank makes the transfer, but the application doesn't get to know it.
    bank.switches.loseAnswer(SAVE, loss);
    await validate(page).click();
    await enterSecretCode(page, bank);
    await closeMessage(page, '');
    // The list of orders replaces the recap: the customer can see there that the transfer exists,
    // and isn't led to send it again.
    await expect(title(page, 'Suivi de virement')).toBeVisible();
    await expect(shown(page, '12,50').first()).toBeVisible();
    await pressBrowserBack(page);
    await expect(title(page, 'Suivi et Bénéficiaires')).toBeVisible();
    // The balance falls by 1250 cents once, although the outcome was unknown to the application.
    expect(accountOf(bank, 'Compte courant').balance).toBe(balance - 1250);
  });
}

test('the list shows a late order when it opens again', async ({ page, bank }) => {
  await signIn(page, bank);
  await fillWizard(page, { to: /Julien/ });
  // The order is missing from the list at first, so its absence tells the customer nothing yet.
  bank.switches.delayOrders();
  bank.switches.loseAnswer(SAVE, { times: 1 });
  await validate(page).click();
  await enterSecretCode(page, bank);
  await closeMessage(page, '');
  await expect(title(page, 'Les virements à venir')).toBeVisible();
  await expect(shown(page, '12,50')).toHaveCount(0);
  // Leaves the list and opens it again, which has to load it anew instead of showing the one
  // without the order.
  await back(page).click();
  await button(page, 'Suivi virements').click();
  await choose(page, 'Virements');
  await expect(shown(page, '12,50').first()).toBeVisible();
});

test('a transfer stays at the recap if a sign-in is given up, and is paid once', async ({ page, bank }) => {
  const { balance } = accountOf(bank, 'Compte courant');
  await signIn(page, bank);
  await fillWizard(page, { amount: '10' });
  // The session ends before the check.
  await button(page, 'Modifier le montant').click();
  // Ends the session while the amount is being edited, so the check for the new amount is what
  // asks for the sign-in.
  bank.switches.endSession();
  await typeAmount(page, '20');
  await giveUpSignIn(page);
  // Validating after the sign-in was given up asks for it again. Once it is finished, the recap
  // still has the new 20 €.
  await validate(page).click();
  await finishSignIn(page, bank, customers.camille);
  await expect(shown(page, '20,00 €')).toBeVisible();
  // The session ends before the signature.
  bank.switches.endSession();
  await validate(page).click();
  await giveUpSignIn(page);
  await validate(page).click();
  await finishSignIn(page, bank, customers.camille);
  // The session ends after the customer has typed the code.
  await typeSecretCode(page, bank);
  bank.switches.endSession();
  await button(page, 'Valider le code secret').click();
  await giveUpSignIn(page);
  // Three sign-ins were given up by now, the last one after the code was typed, and no money has
  // moved.
  expect(accountOf(bank, 'Compte courant').balance).toBe(balance);

  await validate(page).click();
  await finishSignIn(page, bank, customers.camille);
  await enterSecretCode(page, bank);
  await expect(taken(page)).toBeVisible();
  expect(accountOf(bank, 'Compte courant').balance).toBe(balance - 2000);
});

/** Orders 12,50 € and leaves the recap by its cross. Returns the function that releases the bank's answer. */
const leaveSlowOrder = async (page: Page, bank: Bank) => {
  await fillWizard(page);
  await validate(page).click();
  // Holds the bank's answer to the order that the secret code sends. Every test that uses this
  // function can decide when the outcome arrives.
  const release = await holdAnswer(bank, SAVE, () => enterSecretCode(page, bank));
  await button(page, 'Retour aux types de virements').filter({ visible: true }).click();
  await expect(title(page, 'Suivi et Bénéficiaires')).toBeVisible();
  return release;
};
/**
 * Names the joint account because that is the default payee of fillWizard, which leaveSlowOrder
 * uses.
 */
const LATE_SUCCESS = 'Votre virement de 12,50 € à Compte joint a été envoyé.';

test('the late success of a transfer keeps what the customer types meanwhile', async ({ page, bank }) => {
  await signIn(page, bank);
  const release = await leaveSlowOrder(page, bank);
  await button(page, 'Virement PEL').click();
  // A form of another transfer is half filled in when the outcome arrives. It must still hold 75
  // after the message.
  await amountField(page).fill('75');
  release();
  // The message stays until it is read, even if a link opens another screen.
  await expect(page.getByRole('dialog')).toContainText(LATE_SUCCESS);
  // The link leads to the form that is already open, so it must neither remove the message nor
  // empty the amount.
  await follow(page, 'zqaction://virements/virements-pel/saisie');
  await closeMessage(page, LATE_SUCCESS, 'J’ai compris');
  await expect(amountField(page)).toHaveValue('75');
});

test('says that the next transfer could not be checked, even if the slow one has just succeeded', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  const release = await leaveSlowOrder(page, bank);
  await fillWizard(page, { amount: '20' });
  // Set after the second recap has opened and before the release, so it strikes a check that
  // reaches the bank from then on.
  bank.switches.fail(CHECK, { status: 503, times: 1 });
  release();
  // Both messages have to come, one after the other: the success of the first transfer must not
  // swallow the failure of the second one's check.
  await closeMessage(page, LATE_SUCCESS, 'J’ai compris');
  await closeMessage(page, 'Le service est momentanément indisponible');
  await expect(validate(page)).toBeDisabled();
});

test('the late success of a transfer keeps an approval that is open meanwhile', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  const release = await leaveSlowOrder(page, bank);
  // Adding a payee needs an approval of its own, which is open when the outcome of the transfer
  // arrives.
  await follow(page, 'zqaction://virements/ajout-beneficiare');
  await page
    .getByRole('textbox', { name: 'IBAN', exact: true })
    .fill(toIban('FR', '14518000280007730015926'));
  await button(page, 'Continuer').click();
  await page.getByRole('textbox', { name: 'Nom et Prénom ou raison sociale' }).fill('Tonnellerie Vauban');
  await button(page, 'Continuer').click();
  await button(page, 'Ajouter le bénéficiaire').click();
  await expect(button(page, "Accepter l'opération")).toBeVisible();
  release();
  await closeMessage(page, LATE_SUCCESS, 'J’ai compris');
  // The approval is still there once the message is closed, and can be carried through to the end.
  await button(page, "Accepter l'opération").click();
  await enterSecretCode(page, bank);
  await expect(shown(page, 'Bénéficiaire ajouté le')).toBeVisible();
});

test('shows the new balance on the home page and in every choice of accounts after a transfer', async ({
  page,
  bank,
}) => {
  const account = accountOf(bank, 'Compte courant');
  const seeBalance = async () => {
    // Worked out at each call, so the second call expects the new balance. 123450 cents become 1
    // 234,50 here, while the label further down holds the plain number, 1234.5.
    const euros = (account.balance / 100).toLocaleString('fr-FR', { minimumFractionDigits: 2 });
    await page.getByRole('tab', { name: 'Accueil' }).click();
    await expect(shown(page, euros).first()).toBeVisible();
    await page.getByRole('tab', { name: 'Virements' }).click();
    await button(page, 'Virement PEL').click();
    await expect(page.getByLabel(`montant ${account.balance / 100} EUR`)).toBeVisible();
    await openWeroHub(page);
    await choose(page, 'Envoyer');
    // The account that pays and its balance appear on the step after the amount, so some amount is
    // needed to get there.
    await amountField(page).fill('1');
    await choose(page, 'Continuer');
    await expect(shown(page, euros).first()).toBeVisible();
    await openWeroHub(page);
    await expect(title(page, 'QR Code Wero')).toBeVisible();
    // The form for the housing-savings plan is still open below.
    await back(page).click();
    // The first step back leaves the Wero hub and the second the form below it, so the next call
    // starts from the same place.
    await back(page).click();
    await expect(title(page, 'Suivi et Bénéficiaires')).toBeVisible();
  };
  await skipWeroTour(page);
  await signIn(page, bank);
  // The first round makes every place load the old balance. Without it, the second round couldn't
  // tell a refreshed balance from one that is loaded for the first time.
  await seeBalance();
  await fillWizard(page, { amount: '500' });
  await orderTransfer(page, bank);
  await button(page, 'Retour aux types de virements').filter({ visible: true }).click();
  await seeBalance();
});

test('a savings book that is open in another tab shows what was just paid into it', async ({
  page,
  bank,
}) => {
  const BOOK = "Livret d'Épargne Populaire";
  // The locator is looked up at each use, so it can find nothing before the transfer and the new
  // line after it.
  const paid = shown(page, 'VIR COMPTE COURANT');
  await signInTo(page, bank, BOOK, customers.saver);
  // Waits for older transfers in the list first; otherwise the count of zero below could come from
  // a list that is still loading.
  await expect(shown(page, /^VIR/).first()).toBeVisible();
  await expect(paid).toHaveCount(0);
  await fillWizard(page, { to: new RegExp(BOOK) });
  await orderTransfer(page, bank);
  await page.getByRole('tab', { name: 'Accueil' }).click();
  // The account is still open in its tab and isn't opened again, so it has to refresh by itself.
  await expect(paid).toBeVisible();
});

test('leads to the beneficiaries if the payee’s name matches only partly, and then to an empty transfer', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await fillWizard(page, { to: /Garage Tournebride/ });
  await expect(shown(page, '3,50 EUR')).toBeVisible();
  await expect(shown(page, /pas à l'initiative de cette opération, cliquez sur Annuler/)).toBeVisible();
  await expect(shown(page, 'correspond partiellement')).toBeVisible();
  await button(page, 'En savoir plus').click();
  await closeMessage(page, 'Le système de vérification compare :');
  // A partial match warns the customer but doesn't stop the order.
  await orderTransfer(page, bank);
  await button(page, 'Gestion des bénéficiaires').click();
  await expect(title(page, 'Mes bénéficiaires').first()).toBeVisible();

  await page.goBack();
  await expect(taken(page)).toBeVisible();
  // Starts from the confirmation, yet both accounts are asked for and the amount is empty: nothing
  // of the finished transfer remains.
  await button(page, 'Nouveau virement').click();
  await choose(page, /Compte courant/);
  await choose(page, JOINT);
  await expect(amountField(page)).toHaveValue('');
});

test('the browser’s arrow leads to the missing step instead of a recap without its day', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await fillWizard(page);
  await button(page, 'Modifier le compte Destinataire').click();
  await choose(page, /Livret A/);
  const type = title(page, /Quel type\s+de virement/);
  // Another payee makes the chosen kind void, and with it the day, so the kind has to be chosen
  // again.
  await expect(type).toBeVisible();
  await page.goForward();
  await expect(title(page, 'Pourquoi ?')).toBeVisible();
  // The next page in the browser's history would be the recap. Without a kind it has no day to
  // show, so the customer lands on the missing step.
  await page.goForward();
  await expect(type).toBeVisible();
  await choose(page, /^Virement classique/);
  // The reason given before is still known, so the recap follows directly after the kind.
  await expect(recap(page)).toBeVisible();
});

test('sends nothing if the customer gives the transfer up', async ({ page, bank }) => {
  await signIn(page, bank);
  await fillWizard(page);
  await button(page, 'Annuler').click();
  // Declining closes the question and keeps the transfer, so the second attempt can start from the
  // same recap.
  await closeMessage(page, 'Voulez-vous vraiment abandonner ?', 'Annuler');
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Annuler').click();
  await closeMessage(page, 'Voulez-vous vraiment abandonner ?', 'Confirmer');
  await expect(shown(page, "Nous vous confirmons l'abandon de l'ordre de virement")).toBeVisible();
  await expect(title(page, 'Suivi et Bénéficiaires')).toBeVisible();
  // The log of the bank proves that giving up sent no order, whatever the screen says.
  expect(bank.switches.log(SAVE)).toEqual([]);
});
