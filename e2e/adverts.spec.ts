/*
 * Checks how the app shows adverts, closes them, follows their links and copes with an ad server
 * that misbehaves. The tests place an advert in a zone of the bank, then open the first screen or
 * sign in, depending on where that zone lies. Answers can be held back to bring about late
 * arrivals, and the log shows what was requested. Checks that nothing appears come after a sign
 * that the page is ready, or after a short pause, as they would otherwise pass too early.
 */
import type { Page } from '@playwright/test';
import { PriReviveZoneName } from '../src/web/adverts/zones';
import {
  button,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  numberField,
  signIn,
  test,
  type Bank,
} from './bank';

const HOME = PriReviveZoneName.PRI_HOME_CORE_PAGE;
const FIRST_ACCESS = PriReviveZoneName.PRI_APPLI_PREMIER_ACCES_COEUR_PAGE;
const LIST = '/dca/www/liv/dca.php';
const CLOSE = 'Ne plus afficher cette bannière durant ma navigation';

/**
 * Reads the record that the page itself keeps of links opened outside the app, which is why this
 * runs inside the browser.
 */
const openedLinks = (page: Page) => page.evaluate(() => globalThis.__platform!.openedLinks);

/**
 * Changes the customer without starting the program again, because a start would clear the adverts by itself.
 */
const changeCustomer = async (page: Page, bank: Bank, number: string) => {
  await button(page, 'Se déconnecter').click();
  await button(page, 'Accéder à mes comptes').click();
  await finishSignIn(page, bank, number);
  await expect(currentAccounts(page)).toBeVisible();
};

/**
 * A pattern finds the name within a longer label and, unlike a plain string, minds upper and lower
 * case.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(name) });

test('shows a band above the accounts until the customer closes it, and again at their next sign-in', async ({
  page,
  bank,
}) => {
  bank.switches.advertise(HOME, 'bandeau');
  await signIn(page, bank, customers.single);
  await expect(page.getByText('Livret Avenir')).toBeVisible();
  await expect(page.getByText('Un taux bonifié pendant six mois.')).toBeVisible();
  await expect(button(page, 'Découvrir')).toBeVisible();
  // One call for the list and one for the advert: showing the band must not load either of them
  // twice.
  expect(bank.log.read(LIST)).toHaveLength(1);
  expect(bank.log.read('/dca/bandeau')).toHaveLength(1);

  await button(page, CLOSE).click();
  await expect(button(page, CLOSE)).toHaveCount(0);
  // Leaving the home page and coming back must not bring the closed band back.
  await tab(page, 'Contact').click();
  await tab(page, 'Accueil').click();
  // Waits for the home page, because the band is also absent while another tab is shown.
  await expect(currentAccounts(page)).toBeVisible();
  await expect(button(page, CLOSE)).toHaveCount(0);

  // The same customer signs in again without a restart, so the band returns because of the new
  // sign-in alone.
  await changeCustomer(page, bank, customers.single);
  await expect(button(page, CLOSE)).toBeVisible();
});

test('opens one of an advert’s three targets from a tile, and all of them from a band', async ({
  page,
  bank,
}) => {
  bank.switches.advertise(FIRST_ACCESS, 'tuile-trois-cibles');
  bank.switches.advertise(HOME, 'bandeau-trois-cibles');
  await page.goto('/');
  await button(page, /^notification Livret Avenir/).click();
  await expect(page.locator('iframe[src*="epargner-placer-son-argent"]')).toBeVisible();
  // A tile follows just the target that opens inside the app, and leaves the link to the outside
  // alone.
  expect(await openedLinks(page)).toEqual([]);
  await page.goBack();

  await signIn(page, bank, customers.single);
  // The wait has to begin before the press, because a popup that opens at once would otherwise be
  // missed.
  const popup = page.waitForEvent('popup');
  await button(page, 'Découvrir').click();
  await popup;
  // The three targets of the band are checked one after another: this link outside, then the
  // screen on top, and the web page that lies beneath it once the customer goes back.
  expect(await openedLinks(page)).toEqual([expect.stringMatching(/\/securite$/)]);
  await expect(page.getByRole('heading', { name: 'Signaler un problème' })).toBeVisible();
  await button(page, "Retour à l'écran précédent").click();
  await expect(page.locator('iframe[src*="epargner-placer-son-argent"]')).toBeVisible();
});

// The last value of a row is the card to open before the band can be seen, or `undefined` if the
// tab itself shows the band.
for (const [screen, zone, prepare] of [
  ['the list of cards', PriReviveZoneName.PRI_CARTES, undefined],
  ['the page of a card', PriReviveZoneName.PRI_DETAIL_CARTE, /^Carte Premier/],
] as const) {
  test(`a band on ${screen} is as wide as on the home page, and can be closed`, async ({ page, bank }) => {
    bank.switches.advertise(zone, 'bandeau');
    await signIn(page, bank);
    await tab(page, 'Cartes').click();
    if (prepare) {
      await button(page, prepare).click();
    }
    const title = page.getByText('Livret Avenir');
    await expect(title).toBeVisible();
    // The height stands for the width: in a band that is too narrow, the title would wrap onto
    // more lines and grow taller than 50 pixels.
    expect((await title.boundingBox())!.height).toBeLessThan(50);
    await button(page, CLOSE).click();
    await expect(title).toBeHidden();
  });
}

test('lets customers reach their accounts even if the ad server hangs or is down', async ({ page, bank }) => {
  bank.switches.advertise(FIRST_ACCESS, 'image');
  const answer = bank.switches.hold(LIST);
  await page.goto('/');
  // The request must be under way before the press, so that the customer really signs in while the
  // server hangs.
  await expect.poll(() => bank.log.read(LIST).length).toBe(1);
  await button(page, 'Accéder à mes comptes').click();
  await expect(numberField(page)).toBeVisible();
  answer();

  // After the server that hangs comes the one that is down. It must not trouble the customer with
  // a message either.
  bank.switches.fail(LIST, { status: 0 });
  await signIn(page, bank, customers.single);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('ignores an advert whose address leads out of the folder of the adverts', async ({ page, bank }) => {
  // Resolved against the folder of the adverts, this address would climb out of it and reach
  // another service of the bank.
  bank.switches.advertise(HOME, '../logout.json');
  await signIn(page, bank, customers.single);
  // Makes sure that the list did arrive. Otherwise the missing call below could simply mean that
  // the app knew of no advert.
  await expect.poll(() => bank.log.read(LIST).map(({ status }) => status)).toEqual([200]);
  await page.waitForTimeout(300);
  expect(bank.log.read('logout.json')).toEqual([]);
});

test('shows a neutral picture if that of the advert is missing', async ({ page, bank }) => {
  bank.switches.advertise(FIRST_ACCESS, 'tuile-sans-image');
  await page.goto('/');
  const tile = button(page, /^notification Livret Avenir/);
  await expect(tile.locator('img[src*="revivePlaceholder"]')).toBeAttached();
  await expect(tile.getByText('Livret Avenir')).toBeVisible();
});

test('never shows a late advert to the next customer', async ({ page, bank }) => {
  bank.switches.advertise(HOME, 'bandeau');
  const answer = bank.switches.hold('/dca/bandeau');
  await signIn(page, bank, customers.single);
  // The advert of the first customer is now requested but unanswered.
  await expect.poll(() => bank.log.read('/dca/bandeau').length).toBe(1);
  bank.switches.advertise(HOME, '');
  await changeCustomer(page, bank, customers.camille);
  // Released when the accounts of the next customer are already on the screen, which is the moment
  // at which a late advert could slip in.
  answer();
  await page.waitForTimeout(500);
  await expect(page.getByText('Livret Avenir')).toHaveCount(0);
});

test('shows the whole first screen on a small phone, even with an advert', async ({ page, bank }) => {
  bank.switches.advertise(FIRST_ACCESS, 'bandeau');
  await page.setViewportSize({ width: 320, height: 420 });
  await page.goto('/');
  await expect(button(page, CLOSE)).toBeVisible();
  // A ratio of 1 asks for the whole text to be in view, not just its edge.
  await expect(page.getByText('Aide & Urgence')).toBeInViewport({ ratio: 1 });
});

test.describe('on a tablet', () => {
  test.use({
    userAgent:
      'Mozilla/5.0 (iPad; CPU OS 18_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/18.0 Mobile/15E148 Safari/604.1',
    viewport: { width: 820, height: 1180 },
  });

  test('a picture fills its white box, in the middle of the page', async ({ page, bank }) => {
    bank.switches.advertise(FIRST_ACCESS, 'image');
    bank.switches.advertise(PriReviveZoneName.PRI_HOME_COMPTES_COURANTS, 'image');
    const expectFilled = async () => {
      // Leaves out copies that are on the page but hidden, so that the measurements below concern
      // a single advert.
      const advert = button(page, 'Publicité').filter({ visible: true });
      const picture = advert.locator('img');
      // A picture has no box, or a small one, until it has loaded, so the measurement waits until
      // it is wider than 200 pixels.
      await expect.poll(async () => (await picture.boundingBox())?.width ?? 0).toBeGreaterThan(200);
      const [box, { x, width }] = [(await advert.boundingBox())!, (await picture.boundingBox())!];
      // The picture must start where its box starts and be as wide, and its middle must be that of
      // the page, 820 / 2 = 410. A picture 600 pixels wide would have to start at 110, since 110 +
      // 300 = 410.
      expect([box.x, box.width, Math.round(x + width / 2)]).toEqual([x, width, 410]);
    };
    await page.goto('/');
    await expectFilled();
    await signIn(page, bank, customers.single);
    await expectFilled();
  });
});
