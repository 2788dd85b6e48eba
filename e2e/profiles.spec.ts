import type { Page } from '@playwright/test';
import {
  button,
  customers,
  enterNumber,
  expect,
  finishSignIn,
  numberField,
  openSignIn,
  signIn,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { back, follow, heading, welcome } from './screens';

const ACCOUNTS = 'liste-prestations-authsec.json';
const ALONE = "Vous ne disposez d'aucun autre identifiant sur ce périphérique";
const ADD = 'Ajouter un autre identifiant ZQ';
const RENAME = 'Renommer un identifiant ZQ';
const DELETE = 'Supprimer un identifiant ZQ';

const shown = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first();
/** Of Camille alone. */
const jointAccount = (page: Page) => page.getByRole('button', { name: /^Compte joint/ });
const ownAccount = (page: Page) => page.getByRole('button', { name: /^Compte courant/ }).first();
const nameField = (page: Page) => page.getByRole('textbox', { name: "Libellé de l'identifiant" });

/** As a link or a page of the bank does. */
const openProfiles = (page: Page) => follow(page, 'zqaction://gerer-identifiants');

const enter = async (page: Page, bank: Bank, number: string) => {
  await welcome(page).click();
  await finishSignIn(page, bank, number);
  await expect(button(page, 'Se déconnecter')).toBeVisible();
};

const closeMessage = async (page: Page, text: string) => {
  const message = page.getByRole('dialog');
  await expect(message).toContainText(text);
  await message.getByRole('button', { name: 'Fermer', exact: true }).click();
  await expect(message).toBeHidden();
};

type Stored = { label: string; user?: object };

/** Leaves the device with these customers, the one at this place in use. */
const share = (page: Page, profiles: readonly Stored[], lastUsed: number, isSwitchUnderWay = false) =>
  page.evaluate(
    ([records, id, isBrokenOff]) => {
      const store = (key: string, value: string) => localStorage.setItem(`profile-storage/${key}`, value);
      records.forEach(({ label, user = {} }, index) =>
        store(
          `profile_${index}`,
          JSON.stringify({
            localId: String(index),
            label,
            serializedUserStorage: JSON.stringify(user),
            cookies: {},
          }),
        ),
      );
      store('idList', JSON.stringify(records.map((_, index) => String(index))));
      store('lastUsedProfileId', String(id));
      if (isBrokenOff) {
        store('switchUnderWay', 'true');
      }
    },
    [profiles, lastUsed, isSwitchUnderWay] as const,
  );

/** Starts with three customers, of whom the second one was here last. */
const startAmongThree = async (page: Page, profiles: readonly Stored[] = [CAMILLE, BAPTISTE, KARIM]) => {
  await page.goto('/');
  await share(page, profiles, 1);
  await page.reload();
  await expect(shown(page, 'Baptiste')).toBeVisible();
};

const CAMILLE = { label: 'Camille' };
const BAPTISTE = { label: 'Baptiste' };
const KARIM = { label: 'Karim' };

const userValue = (page: Page, key: string) =>
  page.evaluate((name) => JSON.parse(localStorage.getItem(`@UserStore-storage/${name}`) ?? 'null'), key);

test('two customers share a device, and neither meets the other', async ({ page, bank }) => {
  test.slow();
  await signIn(page, bank, customers.camille);
  await expect(jointAccount(page)).toBeVisible();
  const nameOfCamille = await userValue(page, 'idStat');
  await openProfiles(page);
  await expect(shown(page, ALONE)).toBeVisible();
  await expect(shown(page, RENAME)).toHaveCount(0);
  await button(page, ADD).click();
  await expect(nameField(page)).toHaveAttribute('placeholder', 'Identifiant  2');

  // The bank says nothing to her goodbye, and two presses make one profile.
  const release = bank.switches.hold('/logout.json');
  await button(page, 'Ajouter').dblclick();
  await expect(welcome(page)).toBeVisible();
  release();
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
  await expect(profiles).toHaveText(['Identifiant  2', 'Identifiant 1'], { useInnerText: true });

  // His accounts are still under way when he makes way for her.
  const answerAccounts = bank.switches.hold(ACCOUNTS);
  await profiles.last().click();
  await expect(welcome(page)).toBeVisible();
  // Her gauge may have brought the device another token already.
  expect(await userValue(page, 'idStat')).toBe(nameOfCamille);
  answerAccounts();
  await enter(page, bank, customers.camille);
  await expect(jointAccount(page)).toBeVisible();
});

test('accounts that arrive after their customer has left show to nobody', async ({ page, bank }) => {
  await startAmongThree(page);
  const answerAccounts = bank.switches.hold(ACCOUNTS);
  await enter(page, bank, customers.single);
  await expect.poll(() => bank.log.read(ACCOUNTS).length).toBe(1);
  await openProfiles(page);
  // That the bank's goodbye to him fails is no news for her.
  bank.switches.fail('/logout.json', { times: 1 });
  await button(page, 'Camille').click();
  await expect(welcome(page)).toBeVisible();
  await expect.poll(() => bank.log.read('/logout.json').length).toBe(1);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  answerAccounts();
  await enter(page, bank, customers.camille);
  await expect(jointAccount(page)).toBeVisible();
});

test('a link that comes while one customer makes way for another is for the one who comes', async ({
  page,
  bank,
}) => {
  await startAmongThree(page);
  await enter(page, bank, customers.single);
  await openProfiles(page);
  bank.switches.hold('/logout.json');
  await button(page, 'Camille').click();
  await expect.poll(() => bank.log.read('/logout.json').length).toBe(1);
  await follow(page, 'zqaction://cartes');
  await expect(shown(page, 'Camille')).toBeVisible();
  await finishSignIn(page, bank, customers.camille);
  await expect(heading(page, 'Vos cartes')).toBeVisible();
});

test('the arrows of the browser open no page of the customer who was here before', async ({ page, bank }) => {
  await startAmongThree(page);
  await enter(page, bank, customers.single);
  await ownAccount(page).click();
  await expect(page.getByRole('tab', { name: 'À venir' })).toBeVisible();
  await openProfiles(page);
  await button(page, 'Camille').click();
  await expect(welcome(page)).toBeVisible();

  for (const press of ['goBack', 'goBack', 'goForward', 'goForward'] as const) {
    await page[press]();
    await page.waitForTimeout(300);
    await expect(welcome(page)).toBeVisible();
    await expect(shown(page, 'Camille')).toBeVisible();
  }
});

test.describe('three profiles are as many as the bank allows', () => {
  test('unless it sets no limit, or one of them is deleted', async ({ page, bank }) => {
    await startAmongThree(page);
    await back(page).click();
    await expect(button(page, ADD)).toBeDisabled();
    await shown(page, DELETE).click();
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

    bank.switches.setRemoteFlag('max_profiles', 0);
    await startAmongThree(page);
    await back(page).click();
    await expect(button(page, ADD)).toBeEnabled();
  });
});

test('a profile gets a name that no other one has', async ({ page }) => {
  await startAmongThree(page);
  await back(page).click();
  await shown(page, RENAME).click();
  await button(page, 'Baptiste').click();
  await expect(nameField(page)).toHaveValue('Baptiste');
  await expect(button(page, 'Camille')).toHaveCount(0);
  await nameField(page).fill('Camille');
  await button(page, 'Valider').click();
  await closeMessage(page, 'Ce nom est déjà utilisé. Veuillez donner un autre nom à cet Identifiant');

  // Without a letter in the field the name stays.
  await nameField(page).fill('   ');
  await button(page, 'Valider').click();
  await button(page, 'Baptiste').click();
  await nameField(page).fill('Papa');
  await button(page, 'Valider').click();
  await expect(button(page, 'Papa')).toBeVisible();
  await back(page).click();
  await expect(button(page, 'Papa')).toBeVisible();
  await back(page).click();
  await expect(welcome(page)).toBeVisible();
  await expect(shown(page, 'Papa')).toBeVisible();
});

test('who approves operations on this device cannot be deleted before they give that up', async ({
  page,
  bank,
}) => {
  const seaId = bank.switches.enrolPhone(customers.camille);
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
  await expect(button(page, 'Oui')).toHaveCount(0);
  await button(page, 'Annuler').last().click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByRole('radio', { name: 'Camille' })).toBeChecked();
  await expect(page.getByRole('radio')).toHaveCount(3);
});

const askToDelete = async (page: Page, name: string) => {
  await openProfiles(page);
  await shown(page, DELETE).click();
  await page.getByRole('radio', { name }).click();
  await button(page, 'Supprimer').click();
  await expect(heading(page, "Suppression de l'identifiant")).toBeVisible();
};

test('a customer who left the list without a choice stays themselves until they delete their own profile', async ({
  page,
  bank,
}) => {
  await startAmongThree(page);
  await back(page).click();
  await expect(heading(page, 'Dernier identifiant ZQ utilisé')).toBeVisible();
  await back(page).click();
  await expect(shown(page, 'Baptiste')).toBeVisible();
  await enter(page, bank, customers.single);

  await askToDelete(page, 'Karim');
  await button(page, 'Oui').click();
  await expect(page.getByRole('radio')).toHaveText(['Camille', 'Baptiste']);
  await back(page).click();
  await back(page).click();
  await expect(ownAccount(page)).toBeVisible();

  await askToDelete(page, 'Baptiste');
  await button(page, 'Oui').click();
  await expect(welcome(page)).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await enter(page, bank, customers.camille);
  await jointAccount(page).click();
  await expect(page.getByText('VIR MME CAMILLE MOREAU').first()).toBeVisible();
});

test('a deletion that fails says so, and leaves everybody with their own', async ({ page, bank }) => {
  await startAmongThree(page);
  await enter(page, bank, customers.single);
  await askToDelete(page, 'Baptiste');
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
  await page.evaluate(() => delete (document as { cookie?: string }).cookie);
  await closeMessage(page, 'Le service est momentanément indisponible.');
  await expect(welcome(page)).toBeVisible();
  await expect(shown(page, 'Baptiste')).toBeVisible();
});

test('the finger opens the accounts of whoever was chosen', async ({ page, bank }) => {
  await page.addInitScript(() => {
    globalThis.__platform = { biometricSensor: { type: 'ANDROID_BIOMETRIC', answer: 'recognised' } };
  });
  const consentOf = (number: string) => ({ jetonPDC: bank.switches.agreeToBiometrics(number) });
  await startAmongThree(page, [{ ...CAMILLE, user: consentOf(customers.camille) }, BAPTISTE, KARIM]);
  await page.evaluate(
    ({ jetonPDC }) => localStorage.setItem('@UserStore-storage/jetonPDC', JSON.stringify(jetonPDC)),
    consentOf(customers.single),
  );
  await enter(page, bank, customers.single);
  await openProfiles(page);
  await button(page, 'Camille').click();
  await enter(page, bank, customers.camille);

  bank.switches.offer([
    { type_proc: 'authbio', priorite: 1 },
    { type_proc: 'authniv2', priorite: 2 },
  ]);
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

const NEXT_CUSTOMER = { authToken: 'token of the next', idStat: 'the next' };

test('a sign-in that the bank answers after a switch leaves nothing to the next customer', async ({
  page,
  bank,
}) => {
  await openSignIn(page);
  await enterNumber(page, customers.single);
  await typeSecretCode(page, bank);
  // In the middle of a switch to the second customer.
  await share(page, [CAMILLE, { ...BAPTISTE, user: NEXT_CUSTOMER }], 1, true);
  const answerSignIn = bank.switches.hold('/sec/vk/authent.json');
  await button(page, 'Valider le code secret').click();
  await expect.poll(() => bank.log.read('/sec/vk/authent.json').length).toBe(1);

  // Their gauge would try the token, which no bank knows.
  bank.switches.hold('meteo2.json');
  await page.evaluate(() => globalThis.__platform!.openApplicationLink!('zqaction://entry'));
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  answerSignIn();
  await page.waitForTimeout(500);
  for (const [key, value] of Object.entries(NEXT_CUSTOMER)) {
    expect(await userValue(page, key)).toBe(value);
  }
  await button(page, 'Accéder à mes comptes').click();
  await expect(numberField(page)).toBeVisible();
});
