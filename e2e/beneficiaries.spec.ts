/*
 * Checks how a customer lists, searches, changes, deletes and pays beneficiaries. Most journeys
 * sign in, open the list or one beneficiary's details, and then make the sandbox bank fail, lose
 * or hold back the answer of one service. They compare what the customer sees with the bank's log,
 * which tells how often a service was really called. The order matters: a failure or a hold must
 * be set before the press that sends the request, but after earlier calls of the same service that
 * should succeed. Several journeys leave a page while its answer is held, to prove that a late
 * answer doesn't disturb the next page.
 */
import type { Page } from '@playwright/test';
import { beneficiary } from '../sandbox/transfers/Beneficiary';
import {
  button,
  closeMessage,
  customers,
  enterSecretCode,
  expect,
  holdAnswer,
  losses,
  ownPhone,
  signIn,
  test,
  type Bank,
} from './bank';
import { expectNoMessage } from './lateFailure';
import { amountField, back, choose } from './screens';
import {
  chooseKindAndReason,
  deleteBeneficiary,
  openBeneficiaries,
  orderTransfer,
  startTransfer,
  typeAmount,
} from './transfers';

/**
 * The names of services are the keys for the bank's log and for its switches `fail`, `hold` and
 * `loseAnswer`.
 */
const LIST = 'liste-beneficiaires-authsec.json';
const DETAIL = 'detail-beneficiaires-authsec.json';
const EDIT = 'modifier-beneficiaires-authsec.json';
const DELETED = 'Votre bénéficiaire a été supprimé. Le bénéficiaire n’apparaît plus dans la liste.';
const NOT_DELETED = "Votre bénéficiaire n'a pas pu être supprimé en raison d'une erreur technique.";
const DELETE = 'supprimer-beneficiaires-authsec.json';

/**
 * Matches any part of a button's name. 'Voisin' finds every neighbour, while 'Voisin 1 ' with its
 * final space leaves out 'Voisin 10'.
 */
const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(name) });
const search = (page: Page) =>
  page.getByRole('textbox', { name: 'Nom / Raison sociale / N° du compte' }).filter({ visible: true });
const detail = (page: Page, name: string) => page.getByRole('heading', { name: `Compte ${name}` });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const toast = (page: Page, text: string) => page.getByRole('alert', { name: text });

const openList = async (page: Page, bank: Bank, number = customers.camille) => {
  await signIn(page, bank, number);
  await openBeneficiaries(page);
};

const openDetail = async (page: Page, bank: Bank, name: string) => {
  await openList(page, bank);
  await row(page, name).click();
  await expect(detail(page, name)).toBeVisible();
};

/** Changes a field of the beneficiary whose details are open, and confirms it. */
const changeField = async (page: Page, name: string, value: string) => {
  // Ends when the form is confirmed. The change is sent only after the signature, so the caller
  // goes on with `enterSecretCode` or an approval on the phone, and can set a failure in between.
  await button(page, 'Modifier').click();
  await field(page, name).fill(value);
  await button(page, 'Valider').click();
};

test('a long list loads page by page, and can be searched', async ({ page, bank }) => {
  const customer = bank.world.customer(customers.single)!;
  for (let place = 1; place <= 45; place++) {
    // Gives each account an ending of its own, from 10001 for the first neighbour to 10045 for the
    // last.
    const account = `145180002800050000${String(10_000 + place)}`;
    bank.world.beneficiaries.add(customer, beneficiary({ name: `Voisin ${place}`, account }));
  }
  // Only the first request fails, so 'Réessayer' succeeds. This is why page 1 appears twice in the
  // log below.
  bank.switches.fail(LIST, { raison: 'err_tech', times: 1 });
  await openList(page, bank, customers.single);
  await expect(page.getByText("L'accès au service a échoué")).toBeVisible();
  await button(page, 'Réessayer').click();
  await expect(row(page, 'Voisin 1 ')).toBeVisible();

  // The customer hasn't scrolled yet, so the last page isn't loaded.
  expect(bank.log.read(LIST).map(({ parameters }) => parameters.an200_page)).not.toContain('5');
  // One turn of the wheel may not reach the end, because further pages load on the way. The block
  // scrolls again until the last neighbour appears, and the short timeout keeps each try brief.
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 2000);
    await expect(row(page, 'Voisin 45')).toBeVisible({ timeout: 500 });
  }).toPass();
  // The first '1' is the failed request and the second its repetition. Each later page must be
  // asked for once and in order, however often the wheel was turned.
  expect(bank.log.read(LIST).map(({ parameters }) => parameters.an200_page)).toEqual([
    '1',
    '1',
    '2',
    '3',
    '4',
    '5',
  ]);

  // Typed in lower case, to show that the search ignores case.
  await search(page).fill('voisin 33');
  await expect(row(page, 'Voisin')).toHaveCount(1);
  await search(page).fill('personne');
  await expect(page.getByText('Aucun bénéficiaire ne correspond à votre recherche')).toBeVisible();
  await button(page, 'Effacer').click();
  await expect(row(page, 'Voisin 1 ')).toBeVisible();
});

test('says so if the customer has no beneficiary', async ({ page, bank }) => {
  await openList(page, bank, customers.single);
  await expect(page.getByText("Vous n'avez pas encore ajouté de bénéficiaire")).toBeVisible();
  await expect(button(page, 'Ajouter un bénéficiaire')).toBeVisible();
  // An empty list has nothing to search, so the field must be missing and not just empty.
  await expect(search(page)).toHaveCount(0);
});

test('a changed address is signed, and shown in the details', async ({ page, bank }) => {
  await openDetail(page, bank, 'Fleuriste');
  await expect(page.getByText('59800 Lille')).toBeVisible();
  await button(page, 'Modifier').click();
  await field(page, 'Ville').fill('Roubaix');
  // Typed with a curved apostrophe, but expected with a straight one in the details and in the
  // list.
  await field(page, 'Libellé personnalisé').fill('L’atelier');

  // Closing the signature keeps what is typed in the form.
  await button(page, 'Valider').click();
  await button(page, "Fermer l'infobulle").click();
  await expect(field(page, 'Ville')).toHaveValue('Roubaix');
  // Confirming the form alone must not send the change. The request goes out after the signature.
  expect(bank.log.read(EDIT)).toEqual([]);

  // The double press must lead to a single signature and a single request, which the count of the
  // log checks below.
  await button(page, 'Valider').dblclick();
  await enterSecretCode(page, bank);
  await expect(detail(page, "L'atelier")).toBeVisible();
  await expect(page.getByText('59800 Roubaix')).toBeVisible();
  // The street wasn't touched, so changing the city must not drop the rest of the address.
  await expect(page.getByText('12 bis rue des Tanneurs')).toBeVisible();
  expect(bank.log.read(EDIT)).toHaveLength(1);

  await back(page).click();
  await expect(row(page, "L'atelier")).toBeVisible();
});

test('the form shows a change made on the bank’s site when it opens again', async ({ page, bank }) => {
  await openDetail(page, bank, 'Fleuriste');
  await button(page, 'Modifier').click();
  await expect(field(page, 'Ville')).toHaveValue('Lille');
  await back(page).click();
  const { beneficiaries } = bank.world;
  const camille = bank.world.customer(customers.camille)!;
  const florist = beneficiaries.of(camille).find(({ address }) => address.city === 'Lille')!;
  // Changes the bank's data behind the application's back. The form has already been open with
  // 'Lille', so it would show that again if it didn't load the details anew.
  beneficiaries.replace(camille, { ...florist, address: { ...florist.address, city: 'Roubaix' } });
  await button(page, 'Modifier').click();
  await expect(field(page, 'Ville')).toHaveValue('Roubaix');
});

test('a late answer to a change keeps what is typed for another beneficiary', async ({ page, bank }) => {
  await openDetail(page, bank, 'Fleuriste');
  await changeField(page, 'Ville', 'Roubaix');
  // From here on the bank has the request for the florist, but its answer waits until `release` is
  // called.
  const release = await holdAnswer(bank, EDIT, () => enterSecretCode(page, bank));
  await back(page).click();
  await expect(detail(page, 'Fleuriste')).toBeVisible();
  await back(page).click();
  await row(page, 'Garage Tournebride').click();
  await button(page, 'Modifier').click();
  await field(page, 'Libellé personnalisé').fill('Mon garage');
  release();
  // The message about the florist appears over the form of the garage. It may interrupt the
  // customer, but must not replace the text in the form.
  await closeMessage(page, 'a été modifié.', 'J’ai compris');
  await expect(field(page, 'Libellé personnalisé')).toHaveValue('Mon garage');
  await button(page, 'Valider').click();
  await enterSecretCode(page, bank);
  await expect(detail(page, 'Mon garage')).toBeVisible();
});

test('a second change of a beneficiary waits for the first one, and doesn’t undo it', async ({
  page,
  bank,
}) => {
  await openDetail(page, bank, 'Garage Tournebride');
  await changeField(page, 'Libellé personnalisé', 'Garage du pont');
  const release = await holdAnswer(bank, EDIT, () => enterSecretCode(page, bank));
  await back(page).click();
  await button(page, 'Modifier').click();
  await expect(page.getByRole('heading', { name: 'Modifier bénéficiaires' })).toBeVisible();
  // Gives the form time to appear too early. Its heading is already there, but its fields must be
  // missing while the first change has no answer.
  await page.waitForTimeout(300);
  await expect(field(page, 'Ville')).toHaveCount(0);
  release();
  await closeMessage(page, 'a été modifié.', 'J’ai compris');
  // Changes only the city. If the form had been filled before the first answer, it would send the
  // old label back and undo 'Garage du pont'.
  await field(page, 'Ville').fill('Roubaix');
  await button(page, 'Valider').click();
  await enterSecretCode(page, bank);
  await expect(detail(page, 'Garage du pont')).toBeVisible();
  await expect(page.getByText('Roubaix')).toBeVisible();
});

test('a change that is approved on the phone leads back to the details', async ({ page, bank }) => {
  // The phone is set up by a script that runs when a page loads, so this must come before the
  // sign-in opens the application.
  await ownPhone(page, bank, customers.camille);
  bank.switches.signBy('OOB');
  await openDetail(page, bank, 'Fleuriste');
  await changeField(page, 'Ville', 'Roubaix');
  await button(page, "Accepter l'opération").click();
  await enterSecretCode(page, bank);
  await expect(detail(page, 'Fleuriste')).toBeVisible();
  await expect(page.getByText('59800 Roubaix')).toBeVisible();
});

test('a change doesn’t count as saved if the answer lacks its data', async ({ page, bank }) => {
  await openDetail(page, bank, 'Fleuriste');
  await changeField(page, 'Ville', 'Roubaix');
  // The answer says OK but carries no data. The form must stay open with the typed city, so that
  // the customer can try again.
  bank.switches.fail(EDIT, { body: '{"commun":{"statut":"OK"},"donnees":null}', times: 1 });
  await enterSecretCode(page, bank);
  await button(page, 'Fermer').click();
  await expect(field(page, 'Ville')).toHaveValue('Roubaix');
});

test('an approval that the customer has left can’t be given later', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.camille);
  bank.switches.signBy('OOB');
  await openDetail(page, bank, 'Fleuriste');
  await changeField(page, 'Ville', 'Roubaix');
  await expect(button(page, "Accepter l'opération")).toBeVisible();
  await page.goBack();
  await expect(field(page, 'Ville')).toHaveValue('Roubaix');
  // Leaving the approval cancels it with a request of its own. Without waiting for its answer, the
  // next line could ask the phone while the operation is still open.
  await expect.poll(() => bank.log.read('oob_abortsign.json').at(0)?.status).toBe(200);
  // An empty result means that the phone found nothing left to approve.
  expect(bank.switches.answerOnPhone(customers.camille)).toEqual([]);
});

for (const [how, loss] of losses) {
  test(`the details are loaded again if the answer to a change ${how}`, async ({ page, bank }) => {
    await openDetail(page, bank, 'Fleuriste');
    await changeField(page, 'Ville', 'Roubaix');
    // The bank carries out the change and only its answer is lost. The form can't know this and
    // keeps the text, but the way back must show the new city from the bank.
    bank.switches.loseAnswer(EDIT, loss);
    await enterSecretCode(page, bank);
    await button(page, 'Fermer').click();
    await expect(field(page, 'Ville')).toHaveValue('Roubaix');
    await back(page).click();
    await expect(page.getByText('59800 Roubaix')).toBeVisible();
  });
}

test('a beneficiary outside the SEPA zone needs an address', async ({ page, bank }) => {
  await openDetail(page, bank, 'Nour Ben Salah');
  await expect(page.getByText('IBAN ou Numéro de compte')).toBeVisible();
  await button(page, "Envoyer de l'argent").click();
  await expect(page.getByText(/Vous allez être redirigé vers le virement international/)).toBeVisible();
  await button(page, 'Annuler').click();

  await button(page, 'Modifier').click();
  await button(page, 'Valider').click();
  // Counts the messages under the empty fields. Two are missing at first, and filling in the
  // street leaves one, which is enough to keep the button disabled.
  const missing = page.getByText('Ce champ est obligatoire.');
  await expect(missing).toHaveCount(2);
  // The first missing field must be on screen, because the button that was pressed may be far
  // below it.
  await expect(missing.first()).toBeInViewport();
  await field(page, 'Nom de la voie').fill('18 avenue de Carthage');
  await expect(missing).toHaveCount(1);
  await expect(button(page, 'Valider')).toBeDisabled();
  await expect(page.getByText(/veuillez saisir votre code secret/)).toBeHidden();
  // An incomplete form must not even start a signature.
  expect(bank.log.read('sign_info.json')).toEqual([]);
});

test('a beneficiary without a name needs one before a transfer', async ({ page, bank }) => {
  await openDetail(page, bank, 'Ancien bailleur');
  // Without a name no transfer starts. The press brings up a message that leads to the form
  // instead.
  await button(page, "Envoyer de l'argent").click();
  await button(page, 'Modifier Bénéficiaire').click();
  await field(page, 'Nom et Prénom ou raison sociale').fill('Regie Valmont');
  await button(page, 'Valider').click();
  await enterSecretCode(page, bank);
  await expect(page.getByText('Regie Valmont')).toBeVisible();
});

test('a deleted beneficiary disappears from the list', async ({ page, bank }) => {
  await openDetail(page, bank, 'Garage Tournebride');
  await button(page, 'Supprimer').click();
  await expect(page.getByText('La suppression du bénéficiaire est irreversible')).toBeVisible();
  await button(page, 'Annuler').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(bank.log.read(DELETE)).toEqual([]);

  // Refuses the first deletion only, so the second one below goes through.
  bank.switches.fail(DELETE, { raison: 'err_is', times: 1 });
  await deleteBeneficiary(page);
  await expect(toast(page, NOT_DELETED)).toBeVisible();
  await expect(detail(page, 'Garage Tournebride')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await button(page, 'Supprimer').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Supprimer' }).dblclick();
  await expect(toast(page, DELETED)).toBeVisible();
  await expect(row(page, 'Julien')).toBeVisible();
  await expect(row(page, 'Garage Tournebride')).toHaveCount(0);
  // One request was refused and one succeeded. The double press must not have added a third.
  expect(bank.log.read(DELETE)).toHaveLength(2);
  // The details were loaded once, when they were opened. Neither the refusal nor the deletion may
  // load them again, since a deleted beneficiary has no details left.
  expect(bank.log.read(DETAIL)).toHaveLength(1);
});

test('the list shows a deletion without an answer, and one that ends after the customer has left the details', async ({
  page,
  bank,
}) => {
  await openDetail(page, bank, 'Fleuriste');
  // The deletion happens at the bank although no answer arrives. The customer must still get the
  // confirmation, and a list without the florist.
  bank.switches.loseAnswer(DELETE);
  await deleteBeneficiary(page);
  await expect(toast(page, DELETED)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(row(page, 'Odile Kermarec')).toBeVisible();
  await expect(row(page, 'Fleuriste')).toHaveCount(0);

  // Ends the loss of answers, so that the next deletion gets one when it is released.
  bank.switches.repair();
  await row(page, 'Odile Kermarec').click();
  // `holdAnswer` doesn't fit here, because it waits for exactly one request in the log, which
  // already has the florist's deletion.
  const release = bank.switches.hold(DELETE);
  await deleteBeneficiary(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await back(page).click();
  await row(page, 'Julien').click();
  await expect(detail(page, 'Julien')).toBeVisible();
  release();
  // Reads the newest entry, since the first one belongs to the florist.
  await expect.poll(() => bank.log.read(DELETE).at(-1)?.status).toBe(200);
  // The late answer must neither close the details of another beneficiary nor lead back to the
  // list. The confirmation waits until the customer returns there.
  await expect(detail(page, 'Julien')).toBeVisible();
  await back(page).click();
  await expect(toast(page, DELETED)).toBeVisible();
  await expect(row(page, 'Julien')).toBeVisible();
  await expect(row(page, 'Odile Kermarec')).toHaveCount(0);
});

test('the list reports a deletion that the bank refused after the customer had passed the first page', async ({
  page,
  bank,
}) => {
  await openDetail(page, bank, 'Fleuriste');
  bank.switches.fail(DELETE, { raison: 'err_is', times: 1 });
  const release = await holdAnswer(bank, DELETE, () => deleteBeneficiary(page));
  await back(page).click();
  await back(page).click();
  // The label may break between its words, so any white space is accepted.
  await expect(button(page, /^Gestion\s+bénéficiaires$/)).toBeVisible();
  release();
  // A refusal with a `raison` comes with status 200, too. This waits for the answer to be sent,
  // and says nothing about its success.
  await expect.poll(() => bank.log.read(DELETE)[0]?.status).toBe(200);
  // The customer was away when the refusal came, so the list must report it on the next visit.
  await openBeneficiaries(page);
  await expect(toast(page, NOT_DELETED)).toBeVisible();
  await expect(row(page, 'Fleuriste')).toBeVisible();
});

test('shows no failure of a saved change if the details can’t be loaded again', async ({ page, bank }) => {
  await openDetail(page, bank, 'Fleuriste');
  await changeField(page, 'Ville', 'Roubaix');
  // Set after the details have opened, so that it hits their reload after the change and not the
  // first load.
  bank.switches.fail(DETAIL, { status: 503, times: 1 });
  await enterSecretCode(page, bank);
  await expect(page.getByText("L'accès au service a échoué")).toBeVisible();
  // The change itself was saved, so only the page may report a failure. A message would make the
  // customer believe that the change was lost.
  await expectNoMessage(page);
  await button(page, 'Réessayer').click();
  await expect(page.getByText('59800 Roubaix')).toBeVisible();
});

test('confirms a deletion even if the list can’t be loaded', async ({ page, bank }) => {
  await openDetail(page, bank, 'Garage Tournebride');
  // The list comes in two pages.
  await expect.poll(() => bank.log.read(LIST).length).toBe(2);
  // Set only once both pages have arrived. Otherwise the second page could use up the single
  // failure, and the reload after the deletion would succeed.
  bank.switches.fail(LIST, { status: 503, times: 1 });
  await deleteBeneficiary(page);
  await expect(toast(page, DELETED)).toBeVisible();
  await expect(button(page, 'Réessayer').filter({ visible: true })).toBeVisible();
  await expectNoMessage(page);
});

test('a late answer to a deletion keeps the transfer that the customer has started since', async ({
  page,
  bank,
}) => {
  await openDetail(page, bank, 'Garage Tournebride');
  const release = await holdAnswer(bank, DELETE, () => deleteBeneficiary(page));
  await back(page).click();
  await back(page).click();
  await choose(page, 'Virements');
  await choose(page, /Compte courant/);
  await choose(page, /Julien/);
  // Typed before the answer is released. A reset or a jump to the list would lose this amount and
  // the chosen beneficiary.
  await amountField(page).fill('7');
  release();
  await expect.poll(() => bank.log.read(DELETE)[0]?.status).toBe(200);
  // Carries on to the last step, because the transfer could look intact here and still have lost
  // its beneficiary.
  await button(page, 'Valider le montant').click();
  await chooseKindAndReason(page);
  await expect(page.getByText('Julien Moreau').filter({ visible: true })).toBeVisible();
  await expect(button(page, 'Valider le virement')).toBeEnabled();
});

/** Fills in the steps from the amount on, and orders the transfer. */
const order = async (page: Page, bank: Bank, amount: string) => {
  // Proves that a new transfer starts empty. Without this check, typing over the amount of the
  // transfer before would hide that it had been kept.
  await expect(amountField(page)).toHaveValue('');
  await typeAmount(page, amount);
  await chooseKindAndReason(page);
  await orderTransfer(page, bank);
};

test('a second transfer from the list of beneficiaries asks for a new amount', async ({ page, bank }) => {
  await signIn(page, bank);
  await startTransfer(page, /Garage Tournebride/);
  await order(page, bank, '12,50');

  await choose(page, 'Gestion des bénéficiaires');
  await row(page, 'Garage Tournebride').click();
  await button(page, "Envoyer de l'argent").click();
  await choose(page, /Compte courant/);
  await order(page, bank, '7');

  await choose(page, 'Suivi des virements');
  // The second amount was typed as '7' but is listed with two decimals. Both transfers go to the
  // same beneficiary, so the amount tells them apart.
  for (const amount of ['12,50', '7,00']) {
    await expect(
      page
        .getByRole('button', { name: new RegExp(`Garage Tournebride.*${amount}`) })
        .filter({ visible: true }),
    ).toBeVisible();
  }
});

test('a beneficiary who gets a name during a transfer can be paid', async ({ page, bank }) => {
  await signIn(page, bank);
  await startTransfer(page, /Ancien bailleur/);
  await choose(page, 'Modifier Bénéficiaire');
  // The missing name blocks payment from the details as well, until the change below has been
  // signed.
  await expect(button(page, "Envoyer de l'argent")).toBeDisabled();
  await changeField(page, 'Nom et Prénom ou raison sociale', 'Regie Valmont');
  await enterSecretCode(page, bank);
  await expect(page.getByText('Regie Valmont')).toBeVisible();
  await back(page).click();
  // The accounts were loaded again, but the account that pays is still chosen.
  await choose(page, /Ancien bailleur/);
  await expect(amountField(page)).toBeVisible();
});
