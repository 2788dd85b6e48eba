/*
 * Tests the menu page behind the last tab: its sections, the services that open from it, and what
 * it shows to different customers. openHub signs in and opens the page, and a second call within a
 * test plays another visit in the same browser. Several tests change the sandbox between two
 * steps, by renaming an account or setting a flag, and then check when the app notices. The
 * adverts are tested by time, so there the length of the waits matters.
 */
import type { Page } from '@playwright/test';
import { PriReviveZoneName } from '../src/web/adverts/zones';
import {
  button,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  openSignIn,
  test,
  type Bank,
} from './bank';
import { follow, shown, startWith } from './screens';

const ACCOUNTS = 'liste-prestations-authsec.json';

const tab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(name) });
/**
 * The name of the button tells the state: an open section offers to reduce it, a closed one to
 * unfold it. Finding one of the two is therefore also a check of the state.
 */
const fold = (page: Page, name: string) => button(page, `Réduire la section ${name}`);
const unfold = (page: Page, name: string) => button(page, `Déplier la section ${name}`);

/**
 * Signs in and opens the menu page. Doesn't wait for the current accounts, because some customers have none.
 */
const openHub = async (page: Page, bank: Bank, number = customers.camille) => {
  // Opens the sign-in anew at each call, but what the browser has stored in this test remains, so
  // a choice from the first visit can be found again in the second.
  await openSignIn(page);
  await finishSignIn(page, bank, number);
  await tab(page, 'Autres').click();
  await expect(fold(page, 'Vie quotidienne')).toBeVisible();
};

test('keeps a closed section closed at the next visit', async ({ page, bank }) => {
  await openHub(page, bank);
  // Fits open sections only, so the count drops from five to four once one of them is closed.
  const sections = page.getByRole('button', { name: /^Réduire la section/ });
  await expect(sections).toHaveText([
    'Vie quotidienne',
    'Mes produits et services',
    'Profil et sécurité',
    "Paramètres de l'application",
    'Infos légales',
  ]);
  await expect(button(page, 'Mon Vigilo')).toBeVisible();
  await fold(page, 'Profil et sécurité').click();
  // Asks for zero elements, which is stricter than hidden: the entries of a closed section aren't
  // in the document at all.
  await expect(button(page, 'Mon Vigilo')).toHaveCount(0);

  await openHub(page, bank);
  await expect(unfold(page, 'Profil et sécurité')).toBeVisible();
  await expect(sections).toHaveCount(4);
  await unfold(page, 'Profil et sécurité').click();
  await button(page, 'Mon Vigilo').click();
  await expect(page.getByRole('heading', { name: /Vigilo/ }).first()).toBeVisible();
});

test('shows nothing of the private bank to the next customer', async ({ page, bank }) => {
  await openHub(page, bank, customers.private);
  await expect(button(page, 'Investir')).toBeVisible();
  await expect(button(page, 'Épargner')).toHaveCount(0);
  await expect(button(page, 'Mes parrainages')).toHaveCount(0);

  // Changes the customer within the running app and doesn't call openHub again, because a fresh
  // start could clear what the first customer left in memory.
  await button(page, 'Se déconnecter').click();
  await button(page, 'Accéder à mes comptes').click();
  await finishSignIn(page, bank, customers.camille);
  // Checks both directions: entries that were missing have to appear, and the one seen before has
  // to go.
  await tab(page, 'Autres').click();
  await expect(button(page, 'Épargner')).toBeVisible();
  await expect(button(page, 'Mes parrainages')).toBeVisible();
  await expect(button(page, 'Investir')).toHaveCount(0);
});

test('opens services in their own tab, and returns to the menu page', async ({ page, bank }) => {
  await openHub(page, bank);
  // The second click must not open the page twice, as a single step back has to lead to the menu
  // again.
  await button(page, 'Nouveautés').dblclick();
  await expect(page.getByRole('heading', { name: 'Nouveautés' }).first()).toBeVisible();
  await button(page, "Retour à l'écran précédent").click();
  await page.getByRole('link', { name: 'Résilier un produit ou service' }).click();
  await expect(page.getByRole('heading', { name: 'Demande de résiliation' }).first()).toBeVisible();
  await button(page, "Retour à l'écran précédent").click();

  await button(page, 'Personnaliser votre accueil').click();
  // This entry leads to another tab instead of opening a page in this one.
  await expect(tab(page, 'Accueil')).toHaveAttribute('aria-selected', 'true');
  await button(page, 'OK').click();
  await expect(currentAccounts(page)).toBeVisible();
});

test('shows the new name of an account each time the customer leaves the page that renames accounts', async ({
  page,
  bank,
}) => {
  await openHub(page, bank);
  await button(page, 'Paramétrer mes comptes').click();
  const [account] = bank.world.customer(customers.camille)!.accounts;
  // Two rounds, because a refresh that works only the first time would pass with a single name.
  for (const name of ['Vacances', 'Travaux']) {
    await expect(
      page.frameLocator('iframe').getByRole('heading', { name: 'Paramétrer mes comptes' }),
    ).toBeVisible();
    // Renames the account in the sandbox directly. The app gets no word of it, so it can learn the
    // new name only by asking the bank once the customer leaves the page.
    account.terms.label = name;
    await tab(page, 'Accueil').click();
    await expect(page.getByText(name, { exact: true }).filter({ visible: true })).toBeVisible();
    // The page that renames accounts is still open in this tab, so the next round finds it without
    // pressing its entry again.
    await tab(page, 'Autres').click();
  }
});

test('shows the new name of an account in every list that the customer has opened before', async ({
  page,
  bank,
}) => {
  await openHub(page, bank);
  const [account] = bank.world.customer(customers.camille)!.accounts;
  // Reads the label from the sandbox at each call, so the same function expects the old name the
  // first time and the new one the second time.
  const showLists = async () => {
    for (const list of ['virements/saisie', 'virements/virements-pel/saisie', 'autres/parametres-jauge']) {
      await follow(page, `zqaction://${list}`);
      await expect(shown(page, account.terms.label).first()).toBeVisible();
    }
  };
  // Fills the lists with the old name first. Without this pass they would load fresh later and
  // show the new name in any case.
  await showLists();
  await follow(page, 'zqaction://autres');
  await button(page, 'Paramétrer mes comptes').click();
  await expect(
    page.frameLocator('iframe').getByRole('heading', { name: 'Paramétrer mes comptes' }),
  ).toBeVisible();
  account.terms.label = 'Vacances';
  await showLists();
});

test('loads the accounts if the customer first opens them from the page that renames accounts', async ({
  page,
  bank,
}) => {
  // Starts on the menu page, so the customer reaches the renaming page without having seen the
  // home page. Leaving it then has to load the accounts, not just refresh them.
  await startWith(page, 'zqaction://autres');
  await finishSignIn(page, bank, customers.camille);
  await button(page, 'Paramétrer mes comptes').click();
  await expect(
    page.frameLocator('iframe').getByRole('heading', { name: 'Paramétrer mes comptes' }),
  ).toBeVisible();
  await tab(page, 'Accueil').click();
  await expect(page.getByRole('button', { name: /^Compte courant/ }).first()).toBeVisible();
});

test('names the sign-in by biometrics after the sensor of the device', async ({ page, bank }) => {
  // An init script runs before the scripts of the page, and only on later navigations, so it has
  // to be added before openHub.
  await page.addInitScript(() => {
    // Frames run the script too. Those without an origin of their own report the text null and are
    // left out.
    if (window.origin !== 'null') {
      globalThis.__platform = { biometricSensor: { type: 'IOS_FACEID', answer: 'recognised' } };
    }
  });
  await openHub(page, bank);
  await button(page, 'Face ID').click();
  await expect(page.getByRole('heading', { name: 'Biométrie' }).first()).toBeVisible();
});

test.describe('the list of bank details', () => {
  const HEADING = 'Sélectionner un des comptes ci-dessous afin de visualiser son RIB';

  test('opens those of the account that the customer presses', async ({ page, bank }) => {
    await openHub(page, bank);
    await button(page, 'RIB').click();
    await expect(page.getByText(HEADING)).toBeVisible();
    await button(page, /^Compte joint/).click();
    // The bank details belong to the account, so the app moves to the tab of the accounts.
    await expect(tab(page, 'Accueil')).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByText('00050291148').filter({ visible: true }).first()).toBeVisible();
  });

  test('says that there are none if no account has any', async ({ page, bank }) => {
    await openHub(page, bank, customers.savingsOnly);
    await button(page, 'RIB').click();
    await expect(
      page.getByText("Vous ne disposez d’aucun compte autorisant l'affichage du RIB"),
    ).toBeVisible();
    await expect(page.getByText(HEADING)).toHaveCount(0);
  });

  test('can be loaded again after a failure, and doesn’t move until then', async ({ page, bank }) => {
    await openSignIn(page);
    await finishSignIn(page, bank, customers.unlucky);
    // For this customer a message is already open after the sign-in, without any switch set here.
    // It is closed before the tab is pressed.
    await button(page, 'Fermer').click();
    await tab(page, 'Autres').click();
    await button(page, 'RIB').click();
    const failure = page.getByText("L'accès au service a échoué").filter({ visible: true });
    await expect(failure).toBeVisible();

    // Holding the answer creates a moment in which the retry is under way and the page can be
    // examined.
    const answer = bank.switches.hold(ACCOUNTS);
    await button(page, 'Réessayer').click();
    // Requests are logged even while their answer is held. Without this wait, the next check could
    // pass before the press has had any effect.
    await expect.poll(() => bank.log.read(ACCOUNTS).length).toBeGreaterThan(1);
    await expect(failure).toBeVisible();
    // Lets the accounts arrive; only now may the list replace the failure.
    answer();
    await expect(page.getByText(HEADING)).toBeVisible();
  });
});

test('shows the identity in the profile only if the remote configuration allows it', async ({
  page,
  bank,
}) => {
  // Covers all four entries, so the same locator shows which of them are missing. It is evaluated
  // at each use and can be defined before the page is open.
  const entries = page.getByRole('button', {
    name: /^(Mon identité|Mes coordonnées|Ma résidence|Gérer mes d)/,
  });
  await openHub(page, bank);
  await button(page, 'Mon Profil').click();
  // A list of patterns demands exactly these two entries in this order, so an extra entry would
  // fail as well.
  await expect(entries).toHaveText([/^Ma résidence fiscale/, /^Gérer mes données personnelles/]);

  // The flag is set between two visits, and the app is opened again so that it starts with the new
  // configuration.
  bank.switches.setRemoteFlag('my_identity_and_contact_information_enabled', true);
  await openHub(page, bank);
  await button(page, 'Mon Profil').click();
  await expect(entries).toHaveCount(4);
  await expect(entries.first()).toHaveText(/^Mon identité/);
  await entries.first().click();
  await expect(page.getByRole('heading', { name: 'Ma situation' }).first()).toBeVisible();
});

test.describe('adverts', () => {
  // Runs before the test opens the app, so both zones have an advert by the time the menu page
  // asks for them.
  test.beforeEach(({ bank }) => {
    bank.switches.advertise(PriReviveZoneName.PRI_AUTRES_PRODUITS, 'bandeau');
    bank.switches.advertise(PriReviveZoneName.PRI_AUTRES_PRODUITS_TUILE, 'bandeau-sans-image');
  });

  test('appear among the products after three seconds, even without a picture', async ({ page, bank }) => {
    await openHub(page, bank);
    const tile = button(page, 'Parrainez un proche');
    // Looks halfway through the three seconds, when nothing may be there yet. The check for
    // visibility below then waits by itself, so the test proves that the advert is late but not
    // the exact second.
    await page.waitForTimeout(1_500);
    await expect(tile).toHaveCount(0);
    await expect(tile).toBeVisible();
    // This advert comes without a picture, so the tile has to contain the placeholder.
    await expect(tile.locator('img[src*="revivePlaceholder"]')).toBeAttached();
    await expect(button(page, 'Découvrir')).toBeVisible();
    await tile.click();
    await expect(page.getByRole('heading', { name: 'Mes rendez-vous' }).first()).toBeVisible();
  });

  test('aren’t loaded if the customer has left the menu page before', async ({ page, bank }) => {
    await openHub(page, bank);
    // Leaves the page after 1.5 seconds, before the adverts are due. With the 2.5 seconds further
    // down, 4 seconds have passed, so a timer of three seconds that was still running would have
    // sent its request by then.
    await page.waitForTimeout(1_500);
    await button(page, 'Se déconnecter').click();
    await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
    await page.waitForTimeout(2_500);
    // Reads the log and not the page, because after signing out the adverts would be invisible
    // even if they had been loaded.
    expect(bank.log.read('/dca/bandeau')).toEqual([]);
    expect(bank.log.read('/dca/bandeau-sans-image')).toEqual([]);
  });
});
