/*
 * Tests how a page inside the application has an operation signed with the secret code, a code by
 * SMS or an approval on a phone. A test opens a test page, sends a request with `call`, acts as
 * the customer, and reads the answers that the page displays. `signedFields` extracts the
 * signature from such an answer, and `judge` puts it before the sandbox's own check, so the tests
 * show that a signature is accepted and not merely that one arrived. In these requests level 50
 * leads to a code and level 200 to an approval.
 */
import type { Page } from '@playwright/test';
import { refusalOfSignature } from '../sandbox/signature/judge';
import {
  button,
  customers,
  enterSecretCode,
  expect,
  giveUpSignIn,
  ownPhone,
  signIn,
  signInBySms,
  test,
  type Bank,
} from './bank';
import { back, follow, heading, tab } from './screens';
import { answers, call, openTestPage, testPage } from './testPage';

const PANEL = 'Par mesure de sécurité et afin de valider votre action veuillez saisir votre code secret';
/**
 * Counts visible copies only, so a panel that is hidden but still in the document doesn't match.
 * `toBeHidden` also passes when nothing matches.
 */
const panel = (page: Page) => page.getByText(PANEL).filter({ visible: true });

const openPage = async (page: Page, bank: Bank, number = customers.single) => {
  await signIn(page, bank, number);
  await openTestPage(page);
};

/** Returns what the page got for its signed request. */
const signedFields = async (page: Page, callback = 'signatureReussie') => {
  // The page can hold several answers, for instance when a test signs twice, so the last one with
  // this callback is taken.
  const answer = answers(page).filter({ hasText: callback }).last();
  await expect(answer).toBeVisible();
  const text = await answer.innerText();
  // An answer is the callback's name followed by JSON. For `signatureReussie` the first 16
  // characters are cut off, and `JSON.parse` ignores the space that is left in front.
  return JSON.parse(text.slice(callback.length)) as Record<string, unknown>;
};

/** Judges signed fields as the bank's services do. Returns the reason of a refusal, or undefined. */
const judge = (
  { world }: Bank,
  signed: Record<string, unknown>,
  { number = customers.single, level = 50, token = '' } = {},
) => {
  // The check takes a form, whose values are text, so a number such as 50 becomes "50".
  const form = new URLSearchParams(Object.entries(signed).map(([name, value]) => [name, String(value)]));
  // Works on the bank's shared state: a signature that was accepted once is refused the next time.
  // A test should therefore judge a signature for acceptance only once, unless it wants to show
  // exactly that.
  return refusalOfSignature(world, world.customer(number)!, form, { level, token })?.commun.raison;
};

test('signs one operation with the secret code, and no second one', async ({ page, bank }) => {
  await openPage(page, bank);
  await call(page, 'signature', { action_level: '50', titre: 'Virement de 50 €' });
  await expect(panel(page)).toBeVisible();
  await button(page, "Fermer l'infobulle").click();
  await expect(panel(page)).toBeHidden();

  // The panel itself reports that its keys failed. After it closes, no message may report that again.
  bank.switches.fail('gen_crypto.json', { times: 1 });
  await call(page, 'signature', { action_level: '50', titre: 'Virement de 50 €' });
  // The first request for keys fails, so the panel offers another attempt. The failure is limited
  // to one, and the retry gets its keys.
  await button(page, 'Réessayer').click();
  await enterSecretCode(page, bank);
  const signed = await signedFields(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The page got no answer for the first panel, which the customer closed.
  await expect(answers(page)).toHaveCount(1);
  expect(signed.codsec).toHaveLength(6);
  expect(judge(bank, signed)).toBeUndefined();
  // The same fields, unchanged, are refused now because the line above has used them up.
  expect(judge(bank, signed)).toBe('signature_invalide');
});

test('shows no message if the keys fail after their panel has closed', async ({ page, bank }) => {
  await openPage(page, bank);
  const release = bank.switches.hold('gen_crypto.json');
  bank.switches.fail('gen_crypto.json');
  await call(page, 'signature', { action_level: '50', titre: 'Virement de 50 €' });
  // The first request for keys belongs to the sign-in, the second to the panel. Waiting for 2
  // makes sure that the panel's request is already held when the customer closes it.
  await expect.poll(() => bank.log.read('gen_crypto.json').length).toBe(2);
  await button(page, "Fermer l'infobulle").click();
  await expect(panel(page)).toBeHidden();
  release();
  // The failure arrives only after `release`. The pause gives a message time to appear before its
  // absence is checked.
  await page.waitForTimeout(500);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('shows the whole amount above the keypad, even in a box that is wider than the page', async ({
  page,
  bank,
}) => {
  await openPage(page, bank);
  // With the default box sizing, the padding is added to the full width: 24 pixels on each side
  // make the box 48 pixels wider than its surroundings. The amount is aligned to the right, where
  // it would be cut off.
  const texte = `<div style="width: 100%; padding: 12px 24px">
    <table width="100%"><tr><td>Virement</td><td align="right">8 129,90 EUR</td></tr></table></div>`;
  await call(page, 'signature', { action_level: '50', texte });
  const order = page.frameLocator('iframe[title="Opération à valider"]');
  // Asks for nearly the whole amount, with a little room for rounding. An amount that is partly
  // cut off fails.
  await expect(order.getByText('8 129,90 EUR')).toBeInViewport({ ratio: 0.99 });
});

test('lets the customer correct a code by SMS, and sends a new one for each operation without a token', async ({
  page,
  bank,
}) => {
  await signInBySms(page, bank);
  await openTestPage(page);
  const field = page.getByRole('textbox', { name: 'Code de sécurité à 6 caractères' });
  // The second round shows that the first signature isn't reused: the request brings no token, so
  // the bank has to send a new code.
  for (const _ of ['first', 'second']) {
    const sent = bank.switches.messages().length;
    await call(page, 'signature', { action_level: '50' });
    await button(page, 'Envoyer').click();
    await field.fill('ABCDE1');
    await button(page, 'Valider').click();
    await expect(
      page.getByText('Le code de sécurité saisi est incorrect. Veuillez le saisir à nouveau.'),
    ).toBeVisible();
    // The wrong code must not cause another message. The customer corrects it with the code that
    // was already sent.
    expect(bank.switches.messages()).toHaveLength(sent + 1);
    // Typed in lower case to show that the case of the letters doesn't matter.
    await field.fill(bank.switches.messages().at(-1)!.code.toLowerCase());
    await button(page, 'Valider').click();
    await expect(field).toBeHidden();
    // `signInBySms` belongs to `customers.newDevice`, so the signature has to be judged for that
    // customer and not for the default one.
    expect(judge(bank, await signedFields(page), { number: customers.newDevice })).toBeUndefined();
  }
});

test('tells the page that the customer has no registered phone for an approval', async ({ page, bank }) => {
  await openPage(page, bank);
  await call(page, 'signature', { action_level: '200' });
  // A list makes the assertion cover the number of answers, too: exactly one, and it is the
  // refusal.
  await expect(answers(page)).toHaveText(['signatureEchec "oob_non_enrole"']);
});

test('offers to activate the phone again if the bank has withdrawn it meanwhile', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.single);
  await openPage(page, bank);
  // Comes after the sign-in and the opening of the page, so the application learns of the
  // withdrawal only through the signature request.
  bank.switches.revokePhones(customers.single);
  await call(page, 'signature', { action_level: '200' });
  await expect(answers(page)).toHaveText(['signatureEchec "oob_non_enrole"']);
  await follow(page, 'zqaction://vigilo');
  await expect(button(page, 'Activer')).toBeVisible();
  await back(page).click();
  await tab(page, 'Accueil').click();
  // Leaves the activation unfinished and looks for the second way to it, from the home page.
  await button(page, 'Réactiver').click();
  await expect(button(page, 'Activer')).toBeVisible();
});

test('returns to the page after an approval on this phone', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.single);
  await openPage(page, bank);
  // Prepares the operation at the bank and gives the page its token. The approval screen then
  // shows the title from here, which ties the signature to this one operation.
  const token = bank.world.signatures.prepare(bank.world.customer(customers.single)!, {
    type: 'VIREMENT',
    title: 'Virement instantané',
    details: { Montant: '50,00 EUR', Bénéficiaire: 'Garage Tournebride' },
  });
  await call(page, 'signature', { action_level: '200', b64_jeton_transaction: token });
  await expect(page.getByRole('heading', { name: 'Virement instantané' })).toBeVisible();
  await button(page, "Accepter l'opération").click();
  await enterSecretCode(page, bank);
  await expect(testPage(page).getByRole('heading', { name: 'Page de test' })).toBeVisible();
  const signed = await signedFields(page);
  // The wrong token has to be tried first. A refusal leaves the signature usable, whereas an
  // acceptance would use it up and make the next line fail.
  expect(judge(bank, signed, { level: 200, token: 'YWJj' })).toBe('signature_invalide');
  expect(judge(bank, signed, { level: 200, token })).toBeUndefined();
});

test('signs with an open approval that the customer chooses again from the list', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.single);
  await openPage(page, bank);
  await call(page, 'signature', { action_level: '200' });
  await expect(button(page, "Accepter l'opération")).toBeVisible();
  // Leaves the open approval without accepting or refusing it. The request of the page stays
  // unanswered, so the approval chosen from the list can still complete it.
  await follow(page, 'zqaction://vigilo');
  await button(page, 'Valider vos opérations').click();
  await page.getByRole('button', { name: /Signature d’une opération/ }).click();
  await button(page, "Accepter l'opération").click();
  await enterSecretCode(page, bank);
  expect(judge(bank, await signedFields(page), { level: 200 })).toBeUndefined();
});

test('tells the page that its customer gave up the sign-in before an approval', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.single);
  await openPage(page, bank);
  const release = bank.switches.hold('sign_info.json');
  await call(page, 'signature', { action_level: '200' });
  // The session must end while the request is waiting at the bank. Only then does the sign-in come
  // between the page's request and the approval.
  await expect.poll(() => bank.switches.log('sign_info.json')).toHaveLength(1);
  bank.switches.endSession();
  release();
  await giveUpSignIn(page);
  // The page must get an answer even though no approval was opened, or it would wait for one
  // without end.
  await expect(answers(page)).toHaveText(['signatureEchec "err_tech"']);
});

test.describe('on a tablet', () => {
  // Makes the browser look like a tablet in both identity and size. The approval then happens on
  // another device, which is why the tests use `enrolPhone` and `answerOnPhone` instead of
  // `ownPhone`.
  test.use({
    userAgent:
      'Mozilla/5.0 (iPad; CPU OS 18_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/18.0 Mobile/15E148 Safari/604.1',
    viewport: { width: 820, height: 1180 },
  });

  test('signs by an approval on the registered phone', async ({ page, bank }) => {
    bank.switches.enrolPhone(customers.single);
    await openPage(page, bank);
    const waiting = page.getByText("Vérifiez les informations puis acceptez ou refusez l'opération.");

    await call(page, 'signature', { action_level: '200' });
    await expect(waiting).toBeVisible();
    await button(page, "Annuler l'opération").click();
    await expect(testPage(page).getByRole('heading', { name: 'Page de test' })).toBeVisible();
    // Cancelling brings the customer back but tells the page nothing. The second request therefore
    // starts with an empty list, and the count of 1 at the end belongs to it alone.
    await expect(answers(page)).toHaveCount(0);

    await call(page, 'signature', { action_level: '200' });
    await expect(waiting).toBeVisible();
    bank.switches.answerOnPhone(customers.single);
    expect(judge(bank, await signedFields(page), { level: 200 })).toBeUndefined();
    await expect(answers(page)).toHaveCount(1);
  });

  test('opens no approval for a page that the customer has left', async ({ page, bank }) => {
    bank.switches.enrolPhone(customers.single);
    await openPage(page, bank);
    const release = bank.switches.hold('sign_info.json');
    // The approval is created at the bank before the page makes its call, because the argument is
    // evaluated first.
    await call(page, 'signatureOOBV', { transactionId: bank.switches.askForApproval(customers.single) });
    await expect.poll(() => bank.switches.log('sign_info.json')).toHaveLength(1);
    // The customer leaves while the bank's answer is held. After `release`, the pause gives an
    // approval time to open wrongly over the page "Autres".
    await back(page).click();
    release();
    await page.waitForTimeout(1000);
    await expect(heading(page, 'Autres')).toBeVisible();
  });
});

test('signs only the next operation if the customer left the first one while the bank was slow', async ({
  page,
  bank,
}) => {
  await openPage(page, bank);
  const release = bank.switches.hold('sign_info.json');
  await call(page, 'signature', { action_level: '50', texte: '<p>Première opération</p>' });
  await expect.poll(() => bank.switches.log('sign_info.json')).toHaveLength(1);
  await button(page, "Retour à l'écran précédent").click();
  await openTestPage(page);
  await call(page, 'signature', { action_level: '50', texte: '<p>Deuxième opération</p>' });
  // Both requests are waiting now, so `release` answers them together. The first answer belongs to
  // a page that is gone and must not open a panel.
  await expect.poll(() => bank.switches.log('sign_info.json')).toHaveLength(2);
  release();
  await expect(panel(page)).toHaveCount(1);
  const summary = page.frameLocator('iframe[title="Opération à valider"]');
  // A count of 1 doesn't tell which operation is shown. The text in the summary does.
  await expect(summary.getByText('Deuxième opération')).toBeVisible();

  // The browser's own back button closes the panel together with its screen.
  await page.goBack();
  await expect(panel(page)).toBeHidden();
});
