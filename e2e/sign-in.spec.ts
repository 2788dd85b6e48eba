/*
 * Covers the ways to sign in, by secret code, by a code sent by SMS, by finger and by approval on
 * the phone, and what follows when one of them is declined, refused or lost. `bank.switches.offer`
 * sets the procedures that the bank proposes, and the application goes through them by priority.
 * The biometric sensor is an object in `globalThis.__platform`, whose `answer` decides how a
 * prompt ends. The switches have to be set before the button that starts the sign-in is pressed,
 * and the requests in `bank.log` show what was really sent.
 */
import type { Page } from '@playwright/test';
import { openDetail, openMenu } from './accountDetail';
import {
  SECRET_CODE,
  button,
  closeMessage,
  currentAccounts,
  customers,
  enterNumber,
  enterSecretCode,
  expect,
  finishSignIn,
  giveUpSignIn,
  homeAtRest,
  numberField,
  openSignIn,
  ownPhone,
  signIn,
  smsCode,
  test,
  type Bank,
} from './bank';
import { heading, payloadLink, signOut, startWith } from './screens';

const ACCESS = 'Accéder à mes comptes';

/**
 * Returns functions, so nothing is clicked until a test calls them. The button of the application
 * and the back key of the browser take different paths and must have the same effect.
 */
const waysBack = (page: Page) => [
  () => button(page, "Retour à l'écran précédent").click(),
  () => page.goBack(),
];

/** Returns everything that the page has reported or stored, as one text. */
const told = (page: Page) =>
  page.evaluate(() =>
    JSON.stringify([globalThis.__platform, Object.entries(localStorage), location.href, document.title]),
  );

test('shows the date of the last connection after a sign-in', async ({ page, bank }) => {
  await openSignIn(page);
  await finishSignIn(page, bank, customers.camille);
  // Checked first, because the message disappears soon.
  await expect(page.getByRole('alert')).toHaveText(
    /^Dernière connexion depuis le service mobile\s*le \d{1,2}(er)? \p{L}+ \d{4}$/u,
  );
  await expect(currentAccounts(page)).toBeVisible();
  // Checked at the end, when the sign-in has had every occasion to report or store the code.
  expect(await told(page)).not.toContain(SECRET_CODE);
});

test('a professional customer gets a link to their own application', async ({ page, bank }) => {
  await openSignIn(page);
  await finishSignIn(page, bank, '90000003');
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByText('Etes-vous au bon endroit ?')).toBeVisible();
  await expect(dialog.getByRole('button', { name: "Télécharger Z'Idade ZQ PRO" })).toBeVisible();
});

test('on a new device, a code by SMS follows the secret code, and is neither stored nor reported', async ({
  page,
  bank,
}) => {
  await openSignIn(page);
  await finishSignIn(page, bank, customers.newDevice);
  await button(page, 'Recevoir le code de sécurité par téléphone').click();

  const field = page.getByRole('textbox', { name: 'Code de sécurité à 6 caractères' });
  // A wrong code first, to show that the same field can be used again after the refusal.
  await field.fill('wrong1');
  await button(page, 'Valider le code de sécurité').click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Le code de sécurité saisi est incorrect');
  await dialog.getByRole('button', { name: 'Fermer', exact: true }).click();
  // The message has to be gone before the field is used again, as an open dialog would cover it.
  await expect(dialog).toBeHidden();

  const code = await smsCode(bank);
  // Entered in small letters, although it is compared below as the bank has sent it: the customer
  // needn't mind the case.
  await field.fill(code.toLowerCase());
  await button(page, 'Valider le code de sécurité').click();
  await expect(currentAccounts(page)).toBeVisible();
  const everything = await told(page);
  expect(everything).not.toContain(code);
  expect(everything).not.toContain('WRONG1');
});

test('after a lost answer to the code by SMS, the customer reads one message and gets another code', async ({
  page,
  bank,
}) => {
  await openSignIn(page);
  await finishSignIn(page, bank, customers.newDevice);
  // Only the first check loses its answer. The application can't know whether the code has been
  // used up, so the customer has to ask for another one.
  bank.switches.loseAnswer('/sec/csa/check.json', { times: 1 });
  // The round also goes to `smsCode`, so that the second round takes the second message and not
  // the code of the first.
  for (const count of [1, 2]) {
    await button(page, 'Recevoir le code de sécurité par téléphone').click();
    await page
      .getByRole('textbox', { name: 'Code de sécurité à 6 caractères' })
      .fill(await smsCode(bank, count));
    await button(page, 'Valider le code de sécurité').click();
    if (count === 1) {
      await closeMessage(page, 'Une erreur est survenue');
      // Closing one message must leave none behind, as the lost answer could otherwise be reported
      // by two layers.
      await expect(page.getByRole('dialog')).toHaveCount(0);
    }
  }
  await expect(currentAccounts(page)).toBeVisible();
});

test('after a code by SMS, a signed-in customer sees the page that needed it', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  // A request of the home screen that was still under way could meet the ended session and open
  // the sign-in before the account is chosen.
  await homeAtRest(bank);
  bank.switches.endSession();
  // The procedures are set for this path, and the check of the code is later found in the log
  // under the same one. The account opens without being chosen again.
  bank.switches.offer([{ type_proc: 'auth_csa', priorite: 1 }], '/acces');
  await page.getByRole('button', { name: /^Compte courant/ }).click();
  await button(page, 'Recevoir le code de sécurité par téléphone').click();
  await page.getByRole('textbox').fill(await smsCode(bank));
  await button(page, 'Valider le code de sécurité').click();
  await expect(page.getByText(/^\d+(er)? \p{L}+ \d{4}$/u).first()).toBeVisible();
  expect(bank.log.read('/acces/sec/csa/check.json')).toHaveLength(1);
});

test('the next customer can sign in after the former one has gone back from the SMS code', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  // Runs twice, once for each way back, and the second round already proves that the start works
  // after the first.
  for (const goBack of waysBack(page)) {
    await button(page, ACCESS).click();
    await finishSignIn(page, bank, customers.newDevice);
    await expect(button(page, 'Recevoir le code de sécurité par téléphone')).toBeVisible();
    await goBack();
  }

  await button(page, ACCESS).click();
  await finishSignIn(page, bank, customers.single);
  // These digits belong to the account of `customers.single`, so nothing of the sign-in given up
  // before has been carried over.
  await expect(page.getByRole('button', { name: /^Compte courant/ })).toContainText('8230');
});

test('the way back from the keypad leads to the start, not to the next procedure', async ({ page, bank }) => {
  // With a second procedure on offer, a way back that was taken for a failure of the first would
  // lead to the code by SMS.
  bank.switches.offer([
    { type_proc: 'authniv2', priorite: 1 },
    { type_proc: 'auth_csa', priorite: 2 },
  ]);
  await page.goto('/');
  for (const goBack of waysBack(page)) {
    await button(page, ACCESS).click();
    await enterNumber(page, customers.single);
    await goBack();
    await expect(button(page, ACCESS)).toBeVisible();
    // The next procedure would open a little later, and a check for absence passes at once.
    // Without the pause it would prove nothing.
    await page.waitForTimeout(500);
    await expect(button(page, 'Recevoir le code de sécurité par téléphone')).toHaveCount(0);
  }

  await button(page, ACCESS).click();
  await finishSignIn(page, bank, customers.single);
  await expect(currentAccounts(page)).toBeVisible();
});

test('shows one message if the bank fails during the sign-in, and the keypad works afterwards', async ({
  page,
  bank,
}) => {
  await openSignIn(page);
  await enterNumber(page, customers.single);
  // Set after the number is accepted, so the failure hits the secret code. It happens once, and
  // the next attempt goes through.
  bank.switches.fail('authent.json', { status: 503, times: 1 });
  await enterSecretCode(page, bank);
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Service momentanément indisponible');
  await dialog.getByRole('button', { name: 'Fermer', exact: true }).click();
  await expect(dialog).toBeHidden();
  // No digit is typed again: the code entered before the failure is still in the keypad, and the
  // button alone sends it.
  await button(page, 'Valider le code secret').click();
  await expect(currentAccounts(page)).toBeVisible();
});

/**
 * The keypad comes second, so it is where a customer lands who declines the finger. One test cuts
 * the list to its first entry to take that way out.
 */
const BIOMETRICS_FIRST = [
  { type_proc: 'authbio', priorite: 1 },
  { type_proc: 'authniv2', priorite: 2 },
];

/**
 * Opens a device on which the customer can sign in by biometrics. Their last sign-in has
 * brought the key for it.
 */
const openBiometricDevice = async (page: Page, bank: Bank) => {
  // Runs before the scripts of the page at every load, so a reload also sets the sensor back to
  // `recognised`. The consent is passed as an argument because the function runs in the browser
  // and can't see variables of the test.
  await page.addInitScript((consent) => {
    globalThis.__platform = { biometricSensor: { type: 'ANDROID_BIOMETRIC', answer: 'recognised' } };
    localStorage.setItem('@UserStore-storage/jetonPDC', JSON.stringify(consent));
    // The customer already uses biometrics, so no invitation to them must show.
    localStorage.setItem('@UserStore-storage/biometricModalDisable', 'true');
  }, bank.switches.agreeToBiometrics(customers.single));
  await signIn(page, bank, customers.single);
  await signOut(page);
  // Offered only now, because the first sign-in still has to go by the keypad to bring the key.
  bank.switches.offer(BIOMETRICS_FIRST);
  // Forgets the requests of the preparation, so that a test counts only its own.
  bank.log.clear();
};

const answerPrompts = (page: Page, answer: string) =>
  page.evaluate((given) => {
    // Holds for the prompts that follow, until it is changed again or the page is loaded anew.
    globalThis.__platform!.biometricSensor!.answer = given;
  }, answer);

/** Declines only the next prompt, and resolves when it has come. Later prompts recognise the finger. */
const declineOnce = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        // A prompt reads `answer` once, and that read is turned into the signal. The first read
        // runs `decline`, which puts an ordinary property back, resolves the promise and returns
        // `cancelled`. The second read finds `recognised`.
        const sensor = globalThis.__platform!.biometricSensor!;
        // Writable, so that `answerPrompts` can still assign another answer afterwards.
        const answer = { configurable: true, writable: true, value: 'recognised' };
        const decline = () => {
          Object.defineProperty(sensor, 'answer', answer);
          resolve();
          return 'cancelled';
        };
        // Has to be configurable, or `decline` couldn't replace the getter by the ordinary
        // property and would throw.
        Object.defineProperty(sensor, 'answer', { configurable: true, get: decline });
      }),
  );

test('a finger opens the accounts, and the keypad opens if the customer declines', async ({ page, bank }) => {
  await openBiometricDevice(page, bank);
  await button(page, ACCESS).click();
  await expect(currentAccounts(page)).toBeVisible();
  expect(bank.log.read('gen_crypto.json')).toEqual([]);

  await signOut(page);
  // Changed after signing out, so the same device goes through both cases: the finger accepted,
  // then declined with the keypad as the next procedure.
  await answerPrompts(page, 'cancelled');
  await button(page, ACCESS).click();
  await expect(numberField(page)).toBeVisible();
  await finishSignIn(page, bank, customers.single);
  await expect(currentAccounts(page)).toBeVisible();
});

test('the accounts open after a finger and a code by SMS that the bank demands in a refusal', async ({
  page,
  bank,
}) => {
  await openBiometricDevice(page, bank);
  // The finger alone isn't enough here: the bank answers with a refusal that names a further step.
  // The application has to go on with that step, and the last check makes sure that it doesn't
  // show the refusal as a failure.
  bank.switches.addSteps([[{ type_proc: 'auth_csa', priorite: 1 }]], 'refusal');
  await button(page, ACCESS).click();
  await button(page, 'Recevoir le code de sécurité par téléphone').click();
  await page.getByRole('textbox', { name: 'Code de sécurité à 6 caractères' }).fill(await smsCode(bank));
  await button(page, 'Valider le code de sécurité').click();
  await expect(currentAccounts(page)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a finger opens the page of a link that has started the application', async ({ page, bank }) => {
  await openBiometricDevice(page, bank);
  // Starts the application anew, which makes the sensor recognise the finger. No button is
  // pressed, as the link itself needs the session.
  await startWith(page, payloadLink({ DEB_idview: 'AVI' }));
  await expect(heading(page, 'Virements')).toBeVisible();
});

test('a customer who gives up the sign-in by finger for the details of an account is asked once, and can try again', async ({
  page,
  bank,
}) => {
  await openBiometricDevice(page, bank);
  await button(page, ACCESS).click();
  await openDetail(page, bank, 'Compte courant', customers.single);
  const menu = await openMenu(page);
  // Declined only from here on, because the finger was needed to get to the account.
  await answerPrompts(page, 'cancelled');
  bank.switches.endSession();
  // Cleared right before the click, so the only entry counted below is the request for the
  // details.
  bank.log.clear();
  await menu.getByText('Caractéristiques').click();
  await giveUpSignIn(page);
  await expect(button(page, 'Réessayer')).toBeVisible();
  // The request was sent only once, although the customer has declined the finger and left the keypad.
  expect(bank.log.read('-authsec.json')).toHaveLength(1);
});

test('a customer’s finger opens nothing once another customer has signed in', async ({ page, bank }) => {
  await openBiometricDevice(page, bank);
  // Declined, so that the keypad opens and somebody else can sign in on the device of
  // `customers.single`.
  await answerPrompts(page, 'cancelled');
  await button(page, ACCESS).click();
  await finishSignIn(page, bank, customers.camille);
  await expect(currentAccounts(page)).toBeVisible();
  await signOut(page);

  // The sensor would now accept the finger, so only a key that is no longer used can explain why
  // the number field opens.
  await answerPrompts(page, 'recognised');
  await button(page, ACCESS).click();
  await expect(numberField(page)).toBeVisible();
  // The log reaches back to the preparation, so this covers the declined prompt as well as the
  // last attempt.
  expect(bank.log.read('ktoken/authent.json')).toEqual([]);
});

test('the keypad opens after one message if the bank fails, or has revoked the key for biometrics', async ({
  page,
  bank,
}) => {
  await openBiometricDevice(page, bank);
  bank.switches.fail('ktoken/authent.json', { status: 503, times: 1 });
  await button(page, ACCESS).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Service momentanément indisponible');
  await dialog.getByRole('button', { name: 'Fermer', exact: true }).click();
  await expect(numberField(page)).toBeVisible();
  // Checked once the keypad is there: the failure must not be told a second time.
  await expect(dialog).toBeHidden();

  await button(page, "Retour à l'écran précédent").click();
  // A refusal with its own reason, which gets its own text, whereas the failure above gets the
  // general one. Both lead to the keypad.
  bank.switches.refuseSignIn({ raison: 'ktoken_revoked' });
  await button(page, ACCESS).click();
  await expect(dialog).toContainText('révoquée');
  await dialog.getByRole('button', { name: 'Fermer', exact: true }).click();
  await expect(numberField(page)).toBeVisible();
});

test('declined biometrics lead back to the start if the bank offers no other procedure', async ({
  page,
  bank,
}) => {
  await openBiometricDevice(page, bank);
  bank.switches.offer(BIOMETRICS_FIRST.slice(0, 1));
  // Not awaited here. The promise resolves when the prompt comes, and the prompt needs the click
  // below, so waiting at this point would never end.
  const isDeclined = declineOnce(page);
  await button(page, ACCESS).click();
  await isDeclined;
  await expect(button(page, ACCESS)).toBeVisible();
  // The notice of the running procedure has to go too, or the start would look busy although
  // nothing is under way.
  await expect(page.getByText('Authentification biométrique en cours...')).toHaveCount(0);
  // The sensor recognises the finger from the second prompt on, so this shows that declining once
  // doesn't lock the customer out.
  await button(page, ACCESS).click();
  await expect(currentAccounts(page)).toBeVisible();
});

test('a customer approves the sign-in on their own phone', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.single);
  await signIn(page, bank, customers.single);
  await signOut(page);
  // Offered after an ordinary sign-in and sign-out, so the approval is the only procedure for the
  // next sign-in.
  bank.switches.offer([{ type_proc: 'auth_oob', priorite: 1 }]);
  await button(page, ACCESS).click();
  await numberField(page).fill(customers.single);
  await button(page, 'Valider le code client').click();

  // The focus moves to the new step, so that a screen reader announces it.
  await expect(page.getByRole('group', { name: /authentification renforcée/ })).toBeFocused();
  const goOn = button(page, "S'authentifier avec le Vigilo");
  await goOn.click();
  // Refused first, to show that a refusal ends this request but not the sign-in: the button is
  // enabled again and asks for a new approval.
  await button(page, "Refuser l'opération").click();
  await button(page, 'Retour').click();
  await expect(goOn).toBeEnabled();
  await goOn.click();
  await button(page, "Accepter l'opération").click();
  // Accepting isn't enough, as the approval is itself confirmed with the secret code.
  await enterSecretCode(page, bank);
  await expect(currentAccounts(page)).toBeVisible();
  // No approval is still open below the accounts.
  await expect(page.getByText('Connexion à votre Espace Client')).toHaveCount(0);
});
