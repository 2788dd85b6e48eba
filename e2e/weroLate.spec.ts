/*
 * Covers calls that are still under way when the customer moves on: their outcome must be reported
 * without disturbing the screen now open. `bank.switches.hold` keeps back the bank's answer to a
 * call, whereas `leaveSlowPayment` stops the request in the browser before the bank gets it. Both
 * give a function that lets things continue, and the tests call it once the customer is elsewhere.
 * Holds and listeners are therefore set up before the press that starts the call.
 */
import type { Page } from '@playwright/test';
import {
  button,
  closeMessage,
  customers,
  expect,
  pressBrowserBack,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { userValue } from './notifications';
import { amountField, back, follow, heading, shown, tab } from './screens';
import {
  approve,
  fillPayment,
  fillRequest,
  hub,
  openWeroHub,
  operation,
  press,
  recap,
  signInWithContacts,
  title,
} from './wero';

const ACCOUNTS = 'liste-prestations-authsec.json';
const SAVE = 'vupri-save-payment-wero.json';
const ASK = 'oob_sendsign.json';
const LIST = 'liste-operations-authsec.json';
const CREATE = 'createDemande-authsec.json';

/**
 * These texts repeat what `fillRequest` and `fillPayment` enter, so they have to change together
 * with those helpers.
 */
const REQUESTED = 'Votre demande de 60 € à ANNA K. a été envoyée.';
const PAID = 'Votre paiement de 12,5 € à BAPTISTE LEROUX a été envoyé.';

test('keeps the approval of a card payment open when a slow request is sent', async ({ page, bank }) => {
  await signInWithContacts(page, bank);
  await fillRequest(page);
  const answer = bank.switches.hold(CREATE);
  await press(page, 'valider la demande');
  const transactionRequesterId = bank.switches.askForApproval(customers.camille, 'cardPayment');
  await page.evaluate(
    (userInfo) => globalThis.__platform!.receiveNotification!({ userInfo, userInteraction: true }),
    { transactionRequesterId },
  );
  await button(page, "Accepter l'opération").click();
  await typeSecretCode(page, bank);
  // Starts listening before the answer is let go; a response that came earlier would be missed and
  // the wait would time out.
  const answered = page.waitForResponse(`**/${CREATE}`);
  answer();
  await answered;
  // The code was typed before the answer arrived and is confirmed after it, so the test fails if
  // the arrival closes or resets the approval.
  await button(page, 'Valider le code secret').click();
  await closeMessage(page, REQUESTED, 'J’ai compris');
  await expect(shown(page, 'Authentification réussie.')).toBeVisible();
});

test('keeps the approval of the next payment open when a slow request is sent', async ({ page, bank }) => {
  await signInWithContacts(page, bank);
  await fillRequest(page);
  const answer = bank.switches.hold(CREATE);
  await press(page, 'valider la demande');
  // Changing tab leaves the request waiting in the background while a payment is begun from the
  // home page.
  await tab(page, 'Accueil').click();
  await fillPayment(page);
  await press(page, 'Continuer');
  await press(page, "Accepter l'opération");
  await typeSecretCode(page, bank);
  const answered = page.waitForResponse(`**/${CREATE}`);
  answer();
  await answered;
  await press(page, 'Valider le code secret');
  await closeMessage(page, REQUESTED, 'J’ai compris');
  await expect(shown(page, 'Paiement envoyé')).toBeVisible();
  expect(bank.world.demands).toHaveLength(1);
});

/**
 * Goes back from the recap of a payment that is slow on its way to the bank. Returns a function that lets it
 * arrive.
 */
const leaveSlowPayment = async (page: Page, bank: Bank) => {
  await signInWithContacts(page, bank);
  await fillPayment(page);
  // The promise below runs its function at once, so `arrive` is the real resolver before anything
  // can call it. Once resolved, `way` stays so, and later payments pass the route without waiting.
  let arrive = () => {};
  const way = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await page.route(`**/${SAVE}`, async (route) => {
    await way;
    await route.continue();
  });
  const sent = page.waitForRequest(`**/${SAVE}`);
  await press(page, 'Continuer');
  await approve(page, bank);
  // The request leaves after the approval. Going back before that would test a payment that was
  // never sent.
  await sent;
  await back(page).click();
  return arrive;
};

// Each shortcut is paired with the step that follows its amount: a payment asks for the account to
// debit, a request asks for the payer.
for (const [next, following] of [
  ['Envoyer', /Depuis\s+quel compte/],
  ['Demander', /quel\s+destinataire/],
] as const) {
  test(`keeps the amount typed under "${next}" when a slow payment is made`, async ({ page, bank }) => {
    const answer = await leaveSlowPayment(page, bank);
    await tab(page, 'Accueil').click();
    await press(page, next);
    // Differs from the 12,5 € of the slow payment, so a field that was cleared or overwritten
    // would be noticed.
    await amountField(page).fill('20');
    answer();
    await closeMessage(page, PAID, 'J’ai compris');
    await expect(amountField(page)).toHaveValue('20');
    await press(page, 'Continuer');
    await expect(title(page, following)).toBeVisible();
  });
}

// The second entry is a function of the page because no page exists yet when the tests are
// declared.
for (const [how, leave] of [
  ['goes back', back],
  ['opens another tab', (page: Page) => tab(page, 'Cartes')],
] as const) {
  test(`cancels the approval of a payment if the customer ${how} before it opens`, async ({ page, bank }) => {
    await signInWithContacts(page, bank);
    await fillPayment(page);
    const ask = bank.switches.hold(ASK);
    await press(page, 'Continuer');
    // Waits until the bank has received the call for an approval, while its answer is still held.
    // Leaving earlier might leave no approval to cancel.
    await expect.poll(() => bank.switches.log(ASK).length).toBe(1);
    await leave(page).click();
    ask();
    const approvals = bank.world.approvals.listFor(await userValue(page, 'seaId'), true);
    expect(approvals).toHaveLength(1);
    // The list is read once; polling then rereads the status of the same entry until the
    // cancellation reaches the bank.
    await expect.poll(() => approvals[0].status).toBe('CANCELED');
    await expect(button(page, "Accepter l'opération")).toHaveCount(0);
  });
}

test('opens the account of a link if a slow payment is made while the link waits for the accounts', async ({
  page,
  bank,
}) => {
  const answer = await leaveSlowPayment(page, bank);
  await openWeroHub(page);
  // This button clears the accounts.
  await press(page, /Demandes d'argent en attente/);
  const release = bank.switches.hold(ACCOUNTS);
  const { technicalId } = bank.world.customer(customers.camille)!.accounts[0];
  await follow(page, `zqaction://detail-prestation?idTechnique=${encodeURIComponent(technicalId)}`);
  // One call dates from before the link; the second is the link's own and stays held while the
  // payment's answer comes in.
  await expect.poll(() => bank.switches.log(ACCOUNTS).length).toBe(2);
  answer();
  await closeMessage(page, PAID, 'J’ai compris');
  release();
  await expect(heading(page, 'Compte courant')).toBeVisible();
  // The balance after the payment: 2 847,36 € less 12,50 €.
  await expect(shown(page, '2 834,86 €')).toBeVisible();
});

test('closes the recap of a slow payment after the customer has left it', async ({ page, bank }) => {
  const answer = await leaveSlowPayment(page, bank);
  await expect(recap(page)).toBeVisible();
  // The recap is no longer in front when the answer arrives. The customer must stay on `Cartes`,
  // and find the hub instead of the recap under `Virements`.
  await tab(page, 'Cartes').click();
  answer();
  await closeMessage(page, PAID, 'J’ai compris');
  await expect(tab(page, 'Cartes')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'Virements').click();
  await expect(hub(page)).toBeVisible();
  await expect(back(page)).toBeVisible();
});

for (const isInFront of [true, false]) {
  const place = isInFront ? 'is open' : 'is open in another tab';
  test(`loads the list of operations again if it ${place} when the answer to a payment gets lost`, async ({
    page,
    bank,
  }) => {
    // The payment is carried out when it arrives, but the application never learns the result, so
    // only a fresh list can show it.
    bank.switches.loseAnswer(SAVE, { times: 1 });
    const arrive = await leaveSlowPayment(page, bank);
    await openWeroHub(page);
    const loaded = page.waitForResponse(`**/${LIST}`);
    await press(page, 'Voir toutes les opérations');
    await loaded;
    const payment = operation(page, /BAPTISTE LEROUX/);
    // The payment is still held in the browser, so this list can't contain it. That makes the
    // count of one below proof of a reload.
    await expect(payment).toHaveCount(0);
    if (!isInFront) {
      await tab(page, 'Cartes').click();
    }
    arrive();
    await closeMessage(page, 'Consultez vos opérations Wero avant de recommencer.', 'J’ai compris');
    if (!isInFront) {
      await tab(page, 'Virements').click();
    }
    await expect(payment).toHaveCount(1);
    // A single step back reaches the hub, which shows that no second list was opened on top of the
    // first.
    await pressBrowserBack(page);
    await expect(hub(page)).toBeVisible();
  });
}
