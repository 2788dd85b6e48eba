/*
 * Runs browser journeys in which a customer turns on sign-in by fingerprint, refuses it, loses the
 * bank's answer or shares the device with another customer. The sensor and the sign-in count are
 * planted in the page before the application loads, and the sign-in then brings up the invitation
 * that leads to the switch, the conditions and the approval. State sits in two places: the page's
 * localStorage, and the bank, whose switches steer its answers and whose log records the requests.
 * A switch must therefore be set before the request it affects, and the log cleared before the
 * step that is counted.
 */
import type { Page } from '@playwright/test';
import {
  activatePhone,
  button,
  currentAccounts,
  customers,
  enterSecretCode,
  expect,
  ownPhone,
  signIn,
  test,
  type Bank,
} from './bank';
import { follow, said, signOut, tab } from './screens';

const customer = customers.single;
const INVITATION = 'Souhaitez-vous utiliser la biométrie pour vos futures connexions à l’Appli ZQ';
const ACTIVATE = 'Activer la biométrie';
/**
 * The same name serves to hold back the answer and to count the requests in the bank's log.
 */
const SIGN = 'pdcsign.json';

const dialog = (page: Page) => page.getByRole('dialog');
/**
 * Playwright refuses to act on a locator that matches several elements, so only the switch on show
 * is kept.
 */
const toggle = (page: Page) => page.getByRole('switch', { name: 'Biométrie' }).filter({ visible: true });
const shownButton = (page: Page, name: string) => button(page, name).filter({ visible: true });
const accept = (page: Page) => button(page, 'Accepter');
/**
 * Gives a locator, not a boolean, so it has to go through an awaited expect.
 */
const isActivated = (page: Page) => said(page, 'a bien été activée sur votre terminal.');

/**
 * Gives null if the key is absent. The journeys rely on that to tell that nothing was saved.
 */
const stored = (page: Page, key: string) =>
  page.evaluate((name) => localStorage.getItem(`@UserStore-storage/${name}`), key);

/**
 * Adds a sensor that knows the owner's finger, and sets how many times they have signed in on this device.
 */
const ownSensor = (page: Page, connexionCount = 0, type = 'ANDROID_BIOMETRIC') =>
  page.addInitScript(
    ([count, sensorType]) => {
      // An init script also runs in documents with an opaque origin, whose origin reads as the
      // text "null". Touching localStorage there throws.
      if (window.origin === 'null') {
        return;
      }
      // The spread keeps what other scripts have already put on the platform object. If there is
      // none yet, spreading undefined adds nothing.
      globalThis.__platform = {
        ...globalThis.__platform,
        biometricSensor: { type: sensorType, answer: 'recognised' },
      };
      // This runs again at each page load, so it writes the count only if none is stored.
      // Otherwise a reload would undo a later count, such as the 4 that one journey sets. A stored
      // "0" is a non-empty string and is kept as well.
      if (!localStorage.getItem('@UserStore-storage/connexionCount')) {
        localStorage.setItem('@UserStore-storage/connexionCount', count);
      }
    },
    [String(connexionCount), type] as const,
  );

const approve = async (page: Page, bank: Bank) => {
  await button(page, "Accepter l'opération").click();
  await enterSecretCode(page, bank);
};

/** Signs in and goes on to the question whether the customer agrees. */
const reachConditions = async (page: Page, bank: Bank) => {
  await ownPhone(page, bank, customer);
  // The script acts only on documents loaded after it was added, so the sensor has to come before
  // the sign-in.
  await ownSensor(page, 1);
  await signIn(page, bank, customer);
  await button(page, ACTIVATE).click();
  await toggle(page).click();
  await expect(accept(page)).toBeVisible();
};

test('lets a customer activate their fingerprint after an invitation, and then sign in without a code', async ({
  page,
  bank,
}) => {
  await ownPhone(page, bank, customer);
  await ownSensor(page, 1);
  await signIn(page, bank, customer);
  await expect(dialog(page)).toContainText(INVITATION);
  await button(page, ACTIVATE).click();
  await expect(toggle(page)).not.toBeChecked();
  await toggle(page).click();
  await accept(page).click();
  const title = page.getByRole('heading', { name: 'Activation de la connexion par biométrie' });
  await expect(title).toBeVisible();
  // The line below a long title ends at the margin of the page.
  const [line, text] = [await title.getByTestId('title-line').boundingBox(), await title.boundingBox()];
  // The left margin of the title is taken as the right margin too. On a page 400 wide with a title
  // at 16, the line may end at 384 at most. A missing box would be null and throw here, which is
  // why the title is awaited first.
  expect(line!.x + line!.width).toBeLessThanOrEqual(page.viewportSize()!.width - text!.x);
  await approve(page, bank);
  await expect(isActivated(page)).toBeVisible();
  await button(page, "Retour à l'accueil").click();
  await expect(currentAccounts(page)).toBeVisible();

  await signOut(page);
  // Without this, the requests of the first sign-in, which used the code, would count in the two
  // checks below.
  bank.log.clear();
  await button(page, 'Accéder à mes comptes').click();
  await expect(currentAccounts(page)).toBeVisible();
  expect(bank.log.read('ktoken/authent.json')).toHaveLength(1);
  expect(bank.log.read('gen_crypto.json')).toEqual([]);
});

test('keeps the fingerprint off if the bank refuses it, and lets the customer try again', async ({
  page,
  bank,
}) => {
  await reachConditions(page, bank);
  // These are functions so that each fault is set just before its own round, not all at once.
  const refusals = [
    () => bank.switches.refuseConsent('refused'),
    () => bank.switches.refuseDeviceKey('forbidden_terminal'),
    // The bank's proof was in the answer that got lost.
    () => bank.switches.loseAnswer('pdcsign.json', { isLineBroken: true }),
    () => bank.switches.fail('pdctrans.json', { raison: 'err_is', times: 1 }),
  ];
  for (const refuse of refusals) {
    refuse();
    await accept(page).click();
    // The last fault strikes at pdctrans.json, before there is an operation to approve, so that
    // round goes straight to the error. The test goes by position: a fault added at the end of the
    // list would be the one that skips the approval.
    if (refuse !== refusals.at(-1)) {
      await approve(page, bank);
    }
    await expect(dialog(page)).toContainText('Service momentanément indisponible');
    await dialog(page).getByRole('button', { name: 'Fermer', exact: true }).click();
    await expect(dialog(page)).toBeHidden();
    await expect(accept(page)).toBeEnabled();
    // Both keys must be empty after each round, also after the lost answer, so that no
    // half-finished activation stays on the device.
    expect([await stored(page, 'jetonPDC'), await stored(page, 'tokenBioMetaData')]).toEqual([null, null]);
  }
  // This time the customer refuses on the phone, which leads back to the conditions without an
  // error message.
  await accept(page).click();
  await button(page, "Refuser l'opération").click();
  await button(page, 'Retour').click();
  await expect(accept(page)).toBeEnabled();
  await expect(dialog(page)).toBeHidden();
  await button(page, 'Refuser').click();
  await expect(toggle(page)).not.toBeChecked();
});

test('leads from the switch to the activation of the Vigilo and back, if the phone isn’t activated', async ({
  page,
  bank,
}) => {
  // There is no call of ownPhone here, and that is what leaves the phone without an activation.
  await ownSensor(page, 1);
  await signIn(page, bank, customer);
  await button(page, ACTIVATE).click();
  await toggle(page).click();
  await expect(dialog(page)).toContainText(
    "Pour vous connecter à z'Idade ZQ par la biométrie, activez dès maintenant le Vigilo",
  );
  await dialog(page).getByRole('button', { name: 'Fermer', exact: true }).click();
  await expect(dialog(page)).toBeHidden();
  await expect(toggle(page)).not.toBeChecked();

  await toggle(page).click();
  await dialog(page).getByRole('button', { name: 'Activer' }).click();
  await expect(dialog(page)).toBeHidden();

  // The bank refuses the phone's name, then the customer cancels. Both times, the activation starts again.
  bank.switches.fail('/oobDevice/activationData', { times: 1 });
  const name = page.getByRole('textbox', { name: 'Nom du périphérique' });
  // Each entry is one way out of the naming step. The first uses up the single failure set above,
  // so the second round and the final activation meet a bank that accepts the name.
  for (const leave of [
    async () => {
      await button(page, 'Valider').click();
      await dialog(page).getByRole('button', { name: 'Fermer', exact: true }).click();
    },
    () => page.getByText('Annuler', { exact: true }).click(),
  ]) {
    await shownButton(page, 'Activer').click();
    await expect(page.getByRole('group', { name: 'Page 1 sur 5' })).toBeVisible();
    await shownButton(page, 'Activer').click();
    // The field gets a name without any typing. Waiting for it makes sure that the step is ready
    // before the customer leaves it.
    await expect(name).not.toHaveValue('');
    await leave();
    await expect(name).toBeHidden();
  }
  await activatePhone(page, bank);
  await toggle(page).click();
  await expect(accept(page)).toBeVisible();
});

test('invites less often after "Pas maintenant", and never again after "Ne plus demander"', async ({
  page,
  bank,
}) => {
  await ownSensor(page, 1);
  await signIn(page, bank, customer);
  await page.getByText('Pas maintenant').click();
  await expect(dialog(page)).toBeHidden();
  expect(await stored(page, 'biometricModalNotNowPressed')).toBe('true');
  await signOut(page);

  // Stands in for further sign-ins: the customer was invited at a count of 1 and is invited again
  // at 4. The sensor's script leaves this value alone, because a count is already stored.
  await page.evaluate(() => localStorage.setItem('@UserStore-storage/connexionCount', '4'));
  await signIn(page, bank, customer);
  await expect(dialog(page)).toContainText(INVITATION);
  await page.getByText('Ne plus demander').click();
  await expect(dialog(page)).toBeHidden();
  expect(await stored(page, 'biometricModalDisable')).toBe('true');
});

test('asks each question once for a sign-in, even if the tour of a section opens the home page anew', async ({
  page,
  bank,
}) => {
  // With this flag there are two questions after the sign-in instead of one. The checks below
  // match words common to both, so they don't depend on which comes first.
  bank.switches.setRemoteFlag('display_new_accueil_introduction', true);
  await ownSensor(page, 9);
  await signIn(page, bank, customer);
  await page.evaluate(() => localStorage.setItem('@GlobalStorage-storage/playCartesOnboarding', 'true'));
  await expect(dialog(page)).toContainText(/Souhaitez-vous/);
  await page.keyboard.press('Escape');
  await expect(dialog(page)).toContainText(/Souhaitez-vous/);
  await page.keyboard.press('Escape');
  await expect(dialog(page)).toHaveCount(0);

  await tab(page, 'Cartes').click();
  await button(page, 'Passer').click();
  await tab(page, 'Accueil').click();
  await expect(currentAccounts(page)).toBeVisible();
  // An invitation waits for a moment before it shows.
  await page.waitForTimeout(1000);
  await expect(dialog(page)).toHaveCount(0);
});

/**
 * Agrees with the secret code instead of an approval on the phone, so that the screen which asked stays open.
 * Returns a function that releases the bank's answer.
 */
const signWithCode = async (page: Page, bank: Bank) => {
  bank.switches.signBy('VK');
  await reachConditions(page, bank);
  // Has to come before the customer agrees, or the answer could get through before it is held.
  const answer = bank.switches.hold(SIGN);
  // The double press must start one operation, which the count of pdctrans.json below confirms.
  await accept(page).dblclick();
  await enterSecretCode(page, bank);
  // Once this passes, the request has reached the bank and its answer is pending, so callers can
  // leave the screen knowing that the answer will come late.
  await expect.poll(() => bank.log.read(SIGN).length).toBe(1);
  expect(bank.log.read('pdctrans.json')).toHaveLength(1);
  return answer;
};

const goBack = (page: Page) => button(page, "Retour à l'écran précédent").click();

test('tells a customer who has gone back that the fingerprint is active, once the bank answers', async ({
  page,
  bank,
}) => {
  const answer = await signWithCode(page, bank);
  // After the signature, the customer can no longer refuse.
  await expect(button(page, 'Refuser')).toBeDisabled();
  await goBack(page);
  await expect(toggle(page)).toBeVisible();
  answer();
  await expect(isActivated(page)).toBeVisible();
  await goBack(page);
  await expect(currentAccounts(page)).toBeVisible();
});

test('stores nothing of an answer that arrives after the sign-out', async ({ page, bank }) => {
  const answer = await signWithCode(page, bank);
  // The first step back leads to the screen with the switch, the second to the home page, where
  // the customer signs out.
  await goBack(page);
  await goBack(page);
  await signOut(page);
  answer();
  // The values are null already, so the check would pass at once. The pause gives a late answer
  // time to be stored wrongly.
  await page.waitForTimeout(500);
  expect([await stored(page, 'jetonPDC'), await stored(page, 'tokenBioMetaData')]).toEqual([null, null]);
  await expect(dialog(page)).toBeHidden();
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
});

test('lets each customer of a device use their own fingerprint, and turn it off for themselves', async ({
  page,
  bank,
}) => {
  const openProfiles = () => follow(page, 'zqaction://gerer-identifiants');
  const choose = async (name: string) => {
    await openProfiles();
    await button(page, name).click();
    await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  };
  // Puts the bank's proof straight into storage instead of going through the activation. The page
  // must already be open at the application's address, hence the visit to "/" before the first
  // call.
  const agree = (number: string) =>
    page.evaluate(
      (proof) => localStorage.setItem('@UserStore-storage/jetonPDC', JSON.stringify(proof)),
      bank.switches.agreeToBiometrics(number),
    );
  const enterByFinger = async () => {
    bank.log.clear();
    await button(page, 'Accéder à mes comptes').click();
    await expect(currentAccounts(page)).toBeVisible();
    expect(bank.log.read('gen_crypto.json')).toEqual([]);
  };
  /** Only Camille has this account. */
  const jointAccount = page.getByRole('button', { name: /^Compte joint/ });

  await ownSensor(page, 2);
  await page.goto('/');
  await agree(customers.camille);
  await signIn(page, bank, customers.camille);
  await openProfiles();
  await button(page, 'Ajouter un autre identifiant ZQ').click();
  await button(page, 'Ajouter').click();
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  // Both customers' proofs are written under the same key, so each is written just before its own
  // customer signs in.
  await agree(customers.single);
  await signIn(page, bank, customers.single);
  bank.switches.offer([
    { type_proc: 'authbio', priorite: 1 },
    { type_proc: 'authniv2', priorite: 2 },
  ]);

  await choose('Identifiant 1');
  await enterByFinger();
  await expect(jointAccount).toBeVisible();
  await page.getByText('Pas maintenant').click();

  await choose('Identifiant 2');
  await enterByFinger();
  await expect(jointAccount).toHaveCount(0);
  await button(page, ACTIVATE).click();
  // The switch is on without having been pressed, because this customer's proof was stored
  // earlier.
  await expect(toggle(page)).toBeChecked();
  await toggle(page).click();
  await expect(toggle(page)).not.toBeChecked();
  await goBack(page);
  await signOut(page);
  await button(page, 'Accéder à mes comptes').click();
  // With the fingerprint off, the same button now leads to the field for the identifier. The other
  // customer's sign-in below must still work by finger.
  await expect(page.getByRole('textbox', { name: 'Saisissez votre identifiant' })).toBeVisible();

  await choose('Identifiant 1');
  await enterByFinger();
  await expect(jointAccount).toBeVisible();
});
