/*
 * Drives the journeys around Wero QR codes: paying a scanned request, showing a code for a request
 * or an account, and opening a code through a link. The test bank makes the codes with `codeOf`,
 * and `holdBefore` puts them in front of the camera, where null takes them away again. The tests
 * follow the screens by their visible headings and texts, then compare them with the bank's state,
 * such as a balance or the number of logged calls. Several tests make the bank fail or hold back
 * an answer, to fix the order in which things happen.
 */
import type { Page } from '@playwright/test';
import {
  button,
  closeMessage,
  customers,
  enterSecretCode,
  expect,
  finishSignIn,
  giveUpSignIn,
  ownPhone,
  pressBrowserBack,
  signIn,
  test,
  type Bank,
} from './bank';
import { giveCamera, holdBefore } from './camera';
import { back, follow, payloadLink, startWith } from './screens';
import { codeOf, openWeroHub, skipWeroTour } from './wero';

const DECODE = 'decodeURL-authsec.json';
const REQUEST = 'generer-demande-authsec.json';
const CODES = 'generer-compte-authsec.json';

/**
 * Hidden matches are dropped, so text on a screen that stays in the page behind the current one
 * neither satisfies an assertion nor makes the locator ambiguous.
 */
const seen = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
/**
 * Without `exact`, a string matches part of a button's name in either case. Where several visible
 * buttons match, the first one is pressed instead of the locator failing as ambiguous.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();
const result = (page: Page) =>
  page.getByRole('heading', { name: 'résultat du scan' }).filter({ visible: true });
const scanner = (page: Page) => seen(page, 'Pointez l’objectif de votre téléphone');
const amount = (page: Page) => page.getByRole('textbox', { name: 'Montant' }).filter({ visible: true });
const recap = (page: Page) =>
  page.getByRole('heading', { name: /^récapitulatif/i }).filter({ visible: true });

test.beforeEach(async ({ page }) => {
  await giveCamera(page);
  // The tour's mark is written by an init script, which only acts on later page loads, so it has
  // to be registered before a test signs in.
  await skipWeroTour(page);
});

const openScanner = async (page: Page) => {
  await openWeroHub(page);
  await press(page, /Scanner un QR Code Wero/);
  await expect(scanner(page)).toBeVisible();
};

const sign = async (page: Page, bank: Bank) => {
  await button(page, "Accepter l'opération").click();
  await enterSecretCode(page, bank);
};

test('pays the request of a scanned QR code only once', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  const asked = codeOf(bank, customers.single, 1250);
  const account = bank.world.customer(customers.single)!.accounts[0];
  // This keeps the number from before the payment, while `account` still leads to the bank's own
  // object. The later check therefore sees the money arrive: 1250 hundredths, shown on screen as
  // 12.5 €.
  const before = account.balance;

  await openScanner(page);
  await holdBefore(page, asked);
  await expect(seen(page, 'VOUS DEMANDE')).toBeVisible();
  await expect(seen(page, '12.5 €')).toBeVisible();
  await press(page, 'Continuer');
  await press(page, /Compte courant/);
  await expect(recap(page)).toBeVisible();
  await expect(seen(page, 'M. BAPTISTE LEROUX')).toBeVisible();
  await press(page, 'Continuer');
  await sign(page, bank);
  await expect(seen(page, /Paiement envoyé/i)).toBeVisible();
  expect(account.balance).toBe(before + 1250);

  // The paid code leaves the picture first, so the reopened scanner starts without it and the
  // refusal below comes from holding it up a second time.
  await holdBefore(page, null);
  await openScanner(page);
  await holdBefore(page, asked);
  await expect(seen(page, 'Ce QR Code n’est pas reconnu.')).toBeVisible();
  await holdBefore(page, null);
  await button(page, 'Fermer').click();
  // A code without an amount from the same person still opens the result. The refusal thus belongs
  // to the paid request and not to its owner.
  await holdBefore(page, codeOf(bank, customers.single));
  await expect(result(page)).toBeVisible();
});

test('skips the page of a paid QR code on the way back', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  await press(page, /QR code/i);
  await expect(scanner(page)).toBeVisible();
  await holdBefore(page, codeOf(bank, customers.single, 1250));
  await press(page, 'Continuer');
  await press(page, /Compte courant/);
  await press(page, 'Continuer');
  await sign(page, bank);
  await press(page, 'Retour à l’accueil Wero');
  await expect(button(page, 'Voir toutes les opérations')).toBeVisible();
  // Each step back must land on exactly the next title. From the hub the first step shows the sent
  // payment and the second the transfers, so the result page of the paid code can't appear between
  // them.
  for (const title of ['Paiement envoyé', 'Virements']) {
    await back(page).click();
    await expect(page.getByRole('heading', { name: title }).filter({ visible: true })).toBeVisible();
  }
});

test('shows a new QR code for each request', async ({ page, bank }) => {
  await signIn(page, bank);
  // Runs the whole request from the amount to the button that shows the code. It is called twice,
  // so that the pictures of two separate requests can be compared.
  const ask = async () => {
    await press(page, 'Demander');
    await amount(page).fill('12,50');
    await press(page, 'Continuer');
    await press(page, /Créer un QR code à présenter/);
    await press(page, /Compte courant/);
    await press(page, 'Afficher le QR code Wero');
  };
  const code = page.getByRole('img', { name: 'QR code Wero' }).filter({ visible: true });
  // The source of the image stands for the code itself: equal sources mean the same code,
  // different ones a new code.
  const picture = () => code.getAttribute('src');
  await ask();
  await expect(seen(page, 'Vous demande')).toBeVisible();
  await expect(seen(page, '12.5 €')).toBeVisible();
  const first = await picture();

  // Going back one step and showing the code again must reuse the first one. The picture stays
  // equal here, and the count of calls below stays at one.
  await page.goBack();
  await press(page, 'Afficher le QR code Wero');
  expect(await picture()).toBe(first);
  await press(page, 'Fermer');
  await button(page, 'Revenir au QR code').click();
  await press(page, 'Fermer');
  await button(page, 'Confirmer').click();
  // The steps of the request are closed, so the way back from the hub skips them.
  await expect(button(page, 'Voir toutes les opérations')).toBeVisible();
  await pressBrowserBack(page);
  await expect(page.getByRole('heading', { name: 'Virements' }).filter({ visible: true })).toBeVisible();
  expect(bank.log.read(REQUEST)).toHaveLength(1);

  await openWeroHub(page);
  // The bank first answers without a picture, then refuses, then sends the code.
  bank.switches.fail(REQUEST, { times: 1, raison: 'err_func_001', action: 'Réessayez dans un instant.' });
  const json = { commun: { statut: 'OK' }, donnees: { displayName: 'CAMILLE', dataUri: '' } };
  // The route answers the first call itself and doesn't pass it on, so the single failure set
  // above is still unused when the second call reaches the bank. The third call finds neither and
  // gets a real code.
  await page.route(`**/${REQUEST}`, (route) => route.fulfill({ json }), { times: 1 });
  await ask();
  await closeMessage(page, 'Un problème est survenu.', 'Réessayer');
  await expect(seen(page, 'Réessayez dans un instant.')).toBeVisible();
  await press(page, 'Réessayer');
  await expect(code).toBeVisible();
  expect(await picture()).not.toBe(first);
});

test('ignores a QR code that is decoded after the customer has left the scanner', async ({ page, bank }) => {
  await signIn(page, bank);
  await openScanner(page);
  // From here the bank keeps its answer to the decoding until the returned function is called,
  // which lets the test leave the scanner in between.
  const answer = bank.switches.hold(DECODE);
  await holdBefore(page, codeOf(bank, customers.single));
  // The call must have reached the bank before the customer goes back. Otherwise the scanner could
  // close before it had read the code, and there would be no late answer to ignore.
  await expect.poll(() => bank.log.read(DECODE).length).toBe(1);
  await page.goBack();
  await holdBefore(page, null);
  await expect(button(page, 'Voir toutes les opérations')).toBeVisible();
  answer();
  await openScanner(page);
  // The second code asks for 700 hundredths and the first for no amount, so 7 € on screen can only
  // come from the second.
  await holdBefore(page, codeOf(bank, customers.saver, 700));
  await expect(seen(page, '7 €')).toBeVisible();
});

test('reads a QR code again after a given-up sign-in, once it has left the picture', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await openScanner(page);
  // The session ends before the code is held up, so reading it leads to a sign-in, which the
  // customer then gives up.
  bank.switches.endSession();
  const code = codeOf(bank, customers.single, 1250);
  await holdBefore(page, code);
  await giveUpSignIn(page);
  // The code is still in the picture. That nothing happens has no event to wait for, so the test
  // gives the scanner time to read it again and then checks that it is still there.
  await page.waitForTimeout(2500);
  await expect(scanner(page)).toBeVisible();
  // Only after an empty picture does the same code count as new. Reading it then asks for the
  // sign-in once more, and this time it is finished.
  await holdBefore(page, null);
  await page.waitForTimeout(2500);
  await holdBefore(page, code);
  await finishSignIn(page, bank, customers.camille);
  await expect(result(page)).toBeVisible();
});

test('shows the customer’s own QR code for each account', async ({ page, bank }) => {
  await signIn(page, bank);
  // The bank's text carries bold tags, while the screen is expected to show the plain words
  // without them.
  bank.switches.fail(CODES, { times: 1, action: 'Vos <b>codes</b> sont indisponibles.' });
  await openWeroHub(page);
  await press(page, /Afficher mon QR Code Wero/);
  await expect(seen(page, 'Vos codes sont indisponibles.')).toBeVisible();
  await press(page, 'Réessayer');
  await expect(page.getByRole('group', { name: 'Page 1 sur 2' })).toBeVisible();
  await press(page, 'Détail du compte paramétré Wero');
  await expect(page.getByRole('dialog')).toContainText('Compte courant');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await press(page, 'Page suivante');
  await expect(page.getByRole('group', { name: 'Page 2 sur 2' })).toBeVisible();

  // The customer has no Wero account any more, so the settings open.
  await page.goBack();
  // The failure applies to one call only. The first opening therefore leads to the settings, and
  // the next one finds the two pages of codes again.
  bank.switches.fail(CODES, { times: 1, raison: 'err_func_110' });
  await signIn(page, bank);
  await openWeroHub(page);
  await press(page, /Afficher mon QR Code Wero/);
  await expect(page.getByRole('heading', { name: 'Mes paramètres Wero' })).toBeVisible();
  await openWeroHub(page);
  await press(page, /Afficher mon QR Code Wero/);
  await expect(page.getByRole('group', { name: 'Page 1 sur 2' })).toBeVisible();
});

test('opens the phone’s settings if the application may not use the camera', async ({ page, bank }) => {
  await page.addInitScript(() => {
    globalThis.__platform = { permissions: { camera: 'blocked' } };
  });
  await signIn(page, bank);
  await openWeroHub(page);
  await press(page, /Scanner un QR Code Wero/);
  await expect(seen(page, 'ZQ souhaite accéder à votre appareil photo')).toBeVisible();
  await button(page, 'Autoriser l’accès à votre appareil photo dans les paramètres de l’application').click();
  expect(await page.evaluate(() => globalThis.__platform!.openedLinks)).toContain('app-settings:');
  // Imitates the return from the phone's settings: the permission changes first, then the page is
  // told that its visibility changed. In the reverse order the application could look while the
  // camera is still blocked.
  await page.evaluate(() => {
    globalThis.__platform!.permissions!.camera = 'granted';
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await expect(scanner(page)).toBeVisible();
});

test('shows the whole button for the access to the camera above the tabs, even with large text', async ({
  page,
  bank,
}) => {
  await page.addInitScript(() => {
    globalThis.__platform = { permissions: { camera: 'blocked' } };
  });
  await page.setViewportSize({ width: 360, height: 640 });
  await signIn(page, bank);
  await openWeroHub(page);
  await press(page, /Scanner un QR Code Wero/);
  await page.addStyleTag({
    content: '[dir=auto] { font-size: 32px !important; line-height: 1.4 !important }',
  });
  const allow = button(page, /^Autoriser l’accès à votre appareil photo/);
  await expect(allow).toBeVisible();
  // The wheel scrolls whatever lies under the pointer, so the pointer first moves to the middle of
  // the 360 by 640 screen.
  await page.mouse.move(180, 320);
  await page.mouse.wheel(0, 1000);
  const tabs = (await page.getByRole('tablist').filter({ visible: true }).last().boundingBox())!;
  // Scrolling may still be under way after the wheel event, so the position is measured
  // repeatedly. The button's lower edge, its top plus its height, must not pass the upper edge of
  // the tabs.
  await expect
    .poll(async () => {
      const { y, height } = (await allow.boundingBox())!;
      return y + height;
    })
    .toBeLessThanOrEqual(tabs.y);
});

test('shows the content of a QR code that another application has scanned', async ({ page, bank }) => {
  const { text: url } = codeOf(bank, customers.single, 1250);
  const link = payloadLink({ DEB_idview: 'SRW', DEB_viewParams: { url } });
  await startWith(page, link);
  await finishSignIn(page, bank, customers.savingsOnly);
  await expect(button(page, 'Découvrir Wero')).toBeVisible();
  // This customer is offered Wero instead of the result, and the code must not have been sent for
  // decoding at all. The same link then works for Camille.
  expect(bank.log.read(DECODE)).toEqual([]);

  await startWith(page, link);
  await finishSignIn(page, bank, customers.camille);
  await expect(result(page)).toBeVisible();
  await expect(seen(page, '12.5 €')).toBeVisible();
});

test('refuses the link of a QR code that was already paid', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  const { text: url } = codeOf(bank, customers.single, 1250);
  const link = payloadLink({ DEB_idview: 'SRW', DEB_viewParams: { url } });
  await follow(page, link);
  await press(page, 'Continuer');
  await press(page, /Compte courant/);
  await press(page, 'Continuer');
  await sign(page, bank);
  await expect(seen(page, /Paiement envoyé/i)).toBeVisible();
  // The link carries the very code that was just paid, so it must be refused here as it is in the
  // scanner.
  await follow(page, link);
  await expect(seen(page, 'Ce QR Code n’est pas reconnu.')).toBeVisible();
});

test('forgets the amount and the message when the customer scans another person', async ({ page, bank }) => {
  await signIn(page, bank);
  await openScanner(page);
  await holdBefore(page, codeOf(bank, customers.single, 4200));
  await press(page, 'Continuer');
  await press(page, /Compte courant/);
  await press(page, /Ajouter un message/);
  await page.getByRole('textbox', { name: 'Message' }).fill('Pour le cadeau');
  await press(page, 'Enregistrer');
  await expect(seen(page, 'Pour le cadeau')).toBeVisible();

  await holdBefore(page, null);
  await page.getByRole('tab', { name: 'Accueil' }).click();
  await press(page, 'QR code');
  // This code has no amount, so the customer has to type one. A field that still held the 42 € of
  // the first code would show that the earlier payment was kept.
  await holdBefore(page, codeOf(bank, customers.saver));
  await expect(result(page)).toBeVisible();
  await press(page, 'Envoyer');
  await expect(amount(page)).toHaveValue('');
  await amount(page).fill('5');
  await press(page, 'Continuer');
  await press(page, /Compte courant/);
  await expect(recap(page)).toBeVisible();
  // The first recap may remain hidden in the page with its message, and `seen` counts visible text
  // only. Zero therefore speaks for the new recap.
  await expect(seen(page, 'Pour le cadeau')).toHaveCount(0);
});
