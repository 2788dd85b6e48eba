/*
 * Follows the choices that lead to a transfer: who pays, who is paid, how much and of which kind.
 * The tests start from the hub of the transfers tab, from an account's menu or from a call by the
 * bank's page, and check which steps are asked, skipped or refused. The current step is recognised
 * by its heading through whoPays, whoIsPaid and whichKind. Where the bank has to behave
 * differently, its rights, answers or delays are set before the hub is opened.
 */
import type { Page } from '@playwright/test';
import type { TransferAccountsAnswer } from '../src/payments/transfers/services/records';
import { openMenu, signInTo } from './accountDetail';
import { button, closeMessage, customers, expect, ownPhone, signIn, test, type Bank } from './bank';
import { call, openTestPage } from './testPage';

/**
 * The same name selects the request in bank.switches and, between wildcards, in page.route.
 */
const ACCOUNTS = 'vupri-liste-comptes.json';

const openHub = async (page: Page, bank: Bank, number = customers.camille) => {
  await signIn(page, bank, number);
  await page.getByRole('tab', { name: 'Virements' }).click();
  // title is declared further down, which works because openHub runs only when a test calls it,
  // after the whole module has been evaluated.
  await expect(title(page, 'Suivi et Bénéficiaires')).toBeVisible();
};

/**
 * The filter leaves out headings that are in the page but hidden, such as those of a screen that
 * another one covers. tile does the same for buttons.
 */
const title = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).filter({ visible: true });

const tile = (page: Page, name: string | RegExp) => button(page, name).filter({ visible: true });

/**
 * \s+ accepts a line break or a no-break space between the words, where a plain space in the
 * pattern might not match.
 */
const whoPays = (page: Page) => title(page, /Depuis\s+quel compte/);
const whoIsPaid = (page: Page) => title(page, /Vers quel\s+bénéficiaire/);
const whichKind = (page: Page) => title(page, /Quel type\s+de virement/);

const chooseAmount = async (page: Page) => {
  // fill refuses a locator that matches several elements, so this works only on a step with a
  // single visible text field.
  await page.getByRole('textbox').filter({ visible: true }).fill('12,50');
  await button(page, 'Valider le montant').click();
  await expect(whichKind(page)).toBeVisible();
};

test('tells a customer without the right to transfer money that they can’t, and stays on the page', async ({
  page,
  bank,
}) => {
  // The rights are changed before the sign-in, so the session begins with them.
  bank.switches.changeCustomer(customers.camille, { rights: ['GRI'] });
  await openHub(page, bank);
  for (const name of ['Virements', /Virement\s+International/]) {
    await tile(page, name).click();
    await expect(page.getByText("Vous n'avez pas la possibilité d'accéder à cette fonction.")).toBeVisible();
    await button(page, 'Fermer').click();
    await expect(title(page, 'Suivi et Bénéficiaires')).toBeVisible();
  }
  // This tile isn't refused with the same rights: the hub disappears, which shows that the refusal
  // depends on the kind of transfer.
  await tile(page, /Virement\s+PEL/).click();
  await expect(title(page, 'Suivi et Bénéficiaires')).toBeHidden();
});

test('loads the accounts again if they failed and the customer opens the list again', async ({
  page,
  bank,
}) => {
  // Works together with hold below: the first answer is a failure, but it waits for release. The
  // test can thus look at the step while its list is still loading, and again after the error.
  // With times at 1, the second request succeeds.
  bank.switches.fail(ACCOUNTS, { status: 500, times: 1 });
  const release = bank.switches.hold(ACCOUNTS);
  await openHub(page, bank);
  await tile(page, 'Virements').click();
  await expect(whoPays(page)).toBeVisible();
  await expect(tile(page, /Compte joint/)).toBeHidden();
  release();
  await button(page, 'Fermer').click();
  // Closing the error leaves the customer on the same step, without a list; going back and opening
  // the step again is what loads it.
  await expect(whoPays(page)).toBeVisible();

  await page.goBack();
  await tile(page, 'Virements').click();
  await tile(page, /Compte joint/).click();
  await expect(whoIsPaid(page)).toBeVisible();
  // One request failed and one succeeded. A third would mean that the list was loaded once too
  // often.
  expect(bank.switches.log(ACCOUNTS)).toHaveLength(2);
});

test('searches a long list of payees, including the payments by phone number', async ({ page, bank }) => {
  await openHub(page, bank);
  await tile(page, 'Virements').click();
  await tile(page, /Compte joint/).click();
  const search = page.getByRole('textbox', { name: 'Nom / Raison sociale / N° du compte' });
  await search.fill('personne');
  await expect(page.getByText('Aucun bénéficiaire ne correspond à votre recherche')).toBeVisible();
  // Matches no account, so the customer's own accounts have to vanish while the payees by phone
  // number stay.
  await search.fill('instantané');
  await expect(title(page, 'Bénéficiaires Wero')).toBeVisible();
  await expect(tile(page, /Compte courant/)).toBeHidden();
  // Emptying the field brings back the accounts that the search had left out.
  await search.fill('');
  await expect(tile(page, /Compte courant Léo/)).toBeVisible();
  // The account that pays can't be paid.
  await expect(tile(page, /Compte joint/)).toBeHidden();
});

test('searches a long list of accounts to pay from', async ({ page, bank }) => {
  // Doubles the list on its way from the sandbox to the page, so that it is long enough to be
  // searched.
  await page.route(`**/${ACCOUNTS}*`, async (route) => {
    const response = await route.fetch();
    const answer = (await response.json()) as TransferAccountsAnswer;
    const { listeDetailEmetteurs: accounts } = answer.donnees.listeEmetteursBeneficiaires;
    // map finishes its copy before push adds to the array, so the list doubles exactly once. A
    // changed id, such as A2 for A, keeps the copies distinct, while their equal names let one
    // search find both.
    accounts.push(...accounts.map((account) => ({ ...account, id: `${account.id}2` })));
    // Keeps the status and the headers of the real answer, and replaces only its body.
    await route.fulfill({ response, json: answer });
  });
  await openHub(page, bank);
  await tile(page, 'Virements').click();
  const search = page.getByRole('textbox', { name: 'Nom / Raison sociale / N° du compte' });
  await search.fill('epargne');
  await expect(page.getByText('Aucun compte ne correspond à votre recherche')).toBeVisible();
  // Capitals find 'Compte joint', so the search ignores case. The account and its copy make two.
  await search.fill('JOINT');
  await expect(tile(page, /Compte joint/)).toHaveCount(2);
});

test('tells a customer with a single account that they need another one to pay from', async ({
  page,
  bank,
}) => {
  await openHub(page, bank, customers.single);
  await tile(page, 'Virements').click();
  await expect(page.getByText("Vous ne disposez que d'un seul compte bancaire")).toBeVisible();
});

test('leads to an international transfer for a payee outside of the SEPA zone', async ({ page, bank }) => {
  await openHub(page, bank);
  await tile(page, 'Virements').click();
  await tile(page, /Compte joint/).click();
  await tile(page, /Nour Ben Salah/).click();
  await expect(page.getByText('Vous allez être redirigé vers le virement international.')).toBeVisible();
  await button(page, 'Valider').click();
  // This customer hasn't activated a phone, so the way to the international transfer stops at this
  // message. Declining leads back to the choice of the payee.
  await closeMessage(page, 'Activation du Vigilo', 'Annuler');
  await expect(whoIsPaid(page)).toBeVisible();
});

test('asks for the name of a payee who has none', async ({ page, bank }) => {
  await openHub(page, bank);
  await tile(page, 'Virements').click();
  await tile(page, /Compte joint/).click();
  await tile(page, /Ancien bailleur/).click();
  await expect(page.getByText('Veuillez renseigner le nom de votre bénéficiaire')).toBeVisible();
  await button(page, 'Annuler').click();
  await expect(whoIsPaid(page)).toBeVisible();
});

test('offers instant transfers only after the phone is activated', async ({ page, bank }) => {
  await openHub(page, bank);
  await tile(page, 'Virements').click();
  await tile(page, /Compte joint/).click();
  await tile(page, /Julien/).click();
  await chooseAmount(page);
  // The tile stays in the list with its reason in the text, instead of disappearing.
  await expect(tile(page, /^Virement instantané .* vous devez activer votre Vigilo/)).toBeDisabled();
  await tile(page, /^Virement classique/).click();
  await expect(whichKind(page)).toBeHidden();
});

test('offers instant transfers only to banks that accept them', async ({ page, bank }) => {
  // With the phone activated, the payee's bank is the one reason left for which the instant
  // transfer can be disabled.
  await ownPhone(page, bank, customers.camille);
  await openHub(page, bank);
  await tile(page, 'Virements').click();
  await tile(page, /Compte joint/).click();
  await tile(page, /Marta Kowalczyk/).click();
  await chooseAmount(page);
  await expect(tile(page, /La banque de votre bénéficiaire ne permet pas/)).toBeDisabled();

  // Goes back from the kind to the amount, and from there to the payee.
  await page.goBack();
  await page.goBack();
  await tile(page, /Julien/).click();
  // The amount isn't typed again: it outlives the change of payee, so the kinds follow at once.
  await expect(tile(page, /^Virement instantané .* exécuté en quelques secondes/)).toBeEnabled();
});

test('repeats a past transfer without asking for its amount', async ({ page, bank }) => {
  const camille = bank.world.customer(customers.camille)!;
  const [payee] = bank.world.beneficiaries.of(camille);
  await signIn(page, bank);
  await openTestPage(page);
  // The amount is a whole number with its count of decimals: 15050 with 2 decimals is 150,50 €,
  // the text expected at the end.
  await call(page, 'renouvelerVirementPonctuel', {
    idPrestationEmetteur: 'FR7600000000000000000000000',
    idPrestationBeneficiaire: payee.iban,
    montantVirement: { valeurMontant: 15050, codeDecimalisation: 2 },
    motifVirement: 'Loyer',
  });
  // The account that paid is closed by now, so the customer chooses another one.
  await tile(page, /Compte joint/).click();
  // The kind comes directly after the account, since the payee and the amount are known from the
  // call.
  await tile(page, /^Virement classique/).click();
  await expect(page.getByText('150,50 €').filter({ visible: true })).toBeVisible();
  await expect(page.getByText('Loyer').filter({ visible: true })).toBeVisible();
});

test('doesn’t ask for an account or a payee that the customer has chosen elsewhere', async ({
  page,
  bank,
}) => {
  // A locator is looked up anew at each use, so it can be declared before the field exists.
  const howMuch = page.getByRole('textbox').filter({ visible: true });
  await signInTo(page, bank, 'Livret A');
  // This menu entry fixes the payee, so the account that pays is asked for and the amount follows
  // directly.
  await (await openMenu(page)).getByText('Virement vers ce compte').click();
  await expect(whoPays(page)).toBeVisible();
  await tile(page, /Compte joint/).click();
  await expect(button(page, 'Valider le montant')).toBeVisible();

  await page.getByRole('tab', { name: 'Accueil' }).click();
  // Now the account is the one that pays. The step for the payee opens instead, and must not offer
  // the same account.
  await (await openMenu(page)).getByText('Virement depuis ce compte').click();
  await expect(whoIsPaid(page)).toBeVisible();
  await expect(tile(page, /Livret A/)).toBeHidden();
  await tile(page, /Compte joint/).click();
  await expect(howMuch).toHaveValue('');

  await button(page, 'Retour aux types de virements').filter({ visible: true }).click();
  await tile(page, /^Gestion\s+bénéficiaires$/).click();
  await tile(page, /Garage Tournebride/).click();
  // The payee is chosen from the list of beneficiaries this time, so the account that pays is
  // again the one open question before the amount.
  await tile(page, "Envoyer de l'argent").click();
  await tile(page, /Livret A/).click();
  await chooseAmount(page);
});
