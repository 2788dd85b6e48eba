/*
 * Signs a customer in to the built app, which a sandbox bank serves, walks one phone-sized page
 * through three screens and writes them side by side into a single JPEG. Each way begins where the
 * one before it ended, so their order can't change. The screenshots travel as base64 text into an
 * HTML sheet, which a second page of the same browser renders and captures.
 */
import { chromium, type Page } from '@playwright/test';
import { serveBank } from '../sandbox/serveBank';
import { button, signIn } from './bank';
import { browserWith, settledDevice } from './device';
import { back, heading, shown, tab } from './screens';

const PHONE = { width: 390, height: 780 };
const GAP = 32;
const FILE = 'docs/application.jpg';

/**
 * Ways to each picture from the one before: the home page, an account, and a transfer before it is signed.
 */
const ways: ((page: Page) => Promise<void>)[] = [
  async () => {},
  async (page) => {
    await page
      .getByRole('button', { name: /^Compte courant/ })
      .first()
      .click();
    await shown(page, /SALAIRE/)
      .first()
      .waitFor();
  },
  async (page) => {
    // The account from the way before is still open, so the page has to go back before the tab can
    // be pressed.
    await back(page).click();
    await tab(page, 'Virements').click();
    for (const name of ['Virements', /Compte courant/, /Compte joint/]) {
      await page.getByRole('button', { name }).filter({ visible: true }).first().click();
    }
    await page.getByRole('textbox', { name: 'Montant' }).fill('12,50');
    await button(page, 'Valider le montant').click();
    await page.getByRole('button', { name: /^Virement classique/ }).click();
    await button(page, 'Loyer').click();
    await button(page, 'Suivant').click();
    await heading(page, 'Recapitulatif').waitFor();
  },
];

/**
 * The base64 text sits in the address of the image itself, so the sheet loads no files.
 */
const inFrame = (picture: string): string => `
  <img src="data:image/png;base64,${picture}" width="${PHONE.width}" height="${PHONE.height}"
    style="border: 8px solid #1f1f1f; border-radius: 36px">`;

const sideBySide = (pictures: string[]): string => `
  <body style="margin: 0; padding: ${GAP}px; display: flex; gap: ${GAP}px; background: #f2f2f2">
    ${pictures.map(inFrame).join('')}
  </body>`;

const takePictures = async () => {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  const { bank, url, close } = await serveBank({ web: 'dist/web' });
  const page = await browser.newPage({
    baseURL: url,
    viewport: PHONE,
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'fr-FR',
    timezoneId: 'Europe/Paris',
    reducedMotion: 'reduce',
    storageState: browserWith(settledDevice(), url),
  });
  await signIn(page, bank);

  const pictures: string[] = [];
  for (const go of ways) {
    await go(page);
    // After this wait, nothing moves any more, and the pictures of the page are loaded.
    await page.waitForTimeout(1500);
    pictures.push((await page.screenshot()).toString('base64'));
  }

  // The 16 is the border of 8 pixels on both sides. Each picture takes 390 + 16 + 32 = 438 pixels
  // and one more gap closes the row, so three pictures need a sheet of 3 * 438 + 32 = 1346 by 860.
  const frame = PHONE.width + 16 + GAP;
  const sheet = await browser.newPage({
    viewport: { width: pictures.length * frame + GAP, height: PHONE.height + 16 + 2 * GAP },
    deviceScaleFactor: 1.25,
  });
  await sheet.setContent(sideBySide(pictures));
  await sheet.screenshot({ path: FILE, type: 'jpeg', quality: 82 });
  await browser.close();
  await close();
  console.log(FILE);
};

void takePictures();
