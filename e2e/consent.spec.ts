/*
 * Walks through the cookie consent of the app in a browser: the first question, the list of
 * purposes, and a later change of the answer. A choice is made on screen and then checked by its
 * effects, in the cookies of the browser context, in what the page records on
 * globalThis.__platform, and in which screen a reload shows. Each test starts without an answer,
 * so it must pass the question, unless the remote configuration turns it off, before the welcome
 * screen appears. Tests that need a signed-in customer go on through enter, which returns only
 * when events of the session exist to be checked.
 */
import type { Page } from '@playwright/test';
import { button, currentAccounts, expect, finishSignIn, customers, test, type Bank } from './bank';
import { browserWith } from './device';
import { back, follow, heading, welcome } from './screens';

const DAY_IN_MS = 86_400_000;

// The customer of this device has seen the onboarding, but hasn't answered the question of consent.
test.use({
  // The state is built in a fixture because it needs the address of the server that this test
  // talks to.
  storageState: async ({ server }, lend) =>
    lend(browserWith({ '@GlobalStorage-storage/playOnboarding': 'false' }, server.url)),
});

const question = (page: Page) => heading(page, 'Gestion des cookies');
const purpose = (page: Page, name: string | RegExp) => page.getByRole('switch', { name });
const link = (page: Page, name: string | RegExp) => page.getByRole('link', { name });

/** Returns the button that shows more about the purpose at this position. */
const more = (page: Page, index: number) => page.getByRole('button', { name: 'Voir plus' }).nth(index);
const AUDIENCE = "Cookies de mesure d'audience";

/**
 * Cookies come from the browser context with their values still encoded, so 1%2C3%2C4%2C5 is
 * returned as 1,3,4,5. A cookie that isn't set gives undefined, which makes a comparison fail with
 * a clear message instead of an exception.
 */
const cookie = async (page: Page, name: string) => {
  const found = (await page.context().cookies()).find((one) => one.name === name);
  return found && decodeURIComponent(found.value);
};

/** Returns the events that report a signed-in customer. */
const signedInEvents = (page: Page) =>
  page.evaluate(() =>
    globalThis
      .__platform!.tagEvents!.map(({ event }) => event)
      .filter((event) => event.user_is_logged === 'true'),
  );

/**
 * Expects the question to be answered already and the welcome screen to be open. The last wait
 * matters to the callers: they read signedInEvents once, without polling, and would find an empty
 * list if the events came later than the accounts.
 */
const enter = async (page: Page, bank: Bank) => {
  await welcome(page).click();
  await finishSignIn(page, bank, customers.camille);
  await expect(currentAccounts(page)).toBeVisible();
  await expect.poll(() => signedInEvents(page)).not.toHaveLength(0);
};

test('reports no name of a customer who refuses everything, and doesn’t ask them again', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await expect(question(page)).toBeVisible();
  // The absence of a back button is checked after the question is visible, because on a page that
  // is still blank a count of zero would pass at once.
  await expect(back(page)).toHaveCount(0);
  await button(page, 'Tout refuser').click();
  await expect(page.getByText('Ouvrir un compte')).toBeVisible();
  await enter(page, bank);
  // This loop would pass without checking anything if the list were empty; enter has made sure
  // that it holds at least one event.
  for (const event of await signedInEvents(page)) {
    expect(event).toMatchObject({ optout_exempt_analytics: 'false' });
    // Each list names a single key, so the negated match means that this key is absent. With both
    // keys in one list, the check would fail only when an event carried the two together.
    expect(Object.keys(event)).not.toEqual(expect.arrayContaining(['user_id']));
    expect(Object.keys(event)).not.toEqual(expect.arrayContaining(['profil_tiers']));
  }
  await page.reload();
  await expect(welcome(page)).toBeVisible();
});

test('passes the choice of a customer who accepts everything to the analytics and the bank’s pages', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await button(page, 'Tout accepter').click();
  await enter(page, bank);
  expect((await signedInEvents(page))[0]).toMatchObject({ user_id: 'ZQ10000001' });
  expect(await cookie(page, 'TC_PRIVACY_CENTER')).toBe('1,3,4,5');
});

test('with consent, tells the vendor which screens the customer sees, but nothing about a card', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('firebase_analytics_collection_enabled', true);
  await page.goto('/');
  await button(page, 'Tout accepter').click();
  await expect(welcome(page)).toBeVisible();
  // After a restart, the stored answer is only read once the entry screen has closed. It must still count.
  await page.reload();
  await enter(page, bank);
  // The function given to evaluate runs in the page and can't see variables of the test, so the
  // name of the list is handed over as an argument.
  const received = (what: 'screenViews' | 'analyticsEvents') =>
    page.evaluate((name) => globalThis.__platform![name]!, what);
  await expect.poll(() => received('screenViews')).not.toHaveLength(0);
  // Decoded, the address is /icd/pch/faq#/liste?carte=1, and a second value for the card comes in
  // params. The word is thus both inside the fragment and in a parameter, and the reported address
  // may keep neither.
  await follow(page, 'zqaction://autres/webview?url=/icd/pch/faq%23/liste%3Fcarte%3D1&params[carte]=2');
  await expect.poll(() => received('analyticsEvents')).not.toHaveLength(0);
  const pages = (await received('analyticsEvents')).map(
    ({ parameters }) => (parameters as { url: string }).url,
  );
  expect(pages.join()).not.toContain('carte');
});

test('lets the customer read the purposes without an answer', async ({ page }) => {
  await page.goto('/');
  // The stored value is compared with itself later, whatever it is, even null. Moving a switch and
  // going back without saving must leave it untouched.
  const before = await page.evaluate(() => localStorage.getItem('tag-manager/consent'));
  await link(page, 'Paramétrer').click();
  await expect(heading(page, 'Paramétrer mes cookies')).toBeVisible();
  // Counted from zero, this is the fifth button. Waiting for it matters because allTextContents
  // reads what is there at that moment and would return a shorter list during loading.
  await expect(more(page, 4)).toBeVisible();
  const titles = await page.getByText(/^Cookies /).allTextContents();
  expect(titles).toHaveLength(5);
  expect(titles[0]).toContain('Cookies liés au fonctionnement');
  expect(titles[4]).toBe('Cookies liés aux vidéos');
  // Five purposes have only four switches: the cookies needed for operation offer no choice.
  await expect(page.getByRole('switch')).toHaveCount(4);
  await purpose(page, AUDIENCE).click();
  await back(page).click();
  await expect(question(page)).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('tag-manager/consent'))).toBe(before);
});

test('ignores the second half of a double press on the next screen', async ({ page }) => {
  await page.goto('/');
  await link(page, 'Paramétrer').click();
  // The position is measured once and the mouse is moved there directly, so both presses hit the
  // same point. A click through the locator would look for the button again and wait for it.
  const { x, y, width, height } = (await more(page, 0).boundingBox())!;
  const press = async (clickCount: number) => {
    await page.mouse.move(x + width / 2, y + height / 2);
    await page.mouse.down({ clickCount });
    await page.mouse.up({ clickCount });
  };
  // A click count of 2 marks the press as the second of a pair, although this screen has seen no
  // first one. It must open nothing, while the single press that follows at the same point does,
  // which proves that the point was right.
  await press(2);
  expect(await button(page, 'Voir moins').count()).toBe(0);
  await press(1);
  expect(await button(page, 'Voir moins').count()).toBe(1);
});

test('lets the customer refuse the measurement that needs no consent', async ({ page }) => {
  const exempt = purpose(page, /^Collecte de données exemptées de consentement/);
  await page.goto('/');
  await link(page, 'Paramétrer').click();
  // The switch exists only once the details of the second purpose are open, and it starts switched
  // on. Turning it off and saving is what sets the cookie checked below.
  await expect(exempt).toHaveCount(0);
  await more(page, 1).click();
  await expect(exempt).toBeChecked();
  await exempt.click();
  await button(page, 'Enregistrer').click();
  await expect(welcome(page)).toBeVisible();
  expect(await cookie(page, 'TC_PRIVACY_EXEMPT_OUT')).toBe('atinternet_true');
  // Going back in the history must not bring up the question that has just been answered.
  await page.goBack();
  await expect(question(page)).toHaveCount(0);
  await expect(welcome(page)).toBeVisible();

  await follow(page, 'zqaction://autres/parametres-cookies');
  await more(page, 1).click();
  await expect(exempt).not.toBeChecked();
  await expect(page.getByText('Votre identifiant de consentement :')).toBeVisible();
});

test('asks again after six months', async ({ page }) => {
  await page.goto('/');
  await button(page, 'Tout refuser').click();
  await expect(welcome(page)).toBeVisible();
  const now = Date.now();
  // 150 days are about five months, within the limit of six; 215 days are about seven, beyond it.
  // Both stay well clear of the limit, so the differing lengths of months don't matter.
  await page.clock.setFixedTime(now + 150 * DAY_IN_MS);
  await page.reload();
  await expect(welcome(page)).toBeVisible();
  await page.clock.setFixedTime(now + 215 * DAY_IN_MS);
  await page.reload();
  await expect(question(page)).toBeVisible();
});

test('asks only if the remote configuration says so, and again if the answer is no longer valid', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('privacy_center', { enabled: false, consentValidityDurationInMonths: 6 });
  await page.goto('/');
  await expect(welcome(page)).toBeVisible();
  // With a validity of zero months, the question must appear on the reload, but the answer given
  // now still has to lead on to the welcome screen instead of straight back to the question.
  bank.switches.setRemoteFlag('privacy_center', { enabled: true, consentValidityDurationInMonths: 0 });
  await page.reload();
  await button(page, 'Tout accepter').click();
  await expect(welcome(page)).toBeVisible();
});

test('returns to the choice from the charter and from the pages of other companies', async ({ page }) => {
  await page.goto('/');
  await link(page, 'Politique des cookies').click();
  await expect(heading(page, 'Charte cookies')).toBeVisible();
  await back(page).click();
  await expect(button(page, 'Tout accepter')).toBeVisible();

  await link(page, 'Paramétrer').click();
  await more(page, 3).click();
  // The wait starts before the click and is awaited only afterwards, since the new page could
  // otherwise open before anyone listens for it.
  const outside = page.context().waitForEvent('page');
  await link(page, /plus d'informations/)
    .first()
    .click();
  await (await outside).close();
  expect(await page.evaluate(() => globalThis.__platform!.openedLinks)).toEqual([
    'https://www.facebook.com/privacy/policy/',
  ]);
  await expect(button(page, 'Enregistrer')).toBeVisible();
});

test('returns to the start after a change of the consent, with the session still open', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await button(page, 'Tout accepter').click();
  await enter(page, bank);
  await follow(page, 'zqaction://autres/parametres-cookies');
  await purpose(page, /^Cookies publicitaires/).click();
  await button(page, 'Enregistrer').click();
  // There is no finishSignIn here: the accounts must open directly because the session has
  // survived the change.
  await welcome(page).click();
  await expect(currentAccounts(page)).toBeVisible();
  // Accepting everything gives 1,3,4,5. Switching off advertising removes the 1 and leaves the
  // others.
  expect(await cookie(page, 'TC_PRIVACY_CENTER')).toBe('3,4,5');
});

test('ends the replay of a visit when the customer withdraws their consent', async ({ page, bank }) => {
  const replayed = () => page.evaluate(() => globalThis.__platform!.replayedScreens!.length);
  bank.switches.setRemoteFlag('contentSquare_enabled', true);
  await page.goto('/');
  await button(page, 'Tout accepter').click();
  await expect(welcome(page)).toBeVisible();
  await follow(page, 'zqaction://autres/parametres-cookies');
  // Proves that the replay was running; without this, an unchanged count at the end would say
  // nothing.
  await expect.poll(replayed).toBeGreaterThan(0);

  for (const name of [
    AUDIENCE,
    /^Cookies publicitaires/,
    /^Cookies de partage/,
    /^Cookies liés aux vidéos/,
  ]) {
    await purpose(page, name).click();
  }
  await button(page, 'Enregistrer').click();
  await expect(welcome(page)).toBeVisible();
  // The count is taken after the withdrawal has been saved. Signing in then shows further screens,
  // and none of them may add to it.
  const before = await replayed();
  await enter(page, bank);
  expect(await replayed()).toBe(before);
});
