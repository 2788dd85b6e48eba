/*
 * Checks the steps that come before the recap: the amount, the account and the other person, and
 * what is remembered between them. A payment can be begun from several places, and each new
 * beginning must start empty, while returning by the tab must find the open payment again. `begin`
 * and `typeAmount` are the usual way in; they are called in this order, since the second expects
 * the amount step to be open. Refusals come from `bank.switches.fail`, either once or for as long
 * as the test runs.
 */
import type { Page } from '@playwright/test';
import { button, customers, expect, signIn, test } from './bank';
import { back, shown, tab } from './screens';
import { approve, fillPayment, openWeroHub, press, recap, signInWithContacts, skipWeroTour } from './wero';

const CHECK = 'vupri-check-encours-wero.json';
const ACCOUNTS = 'getListeComptesDemande-authsec.json';

/**
 * Limited to the visible field, because the steps of an earlier payment can still be open behind
 * the current one.
 */
const amount = (page: Page) => page.getByRole('textbox', { name: 'Montant' }).filter({ visible: true });
/**
 * A plain string also matches part of a heading here; the patterns allow for any white space
 * between the words.
 */
const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).filter({ visible: true });

/** Begins a payment or a request on the home page. */
const begin = async (page: Page, shortcut: 'Envoyer' | 'Demander') => {
  await page.getByRole('tab', { name: 'Accueil' }).click();
  await button(page, shortcut).click();
  await expect(heading(page, 'Quel montant ?')).toBeVisible();
};

/**
 * Doesn't wait for the next step, because the bank may refuse the amount or answer late.
 */
const typeAmount = async (page: Page, text: string) => {
  await amount(page).fill(text);
  await button(page, 'Continuer').click();
};

test('refuses an amount above the ceiling, and one that the bank refuses', async ({ page, bank }) => {
  await signIn(page, bank, customers.camille);
  await begin(page, 'Envoyer');
  // One cent above the ceiling of 500 €, the smallest amount that has to be refused on the spot.
  await amount(page).fill('500,01');
  await expect(page.getByText('Le montant doit être inférieur ou égal à 500 €.')).toBeVisible();
  await expect(button(page, 'Continuer')).toBeDisabled();

  bank.switches.fail(CHECK, {
    raison: 'err_funct_23520',
    action: 'Vous avez atteint votre <b>plafond</b>.',
    times: 1,
  });
  await typeAmount(page, '12,50');
  const dialog = page.getByRole('dialog');
  // The bank's text contains tags, which must not appear as text in the message.
  await expect(dialog).toContainText('Vous avez atteint votre plafond.');
  await dialog.getByRole('button', { name: 'Fermer', exact: true }).click();
  // A refusal keeps the amount, so the customer can press `Continuer` again; the second check
  // succeeds because the failure was set for one call.
  await expect(amount(page)).toHaveValue('12,50');

  await button(page, 'Continuer').click();
  await expect(heading(page, /Depuis\s+quel compte/)).toBeVisible();
  await expect(page.getByText('Comptes paramétrés pour Wero')).toBeVisible();
});

test('ignores the check of an amount that ends after the customer went back', async ({ page, bank }) => {
  await signIn(page, bank, customers.camille);
  await begin(page, 'Envoyer');
  // Keeps the check open until the customer has left the step, so its answer arrives when nobody
  // waits for it.
  const answer = bank.switches.hold(CHECK);
  await typeAmount(page, '20');
  await page.goBack();
  await expect(amount(page)).toHaveCount(0);
  answer();
  // Makes sure that the bank has dealt with the late check before the next payment begins.
  await expect.poll(() => bank.log.read(CHECK).length).toBe(1);
  await begin(page, 'Envoyer');
  await expect(amount(page)).toHaveValue('');
});

test('begins with an empty amount, even if the steps of an earlier payment are open', async ({
  page,
  bank,
}) => {
  await skipWeroTour(page);
  await signIn(page, bank, customers.camille);
  await begin(page, 'Envoyer');
  await typeAmount(page, '12,50');
  await expect(heading(page, /Depuis\s+quel compte/)).toBeVisible();

  // The steps stay open under `Virements`, so the following ways to begin a payment meet a
  // half-finished one.
  await page.getByRole('tab', { name: 'Accueil' }).click();
  await page
    .getByRole('button', { name: /^Compte courant/ })
    .first()
    .click();
  await button(page, "Plus d'actions possibles").click();
  await page.getByRole('dialog').getByText('Virement depuis ce compte').click();
  // A second way in, from the actions of an account instead of the home page.
  await page.getByRole('button', { name: /^Envoyer de l’argent/ }).click();
  await expect(amount(page)).toHaveValue('');

  await typeAmount(page, '20');
  await expect(heading(page, /Depuis\s+quel compte/)).toBeVisible();
  await openWeroHub(page);
  await button(page, 'Envoyer').filter({ visible: true }).click();
  await expect(amount(page)).toHaveValue('');
  // Back from the amount leads to the hub where this payment began, not to the earlier steps with
  // their 20 €.
  await page.goBack();
  await expect(heading(page, 'QR Code Wero')).toBeVisible();
});

test('begins again on the home page, but keeps a payment for those who return by the tab', async ({
  page,
  bank,
}) => {
  await signInWithContacts(page, bank);
  await fillPayment(page);
  await button(page, 'Ajouter un message').click();
  await page.getByRole('textbox', { name: 'Message' }).fill('Merci');
  await button(page, 'Enregistrer').click();
  await tab(page, 'Accueil').click();
  // Returning by the tab isn't a new beginning, so the recap and its message must still be there.
  await tab(page, 'Virements').click();
  await expect(recap(page)).toBeVisible();
  await expect(shown(page, 'Merci')).toBeVisible();

  await begin(page, 'Envoyer');
  await expect(amount(page)).toHaveValue('');
  await typeAmount(page, '20');
  await button(page, /Compte courant/).click();
  await press(page, /^Anna.*contact atteignable/);
  await expect(recap(page)).toBeVisible();
  // `Merci` belonged to the abandoned payment; the offer to add a message shows that it wasn't
  // carried over.
  await expect(button(page, 'Ajouter un message')).toBeVisible();
  await button(page, 'Continuer').click();
  await approve(page, bank);
  await expect(shown(page, 'Paiement envoyé')).toBeVisible();

  await begin(page, 'Envoyer');
  await expect(amount(page)).toHaveValue('');
  // After a finished payment, back must leave the new one for `Virements` and not show the old
  // confirmation again.
  await back(page).click();
  await expect(heading(page, 'Virements')).toBeVisible();
});

test('asks for the payer again after a request by QR code', async ({ page, bank }) => {
  await signIn(page, bank, customers.camille);
  await begin(page, 'Demander');
  await typeAmount(page, '12,50');
  await button(page, /^Créer un QR code/).click();
  // A QR code needs no payer, so the step for the account comes next.
  await expect(heading(page, /Vers quel\s+compte/)).toBeVisible();
  await begin(page, 'Demander');
  await typeAmount(page, '20');
  // The choice of a QR code must not be remembered: a new request asks for the payer again.
  await expect(heading(page, /quel\s+destinataire/)).toBeVisible();
});

test('says why the customer may not ask for money, and checks again at the next visit', async ({
  page,
  bank,
}) => {
  // Refuses one call only, so that the second visit succeeds if the application really asks the
  // bank again.
  bank.switches.fail(ACCOUNTS, {
    raison: 'err_func_011',
    action: 'Votre compte ne permet <b>pas</b> de demander.',
    times: 1,
  });
  await skipWeroTour(page);
  await signIn(page, bank, customers.camille);
  await begin(page, 'Demander');
  await expect(page.getByText('Votre compte ne permet pas de demander.')).toBeVisible();
  await expect(page.getByText('Veuillez vous rapprocher de votre conseiller.')).toBeVisible();
  await button(page, "J'ai compris").click();
  // Closing the explanation leads to the hub, which is why the tour was skipped beforehand.
  await expect(heading(page, 'QR Code Wero')).toBeVisible();
  await button(page, 'Demander').filter({ visible: true }).click();
  await expect(amount(page)).toBeVisible();
});

/** Refusals in the middle of a request: the customer has no Wero account any more, or is blocked. */
const ends = [
  ['opens the settings', { raison: 'err_func_110' }, 'Mes paramètres Wero'],
  ['says why', { raison: 'err_func_010', action: 'Votre compte est bloqué.' }, 'Votre compte est bloqué.'],
] as const;

// These refusals have no `times`, so they go on for the rest of the test. The first has no text of
// its own and leads to the settings; the second shows the bank's explanation.
for (const [what, refusal, text] of ends) {
  test(`${what} if the customer can’t ask for money any more in the middle of a request`, async ({
    page,
    bank,
  }) => {
    await signIn(page, bank, customers.camille);
    await begin(page, 'Demander');
    await typeAmount(page, '12,50');
    await button(page, /^Créer un QR code/).click();
    await button(page, 'Sélectionner un autre compte').click();
    // Set after the request has begun normally, so the refusal is met only on the way back from
    // the bank's page.
    bank.switches.fail(ACCOUNTS, refusal);
    await page.goBack();
    await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
  });
}

test('offers an account that the customer has just added on the bank’s page', async ({ page, bank }) => {
  await signIn(page, bank, customers.camille);
  await begin(page, 'Envoyer');
  await typeAmount(page, '12,50');
  const accounts = page.getByRole('button', { name: /^Compte/ }).filter({ visible: true });
  // The number to start from: adding one account has to turn two into three below.
  await expect(accounts).toHaveCount(2);
  await button(page, 'Sélectionner un autre compte').click();
  const settings = page.frameLocator('iframe');
  await settings.getByRole('button', { name: 'Ajouter un compte' }).click();
  await expect(settings.getByRole('status')).toHaveText('C’est fait. Vous pouvez revenir à l’application.');
  // The account was added inside the bank's frame, so the application has to load its list again
  // after the return.
  await page.goBack();
  await button(page, 'Continuer').click();
  await expect(accounts).toHaveCount(3);
});
