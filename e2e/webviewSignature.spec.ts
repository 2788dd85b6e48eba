/*
 * Tests of the signatures that a page of the bank asks for, by secret code or by approval on the
 * customer's phone. Each starts with the same customer signed in and the test page open. A
 * signature may first stop in a security zone, then needs the code, and ends in an answer whose
 * name begins with the method and says whether it succeeded. The tests break this path at
 * different points: an older request fails late, the customer goes back or elsewhere, or an
 * operation arrives over an open keypad.
 */
import type { Page } from '@playwright/test';
import {
  activatePhone,
  button,
  customers,
  enterSecretCode,
  expect,
  ownPhone,
  signIn,
  test,
  type Bank,
} from './bank';
import { leaveSlowCards } from './lateFailure';
import { back, follow, heading, tab } from './screens';
import { answers, call, openTestPage, testPage } from './testPage';

const customer = customers.single;

test.beforeEach(async ({ page, bank }) => {
  await signIn(page, bank, customer);
  await openTestPage(page);
});

test('lets a page ask for a signature, in the way that the bank wants', async ({ page, bank }) => {
  const operation = { action_level: '50', b64_jeton_transaction: 'YWJj', titre: 'Ajout', texte: '' };
  await call(page, 'signature', operation);
  await enterSecretCode(page, bank);
  await expect(answers(page)).toHaveText([/^signatureReussie \{"codsec":\[.*"vk_op":"sign"\}$/]);

  // The same operation with a prefix that names another host ends in an error, and no code is
  // entered for it.
  await call(page, 'signature', { ...operation, sas_prefix: '@other.example' });
  await expect(answers(page).last()).toHaveText('signatureEchec "err_tech"');
});

for (const method of ['signature', 'signatureCv', 'signatureOOBV']) {
  test(`shows what a page has signed by "${method}" as signed, even if an older request fails`, async ({
    page,
    bank,
  }) => {
    await ownPhone(page, bank, customer);
    await signIn(page, bank, customer);
    // Leaves a request for the cards open, to be failed by the returned function. That happens
    // after the signature has been answered, when the old failure could be taken for its result.
    const failCards = await leaveSlowCards(page, bank);
    await openTestPage(page);
    // Just this method signs an operation that waits at the bank. For the others the id stays
    // undefined, and the step that accepts the operation is left out.
    const transactionId = method === 'signatureOOBV' ? bank.switches.askForApproval(customer) : undefined;
    await call(page, method, { action_level: '50', titre: 'Ajout', texte: '', transactionId });
    if (transactionId) {
      await button(page, "Accepter l'opération").click();
    }
    await enterSecretCode(page, bank);
    // For `signatureCv`, the pattern becomes `^signatureCvReussie`.
    await expect(answers(page).first()).toHaveText(new RegExp(`^${method}Reussie`));
    await failCards();
  });
}

/** Stops each signature in a security zone. Returns the button that passes it. */
const stopSignatures = (page: Page, bank: Bank) => {
  const blocage = { isHidden: false, url: '/swm/zone-securite.html' };
  bank.switches.fail('sign_info.json', { raison: 'CONTROLE', action: 'BLOCAGE', blocage });
  return testPage(page).getByRole('button', { name: 'C’est bien moi' });
};

test('opens a security zone again if the customer goes back from it, and presses the page’s button again', async ({
  page,
  bank,
}) => {
  const zoneButton = stopSignatures(page, bank);
  // Going back from the zone fails the signature and tells the page, so the list grows to 1 and
  // then 2. Each new request must open the zone again.
  for (const failures of [1, 2]) {
    await call(page, 'signature', { action_level: '50', titre: 'Ajout', texte: '' });
    await expect(zoneButton).toBeVisible();
    await page.goBack();
    await expect(answers(page)).toHaveCount(failures);
  }
  await call(page, 'signature', { action_level: '50', titre: 'Ajout', texte: '' });
  // Repaired while the zone is open, so that the signature goes on to the keypad after the button
  // instead of being stopped again.
  bank.switches.repair();
  await zoneButton.click();
  await enterSecretCode(page, bank);
  await expect(answers(page).last()).toHaveText(/^signatureReussie/);
});

test('a page that asks for a signature by itself doesn’t follow the customer to another page', async ({
  page,
  bank,
}) => {
  const zoneButton = stopSignatures(page, bank);
  // The page's own handler for a failed signature asks again at once. If leaving for another
  // screen made the signature fail and ask anew, the zone would open over that screen and take the
  // customer back.
  await page.frame({ url: /sbm-test/ })!.evaluate(() => {
    const ask = () =>
      Object(window).native_interaction_method('signature', '{"action_level":"50","titre":"","texte":""}');
    Object.assign(window, { signatureEchec: ask });
    ask();
  });
  await expect(zoneButton).toBeVisible();
  await follow(page, 'zqaction://accueil/contact');
  await expect(heading(page, 'Contact')).toBeVisible();
  // The security zone would open again a moment later.
  await page.waitForTimeout(1000);
  await expect(heading(page, 'Contact')).toBeVisible();
  // The zone has stayed open in its own tab.
  await tab(page, 'Autres').click();
  await expect(zoneButton).toBeVisible();
});

test('lets a page activate the customer’s phone for approvals, then ask for one', async ({ page, bank }) => {
  // A locator is looked up anew at each use, so this one follows the newest answer.
  const lastAnswer = answers(page).last();
  await call(page, 'estEnrole');
  await expect(lastAnswer).toHaveText('estEnroleReussie false');

  await call(page, 'activerVigilo');
  await activatePhone(page, bank);
  await expect(lastAnswer).toHaveText('callback_activerVigiloSuccess');
  await call(page, 'estEnrole');
  await expect(lastAnswer).toHaveText('estEnroleReussie true');

  await call(page, 'signatureOOBV', { transactionId: bank.switches.askForApproval(customer) });
  await button(page, "Accepter l'opération").click();
  await enterSecretCode(page, bank);
  await expect(lastAnswer).toHaveText('signatureOOBVReussie "ACCEPTED"');

  // This operation is left waiting, so that its details can open while the keypad of another
  // signature is on the screen.
  bank.switches.askForApproval(customer);
  await call(page, 'showDetailPendingTransactions');
  // Over the operation, customers would take this keypad for the one that approves it, so it must close.
  await call(page, 'signatureCv', { titre: 'Versement', texte: '' });
  const keys = page.getByRole('group', { name: 'Clavier du code secret' });
  await expect(keys).toBeVisible();
  // The operation may appear well after the keypad, hence the longer wait. The keypad must be gone
  // once it has.
  await expect(button(page, "Refuser l'opération")).toBeVisible({ timeout: 15_000 });
  await expect(keys).toBeHidden();
});

test('answers a page outside the tabs once the phone is activated, and keeps the page open', async ({
  page,
  bank,
  baseURL,
}) => {
  // Serves the test page at the address of the feedback form, so that a page outside the tabs can
  // make calls. The route must be in place before the link is followed.
  await page.route('**/icd/mon-avis/myfeedback-public*', async (route) =>
    route.fulfill({ response: await route.fetch({ url: `${baseURL}/sbm-mob/mob/sbm-test.html` }) }),
  );
  await follow(page, 'zqaction://donner-mon-avis');
  await expect(heading(page, 'Signaler un problème')).toBeVisible();
  await call(page, 'activerVigilo');
  await activatePhone(page, bank);
  // The answer is in the list of the page that asked, which is still open after the activation. It
  // closes when the customer goes back.
  await expect(answers(page)).toHaveText(['callback_activerVigiloSuccess']);
  await back(page).click();
  await expect(heading(page, 'Signaler un problème')).toBeHidden();
});
