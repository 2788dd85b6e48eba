/*
 * Checks the list of transfer orders and the page of a single order: how they load, and how an
 * order is renewed or cancelled with the secret code. The tests compare the screen with the
 * sandbox's own record of the order, read through find and statusOf, and with the log of requests.
 * Several change that record behind the application's back, so the status on screen tells whether
 * the application has asked the bank again. Others hold, lose or refuse an answer, or end the
 * session, at one of the two requests of a cancellation.
 */
import type { Page } from '@playwright/test';
import { addMonths, toFrenchDay } from '../sandbox/world/days';
import {
  button,
  customers,
  enterSecretCode,
  expect,
  finishSignIn,
  giveUpSignIn,
  holdAnswer,
  losses,
  signIn,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { back, follow, leaveForCards, payloadLink, shown, tab } from './screens';
import { openOrders } from './transfers';

const ORDERS = 'vupri-liste-ordres.json';
/**
 * A cancellation takes two requests. This check comes before the secret code is asked for, and the
 * one below is sent once the code has been validated.
 */
const CHECK = 'vupri-annulation-check.json';
const CANCELLATION = 'vupri-annulation-validate.json';

const order = (page: Page, name: RegExp) => page.getByRole('button', { name }).filter({ visible: true });
const codePanel = (page: Page) => shown(page, /veuillez saisir votre code secret/);
const CANCEL = 'Annuler avec mon code secret';

const signInToOrders = async (page: Page, bank: Bank, number?: string) => {
  await signIn(page, bank, number);
  await openOrders(page);
};

/**
 * The pattern is matched against the whole name of the button, so it can combine the reason with a
 * status or a day.
 */
const signInToOrder = async (page: Page, bank: Bank, name: RegExp) => {
  await signInToOrders(page, bank);
  await order(page, name).click();
};

/** Cancels the open order, and signs this. */
const cancelOrder = async (page: Page, bank: Bank) => {
  await button(page, CANCEL).click();
  await enterSecretCode(page, bank);
};

/**
 * Finds the first order with this reason. The tests also write to the result to play the bank's
 * part, so they need the record itself and not a copy of it.
 */
const find = ({ world }: Bank, reason: string) =>
  world.transfers.of(world.customer(customers.camille)!).find((known) => known.reason === reason)!;
/**
 * Looks the order up again at each call, so it gives the status of that moment.
 */
const statusOf = (bank: Bank, reason: string) => find(bank, reason).status;

test('lists coming orders above past ones, and says if a part of the list is missing', async ({
  page,
  bank,
}) => {
  bank.switches.loseOrders();
  await signInToOrders(page, bank);
  await expect(shown(page, 'Problème de chargement')).toBeVisible();
  // The missing part is that of the permanent transfers: the page has to say so instead of passing
  // the rest off as the full list.
  await expect(order(page, /Virement permanent/)).toHaveCount(0);
  await button(page, 'Recharger la page').click();
  await expect(order(page, /Loyer.*Virement permanent/).first()).toBeVisible();
  await expect(shown(page, 'Problème de chargement')).toHaveCount(0);

  const titles = page.getByRole('heading', { name: /^Les virements/ });
  // An array checks the number and the order of the headings as well as their texts.
  await expect(titles).toHaveText(['Les virements à venir', 'Les virements passés']);
  expect(bank.switches.log(ORDERS)).toHaveLength(2);
});

test('loads the list again after a failure, and says if there are no orders', async ({ page, bank }) => {
  // The failure happens once, so the retry reaches the real list, which is empty for this
  // customer.
  bank.switches.fail(ORDERS, { raison: 'err_tech', times: 1 });
  await signInToOrders(page, bank, customers.single);
  await button(page, 'Réessayer').click();
  await expect(shown(page, "Vous n'avez pas effectué de virement ces 45 derniers jours.")).toBeVisible();
});

test('a transfer that isn’t carried out yet is cancelled with the secret code', async ({ page, bank }) => {
  await signInToOrder(page, bank, /Anniversaire/);
  await expect(shown(page, 'En cours de traitement')).toBeVisible();
  // Anchored at both ends, the pattern accepts only a text that is exactly the day, not a sentence
  // that contains it.
  await expect(shown(page, new RegExp(`^${toFrenchDay(find(bank, 'Anniversaire').day)}$`))).toBeVisible();
  await expect(shown(page, /^jusqu'au .* à 23h59$/)).toBeVisible();
  // The bank's text contains bold tags, and the page has to show it without them. The check fails
  // once, so the next attempt gets through.
  bank.switches.fail(CHECK, { raison: 'err_funct_1', action: 'Le service est <b>fermé</b>.', times: 1 });
  await button(page, CANCEL).click();
  await expect(shown(page, 'Le service est fermé.')).toBeVisible();
  await button(page, 'Retour').click();

  // A double tap must lead to a single cancellation, which the log of the bank confirms below.
  await button(page, CANCEL).dblclick();
  await enterSecretCode(page, bank);
  await expect(shown(page, 'a bien été annulé !')).toBeVisible();
  expect(statusOf(bank, 'Anniversaire')).toBe('ANNULE');
  expect(bank.switches.log(CANCELLATION)).toHaveLength(1);
  // The cross leads back to the order, which must show its new status and no longer offer the
  // cancellation.
  await button(page, 'Retour aux types de virements').click();
  await expect(shown(page, 'Annulé')).toBeVisible();
  await expect(button(page, CANCEL)).toHaveCount(0);
  await back(page).click();
  await expect(order(page, /Anniversaire.*Annulé/)).toBeVisible();
});

test('shows the day of a payment of a permanent transfer, not that of the next one', async ({
  page,
  bank,
}) => {
  await signInToOrders(page, bank);
  // The payment of a month ago: if today is 15 March, the order of 15 February is opened, and that
  // day has to appear on its page.
  const day = toFrenchDay(addMonths(bank.world.today, -1));
  await order(page, new RegExp(`Loyer.*${day}`)).click();
  await expect(shown(page, 'Éxécuté le')).toBeVisible();
  await expect(shown(page, new RegExp(`^${day}$`))).toBeVisible();
});

test('cancels an order even if its details lack the reference', async ({ page, bank }) => {
  // Takes one field out of the answer with the details, named by its path. The cancellation has to
  // succeed without it.
  bank.switches.leaveOut('vupri-detail-ordre.json', 'donnees.refSI');
  await signInToOrder(page, bank, /Anniversaire/);
  await cancelOrder(page, bank);
  await expect(shown(page, 'a bien été annulé !')).toBeVisible();
  expect(statusOf(bank, 'Anniversaire')).toBe('ANNULE');
});

test('the list stays as it was on the way back from an order, and loads again after a push or another tab', async ({
  page,
  bank,
}) => {
  await signInToOrder(page, bank, /Anniversaire/);
  await expect(button(page, CANCEL)).toBeVisible();
  bank.switches.changeOrder(customers.camille, 'Anniversaire', { status: 'REFUSE' });
  await back(page).click();
  // The bank already says refused, so the old status proves that the list was kept. The single
  // request in the log confirms it.
  await expect(order(page, /Anniversaire.*En cours/)).toBeVisible();
  expect(bank.switches.log(ORDERS)).toHaveLength(1);
  // Unlike the way back, this link has to load the list again, and so shows the refusal.
  await follow(page, payloadLink({ DEB_idview: 'SVO' }));
  await expect(order(page, /Anniversaire.*Refusé/)).toBeVisible();

  bank.switches.changeOrder(customers.camille, 'Anniversaire', { status: 'TRAITE' });
  // A second change at the bank makes the next reload visible, which is due to the change of tab
  // alone.
  await leaveForCards(page);
  await tab(page, 'Virements').click();
  await expect(order(page, /Anniversaire.*Traité/)).toBeVisible();
});

test('the cross after a cancellation opens the page for one-off transfers, even if the order is still loading', async ({
  page,
  bank,
}) => {
  await signInToOrder(page, bank, /Anniversaire/);
  await cancelOrder(page, bank);
  await expect(shown(page, 'a bien été annulé !')).toBeVisible();
  await leaveForCards(page);
  // The details are held before the return to the tab, so the order is still loading when the
  // cross is pressed.
  const release = bank.switches.hold('vupri-detail-ordre.json');
  await tab(page, 'Virements').click();
  await button(page, 'Retour aux types de virements').click();
  release();
  await expect(shown(page, 'Anniversaire')).toBeVisible();
  // This line belongs to a permanent transfer, and must not appear for a one-off one while the
  // kind of the order isn't loaded yet.
  await expect(shown(page, 'Finira le :')).toHaveCount(0);
});

test('a renewed transfer has the amount, the texts and the beneficiary of the former one', async ({
  page,
  bank,
}) => {
  await signInToOrder(page, bank, /Anniversaire/);
  await button(page, 'Renouveler le virement').click();
  // order finds any visible button by its name, so it also serves for the tile with the kind of
  // transfer. Neither payee nor amount is asked for before it.
  await order(page, /^Virement classique/).click();
  await expect(shown(page, /^récapitulatif$/i).first()).toBeVisible();
  for (const text of ['150,50 €', 'Anniversaire', 'CADEAU-12', 'Julien Moreau']) {
    await expect(shown(page, text)).toBeVisible();
  }
});

// Makes one test for each way to lose an answer: the first value completes the title, the second
// tells the sandbox what to do.
for (const [how, loss] of losses) {
  test(`the order is loaded again if the answer to its cancellation ${how}`, async ({ page, bank }) => {
    await signInToOrder(page, bank, /Anniversaire/);
    bank.switches.loseAnswer(CANCELLATION, loss);
    await cancelOrder(page, bank);
    await button(page, 'Retour').click();
    // The bank has cancelled the order although its answer got lost. The page can know this only
    // by loading the order again.
    await expect(shown(page, 'Annulé')).toBeVisible();
    await expect(button(page, CANCEL)).toHaveCount(0);
  });
}

test('loads the order again after a refused cancellation', async ({ page, bank }) => {
  await signInToOrder(page, bank, /Anniversaire/);
  await button(page, CANCEL).click();
  // typeSecretCode leaves the validation to the test. That gap is needed to change the order after
  // the code is typed and before the cancellation is sent.
  await typeSecretCode(page, bank);
  // The bank has carried the order out meanwhile.
  find(bank, 'Anniversaire').status = 'TRAITE';
  await button(page, 'Valider le code secret').click();
  await button(page, 'Retour').click();
  await expect(shown(page, 'Traité')).toBeVisible();
  await expect(button(page, CANCEL)).toHaveCount(0);
});

test('says if an order was carried out before the customer cancels it', async ({ page, bank }) => {
  await signInToOrder(page, bank, /Anniversaire/);
  await expect(button(page, CANCEL)).toBeVisible();
  // The change comes before the first tap, so the check already finds it and no code is asked for.
  find(bank, 'Anniversaire').status = 'TRAITE';
  await button(page, CANCEL).click();
  await expect(shown(page, 'Ce virement ne peut plus être annulé.')).toBeVisible();
  await button(page, 'Retour').click();
  await expect(shown(page, 'Traité')).toBeVisible();
  await expect(button(page, CANCEL)).toHaveCount(0);
});

test('cancels nothing if the customer gives up a sign-in', async ({ page, bank }) => {
  await signInToOrder(page, bank, /Anniversaire/);
  await expect(button(page, CANCEL)).toBeVisible();
  // The session ends before the check, so the tap asks for a sign-in. Giving it up leaves the
  // order as it was, and a second tap with a finished sign-in goes on to the code.
  bank.switches.endSession();
  await button(page, CANCEL).click();
  await giveUpSignIn(page);
  await button(page, CANCEL).click();
  await finishSignIn(page, bank, customers.camille);
  await typeSecretCode(page, bank);
  // Ends the session once more, now between the code and the cancellation. The sandbox must still
  // have the order in progress at the end.
  bank.switches.endSession();
  await button(page, 'Valider le code secret').click();
  await giveUpSignIn(page);
  await expect(button(page, CANCEL)).toBeVisible();
  expect(statusOf(bank, 'Anniversaire')).toBe('EN_COURS');
});

test('asks for no signature if the customer leaves the order while its cancellation is checked', async ({
  page,
  bank,
}) => {
  await signInToOrder(page, bank, /Anniversaire/);
  // Keeps the answer to the check back while the customer moves on to another order.
  const release = await holdAnswer(bank, CHECK, () => button(page, CANCEL).click());
  await back(page).click();
  await order(page, /Facture 2217/).click();
  await expect(shown(page, 'Facture 2217')).toBeVisible();
  release();
  // The absence of the panel would be true at once, so the page first gets time to react to the
  // late answer.
  await page.waitForTimeout(500);
  await expect(codePanel(page)).toHaveCount(0);
  // Checks both orders, because the late answer could also have been applied to the one that is
  // open now.
  expect([statusOf(bank, 'Anniversaire'), statusOf(bank, 'Facture 2217')]).toEqual(['EN_COURS', 'EN_COURS']);
});

test('names the order that couldn’t be cancelled if the customer has left its page', async ({
  page,
  bank,
}) => {
  await signInToOrder(page, bank, /Anniversaire/);
  await button(page, CANCEL).click();
  await typeSecretCode(page, bank);
  // The bank has carried the order out meanwhile.
  find(bank, 'Anniversaire').status = 'TRAITE';
  const release = await holdAnswer(bank, CANCELLATION, () => button(page, 'Valider le code secret').click());
  await back(page).click();
  release();
  await expect(shown(page, 'Ce virement ne peut plus être annulé.')).toBeVisible();
  // The customer no longer sees the order, so the message has to name it by amount and payee.
  await expect(shown(page, "Votre virement de 150,50 € à Julien n'a pas été annulé.")).toBeVisible();
});

test('an order shows the result of the VOP, and leads to the beneficiaries', async ({ page, bank }) => {
  await signInToOrder(page, bank, /Facture 2217/);
  await expect(shown(page, /correspond partiellement/)).toBeVisible();
  await button(page, 'En savoir plus').click();
  await button(page, 'Liste des bénéficiaires').click();
  await expect(page.getByRole('heading', { name: 'Mes bénéficiaires' }).first()).toBeVisible();
});
