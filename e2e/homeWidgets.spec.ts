/*
 * Checks each widget of the home page against a simulated bank: what it shows, which requests it
 * causes and where its buttons lead. Remote flags, failures, held answers and changed customers
 * are mostly set through `bank.switches` before the sign-in that should meet them. `bank.log` then
 * tells which requests were sent, so a test can also prove that none was. Several tests sign in a
 * second time to compare two customers, or one customer before and after a change.
 */
import type { Page } from '@playwright/test';
import { PriReviveZoneName } from '../src/web/adverts/zones';
import {
  button,
  closeMessage,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  openSignIn,
  signIn,
  test,
  type Bank,
} from './bank';
import { giveCamera, holdBefore } from './camera';
import { back, heading } from './screens';
import { codeOf } from './wero';

const FAILURE = "L'accès au service a échoué";
const PARTNER = 'api/ZQcashback/';
const CARBON = 'get-carbone-informations-authsec.json';
const ACTIVATION = 'update-campagne-carbo-authsec.json';

/**
 * The exact name at level 2 keeps the titles of widgets apart from longer headings that contain
 * the same word.
 */
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true, level: 2 });
const titles = (page: Page) =>
  page
    .getByRole('heading', { level: 2 })
    .filter({ visible: true })
    .evaluateAll((headings) => headings.map((heading) => heading.getAttribute('aria-label')));
/**
 * Matches a part of the address of the frame, so neither its host nor its parameters matter.
 */
const shownPage = (page: Page, address: string) => page.locator(`iframe[src*="${address}"]`);
const openedLinks = (page: Page) => page.evaluate(() => globalThis.__platform!.openedLinks);

/**
 * All the divs around the title match the first filter. Those that also hold a menu button remain,
 * and the last of them is the innermost, which is the widget itself and not a container of
 * several.
 */
const menuOf = (page: Page, name: string) => {
  const menuButton = button(page, 'ouvrir le menu de gestion des widgets');
  return page
    .locator('div')
    .filter({ has: title(page, name) })
    .filter({ has: menuButton })
    .last();
};
const openMenu = (page: Page, name: string) =>
  menuOf(page, name).getByRole('button', { name: 'ouvrir le menu de gestion des widgets' }).click();

/**
 * Changes the customer through the buttons alone, without loading the page again. Whatever the
 * running application still keeps in memory could therefore reach the next customer, which the
 * test about late data relies on.
 */
const changeCustomer = async (page: Page, bank: Bank, number: string) => {
  await button(page, 'Se déconnecter').click();
  await button(page, 'Accéder à mes comptes').click();
  await finishSignIn(page, bank, number);
  await expect(currentAccounts(page)).toBeVisible();
};

test('shows first what the customer holds, then what every customer has', async ({ page, bank }) => {
  bank.switches.changeCustomer(customers.unlucky, { accountListFailures: 0 });
  await signIn(page, bank, customers.unlucky);
  // Compares the whole list in its order, so an additional widget fails the test as much as a
  // missing one. The accounts and savings are what the customer holds, and the rest follows.
  await expect
    .poll(() => titles(page))
    .toEqual(['Mes comptes courants', 'Épargner', 'Cashback', 'Wero', 'Mon empreinte Carbone']);
});

test('links to the cashback offers until the kitty can be paid out', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  await expect(page.getByText('Cagnotte déblocable dès 20€.')).toBeVisible();
  await expect(page.getByText('12,50€', { exact: true })).toBeVisible();
  // The kitty holds 12,50€ and opens at 20€, which leaves 7.5. The name of the bar writes this
  // amount with a point, while the texts use a comma.
  await expect(
    page.getByRole('progressbar', {
      name: 'Plus que 7.5 € pour pouvoir encaisser votre cagnotte cashback.',
    }),
  ).toBeVisible();
  // Starts to listen before the press, because the popup could open before a later call begins to
  // wait for it.
  const offers = page.waitForEvent('popup');
  await button(page, 'Voir les offres Cashback').dblclick();
  await expect((await offers).getByText('Votre cagnotte : 12,50 €')).toBeVisible();
  // The double press must open the offers once.
  expect(await openedLinks(page)).toHaveLength(1);

  await changeCustomer(page, bank, customers.camille);
  await expect(page.getByText('Votre cagnotte est débloquée.')).toBeVisible();
  await expect(page.getByText('Remboursements en attente de validation : 5,00€.')).toBeVisible();
  await button(page, 'Encaisser ma cagnotte').click();
  // Polls, because the press returns before the link is necessarily recorded.
  await expect.poll(() => openedLinks(page)).toContainEqual(expect.stringContaining('WF_MyCBAccount'));
});

test('shows the failure of a partner only in its own widget, until the retry', async ({ page, bank }) => {
  // Only the first request fails, so the press on "Réessayer" gets an answer.
  bank.switches.fail(PARTNER, { times: 1 });
  await signIn(page, bank, customers.single);
  // Exactly one message, with the title of the widget still there and no dialog, means that the
  // failure stays inside the widget.
  await expect(page.getByText(FAILURE)).toHaveCount(1);
  await expect(title(page, 'Cashback')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'Réessayer').click();
  await expect(page.getByText('12,50€', { exact: true })).toBeVisible();
  await expect(page.getByText(FAILURE)).toHaveCount(0);
});

test('hides the cashback while the accounts are missing, and shows it together with them', async ({
  page,
  bank,
}) => {
  bank.switches.fail('liste-prestations-authsec.json', { times: 1 });
  await openSignIn(page);
  await finishSignIn(page, bank, customers.single);
  await closeMessage(page, 'Service momentanément indisponible');
  // Waits for a widget that doesn't depend on the accounts. Once it is there, the page is drawn,
  // and the missing cashback says something.
  await expect(title(page, 'Wero')).toBeVisible();
  await expect(title(page, 'Cashback')).toHaveCount(0);
  // Takes the first button, since more than one part of the page may offer a retry. Loading the
  // accounts must bring the cashback along without a press of its own.
  await button(page, 'Réessayer').first().click();
  await expect(page.getByText('12,50€', { exact: true })).toBeVisible();
});

test('asks for the carbon footprint only once the accounts are there, and hides it until then', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('widget_carbo_enabled', true);
  bank.switches.fail('liste-prestations-authsec.json', { times: 1 });
  await openSignIn(page);
  await finishSignIn(page, bank, customers.single);
  await closeMessage(page, 'Service momentanément indisponible');
  await expect(title(page, 'Wero')).toBeVisible();
  await expect(title(page, 'Mon empreinte Carbone')).toHaveCount(0);
  // The request itself must wait for the accounts, not just the display. An empty log proves this,
  // where a missing title alone would not.
  expect(bank.log.read(CARBON)).toEqual([]);
  await button(page, 'Réessayer').first().click();
  await expect(page.getByText('Activez Carbo pour connaître votre impact carbone !')).toBeVisible();
});

test("shows no cashback to a customer who isn't offered it, and doesn't ask the partner about them", async ({
  page,
  bank,
}) => {
  // A customer without a kitty stands for one who isn't offered the cashback.
  bank.switches.changeCustomer(customers.single, { kitty: null });
  await signIn(page, bank, customers.single);
  await expect(title(page, 'Wero')).toBeVisible();
  await expect(title(page, 'Cashback')).toHaveCount(0);
  // The partner must not even learn of such a customer, so hiding the widget after a request would
  // not be enough.
  expect(bank.log.read(PARTNER)).toEqual([]);
});

test('activates the carbon service once, and shows its score when the customer returns', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('widget_carbo_enabled', true);
  // The first activation is refused with a reason, which the customer must see word for word. The
  // button stays usable for a second attempt.
  bank.switches.fail(ACTIVATION, { raison: 'Le service est fermé pour la nuit.', times: 1 });
  await signIn(page, bank, customers.single);
  await expect(page.getByText('Activez Carbo pour connaître votre impact carbone !')).toBeVisible();
  await button(page, 'Accéder à Carbo').click();
  await expect(page.getByText('Le service est fermé pour la nuit.')).toBeVisible();

  // Holding the answer keeps the second activation pending during the double press, so the test
  // can see that the button disappears before the answer arrives.
  const answer = bank.switches.hold(ACTIVATION);
  await button(page, 'Accéder à Carbo').dblclick();
  await expect(button(page, 'Accéder à Carbo')).toHaveCount(0);
  answer();
  await expect(shownPage(page, '/partenaires/carbo')).toBeVisible();
  // One request was refused and one was held. A double press that counted twice would make it 3.
  expect(bank.log.read(ACTIVATION)).toHaveLength(2);
  await back(page).click();
  // Coming back is enough to replace the invitation by the score, without a new sign-in.
  await expect(page.getByText('sur les 30 derniers jours')).toBeVisible();
  await expect(page.getByRole('img', { name: '0,19 t CO2 équivalent' })).toBeVisible();
});

test('shows the carbon service as active if only the answer to its activation got lost', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('widget_carbo_enabled', true);
  // The bank activates the service, but the application doesn't hear of it and shows an error.
  // After the dialog is closed, the widget must show the state at the bank and not the one before
  // the press.
  bank.switches.loseAnswer(ACTIVATION);
  await signIn(page, bank, customers.single);
  await button(page, 'Accéder à Carbo').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Fermer', exact: true }).click();
  await expect(page.getByText('sur les 30 derniers jours')).toBeVisible();
});

test('requests no carbon data while the service is switched off, and opens the page about it', async ({
  page,
  bank,
}) => {
  // No flag is set here, unlike in the tests above. The same button then leads straight to the
  // page, and the log must show no request for carbon data.
  await signIn(page, bank, customers.single);
  await button(page, 'Accéder à Carbo').click();
  await expect(shownPage(page, '/partenaires/carbo')).toBeVisible();
  expect(bank.log.read(CARBON)).toEqual([]);
});

test('opens the page about the carbon service from its action tile', async ({ page, bank }) => {
  bank.switches.setRemoteFlag('widget_carbo_action_tile_enabled', true);
  await signIn(page, bank, customers.single);
  await button(page, 'Mon empreinte Carbone Connaître sa consommation').click();
  await expect(shownPage(page, '/partenaires/carbo')).toBeVisible();
});

test('shows the title for the referral only above an advert, which opens its page', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.single);
  // The cashback serves as a sign that the widgets are drawn, before the absence of the referral
  // is checked.
  await expect(title(page, 'Cashback')).toBeVisible();
  await expect(title(page, 'Parrainer')).toHaveCount(0);

  // The advert is added between the two sign-ins of the same customer, so it is the only thing
  // that differs.
  bank.switches.advertise(PriReviveZoneName.PRI_WIDGET_PARRAINAGE, 'image-liee');
  await changeCustomer(page, bank, customers.single);
  await expect(title(page, 'Parrainer')).toBeVisible();
  await button(page, 'Publicité').click();
  await expect(shownPage(page, 'parrainage.html')).toBeVisible();
});

test('shows the Pelagio contract of a private-bank customer, and opens its page', async ({ page, bank }) => {
  await signIn(page, bank, customers.private);
  await expect(title(page, 'Investir')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Investir' })).toBeVisible();
  await expect(title(page, 'Pelagio')).toBeVisible();
  // The contract is also listed under "Investir", so the second button is the one under "Pelagio".
  await button(page, /^.*Vistela Patrimoine.*N° .* 3891$/)
    .nth(1)
    .click();
  await expect(shownPage(page, '/icd/plg/contrat.html')).toBeVisible();
});

test('shows the pension service only to its customers, once the remote configuration allows it', async ({
  page,
  bank,
}) => {
  const tile = page.getByText("comprendre et d'estimer le montant de votre future pension");
  await signIn(page, bank, customers.saver);
  // Shows that the savings are there, so that the missing tile isn't just a page that is still
  // loading.
  await expect(title(page, 'Épargner')).toBeVisible();
  await expect(tile).toHaveCount(0);

  bank.switches.setRemoteFlag('my_velbrio_enabled', true);
  // Starts the application over after the flag has changed, so nothing from the first sign-in is
  // left in its memory.
  await page.reload();
  await signIn(page, bank, customers.saver);
  await expect(tile).toBeVisible();
  await button(page, 'Accéder').click();
  await expect(page.getByRole('heading', { name: 'Mon Velbrio' }).first()).toBeVisible();

  await page.goto('/');
  await signIn(page, bank, customers.single);
  await expect(title(page, 'Épargner')).toBeVisible();
  // The flag is still on, so this absence is due to the customer. Together with the first part, it
  // shows that the tile needs both the flag and a customer of the service.
  await expect(tile).toHaveCount(0);
});

test('shows the Wero shortcuts to customers who have activated it, and an offer to all others', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.camille);
  await expect(button(page, 'Demander')).toBeVisible();
  await expect(button(page, 'QR code')).toBeVisible();
  await openMenu(page, 'Wero');
  await expect(button(page, 'Paramétrer Wero')).toBeVisible();
  await button(page, 'Fermer le menu').click();
  await button(page, 'Envoyer').click();
  await expect(page.getByRole('tab', { name: 'Virements' })).toHaveAttribute('aria-selected', 'true');

  await page.getByRole('tab', { name: 'Accueil' }).click();
  await changeCustomer(page, bank, customers.single);
  await expect(button(page, 'Demander')).toHaveCount(0);
  await openMenu(page, 'Wero');
  // Proves that the menu is open. Only then does the absence of "Paramétrer Wero" mean that the
  // entry isn't offered.
  await expect(button(page, 'Masquer ce widget')).toBeVisible();
  await expect(button(page, 'Paramétrer Wero')).toHaveCount(0);
  await button(page, 'Fermer le menu').click();
  await button(page, 'Découvrir le service').click();
  await expect(page.getByRole('tab', { name: 'Virements' })).toHaveAttribute('aria-selected', 'true');
  // The enrolment is a page of its own inside a frame, so its buttons must be looked up there.
  const enrolment = page.frameLocator('iframe');
  await enrolment.getByRole('button', { name: 'Activer Wero' }).click();
  // Waits for the end of the enrolment, because leaving earlier could interrupt it.
  await expect(enrolment.getByText('C’est fait.')).toBeVisible();

  await page.getByRole('tab', { name: 'Accueil' }).click();
  // The shortcuts must appear on the return to the home page, although the customer hasn't signed
  // in again.
  await expect(button(page, 'Demander').filter({ visible: true })).toBeVisible();
  await openMenu(page, 'Wero');
  await expect(button(page, 'Paramétrer Wero')).toBeVisible();
});

test('opens the steps of Wero from its shortcuts, above the page of the transfers', async ({
  page,
  bank,
}) => {
  const ACCOUNTS = 'vupri-liste-comptes-wero.json';
  // Looks at visible fields only, so that a step kept hidden under another tab doesn't make the
  // locator ambiguous.
  const amount = page.getByRole('textbox', { name: 'Montant' }).filter({ visible: true });
  const transfers = page.getByRole('heading', { name: 'Virements', exact: true }).filter({ visible: true });
  const goHome = () => page.getByRole('tab', { name: 'Accueil' }).click();
  await giveCamera(page);
  await signIn(page, bank, customers.camille);
  await page.getByText('Envoyer', { exact: true }).click();
  await expect(amount).toBeVisible();
  await back(page).click();
  // Going back from the first step must land on the page of the transfers, not on the home page
  // where the shortcut was pressed.
  await expect(transfers).toBeVisible();
  expect(bank.log.read(ACCOUNTS)).toHaveLength(1);

  // This page can change the account that pays, so the accounts must load again.
  await goHome();
  await openMenu(page, 'Wero');
  await button(page, 'Paramétrer Wero').click();
  await expect(page.getByRole('heading', { name: 'Mes paramètres Wero' }).first()).toBeVisible();
  await back(page).click();
  await goHome();
  await button(page, 'Envoyer').click();
  await expect(amount).toBeVisible();
  // One load for the first payment and one after the visit to the settings. A count of 1 would
  // mean that the old accounts were used again.
  expect(bank.log.read(ACCOUNTS)).toHaveLength(2);

  await goHome();
  await button(page, 'QR code').click();
  await expect(page.getByText('Pointez l’objectif de votre téléphone')).toBeVisible();
  // Shows the code of another customer to the camera, as one would do to get paid.
  await holdBefore(page, codeOf(bank, customers.single));
  await expect(
    page.getByRole('heading', { name: 'résultat du scan' }).filter({ visible: true }),
  ).toBeVisible();
  await back(page).click();
  await expect(amount).toBeVisible();
});

test('shows accounts without waiting for the widgets below, and never shows late data to the next customer', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('widget_carbo_enabled', true);
  const answerKitty = bank.switches.hold(PARTNER);
  const answerCarbon = bank.switches.hold(CARBON);
  await signIn(page, bank, customers.camille);
  // Both requests of the first customer must be on their way before the change. Otherwise there
  // would be no late answer to test.
  await expect.poll(() => bank.log.read(PARTNER).length + bank.log.read(CARBON).length).toBe(2);
  // Opens an account while both answers are still held, which proves that the accounts don't wait
  // for them.
  await button(page, /^Compte joint/).click();
  await expect(page.getByRole('heading', { name: /Compte joint/ })).toBeVisible();
  await back(page).click();

  await changeCustomer(page, bank, customers.single);
  // Lets the answers for the first customer arrive only now that the second one is signed in.
  answerKitty();
  answerCarbon();
  await expect(page.getByText('12,50€', { exact: true })).toBeVisible();
  await expect(page.getByText('Activez Carbo pour connaître votre impact carbone !')).toBeVisible();
  // Comes after the checks for the data of the second customer, because a count of zero would pass
  // at once on a page that is still empty.
  await expect(page.getByText('20,00€', { exact: true })).toHaveCount(0);
  await expect(page.getByText('sur les 30 derniers jours')).toHaveCount(0);
});

test('shows the new name of an account that was renamed from the menu of a widget', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.single);
  await openMenu(page, 'Mes comptes courants');
  await button(page, 'Paramétrer mes comptes et services').click();
  await expect(heading(page, 'Paramétrer mes comptes')).toBeVisible();
  // Changes the label at the bank while the settings are open, without using their form. The new
  // name can therefore appear only if going back loads the accounts again.
  bank.world.customer(customers.single)!.accounts[0].terms.label = 'Compte de la maison';
  await back(page).click();
  await expect(button(page, /^Compte de la maison/)).toBeVisible();
});
