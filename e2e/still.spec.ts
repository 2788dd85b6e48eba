/*
 * Checks that a screen stays still once it is shown, that the tabs open without loading code, and
 * that late alerts neither hold back nor push away the accounts. The first tests are generated
 * from a table of roads, each with a preparation, one measured press and the part that appears
 * last. A script added before the first page loads collects the movements in a global of the page.
 * The tests take a start time from the page's clock just before the press, and movementsSince
 * keeps what came later.
 */
import type { Page } from '@playwright/test';
import { noteMovements, type Movement } from '../bench/scripts';
import {
  button,
  currentAccounts,
  customers,
  enterNumber,
  enterSecretCode,
  expect,
  finishSignIn,
  giveUpSignIn,
  openSignIn,
  signIn,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { follow, heading, shown, signOut, tab } from './screens';

/**
 * Matching buttons that are in the document but not visible are skipped, and the first visible one
 * is pressed.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();

/**
 * Stops before "Suivant", because this press is measured in one road and belongs to the
 * preparation in another.
 */
const fillTransfer = async (page: Page) => {
  await tab(page, 'Virements').click();
  await press(page, 'Virements');
  await press(page, /Compte courant/);
  await press(page, /Compte joint/);
  await page.getByRole('textbox', { name: 'Montant' }).filter({ visible: true }).fill('12,50');
  await press(page, 'Valider le montant');
  await press(page, /^Virement classique/);
  await press(page, 'Loyer');
};

type Road = {
  /**
   * Runs before the measurement starts, so movements on the way don't count.
   */
  before: (page: Page, bank: Bank) => Promise<unknown>;
  press: (page: Page) => Promise<unknown>;
  /** Returns the part that appears last. */
  last: (page: Page) => ReturnType<Page['locator']>;
};

const roads: Record<string, Road> = {
  'the home page of a returning customer without alerts': {
    before: async (page, bank) => {
      // The first sign-in and the sign-out make this a returning customer. The second sign-in
      // stops after the code is typed, because sending it is the measured press.
      await signIn(page, bank, customers.single);
      await signOut(page);
      await openSignIn(page);
      await enterNumber(page, customers.single);
      await typeSecretCode(page, bank);
    },
    press: (page) => button(page, 'Valider le code secret').click(),
    last: (page) => button(page, 'Voir les offres Cashback'),
  },
  'an account with refunds': {
    before: signIn,
    press: (page) => press(page, /^Compte courant/),
    last: (page) => button(page, 'Voir mes opérations de remboursement'),
  },
  'a card': {
    before: async (page, bank) => {
      await signIn(page, bank);
      await tab(page, 'Cartes').click();
    },
    press: (page) => press(page, /^Carte Premier/),
    last: (page) => button(page, 'Augmenter le plafond de paiement'),
  },
  'a transfer that the bank checks': {
    before: async (page, bank) => {
      await signIn(page, bank);
      await fillTransfer(page);
    },
    press: (page) => press(page, 'Suivant'),
    last: (page) => shown(page, 'Gratuit'),
  },
  'the home page after a transfer': {
    before: async (page, bank) => {
      await signIn(page, bank);
      await fillTransfer(page);
      await press(page, 'Suivant');
      await press(page, 'Valider le virement');
      await enterSecretCode(page, bank);
      // The transfer must be confirmed before the measured press leaves for the home page.
      await expect(shown(page, 'a bien été pris en compte le')).toBeVisible();
    },
    press: (page) => tab(page, 'Accueil').click(),
    last: (page) => page.getByRole('button', { name: /^Compte courant.*2 834,86/ }),
  },
};

/** Text moves a little when its font has loaded. Movements up to this size don't count. */
const OF_FONTS = 0.0005;

const movementsSince = async (page: Page, start: number) => {
  const movements = await page.evaluate(() => (globalThis as unknown as { movements: Movement[] }).movements);
  // Both comparisons are strict: a movement of exactly 0.0005 is dropped like one of 0.0004, while
  // one of 0.001 is kept.
  return movements.filter(({ startTime, value }) => startTime > start && value > OF_FONTS);
};

// Two delays and five roads make ten tests.
for (const delay of [0, 400]) {
  for (const [name, road] of Object.entries(roads)) {
    test(`${name} doesn't move once it is on screen, with answers after ${delay} ms`, async ({
      page,
      bank,
    }) => {
      // Must come before the preparation, because the script runs only in documents loaded after
      // this call.
      await page.addInitScript(noteMovements);
      await road.before(page, bank);
      await page.waitForTimeout(500);
      // Set after the preparation, so that only the answers to the measured press are slowed down.
      bank.switches.delay('', delay);
      // Read inside the page, since the start times of the movements follow the same clock.
      const start = await page.evaluate(() => performance.now());
      await road.press(page);
      await expect(road.last(page)).toBeVisible();
      // A late answer could still push things around after the last part has appeared.
      await page.waitForTimeout(500);
      expect(await movementsSince(page, start)).toEqual([]);
    });
  }
}

test('opens each tab at the first press without loading code', async ({ page, bank }) => {
  await signIn(page, bank);
  // The code of the tabs loads a moment after the home page, and later on a busy machine.
  const countLoadedTabs = () =>
    page.evaluate(
      () =>
        performance
          .getEntriesByType('resource')
          .filter(({ name }) => /\/(?:TransfersHubScreen|CardList|Others|Contact)-\w+\.js$/.test(name))
          .length,
    );
  // All four files must be there before scripts are blocked, otherwise a tab could fail just
  // because the machine is slow.
  await expect.poll(countLoadedTabs).toBe(4);
  // From here on, a request for a script fails, so a tab that still needed code couldn't show its
  // heading.
  await page.route('**/*.js', (route) => route.abort());
  for (const [name, title] of [
    ['Virements', 'Virements'],
    ['Cartes', 'Vos cartes'],
    ['Contact', 'Contact'],
    ['Autres', 'Autres'],
  ]) {
    await tab(page, name).click();
    await expect(heading(page, title)).toBeVisible();
  }
});

test('shows the accounts even if the alerts are slow', async ({ page, bank }) => {
  const release = bank.switches.hold('alertesnonlues-authsec.json');
  await openSignIn(page);
  await finishSignIn(page, bank, customers.single);
  await expect(currentAccounts(page)).toBeVisible();
  await expect(button(page, 'Voir les offres Cashback')).toBeVisible();
  // The alerts are held until both checks have passed, so neither can have depended on them.
  release();
});

test('keeps the accounts where the customer scrolled them when the alerts load again', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await follow(page, 'zqaction://autres/rib');
  await finishSignIn(page, bank, customers.camille);
  await expect(button(page, /^Compte joint/)).toBeVisible();
  bank.switches.endSession();
  await tab(page, 'Accueil').click();
  // Leaves the home page open with the session still ended. The press on the savings account then
  // asks for the sign-in.
  await giveUpSignIn(page);
  const savings = page.getByRole('button', { name: /^Livret A/ });
  await savings.click();
  await finishSignIn(page, bank, customers.camille);
  await expect(heading(page, 'Livret A')).toBeVisible();
  await page.goBack();
  // Waits until the alert is in the document, so the position is checked after the content that
  // could have moved it.
  await expect(page.getByText('Solde sous le seuil choisi')).toBeAttached();
  await expect(savings).toBeInViewport();
});

test('shows late accounts together with the alerts, if these follow soon', async ({ page, bank }) => {
  await page.addInitScript(noteMovements);
  await page.goto('/');
  await follow(page, 'zqaction://virements');
  await finishSignIn(page, bank, customers.single);
  await expect(heading(page, 'Virements')).toBeVisible();
  // If both are requested at the press, the accounts arrive 100 ms before the alerts. Accounts
  // drawn at once and then pushed by what follows would be noted as a movement.
  bank.switches.delay('liste-prestations-authsec.json', 800);
  bank.switches.delay('alertesnonlues-authsec.json', 900);
  const start = await page.evaluate(() => performance.now());
  await tab(page, 'Accueil').click();
  await expect(button(page, 'Voir les offres Cashback')).toBeVisible();
  await page.waitForTimeout(500);
  expect(await movementsSince(page, start)).toEqual([]);
});
