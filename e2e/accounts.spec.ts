/*
 * Checks the home page: the lists of savings and loans, and the panel with the future debits of a
 * card. Widgets are found by their heading, accounts by their button, and pages of the bank by the
 * heading inside their iframe. The customer and the remote flags decide which variant is shown, so
 * flags are set before signing in. The tests of the panel also cover going back in the browser, an
 * answer that arrives too late and a failed request.
 */
import type { Page, Route } from '@playwright/test';
import { button, customers, expect, signIn, test } from './bank';

const OUTSTANDING = 'get-encours-carte-authsec.json';

const widget = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/**
 * A string matches any part of the name, while a pattern can be anchored, as in `/^Livret A/`, to
 * skip buttons that only mention the account.
 */
const account = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const bankPage = (page: Page) => page.frameLocator('iframe').getByRole('heading').first();

/** Returns the labels in the order in which they are shown, from top to bottom. */
const textsIn = async (page: Page, labels: string[]) => {
  const places = await Promise.all(
    labels.map(async (label) => {
      const box = await page
        .getByText(label, { exact: true })
        .filter({ visible: true })
        .first()
        .boundingBox();
      return { label, top: box?.y ?? Number.NaN };
    }),
  );
  // Coordinates grow downwards, so an ascending sort reads from top to bottom: tops of 420 and 180
  // put the second label first.
  return places.toSorted((one, other) => one.top - other.top).map(({ label }) => label);
};

test('shows all savings in one list, and opens the operations of a savings book', async ({ page, bank }) => {
  await signIn(page, bank);
  await expect(widget(page, 'Épargner')).toBeVisible();
  const inOrder = [
    'Livret A',
    'Compte sur livret',
    'PEL',
    'Compte à terme 3 ans',
    'Assurance vie Vistela',
    'PER Sorbel',
    'Compte-titres',
  ];
  // The labels go in already in the expected order, so they come back unchanged only if their
  // positions agree with it.
  expect(await textsIn(page, inOrder)).toEqual(inOrder);
  // A retirement plan is closer to its contract than other accounts are to each other.
  const [contract, plan, securities] = await Promise.all(
    [/^Assurance vie/, /^PER Sorbel/, /^Compte-titres/].map((name) => account(page, name).boundingBox()),
  );
  // Compares the distances between the tops: at 500, 560 and 660, the 60 up to the plan is less
  // than the 100 after it.
  expect(plan!.y - contract!.y).toBeLessThan(securities!.y - plan!.y);
  await expect(page.getByRole('progressbar', { name: /^solde actuel 80\.26% du plafond/ })).toBeVisible();
  await expect(account(page, /^Compte sur livret/)).toContainText(
    /Votre compte sur livret a été suspendu depuis le 14 \p{L}+ \d{4} car inactif depuis plus de 12 mois/u,
  );

  await account(page, /^Livret A/).click();
  await expect(page.getByRole('tab', { name: 'À venir' })).toBeVisible();
  await expect(page.getByText('VIR PERMANENT COMPTE COURANT').first()).toBeVisible();
});

test('offers new savings to a customer without any', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  const invitation = account(page, /Placer son argent/);
  await expect(invitation).toContainText('Préparer, anticiper ou faire fructifier');
  await invitation.click();
  await expect(widget(page, 'Épargner')).toBeVisible();
  await expect(bankPage(page)).toBeVisible();
  expect(bank.log.read('/icd/eep/restitution-epargne-authsec.html')).toHaveLength(1);
});

test('shows one entry for each kind of other loans, which opens the page about loans', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await expect(widget(page, 'Emprunter')).toBeVisible();
  for (const loan of ['Crédit Fluvia', 'Crédits immobiliers', 'Crédits à la consommation']) {
    // `toBeVisible` fails if several buttons match, so this also proves that the kind has a single
    // entry.
    await expect(account(page, new RegExp(loan))).toBeVisible();
  }
  await account(page, /Crédits immobiliers/).click();
  await expect(bankPage(page)).toBeVisible();
  expect(bank.log.read('/icd/espaces-thematiques/index-authsec.html')).toHaveLength(1);
});

test('offers new loans instead of listing them if the remote configuration says so', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('widget_prets_action_tile_enabled', true);
  await signIn(page, bank);
  await expect(widget(page, 'Crédit')).toBeVisible();
  // A count of zero also holds on an empty page, so the new heading has to be visible first.
  await expect(account(page, /Crédit Fluvia/)).toHaveCount(0);
  await account(page, /Financer mes projets/).click();
  await expect(bankPage(page)).toBeVisible();
  expect(bank.log.read('/icd/espaces-thematiques/index-authsec.html')).toHaveLength(1);
});

test('uses other words for savings and loans at the private bank', async ({ page, bank }) => {
  await signIn(page, bank, customers.private);
  await expect(widget(page, 'Investir')).toBeVisible();
  await expect(widget(page, 'Épargner')).toHaveCount(0);
  await expect(account(page, /Crédits de trésorerie/)).toBeVisible();
});

const outstanding = (page: Page) => page.getByRole('dialog');

test('shows the future debits of a deferred-debit card, and opens the card from there', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await account(page, /^Carte Premier/).click();
  const panel = outstanding(page);
  await expect(panel.getByRole('heading', { name: /^Débité le \d\d\/\d\d\/\d{4}$/ })).toHaveCount(2);
  await expect(panel.getByText('- 412,80 €')).toBeVisible();
  await expect(panel.getByRole('heading', { level: 3 })).toHaveCount(4);
  await expect(panel.getByText('Mise à jour en cours')).toHaveCount(1);
  await expect(panel.getByText('RELIANE TRAINS')).toBeVisible();

  // The search is limited to the panel, since the home page has a button whose name begins the
  // same way.
  await panel.getByRole('button', { name: /^Carte Premier/ }).click();
  await expect(widget(page, 'Gérer mes plafonds').first()).toBeVisible();
  await expect(panel).toBeHidden();
});

test('closes the panel of a card when the browser goes back', async ({ page, bank }) => {
  await signIn(page, bank);
  await account(page, /^Carte Premier/).click();
  await expect(outstanding(page).getByText('RELIANE TRAINS')).toBeVisible();
  await page.goBack();
  await expect(outstanding(page)).toBeHidden();
});

test('searches the account for the operations of a card from its panel', async ({ page, bank }) => {
  await signIn(page, bank);
  await account(page, /^Carte Premier/).click();
  await button(page, 'Rechercher sur mon compte').click();
  await expect(outstanding(page)).toBeHidden();
  await expect(page.getByRole('textbox', { name: 'Recherchez une opération' })).toHaveValue('Carte Premier');
  await expect(account(page, /^Carte Premier/).first()).toContainText('Débit différé');
  await expect(page.getByRole('tab', { name: 'À venir' })).toBeHidden();
  // An array has to match in length too, so this proves that exactly one search was sent, with the
  // name of the card.
  expect(bank.log.read('comptabilisees-intradays-authsec.json')).toMatchObject([
    { parameters: { cl200_libelleOperation: 'Carte Premier' } },
  ]);
  await button(page, 'Annuler').click();
  await expect(page.getByRole('tab', { name: 'À venir' })).toBeVisible();
});

test('shows only the debits of the card that was opened last, even if another answer arrives later', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  // The executor of the promise runs at once, so `release` already resolves it when the test calls
  // it.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const holdBack = async (route: Route) => {
    await released;
    await route.continue();
  };
  // Holds back the first request alone; the one for the second card passes. The route has to exist
  // before the click that sends the request.
  await page.route(`**/${OUTSTANDING}*`, holdBack, { times: 1 });
  await account(page, /^Carte Premier/).click();
  // A locator is looked up anew at each use, so `panel` also stands for the panel of the next
  // card.
  const panel = outstanding(page);
  await expect(panel.getByRole('progressbar')).toBeVisible();
  await button(page, 'Fermer').click();
  await expect(panel).toBeHidden();

  await account(page, /^Carte Gold/).click();
  const noDebit = panel.getByText("Vous n'avez aucune opération à venir sur cette carte.");
  await expect(noDebit).toBeVisible();
  await expect(panel.getByRole('heading', { name: 'Encours' })).toBeVisible();
  await expect(panel.getByText('0,00 €')).toBeVisible();

  // Listens before the release, so that the response can't be missed. The answer for the second
  // card has already been shown, so the next match is the late one.
  const late = page.waitForResponse((response) => response.url().includes(OUTSTANDING));
  release();
  await (await late).finished();
  // The body has arrived, but the app still needs a moment in which it could draw it.
  await page.waitForTimeout(300);
  await expect(noDebit).toBeVisible();
  await expect(panel.getByText('RELIANE TRAINS')).toHaveCount(0);
});

test('loads the debits of a card again after a failure', async ({ page, bank }) => {
  await signIn(page, bank);
  bank.switches.fail(OUTSTANDING, { times: 1 });
  // A second press must not open another panel: closing once has to leave no dialog behind.
  await account(page, /^Carte Premier/).dblclick();
  const panel = outstanding(page);
  await expect(panel.getByText("L'accès au service a échoué")).toBeVisible();
  await panel.getByRole('button', { name: 'Réessayer' }).click();
  await expect(panel.getByText('RELIANE TRAINS')).toBeVisible();
  // The panel has shown the failure, so no message repeats it.
  await button(page, 'Fermer').click();
  await expect(panel).toHaveCount(0);
});
