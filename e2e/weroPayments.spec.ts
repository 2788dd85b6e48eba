/*
 * Follows payments and requests of money from the recap to the bank, through success, refusal,
 * lost answers, an expired session and a change of customer. Helpers such as `fillPayment` and
 * `fillRequest` lead to the recap; the tests then confirm, and payments also pass through
 * `approve`. Results are checked twice, on the screen and in the bank's own records (`bank.world`
 * and the call logs), because a screen can look right although money moved twice or not at all.
 * Balances are read before the payment and compared afterwards.
 */
import { accountsOutsideWero } from '../sandbox/wero/weroAccounts';
import {
  activatePhone,
  button,
  closeMessage,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  losses,
  numberField,
  pressBrowserBack,
  test,
  type Bank,
} from './bank';
import { leaveSlowCards } from './lateFailure';
import { amountField, follow, payloadLink, shown, tab } from './screens';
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

const CHECK = 'vupri-check-payment-wero.json';
const TOKEN = 'vupri-generate-token.json';
const SAVE = 'vupri-save-payment-wero.json';
const CREATE = 'createDemande-authsec.json';

/**
 * Returns the balances, in cents, of the customer who pays and of the one who is paid, in that
 * order. They are read afresh at each call, so call it before and after a payment to compare.
 */
const balances = (bank: Bank) =>
  [customers.camille, customers.single].map((number) => bank.world.customer(number)!.accounts[0].balance);

test('pays a contact once, even after a double press', async ({ page, bank }) => {
  await signInWithContacts(page, bank);
  const [before, beforeThere] = balances(bank);
  await openWeroHub(page);
  await expect(hub(page)).toBeVisible();
  await fillPayment(page);
  await expect(shown(page, "J'envoie à")).toBeVisible();
  await expect(shown(page, '12,5 €')).toBeVisible();
  await press(page, 'Ajouter un message');
  await page.getByRole('textbox', { name: 'Message' }).fill('Merci');
  await press(page, 'Enregistrer');
  // Holding this call keeps the first press unfinished while the second one lands, which is when a
  // duplicate could arise.
  const release = bank.switches.hold(TOKEN);
  await page.getByRole('button', { name: 'Continuer' }).filter({ visible: true }).dblclick();
  // While the payment is being prepared, the recap can't be edited: what is sent must be what the
  // customer confirmed.
  await expect(page.getByRole('button', { name: /cliquez pour modifier/ })).toHaveCount(0);
  release();
  await approve(page, bank);
  await expect(shown(page, 'Paiement envoyé')).toBeVisible();
  // 12,5 € is 1250 cents, taken from one customer and given to the other exactly once.
  expect(balances(bank)).toEqual([before - 1250, beforeThere + 1250]);
  expect(bank.world.transfers.of(bank.world.customer(customers.camille)!)[0].reason).toBe('Merci');
  // Counts every stage, since a double press could repeat an early call without moving money
  // twice.
  expect([CHECK, TOKEN, SAVE].map((path) => bank.switches.log(path).length)).toEqual([1, 1, 1]);

  await press(page, 'Voir le paiement');
  await expect(operation(page, /BAPTISTE LEROUX : 12,50/)).toBeVisible();
  await page.goBack();
  await expect(shown(page, 'Paiement envoyé')).toBeVisible();
  // Goes straight to the hub and skips the steps of the finished payment, so that it can't be
  // confirmed again.
  await pressBrowserBack(page);
  await expect(hub(page)).toBeVisible();
});

/**
 * Each entry builds a link from the technical id of an account; the first one has no use for it.
 */
const links: Record<string, (account: string) => string> = {
  'a new transfer': () => 'zqaction://virements/saisie',
  'the operations of an account': (idPrestaTech) =>
    payloadLink({ DEB_idview: 'DOP', DEB_viewParams: { idPrestaTech } }),
};

for (const [place, linkTo] of Object.entries(links)) {
  test(`a link to ${place} shows the new balance right after a payment`, async ({ page, bank }) => {
    await signInWithContacts(page, bank);
    await fillPayment(page);
    await press(page, 'Continuer');
    await approve(page, bank);
    await expect(shown(page, 'Paiement envoyé')).toBeVisible();
    await follow(page, linkTo(bank.world.customer(customers.camille)!.accounts[0].technicalId));
    // 2 847,36 € less 12,50 €. An account list kept from before the payment would still show the
    // old amount.
    await expect(shown(page, '2 834,86 €')).toBeVisible();
  });
}

for (const [how, loss] of losses) {
  test(`makes a payment once, and opens the list of operations, if its answer ${how}`, async ({
    page,
    bank,
  }) => {
    await signInWithContacts(page, bank);
    const [before] = balances(bank);
    await fillPayment(page);
    // The bank carries out the payment, but its answer doesn't arrive as it should. The
    // application can't tell success from failure, so it must send the customer to the list and
    // not try again by itself.
    bank.switches.loseAnswer(SAVE, loss);
    await press(page, 'Continuer');
    await approve(page, bank);
    await closeMessage(page, 'Votre demande a peut-être été prise en compte');
    await expect(title(page, 'Mes opérations Wero').first()).toBeVisible();
    await expect(operation(page, /BAPTISTE LEROUX/)).toHaveCount(1);
    // One debit of 1250 cents shows that the payment wasn't repeated.
    expect(balances(bank)[0]).toBe(before - 1250);
  });
}

test('makes a payment at the second try after a refusal', async ({ page, bank }) => {
  await signInWithContacts(page, bank);
  const [before] = balances(bank);
  await fillPayment(page);
  // With `times: 1` only the first attempt is refused, so the same recap can be confirmed again
  // without entering anything anew.
  bank.switches.fail(SAVE, { raison: 'err_funct_1', action: 'Solde insuffisant.', times: 1 });
  await press(page, 'Continuer');
  await approve(page, bank);
  await closeMessage(page, 'Solde insuffisant.');
  await expect(page.getByRole('button', { name: /^12,5 €/ })).toBeVisible();
  await press(page, 'Continuer');
  await approve(page, bank);
  await expect(shown(page, 'Paiement envoyé')).toBeVisible();
  // Two attempts, one debit: the refused one must not have moved money.
  expect(balances(bank)[0]).toBe(before - 1250);

  // The recap below is empty by now, so it opens the hub.
  await pressBrowserBack(page);
  await expect(hub(page)).toBeVisible();
});

test('no longer offers an account that was taken out of Wero once the bank has refused it', async ({
  page,
  bank,
}) => {
  const [account] = accountsOutsideWero(bank.world.customer(customers.camille)!);
  // Set before the sign-in, so that the application receives this account among those it may
  // offer.
  account.isAddedToWero = true;
  const offered = page.getByRole('button', { name: account.terms.label }).filter({ visible: true });
  await signInWithContacts(page, bank);
  await fillPayment(page);
  await press(page, /^Compte courant/);
  await offered.click();
  await expect(recap(page)).toBeVisible();
  // Changes the bank only. The application still holds the old list, so the refusal is what has to
  // make it drop the account.
  account.isAddedToWero = false;
  await press(page, 'Continuer');
  await closeMessage(page, 'Votre paiement n’est pas possible.');
  // The same locator now finds the account on the recap, where pressing it opens the choice of
  // accounts again.
  await offered.click();
  await expect(title(page, /Depuis\s+quel compte/)).toBeVisible();
  // Waits for another account to appear first; otherwise the count of zero could pass before the
  // list is drawn.
  await expect(button(page, /^Compte courant/).filter({ visible: true })).toBeVisible();
  await expect(offered).toHaveCount(0);
});

test('returns to the payment after the customer has activated Vigilo', async ({ page, bank }) => {
  // Without an activated phone the customer can't approve, so the payment is interrupted by the
  // activation and has to survive it.
  await signInWithContacts(page, bank, { hasPhone: false });
  await fillPayment(page);
  await press(page, 'Continuer');
  await closeMessage(page, 'Vous ne disposez pas de Vigilo.', 'Activer le Vigilo');
  await activatePhone(page, bank);
  await expect(recap(page)).toBeVisible();
  await expect(shown(page, '12,5 €')).toBeVisible();
  await press(page, 'Continuer');
  await approve(page, bank);
  await expect(shown(page, 'Paiement envoyé')).toBeVisible();
});

test('sends a request of money, but not above the ceiling', async ({ page, bank }) => {
  await signInWithContacts(page, bank);
  await press(page, 'Demander');
  await amountField(page).fill('600');
  // A request above the ceiling is stopped by a message after the press, whereas the payment step
  // disables its button.
  await press(page, 'Continuer');
  await closeMessage(page, 'Vous avez dépassé le montant maximum autorisé sur Wero', 'J’ai compris');
  await amountField(page).fill('60');
  await press(page, 'Continuer');
  await press(page, /^Anna.*contact atteignable/);
  await press(page, /Compte courant/);
  await expect(shown(page, "J'envoie une demande d'argent à")).toBeVisible();
  await expect(shown(page, '2 847,36 €')).toBeVisible();

  await press(page, 'Ajouter un message');
  await page.getByRole('textbox', { name: 'Message' }).fill('Merci pour hier');
  await press(page, 'Enregistrer');
  await expect(recap(page)).toBeVisible();
  await expect(shown(page, 'Merci pour hier')).toBeVisible();
  await page.getByRole('button', { name: 'valider la demande' }).dblclick();
  await expect(shown(page, "Demande d'argent envoyée")).toBeVisible();
  // The double press above must create one request only.
  expect(bank.switches.log(CREATE)).toHaveLength(1);

  await press(page, 'Voir la demande');
  await expect(operation(page, /anna.keller@example.net : 60,00/)).toBeVisible();
});

test('shows that a request was sent, even if an earlier page then fails to load', async ({ page, bank }) => {
  await signInWithContacts(page, bank);
  const failCards = await leaveSlowCards(page, bank);
  await tab(page, 'Accueil').click();
  await fillRequest(page);
  await press(page, 'valider la demande');
  await expect(shown(page, "Demande d'argent envoyée")).toBeVisible();
  // The earlier page fails only now, when the success is already on the screen.
  await failCards();
});

test('keeps a request, but doesn’t send it, if the customer gives up the sign-in', async ({ page, bank }) => {
  await signInWithContacts(page, bank);
  await fillRequest(page);
  // The press below then meets an ended session and leads to the sign-in instead of sending the
  // request.
  bank.switches.endSession();
  await press(page, 'valider la demande');
  await expect(numberField(page)).toBeVisible();
  await page.goBack();
  await expect(recap(page)).toBeVisible();
  // Giving up the sign-in is the customer's choice, so no error may be shown.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await press(page, 'valider la demande');
  await finishSignIn(page, bank, customers.camille);
  await expect(shown(page, "Demande d'argent envoyée")).toBeVisible();
  // The first press must not have left a request that is sent as well after the sign-in.
  expect(bank.world.demands).toHaveLength(1);
});

test('names a slow request when it is sent, and keeps the next one', async ({ page, bank }) => {
  await signInWithContacts(page, bank);
  await fillRequest(page);
  const answer = bank.switches.hold(CREATE);
  await press(page, 'valider la demande');
  // Walks back from the recap through the account to the payer while the first request is
  // unanswered, and then picks someone else.
  await page.goBack();
  await expect(title(page, /Vers quel\s+compte/)).toBeVisible();
  await page.goBack();
  await press(page, /^Baptiste.*contact atteignable/);
  await expect(shown(page, 'BAPTISTE LEROUX')).toBeVisible();
  answer();
  // The message has to describe the request that was sent, to Anna, although the recap now shows
  // Baptiste.
  await closeMessage(page, 'Votre demande de 60 € à ANNA K. a été envoyée.', 'J’ai compris');
  await press(page, 'valider la demande');
  await expect(shown(page, "Demande d'argent envoyée")).toBeVisible();
  // The order matters: first Anna by e-mail address, then Baptiste by phone number, each sent
  // once.
  expect(bank.world.demands.map(({ form }) => form.an200_proxyValue)).toEqual([
    'anna.keller@example.net',
    `06${customers.single}`,
  ]);
});

test('shows the next customer nothing that the one before had chosen', async ({ page, bank }) => {
  await signInWithContacts(page, bank);
  await fillPayment(page);
  await press(page, 'Ajouter un message');
  await page.getByRole('textbox', { name: 'Message' }).fill('Secret');
  await press(page, 'Enregistrer');
  // Signs out without reloading the page, so anything the application keeps in memory could reach
  // the next customer.
  await page.getByRole('tab', { name: 'Autres' }).click();
  await press(page, 'Se déconnecter');
  await press(page, 'Accéder à mes comptes');
  await finishSignIn(page, bank, customers.single);
  await expect(currentAccounts(page)).toBeVisible();
  await press(page, 'Envoyer');
  await expect(amountField(page)).toHaveValue('');
  await amountField(page).fill('5');
  await press(page, 'Continuer');
  // For this customer the recap follows the contact directly, without a choice of account.
  await press(page, /^Anna.*contact atteignable/);
  await expect(recap(page)).toBeVisible();
  // This button is offered while there is no message, so it shows that the earlier text is gone.
  await expect(page.getByRole('button', { name: 'Ajouter un message' })).toBeVisible();
});
