import type { Page } from '@playwright/test';
import { refusalOfSignature } from '../sandbox/signature/judge';
import {
  button,
  customers,
  expect,
  giveUpSignIn,
  ownPhone,
  signIn,
  signInBySms,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { back, follow, heading } from './screens';
import { answers, call, openTestPage, testPage } from './testPage';

const PANEL = 'Par mesure de sécurité et afin de valider votre action veuillez saisir votre code secret';
const panel = (page: Page) => page.getByText(PANEL).filter({ visible: true });

const openPage = async (page: Page, bank: Bank, number = customers.single) => {
  await signIn(page, bank, number);
  await openTestPage(page);
};

const typeCode = async (page: Page, bank: Bank) => {
  await typeSecretCode(page, bank);
  await button(page, 'Valider le code secret').click();
};

/** What the page was given for its signed request. */
const signedFields = async (page: Page, callback = 'signatureReussie') => {
  const answer = answers(page).filter({ hasText: callback }).last();
  await expect(answer).toBeVisible();
  const text = await answer.innerText();
  return JSON.parse(text.slice(callback.length)) as Record<string, unknown>;
};

/** How each service of the bank that takes signed fields judges these. */
const judge = (
  { world }: Bank,
  signed: Record<string, unknown>,
  { number = customers.single, level = 50, token = '' } = {},
) => {
  const form = new URLSearchParams(Object.entries(signed).map(([name, value]) => [name, String(value)]));
  return refusalOfSignature(world, world.customer(number)!, form, { level, token })?.raison;
};

test('a secret code signs one operation', async ({ page, bank }) => {
  await openPage(page, bank);
  await call(page, 'signature', { action_level: '50', titre: 'Virement de 50 €' });
  await expect(panel(page)).toBeVisible();
  await button(page, "Fermer l'infobulle").click();
  await expect(panel(page)).toBeHidden();

  // What the panel has told is not told again once it has closed.
  bank.switches.fail('gen_crypto.json', { times: 1 });
  await call(page, 'signature', { action_level: '50', titre: 'Virement de 50 €' });
  await button(page, 'Réessayer').click();
  await typeCode(page, bank);
  const signed = await signedFields(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Nothing was said of the panel that was closed.
  await expect(answers(page)).toHaveCount(1);
  expect(signed.codsec).toHaveLength(6);
  expect(judge(bank, signed)).toBeUndefined();
  expect(judge(bank, signed)).toBe('signature_invalide');
});

test('keys that fail after their panel has closed are no news', async ({ page, bank }) => {
  await openPage(page, bank);
  const release = bank.switches.hold('gen_crypto.json');
  bank.switches.fail('gen_crypto.json');
  await call(page, 'signature', { action_level: '50', titre: 'Virement de 50 €' });
  await expect.poll(() => bank.log.read('gen_crypto.json').length).toBe(2);
  await button(page, "Fermer l'infobulle").click();
  await expect(panel(page)).toBeHidden();
  release();
  await page.waitForTimeout(500);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a code by SMS can be mended, and each operation without a token asks for its own', async ({
  page,
  bank,
}) => {
  await signInBySms(page, bank);
  await openTestPage(page);
  const field = page.getByRole('textbox', { name: 'Code de sécurité à 6 caractères' });
  for (const _ of ['first', 'second']) {
    const sent = bank.switches.messages().length;
    await call(page, 'signature', { action_level: '50' });
    await button(page, 'Envoyer').click();
    await field.fill('ABCDE1');
    await button(page, 'Valider').click();
    await expect(
      page.getByText('Le code de sécurité saisi est incorrect. Veuillez le saisir à nouveau.'),
    ).toBeVisible();
    expect(bank.switches.messages()).toHaveLength(sent + 1);
    await field.fill(bank.switches.messages().at(-1)!.code.toLowerCase());
    await button(page, 'Valider').click();
    await expect(field).toBeHidden();
    expect(judge(bank, await signedFields(page), { number: customers.newDevice })).toBeUndefined();
  }
});

test('what matters most is approved on a phone that the bank knows', async ({ page, bank }) => {
  await openPage(page, bank);
  await call(page, 'signature', { action_level: '200' });
  await expect(answers(page)).toHaveText(['signatureEchec "oob_non_enrole"']);
});

test('an operation is approved on this phone, and the customer is back on the page', async ({
  page,
  bank,
}) => {
  await ownPhone(page, bank, customers.single);
  await openPage(page, bank);
  const token = bank.world.signatures.prepare(bank.world.customer(customers.single)!, {
    type: 'VIREMENT',
    title: 'Virement instantané',
    details: { Montant: '50,00 EUR', Bénéficiaire: 'Garage Tournebride' },
  });
  await call(page, 'signature', { action_level: '200', b64_jeton_transaction: token });
  await expect(page.getByRole('heading', { name: 'Virement instantané' })).toBeVisible();
  await button(page, "Accepter l'opération").click();
  await typeCode(page, bank);
  await expect(testPage(page).getByRole('heading', { name: 'Page de test' })).toBeVisible();
  const signed = await signedFields(page);
  expect(judge(bank, signed, { level: 200, token: 'YWJj' })).toBe('signature_invalide');
  expect(judge(bank, signed, { level: 200, token })).toBeUndefined();
});

test('an approval that is open already stays as it is when it is chosen from the list', async ({
  page,
  bank,
}) => {
  await ownPhone(page, bank, customers.single);
  await openPage(page, bank);
  await call(page, 'signature', { action_level: '200' });
  await expect(button(page, "Accepter l'opération")).toBeVisible();
  await follow(page, 'zqaction://vigilo');
  await button(page, 'Valider vos opérations').click();
  await page.getByRole('button', { name: /Signature d’une opération/ }).click();
  await button(page, "Accepter l'opération").click();
  await typeCode(page, bank);
  expect(judge(bank, await signedFields(page), { level: 200 })).toBeUndefined();
});

test('a page is told when its customer gives up the sign-in before an approval', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.single);
  await openPage(page, bank);
  const release = bank.switches.hold('sign_info.json');
  await call(page, 'signature', { action_level: '200' });
  await expect.poll(() => bank.switches.log('sign_info.json')).toHaveLength(1);
  bank.switches.endSession();
  release();
  await giveUpSignIn(page);
  await expect(answers(page)).toHaveText(['signatureEchec "err_tech"']);
});

test.describe('on a tablet', () => {
  test.use({
    userAgent:
      'Mozilla/5.0 (iPad; CPU OS 18_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/18.0 Mobile/15E148 Safari/604.1',
    viewport: { width: 820, height: 1180 },
  });

  test('the registered phone approves', async ({ page, bank }) => {
    bank.switches.enrolPhone(customers.single);
    await openPage(page, bank);
    const waiting = page.getByText("Vérifiez les informations puis acceptez ou refusez l'opération.");

    await call(page, 'signature', { action_level: '200' });
    await expect(waiting).toBeVisible();
    await button(page, "Annuler l'opération").click();
    await expect(testPage(page).getByRole('heading', { name: 'Page de test' })).toBeVisible();
    await expect(answers(page)).toHaveCount(0);

    await call(page, 'signature', { action_level: '200' });
    await expect(waiting).toBeVisible();
    bank.switches.answerOnPhone(customers.single);
    expect(judge(bank, await signedFields(page), { level: 200 })).toBeUndefined();
    await expect(answers(page)).toHaveCount(1);
  });

  test('who has left a page is not asked to approve anything for it', async ({ page, bank }) => {
    bank.switches.enrolPhone(customers.single);
    await openPage(page, bank);
    const release = bank.switches.hold('sign_info.json');
    await call(page, 'signatureOOBV', { transactionId: bank.switches.askForApproval(customers.single) });
    await expect.poll(() => bank.switches.log('sign_info.json')).toHaveLength(1);
    await back(page).click();
    release();
    await page.waitForTimeout(1000);
    await expect(heading(page, 'Autres')).toBeVisible();
  });
});

test('who leaves while the bank is slow signs only what they ask for next', async ({ page, bank }) => {
  await openPage(page, bank);
  const release = bank.switches.hold('sign_info.json');
  await call(page, 'signature', { action_level: '50', texte: '<p>Première opération</p>' });
  await expect.poll(() => bank.switches.log('sign_info.json')).toHaveLength(1);
  await button(page, "Retour à l'écran précédent").click();
  await openTestPage(page);
  await call(page, 'signature', { action_level: '50', texte: '<p>Deuxième opération</p>' });
  await expect.poll(() => bank.switches.log('sign_info.json')).toHaveLength(2);
  release();
  await expect(panel(page)).toHaveCount(1);
  const summary = page.frameLocator('iframe[title="Opération à valider"]');
  await expect(summary.getByText('Deuxième opération')).toBeVisible();

  // A panel goes with its screen, also by the browser's own button.
  await page.goBack();
  await expect(panel(page)).toBeHidden();
});
