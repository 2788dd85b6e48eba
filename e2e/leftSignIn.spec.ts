/*
 * Checks what remains of a sign-in that the customer leaves halfway: by going back, by a link, or
 * while an answer of the bank is under way. The tests hold an answer, let the customer move on,
 * and release it later to see whether it disturbs what came after. A group of tests lets a second
 * customer begin over the open pages of a first one whose session has ended, and expects that
 * neither the pages nor the pending step survive. The bank's switches decide which proof is asked
 * for, so their order relative to the clicks matters.
 */
import type { Page } from '@playwright/test';
import { failure } from '../sandbox/envelope';
import {
  button,
  customers,
  expect,
  finishSignIn,
  holdAnswer,
  holdSignIn,
  numberField,
  openSignIn,
  ownPhone,
  signIn,
  signInAndEndSession,
  smsCode,
  test,
  type Bank,
} from './bank';
import { CARDS } from './lateFailure';
import { amountField, back, follow, heading, signOut, tab, welcome } from './screens';
import { startTransfer } from './transfers';

const customer = customers.single;
/**
 * Here the name stands for a list of the ways to sign in that the bank offers, not for the digits
 * of a code.
 */
const SECRET_CODE = [{ type_proc: 'authniv2', priorite: 1 }];

/** Starts a sign-in by an approval on this phone. The next sign-in will ask for the secret code. */
const askForApproval = async (page: Page, bank: Bank) => {
  await ownPhone(page, bank, customer);
  await signIn(page, bank, customer);
  await signOut(page);
  // The offer has to change before the customer gives their number, and changes back only after
  // the approval has been chosen. This sign-in thus keeps the approval, and the one after it gets
  // the code.
  bank.switches.offer([{ type_proc: 'auth_oob', priorite: 1 }]);
  await welcome(page).click();
  await numberField(page).fill(customer);
  await button(page, 'Valider le code client').click();
  await button(page, "S'authentifier avec le Vigilo").click();
  bank.switches.offer(SECRET_CODE);
};

const approval = (page: Page) => button(page, "Accepter l'opération");

test('a customer who leaves a sign-in before its approval has opened can sign in by their code', async ({
  page,
  bank,
}) => {
  // The answer that would open the approval stays held until `prepare` is called, after the second
  // sign-in is complete.
  const prepare = await holdAnswer(bank, 'oob_sendooba_inapp.json', () => askForApproval(page, bank));
  await back(page).click();
  await welcome(page).click();
  await finishSignIn(page, bank, customer);
  await expect(button(page, /^Compte courant/)).toBeVisible();
  prepare();
  // Nothing announces that the approval stays away, so the test gives it half a second to appear.
  // Without this pause, the count of zero could be read too early.
  await page.waitForTimeout(500);
  await expect(approval(page)).toHaveCount(0);
});

test('the approval of a sign-in closes if a link leads elsewhere', async ({ page, bank }) => {
  await askForApproval(page, bank);
  await expect(approval(page)).toBeVisible();
  await follow(page, 'zqaction://donner-mon-avis');
  await expect(approval(page)).toBeHidden();
  await back(page).click();
  await expect(welcome(page)).toBeVisible();
  await follow(page, 'zqaction://cartes');
  await finishSignIn(page, bank, customer);
  await expect(heading(page, 'Gérer mes plafonds')).toBeVisible();
  // The approval that was left must not come back once the next sign-in has succeeded by code.
  await expect(approval(page)).toHaveCount(0);
});

const receiveCode = (page: Page) => button(page, 'Recevoir le code de sécurité par téléphone');
const codeField = (page: Page) => page.getByRole('textbox', { name: 'Code de sécurité à 6 caractères' });

test('a code by SMS that is accepted late doesn’t end the next sign-in', async ({ page, bank }) => {
  await openSignIn(page);
  await finishSignIn(page, bank, customers.newDevice);
  await receiveCode(page).click();
  await codeField(page).fill(await smsCode(bank));
  // The bank's verdict on the first code is held, so the customer can leave while the check is
  // under way.
  const accept = await holdAnswer(bank, '/sec/csa/check.json', () =>
    button(page, 'Valider le code de sécurité').click(),
  );
  await back(page).click();

  await welcome(page).click();
  await finishSignIn(page, bank, customers.newDevice);
  // Released when the second sign-in has reached the same step. If the page took the old verdict
  // for the new sign-in, the step would be gone and the button below missing.
  accept();
  await receiveCode(page).click();
  await expect(codeField(page)).toBeVisible();
});

test.describe('another customer who leaves a further step over open pages', () => {
  // Taken from the signature of `addSteps`, so the moments listed in this group can't differ from
  // those the switch accepts.
  type DemandedIn = Parameters<Bank['switches']['addSteps']>[1];
  const BY_SMS = [{ type_proc: 'auth_csa', priorite: 1 }];
  const jointAccount = (page: Page) => button(page, /^Compte joint/);
  const phonePage = (page: Page) => heading(page, 'Votre numéro de téléphone');

  /** Has the next customer type their code over Camille's pages, whose session has ended. */
  const beginOverPages = async (page: Page, bank: Bank, demandedIn: DemandedIn) => {
    await signInAndEndSession(page, bank);
    // Comes after the first customer's sign-in, which would otherwise meet the further step
    // itself.
    bank.switches.addSteps([BY_SMS], demandedIn);
    // The session has ended, so touching an account of the first customer is what brings up the
    // sign-in.
    await jointAccount(page).click();
    await finishSignIn(page, bank, customer);
    await expect(receiveCode(page)).toBeVisible();
  };

  // Each entry holds a name for the test, the way to leave, and optionally the moment when the
  // bank demands the step. Where the moment is absent, the loop below uses `refusal`.
  const ways: [string, (page: Page) => Promise<unknown>, DemandedIn?][] = [
    ['by a link', (page) => follow(page, 'zqaction://accueil')],
    [
      'by a link, from a step that the bank demands when the accounts load',
      (page) => follow(page, 'zqaction://accueil'),
      'nextRequest',
    ],
    ['by the browser’s arrow', (page) => page.goBack()],
    [
      'to change their phone number',
      async (page) => {
        await button(page, 'Modifier le numéro de téléphone').click();
        await expect(phonePage(page)).toBeVisible();
        await back(page).click();
      },
    ],
    [
      'to change their phone number, and then follows a link',
      async (page) => {
        await button(page, 'Modifier le numéro de téléphone').click();
        await expect(phonePage(page)).toBeVisible();
        await follow(page, 'zqaction://accueil');
      },
    ],
  ];
  for (const [name, leave, demandedIn = 'refusal'] of ways) {
    test(`has no session any more (${name})`, async ({ page, bank }) => {
      await beginOverPages(page, bank, demandedIn);
      await leave(page);
      await expect(receiveCode(page)).toHaveCount(0);
      // The accounts of the first customer must not reappear underneath when the step is left.
      await expect(jointAccount(page)).toHaveCount(0);
      await follow(page, 'zqaction://cartes');
      // Being asked for the number shows that no session is left. With one, the link would lead on
      // to the cards.
      await expect(numberField(page)).toBeVisible();
      await expect(receiveCode(page)).toHaveCount(0);
    });
  }

  test('is led from the page about their phone to the start if the pages below are empty', async ({
    page,
    bank,
  }) => {
    await beginOverPages(page, bank, 'answer');
    await button(page, 'Modifier le numéro de téléphone').click();
    await expect(phonePage(page)).toBeVisible();
    await back(page).click();
    await welcome(page).click();
    await expect(numberField(page)).toBeVisible();
  });

  test('signs everybody out if a link leads from the page about their phone to the list of profiles', async ({
    page,
    bank,
  }) => {
    await beginOverPages(page, bank, 'refusal');
    await button(page, 'Modifier le numéro de téléphone').click();
    await expect(phonePage(page)).toBeVisible();
    // The list of profiles is a further way out of the step. The link that follows checks that it
    // has kept neither customer signed in.
    await follow(page, 'zqaction://gerer-identifiants');
    await expect(heading(page, 'Mes identifiants')).toBeVisible();
    await follow(page, 'zqaction://accueil');
    await expect(numberField(page)).toBeVisible();
  });

  test('finds the page of a link that needs no sign-in', async ({ page, bank }) => {
    await beginOverPages(page, bank, 'answer');
    await follow(page, 'zqaction://accueil/contact');
    await expect(heading(page, 'Contact')).toBeVisible();
    // The page might be replaced a moment after it opened, so the heading is checked once more
    // after a second.
    await page.waitForTimeout(1000);
    await expect(heading(page, 'Contact')).toBeVisible();
    await expect(receiveCode(page)).toHaveCount(0);
  });

  test('signs in again before the home page of a link', async ({ page, bank }) => {
    await beginOverPages(page, bank, 'answer');
    await follow(page, 'zqaction://accueil');
    await expect(numberField(page)).toBeVisible();
    // Drops the further step, so that the first customer gets in with the code alone.
    bank.switches.addSteps([]);
    await finishSignIn(page, bank, customers.camille);
    await expect(jointAccount(page)).toBeVisible();
    await page.goBack();
    await expect(welcome(page)).toBeVisible();
  });
});

test('a signed-in customer whose phone can’t receive a code goes back from the page about it to what they have typed', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await startTransfer(page, /Livret A/);
  await amountField(page).fill('12,50');
  const list_proc = [{ type_proc: 'auth_csa', priorite: 1, unavailability_reason: 'ts_non_enrole' }];
  // The bank sends this demand with status 200, so the page has to recognise it from the body. The
  // only way to prove oneself is marked as unavailable, which leads to the page about the phone
  // instead of a request for a code.
  const demand = { ...failure('niv_auth_insuff'), chgtnivauth: { cible: '400', courant: '300', list_proc } };
  bank.switches.fail(CARDS, { status: 200, body: JSON.stringify(demand) });
  await tab(page, 'Cartes').click();
  await expect(heading(page, 'Votre numéro de téléphone')).toBeVisible();
  await back(page).click();
  // Going back closes only the page about the phone. The tab that was refused stays selected, and
  // the other tab keeps its form with the amount.
  await expect(tab(page, 'Cartes')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'Virements').click();
  await expect(amountField(page)).toHaveValue('12,50');
});

test('a customer signs in to block a lost card, even if the gauge needs a sign-in at the same time', async ({
  page,
  bank,
}) => {
  await signInAndEndSession(page, bank);
  await page.reload();
  await expect(button(page, 'Afficher le solde')).toBeVisible();
  // Emptied so that the single gauge request awaited further down can't be one from before.
  bank.log.clear();
  await welcome(page).click();
  // Two sign-ins overlap from here: the answer to this one is held, and the gauge will start the
  // device's own one behind it.
  const answer = await holdSignIn(page, bank, customers.camille);
  bank.switches.endSession();

  // The balance gauge on the welcome page makes the device sign in with its token.
  const letDeviceIn = bank.switches.hold('/sec/jeton/authent.json');
  await back(page).click();
  await expect.poll(() => bank.log.read('meteo2.json').length).toBe(1);
  await button(page, 'Aide & Urgence').click();
  await button(page, 'Opposition carte').click();
  const form = page.frameLocator('iframe');
  await form.getByRole('textbox', { name: 'Quatre derniers chiffres' }).fill('4821');
  await form.getByRole('button', { name: 'Mettre en opposition' }).click();
  await finishSignIn(page, bank, customers.camille);
  // The old answer arrives only after the customer has signed in again for the form, which must
  // still reach its end.
  answer();
  await expect(form.getByText('C’est fait')).toBeVisible();
  // The device's answer comes last of all. The session must still show the customer's accounts
  // afterwards.
  letDeviceIn();
  await page.waitForTimeout(500);
  await follow(page, 'zqaction://accueil');
  await expect(button(page, /^Compte joint/)).toBeVisible();
});
