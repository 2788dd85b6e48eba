import type { Page } from '@playwright/test';
import {
  button,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  numberField,
  ownPhone,
  pressBrowserBack,
  signIn,
  test,
  turn,
  typeSecretCode,
  type Bank,
} from './bank';
import { receive, tapApproval, userValue, type Notification } from './notifications';
import { back, heading, payloadLink, signOut, tab, welcome } from './screens';
import { fillPayment, press, signInWithContacts } from './wero';

const ENROLMENT = '/peps_push_enrollment.json';
const customer = customers.single;
const ID_STAT = `ZQ${customer}`;
const OTHER = { idStat: 'ZQ10000001', authToken: 'token of the other' };

const posted = (page: Page) => page.evaluate(() => globalThis.__platform!.postedNotifications!);

/** A push that brings news, with a link to the place of this code. */
const news = (customId: string, code: string): Notification => {
  const place = Buffer.from(JSON.stringify({ DEB_idview: code })).toString('base64');
  const block = JSON.stringify({ l: `zqaction://${place}` });
  return { data: { 'com.batch': block, customId }, userInteraction: true };
};

/** Customers whom the device knows; the first one is in use. */
const storeProfiles = (page: Page, ...users: object[]) =>
  page.evaluate((all) => {
    const stored: Record<string, string> = {
      idList: JSON.stringify(all.map((_user, id) => String(id))),
      lastUsedProfileId: '0',
    };
    all.forEach((user, id) => {
      const serializedUserStorage = JSON.stringify(user);
      stored[`profile_${id}`] = JSON.stringify({
        localId: String(id),
        label: `Identifiant ${id}`,
        serializedUserStorage,
        cookies: {},
      });
    });
    Object.entries(stored).forEach(([key, value]) => localStorage.setItem(`profile-storage/${key}`, value));
  }, users);

test('the device is enrolled for its customers at each sign-in until the bank has confirmed it', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await storeProfiles(page, {});
  bank.switches.fail(ENROLMENT, { raison: 'err_tech', times: 1 });
  const welcome = page.getByText('Dernière connexion depuis le service mobile');
  for (const enrolments of [1, 2, 2]) {
    await signIn(page, bank, customer);
    await expect(welcome).toBeVisible();
    expect(bank.log.read(ENROLMENT)).toHaveLength(enrolments);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
  expect(Object.values(bank.switches.pushRecipients())).toEqual([[ID_STAT]]);
});

test('an operation to approve is announced once, and opens with a tap', async ({ page, bank }) => {
  await ownPhone(page, bank, customer);
  await signIn(page, bank, customer);
  const transactionRequesterId = bank.switches.askForApproval(customer);
  const data = {
    transactionRequesterId,
    message: 'Une opération vous attend',
    seaId: await userValue(page, 'seaId'),
  };
  await receive(page, { data });
  await expect
    .poll(() => posted(page))
    .toEqual([{ title: 'Ma Banque', message: data.message, channelId: 'channelIdZQ', userInfo: data }]);
  await expect(currentAccounts(page)).toBeVisible();

  await receive(page, { userInfo: data, userInteraction: true });
  await expect(page.getByRole('heading', { name: 'Mon Vigilo' })).toBeVisible();
  await expect(button(page, "Accepter l'opération")).toBeVisible();
});

test('the tap on an operation to approve can start the application', async ({ page, bank }) => {
  await ownPhone(page, bank, customer);
  const transactionRequesterId = bank.switches.askForApproval(customer);
  await page.addInitScript(
    (data) => {
      globalThis.__platform = { ...globalThis.__platform, launchingNotification: { data } };
    },
    { transactionRequesterId },
  );
  await page.goto('/');
  await expect(button(page, "Accepter l'opération")).toBeVisible();
});

test('after a start by a link, a tapped notification still leads to its operation', async ({
  page,
  bank,
}) => {
  await ownPhone(page, bank, customer);
  await page.goto('/');
  await storeProfiles(page, { seaId: await userValue(page, 'seaId') });
  await page.goto('/accueil');
  await finishSignIn(page, bank, customer);
  await expect(currentAccounts(page)).toBeVisible();
  await tapApproval(page, bank.switches.askForApproval(customer));
  await expect(button(page, "Accepter l'opération")).toBeVisible();
});

test('the notification of a sign-in that is being approved leaves it as it is', async ({ page, bank }) => {
  await ownPhone(page, bank, customer);
  await signIn(page, bank, customer);
  await signOut(page);
  bank.switches.offer([{ type_proc: 'auth_oob', priorite: 1 }]);
  await welcome(page).click();
  await numberField(page).fill(customer);
  await button(page, 'Valider le code client').click();
  await button(page, "S'authentifier avec le Vigilo").click();
  await expect(button(page, "Accepter l'opération")).toBeVisible();
  const [{ id }] = bank.world.approvals.listFor(await userValue(page, 'seaId'), true);
  await tapApproval(page, id);
  await page.waitForTimeout(500);
  await button(page, "Accepter l'opération").click();
  await typeSecretCode(page, bank);
  await button(page, 'Valider le code secret').click();
  await expect(currentAccounts(page)).toBeVisible();
});

test('an approval that was open when the session ended opens again with a tap', async ({ page, bank }) => {
  await page.clock.install();
  await ownPhone(page, bank, customer);
  await signIn(page, bank, customer);
  const operation = bank.switches.askForApproval(customer);
  await tapApproval(page, operation);
  await expect(button(page, "Accepter l'opération")).toBeVisible();
  await turn(page, 'hidden');
  await page.clock.fastForward('10:00');
  await tapApproval(page, operation);
  await turn(page, 'visible');
  await page.clock.runFor(1000);
  await expect(button(page, "Accepter l'opération")).toBeVisible();
});

/** From the home screen to the approval that a payment calls for. */
const payUpToApproval = async (page: Page, bank: Bank) => {
  await fillPayment(page);
  await press(page, 'Continuer');
  await expect(button(page, "Accepter l'opération")).toBeVisible();
  return bank.world.approvals.listFor(await userValue(page, 'seaId'), true)[0];
};

test('who was away for ten minutes is not asked to approve a payment that nobody makes any more', async ({
  page,
  bank,
}) => {
  await page.clock.install();
  await signInWithContacts(page, bank);
  const { id } = await payUpToApproval(page, bank);
  await turn(page, 'hidden');
  await page.clock.fastForward('10:00');
  await tapApproval(page, id);
  await turn(page, 'visible');
  await page.clock.runFor(1000);
  await expect(page.getByText("Vous avez annulé l'opération")).toBeVisible();
  await expect(button(page, "Accepter l'opération")).toHaveCount(0);
});

test('who leaves an approval for a push of their own can’t give it later', async ({ page, bank }) => {
  await signInWithContacts(page, bank);
  await storeProfiles(page, { seaId: await userValue(page, 'seaId') });
  await signIn(page, bank);
  const approval = await payUpToApproval(page, bank);
  await receive(page, news(`ZQ${customers.camille}`, 'CRT'));
  await expect(page.getByRole('heading', { name: 'Vos cartes' })).toBeVisible();
  expect(approval.status).toBe('CANCELED');
});

test('a tapped push leads to its place, and one without a place nowhere', async ({ page, bank }) => {
  await signIn(page, bank, customer);
  await receive(page, news(ID_STAT, 'NOWHERE'));
  await receive(page, { data: { 'com.batch': '{oops' }, userInteraction: true });
  await page.waitForTimeout(300);
  await expect(currentAccounts(page)).toBeVisible();

  await receive(page, news(ID_STAT, 'CRT'));
  await expect(page.getByRole('tab', { name: 'Cartes', selected: true })).toBeVisible();
});

test('who comes by a push of their own finds the tabs open, and leaves nothing there to the next customer', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await storeProfiles(page, {});
  await signIn(page, bank, customer);
  // This page opens for anybody, and the bank is not asked who is there.
  await receive(page, news(ID_STAT, 'AAP'));
  await back(page).click();
  await button(page, 'RIB').click();
  const theirPage = page.getByRole('heading', { name: 'RIB', exact: true });
  await expect(theirPage).toBeVisible();
  const release = bank.switches.hold('auth_info.json');
  await tab(page, 'Cartes').click();
  await expect(page.getByRole('heading', { name: 'Gérer mes plafonds' })).toBeVisible();
  release();

  bank.switches.endSession();
  await tab(page, 'Accueil').click();
  await finishSignIn(page, bank, customers.camille);
  await expect(page.getByRole('button', { name: /^Compte joint/ })).toBeVisible();
  await tab(page, 'Autres').click();
  await expect(page.getByRole('heading', { name: 'Vie quotidienne' })).toBeVisible();
  await expect(theirPage).toHaveCount(0);
});

test('a push for the other customer of the device enters as them, with nothing of the first in sight', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customer);
  await storeProfiles(page, {}, OTHER);
  const releaseLogout = bank.switches.hold('/logout.json');
  await receive(page, news(OTHER.idStat, 'AVI'));
  await expect(currentAccounts(page)).toHaveCount(0);
  releaseLogout();
  await expect.poll(() => userValue(page, 'idStat')).toBe(OTHER.idStat);
  await expect(page.getByRole('heading', { name: 'Identifiant 1' })).toBeVisible();
  await expect(currentAccounts(page)).toHaveCount(0);
});

test('who turns back from the sign-in that a push for them asks for finds their welcome', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customer);
  await storeProfiles(page, {}, OTHER);
  await receive(page, news(OTHER.idStat, 'CRT'));
  await expect(numberField(page)).toBeVisible();
  await pressBrowserBack(page);
  await expect(welcome(page)).toBeVisible();
});

for (const [title, campaign, reported] of [
  ['with one of its own', 'push', 'push'],
  ['whose link alone names one', undefined, 'link'],
] as const) {
  test(`the campaign of a push ${title} is reported once`, async ({ page, bank }) => {
    await signIn(page, bank, customer);
    const link = payloadLink({ DEB_idview: 'ACB', DEB_url: '/icd/a.html?cl500_campaign=link' });
    const xtor = campaign && { src_campaign: campaign };
    await receive(page, { data: { 'com.batch': JSON.stringify({ l: link }), xtor }, userInteraction: true });
    await expect(heading(page, 'RIB')).toBeVisible();
    const campaigns = await page.evaluate(() =>
      globalThis.__platform!.tagEvents!.flatMap(({ event }) => event.src_campaign ?? []),
    );
    expect(campaigns).toEqual([reported]);
  });
}
