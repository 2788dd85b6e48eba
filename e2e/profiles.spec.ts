/*
 * Checks that customers who share a device stay apart while they switch, add, rename and delete
 * profiles. The tests begin with a sign-in or with profiles planted in the browser's storage, then
 * act as one customer after another against a sandbox bank. To put an answer in the wrong moment,
 * a test holds it before the action that asks for it, waits until the request shows in the bank's
 * log or the page has moved on, and may then release it. What the page shows, or what its user
 * storage holds, tells whose data is in use.
 */
import type { Page } from '@playwright/test';
import {
  button,
  customers,
  enterNumber,
  expect,
  finishSignIn,
  homeAtRest,
  numberField,
  openSignIn,
  signIn,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { shareDevice, type StoredProfile } from './device';
import { back, follow, heading, tab, welcome } from './screens';

/**
 * The same name serves to hold the answer and to find its request in the log, so both speak of the
 * same call.
 */
const ACCOUNTS = 'liste-prestations-authsec.json';
const ALONE = "Vous ne disposez d'aucun autre identifiant sur ce périphérique";
const ADD = 'Ajouter un autre identifiant ZQ';
const RENAME = 'Renommer un identifiant ZQ';
const DELETE = 'Supprimer un identifiant ZQ';

/**
 * Takes only the first visible match, so a count of this locator is either 0 or 1, however often
 * the text appears.
 */
const shown = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first();
/** Only Camille has this account. */
const jointAccount = (page: Page) => page.getByRole('button', { name: /^Compte joint/ });
/**
 * Both customers who sign in here have such an account, so it proves that accounts are shown but
 * not whose they are. The joint account tells them apart.
 */
const ownAccount = (page: Page) => page.getByRole('button', { name: /^Compte courant/ }).first();
const nameField = (page: Page) => page.getByRole('textbox', { name: "Libellé de l'identifiant" });

/** Opens the list of profiles, as a link or a page of the bank does. */
const openProfiles = (page: Page) => follow(page, 'zqaction://gerer-identifiants');

/**
 * Needs the welcome page to be open. It ends when the sign-out button appears and doesn't wait for
 * any account, so tests can use it while the list of accounts is held back.
 */
const enter = async (page: Page, bank: Bank, number: string) => {
  await welcome(page).click();
  await finishSignIn(page, bank, number);
  await expect(button(page, 'Se déconnecter')).toBeVisible();
};

const closeMessage = async (page: Page, text: string) => {
  const message = page.getByRole('dialog');
  await expect(message).toContainText(text);
  await message.getByRole('button', { name: 'Fermer', exact: true }).click();
  // Waits until the message has gone, so that it can't cover the next press or be taken for a
  // later message.
  await expect(message).toBeHidden();
};

/** Starts with three customers on the device. The second one used it last. */
const startAmongThree = async (
  page: Page,
  profiles: readonly StoredProfile[] = [CAMILLE, BAPTISTE, KARIM],
) => {
  // Storage belongs to an origin, so the page must be open before profiles can be written to it.
  // The reload then makes the app start with them. The index counts from 0, so 1 is Baptiste.
  await page.goto('/');
  await shareDevice(page, profiles, { lastUsed: 1 });
  await page.reload();
  await expect(shown(page, 'Baptiste')).toBeVisible();
};

/**
 * These constants stand below the function that uses them as default values. This works because
 * defaults are evaluated at each call, and the tests call it after the whole module has loaded.
 */
const CAMILLE = { label: 'Camille' };
const BAPTISTE = { label: 'Baptiste' };
const KARIM = { label: 'Karim' };

/**
 * Values are stored as JSON. A missing key is read as the text "null", so the result is null both
 * for a missing value and for a stored null.
 */
const userValue = (page: Page, key: string) =>
  page.evaluate((name) => JSON.parse(localStorage.getItem(`@UserStore-storage/${name}`) ?? 'null'), key);

test('keeps two customers who share a device apart', async ({ page, bank }) => {
  // The test goes through three sign-ins, so it gets three times the usual time.
  test.slow();
  await signIn(page, bank, customers.camille);
  await expect(jointAccount(page)).toBeVisible();
  // Kept to recognise her stored values when the device comes back to her.
  const nameOfCamille = await userValue(page, 'idStat');
  await openProfiles(page);
  await expect(shown(page, ALONE)).toBeVisible();
  // With a single profile on the device, there is nothing to rename yet.
  await expect(shown(page, RENAME)).toHaveCount(0);
  await button(page, ADD).click();
  await expect(nameField(page)).toHaveAttribute('placeholder', 'Identifiant  2');

  // The bank doesn't answer her sign-out yet, and a double press creates only one profile.
  const release = bank.switches.hold('/logout.json');
  await button(page, 'Ajouter').dblclick();
  await expect(welcome(page)).toBeVisible();
  release();
  // Her token must not pass to the new profile, and neither may her number, which the empty field
  // shows below.
  expect(await userValue(page, 'authToken')).toBeNull();
  await welcome(page).click();
  await expect(numberField(page)).toHaveValue('');
  await finishSignIn(page, bank, customers.single);
  await expect(ownAccount(page)).toBeVisible();
  await expect(jointAccount(page)).toHaveCount(0);

  await openProfiles(page);
  await expect(heading(page, 'Dernier identifiant ZQ utilisé')).toBeVisible();
  await expect(heading(page, 'Autres identifiants ZQ')).toBeVisible();
  const profiles = page.getByRole('button', { name: /^Identifiant +\d$/ });
  // The profile used last comes first, so the last one in the list is hers. The exact list also
  // shows that the double press added one profile and not two.
  await expect(profiles).toHaveText(['Identifiant  2', 'Identifiant 1'], { useInnerText: true });

  // His accounts are still loading when he hands the device back to her.
  const answerAccounts = bank.switches.hold(ACCOUNTS);
  await profiles.last().click();
  await expect(welcome(page)).toBeVisible();
  // Her gauge may already have brought a new token for the device, so this compares another value.
  expect(await userValue(page, 'idStat')).toBe(nameOfCamille);
  // His accounts arrive only now, when the device is hers again. The joint account below must come
  // from her own sign-in.
  answerAccounts();
  await enter(page, bank, customers.camille);
  await expect(jointAccount(page)).toBeVisible();
});

test('shows accounts to nobody if they arrive after their customer has left', async ({ page, bank }) => {
  await startAmongThree(page);
  // Must come before the sign-in, because the home page asks for the accounts as soon as it opens.
  const answerAccounts = bank.switches.hold(ACCOUNTS);
  await enter(page, bank, customers.single);
  // Makes sure that the request is on its way before the customer leaves. Otherwise no late answer
  // would exist, and the test would pass without checking anything.
  await expect.poll(() => bank.log.read(ACCOUNTS).length).toBe(1);
  await openProfiles(page);
  // She gets no message if the sign-out of the former customer fails.
  bank.switches.fail('/logout.json', { times: 1 });
  await button(page, 'Camille').click();
  await expect(welcome(page)).toBeVisible();
  // The failed sign-out must have reached the bank first, or the missing message below would prove
  // nothing.
  await expect.poll(() => bank.log.read('/logout.json').length).toBe(1);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  answerAccounts();
  await enter(page, bank, customers.camille);
  await expect(jointAccount(page)).toBeVisible();
});

test('opens a link that arrives during a change of customer for the new customer', async ({ page, bank }) => {
  await startAmongThree(page);
  await enter(page, bank, customers.single);
  await openProfiles(page);
  // Nothing releases this answer, so the link and the new customer's sign-in have to work while
  // the former sign-out is still open.
  bank.switches.hold('/logout.json');
  await button(page, 'Camille').click();
  await expect.poll(() => bank.log.read('/logout.json').length).toBe(1);
  await follow(page, 'zqaction://cartes');
  await expect(shown(page, 'Camille')).toBeVisible();
  await finishSignIn(page, bank, customers.camille);
  // The link arrived before Camille signed in, and leads to the cards only after she has done so.
  await expect(heading(page, 'Vos cartes')).toBeVisible();
});

test('opens no page of the former customer with the browser’s arrows', async ({ page, bank }) => {
  await startAmongThree(page);
  await enter(page, bank, customers.single);
  await ownAccount(page).click();
  await expect(page.getByRole('tab', { name: 'À venir' })).toBeVisible();
  await openProfiles(page);
  await button(page, 'Camille').click();
  await expect(welcome(page)).toBeVisible();

  // Goes two steps back and two forward through a history that holds the former customer's pages.
  // The short wait leaves time for such a page to appear before each check.
  for (const press of ['goBack', 'goBack', 'goForward', 'goForward'] as const) {
    await page[press]();
    await page.waitForTimeout(300);
    await expect(welcome(page)).toBeVisible();
    await expect(shown(page, 'Camille')).toBeVisible();
  }
});

test.describe('a customer who opens the list', () => {
  // Each entry completes the title of a test and gives a way from an interrupted sign-in to the
  // list of profiles. They all start with the number field on the screen.
  for (const [name, leave] of [
    ['by the arrow of a sign-in', (page: Page) => back(page).click()],
    ['by a link during a sign-in', openProfiles],
    [
      'after a sign-in that they left with the browser’s arrow',
      async (page: Page) => {
        await page.goBack();
        // Waits until the sign-in has closed, so that the list opens from the page before it and
        // not from the sign-in.
        await expect(numberField(page)).toBeHidden();
        await openProfiles(page);
      },
    ],
    [
      'from "Autres" after a sign-in that they left by a link',
      async (page: Page) => {
        await follow(page, 'zqaction://accueil/contact');
        await tab(page, 'Autres').click();
        await button(page, /^Mes\s+identifiants$/).click();
      },
    ],
  ] as const) {
    test(`${name} is signed out`, async ({ page, bank }) => {
      bank.switches.setRemoteFlag('multiprofile_enabled', true);
      await startAmongThree(page);
      await enter(page, bank, customers.camille);
      await expect(jointAccount(page)).toBeVisible();
      await homeAtRest(bank);
      // The last request of a sign-in on a shared phone would open the next one by itself.
      await expect.poll(() => bank.log.read('peps_push_enrollment.json').length).toBe(1);
      // From here the bank no longer accepts the session. The app finds out with its next request,
      // so pressing the account brings up a sign-in.
      bank.switches.endSession();
      await jointAccount(page).click();
      await expect(numberField(page)).toBeVisible();
      await leave(page);
      const list = heading(page, 'Dernier identifiant ZQ utilisé');
      await expect(list).toBeVisible();
      // Asking for the home page shows whether the session survived. It must lead to a sign-in,
      // without the accounts that were there before.
      await follow(page, 'zqaction://accueil');
      await expect(numberField(page)).toBeVisible();
      await expect(jointAccount(page)).toHaveCount(0);
      // The history must still lead from the sign-in to the list, and from there to the welcome
      // page, with no page of the ended session between them.
      await page.goBack();
      await expect(list).toBeVisible();
      await page.goBack();
      await expect(welcome(page)).toBeVisible();
    });
  }

  // The opposite case: while the session is alive, a look at the list must not end it, and the
  // home page opens without a new sign-in.
  for (const [name, prepare] of [
    ['in a live session', async () => {}],
    [
      'from the page about their phone',
      async (page: Page) => {
        await tab(page, 'Autres').click();
        await button(page, /^Mon téléphone\s+sécurité$/).click();
        await expect(heading(page, 'Votre numéro de téléphone')).toBeVisible();
      },
    ],
  ] as const) {
    test(`${name} stays signed in`, async ({ page, bank }) => {
      await startAmongThree(page);
      await enter(page, bank, customers.camille);
      await prepare(page);
      await openProfiles(page);
      await expect(heading(page, 'Dernier identifiant ZQ utilisé')).toBeVisible();
      await follow(page, 'zqaction://accueil');
      await expect(jointAccount(page)).toBeVisible();
    });
  }
});

test.describe('with three profiles', () => {
  test('allows no other one until one is deleted or the bank lifts the limit', async ({ page, bank }) => {
    await startAmongThree(page);
    // The back arrow of the welcome page leads to the list of profiles.
    await back(page).click();
    await expect(button(page, ADD)).toBeDisabled();
    await shown(page, DELETE).click();
    // Nothing is chosen at first, so there is nothing to delete until a radio button is pressed.
    await expect(button(page, 'Supprimer')).toBeDisabled();
    await page.getByRole('radio', { name: 'Karim' }).click();
    await button(page, 'Supprimer').click();
    await expect(
      shown(page, 'La suppression du profil "Karim" empêchera son utilisation sur ce périphérique.'),
    ).toBeVisible();
    await button(page, 'Oui').click();
    await expect(page.getByRole('radio')).toHaveText(['Camille', 'Baptiste']);
    await back(page).click();
    await expect(button(page, ADD)).toBeEnabled();

    // A maximum of 0 stands for no limit. The flag is set before the device gets its three
    // profiles again, so the same number that blocked the button above now leaves it enabled.
    bank.switches.setRemoteFlag('max_profiles', 0);
    await startAmongThree(page);
    await back(page).click();
    await expect(button(page, ADD)).toBeEnabled();
  });
});

test('accepts a new name for a profile only if no other one has it', async ({ page }) => {
  await startAmongThree(page);
  await back(page).click();
  await shown(page, RENAME).click();
  await button(page, 'Baptiste').click();
  await expect(nameField(page)).toHaveValue('Baptiste');
  // Only the profile being renamed stays on the screen, so the name typed next can't be confused
  // with a button.
  await expect(button(page, 'Camille')).toHaveCount(0);
  await nameField(page).fill('Camille');
  await button(page, 'Valider').click();
  await closeMessage(page, 'Ce nom est déjà utilisé. Veuillez donner un autre nom à cet Identifiant');

  // Without a letter in the field, the profile keeps its name.
  await nameField(page).fill('   ');
  await button(page, 'Valider').click();
  // The blank name was not accepted as a new one: the profile is back under its old name and can
  // be chosen again.
  await button(page, 'Baptiste').click();
  await nameField(page).fill('Papa');
  await button(page, 'Valider').click();
  await expect(button(page, 'Papa')).toBeVisible();
  // The new name has to appear in the list of profiles and on the welcome page too, not just where
  // it was changed.
  await back(page).click();
  await expect(button(page, 'Papa')).toBeVisible();
  await back(page).click();
  await expect(welcome(page)).toBeVisible();
  await expect(shown(page, 'Papa')).toBeVisible();
});

test('doesn’t delete the profile of a customer who approves operations on this device', async ({
  page,
  bank,
}) => {
  // The same identifier goes to the bank, the platform and the stored profile. The app can only
  // link the three if they agree.
  const seaId = bank.switches.enrolPhone(customers.camille);
  // Runs before the page's own scripts at each load, so it has to be added before the first visit.
  // It also runs in frames, and one with an opaque origin reports "null" and is left alone.
  await page.addInitScript((id) => {
    if (window.origin !== 'null') {
      globalThis.__platform = { oobProfiles: [{ seaId: id, status: 'ACTIVATED' }] };
    }
  }, seaId);
  await startAmongThree(page, [{ ...CAMILLE, user: { seaId } }, BAPTISTE, KARIM]);
  await back(page).click();
  await expect(button(page, 'Camille Vigilo')).toBeVisible();
  await shown(page, DELETE).click();
  await page.getByRole('radio', { name: 'Camille' }).click();
  await button(page, 'Supprimer').click();
  await expect(
    shown(page, 'Pour supprimer ce profil, vous devez au préalable désactiver le Vigilo'),
  ).toBeVisible();
  // The message offers no way to confirm, and closing it leaves the choice and all three profiles
  // as they were.
  await expect(button(page, 'Oui')).toHaveCount(0);
  await button(page, 'Annuler').last().click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByRole('radio', { name: 'Camille' })).toBeChecked();
  await expect(page.getByRole('radio')).toHaveCount(3);
});

/**
 * Stops at the question and answers nothing, so the caller decides what happens next. It opens the
 * list by a link and therefore works from any page of a signed-in customer.
 */
const askToDelete = async (page: Page, name: string) => {
  await openProfiles(page);
  await shown(page, DELETE).click();
  await page.getByRole('radio', { name }).click();
  await button(page, 'Supprimer').click();
  await expect(heading(page, "Suppression de l'identifiant")).toBeVisible();
};

test('keeps the current customer if they leave the list without a choice, until they delete their own profile', async ({
  page,
  bank,
}) => {
  await startAmongThree(page);
  await back(page).click();
  await expect(heading(page, 'Dernier identifiant ZQ utilisé')).toBeVisible();
  // Nobody has signed in yet, and leaving the list without a choice must bring back the customer
  // who used the device last.
  await back(page).click();
  await expect(shown(page, 'Baptiste')).toBeVisible();
  await enter(page, bank, customers.single);

  // Deleting someone else's profile doesn't touch the session: two steps back, his own accounts
  // are still open.
  await askToDelete(page, 'Karim');
  await button(page, 'Oui').click();
  await expect(page.getByRole('radio')).toHaveText(['Camille', 'Baptiste']);
  await back(page).click();
  await back(page).click();
  await expect(ownAccount(page)).toBeVisible();

  // Deleting his own profile ends his session, so the app returns to the welcome page instead of
  // the list.
  await askToDelete(page, 'Baptiste');
  await button(page, 'Oui').click();
  await expect(welcome(page)).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await enter(page, bank, customers.camille);
  await jointAccount(page).click();
  // An operation of her joint account shows that her profile still works after the two others were
  // deleted.
  await expect(page.getByText('VIR MME CAMILLE MOREAU').first()).toBeVisible();
});

test('shows a message if a deletion fails, and keeps every customer’s data', async ({ page, bank }) => {
  await startAmongThree(page);
  await enter(page, bank, customers.single);
  await askToDelete(page, 'Baptiste');
  // Puts a property on the document itself, which hides the inherited one and throws when the app
  // reads the cookies during the deletion. It must be configurable, or it couldn't be removed
  // again below.
  await page.evaluate(() =>
    Object.defineProperty(document, 'cookie', {
      configurable: true,
      get: () => {
        throw new Error('no cookies');
      },
    }),
  );
  await button(page, 'Oui').click();
  await expect(page.getByRole('dialog')).toContainText('Le service est momentanément indisponible.');
  // Removing the property uncovers the browser's own cookies, so the app works normally again when
  // the message closes.
  await page.evaluate(() => delete (document as { cookie?: string }).cookie);
  await closeMessage(page, 'Le service est momentanément indisponible.');
  await expect(welcome(page)).toBeVisible();
  // The customer is signed out, but the failed deletion has left the profile on the device.
  await expect(shown(page, 'Baptiste')).toBeVisible();
});

test('opens the accounts of the chosen customer with their fingerprint', async ({ page, bank }) => {
  // The platform must be in place before the app starts, so this comes before the first visit.
  await page.addInitScript(() => {
    globalThis.__platform = { biometricSensor: { type: 'ANDROID_BIOMETRIC', answer: 'recognised' } };
  });
  const consentOf = (number: string) => ({ jetonPDC: bank.switches.agreeToBiometrics(number) });
  // Camille's consent is part of her stored profile. Baptiste is the customer in use, so his goes
  // directly under the key of the current user, as JSON like the other values there.
  await startAmongThree(page, [{ ...CAMILLE, user: consentOf(customers.camille) }, BAPTISTE, KARIM]);
  await page.evaluate(
    ({ jetonPDC }) => localStorage.setItem('@UserStore-storage/jetonPDC', JSON.stringify(jetonPDC)),
    consentOf(customers.single),
  );
  await enter(page, bank, customers.single);
  await openProfiles(page);
  await button(page, 'Camille').click();
  await enter(page, bank, customers.camille);

  // Offered only now, because the sign-ins above go through the number and the code.
  bank.switches.offer([
    { type_proc: 'authbio', priorite: 1 },
    { type_proc: 'authniv2', priorite: 2 },
  ]);
  // No number or code is typed here: one press on the welcome page has to be enough. The count of
  // joint accounts, 0 for Baptiste and 1 for Camille, shows that the fingerprint opened the
  // accounts of the chosen customer.
  for (const [name, joint] of [
    ['Baptiste', 0],
    ['Camille', 1],
  ] as const) {
    await openProfiles(page);
    await button(page, name).click();
    await welcome(page).click();
    await expect(ownAccount(page)).toBeVisible();
    await expect(jointAccount(page)).toHaveCount(joint);
  }
});

/**
 * Made-up values that the bank never gave out. If a late answer overwrites one of them, the
 * comparison at the end fails.
 */
const NEXT_CUSTOMER = { authToken: 'token of the next', idStat: 'the next' };

test('stores nothing for the next customer if the bank answers a sign-in after the change', async ({
  page,
  bank,
}) => {
  await openSignIn(page);
  await enterNumber(page, customers.single);
  await typeSecretCode(page, bank);
  // The change to the second customer has already begun.
  await shareDevice(page, [CAMILLE, { ...BAPTISTE, user: NEXT_CUSTOMER }], {
    lastUsed: 1,
    isSwitchUnderWay: true,
  });
  // Held before the code is confirmed, so that the answer can arrive after the customer has left
  // the sign-in.
  const answerSignIn = bank.switches.hold('/sec/vk/authent.json');
  await button(page, 'Valider le code secret').click();
  // The request must have reached the bank before the page moves on, or there would be no late
  // answer to test.
  await expect.poll(() => bank.log.read('/sec/vk/authent.json').length).toBe(1);

  // Holds back the next customer's gauge. The bank doesn't know their token, and would refuse it.
  bank.switches.hold('meteo2.json');
  await follow(page, 'zqaction://entry');
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  answerSignIn();
  // Nothing on the screen shows that an answer was ignored, so this leaves the app time to store
  // it wrongly before the values are read.
  await page.waitForTimeout(500);
  for (const [key, value] of Object.entries(NEXT_CUSTOMER)) {
    expect(await userValue(page, key)).toBe(value);
  }
  await button(page, 'Accéder à mes comptes').click();
  // The late answer must not open a session either: the next customer is still asked for a number.
  await expect(numberField(page)).toBeVisible();
});
