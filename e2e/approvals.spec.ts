/*
 * Checks how the owner of a phone approves or refuses operations that the bank sends to it. An
 * operation is first created at the bank, then reached through the dialog after the sign-in,
 * through its push or through the list. Accepting asks for the secret code, which the bank checks
 * in one call before a second call records the approval. The log therefore tells whether a
 * decision was really sent, and how often. Other tests have a web page wait for the decision,
 * change the customer, enlarge the text, or let answers fail or come late.
 */
import type { Page } from '@playwright/test';
import {
  button,
  currentAccounts,
  customers,
  expect,
  holdAnswer,
  ownPhone,
  signIn,
  signInPastOperation,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { expectNoMessage, leaveSlowCards } from './lateFailure';
import { tapApproval } from './notifications';
import { back, follow, signOut } from './screens';
import { answers, call, callFromBehind, openTestPage } from './testPage';

const customer = customers.single;
const accept = (page: Page) => button(page, "Accepter l'opération");
const validate = (page: Page) => button(page, 'Valider le code secret');
const BACK = "Retour à l'écran précédent";

// The phone belongs to the same customer in each test. Other customers who sign in on it are
// guests and cannot approve there.
test.beforeEach(({ page, bank }) => ownPhone(page, bank, customer));

/**
 * The operation must have been created before this is called, because the dialog that leads to it
 * appears after the sign-in.
 */
const openOperation = async (page: Page, bank: Bank) => {
  await signIn(page, bank, customer);
  await expect(page.getByRole('dialog')).toContainText(
    /Vous avez une opération en attente de validation.*(Paiement par carte|Ajout d’un bénéficiaire)/,
  );
  await button(page, "Voir l'opération").click();
};

test('lets the customer approve an operation after the sign-in, even if their first code is wrong', async ({
  page,
  bank,
}) => {
  bank.switches.askForApproval(customer);
  // The wait starts before the sign-in, because the code of that screen may be fetched at any
  // moment from then on.
  const outcome = page.waitForRequest('**/ValidateTransactionSuccessScreen-*.js', { timeout: 20_000 });
  await openOperation(page, bank);
  await expect(page.frameLocator('iframe').getByText('Garage Tournebride')).toBeVisible();
  // Phones only say the outcome if its code is there when its page opens.
  await outcome;
  // Counts how often the accounts were loaded. The count is taken before the approval and compared
  // after it, so it shows the one reload that the approval causes.
  const loads = () => bank.log.read('liste-prestations-authsec.json').length;
  const before = loads();
  await accept(page).click();
  await typeSecretCode(page, bank, '000000');
  await validate(page).click();
  await expect(page.getByText('Saisie incorrecte, veuillez réessayer.')).toBeVisible();
  // A wrong code stops at the first check, and the approval itself is never sent.
  expect(bank.log.read('/oobDevice/accept')).toEqual([]);
  await button(page, 'Fermer').click();
  await typeSecretCode(page, bank);
  // A double press must not approve twice, which the single call in the log confirms.
  await validate(page).dblclick();
  await expect(page.getByText('Cette opération a bien été validée.')).toBeVisible();
  expect(bank.log.read('/oobDevice/accept')).toHaveLength(1);
  // A press that follows at once would count as part of the double press.
  await page.waitForTimeout(300);
  await button(page, 'Continuer').click();
  await expect(page.getByText("Vous n'avez aucune opération à valider.")).toBeVisible();
  await button(page, BACK).click();
  await expect(button(page, 'Se déconnecter')).toBeVisible();
  // The answered operation must not be announced again on the way back.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // An approved payment changes the balance.
  await expect.poll(loads).toBe(before + 1);
});

for (const [decision, isAccepted, outcome] of [
  ['approved', true, 'Authentification réussie.'],
  ['refused', false, "Vous avez refusé l'opération"],
] as const) {
  test(`shows the operation as ${decision}, even if an older request fails`, async ({ page, bank }) => {
    await signIn(page, bank, customer);
    // Leaves an older request open and gets back a function that makes it fail. The failure is
    // triggered at the end, when the outcome is already on the screen, and must not replace it.
    const failCards = await leaveSlowCards(page, bank);
    // Creating the operation returns its number, which the push needs to point to it.
    await tapApproval(page, bank.switches.askForApproval(customer, 'cardPayment'));
    if (isAccepted) {
      await accept(page).click();
      await typeSecretCode(page, bank);
      await validate(page).click();
    } else {
      await button(page, "Refuser l'opération").click();
    }
    await expect(page.getByText(outcome)).toBeVisible();
    await failCards();
  });
}

// Both decisions go through the same two tests. A row holds the steps of the decision, the text
// that confirms it and the service that receives it.
for (const [decision, decide, outcome, service] of [
  [
    'approved',
    async (page: Page, bank: Bank) => {
      await accept(page).click();
      await typeSecretCode(page, bank);
      await validate(page).click();
    },
    'Cette opération a bien été validée.',
    '/oobDevice/accept',
  ],
  [
    'refused',
    (page: Page) => button(page, "Refuser l'opération").click(),
    "Vous avez refusé l'opération",
    '/oobDevice/refuse',
  ],
] as const) {
  test(`a page that waits for an operation leads on once the customer has ${decision} it, but not before`, async ({
    page,
    bank,
  }) => {
    await signIn(page, bank, customer);
    await openTestPage(page);
    await tapApproval(page, bank.switches.askForApproval(customer));
    await expect(accept(page)).toBeVisible();
    // The page behind tries to lead the customer away while the operation is still open. Both
    // calls must have no effect.
    await callFromBehind(page, 'home');
    await callFromBehind(page, 'rejeuParcours');
    // Gives the calls time to do harm. If they moved the screen, the decision on the next line
    // would find no button.
    await page.waitForTimeout(500);
    await decide(page, bank);
    await expect(page.getByText(outcome)).toBeVisible();
    // The same call as before now works, since the decision is made.
    await callFromBehind(page, 'home');
    await expect(currentAccounts(page)).toBeVisible();
  });

  test(`a page leads on even if it learns before the phone that an operation was ${decision}`, async ({
    page,
    bank,
  }) => {
    await signIn(page, bank, customer);
    await openTestPage(page);
    await tapApproval(page, bank.switches.askForApproval(customer));
    // The bank has received the decision, but its answer is held back, so the phone does not know
    // the outcome yet.
    const answer = await holdAnswer(bank, service, () => decide(page, bank));
    // The page already knows, and leads on to the home page.
    await callFromBehind(page, 'home');
    await expect(currentAccounts(page)).toBeVisible();
    // The answer now reaches a phone that has moved on. It must neither show a message nor leave
    // the home page.
    answer();
    await expectNoMessage(page);
    await expect(currentAccounts(page)).toBeVisible();
  });
}

test('a page hears of an approval even if the customer has opened it from its notification before the page asks', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customer);
  await openTestPage(page);
  const transactionId = bank.switches.askForApproval(customer);
  // The approval is opened from the push first. The page asks for the same operation afterwards,
  // when the screen is already there.
  await tapApproval(page, transactionId);
  await accept(page).click();
  // A customer can have pressed the page's button twice.
  await callFromBehind(page, 'signatureOOBV', { transactionId });
  await callFromBehind(page, 'signatureOOBV', { transactionId });
  await typeSecretCode(page, bank);
  await validate(page).click();
  const accepted = 'signatureOOBVReussie "ACCEPTED"';
  // Two calls, two answers: one approval has to serve each call that waits for this operation.
  await expect(answers(page)).toHaveText([accepted, accepted]);
});

test('tells a customer nothing about an operation that another one must approve', async ({ page, bank }) => {
  bank.switches.askForApproval(customer);
  await signIn(page, bank, customer);
  await expect(button(page, "Voir l'opération")).toBeVisible();
  // A guest signs in while the operation of the owner is still open.
  await signInPastOperation(page, bank, customers.private);
  await follow(page, 'zqaction://vigilo');
  // The guest is offered an activation of their own instead of the owner's operation.
  await expect(button(page, 'Activer')).toBeVisible();
  await signIn(page, bank, customer);
  // The operation was hidden from the guest but not lost, so its owner finds it again.
  await expect(button(page, "Voir l'opération")).toBeVisible();
});

/** Has the owner of the phone approve a card payment, which its push announces. */
const approveFromPush = async (page: Page, bank: Bank) => {
  await tapApproval(page, bank.switches.askForApproval(customer, 'cardPayment'));
  await accept(page).click();
  await typeSecretCode(page, bank);
  await validate(page).click();
  await expect(page.getByText('Authentification réussie.')).toBeVisible();
};

test('lets a customer approve a payment from its push after somebody else has used the phone', async ({
  page,
  bank,
}) => {
  // The owner signs in first and the guest last. The push must still lead to the owner's
  // operation, although the latest sign-in was not theirs.
  await signIn(page, bank, customer);
  await signIn(page, bank, customers.private);
  await signOut(page);
  await approveFromPush(page, bank);
});

test('lets a customer approve after somebody else has begun and cancelled an activation', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customer);
  await signIn(page, bank, customers.private);
  await follow(page, 'zqaction://vigilo');
  await button(page, 'Activer').click();
  await expect(page.getByRole('group', { name: 'Page 1 sur 5' })).toBeVisible();
  // Several pages of the introduction can carry this button, so the visible one is picked.
  await button(page, 'Activer').filter({ visible: true }).click();
  // Cancelling halfway must leave the owner's activation intact, which the approval at the end
  // puts to the test.
  await page.getByText('Annuler', { exact: true }).click();
  await expect(button(page, 'Activer')).toBeVisible();
  await back(page).click();
  await signOut(page);
  await approveFromPush(page, bank);
});

test('lets the customer activate the phone again after three wrong codes', async ({ page, bank }) => {
  bank.switches.askForApproval(customer);
  await openOperation(page, bank);
  await accept(page).click();
  // The number of checks must equal the number of tries after each round: 1, 2, 3. If the double
  // press counted twice, the first round would already give 2.
  for (const tries of [1, 2, 3]) {
    await typeSecretCode(page, bank, '000000');
    // A wrong code counts only once, even after a double press.
    await validate(page).dblclick();
    await button(page, 'Fermer').click();
    expect(bank.log.read('/oobDevice/interceptAction')).toHaveLength(tries);
  }
  // After the third wrong code the phone offers a new activation instead of another try.
  await button(page, 'Réactiver').click();
  await expect(button(page, 'Activer')).toBeVisible();
});

test('warns of fraud before a payment by card, and sends the customer back to the merchant', async ({
  page,
  bank,
}) => {
  bank.switches.askForApproval(customer, 'cardPayment');
  await openOperation(page, bank);
  await expect(page.getByText(/pas à l'initiative de cette transaction cliquez sur REFUSER/)).toBeVisible();
  // The merchant's name is shown as it is, even if it looks like HTML.
  await expect(page.frameLocator('iframe').getByText('Vélos & Cie <Nantes>')).toBeVisible();
  // Runs inside the last frame, the one with the text of the operation. The origin "null" means
  // that the frame is isolated: its content shares no storage with the app and cannot reach into
  // its page.
  expect(
    await page
      .frames()
      .at(-1)!
      .evaluate(() => window.origin),
  ).toBe('null');
  // With the text on the screen, no loading sign may be left over.
  await expect(page.getByLabel('Chargement en cours')).toHaveCount(0);
  await accept(page).click();
  await typeSecretCode(page, bank);
  await validate(page).click();
  await expect(page.getByText('Authentification réussie.')).toBeVisible();
});

test.describe('with text at 200 % on a small phone', () => {
  test.use({ viewport: { width: 360, height: 740 } });

  /** Share of a visible text. A browser rounds the size of a text that has shrunk. */
  const WHOLE = 0.99;

  /**
   * Enlarges the text of the bank, as the phone does, and returns it. Most browsers ignore `text-size-adjust`,
   * so each element gets twice its size.
   */
  const enlarged = async (page: Page) => {
    // Takes the last frame, because the page that asked for the signature can be in an earlier
    // one.
    const text = page.locator('iframe').last().contentFrame();
    await text.locator('body').evaluate((body) => {
      const elements = [body, ...body.querySelectorAll<HTMLElement>('*')];
      // Sizes are measured for all elements before the first one changes. A child that inherits 16
      // px from the body would otherwise be measured at 32 px after the body was enlarged, and end
      // up at 64 px instead of 32 px.
      const sizes = elements.map((element) => Number.parseFloat(getComputedStyle(element).fontSize));
      for (const [index, { style }] of elements.entries()) {
        style.fontSize = `${2 * sizes[index]}px`;
      }
    });
    return text;
  };

  // The style comes after the sign-in, since loading the page anew would discard it. It reaches
  // the app's own text but not the frames, which are separate documents and are enlarged by the
  // helper above.
  test.beforeEach(async ({ page, bank }) => {
    await signIn(page, bank, customer);
    await page.addStyleTag({
      content: '[dir=auto] { font-size: 32px !important; line-height: 1.4 !important }',
    });
  });

  test('shows the whole payment before the button that accepts it', async ({ page, bank }) => {
    await tapApproval(page, bank.switches.askForApproval(customer, 'cardPayment'));
    await expect(accept(page)).toBeAttached();
    const payment = await enlarged(page);
    // The middle of a screen of 360 by 740. The wheel scrolls whatever lies under the pointer, so
    // the pointer has to be over the content first.
    await page.mouse.move(180, 370);
    await page.mouse.wheel(0, 250);
    // All three details must be in view at the same scroll position, and the button must still be
    // out of view. So a customer passes the payment before they can accept it.
    for (const detail of ['Vélos & Cie <Nantes>', '129,90 EUR', '**** 4821']) {
      await expect(payment.getByText(detail)).toBeInViewport({ ratio: WHOLE });
    }
    await expect(accept(page)).not.toBeInViewport();
    // Far more than the rest of the page, so this ends at the bottom, where the button has to be
    // fully visible.
    await page.mouse.wheel(0, 1000);
    await expect(accept(page)).toBeInViewport({ ratio: WHOLE });
  });

  test('shows the whole order before the keypad that signs it', async ({ page }) => {
    await openTestPage(page);
    const lines = ['Carte : **** 4821', 'Ancien plafond : 2 000 EUR', 'Nouveau plafond : 8 000 EUR'];
    // The long name must not push the amount off the screen.
    const row = '<td>Carrosserie du Vieux Moulin de Saint-Germain</td><td align="right">129,90 EUR</td>';
    // The order is built to be awkward: its cells do not wrap, and the table sits in a box that
    // scrolls sideways, where the amount could hide behind the long name.
    const texte = `<style>td { white-space: nowrap } div { overflow: auto }</style>
      ${lines.map((line) => `<p>${line}</p>`).join('')}<div><table width="100%"><tr>${row}</table></div>`;
    await call(page, 'signature', { action_level: '50', b64_jeton_transaction: 'YWJj', texte });
    await expect(validate(page)).toBeAttached();
    const order = await enlarged(page);
    await page.mouse.move(180, 370);
    await page.mouse.wheel(0, 100);
    // The check in view comes first, the one of the wording next. A pattern is compared with the
    // text as it is, so it can tell a space that does not break from an ordinary one.
    await expect(order.getByText(lines[2])).toBeInViewport({ ratio: WHOLE });
    // The end of the amount could otherwise lie on the next line, below the screen.
    await expect(order.getByText(lines[2])).toHaveText(/ 8\u00A0000 EUR/);
    // Small steps bring the order past the customer piece by piece, and the keypad is asked for
    // after the last of them.
    await page.mouse.wheel(0, 100);
    await expect(order.getByText('129,90 EUR')).toBeInViewport({ ratio: WHOLE });
    await page.mouse.wheel(0, 1000);
    await expect(validate(page)).toBeInViewport({ ratio: WHOLE });
  });
});

test('lets a customer who is on the phone with a stranger refuse and report the operation', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('is_prevention_fraud_enabled', true);
  bank.switches.askForApproval(customer, 'suspicious');
  await openOperation(page, bank);
  await expect(page.getByText('Si vous êtes au téléphone')).toBeVisible();

  // One refusal fails, so that the customer has to repeat it.
  bank.switches.fail('/oobDevice/refuse', { times: 1 });
  await button(page, "Refuser l'opération").click();
  await expect(page.getByRole('dialog')).toContainText("Une erreur technique s'est produite.");
  // A refusal that did not reach the bank must not be reported as done, or the customer would
  // believe the operation stopped.
  await expect(page.getByText("Vous avez refusé l'opération")).toHaveCount(0);
  await button(page, 'Fermer').click();

  // The operation is still open after the failure, and can be refused again from the same dialog.
  await button(page, "Voir l'opération").click();
  await button(page, "Refuser l'opération").click();
  await expect(page.getByText("Vous avez refusé l'opération")).toBeVisible();
  await button(page, 'Signalez la transaction').click();
  await expect(page.getByText("L'information a bien été prise en compte par nos services")).toBeVisible();
  await button(page, 'Retourner aux opérations à valider').click();
  await expect(page.getByText("Vous n'avez aucune opération à valider.")).toBeVisible();
});

test('shows a list that failed to load as a failure, not as an empty one', async ({ page, bank }) => {
  bank.switches.askForApproval(customer);
  bank.switches.askForApproval(customer, 'cardPayment');
  // This one has run out of time, so two of the three operations remain for the list below.
  bank.switches.askForApproval(customer, 'late');
  await signIn(page, bank, customer);
  await expect(button(page, 'Voir les opérations')).toBeVisible();
  // Set after the dialog has appeared, so that the failure hits the list that the customer opens
  // and not the check after the sign-in. It fails once, and the refresh succeeds.
  bank.switches.fail('/oobDevice/transactions', { times: 1 });
  await button(page, 'Voir les opérations').click();
  await expect(page.getByText('Service indisponible')).toBeVisible();
  await button(page, 'Rafraîchir').click();
  const operations = page.getByRole('button', { name: /Ajout d’un bénéficiaire|Paiement par carte/ });
  await expect(operations).toHaveCount(2);
  const deadlines = page.getByText(/^À valider avant le \d\d\/\d\d\/\d{4} - \d\d:\d\d$/);
  await expect(deadlines).toHaveCount(2);
  // Splitting yields the words before the date and the date itself. The first part is skipped.
  const [, deadline] = (await deadlines.first().innerText()).split('avant le ');
  // The deadline stands next to the button and not in it, so it is not part of what the button is
  // called.
  await expect(operations.first()).not.toContainText(deadline);
  await operations.first().click();
  await expect(accept(page)).toBeVisible();
});

test('neither announces nor lists an operation that nobody has answered in time', async ({ page, bank }) => {
  bank.switches.askForApproval(customer, 'late');
  await signIn(page, bank, customer);
  // The list must have arrived before the missing dialog means anything. While the log is still
  // empty, `?.` gives `undefined` and the polling goes on.
  await expect.poll(() => bank.log.read('/oobDevice/transactions').at(-1)?.status).toBe(200);
  // Time for a dialog to open, in case the app took the operation for a current one.
  await page.waitForTimeout(500);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await follow(page, 'zqaction://vigilo');
  await button(page, 'Valider vos opérations').click();
  await expect(page.getByText("Vous n'avez aucune opération à valider.")).toBeVisible();
});

test('shows a confidential operation only after the sign-in that it asks for', async ({ page, bank }) => {
  bank.switches.askForApproval(customer, 'confidential');
  await openOperation(page, bank);
  // The keypad appears at once, without a question for the customer number.
  await typeSecretCode(page, bank);
  await validate(page).click();
  // The text of the operation appears after the code was accepted, and the keypad must then be
  // gone.
  await expect(page.frameLocator('iframe').getByText('Garage Tournebride')).toBeVisible();
  await expect(validate(page)).toHaveCount(0);
  // Going back is no decision, so the operation is offered again.
  await button(page, BACK).click();
  await expect(button(page, "Voir l'opération")).toBeVisible();
});

test('closes the keypad if the customer goes back, and approves nothing when a late answer arrives', async ({
  page,
  bank,
}) => {
  bank.switches.askForApproval(customer);
  await openOperation(page, bank);
  await accept(page).click();
  await typeSecretCode(page, bank);
  // Holds the answer to the code check, the step before the approval is sent.
  const answer = bank.switches.hold('/oobDevice/interceptAction');
  await validate(page).click();
  // The customer leaves while the check is under way, which has to count as giving up.
  await page.goBack();
  await expect(button(page, "Voir l'opération")).toBeVisible();
  // The bank now confirms the code, but nobody is waiting for it any more.
  answer();
  await expect(validate(page)).toHaveCount(0);
  await button(page, "Voir l'opération").click();
  // Opened again, the operation must be ready for a fresh decision and not be stuck in the
  // abandoned one.
  await expect(accept(page)).toBeEnabled();
  // Had the late confirmation been taken up, an approval would have been sent against the
  // customer's will.
  expect(bank.log.read('/oobDevice/accept')).toEqual([]);
});
