/*
 * Runs browser journeys through the tab of the cards: looking at a card, changing it on the bank's
 * page, and recovering from failures. Most changes follow one path: the application opens the
 * bank's page in an iframe, the customer confirms there and goes back, and the application must
 * then show the card's new state. The simulated bank is set up through its switches before the
 * step that sends the request, and its log tells how often something was requested. Tabs keep
 * their screens when the customer leaves them, so many locators are narrowed to what is visible.
 */
import type { Page } from '@playwright/test';
import { button, customers, expect, finishSignIn, giveUpSignIn, signIn, test, type Bank } from './bank';
import { back, follow, payloadLink, tab } from './screens';

/**
 * These names serve both to pick the answers that the bank delays, holds or fails, and to find
 * requests in its log.
 */
const CEILINGS = 'getCapacitesCarte-authsec.json';
const DETAIL = 'getDetailCarte-authsec.json';
const LIST = 'getListeCartes-authsec.json';

/**
 * A page that was left open can remain in the document under a newer one, so the last iframe is
 * taken.
 */
const website = (page: Page) => page.frameLocator('iframe').last();
/**
 * Matches the start of the button's name, since more text follows, such as the end of the card's
 * number. A blocked card's name starts with "opposition", so "Carte Premier" alone no longer finds
 * it. The name goes into the pattern unescaped.
 */
const card = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });

/**
 * Its presence serves as the sign that a card's own screen is open and loaded.
 */
const ceilings = (page: Page) => page.getByRole('heading', { name: 'Gérer mes plafonds' });

/**
 * Without a number, signIn falls back on its own default, a customer with several cards.
 */
const openCards = async (page: Page, bank: Bank, number?: string) => {
  await signIn(page, bank, number);
  await tab(page, 'Cartes').click();
};

/** Presses a button on the bank's page, waits until that is done, and goes back. */
const finishOnPage = async (page: Page, label: string) => {
  // An impatient customer presses twice. That must count once.
  await website(page).getByRole('button', { name: label }).dblclick();
  // Going back before this text shows could leave the page while the change is still under way.
  await expect(website(page).getByText('C’est fait.')).toBeVisible();
  await back(page).click();
};

/** Follows a link that names a card. */
const followTo = (page: Page, DEB_viewParams: object) =>
  follow(page, payloadLink({ DEB_idview: 'CCA', DEB_viewParams }));

test('lists several cards, and shows what the first one can do', async ({ page, bank }) => {
  await openCards(page, bank);
  await expect(page.getByRole('heading', { name: 'Vos cartes' })).toBeVisible();
  await expect(card(page, 'Carte Premier')).toContainText('**** 4821');
  await expect(card(page, 'Carte Premier')).toContainText('Débit différé');
  bank.switches.delay(DETAIL, 300);
  await card(page, 'Carte Premier').click();
  // The list contains enough for the header, so the header doesn't wait for the details.
  await expect(button(page, 'Accéder aux détails du compte')).toHaveText('Compte n° **** 4716');
  await expect(ceilings(page)).toBeVisible();
  await expect(page.getByText('Gérer mes options et préférences')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Liens utiles' })).toBeVisible();
  await back(page).click();
  await button(page, 'Personnaliser ma carte').click();
  await expect(website(page).getByRole('heading', { name: 'Personnaliser ma carte' })).toBeVisible();
});

test('requests the ceilings of a card once, together with its details', async ({ page, bank }) => {
  await openCards(page, bank);
  const release = bank.switches.hold(DETAIL);
  await card(page, 'Carte Premier').click();
  // The details are still held back at this point, so the request for the ceilings can't have
  // waited for them. The count after the release shows that their arrival doesn't trigger a second
  // one.
  await expect.poll(() => bank.log.read(CEILINGS).length).toBe(1);
  release();
  await expect(button(page, 'Augmenter le plafond de paiement')).toBeVisible();
  expect(bank.log.read(CEILINGS)).toHaveLength(1);
});

test('opens a single card at once, with a link to its account', async ({ page, bank }) => {
  await openCards(page, bank, customers.single);
  await expect(ceilings(page)).toBeVisible();
  // With one card there is no list to go back to, hence no back button.
  await expect(back(page)).toHaveCount(0);
  await button(page, 'Accéder aux détails du compte').click();
  await expect(page.getByText('VIR SALAIRE ATELIERS CORVELLE').first()).toBeVisible();
});

test('offers new cards to a customer without any', async ({ page, bank }) => {
  await openCards(page, bank, customers.saver);
  await expect(
    page.getByText('Aucune carte disponible en consultation depuis votre espace banque à distance.'),
  ).toBeVisible();
  await button(page, 'Découvrir les cartes').click();
  await expect(website(page).getByRole('heading')).toBeVisible();
});

test('warns that a ceiling is nearly reached, and lets the customer raise it on the bank’s page', async ({
  page,
  bank,
}) => {
  // 85,000 of 100,000 is 85 % of the ceiling, enough for the warning. Raising the ceiling to 3000
  // euros below makes it disappear. The card is changed before the sign-in so that the first load
  // already has these figures.
  bank.switches.changeCard('2268', { ceiling: 100_000, used: 85_000 });
  await openCards(page, bank, customers.single);
  await expect(page.getByText('Plafond bientôt atteint')).toBeVisible();
  await button(page, 'Augmenter le plafond de paiement').click();
  await website(page).getByLabel('Nouveau montant en euros').fill('3000');
  await finishOnPage(page, 'Valider');
  await expect(page.getByText('3 000,00 €')).toBeVisible();
  await expect(page.getByText('Plafond bientôt atteint')).toHaveCount(0);

  await button(page, 'Modifier le plafond de retrait').click();
  await website(page).getByLabel('Nouveau montant en euros').fill('1200');
  await finishOnPage(page, 'Valider');
  await expect(page.getByText('1 200,00 €')).toBeVisible();
});

test('offers to lock a mislaid card, and shows the lock in both tabs', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  await card(page, 'Carte Classique').click();
  await expect(button(page, 'Vérrouiller la carte')).toBeVisible();
  await tab(page, 'Cartes').click();
  // The card is now open in both tabs, and each has this button.
  await button(page, 'Mettre la carte en opposition').filter({ visible: true }).click();
  await expect(page.getByText("Vous rencontrez une situation d'urgence avec votre carte")).toBeVisible();
  await page.getByRole('button', { name: /^Verrouiller ma carte/ }).click();
  await finishOnPage(page, 'Confirmer');
  await expect(button(page, 'Déverrouiller la carte').filter({ visible: true })).toBeVisible();
  await expect(button(page, 'Le statut de la carte est désactivé').first()).toBeVisible();

  await tab(page, 'Accueil').click();
  // The lock was made from the other tab, so this screen, opened before, must have taken over the
  // change.
  await expect(button(page, 'Déverrouiller la carte').filter({ visible: true })).toBeVisible();
  await tab(page, 'Cartes').click();
  await button(page, 'Déverrouiller la carte').filter({ visible: true }).click();
  await finishOnPage(page, 'Confirmer');
  await expect(button(page, 'Augmenter le plafond de paiement').filter({ visible: true })).toBeVisible();
});

test('asks for the secret code if the device’s token doesn’t let the customer lock their card', async ({
  page,
  bank,
}) => {
  await openCards(page, bank, customers.single);
  await button(page, 'Vérrouiller la carte').click();
  const confirm = website(page).getByRole('button', { name: 'Confirmer' });
  // The page has to be loaded before the session ends, so that the press on the button is what
  // meets the ended session.
  await expect(confirm).toBeVisible();
  bank.switches.offer([
    { type_proc: 'authniv2', priorite: 2 },
    { type_proc: 'authniv1', priorite: 1 },
  ]);
  bank.switches.limitDeviceTokens(200);
  bank.switches.endSession();
  // Leaves just the token requests of this attempt in the log.
  bank.log.clear();
  await confirm.dblclick();
  await giveUpSignIn(page);
  // The exact number guards against two things: the double press starting a second round of
  // attempts, and retries that go on without end.
  expect(bank.log.read('/sec/jeton/authent.json')).toHaveLength(3);
  // Giving up the sign-in leaves the bank's page open and usable. After the code is entered, the
  // change goes through without another press.
  await confirm.click();
  await finishSignIn(page, bank, customers.single);
  await expect(website(page).getByText('C’est fait.')).toBeVisible();
  await back(page).click();
  await expect(button(page, 'Déverrouiller la carte').filter({ visible: true })).toBeVisible();
});

test('opens a new page for the next change of a card, even if the last page was left open', async ({
  page,
  bank,
}) => {
  await openCards(page, bank, customers.single);
  await button(page, 'Vérrouiller la carte').click();
  // Pressed directly rather than with finishOnPage, because that would go back and close the page
  // this journey needs to leave open.
  await website(page).getByRole('button', { name: 'Confirmer' }).click();
  await expect(website(page).getByText('C’est fait.')).toBeVisible();

  await tab(page, 'Accueil').click();
  await card(page, 'Carte Classique').click();
  // The unlocking starts from the other tab while the finished page of the locking is still open.
  // It needs a page of its own, on which "Confirmer" can be pressed again.
  await button(page, 'Déverrouiller la carte').filter({ visible: true }).click();
  await finishOnPage(page, 'Confirmer');
  await expect(button(page, 'Vérrouiller la carte').filter({ visible: true })).toBeVisible();
});

test('shows a card as locked in its own tab after it was locked from its account', async ({ page, bank }) => {
  await openCards(page, bank, customers.single);
  // Makes sure that the tab has already loaded the card as unlocked, so that the later check
  // proves an update and not a first load.
  await expect(button(page, 'Vérrouiller la carte')).toBeVisible();
  await tab(page, 'Accueil').click();
  await card(page, 'Carte Classique').click();
  await button(page, 'Vérrouiller la carte').filter({ visible: true }).click();
  // This page opens in the tab of the cards, above the card that was shown unlocked before.
  await finishOnPage(page, 'Confirmer');
  await expect(button(page, 'Déverrouiller la carte').filter({ visible: true })).toBeVisible();
  await tab(page, 'Accueil').click();
  await expect(button(page, 'Déverrouiller la carte').filter({ visible: true })).toBeVisible();
});

test('shows a card as locked in its own tab after a push has opened the page that locks it', async ({
  page,
  bank,
}) => {
  await openCards(page, bank, customers.single);
  await expect(button(page, 'Vérrouiller la carte')).toBeVisible();
  // Requests made through the page share its cookies, so the bank answers for the customer who is
  // signed in.
  const { donnees } = await (await page.request.get(`/icd/gkb/data/hub/${LIST}`)).json();
  // The alias becomes a value in a query, where characters such as "+", "&" or "=" would otherwise
  // change its meaning.
  const alias = encodeURIComponent(donnees[0].aliasCarte);
  // The parameter stands after the "#", so the browser doesn't send it to the server, and the
  // script of the page has to read it.
  const DEB_url = `/icd/gkb/blocage-carte-authsec.html#/blocage-edit?b64e200_aliasCarte=${alias}`;
  await follow(page, payloadLink({ DEB_idview: '999', DEB_url }));
  await finishOnPage(page, 'Confirmer');
  await tab(page, 'Cartes').click();
  await expect(button(page, 'Déverrouiller la carte').filter({ visible: true })).toBeVisible();
});

test('shows everywhere that a card is blocked', async ({ page, bank }) => {
  await openCards(page, bank);
  await card(page, 'Carte Premier').click();
  await button(page, 'Mettre la carte en opposition').click();
  await page.getByRole('button', { name: /^Faire opposition/ }).click();
  await finishOnPage(page, 'Mettre en opposition');
  await expect(page.getByRole('img', { name: 'La carte a été mise en opposition.' })).toBeVisible();
  // A blocked card can't be blocked again, so the button must be gone and not merely disabled.
  await expect(button(page, 'Mettre la carte en opposition')).toHaveCount(0);
  await back(page).click();
  await expect(card(page, 'opposition Carte Premier')).toBeVisible();
  await tab(page, 'Accueil').click();
  await expect(card(page, 'opposition Carte Premier')).toBeVisible();
});

test('explains how a new card is activated', async ({ page, bank }) => {
  bank.switches.changeCard('2268', { isNew: true });
  await openCards(page, bank, customers.single);
  await expect(page.getByText("Votre carte n'est pas encore activée", { exact: true })).toBeVisible();
  await button(page, 'Consulter mon code').click();
  await expect(website(page).getByRole('heading', { name: 'Mon code secret' })).toBeVisible();
});

test('activates a card on the bank’s page if the remote configuration allows it', async ({ page, bank }) => {
  bank.switches.changeCard('2268', { isNew: true });
  bank.switches.setRemoteFlag('activation_carte_enabled', true);
  await openCards(page, bank, customers.single);
  // Until the card is activated, its ceilings stay away. Their appearance at the end shows that
  // the application noticed the activation.
  await expect(ceilings(page)).toHaveCount(0);
  await button(page, 'Activer ma carte').click();
  await finishOnPage(page, 'Activer ma carte');
  await expect(ceilings(page)).toBeVisible();
});

test('lets the customer declare a journey abroad', async ({ page, bank }) => {
  await openCards(page, bank, customers.single);
  await button(page, "Déclarer un voyage à l'étranger").click();
  await website(page).getByLabel('Nombre de pays').fill('2');
  await finishOnPage(page, 'Enregistrer ma déclaration');
  // The button has a different name once a declaration exists, which shows that the card's options
  // were refreshed after the return.
  await expect(button(page, 'Gérer ma déclaration de voyage à l’étranger')).toBeVisible();
});

test('loads again only the part that has failed', async ({ page, bank }) => {
  // Each failure strikes once, and they come to light in turn: the list fails first, and only its
  // retry leads to the card whose ceilings fail. That is why the customer presses "Réessayer"
  // twice.
  bank.switches.fail(LIST, { raison: 'err_tech', times: 1 });
  bank.switches.fail(CEILINGS, { raison: 'err_tech', times: 1 });
  await openCards(page, bank, customers.single);
  await expect(page.getByText("L'accès au service a échoué")).toBeVisible();
  await button(page, 'Réessayer').click();
  await expect(page.getByText('Momentanément indisponible')).toBeVisible();
  await expect(page.getByText('Gérer mes options et préférences')).toBeVisible();
  await button(page, 'Réessayer').click();
  await expect(page.getByText('Plafond de paiement', { exact: true })).toBeVisible();
  expect(bank.switches.log(DETAIL)).toHaveLength(1);
});

test('loads a failed card and its failed ceilings again with one press', async ({ page, bank }) => {
  await openCards(page, bank);
  // Set after the list has loaded, so that both failures hit the opening of the card. One press
  // must then repeat both requests.
  bank.switches.fail(DETAIL, { raison: 'err_tech', times: 1 });
  bank.switches.fail(CEILINGS, { raison: 'err_tech', times: 1 });
  await card(page, 'Carte Premier').click();
  await button(page, 'Réessayer').click();
  await expect(button(page, 'Augmenter le plafond de paiement')).toBeVisible();
});

test('opens a document about a card', async ({ page, bank }) => {
  await openCards(page, bank, customers.single);
  await button(page, 'Conditions générales de ma carte').click();
  // The document opens outside the page, so the journey reads the platform's record of it. The
  // optional chaining gives undefined until something is recorded, and the poll goes on.
  await expect.poll(() => page.evaluate(() => globalThis.__platform?.openedDocuments?.length)).toBe(1);
  await expect(ceilings(page)).toBeVisible();
});

test('opens a card by a link, and shows an error if the link names none', async ({ page, bank }) => {
  await openCards(page, bank);
  await expect(card(page, 'Carte Premier')).toBeVisible();
  const { donnees } = await (await page.request.get(`/icd/gkb/data/hub/${LIST}`)).json();
  await followTo(page, { aliasCarte: donnees[0].aliasCarte });
  await expect(ceilings(page)).toBeVisible();
  await back(page).click();

  // Here the alias is an object where a text belongs. The application must show its error and
  // still let the customer go back to the list.
  await followTo(page, { aliasCarte: { a: 1 }, typeCarte: { id: 4, libelle: {} } });
  await expect(page.getByText('Momentanément indisponible')).toBeVisible();
  await back(page).click();
  await expect(card(page, 'Carte Premier')).toBeVisible();
});
