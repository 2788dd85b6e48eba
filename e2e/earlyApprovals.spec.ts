/*
 * Plays out orders whose approval the customer opens from its notification before the bank's
 * answer has named it. The sandbox gets each request at once and creates the approval, while the
 * page waits for an answer that the test lets arrive or lose. Most tests order a transfer with the
 * answer held, open the approval by its notification, then settle the answer at a chosen moment.
 * The outcome is read from the screen and from the bank's log, which shows whether a code or an
 * order has left the phone. Answers must be held before the order is pressed.
 */
import type { Page } from '@playwright/test';
import { toIban } from '../sandbox/transfers/Beneficiary';
import {
  button,
  closeMessage,
  customers,
  expect,
  ownPhone,
  signIn,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { shareDevice } from './device';
import { tapApproval, userValue } from './notifications';
import { back, follow, shown } from './screens';
import { answers as pageAnswers, callFromBehind, openTestPage } from './testPage';
import { chooseKindAndReason, startTransfer, taken, typeAmount } from './transfers';
import { approve, fillPayment, press, recap, signInWithContacts } from './wero';

/*
 * On a slow line, the notification of an approval arrives before the bank has told the application which order it
 * belongs to.
 */

const ASK = 'oob_sendsign.json';
/**
 * An empty log for this path proves that a typed code is still on the phone.
 */
const CODE = '/oobDevice/interceptAction';
/**
 * The request that makes the transfer itself. It follows the approval, so it stays out of the log
 * when a transfer is refused or lost.
 */
const ORDER = 'vupri-save.json';

/**
 * The amount and the name come from the transfer that orderTransfer fills in, so they must change
 * together.
 */
const NOT_SENT = "Votre virement de 12,50 € à Julien n'a pas été envoyé.";

/**
 * Screens further back may keep a button of the same name, and a click on a locator that matches
 * two elements fails. The filter leaves the one in view.
 */
const accept = (page: Page) => button(page, "Accepter l'opération").filter({ visible: true });
const keypad = (page: Page) => button(page, 'Valider le code secret');
const order = (page: Page) => button(page, 'Valider le virement').filter({ visible: true });

/**
 * The two possible ends of a held answer. Whichever is called first decides, because a promise
 * settles once and ignores later calls.
 */
type Answer = { arrive: () => void; getLost: () => void };

/**
 * Holds back each of the bank's answers that name an approval. Returns them in the order of their requests.
 */
const holdAnswers = async (page: Page): Promise<Answer[]> => {
  // The caller gets this same array, and the handler goes on filling it after the return. A test
  // can therefore read answers[1] once a second order has been made.
  const answers: Answer[] = [];
  await page.route(`**/${ASK}`, async (route) => {
    // The request reaches the bank before anything is held. The approval exists there from now on,
    // so its notification can be opened although the page knows nothing of it, even if the answer
    // gets lost later.
    const response = await route.fetch();
    const isLost = await new Promise<boolean>((resolve) => {
      // The entry is added after the bank has answered, so a longer list also means that the
      // approval can be found in the bank's world.
      answers.push({ arrive: () => resolve(false), getLost: () => resolve(true) });
    });
    // Aborting looks like a broken line to the page, while the bank has handled the order.
    // Otherwise the page gets the bank's own answer unchanged.
    await (isLost ? route.abort() : route.fulfill({ response }));
  });
  return answers;
};

/** Returns the operations that wait for the approval of this phone's owner, the oldest first. */
const approvals = async (page: Page, bank: Bank) =>
  bank.world.approvals.listFor(await userValue(page, 'seaId'), true);

/** Presses a button that orders something, and waits until the bank has asked for the approval. */
const orderSlowly = async (answers: Answer[], act: () => Promise<unknown>) => {
  // The count is taken before the act, so that the poll waits for this order's request and isn't
  // satisfied by an earlier one. With one answer held, it waits for exactly two.
  const before = answers.length;
  await act();
  await expect.poll(() => answers.length).toBe(before + 1);
};

/** Opens the newest approval, or the one at this place, from its notification. Types the code, and sends it. */
const approveEarly = async (page: Page, bank: Bank, place = -1) => {
  // The list runs from old to new, so the default of -1 takes the newest, and 0 takes the oldest.
  // An empty list makes the test fail here.
  const { id } = (await approvals(page, bank)).at(place)!;
  await tapApproval(page, id);
  await accept(page).click();
  await typeSecretCode(page, bank);
  await keypad(page).click();
};

/** Orders a transfer whose approval the bank doesn't name yet. */
const orderTransfer = async (page: Page, bank: Bank, { isShared = false } = {}) => {
  await ownPhone(page, bank, customers.camille);
  if (isShared) {
    // Local storage belongs to an origin, so the application's page must be open before the
    // profiles can be written.
    await page.goto('/');
    // Two empty profiles are enough to make the device a shared one. The first is the current one
    // by default, and the sign-in that follows takes place on it.
    await shareDevice(page, [{}, {}]);
  }
  await signIn(page, bank);
  await startTransfer(page, /Julien/);
  await typeAmount(page, '12,50');
  await chooseKindAndReason(page, /^Virement instantané/);
  // Holding starts just before the order, so the sign-in and the steps of the form run at normal
  // speed.
  const answers = await holdAnswers(page);
  await orderSlowly(answers, () => order(page).click());
  return answers;
};

/**
 * Counts how often the transfer was sent. One is as important as at least one, because a code that
 * waits could otherwise trigger the same order twice.
 */
const orders = (bank: Bank) => bank.log.read(ORDER).length;

// The approval is opened without a name, but has one by the time the code is sent.
test('makes a transfer that is approved from its notification, if the bank answers while the customer types', async ({
  page,
  bank,
}) => {
  const answers = await orderTransfer(page, bank);
  await tapApproval(page, (await approvals(page, bank))[0].id);
  await accept(page).click();
  await typeSecretCode(page, bank);
  answers[0].arrive();
  // Gives the page time to take in the answer, so that the press on the keypad comes after it and
  // the code needn't wait.
  await page.waitForTimeout(300);
  await keypad(page).click();
  await expect(taken(page)).toBeVisible();
  expect(orders(bank)).toBe(1);
});

// The constant assertion keeps each pair a tuple, so that the second value is a boolean and not a
// string or a boolean.
for (const [phone, isShared] of [
  ['', false],
  [' on a phone with several customers', true],
] as const) {
  test(`sends the code for a transfer once the bank has named its approval${phone}`, async ({
    page,
    bank,
  }) => {
    const answers = await orderTransfer(page, bank, { isShared });
    await approveEarly(page, bank);
    // The log is read once, without polling. Without this pause the check would pass even if the
    // code were about to leave.
    await page.waitForTimeout(500);
    expect(bank.log.read(CODE)).toEqual([]);
    answers[0].arrive();
    await expect(taken(page)).toBeVisible();
    expect(orders(bank)).toBe(1);
  });
}

// Both numbers are places in the list of answers. In the second case answers[1] arrives first, so
// the page learns the name of the newer approval before that of the older one.
for (const [title, first, second] of [
  ['in their order', 0, 1],
  ['the last one first', 1, 0],
] as const) {
  test(`makes the second of two equal transfers if the answers arrive ${title}`, async ({ page, bank }) => {
    const answers = await orderTransfer(page, bank);
    // Leaves the first order without deciding it and makes the same one again, so the bank now
    // holds two approvals with equal contents.
    await back(page).click();
    await button(page, 'Suivant').click();
    await orderSlowly(answers, () => order(page).click());
    const given = await approvals(page, bank);
    expect(given).toHaveLength(2);
    // Place 0 is the approval of the abandoned transfer. The code typed here must not make either
    // transfer.
    await approveEarly(page, bank, 0);
    await page.waitForTimeout(300);
    answers[first].arrive();
    await page.waitForTimeout(500);
    answers[second].arrive();
    // The keypad closes once the names show that the code belonged to the older approval. The
    // customer then has to approve the second transfer anew.
    await expect(keypad(page)).toBeHidden();
    await approve(page, bank);
    await expect(taken(page)).toBeVisible();
    // The records were fetched before the decision, yet show its result, because the sandbox
    // changes the same objects. The order of the two statuses is that of the orders, whatever
    // order the answers had.
    expect(given.map(({ status }) => status)).toEqual(['CANCELED', 'ACCEPTED']);
    expect(orders(bank)).toBe(1);
  });
}

// Each step goes as far as its title says and then stops, so that the loss meets the approval in
// three states: open, with a code typed, and with a code sent off but waiting.
for (const [moment, decide] of [
  ['while its approval is open', () => {}],
  [
    'while the customer types their code',
    async (page: Page, bank: Bank) => {
      await accept(page).click();
      await typeSecretCode(page, bank);
    },
  ],
  [
    'while their code waits',
    async (page: Page, bank: Bank) => {
      await accept(page).click();
      await typeSecretCode(page, bank);
      await keypad(page).click();
    },
  ],
] as const) {
  // The outcome must be the same in all three states: a message, an order button that works again,
  // and neither a code nor a transfer at the bank.
  test(`says that a transfer was not sent if the answer gets lost ${moment}`, async ({ page, bank }) => {
    const answers = await orderTransfer(page, bank);
    await tapApproval(page, (await approvals(page, bank))[0].id);
    await expect(accept(page)).toBeVisible();
    await decide(page, bank);
    answers[0].getLost();
    await closeMessage(page, NOT_SENT, 'J’ai compris');
    // The approval has closed, because nothing waits for it.
    await expect(order(page)).toBeEnabled();
    expect(bank.log.read(CODE)).toEqual([]);
    expect(orders(bank)).toBe(0);
  });
}

// Here the approval itself is slow too. Two things are under way at once, the description of the
// approval and the answer to the order, and the answer is settled first.
for (const [outcome, isLost] of [
  ['closes an approval that still loads when the answer gets lost', true],
  ['opens the approval of the second transfer while that of the first one loads', false],
] as const) {
  test(outcome, async ({ page, bank }) => {
    const answers = await orderTransfer(page, bank);
    if (!isLost) {
      await back(page).click();
      await button(page, 'Suivant').click();
      await orderSlowly(answers, () => order(page).click());
    }
    // Returns the function that lets the description through. It must be held before the
    // notification is tapped, or the approval would load at once.
    const describe = bank.switches.hold('/oobDevice/contexts');
    const [first] = await approvals(page, bank);
    await tapApproval(page, first.id);
    // Makes sure that the approval is really loading before the answer is settled.
    await expect.poll(() => bank.log.read('/oobDevice/contexts').length).toBe(1);
    if (isLost) {
      answers[0].getLost();
    } else {
      // The answer to the first order stays held until the end. The second one alone has to bring
      // up its own approval in place of the one that loads.
      answers[1].arrive();
    }
    await page.waitForTimeout(500);
    describe();
    if (isLost) {
      await closeMessage(page, NOT_SENT, 'J’ai compris');
      await expect(order(page)).toBeEnabled();
    } else {
      await approve(page, bank);
      await expect(taken(page)).toBeVisible();
      // The first approval was tapped but neither accepted nor refused, so approving the second
      // must leave it untouched.
      expect(first.status).toBe('PENDING');
    }
  });
}

// A refusal needs no name from the order, since the notification already carries the approval's
// id. It reaches the bank while the answer is held.
test('refuses a transfer at once, even if the bank hasn’t named its approval', async ({ page, bank }) => {
  const answers = await orderTransfer(page, bank);
  const [approval] = await approvals(page, bank);
  await tapApproval(page, approval.id);
  await button(page, "Refuser l'opération").click();
  await expect(shown(page, "Vous avez refusé l'opération")).toBeVisible();
  expect(approval.status).toBe('REFUSED');
  // The late answer names an approval that is already refused. It must neither replace the message
  // nor send the transfer.
  answers[0].arrive();
  await page.waitForTimeout(500);
  await expect(shown(page, "Vous avez refusé l'opération")).toBeVisible();
  expect(orders(bank)).toBe(0);
});

// No answer is released in this test, so both orders stay open until its end.
test('the next transfer can be ordered while the one before it has no answer', async ({ page, bank }) => {
  const answers = await orderTransfer(page, bank);
  await approveEarly(page, bank);
  // Closes the notice shown while the code waits, which takes the code back.
  await button(page, "Fermer l'infobulle").click();
  // The code is dropped, so the customer can decide again.
  await expect(accept(page)).toBeEnabled();
  // The first step back leaves the approval, the second leaves the page with the order button.
  await back(page).click();
  await back(page).click();
  await button(page, 'Suivant').click();
  await expect(order(page)).toBeEnabled();
  await orderSlowly(answers, () => order(page).click());
  expect(bank.log.read(CODE)).toEqual([]);
});

// The approval can't be cancelled while the page doesn't know its name, so the cancellation has to
// wait for the late answer.
test('adds no beneficiary if the customer gives up after typing their code', async ({ page, bank }) => {
  const SAVE = 'save-account-authsec.json';
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  await follow(page, 'zqaction://virements/ajout-beneficiare');
  await page
    .getByRole('textbox', { name: 'IBAN', exact: true })
    .fill(toIban('FR', '14518000280007730015926'));
  await button(page, 'Continuer').click();
  await page.getByRole('textbox', { name: 'Nom et Prénom ou raison sociale' }).fill('Tonnellerie Vauban');
  await button(page, 'Continuer').click();
  const answers = await holdAnswers(page);
  await orderSlowly(answers, () => button(page, 'Ajouter le bénéficiaire').click());
  // Kept from before the abandonment, so that its status can be followed after it has left the
  // screen.
  const [approval] = await approvals(page, bank);
  await approveEarly(page, bank);
  await button(page, "Fermer l'infobulle").click();
  await back(page).click();
  await press(page, 'Abandonner');
  await page.getByRole('dialog').getByRole('button', { name: 'Abandonner' }).click();
  await expect(shown(page, "Nous vous confirmons l'abandon de l'ajout du bénéficiaire.")).toBeVisible();
  answers[0].arrive();
  // The name arrives after the customer has given up. The page uses it to cancel the approval, not
  // to send the code.
  await expect.poll(() => approval.status).toBe('CANCELED');
  await page.waitForTimeout(500);
  expect(bank.log.read(SAVE)).toEqual([]);
});

// Leaving the payment drops the first code. The second visit makes a new order with an approval of
// its own.
test('a payment with Wero that its customer has left can be made at the next visit', async ({
  page,
  bank,
}) => {
  await signInWithContacts(page, bank);
  await fillPayment(page);
  const answers = await holdAnswers(page);
  await orderSlowly(answers, () => press(page, 'Continuer'));
  await approveEarly(page, bank);
  await button(page, "Fermer l'infobulle").click();
  await back(page).click();
  await expect(recap(page)).toBeVisible();
  await back(page).click();
  await press(page, /^Baptiste.*contact atteignable/);
  await expect(recap(page)).toBeVisible();
  await orderSlowly(answers, () => press(page, 'Continuer'));
  // Both names arrive together, the older first. A single payment must come of them.
  answers.forEach(({ arrive }) => arrive());
  await approve(page, bank);
  await expect(shown(page, 'Paiement envoyé')).toBeVisible();
  expect(bank.log.read('vupri-save-payment-wero.json')).toHaveLength(1);
});

// The first approval still exists at the bank, because the order reached it before its answer was
// lost.
test('makes the second of two transfers if the answer to the first one got lost', async ({ page, bank }) => {
  const answers = await orderTransfer(page, bank);
  answers[0].getLost();
  // No approval is open yet, so the general message appears here and not the one about the
  // transfer.
  await closeMessage(page, 'momentanément indisponible');
  await orderSlowly(answers, () => order(page).click());
  // Opens the approval of the lost order by its place. The second answer then shows that the code
  // doesn't belong to the transfer in progress.
  await approveEarly(page, bank, 0);
  answers[1].arrive();
  await expect(keypad(page)).toBeHidden();
  await approve(page, bank);
  await expect(taken(page)).toBeVisible();
  expect(orders(bank)).toBe(1);
});

// These approvals don't come from the transfer that waits in the background, so its missing answer
// must not hold them up or close them.
test.describe('while the bank hasn’t named the approval of an order', () => {
  test('a payment by card that still loads stays open when the bank answers', async ({ page, bank }) => {
    const answers = await orderTransfer(page, bank);
    const describe = bank.switches.hold('/oobDevice/contexts');
    await tapApproval(page, bank.switches.askForApproval(customers.camille, 'cardPayment'));
    await expect.poll(() => bank.log.read('/oobDevice/contexts').length).toBe(1);
    // The transfer's own approval is named while that of the card loads. The page must not swap
    // one for the other.
    answers[0].arrive();
    await page.waitForTimeout(500);
    describe();
    await accept(page).click();
    await typeSecretCode(page, bank);
    await keypad(page).click();
    await expect(shown(page, 'Authentification réussie.')).toBeVisible();
  });

  test('a payment by card can be approved', async ({ page, bank }) => {
    await orderTransfer(page, bank);
    // This approval is now the newest, so approveEarly finds it without a place. The transfer's
    // answer stays held throughout.
    bank.switches.askForApproval(customers.camille, 'cardPayment');
    await approveEarly(page, bank);
    await expect(shown(page, 'Authentification réussie.')).toBeVisible();
  });

  test('the approval that a page asks for can be given, even if its code already waits', async ({
    page,
    bank,
  }) => {
    await orderTransfer(page, bank);
    await openTestPage(page);
    // The bank creates the approval before the page has asked for it, so the notification comes
    // first and the code has to wait.
    const transactionId = bank.switches.askForApproval(customers.camille);
    await approveEarly(page, bank);
    await page.waitForTimeout(500);
    expect(bank.log.read(CODE)).toEqual([]);
    // The page names the approval by the same id. That lets the waiting code go, and the page gets
    // the result.
    await callFromBehind(page, 'signatureOOBV', { transactionId });
    await expect(pageAnswers(page)).toHaveText(['signatureOOBVReussie "ACCEPTED"']);
  });
});
