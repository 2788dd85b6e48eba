/*
 * Sends push notifications to the application and checks what follows: enrolment of the device,
 * operations to approve, and news that leads to a place. Notifications go in through receive,
 * tapApproval or the platform object at the start. Results are read from the screen, from
 * globalThis.__platform, or from the sandbox bank. A notification counts as tapped if
 * userInteraction is set. The bank lists approvals by the seaId of the page, so tests read that
 * value to find the operation on screen.
 */
import type { Page } from '@playwright/test';
import { expo } from '../app.json';
import {
  button,
  currentAccounts,
  customers,
  enterSecretCode,
  expect,
  finishSignIn,
  numberField,
  ownPhone,
  pressBrowserBack,
  signIn,
  test,
  turn,
  type Bank,
} from './bank';
import { shareDevice } from './device';
import { receive, tapApproval, userValue, type Notification } from './notifications';
import { back, heading, payloadLink, signOut, tab, welcome } from './screens';
import { fillPayment, press, signInWithContacts } from './wero';

const ENROLMENT = '/peps_push_enrollment.json';
const customer = customers.single;
const ID_STAT = `ZQ${customer}`;
const OTHER = { idStat: 'ZQ10000001', authToken: 'token of the other' };

/**
 * Reads the list as it is at the moment of the call. A notification may still be on its way then,
 * so a caller has to poll.
 */
const posted = (page: Page) => page.evaluate(() => globalThis.__platform!.postedNotifications!);

/** Returns a push with news. Its link leads to the place of this code. */
const news = (customId: string, code: string): Notification => {
  // The code is wrapped twice: as Base64 of a small JSON object inside the link, and the link as
  // JSON text inside the data. 'CRT' starts as {"DEB_idview":"CRT"}.
  const place = Buffer.from(JSON.stringify({ DEB_idview: code })).toString('base64');
  const block = JSON.stringify({ l: `zqaction://${place}` });
  return { data: { 'com.batch': block, customId }, userInteraction: true };
};

test('registers the device for pushes at each sign-in until the bank has confirmed it', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await shareDevice(page, [{}]);
  // The first enrolment fails and no other, so the second sign-in must send it again and the third
  // must not. The log keeps earlier requests, which gives totals of 1, 2 and 2.
  bank.switches.fail(ENROLMENT, { raison: 'err_tech', times: 1 });
  const welcome = page.getByText('Dernière connexion depuis le service mobile');
  for (const enrolments of [1, 2, 2]) {
    await signIn(page, bank, customer);
    await expect(welcome).toBeVisible();
    expect(bank.log.read(ENROLMENT)).toHaveLength(enrolments);
    // The failed enrolment must stay silent, so the customer sees no message about it in the first
    // round either.
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
  // Two requests were sent, yet the bank must hold one entry with the customer in it once.
  expect(Object.values(bank.switches.pushRecipients())).toEqual([[ID_STAT]]);
});

test('announces an operation to approve once, and opens it after a tap', async ({ page, bank }) => {
  await ownPhone(page, bank, customer);
  await signIn(page, bank, customer);
  const transactionRequesterId = bank.switches.askForApproval(customer);
  const data = {
    transactionRequesterId,
    message: 'Une opération vous attend',
    seaId: await userValue(page, 'seaId'),
  };
  // This push arrives without a tap, so the application must post a notification itself and leave
  // the accounts on screen. The posted one carries the whole data as userInfo, so that a later tap
  // can still name the operation.
  await receive(page, { data });
  await expect
    .poll(() => posted(page))
    .toEqual([{ title: expo.name, message: data.message, channelId: 'channelIdZQ', userInfo: data }]);
  await expect(currentAccounts(page)).toBeVisible();

  // The same data comes back under userInfo instead of data, as it was posted above, this time
  // with a tap.
  await receive(page, { userInfo: data, userInteraction: true });
  await expect(page.getByRole('heading', { name: 'Mon Vigilo' })).toBeVisible();
  await expect(button(page, "Accepter l'opération")).toBeVisible();
});

test('starts the application with an operation to approve after a tap', async ({ page, bank }) => {
  await ownPhone(page, bank, customer);
  const transactionRequesterId = bank.switches.askForApproval(customer);
  // An init script runs before the scripts of the page, so the notification is already there when
  // the application starts. The spread keeps what is already on the platform object.
  await page.addInitScript(
    (data) => {
      globalThis.__platform = { ...globalThis.__platform, launchingNotification: { data } };
    },
    { transactionRequesterId },
  );
  await page.goto('/');
  await expect(button(page, "Accepter l'opération")).toBeVisible();
});

test('opens the operation of a tapped notification even if a link has started the application', async ({
  page,
  bank,
}) => {
  await ownPhone(page, bank, customer);
  await page.goto('/');
  await shareDevice(page, [{ user: { seaId: await userValue(page, 'seaId') } }]);
  // The link starts the application without a session and must lead to the sign-in by itself, so
  // finishSignIn can follow directly. The tap comes after that and must win over the place of the
  // link.
  await page.goto('/accueil');
  await finishSignIn(page, bank, customer);
  await expect(currentAccounts(page)).toBeVisible();
  await tapApproval(page, bank.switches.askForApproval(customer));
  await expect(button(page, "Accepter l'opération")).toBeVisible();
});

test('leaves a sign-in as it is if the customer taps its notification while they approve it', async ({
  page,
  bank,
}) => {
  await ownPhone(page, bank, customer);
  await signIn(page, bank, customer);
  await signOut(page);
  bank.switches.offer([{ type_proc: 'auth_oob', priorite: 1 }]);
  await welcome(page).click();
  await numberField(page).fill(customer);
  await button(page, 'Valider le code client').click();
  await button(page, "S'authentifier avec le Vigilo").click();
  await expect(button(page, "Accepter l'opération")).toBeVisible();
  // The sign-in itself waits for this approval. Its id makes the tap name the very operation that
  // is already on screen.
  const [{ id }] = bank.world.approvals.listFor(await userValue(page, 'seaId'), true);
  await tapApproval(page, id);
  // Nothing should change after the tap, so there is nothing to wait for. The pause gives an
  // unwanted reaction time to show before the customer approves.
  await page.waitForTimeout(500);
  await button(page, "Accepter l'opération").click();
  await enterSecretCode(page, bank);
  await expect(currentAccounts(page)).toBeVisible();
});

test('opens an approval again after a tap if the session has ended', async ({ page, bank }) => {
  // The clock has to be replaced before the application starts its timers, or the jump of ten
  // minutes wouldn't reach them.
  await page.clock.install();
  await ownPhone(page, bank, customer);
  await signIn(page, bank, customer);
  const operation = bank.switches.askForApproval(customer);
  await tapApproval(page, operation);
  await expect(button(page, "Accepter l'opération")).toBeVisible();
  await turn(page, 'hidden');
  await page.clock.fastForward('10:00');
  // The tap comes after the ten minutes but before the page is visible again, as when a
  // notification brings the application to the front. The end of the session must not swallow the
  // operation.
  await tapApproval(page, operation);
  await turn(page, 'visible');
  await page.clock.runFor(1000);
  await expect(button(page, "Accepter l'opération")).toBeVisible();
});

/** Makes a payment from the home page, up to the approval that it needs. */
const payUpToApproval = async (page: Page, bank: Bank) => {
  await fillPayment(page);
  await press(page, 'Continuer');
  await expect(button(page, "Accepter l'opération")).toBeVisible();
  // Returns the first approval listed for this device. The test that cancels an approval reads the
  // status from this same object later, so it must be the bank's own entry and not a copy.
  return bank.world.approvals.listFor(await userValue(page, 'seaId'), true)[0];
};

test('asks for no approval of a payment that was given up after ten minutes away', async ({ page, bank }) => {
  await page.clock.install();
  await signInWithContacts(page, bank);
  const { id } = await payUpToApproval(page, bank);
  await turn(page, 'hidden');
  await page.clock.fastForward('10:00');
  // The steps are those of the test with an ended session, but this approval belongs to a payment
  // that has been given up. The tap must therefore not bring it back.
  await tapApproval(page, id);
  await turn(page, 'visible');
  await page.clock.runFor(1000);
  await expect(page.getByText("Vous avez annulé l'opération")).toBeVisible();
  await expect(button(page, "Accepter l'opération")).toHaveCount(0);
});

test('cancels an approval if the customer taps a push that leads elsewhere', async ({ page, bank }) => {
  await signInWithContacts(page, bank);
  await shareDevice(page, [{ user: { seaId: await userValue(page, 'seaId') } }]);
  await signIn(page, bank);
  const approval = await payUpToApproval(page, bank);
  // The push names the customer who is signed in, so the approval is cancelled because of the
  // place and not because of a change of customer.
  await receive(page, news(`ZQ${customers.camille}`, 'CRT'));
  await expect(page.getByRole('heading', { name: 'Vos cartes' })).toBeVisible();
  expect(approval.status).toBe('CANCELED');
});

test('opens the place of a tapped push, and nothing if the push has none', async ({ page, bank }) => {
  await signIn(page, bank, customer);
  // The first push has a code without a place, the second a block that isn't valid JSON. The good
  // push at the end shows that neither has stopped the handling of later ones.
  await receive(page, news(ID_STAT, 'NOWHERE'));
  await receive(page, { data: { 'com.batch': '{oops' }, userInteraction: true });
  await page.waitForTimeout(300);
  await expect(currentAccounts(page)).toBeVisible();

  await receive(page, news(ID_STAT, 'CRT'));
  await expect(page.getByRole('tab', { name: 'Cartes', selected: true })).toBeVisible();
});

test('opens the tabs for a customer who comes by a push, and leaves nothing there for the next one', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await shareDevice(page, [{}]);
  await signIn(page, bank, customer);
  // This page opens for anybody, so the bank isn't asked who is signed in.
  await receive(page, news(ID_STAT, 'AAP'));
  await back(page).click();
  await button(page, 'RIB').click();
  const theirPage = page.getByRole('heading', { name: 'RIB', exact: true });
  await expect(theirPage).toBeVisible();
  // While this answer is held, the tab must already show its content. A screen that waited for the
  // bank would fail here.
  const release = bank.switches.hold('auth_info.json');
  await tab(page, 'Cartes').click();
  await expect(page.getByRole('heading', { name: 'Gérer mes plafonds' })).toBeVisible();
  release();

  // The session ends at the bank, and the application finds out when the customer goes on. Another
  // customer then signs in on the same page, so a RIB page left in the tab "Autres" would be the
  // former customer's.
  bank.switches.endSession();
  await tab(page, 'Accueil').click();
  await finishSignIn(page, bank, customers.camille);
  await expect(page.getByRole('button', { name: /^Compte joint/ })).toBeVisible();
  await tab(page, 'Autres').click();
  await expect(page.getByRole('heading', { name: 'Vie quotidienne' })).toBeVisible();
  await expect(theirPage).toHaveCount(0);
});

test('changes to the customer whom a push names, and shows nothing of the former one', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customer);
  await shareDevice(page, [{}, { user: OTHER }]);
  // The accounts must disappear before the bank has answered the logout, not as a result of the
  // answer.
  const releaseLogout = bank.switches.hold('/logout.json');
  await receive(page, news(OTHER.idStat, 'AVI'));
  await expect(currentAccounts(page)).toHaveCount(0);
  releaseLogout();
  await expect.poll(() => userValue(page, 'idStat')).toBe(OTHER.idStat);
  await expect(page.getByRole('heading', { name: 'Identifiant 1' })).toBeVisible();
  await expect(currentAccounts(page)).toHaveCount(0);
});

test('returns to the welcome screen if the customer leaves the sign-in for a push', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customer);
  await shareDevice(page, [{}, { user: OTHER }]);
  // Unlike 'AVI' in the test before, this place asks for a sign-in. Going back from there must not
  // uncover the accounts of the customer who was signed in.
  await receive(page, news(OTHER.idStat, 'CRT'));
  await expect(numberField(page)).toBeVisible();
  await pressBrowserBack(page);
  await expect(welcome(page)).toBeVisible();
});

// The link names the campaign 'link' in both cases. If the push names 'push' as well, that one
// must win, and the link must not be reported in addition.
for (const [title, campaign, reported] of [
  ['if the push names one', 'push', 'push'],
  ['if only its link names one', undefined, 'link'],
] as const) {
  test(`reports the campaign of a push once ${title}`, async ({ page, bank }) => {
    await signIn(page, bank, customer);
    const link = payloadLink({ DEB_idview: 'ACB', DEB_url: '/icd/a.html?cl500_campaign=link' });
    const xtor = campaign && { src_campaign: campaign };
    await receive(page, { data: { 'com.batch': JSON.stringify({ l: link }), xtor }, userInteraction: true });
    await expect(heading(page, 'RIB')).toBeVisible();
    // Events without a campaign become an empty list and drop out. Equality with a list of one
    // therefore also shows that the campaign wasn't reported twice.
    const campaigns = await page.evaluate(() =>
      globalThis.__platform!.tagEvents!.flatMap(({ event }) => event.src_campaign ?? []),
    );
    expect(campaigns).toEqual([reported]);
  });
}
