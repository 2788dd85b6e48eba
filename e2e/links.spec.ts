import type { Page } from '@playwright/test';
import {
  button,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  giveUpSignIn,
  homeAtRest,
  numberField,
  openSignIn,
  signIn,
  test,
  turn,
} from './bank';
import { back, follow, heading, payloadLink, signOut, tab, welcome } from './screens';

const ACCOUNTS = 'liste-prestations-authsec.json';
const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';

/** Starts the application with a link. */
const startWith = (page: Page, link: string) => page.goto(`/lien?url=${encodeURIComponent(link)}`);

test('a code asks for a sign-in first; an unknown one leads to the usual start', async ({ page, bank }) => {
  await startWith(page, payloadLink({ DEB_idview: 'AVI' }));
  await expect(numberField(page)).toBeVisible();
  await page.goBack();
  await expect(welcome(page)).toBeVisible();

  await startWith(page, payloadLink({ DEB_idview: 'AVI' }));
  await finishSignIn(page, bank, customers.single);
  await expect(heading(page, 'Virements')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Virements' })).toHaveAttribute('aria-selected', 'true');

  // What led here is gone.
  await page.goBack();
  await expect(welcome(page)).toBeVisible();

  await startWith(page, payloadLink({ DEB_idview: 'nowhere' }));
  await expect(welcome(page)).toBeVisible();
});

test('a path opens its page over the first screen of its tab', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  await follow(page, 'zqaction://accueil/epargner');
  await expect(heading(page, 'Épargner')).toBeVisible();
  await back(page).click();
  await expect(currentAccounts(page)).toBeVisible();

  // The shortcuts on the application's icon are links too. What was open over the former screen goes with it.
  await follow(page, 'zqaction://accueil/notifications');
  await button(page, "Plus d'actions possibles").last().click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.evaluate(() => globalThis.__platform!.tapShortcut!('Cartes'));
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(heading(page, 'Gérer mes plafonds')).toBeVisible();
});

test('a link to an account shows its newest operation, and the way back asks for nothing', async ({
  page,
  bank,
}) => {
  const [account] = bank.world.customer(customers.camille)!.accounts;
  const DEB_viewParams = { idPrestaTech: account.technicalId };
  const links = [
    `zqaction://accueil/operations/courantes?idTechnique=${encodeURIComponent(account.technicalId)}`,
    payloadLink({ DEB_idview: 'DOP', DEB_viewParams }),
    payloadLink({ DEB_idview: 'DEP', DEB_viewParams }),
  ];
  await signIn(page, bank);
  await button(page, /^Compte courant/).click();
  await expect(page.getByText(account.operations[0].label).first()).toBeVisible();
  for (const [index, link] of links.entries()) {
    account.book({ ...account.operations[1], label: `REMBOURSEMENT ${index}` });
    await follow(page, link);
    await expect(page.getByText(`REMBOURSEMENT ${index}`)).toBeVisible();
  }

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

test('a link that starts the application opens its page in another tab than the first', async ({
  page,
  bank,
}) => {
  await startWith(page, 'zqaction://autres/rib');
  await finishSignIn(page, bank, customers.camille);
  await expect(page.getByRole('tab', { name: 'Autres' })).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, /^Compte joint/)).toBeVisible();
  await back(page).click();
  await expect(heading(page, 'Vie quotidienne')).toBeVisible();
});

test('a tab that a shortcut opens on a new device has the rights of whoever signs in', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await expect(welcome(page)).toBeVisible();
  await page.evaluate(() => globalThis.__platform!.tapShortcut!('Virement'));
  await finishSignIn(page, bank, customers.camille);
  await button(page, 'Virements').click();
  await expect(heading(page, 'Depuis quel compte ?')).toBeVisible();
});

test('the address of a browser is a link', async ({ page, bank }) => {
  await page.goto('/virements/wero?xtor=A');
  await finishSignIn(page, bank, customers.camille);
  await expect(heading(page, 'Wero')).toBeVisible();
  expect(new URL(page.url()).pathname).toBe('/');
});

test('a public page of the bank opens for nobody in particular', async ({ page }) => {
  await startWith(page, payloadLink({ DEB_idview: '999', DEB_url: '/informations-mentions-legales' }));
  await expect(page.locator('iframe[src*="mentions-legales"]')).toBeVisible();
  await expect(numberField(page)).toHaveCount(0);
});

test('who comes from a page for everybody to another tab signs in first, and has their own rights', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await expect(welcome(page)).toBeVisible();
  await follow(page, 'zqaction://autres/a-propos');
  await tab(page, 'Virements').click();
  await finishSignIn(page, bank, customers.camille);
  await button(page, 'Virements').click();
  await expect(heading(page, 'Depuis quel compte ?')).toBeVisible();
});

test('who goes back from a page for everybody, and on to Wero, signs in before it shows', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await expect(welcome(page)).toBeVisible();
  await follow(page, 'zqaction://autres/a-propos');
  await back(page).click();
  await button(page, 'Wero').click();
  await finishSignIn(page, bank, customers.camille);
  await expect(button(page, 'Envoyer')).toBeVisible();
});

test('who gives up the sign-in for the account of a link is back at the welcome', async ({ page }) => {
  await page.goto('/');
  await expect(welcome(page)).toBeVisible();
  await follow(page, 'zqaction://detail-prestation?idTechnique=1');
  await giveUpSignIn(page);
  await expect(welcome(page)).toBeVisible();
});

test('a link to an unknown account leads from any page to the home page', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  await follow(page, 'zqaction://accueil/epargner');
  await expect(currentAccounts(page)).toBeHidden();
  await follow(page, 'zqaction://detail-prestation?idTechnique=1');
  await expect(currentAccounts(page)).toBeVisible();
});

test('a link leads to its page also on the phone of somebody else, who has left', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  await signOut(page);
  await follow(page, 'zqaction://autres/rib');
  await finishSignIn(page, bank, customers.camille);
  await expect(button(page, /^Compte joint/)).toBeVisible();
  await back(page).click();
  await expect(heading(page, 'Vie quotidienne')).toBeVisible();
});

test('a link takes the place of a sign-in that is open', async ({ page, bank }) => {
  await openSignIn(page);
  await follow(page, 'zqaction://accueil');
  await finishSignIn(page, bank, customers.single);
  await expect(currentAccounts(page)).toBeVisible();
});

test('a link that comes while the bank checks a code has a sign-in of its own', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  await homeAtRest(bank);
  bank.switches.endSession();
  await page.getByRole('button', { name: /^Compte courant/ }).click();
  bank.log.clear();
  const release = bank.switches.hold('/sec/vk/authent.json');
  await finishSignIn(page, bank, customers.single);
  await expect.poll(() => bank.log.read('/sec/vk/authent.json').length).toBe(1);
  await follow(page, 'zqaction://cartes');
  await expect(numberField(page)).toBeEditable();
  release();
  await page.waitForTimeout(500);
  await finishSignIn(page, bank, customers.single);
  await expect(heading(page, 'Gérer mes plafonds')).toBeVisible();
});

test('who goes back while the bank is slow to let them in is not taken to the place later', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.single);
  const release = bank.switches.hold('auth_info.json');
  bank.log.clear();
  await follow(page, payloadLink({ DEB_idview: 'AVI' }));
  await expect.poll(() => bank.log.read('auth_info.json').length).toBe(1);
  await page.goBack();
  await expect(currentAccounts(page)).toBeVisible();
  release();
  await page.waitForTimeout(1000);
  await expect(currentAccounts(page)).toBeVisible();
});

test('who no longer waits for a place is not asked to sign in for it', async ({ page, bank }) => {
  await page.clock.install();
  await page.goto('/');
  await expect(welcome(page)).toBeVisible();
  const release = bank.switches.hold('auth_info.json');
  await follow(page, 'zqaction://cartes');
  await expect.poll(() => bank.log.read('auth_info.json').length).toBe(1);
  await page.clock.fastForward('00:05');
  await button(page, 'Continuer').click();
  await expect(welcome(page)).toBeVisible();
  release();
  await page.waitForTimeout(1000);
  await expect(numberField(page)).toHaveCount(0);
});

test('who turns from there to a page for everybody is left alone, and finds their welcome behind it', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await expect(welcome(page)).toBeVisible();
  const release = bank.switches.hold('auth_info.json');
  await follow(page, 'zqaction://cartes');
  await expect.poll(() => bank.log.read('auth_info.json').length).toBe(1);
  await follow(page, 'zqaction://donner-mon-avis');
  await expect(back(page)).toBeVisible();
  release();
  await page.waitForTimeout(1000);
  await expect(numberField(page)).toHaveCount(0);
  await back(page).click();
  await expect(welcome(page)).toBeVisible();
});

test('a link that comes after ten minutes away finds nothing of the old session', async ({ page, bank }) => {
  await page.clock.install();
  await signIn(page, bank, customers.single);
  await expect(page.getByRole('button', { name: /^Compte courant/ })).toBeVisible();

  // Nine minutes away and two at work are no eleven minutes away.
  await turn(page, 'hidden');
  await page.clock.fastForward('09:00');
  await turn(page, 'visible');
  await page.clock.fastForward('02:00');
  bank.log.clear();
  await follow(page, 'zqaction://cartes');
  await expect(heading(page, 'Gérer mes plafonds')).toBeVisible();
  await follow(page, 'zqaction://accueil');
  await expect(page.getByRole('button', { name: /^Compte courant/ })).toBeVisible();
  expect(bank.log.read(ACCOUNTS)).toEqual([]);

  await turn(page, 'hidden');
  await page.clock.fastForward('10:00');
  // A phone brings the link before it shows the application.
  await follow(page, 'zqaction://accueil');
  await turn(page, 'visible');
  await expect(numberField(page)).toBeVisible();
  await expect(page.getByText('Compte courant')).toHaveCount(0);
  await finishSignIn(page, bank, customers.single);
  await expect(page.getByRole('button', { name: /^Compte courant/ })).toBeVisible();
});

test('who signs in for a link at the moment of return, and goes back to the welcome, stays signed in', async ({
  page,
  bank,
}) => {
  await page.clock.install();
  await signIn(page, bank, customers.single);
  await turn(page, 'hidden');
  await page.clock.fastForward('10:00');
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'visible', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
    globalThis.__platform!.openApplicationLink!('zqaction://cartes');
  });
  await finishSignIn(page, bank, customers.single);
  await expect(heading(page, 'Gérer mes plafonds')).toBeVisible();
  await page.goBack();
  await welcome(page).click();
  await expect(currentAccounts(page)).toBeVisible();
  await expect(numberField(page)).toHaveCount(0);
});

test('a link that somebody else follows by signing in sends nothing again for the former customer', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.single);
  await homeAtRest(bank);
  bank.switches.endSession();
  const release = bank.switches.hold(BOOKED);
  await page.getByRole('button', { name: /^Compte courant/ }).click();
  await expect.poll(() => bank.log.read(BOOKED).length).toBe(1);
  await follow(page, payloadLink({ DEB_idview: 'AVI' }));
  await expect(numberField(page)).toBeVisible();
  // The bank's demand to sign in now waits for the sign-in that the link has begun.
  release();
  await page.waitForTimeout(500);
  await finishSignIn(page, bank, customers.camille);
  await expect(heading(page, 'Virements')).toBeVisible();
  await page.waitForTimeout(500);
  expect(bank.log.read(BOOKED)).toHaveLength(1);
});

/** Makes the customer one of two on this device. */
const shareDevice = (page: Page) =>
  page.evaluate(() => {
    const profile = (localId: string) =>
      JSON.stringify({ localId, label: 'Identifiant', serializedUserStorage: '{}', cookies: {} });
    const stored = {
      idList: '["0","1"]',
      lastUsedProfileId: '0',
      profile_0: profile('0'),
      profile_1: profile('1'),
    };
    Object.entries(stored).forEach(([key, value]) => localStorage.setItem(`profile-storage/${key}`, value));
  });

const storedCustomers = (page: Page) =>
  page.evaluate(() =>
    Object.fromEntries(
      Object.entries(localStorage).filter(([key]) => /^profile-storage|authToken$/.test(key)),
    ),
  );

const hostileLinks = {
  'a function and a profile that are no such thing': [
    'zqaction://x?cleanUp=1',
    'zqaction://x?profile=1&debranchement=1',
    'zqaction://autres/webview?webViewSourceBuilder=1&url=/icd/page.html',
  ],
  'a foreign page': [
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
  'places without what they need': [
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

for (const [name, links] of Object.entries(hostileLinks)) {
  test(`a link cannot bring ${name}`, async ({ page, bank }) => {
    const failures: string[] = [];
    const addresses: string[] = [];
    page.on('pageerror', ({ message }) => failures.push(message));
    page.on('request', (request) => addresses.push(request.url()));
    await signIn(page, bank, customers.single);
    await shareDevice(page);
    const before = await storedCustomers(page);
    for (const link of links) {
      await follow(page, link);
      await page.waitForTimeout(300);
      await expect(page.getByText('Une erreur est survenue.')).toHaveCount(0);
    }
    expect(failures).toEqual([]);
    expect(addresses.filter((address) => address.includes('evil'))).toEqual([]);
    expect(await page.evaluate(() => globalThis.__platform!.openedLinks)).toEqual([]);
    expect(await storedCustomers(page)).toEqual(before);

    // The application still works.
    await follow(page, 'zqaction://accueil');
    await expect(currentAccounts(page)).toBeVisible();
  });
}

const CARD_SERVICE = '/icd/gkb/data/modifier-carte-authsec.json';
const COMPLAINT = '/icd/olc/dispatch-authsec.html';

test('a link only reads: it calls no service, and a page gets its fields in its address', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.single);
  const DEB_viewParams = { action: 'opposer', carte: '2268' };
  const form = { DEB_idview: '999', DEB_typeRequest: 'POST', DEB_viewParams };
  const opposing = { ...form, DEB_url: CARD_SERVICE };
  for (const link of [
    payloadLink(opposing),
    payloadLink({ ...opposing, DEB_idview: 'A2A' }),
    payloadLink({ ...opposing, DEB_url: CARD_SERVICE.replace('.json', '%2Ejson'), shouldAuthenticate: true }),
    `zqaction://autres/webview?url=${CARD_SERVICE}&method=POST&params[action]=opposer&params[carte]=2268`,
    payloadLink({ ...form, DEB_url: COMPLAINT }),
  ]) {
    await follow(page, link);
    await page.waitForTimeout(500);
  }
  const website = page.frameLocator('iframe');
  await expect(website.getByRole('heading', { name: 'Réclamation carte' })).toBeVisible();
  expect(bank.log.read(CARD_SERVICE)).toEqual([]);
  expect(bank.log.read(COMPLAINT)).toMatchObject([{ method: 'GET', parameters: DEB_viewParams }]);
});

test('no link writes into the application: neither into its header nor into what the bank tells', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.single);
  const FRAUD = 'FRAUDE EN COURS : appelez le 08 99 00 00 00';
  bank.switches.delay('getDetailCarte-authsec.json', 1000);
  const typeCarte = { id: 'x', libelle: FRAUD };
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
