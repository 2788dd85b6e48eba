/*
 * Checks the guided tours that open over the home page: the welcome tour of eight steps and the
 * shorter one about the assistant. A tour is made due by a value in the local storage, written
 * between opening the sign-in page and finishing the sign-in, so that the home page finds it on
 * arrival. The tests then walk through the steps or close them, and come back to the home page to
 * see whether the tour is offered again.
 */
import type { Page } from '@playwright/test';
import {
  button,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  isUnderStatusBar,
  openSignIn,
  ownPhone,
  signIn,
  signInPastOperation,
  test,
} from './bank';
import { tapApproval } from './notifications';
import { back } from './screens';

const WELCOME = "Bienvenue sur Z'Idade ZQ";
const DISCOVER = "Découvrir Z'Idade";

/** Stores a value on the device, as the first use or an update of the application does. */
const remember = (page: Page, key: string, value: boolean) =>
  page.evaluate(([name, text]) => localStorage.setItem(name, text), [
    `@GlobalStorage-storage/${key}`,
    String(value),
  ] as const);

const stepTitle = (page: Page) => page.getByTestId('contextual-help-title');
const dialogs = (page: Page) => page.getByRole('dialog');

test('shows newcomers around once, before any other message', async ({ page, bank }) => {
  bank.switches.setRemoteFlag('display_new_accueil_introduction', true);
  await ownPhone(page, bank, customers.camille);
  // Puts an operation in the queue before the sign-in, so that two messages compete for the home
  // page. The tour has to win, and the operation may show only after it.
  bank.switches.askForApproval(customers.camille);
  await openSignIn(page);
  // Needs the page to be open already, because local storage belongs to the origin of the loaded
  // page.
  await remember(page, 'newAccueilTourAlreadyPlayed', false);
  await finishSignIn(page, bank, customers.camille);
  await expect(page.getByText(WELCOME)).toBeVisible();
  // The second press of the double press must not skip a step: the loop below still expects to
  // find 1/8.
  await button(page, DISCOVER).dblclick();

  const titles: (string | null)[] = [];
  for (let step = 1; step <= 8; step += 1) {
    // `textContent` reads whatever is there at once, so the counter has to show the new step
    // before the title is taken. Otherwise the title of the step before could be collected twice.
    await expect(page.getByText(`${step}/8`)).toBeVisible();
    titles.push(await stepTitle(page).textContent());
    await button(page, step === 8 ? 'Terminé' : 'Suivant').click();
  }
  expect(titles).toEqual([
    'Un accès rapide à vos comptes',
    'Un accès rapide vers tous vos produits',
    'Personnalisez votre accueil grâce à nos widgets',
    'Retrouvez ici toutes vos notifications',
    'Accédez à tous vos virements',
    'Gérez votre carte bancaire en temps réel',
    'Un conseiller disponible pour vous répondre',
    'Au service de votre quotidien',
  ]);
  await expect(button(page, "Voir l'opération")).toBeVisible();

  // The value isn't written again before this sign-in, so the missing welcome shows that the
  // application itself has remembered the tour.
  await signInPastOperation(page, bank, customers.camille);
  await expect(button(page, "Voir l'opération")).toBeVisible();
  await expect(page.getByText(WELCOME)).toHaveCount(0);
});

test('points the tour at the header, even if the customer has scrolled before the accounts arrive', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('display_new_accueil_introduction', true);
  await signIn(page, bank);
  // Set after the first sign-in, so only the list of accounts of the second one waits, until
  // `answer` is called.
  const answer = bank.switches.hold('liste-prestations-authsec.json');
  await openSignIn(page);
  await remember(page, 'newAccueilTourAlreadyPlayed', false);
  await finishSignIn(page, bank, customers.camille);
  await expect(currentAccounts(page)).toBeVisible();
  const bell = button(page, 'Centre de notifications');
  // The widgets below the accounts stop waiting for them after a moment.
  await expect(button(page, 'Gestion des widgets')).toBeAttached();
  // The wheel scrolls what lies under the pointer, so the pointer must be above the page first.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 500);
  // Proves that the header has really scrolled away. Without this, the opposite check at the end
  // would pass even if nothing had moved.
  await expect.poll(() => isUnderStatusBar(bell)).toBe(true);
  answer();
  await button(page, DISCOVER).click();
  await expect(page.getByText('1/8')).toBeVisible();
  await expect.poll(() => isUnderStatusBar(bell)).toBe(false);
});

test('closes the tour when the customer leaves the home page, and offers it again there', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('display_new_accueil_introduction', true);
  await ownPhone(page, bank, customers.single);
  await openSignIn(page);
  await remember(page, 'newAccueilTourAlreadyPlayed', false);
  await finishSignIn(page, bank, customers.single);
  await button(page, DISCOVER).click();
  await expect(stepTitle(page)).toBeVisible();

  // Leaves the home page in the middle of the tour, at its first step.
  await tapApproval(page, bank.switches.askForApproval(customers.single));
  await button(page, "Accepter l'opération").click();
  await expect(page.getByText('Saisissez votre code secret')).toBeVisible();
  await expect(stepTitle(page)).toHaveCount(0);
  await button(page, "Fermer l'infobulle").click();
  await back(page).click();
  await button(page, DISCOVER).click();
  // The tour was interrupted and not finished, so it is offered again and starts from its first
  // step.
  await expect(page.getByText('1/8')).toBeVisible();
});

test('offers no tour again once the customer has closed the welcome message', async ({ page, bank }) => {
  bank.switches.setRemoteFlag('display_new_accueil_introduction', true);
  await openSignIn(page);
  await remember(page, 'newAccueilTourAlreadyPlayed', false);
  await finishSignIn(page, bank, customers.single);
  await button(page, "Fermer l'infobulle").click();
  await expect(dialogs(page)).toHaveCount(0);
  await page.getByRole('tab', { name: 'Cartes' }).click();
  await page.getByRole('tab', { name: 'Accueil' }).click();
  await expect(currentAccounts(page)).toBeVisible();
  // A count of zero passes at once, so a dialog that opens a little late would go unnoticed
  // without this pause.
  await page.waitForTimeout(500);
  await expect(dialogs(page)).toHaveCount(0);
});

test('introduces the assistant once after an update', async ({ page, bank }) => {
  bank.switches.setRemoteFlag('kwibo_tabbar_settings', {
    enabled: true,
    label: 'Kwibo',
    enabled_for_private_bank: false,
  });
  await openSignIn(page);
  await remember(page, 'shouldPlayKwiboOnboardingTour', true);
  await finishSignIn(page, bank, customers.single);
  await expect(stepTitle(page)).toHaveText('Contacts');
  await expect(page.getByTestId('contextual-help-close')).toHaveCount(0);
  // This tour has no button to close it, and a press beside it must not close it either: "Suivant"
  // still has to be there afterwards.
  await page.mouse.click(200, 500);
  await button(page, 'Suivant').click();
  await expect(stepTitle(page)).toHaveText('Votre Assistant');
  await button(page, 'Terminer').click();
  await expect(dialogs(page)).toHaveCount(0);

  await signIn(page, bank, customers.single);
  // Gives a second tour the time to appear before its absence is checked.
  await page.waitForTimeout(1000);
  await expect(stepTitle(page)).toHaveCount(0);
});
