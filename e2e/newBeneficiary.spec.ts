/*
 * Drives a browser through the steps that add a beneficiary: account, name, recap, approval with
 * the secret code, then the save. Small helpers cover one step each and are chained into
 * `addSomebody`, which leaves the outcome for the test to judge. The `bank` fixture bends the
 * other side by holding, changing or losing an answer or by ending the session, and this has to be
 * set up before the press that sends the request. Several tests then go back or change tabs, to
 * show that a finished or abandoned addition can't be sent again.
 */
import type { Page, Route } from '@playwright/test';
import { toIban } from '../sandbox/transfers/Beneficiary';
import { outsideParties } from '../sandbox/transfers/parties';
import {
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
  pressBrowserBack,
  signIn,
  test,
  type Bank,
} from './bank';
import { back, follow, heading, said, tab } from './screens';
import { openBeneficiaries, startTransfer } from './transfers';

/**
 * Names of the bank's answers. They must match the requests exactly, as the tests use them to
 * hold, replace or lose an answer, to read the log and to intercept a request.
 */
const ACCOUNTS = 'vupri-liste-comptes.json';
const CHECK = 'check-bank-detail-authsec.json';
const TOKEN = 'generate-token-authsec.json';
const SAVE = 'save-account-authsec.json';
/** Link to the steps that add a beneficiary. */
const STEPS = 'zqaction://virements/ajout-beneficiare';

/**
 * Without `exact`, Playwright would also accept a longer label that merely contains the name.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
/**
 * Doubles as the sign that the recap is open, so tests also check whether this button is visible
 * or hidden.
 */
const recap = (page: Page) => button(page, 'Ajouter le bénéficiaire');
/** Button with which the customer approves an operation on this phone. */
const approval = (page: Page) => button(page, "Accepter l'opération");

/** Opens the steps by a link, such as one on the bank's site. */
const openByLink = async (page: Page, bank: Bank) => {
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  await follow(page, STEPS);
  await expect(heading(page, 'Coordonnées bancaires')).toBeVisible();
};

/**
 * Doesn't wait for the next step, because the press may also end in a dialog, an error, a sign-in
 * or an answer that is held back.
 */
const giveAccount = async (page: Page, iban: string) => {
  await field(page, 'IBAN').fill(iban);
  await button(page, 'Continuer').click();
};

const giveName = async (page: Page, name: string) => {
  // `fill` waits for the field, so this line also waits until the check of the account has let the
  // customer through.
  await field(page, 'Nom et Prénom ou raison sociale').fill(name);
  await button(page, 'Continuer').click();
  await expect(recap(page)).toBeVisible();
};

/** Fills in the steps of a new beneficiary, up to the recap. */
const fillSteps = async (page: Page) => {
  // An account that starts with 14518 passes without a BIC, unlike the one with 17009 in the first
  // test.
  await giveAccount(page, toIban('FR', '14518000280007730015926'));
  await giveName(page, 'Tonnellerie Vauban');
};

/**
 * Needs the approval screen to be open. It expects no result, since some callers end the session
 * or hold the answer at this point.
 */
const sign = async (page: Page, bank: Bank) => {
  await approval(page).click();
  await enterSecretCode(page, bank);
};

test('a customer adds a beneficiary whose bank needs a BIC, and finds them in the list', async ({
  page,
  bank,
}) => {
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  await openBeneficiaries(page);
  await button(page, 'Ajouter un bénéficiaire').click();

  // The BIC field only shows up once the bank has asked for the code, so it must be hidden at
  // first and can be filled after the dialog is closed.
  await expect(field(page, 'BIC/SWIFT')).toBeHidden();
  await giveAccount(page, toIban('FR', '17009000280007730015926'));
  await expect(page.getByRole('dialog')).toContainText('Veuillez saisir son code BIC/SWIFT');
  await button(page, 'Retour').click();
  await field(page, 'BIC/SWIFT').fill('PRVBFRPPXXX');
  await button(page, 'Continuer').click();
  await giveName(page, 'Tonnellerie Vauban');
  await expect(page.getByText(/pas à l'initiative de cette opération, cliquez sur Abandonner/)).toBeVisible();

  await recap(page).click();
  await sign(page, bank);
  // The day is taken in Paris, wherever the test runs. At 23:30 UTC on 1 March it is already 00:30
  // on 2 March there, and the message has to carry the 2nd.
  const today = new Date().toLocaleDateString('fr-FR', { timeZone: 'Europe/Paris' });
  await expect(said(page, `Bénéficiaire ajouté le ${today}`)).toBeVisible();
  await button(page, 'Retourner à la liste').click();
  await expect(page.getByRole('button', { name: /Tonnellerie Vauban/ })).toBeVisible();

  // Going back must not lead to a step that could add the beneficiary again.
  for (let step = 0; step < 3; step++) {
    await pressBrowserBack(page);
    // `toBeHidden` passes at once if the recap isn't there yet. The pause gives a screen that is
    // still opening the time to appear and fail the test.
    await page.waitForTimeout(300);
    await expect(recap(page)).toBeHidden();
  }
});

test('a customer who goes back during a slow check adds the account that they type next', async ({
  page,
  bank,
}) => {
  await openByLink(page, bank);
  // `giveAccount` is done after its press, so the test goes on while the check is still waiting
  // for its answer.
  const release = await holdAnswer(bank, CHECK, () =>
    giveAccount(page, toIban('FR', '14518000280007730015926')),
  );
  await back(page).click();
  await follow(page, STEPS);
  // Differs from the first account, so that the recap can show which of the two was kept.
  const second = toIban('FR', '20041000280007730015926');
  await field(page, 'IBAN').fill(second);
  release();
  // The answer to the first check has arrived. It must not open the next step.
  await page.waitForTimeout(500);
  // The field was visible before the release too, so this check only means something after the
  // pause.
  await expect(field(page, 'IBAN')).toBeVisible();
  await button(page, 'Continuer').click();
  await giveName(page, 'Tonnellerie Vauban');
  // The recap shows the number in groups of four. The lookahead leaves out a blank at the very
  // end: 'ABCDEFGH' becomes 'ABCD EFGH', and 27 characters become six groups of four and one of
  // three.
  await expect(page.getByText(second.replaceAll(/.{4}(?=.)/g, '$& '))).toBeVisible();
});

test('a digit that the customer corrects in an account number stays in its place', async ({ page, bank }) => {
  await openByLink(page, bank);
  const account = field(page, 'IBAN');
  // Types key by key, unlike `fill`, so the field handles each digit on its own as it would for a
  // customer.
  await account.pressSequentially('1234567890');
  await account.blur();
  await expect(account).toHaveValue('1234 5678 90');
  await account.focus();
  // Puts the cursor behind the 6.
  await account.evaluate((input: HTMLInputElement) => input.setSelectionRange(7, 7));
  // Backspace takes the 6 out of '1234 5678 90', and the 0 must land between the 5 and the 7. If
  // regrouping sent the cursor to the end, the result would be '1234 5789 00'.
  await account.press('Backspace');
  await account.press('0');
  await account.blur();
  await expect(account).toHaveValue('1234 5078 90');
});

test('a BIC that was copied with blanks keeps all its characters, and takes no further one', async ({
  page,
  bank,
}) => {
  await openByLink(page, bank);
  await page.getByRole('combobox').selectOption({ label: 'Tunisie' });
  const bic = field(page, 'BIC/SWIFT');
  await bic.focus();
  // Arrives as a single input, like a paste. Blanks don't count towards the limit of 11
  // characters: 'BQEXTNTT123' fits, and the final 4 would be the twelfth.
  await page.keyboard.insertText('BQEX TN TT 123 4');
  await expect(bic).toHaveValue('BQEX TN TT 123');
  // Puts the cursor behind the Q.
  await bic.evaluate((input: HTMLInputElement) => input.setSelectionRange(2, 2));
  // The field is full, so the A must be refused and Backspace then removes the Q, which K
  // replaces. Had the A been accepted, Backspace would only have removed it and the Q would still
  // be there.
  await bic.press('A');
  await bic.press('Backspace');
  await bic.press('K');
  await bic.blur();
  // The blanks stay while the customer is typing and are gone once the field has lost the focus.
  await expect(bic).toHaveValue('BKEXTNTT123');
  // With everything selected, the new text replaces the old one, so the limit must not refuse it
  // although the field is full.
  await bic.press('ControlOrMeta+a');
  await page.keyboard.insertText('BQEX TN TT 456');
  await expect(bic).toHaveValue('BQEX TN TT 456');
});

test('a wrong BIC stays visible after a change to a country that needs none', async ({ page, bank }) => {
  await openByLink(page, bank);
  const country = page.getByRole('combobox', { name: 'Pays de la banque du bénéficiaire' });
  await country.selectOption({ label: 'Tunisie' });
  // Three characters are too few for a BIC. The field has to stay after the change to France, or
  // the customer couldn't correct what the error is about.
  await field(page, 'BIC/SWIFT').fill('BQE');
  await country.selectOption({ label: 'France' });
  await giveAccount(page, toIban('FR', '14518000280007730015926'));
  await expect(page.getByText('Le code BIC/SWIFT saisi est incorrect.')).toBeVisible();
  // An empty code is accepted for France, so clearing the field is enough to go on.
  await field(page, 'BIC/SWIFT').fill('');
  await button(page, 'Continuer').click();
  await expect(heading(page, 'Informations personnelles')).toBeVisible();
});

test('adds no beneficiary after the customer has given up', async ({ page, bank }) => {
  await openByLink(page, bank);
  await fillSteps(page);
  // The answer with the token is held back, so the customer gives up between the press on the
  // recap and the approval.
  const release = await holdAnswer(bank, TOKEN, () => recap(page).click());
  await button(page, 'Abandonner').click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Êtes-vous sûr de vouloir abandonner ?');
  // Searched within the dialog, because the page has a button of the same name that opened it.
  await dialog.getByRole('button', { name: 'Abandonner' }).click();
  await expect(page.getByText("Nous vous confirmons l'abandon de l'ajout du bénéficiaire.")).toBeVisible();
  release();
  await page.waitForTimeout(500);
  await expect(approval(page)).toBeHidden();
  // No request to save may have reached the bank, even though the token arrived after the customer
  // had given up.
  expect(bank.log.read(SAVE)).toEqual([]);

  // Going back must not lead to the steps that the customer has given up.
  await back(page).click();
  await expect(recap(page)).toBeHidden();
  await expect(button(page, 'Continuer')).toBeHidden();
});

test('an addition goes on after a sign-in that it needs, and stays at the recap if that is given up', async ({
  page,
  bank,
}) => {
  await openByLink(page, bank);
  // The session ends before the press, so it is the check of the account that asks for the
  // sign-in. Afterwards the step for the name must open without a second press.
  bank.switches.endSession();
  await giveAccount(page, toIban('FR', '14518000280007730015926'));
  await finishSignIn(page, bank, customers.camille);
  await giveName(page, 'Tonnellerie Vauban');
  bank.switches.endSession();
  await recap(page).click();
  // Giving up leaves the recap open, and the session is still over. The next press therefore asks
  // for the sign-in again.
  await giveUpSignIn(page);
  await recap(page).click();
  await finishSignIn(page, bank, customers.camille);

  // Ends the session after the approval, just before the addition is sent.
  const endSession = (route: Route) => {
    bank.switches.endSession();
    return route.continue();
  };
  // Must be in place before the customer signs. With `times: 1` only the first save meets an ended
  // session; the save after the second approval passes untouched.
  await page.route(`**/${SAVE}`, endSession, { times: 1 });
  await sign(page, bank);
  await giveUpSignIn(page);
  await recap(page).click();
  await finishSignIn(page, bank, customers.camille);
  // The approval given before the interrupted save isn't used again: the customer approves and
  // enters the code once more.
  await sign(page, bank);
  await expect(said(page, 'Bénéficiaire ajouté le')).toBeVisible();

  // The recap would add the beneficiary a second time.
  await pressBrowserBack(page);
  await expect(button(page, 'Virements')).toBeVisible();
  await expect(recap(page)).toBeHidden();
});

/** Adds a beneficiary, up to the request that saves them. */
const addSomebody = async (page: Page, bank: Bank) => {
  // Expects nothing after the code, so that callers can hold or lose the answer to the save.
  await openByLink(page, bank);
  await fillSteps(page);
  await recap(page).click();
  await sign(page, bank);
};

test('a transfer to a new beneficiary drops the choices of an unfinished one', async ({ page, bank }) => {
  // Takes the first match that can be seen, and so skips buttons that are in the page but hidden.
  const account = (name: RegExp) => page.getByRole('button', { name }).filter({ visible: true }).first();
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  // Leaves a transfer to Garage Tournebride unfinished. After the addition, the transfer must ask
  // for the paying account again and show the new beneficiary.
  await startTransfer(page, /Garage Tournebride/);
  await back(page).click();
  await button(page, 'Ajouter un bénéficiaire').click();
  await fillSteps(page);
  await recap(page).click();
  await sign(page, bank);
  await button(page, 'Faire un virement').click();
  await account(/Compte courant/).click();
  await expect(account(/Tonnellerie Vauban/)).toBeVisible();
});

test('a new beneficiary whom the bank lists late can be paid with the next transfer', async ({
  page,
  bank,
}) => {
  const account = (name: RegExp) => page.getByRole('button', { name }).filter({ visible: true }).first();
  // Read before the addition, so this list doesn't contain the new beneficiary.
  const former = outsideParties(bank.world, bank.world.customer(customers.camille)!);
  await addSomebody(page, bank);
  // Replaces the beneficiaries in one answer only. The first transfer sees the old list, and the
  // next one gets the bank's own.
  bank.switches.changeAnswer(
    ACCOUNTS,
    { 'donnees.listeEmetteursBeneficiaires.listeDetailBeneficiaires': former.map(({ record }) => record) },
    { times: 1 },
  );
  await button(page, 'Faire un virement').click();
  await account(/Compte courant/).click();
  await expect(account(/Garage Tournebride/)).toBeVisible();
  await expect(account(/Tonnellerie Vauban/)).toBeHidden();
  // Leaves the two screens of the transfer, first the one for the payee and then the one for the
  // payer. The names only label the rounds.
  for (const _ of ['payee', 'payer']) {
    await back(page).click();
  }
  await button(page, 'Virements').click();
  await account(/Compte courant/).click();
  await expect(account(/Tonnellerie Vauban/)).toBeVisible();
});

test('adds a beneficiary whose bank is in a country that the list lacks', async ({ page, bank }) => {
  // Set before the steps begin, because the changed country has to be in the answer that they
  // receive on the way.
  bank.switches.changeAnswer('check-personal-data-authsec.json', { 'donnees.bankCountryCode': 'XK' });
  await addSomebody(page, bank);
  await expect(said(page, 'Bénéficiaire ajouté le')).toBeVisible();
});

// Each pair holds the end of the test's title and the kind of loss that is handed to the bank.
for (const [how, loss] of losses) {
  test(`the list shows whether a beneficiary was added if the answer ${how}`, async ({ page, bank }) => {
    bank.switches.loseAnswer(SAVE, loss);
    await addSomebody(page, bank);
    await button(page, 'Retour').click();
    // Exactly one entry: the bank did save the beneficiary although its answer was lost, and
    // nothing was sent twice.
    await expect(page.getByRole('button', { name: /Tonnellerie Vauban/ })).toHaveCount(1);
    await back(page).click();
    await expect(recap(page)).toBeHidden();
    await expect(button(page, 'Continuer')).toBeHidden();
  });
}

/** Goes back from the approval past the recap, to the step for the name. */
const goBackToName = async (page: Page) => {
  // Waits for each screen before the next press, so that no press falls on a screen that is about
  // to close.
  await back(page).click();
  await expect(recap(page)).toBeVisible();
  await back(page).click();
  await expect(field(page, 'Nom et Prénom ou raison sociale')).toBeVisible();
};

/** Goes back from the approval to the first step, which asks for the account. */
const goBackToAccount = async (page: Page) => {
  await goBackToName(page);
  await back(page).click();
  await expect(field(page, 'IBAN')).toBeVisible();
};

test('a customer who has gone on during an addition reads that it is done, and stays where they are', async ({
  page,
  bank,
}) => {
  // The save has been sent and its answer is held, so the customer leaves while the addition is
  // still open.
  const release = await holdAnswer(bank, SAVE, () => addSomebody(page, bank));
  await goBackToAccount(page);
  await back(page).click();
  await button(page, 'Virements').click();
  const account = (name: string) =>
    page.getByRole('button', { name: new RegExp(name) }).filter({ visible: true });
  await account('Compte courant').first().click();
  await expect(account('Garage Tournebride')).toBeVisible();
  release();
  await closeMessage(page, 'Votre bénéficiaire Tonnellerie Vauban a été ajouté.', 'J’ai compris');
  // The late answer may show its message, but must not replace the transfer with the screen that
  // ends an addition.
  await expect(page.getByText('Bénéficiaire ajouté le')).toBeHidden();
  await expect(account('Garage Tournebride')).toBeVisible();
});

/**
 * Screens that the customer leaves for another tab, each with the number of steps back from the approval. The
 * steps still have what was typed.
 */
for (const [place, arrows] of [
  ['the approval', 0],
  ['the step for the name', 2],
  ['the step for the account', 3],
] as const) {
  test(`a beneficiary added after the customer has left ${place} can’t be added again from there`, async ({
    page,
    bank,
  }) => {
    const release = await holdAnswer(bank, SAVE, () => addSomebody(page, bank));
    for (let arrow = 0; arrow < arrows; arrow++) {
      await back(page).click();
      // The loop doesn't check which screen it has reached, so a pause lets each one settle before
      // the next press.
      await page.waitForTimeout(300);
    }
    // Opens another tab, like a shortcut on the application's icon.
    await follow(page, 'zqaction://cartes');
    await expect(tab(page, 'Cartes')).toHaveAttribute('aria-selected', 'true');
    release();
    await closeMessage(page, 'Votre bénéficiaire Tonnellerie Vauban a été ajouté.', 'J’ai compris');
    await expect(tab(page, 'Cartes')).toHaveAttribute('aria-selected', 'true');
    await tab(page, 'Virements').click();
    await expect(heading(page, 'Virements')).toBeVisible();
    // A count of 0 is stricter than `toBeHidden`: the steps must be gone from the page, not just
    // covered. The heading is awaited first, so the count isn't taken too early.
    await expect(button(page, 'Continuer')).toHaveCount(0);
    await expect(recap(page)).toHaveCount(0);
  });
}

test('a beneficiary added after the customer went back to the name can’t be added again from there', async ({
  page,
  bank,
}) => {
  const release = await holdAnswer(bank, SAVE, () => addSomebody(page, bank));
  await goBackToName(page);
  release();
  await closeMessage(page, 'Votre bénéficiaire Tonnellerie Vauban a été ajouté.', 'J’ai compris');
  // The customer was still within the steps, so closing the message leads to the list with the new
  // beneficiary.
  await expect(button(page, /Tonnellerie Vauban/)).toBeVisible();
  await expect(button(page, 'Continuer')).toHaveCount(0);
});

test('keeps the account number typed for another beneficiary when an addition ends late', async ({
  page,
  bank,
}) => {
  const release = await holdAnswer(bank, SAVE, () => addSomebody(page, bank));
  await goBackToAccount(page);
  const other = toIban('FR', '20041000280007730015926');
  // This makes the steps differ from the addition under way. Steps with unchanged entries are
  // removed when it ends, but these must stay.
  await field(page, 'IBAN').fill(other);
  await tab(page, 'Cartes').click();
  await expect(tab(page, 'Cartes')).toHaveAttribute('aria-selected', 'true');
  release();
  await closeMessage(page, 'Votre bénéficiaire Tonnellerie Vauban a été ajouté.', 'J’ai compris');
  await tab(page, 'Virements').click();
  // Compares just the first four characters, because the field may put blanks between the groups
  // after them.
  await expect(field(page, 'IBAN')).toHaveValue(new RegExp(other.slice(0, 4)));
});
