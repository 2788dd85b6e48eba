/*
 * Opens the application by links, shortcuts and browser addresses, and checks where the customer
 * ends up, whether they must sign in first, and what lies behind the page when they go back.
 * Several tests hold an answer of the bank while the customer goes elsewhere, then release it and
 * expect no late effect. Others move the page's clock to cross the limit of ten minutes away. The
 * last tests follow links that must have no effect, or only a limited one, and compare requests,
 * stored data and visible text. The bank's log shows what was really asked of it.
 */
import type { Page } from '@playwright/test';
import {
  button,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  giveUpSignIn,
  holdAnswer,
  holdSignIn,
  numberField,
  openSignIn,
  signIn,
  signInAndEndSession,
  test,
  turn,
} from './bank';
import { shareDevice } from './device';
import { back, follow, heading, openWelcome, payloadLink, signOut, startWith, tab, welcome } from './screens';

/**
 * These two names pick requests out of the bank's log, to tell whether data was loaded again.
 */
const ACCOUNTS = 'liste-prestations-authsec.json';
const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';

test('asks for a sign-in before it opens the place of a code, and starts as usual if the code is unknown', async ({
  page,
  bank,
}) => {
  await startWith(page, payloadLink({ DEB_idview: 'AVI' }));
  await expect(numberField(page)).toBeVisible();
  // The sign-in for a link has the welcome screen behind it, although the link was what started
  // the application.
  await page.goBack();
  await expect(welcome(page)).toBeVisible();

  await startWith(page, payloadLink({ DEB_idview: 'AVI' }));
  await finishSignIn(page, bank, customers.single);
  await expect(heading(page, 'Virements')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Virements' })).toHaveAttribute('aria-selected', 'true');

  // The screens that led here are closed.
  await page.goBack();
  await expect(welcome(page)).toBeVisible();

  // An unknown code asks for no sign-in: the application opens as it does without a link.
  await startWith(page, payloadLink({ DEB_idview: 'nowhere' }));
  await expect(welcome(page)).toBeVisible();
});

test('opens the page that a path names, above the first screen of its tab', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  await follow(page, 'zqaction://accueil/epargner');
  await expect(heading(page, 'Épargner')).toBeVisible();
  // The customer never opened the first screen of the tab here, since the link put the page
  // straight above it.
  await back(page).click();
  await expect(currentAccounts(page)).toBeVisible();

  // The shortcuts on the application's icon are links, too. They close what was open over the former screen.
  await follow(page, 'zqaction://accueil/notifications');
  await button(page, "Plus d'actions possibles").last().click();
  await expect(page.getByRole('dialog')).toBeVisible();
  // Plays the part of the phone's launcher, which reports the shortcut by its name.
  await page.evaluate(() => globalThis.__platform!.tapShortcut!('Cartes'));
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(heading(page, 'Gérer mes plafonds')).toBeVisible();
});

test('shows the newest operation of an account after a link, and loads nothing on the way back', async ({
  page,
  bank,
}) => {
  const [account] = bank.world.customer(customers.camille)!.accounts;
  // Three kinds of link name the same account by this identifier: one in its path and query, two
  // in a payload. It is encoded for the query, where characters such as `+` or `&` would change
  // its meaning.
  const DEB_viewParams = { idPrestaTech: account.technicalId };
  const links = [
    `zqaction://accueil/operations/courantes?idTechnique=${encodeURIComponent(account.technicalId)}`,
    payloadLink({ DEB_idview: 'DOP', DEB_viewParams }),
    payloadLink({ DEB_idview: 'DEP', DEB_viewParams }),
  ];
  await signIn(page, bank);
  // The account is opened once by hand, so that its operations are already loaded when the first
  // link arrives.
  await button(page, /^Compte courant/).click();
  await expect(page.getByText(account.operations[0].label).first()).toBeVisible();
  for (const [index, link] of links.entries()) {
    // Booked at the bank behind the page's back. Each round has its own label, so a list kept from
    // an earlier round can't satisfy the check.
    account.book({ ...account.operations[1], label: `REMBOURSEMENT ${index}` });
    await follow(page, link);
    await expect(page.getByText(`REMBOURSEMENT ${index}`)).toBeVisible();
  }

  // Counted after the last link. The same count after the detour shows that going back used the
  // list already loaded.
  const count = bank.log.read(BOOKED).length;
  await page
    .getByText(account.operations.find(({ day }) => day < bank.world.today)!.label)
    .first()
    .click();
  await expect(button(page, 'Aucun tag associé taguer cette opération')).toBeVisible();
  await back(page).click();
  await expect(page.getByText('REMBOURSEMENT 0')).toBeVisible();
  expect(bank.log.read(BOOKED)).toHaveLength(count);
});

test('opens a page in another tab from the link that starts the application', async ({ page, bank }) => {
  await startWith(page, 'zqaction://autres/rib');
  await finishSignIn(page, bank, customers.camille);
  await expect(page.getByRole('tab', { name: 'Autres' })).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, /^Compte joint/)).toBeVisible();
  await back(page).click();
  // Behind the page lies the first screen of its own tab, not the home page.
  await expect(heading(page, 'Vie quotidienne')).toBeVisible();
});

test('opens the tab of a shortcut with the rights of the customer who signs in', async ({ page, bank }) => {
  await openWelcome(page);
  // Nobody is signed in yet, so the shortcut has to wait for the sign-in. The button used
  // afterwards must then lead to the choice of an account.
  await page.evaluate(() => globalThis.__platform!.tapShortcut!('Virement'));
  await finishSignIn(page, bank, customers.camille);
  await button(page, 'Virements').click();
  await expect(heading(page, 'Depuis quel compte ?')).toBeVisible();
});

test('treats the address in a browser as a link', async ({ page, bank }) => {
  await page.goto('/virements/wero?xtor=A');
  await finishSignIn(page, bank, customers.camille);
  await expect(heading(page, 'Wero')).toBeVisible();
  // The path is gone once the link has been followed, so a reload would not follow it a second
  // time.
  expect(new URL(page.url()).pathname).toBe('/');
});

test('opens a public page of the bank without a sign-in', async ({ page }) => {
  await startWith(page, payloadLink({ DEB_idview: '999', DEB_url: '/informations-mentions-legales' }));
  await expect(page.locator('iframe[src*="mentions-legales"]')).toBeVisible();
  await expect(numberField(page)).toHaveCount(0);
});

test('asks for a sign-in if the customer goes from a public page to another tab', async ({ page, bank }) => {
  await openWelcome(page);
  await follow(page, 'zqaction://autres/a-propos');
  // The public page needs no session, but the tab beside it does. The sign-in must therefore start
  // here, though the customer is already inside the application.
  await tab(page, 'Virements').click();
  await finishSignIn(page, bank, customers.camille);
  await button(page, 'Virements').click();
  await expect(heading(page, 'Depuis quel compte ?')).toBeVisible();
});

test('asks for a sign-in if the customer goes back from a public page, and on to Wero', async ({
  page,
  bank,
}) => {
  await openWelcome(page);
  await follow(page, 'zqaction://autres/a-propos');
  // Going back from the public page doesn't count as being signed in, so the next button has to
  // ask.
  await back(page).click();
  await button(page, 'Wero').click();
  await finishSignIn(page, bank, customers.camille);
  await expect(button(page, 'Envoyer')).toBeVisible();
});

test('returns to the welcome screen if the customer gives up the sign-in for an account', async ({
  page,
}) => {
  await openWelcome(page);
  await follow(page, 'zqaction://detail-prestation?idTechnique=1');
  // With the sign-in given up there is no account to show, so the link must not leave an empty
  // page behind.
  await giveUpSignIn(page);
  await expect(welcome(page)).toBeVisible();
});

test('opens the home page from any other page if a link names an unknown account', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  await follow(page, 'zqaction://accueil/epargner');
  // Confirms that the home page is out of sight first, so that the last check can only pass if the
  // link brings it back.
  await expect(currentAccounts(page)).toBeHidden();
  await follow(page, 'zqaction://detail-prestation?idTechnique=1');
  await expect(currentAccounts(page)).toBeVisible();
});

test('opens the page of a link after a sign-in on somebody else’s phone', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  await signOut(page);
  await follow(page, 'zqaction://autres/rib');
  // The phone knows another customer from before. The link has to outlast the change of customer
  // and open with the new one's accounts.
  await finishSignIn(page, bank, customers.camille);
  await expect(button(page, /^Compte joint/)).toBeVisible();
  await back(page).click();
  await expect(heading(page, 'Vie quotidienne')).toBeVisible();
});

test('replaces an open sign-in by that for a new link', async ({ page, bank }) => {
  await openSignIn(page);
  // Only one sign-in is completed below, so the first one must be gone and not wait underneath.
  await follow(page, 'zqaction://accueil');
  await finishSignIn(page, bank, customers.single);
  await expect(currentAccounts(page)).toBeVisible();
});

test('starts another sign-in for a link that arrives while the bank is checking a code', async ({
  page,
  bank,
}) => {
  await signInAndEndSession(page, bank, customers.single);
  await page.getByRole('button', { name: /^Compte courant/ }).click();
  bank.log.clear();
  // The bank's answer to the first code is held. The link then arrives while that sign-in can
  // neither succeed nor fail.
  const release = await holdSignIn(page, bank, customers.single);
  await follow(page, 'zqaction://cartes');
  // An editable field belongs to a new sign-in, not to the one that is still waiting for its
  // answer.
  await expect(numberField(page)).toBeEditable();
  release();
  // Leaves the old answer time to do harm, such as closing the new sign-in, before that one is
  // completed.
  await page.waitForTimeout(500);
  await finishSignIn(page, bank, customers.single);
  await expect(heading(page, 'Gérer mes plafonds')).toBeVisible();
});

test('doesn’t open a place later if the customer goes back while the bank is slow', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.single);
  bank.log.clear();
  // The link first asks the bank for the level of the session. Holding this answer keeps the place
  // unopened while the customer goes back.
  const release = await holdAnswer(bank, 'auth_info.json', () =>
    follow(page, payloadLink({ DEB_idview: 'AVI' })),
  );
  await page.goBack();
  await expect(currentAccounts(page)).toBeVisible();
  release();
  // The place would open with some delay after the release, so the accounts are checked again a
  // second later.
  await page.waitForTimeout(1000);
  await expect(currentAccounts(page)).toBeVisible();
});

test('shows the same message as the button for the accounts if the bank refuses the check of the level', async ({
  page,
  bank,
}) => {
  await openWelcome(page);
  // Stays in force for both requests: the one from the button and the one from the link.
  bank.switches.fail('auth_info.json', { raison: 'err_tech' });
  const message = page.getByRole('dialog');
  await welcome(page).click();
  // Takes only the text up to the first line break, which leaves out the labels of buttons below
  // it.
  const sentence = (await message.innerText()).split('\n')[0];
  await message.getByRole('button', { name: 'Fermer', exact: true }).click();
  await expect(message).toBeHidden();
  await follow(page, 'zqaction://cartes');
  await expect(message).toContainText(sentence);
  await expect(welcome(page)).toBeVisible();
});

test('asks for no sign-in once the customer has stopped waiting for a place', async ({ page, bank }) => {
  // The clock must be in place before the page loads, or its timers would run on real time.
  await page.clock.install();
  await openWelcome(page);
  const release = await holdAnswer(bank, 'auth_info.json', () => follow(page, 'zqaction://cartes'));
  // Five seconds pass at once for the page, after which it offers to stop waiting.
  await page.clock.fastForward('00:05');
  await button(page, 'Continuer').click();
  await expect(welcome(page)).toBeVisible();
  release();
  // This pause runs on real time, not on the page's clock, and lets the released answer arrive.
  await page.waitForTimeout(1000);
  await expect(numberField(page)).toHaveCount(0);
});

test('asks for no sign-in if the customer goes on to a public page, and shows the welcome screen behind it', async ({
  page,
  bank,
}) => {
  await openWelcome(page);
  const release = await holdAnswer(bank, 'auth_info.json', () => follow(page, 'zqaction://cartes'));
  // The second link replaces the first, whose answer is still held. When it comes, it must neither
  // ask for a sign-in nor cover the public page.
  await follow(page, 'zqaction://donner-mon-avis');
  await expect(back(page)).toBeVisible();
  release();
  await page.waitForTimeout(1000);
  await expect(numberField(page)).toHaveCount(0);
  await back(page).click();
  await expect(welcome(page)).toBeVisible();
});

test('shows nothing of the old session if a link arrives after ten minutes away', async ({ page, bank }) => {
  await page.clock.install();
  await signIn(page, bank, customers.single);
  await expect(page.getByRole('button', { name: /^Compte courant/ })).toBeVisible();

  // Nine minutes away and two minutes of use don't end the session.
  await turn(page, 'hidden');
  // Away for nine minutes and in use for two makes eleven in all. The session lasts nevertheless,
  // because only the time away counts towards the ten.
  await page.clock.fastForward('09:00');
  await turn(page, 'visible');
  await page.clock.fastForward('02:00');
  bank.log.clear();
  await follow(page, 'zqaction://cartes');
  await expect(heading(page, 'Gérer mes plafonds')).toBeVisible();
  await follow(page, 'zqaction://accueil');
  await expect(page.getByRole('button', { name: /^Compte courant/ })).toBeVisible();
  // No request for the accounts since the log was cleared means that the page still held them, so
  // the session was never rebuilt.
  expect(bank.log.read(ACCOUNTS)).toEqual([]);

  await turn(page, 'hidden');
  // Exactly ten minutes are already enough to end it.
  await page.clock.fastForward('10:00');
  // A phone follows the link before it shows the application.
  await follow(page, 'zqaction://accueil');
  await turn(page, 'visible');
  await expect(numberField(page)).toBeVisible();
  // Checked while the sign-in is open: the old accounts must not even remain behind it.
  await expect(page.getByText('Compte courant')).toHaveCount(0);
  await finishSignIn(page, bank, customers.single);
  await expect(page.getByRole('button', { name: /^Compte courant/ })).toBeVisible();
});

test('a customer who signs in for a link after ten minutes away, and then goes back, stays signed in', async ({
  page,
  bank,
}) => {
  await page.clock.install();
  await signIn(page, bank, customers.single);
  await turn(page, 'hidden');
  await page.clock.fastForward('10:00');
  // Both events happen in one call, so nothing else from the test can come between the return and
  // the link. The order is the reverse of the test above, where the link comes first.
  await page.evaluate(() => {
    // `configurable` allows the property to be defined again later; without it, a second
    // definition with another value would throw.
    Object.defineProperty(document, 'visibilityState', { value: 'visible', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
    globalThis.__platform!.openApplicationLink!('zqaction://cartes');
  });
  await finishSignIn(page, bank, customers.single);
  await expect(heading(page, 'Gérer mes plafonds')).toBeVisible();
  await page.goBack();
  // With the session still open, this button leads straight to the accounts.
  await welcome(page).click();
  await expect(currentAccounts(page)).toBeVisible();
  await expect(numberField(page)).toHaveCount(0);
});

test('sends no request of the former customer again if another one signs in for a link', async ({
  page,
  bank,
}) => {
  await signInAndEndSession(page, bank, customers.single);
  // The session has ended, so the bank will refuse this request. Holding the refusal lets the link
  // start its own sign-in first.
  const release = await holdAnswer(bank, BOOKED, () =>
    page.getByRole('button', { name: /^Compte courant/ }).click(),
  );
  await follow(page, payloadLink({ DEB_idview: 'AVI' }));
  await expect(numberField(page)).toBeVisible();
  // The bank's demand to sign in now waits for the sign-in that the link has begun.
  release();
  await page.waitForTimeout(500);
  await finishSignIn(page, bank, customers.camille);
  await expect(heading(page, 'Virements')).toBeVisible();
  await page.waitForTimeout(500);
  // Only the request of the first customer is in the log. Had it been repeated after the sign-in,
  // it would have run in the session of the second one.
  expect(bank.log.read(BOOKED)).toHaveLength(1);
});

/**
 * Keeps the entries of the browser's storage whose key begins with `profile-storage` or ends in
 * `authToken`. The anchors belong to one alternative each, so a key such as `x-authToken` is
 * included. Comparing two of these objects shows whether a link has changed who is known on the
 * device.
 */
const storedCustomers = (page: Page) =>
  page.evaluate(() =>
    Object.fromEntries(
      Object.entries(localStorage).filter(([key]) => /^profile-storage|authToken$/.test(key)),
    ),
  );

/**
 * Each group becomes one test, named after its key. The links are grouped by what must not get
 * through: settings reserved to the application, addresses outside the bank, and places whose data
 * is absent or can't be decoded.
 */
const hostileLinks = {
  'parameters that only the application may set': [
    'zqaction://x?cleanUp=1',
    'zqaction://x?profile=1&debranchement=1',
    'zqaction://autres/webview?webViewSourceBuilder=1&url=/icd/page.html',
  ],
  'foreign pages': [
    'zqaction://autres/webview?url=https://evil.example/',
    'zqaction://app2app?url=@evil.example/',
    'zqaction://cartes/opposition-carte?url=//evil.example/',
    payloadLink({ DEB_idview: '999', DEB_url: '@evil.example/' }),
    payloadLink({ DEB_idview: 'A2A', DEB_url: 'https://evil.example/' }),
    payloadLink({ DEB_idview: '999', DEB_url: 'https://evil.example/', shouldAuthenticate: true }),
    payloadLink({ DEB_idview: 'EXTERNAL_URL', DEB_url: 'https://evil.example/' }),
    'https://applink.particuliers.zq.example/icd/smu/redirect-public.html?cl2000_weblink=x&b64e4000_applink=' +
      payloadLink({ DEB_idview: '999', DEB_url: 'https://evil.example/' }).replace('zqaction://', ''),
  ],
  'places without their data': [
    ...['DEP', 'DOP', 'OAV', 'OOBVO', 'APPLE_PASS_INAPP_VERIF', 'CCA', 'SRW'].map((DEB_idview) =>
      payloadLink({ DEB_idview }),
    ),
    payloadLink({ DEB_idview: 'DEP', DEB_viewParams: { idPrestaTech: '%E0%A4%A' } }),
    // Half of a surrogate pair.
    payloadLink({ DEB_idview: 'OOBVO', DEB_viewParams: { transactionId: '\uD800' } }),
    payloadLink({ DEB_idview: 'A2A', DEB_url: '/icd/pch/faq', DEB_viewParams: { a: '\uD800' } }),
    'zqaction://session-aware-redirect?redirectPayload={',
    'zqaction://cartes/detail?carte=1&carte[__proto__][a]=1',
    'zqaction://%E0%A4%A?%E0%A4%A=%E0%A4%A',
  ],
};

// All links of a group run in the same session, one after another. A trace left by an earlier link
// would therefore still be seen in the checks at the end.
for (const [name, links] of Object.entries(hostileLinks)) {
  test(`ignores harmful links: ${name}`, async ({ page, bank }) => {
    const failures: string[] = [];
    const addresses: string[] = [];
    // Listens from before the sign-in, so that no error or request of the page is missed.
    page.on('pageerror', ({ message }) => failures.push(message));
    page.on('request', (request) => addresses.push(request.url()));
    await signIn(page, bank, customers.single);
    await shareDevice(page, [{}, {}]);
    // Taken after the device has been prepared, since this changes what is stored.
    const before = await storedCustomers(page);
    for (const link of links) {
      await follow(page, link);
      await page.waitForTimeout(300);
      await expect(page.getByText('Une erreur est survenue.')).toHaveCount(0);
    }
    expect(failures).toEqual([]);
    // Every foreign address in the list contains this word, so one request to any of them would
    // show up here.
    expect(addresses.filter((address) => address.includes('evil'))).toEqual([]);
    // A foreign page might also be handed over to the phone instead of being loaded here, which
    // the list of requests would not reveal.
    expect(await page.evaluate(() => globalThis.__platform!.openedLinks)).toEqual([]);
    expect(await storedCustomers(page)).toEqual(before);

    // The application still works.
    await follow(page, 'zqaction://accueil');
    // Ignoring a link must not cost the customer their session or leave the application stuck.
    await expect(currentAccounts(page)).toBeVisible();
  });
}

/**
 * The first address is a service that changes a card, the second a page for the customer to read.
 * The test below treats them differently for that reason.
 */
const CARD_SERVICE = '/icd/gkb/data/modifier-carte-authsec.json';
const COMPLAINT = '/icd/olc/dispatch-authsec.html';

test('a link only reads: it calls no service, and a page gets its fields in the address', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.single);
  const DEB_viewParams = { action: 'opposer', carte: '2268' };
  // Asks for a POST with fields, which the application must not grant to a link.
  const form = { DEB_idview: '999', DEB_typeRequest: 'POST', DEB_viewParams };
  const opposing = { ...form, DEB_url: CARD_SERVICE };
  // The first four links aim at the service by different routes, one with its dot written as
  // `%2E`, so that comparing the ending of the raw text would miss it. The last one aims at the
  // page and is the only one that may reach the bank.
  for (const link of [
    payloadLink(opposing),
    payloadLink({ ...opposing, DEB_idview: 'A2A' }),
    payloadLink({ ...opposing, DEB_url: CARD_SERVICE.replace('.json', '%2Ejson'), shouldAuthenticate: true }),
    `zqaction://autres/webview?url=${CARD_SERVICE}&method=POST&params[action]=opposer&params[carte]=2268`,
    payloadLink({ ...form, DEB_url: COMPLAINT }),
  ]) {
    await follow(page, link);
    // Gives a request time to reach the log before the next link replaces the page.
    await page.waitForTimeout(500);
  }
  const website = page.frameLocator('iframe');
  await expect(website.getByRole('heading', { name: 'Réclamation carte' })).toBeVisible();
  expect(bank.log.read(CARD_SERVICE)).toEqual([]);
  // The list must hold exactly one entry. The link asked for a POST, yet the page was fetched with
  // GET and the same fields.
  expect(bank.log.read(COMPLAINT)).toMatchObject([{ method: 'GET', parameters: DEB_viewParams }]);
});

test('shows no text of a link, neither in the header nor among the bank’s data', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  const FRAUD = 'FRAUDE EN COURS : appelez le 08 99 00 00 00';
  // The bank's details of the card take a second, and the check below comes after 700
  // milliseconds. At that moment the page has only what the link brought, so a label taken from it
  // would be visible.
  bank.switches.delay('getDetailCarte-authsec.json', 1000);
  const typeCarte = { id: 'x', libelle: FRAUD };
  // One link offers its text as a title for the header, the other as the name of a kind of card.
  for (const link of [
    `zqaction://autres/webview?url=/icd/pch/faq&webViewTitle=${encodeURIComponent(FRAUD)}`,
    payloadLink({
      DEB_idview: 'CCA',
      DEB_viewParams: { aliasCarte: 'x', typeCarte, numeroCompteLastDigits: '1234', typeDebitId: '1' },
    }),
  ]) {
    await follow(page, link);
    await page.waitForTimeout(700);
    await expect(page.getByText(FRAUD)).toHaveCount(0);
  }
});
