/*
 * Pays into a PEL, cancels such payments and follows them in the browser, then compares the page
 * with the state of a simulated bank. The helpers sign in and open the form or a pending payment;
 * the tests fill in, sign with the secret code and read accounts and payments from `bank.world`.
 * Through `bank.switches` a test makes the bank fail, hold or lose answers, so a switch has to be
 * set before the click whose request it should hit. The bank counts in cents while the page shows
 * French amounts: 1250 there is 12,50 € here.
 */
import type { Page } from '@playwright/test';
import { addDays, toFrenchDay } from '../sandbox/world/days';
import {
  button,
  customers,
  enterSecretCode,
  expect,
  giveUpSignIn,
  holdAnswer,
  losses,
  pressBrowserBack,
  signIn,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { back, leaveForCards, shown } from './screens';

/**
 * The request that carries out the payment once the code is entered. The tests below lose its
 * answer and still find the account debited, so a missing answer doesn't mean a missing payment.
 */
const CONFIRMATION = 'pel_confirmervirement.json';

/**
 * A string name matches any part of the label, whatever its case, so "Montant" also finds a longer
 * label that contains it.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name });

/**
 * Returns right after the last click; the next action on a field waits for the form. A test that
 * passes another `number` can't use the two readers below, which look up `customers.camille`.
 */
const openForm = async (page: Page, bank: Bank, number = customers.camille) => {
  await signIn(page, bank, number);
  await page.getByRole('tab', { name: 'Virements' }).click();
  await button(page, 'Virement PEL').click();
};

/**
 * Looks the account up at each call, so the tests keep the plain number `balance` as their
 * "before" value.
 */
const currentAccount = ({ world }: Bank) => world.customer(customers.camille)!.accounts[0];
/**
 * Tests take the first entry as the payment just made, so they rely on the newest coming first.
 * One test also sets `state` on an entry, which needs the bank's own objects here and not copies.
 */
const payments = ({ world }: Bank) => world.pelTransfers.of(world.customer(customers.camille)!, world.today);

test('makes a payment into a plan only with the right code', async ({ page, bank }) => {
  const before = currentAccount(bank).balance;
  await openForm(page, bank);
  // The form is still empty here, so the missing amount has to be reported.
  await button(page, 'Valider').click();
  await expect(shown(page, 'Montant obligatoire.')).toBeVisible();
  await field(page, 'Motif').fill('Été');
  // Moving the focus out of the reason is enough to have it checked; nothing is submitted.
  await field(page, 'Montant').focus();
  await expect(shown(page, /sans accent/)).toBeVisible();
  // Copied from a page, with invisible characters.
  await field(page, 'Motif').fill('Vacances\u200b\u00a02027');
  await field(page, 'Montant').fill('12,5');

  await button(page, 'Valider').click();
  await enterSecretCode(page, bank, '000000');
  await expect(shown(page, 'Saisie incorrecte, veuillez réessayer.')).toBeVisible();
  await button(page, "J'ai compris").click();
  // The text comes back as it was typed, not reformatted to 12,50.
  await expect(field(page, 'Montant')).toHaveValue('12,5');
  expect(currentAccount(bank).balance).toBe(before);

  // A refused code ends the signature, so the form has to be submitted again before another code
  // can be typed.
  await button(page, 'Valider').click();
  await enterSecretCode(page, bank);
  await expect(shown(page, 'a bien été pris en compte !')).toBeVisible();
  await expect(shown(page, '12,50 €')).toBeVisible();
  await expect(shown(page, toFrenchDay(payments(bank)[0].day))).toBeVisible();
  // 12,5 typed in the form is 12.50 euros, so 1250 cents leave the account, and just once despite
  // the two attempts.
  expect(currentAccount(bank).balance).toBe(before - 1250);

  await button(page, 'Suivi des virements').click();
  // The reason was filled with U+200B and U+00A0 between the word and the year. This pattern has
  // an ordinary space, which doesn't match U+00A0.
  await expect(page.getByRole('button', { name: /Vacances 2027.*En cours/ })).toBeVisible();
});

test('shows only the success of a payment, even if its answer lacks the amount and other data then fails to load', async ({
  page,
  bank,
}) => {
  await openForm(page, bank);
  // Set before the form is submitted, so the success page has to get its 40,00 € from somewhere
  // other than this answer.
  bank.switches.leaveOut('pel_validervirement.json', 'donnees.montant');
  await field(page, 'Montant').fill('40');
  await button(page, 'Valider').click();
  // These two services fail from here on, after the form has loaded with their help or without it,
  // so the failures can hit just what is loaded around the payment.
  bank.switches.fail('pel_listecomptecouples.json');
  bank.switches.fail('liste-prestations-authsec.json');
  await enterSecretCode(page, bank);
  await expect(shown(page, 'a bien été pris en compte !')).toBeVisible();
  await expect(shown(page, '40,00 €')).toBeVisible();
  // A message about the other failures would come a moment later.
  await page.waitForTimeout(500);
  // A count of zero passes as soon as no dialog exists, so this check means something only after
  // the wait.
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // The home page then loads the new balance.
  bank.switches.repair();
  await page.getByRole('tab', { name: 'Accueil' }).click();
  // Turns cents into the French format: 123450 becomes 1234.5 and then "1 234,50". Without the two
  // minimum digits it would end in ",5". The separator of thousands is a special space, but
  // `toContainText` evens out white space in a string.
  const balance = (currentAccount(bank).balance / 100).toLocaleString('fr-FR', { minimumFractionDigits: 2 });
  await expect(page.getByRole('button', { name: /^Compte courant/ }).first()).toContainText(balance);
});

/** Opens a payment that the bank hasn't made yet. Returns its row in the list. */
const openPayment = async (page: Page, bank: Bank) => {
  await signIn(page, bank);
  await page.getByRole('tab', { name: 'Virements' }).click();
  await button(page, 'Suivi virements').click();
  // Playwright refuses to click when two elements match, so the filter leaves out a hidden button
  // of the same name.
  await button(page, 'Virement PEL').filter({ visible: true }).click();
  // Found by its amount and not by its state. A locator is evaluated anew at each use, so callers
  // can check the same row after its state has changed.
  const payment = page.getByRole('button', { name: /150,00 €/ });
  await expect(payment).toHaveAccessibleName(/^Compte courant → PEL.*En cours/);
  await payment.click();
  // The anchors demand the bare word, which a row named "Compte courant → PEL" doesn't satisfy.
  await expect(shown(page, /^PEL$/)).toBeVisible();
  return payment;
};

test('cancels a payment that the bank hasn’t made yet', async ({ page, bank }) => {
  const payment = await openPayment(page, bank);
  // A payment can be cancelled until 18:00 on the day before it is made: one due on the 12th,
  // until the 11th.
  const deadline = addDays(payments(bank).find(({ state }) => state === 'ATT')!.day, -1);
  await expect(shown(page, `jusqu'au ${toFrenchDay(deadline)} à 18:00`)).toBeVisible();
  await button(page, 'Annuler le virement').click();
  await enterSecretCode(page, bank);
  await expect(shown(page, 'Votre virement a bien été annulé')).toBeVisible();
  await expect(button(page, 'Annuler le virement')).toHaveCount(0);
  // The detail closes by itself.
  await expect(payment).toHaveAccessibleName(/Annulé/);
  await expect(payment).toBeVisible();
  // Holds because the cancelled payment was the one pending payment of this customer.
  expect(payments(bank).filter(({ state }) => state === 'ATT')).toEqual([]);
});

test('loads the list of payments and each detail again when they are opened', async ({ page, bank }) => {
  const payment = await openPayment(page, bank);
  await expect(button(page, 'Annuler le virement')).toBeVisible();
  // Changes the payment behind the page's back, so whatever the page shows as "Refusé" later must
  // have been loaded after this.
  payments(bank).find(({ state }) => state === 'ATT')!.state = 'REJ';
  await back(page).click();
  // Going back from the detail shows the list as it was loaded before, still with the old state.
  await expect(payment).toHaveAccessibleName(/En cours/);
  await back(page).click();
  await button(page, 'Virement PEL').filter({ visible: true }).click();
  await expect(payment).toHaveAccessibleName(/Refusé/);
  // One request for each opening of the list. The return from the detail made none.
  expect(bank.switches.log('pel_historique.json')).toHaveLength(2);
  await payment.click();
  // The detail is loaded again too: it now gives the reason for the refusal and no longer offers
  // to cancel.
  await expect(shown(page, 'Le plafond de votre PEL est atteint.')).toBeVisible();
  await expect(button(page, 'Annuler le virement')).toHaveCount(0);
});

// Makes one test for each way to lose an answer; `how` completes the title and `loss` goes to the
// switch.
for (const [how, loss] of losses) {
  test(`makes a payment only once if its answer ${how}`, async ({ page, bank }) => {
    const before = currentAccount(bank).balance;
    const count = payments(bank).length;
    await openForm(page, bank);
    await field(page, 'Montant').fill('40');
    // The second click must not submit the form again. The log of `pel_validervirement.json`
    // checks that below.
    await button(page, 'Valider').dblclick();
    bank.switches.loseAnswer(CONFIRMATION, loss);
    await enterSecretCode(page, bank);
    await button(page, "J'ai compris").click();
    // The customer can't know whether the payment was made, so the app leads to the list, where it
    // can be seen.
    await expect(page.getByRole('heading', { name: 'Suivi PEL' })).toBeVisible();
    await expect(page.getByRole('button', { name: /40,00 €/ })).toHaveCount(1);
    expect(payments(bank)).toHaveLength(count + 1);
    expect(bank.switches.log('pel_validervirement.json')).toHaveLength(1);
    expect(currentAccount(bank).balance).toBe(before - 4000);
    // The form is gone.
    await pressBrowserBack(page);
    // Going back must not reach a form that is still filled in, from which the same payment could
    // be sent twice.
    await expect(field(page, 'Montant')).toHaveCount(0);
  });
}

for (const [how, loss] of losses) {
  test(`names the list to check if the answer to a payment ${how} after the customer has left`, async ({
    page,
    bank,
  }) => {
    const before = currentAccount(bank).balance;
    await openForm(page, bank);
    await field(page, 'Montant').fill('40');
    await button(page, 'Valider').click();
    // The two switches work together: the answer is held first, and is lost when `release` is
    // called.
    const release = bank.switches.hold(CONFIRMATION);
    bank.switches.loseAnswer(CONFIRMATION, loss);
    await enterSecretCode(page, bank);
    // Waits until the bank has the request. Leaving earlier could test a payment that was never
    // sent.
    await expect.poll(() => bank.switches.log(CONFIRMATION)).toHaveLength(1);
    await leaveForCards(page);
    release();
    await expect(
      shown(page, 'Votre virement de 40,00 € vers votre PEL a peut-être été envoyé.'),
    ).toBeVisible();
    // Messages that reach the customer elsewhere have a typographic apostrophe on this button,
    // those on the payment's own screens a straight one. The two are different strings.
    await button(page, 'J’ai compris').click();
    await expect(page.getByRole('tab', { name: 'Cartes' })).toHaveAttribute('aria-selected', 'true');
    await page.getByRole('tab', { name: 'Virements' }).click();
    await expect(page.getByRole('heading', { name: 'Suivi et Bénéficiaires' })).toBeVisible();
    await expect(field(page, 'Montant')).toHaveCount(0);
    // The message says "peut-être", but the payment was made.
    expect(currentAccount(bank).balance).toBe(before - 4000);
  });

  test(`opens the list of payments if the answer to a cancellation ${how}`, async ({ page, bank }) => {
    await openPayment(page, bank);
    await button(page, 'Annuler le virement').click();
    bank.switches.loseAnswer('pel_annulation.json', loss);
    await enterSecretCode(page, bank);
    await button(page, "J'ai compris").click();
    await expect(page.getByRole('button', { name: /150,00 €/ })).toHaveAccessibleName(/Annulé/);
  });
}

test('says that a slow payment was made, and keeps the next one', async ({ page, bank }) => {
  await openForm(page, bank);
  await field(page, 'Montant').fill('40');
  await button(page, 'Valider').click();
  // Resolves while the answer is still held, and gives the function that lets it through.
  const release = await holdAnswer(bank, CONFIRMATION, () => enterSecretCode(page, bank));
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Suivi et Bénéficiaires' })).toBeVisible();
  await button(page, 'Virement PEL').click();
  await field(page, 'Montant').fill('75');
  release();
  await expect(shown(page, 'Votre virement de 40,00 € vers votre PEL a été envoyé.')).toBeVisible();
  await button(page, 'J’ai compris').click();
  // The balance is read once, when the locator is built, so this has to come after the message.
  // Its format is that of a plain number: 123450 cents give "1234.5".
  await expect(page.getByLabel(`montant ${currentAccount(bank).balance / 100} EUR`)).toBeVisible();
  // Neither the late answer nor the new balance may reset the form that has been started since.
  await expect(field(page, 'Montant')).toHaveValue('75');
});

test('names a refused payment after the customer has left its form', async ({ page, bank }) => {
  await openForm(page, bank);
  await field(page, 'Montant').fill('40');
  await button(page, 'Valider').click();
  const release = await holdAnswer(bank, CONFIRMATION, () => enterSecretCode(page, bank, '000000'));
  await page.goBack();
  release();
  // The bank has answered with a refusal, so the message is definite here, unlike the one for a
  // lost answer.
  await expect(shown(page, "Votre virement de 40,00 € vers votre PEL n'a pas été envoyé.")).toBeVisible();
  await expect(shown(page, 'Saisie incorrecte, veuillez réessayer.')).toBeVisible();
});

test('keeps the form if the customer gives up a sign-in', async ({ page, bank }) => {
  const before = currentAccount(bank).balance;
  await openForm(page, bank);
  await field(page, 'Montant').fill('40');
  await button(page, 'Valider').click();
  // Types the code without sending it, so that the session can end between typing and "Valider le
  // code secret".
  await typeSecretCode(page, bank);
  bank.switches.endSession();
  await button(page, 'Valider le code secret').click();
  await giveUpSignIn(page);
  await expect(field(page, 'Montant')).toHaveValue('40');
  // The session is still over, so this asks for the sign-in again, and giving up a second time
  // must keep the form as well.
  await button(page, 'Valider').click();
  await giveUpSignIn(page);
  await expect(field(page, 'Montant')).toHaveValue('40');
  expect(currentAccount(bank).balance).toBe(before);
});

test('pays from the account that the customer has chosen, and shows its new balance', async ({
  page,
  bank,
}) => {
  await openForm(page, bank);
  // Matches just while "Compte courant" is the selected account. Its use in the next form
  // therefore also shows that the choice of "Compte joint" isn't kept.
  const payer = page.getByRole('list', { name: /Compte sélectionné Compte courant/ });
  await payer.click();
  // The whole list can still be reached if the window gets lower.
  const { width, height } = page.viewportSize()!;
  await page.setViewportSize({ width, height: 420 });
  const last = page.getByRole('button', { name: /Livret A/ });
  // Scrolling and checking are repeated together, since the layout may still be adapting to the
  // lower window. The short inner timeout lets a failed round end soon and scroll again.
  await expect(async () => {
    await last.scrollIntoViewIfNeeded();
    await expect(last).toBeInViewport({ ratio: 1, timeout: 500 });
  }).toPass();
  await page.setViewportSize({ width, height });
  await page.getByRole('button', { name: /Compte joint/ }).click();
  await expect(page.getByRole('list', { name: /Compte sélectionné Compte joint/ })).toBeVisible();
  await field(page, 'Montant').fill('10');
  await button(page, 'Valider').click();
  await enterSecretCode(page, bank);
  await expect(shown(page, 'a bien été pris en compte !')).toBeVisible();
  expect(payments(bank)[0].from.terms.label).toBe('Compte joint');

  // The next form shows the new balances.
  await button(page, 'Nouveau virement').click();
  await payer.click();
  // The payment of 10,00 € has left 1 224,50 of 1 234,50.
  await expect(page.getByRole('button', { name: /Compte joint.*1 224,50/ })).toBeVisible();
});

test('offers another try after a failure, and explains the plan to customers without one', async ({
  page,
  bank,
}) => {
  // The test doesn't lift this failure itself, so it relies on the switch affecting the first
  // attempt and not the retry.
  bank.switches.explainPelFailure('Le service est fermé.');
  await openForm(page, bank, customers.single);
  await expect(shown(page, 'Le service est fermé.')).toBeVisible();
  await button(page, 'Réessayer').click();
  // Having no plan is an ordinary answer with its own page, not a failure that offers "Réessayer".
  await expect(shown(page, 'Vous ne possédez pas de Plan Epargne Logement')).toBeVisible();
  await button(page, 'Découvrez les avantages du PEL').click();
  await expect(page.getByRole('heading', { name: 'Découvrez les avantages du PEL' })).toBeVisible();
});
