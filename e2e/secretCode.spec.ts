/*
 * Changes a secret code in three steps: the current code, the new one, and the new one again.
 * openWizard reaches the first step by a link in a signed-in session, openFromZone from a security
 * zone that interrupts a sign-in. typeCodes then enters one code per step, and the confirmation
 * marks success. The tests hold or refuse the change at the bank, and read its log and data to see
 * what really arrived there.
 */
import type { Page } from '@playwright/test';
import {
  button,
  currentAccounts,
  customers,
  enterNumber,
  expect,
  finishSignIn,
  numberField,
  signInAndEndSession,
  openSignIn,
  pressBrowserBack,
  SECRET_CODE,
  signIn,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { leaveSlowCards } from './lateFailure';
import { back, follow, said } from './screens';
import { call, testPage } from './testPage';

/**
 * This must differ from SECRET_CODE, because the form refuses a new code that equals the current
 * one.
 */
const NEW_CODE = '250814';
/**
 * The bank refuses this code once a test adds it to formerCodes. Elsewhere it serves as one more
 * valid code.
 */
const FORMER_CODE = '384016';
const CHANGE = 'chgcode.json';

const validate = (page: Page) => button(page, 'Valider le code secret');

const instructions = [
  "Merci de renseigner votre code secret actuel, à l'aide du clavier virtuel.",
  'Saisissez votre nouveau code secret. Le code secret doit être composé de 6 chiffres.',
  'Confirmez votre nouveau code secret.',
];
/**
 * Steps count from 1 but the list from 0, so step 2 expects instructions[1].
 */
const expectStep = async (page: Page, step: number) => {
  await expect(page.getByText(instructions[step - 1])).toBeVisible();
  await expect(page.getByRole('progressbar', { name: `Étape ${step} sur 3` })).toBeVisible();
};

/**
 * Needs a customer who is signed in. Without a session the same link leads to the sign-in.
 */
const openWizard = async (page: Page) => {
  await follow(page, 'zqaction://autres/changer-code-secret');
  await expectStep(page, 1);
};

/** Types one code at each step, starting with the first step. */
const typeCodes = async (page: Page, bank: Bank, ...codes: string[]) => {
  // Three codes send the change to the bank, while two stop after the second step has been
  // validated.
  for (const [index, code] of codes.entries()) {
    // The wait keeps the digits of one step from landing on the keypad of the step before.
    await expectStep(page, index + 1);
    await typeSecretCode(page, bank, code);
    await validate(page).click();
  }
};

const confirmation = (page: Page) => said(page, 'Nous avons bien pris en compte votre demande.');

test('lets a customer change their secret code, and then accepts only the new one', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await openWizard(page);
  await typeCodes(page, bank, SECRET_CODE, NEW_CODE, NEW_CODE);
  await expect(confirmation(page)).toBeVisible();

  // The new code is valid now, so going back must not ask for its confirmation again.
  await pressBrowserBack(page);
  await expect(confirmation(page)).toBeHidden();
  await expect(page.getByText(instructions[2])).toHaveCount(0);
  await page.goForward();
  await expect(confirmation(page)).toBeVisible();
  await button(page, "Retour à l'accueil").click();
  await expect(currentAccounts(page)).toBeVisible();

  await button(page, 'Se déconnecter').click();
  await openSignIn(page);
  await enterNumber(page, customers.camille);
  // Without a code of its own, this call types the code from before the change, which the bank
  // must now refuse. The new code then works on the same form.
  await typeSecretCode(page, bank);
  await validate(page).click();
  await expect(page.getByText('Veuillez vérifier votre Code Client')).toBeVisible();
  await button(page, 'Fermer').click();
  await typeSecretCode(page, bank, NEW_CODE);
  await validate(page).click();
  await expect(currentAccounts(page)).toBeVisible();
});

test('shows a changed secret code as changed, even if an older request fails', async ({ page, bank }) => {
  await signIn(page, bank);
  // The older request stays open while the code is changed. It fails at the very end, when the
  // confirmation is already on screen and must stay there.
  const failCards = await leaveSlowCards(page, bank);
  await openWizard(page);
  await typeCodes(page, bank, SECRET_CODE, NEW_CODE, NEW_CODE);
  await expect(confirmation(page)).toBeVisible();
  await failCards();
});

test('returns to the first step if the new code can’t be used', async ({ page, bank }) => {
  await signIn(page, bank);
  await openWizard(page);
  await typeCodes(page, bank, SECRET_CODE, SECRET_CODE);
  await expect(page.getByText('Le nouveau code est identique')).toBeVisible();
  await button(page, 'Fermer').click();
  await expectStep(page, 1);
  // The empty log shows that the application noticed the identical code itself, at the second
  // step, without sending a change.
  expect(bank.switches.log(CHANGE)).toEqual([]);

  // This refusal comes from the bank instead, so all three steps have to be completed before it
  // appears.
  bank.switches.changeCustomer(customers.camille, { formerCodes: [FORMER_CODE] });
  await typeCodes(page, bank, SECRET_CODE, FORMER_CODE, FORMER_CODE);
  await expect(
    page.getByText('Veuillez choisir un code secret différent de vos derniers codes.'),
  ).toBeVisible();
  await button(page, 'Fermer').click();
  await expectStep(page, 1);
  // The keypad of the refused change is no longer valid, so there must be a new one.
  await typeCodes(page, bank, SECRET_CODE, NEW_CODE, NEW_CODE);
  await expect(confirmation(page)).toBeVisible();
});

test('doesn’t let the customer confirm twice while the bank is slow', async ({ page, bank }) => {
  await signIn(page, bank);
  await openWizard(page);
  const release = bank.switches.hold(CHANGE);
  await typeCodes(page, bank, SECRET_CODE, NEW_CODE, NEW_CODE);
  // The third step has been validated and its request is held. Six more digits would normally make
  // the button usable, so this shows that the pending request keeps it disabled.
  await typeSecretCode(page, bank, NEW_CODE);
  await expect(validate(page)).toBeDisabled();
  release();
  await expect(confirmation(page)).toBeVisible();
  await expect(button(page, 'Fermer')).toHaveCount(0);
  expect(bank.switches.log(CHANGE)).toHaveLength(1);
});

test('shows the confirmation to a customer who has gone elsewhere, but to nobody after a sign-out', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await openWizard(page);
  // The customer leaves for another tab while the change is pending. Its answer must still reach
  // them there, as they need to know that the code is different now.
  const release = bank.switches.hold(CHANGE);
  await typeCodes(page, bank, SECRET_CODE, NEW_CODE, NEW_CODE);
  await page.getByRole('tab', { name: 'Accueil', exact: true }).click();
  await expect(currentAccounts(page)).toBeVisible();
  release();
  await expect(confirmation(page)).toBeVisible();
  await button(page, "Retour à l'accueil").click();

  await openWizard(page);
  const releaseLater = bank.switches.hold(CHANGE);
  // The first change has succeeded, so NEW_CODE is the current code at this point.
  await typeCodes(page, bank, NEW_CODE, FORMER_CODE, FORMER_CODE);
  await page.getByRole('tab', { name: 'Accueil', exact: true }).click();
  await button(page, 'Se déconnecter').click();
  // Someone else is signed in when the answer arrives, so it belongs to a session that is over.
  await signIn(page, bank, customers.single);
  releaseLater();
  // The link to the form leads below "autres", so something left over from it would be in this tab
  // and not on the home page.
  await page.getByRole('tab', { name: 'Autres', exact: true }).click();
  await expect(confirmation(page)).toHaveCount(0);
  await expect(page.getByText(instructions[2])).toHaveCount(0);
});

test.describe('a security zone after the sign-in that demands a new code', () => {
  const welcome = (page: Page) => button(page, 'Accéder à mes comptes');

  // Expects the sign-in form to be open, whether after the welcome screen or after a session has
  // ended.
  const openFromZone = async (page: Page, bank: Bank) => {
    bank.switches.stopAfterSignIn({ isHidden: false, url: '/sbm-mob/mob/sbm-test.html' });
    await finishSignIn(page, bank, customers.camille);
    // The page of the zone asks the application to open a place by its code, and 'MCS' leads to
    // the first step of the same form.
    await call(page, 'debranchement', { DEB_idview: 'MCS' });
    await expectStep(page, 1);
  };

  const changeAndEnter = async (page: Page, bank: Bank) => {
    await typeCodes(page, bank, SECRET_CODE, NEW_CODE, NEW_CODE);
    await expect(confirmation(page)).toBeVisible();
    await button(page, "Retour à l'accueil").click();
    await expect(currentAccounts(page)).toBeVisible();
    // The screen alone doesn't prove that the code was stored, so this looks at the customer in
    // the bank as well.
    expect(bank.world.customer(customers.camille)!.secretCode).toBe(NEW_CODE);
  };

  test('lets the customer in once they have changed it', async ({ page, bank }) => {
    await openSignIn(page);
    await openFromZone(page, bank);
    await changeAndEnter(page, bank);
    await button(page, /^Compte joint/).click();
    await expect(page.getByText('1 234,50 €').last()).toBeVisible();
    // One authentication is enough: the change completes the interrupted sign-in, and the customer
    // doesn't enter a code for it again.
    expect(bank.log.read('/sec/vk/authent.json')).toHaveLength(1);
  });

  test('lets a customer in again whose session had ended', async ({ page, bank }) => {
    await signInAndEndSession(page, bank);
    await button(page, /^Compte joint/).click();
    await openFromZone(page, bank);
    await changeAndEnter(page, bank);
    // One authentication is from the first sign-in and one from the sign-in after the session had
    // ended. The change adds none.
    expect(bank.log.read('/sec/vk/authent.json')).toHaveLength(2);
  });

  test('doesn’t let a link to the same form in without a sign-in', async ({ page, bank }) => {
    await openSignIn(page);
    await openFromZone(page, bank);
    // The form from the zone is open at this moment and could let the customer in. The link opens
    // the form without that right, so it must ask for the client number.
    await follow(page, 'zqaction://autres/changer-code-secret');
    await expect(numberField(page)).toBeVisible();
  });

  test('signs nobody in if the customer leaves it and the security zone', async ({ page, bank }) => {
    await openSignIn(page);
    await openFromZone(page, bank);
    await back(page).click();
    await expect(testPage(page).getByRole('button', { name: 'Appeler' })).toBeVisible();
    // The button before led from the form back to the page of the zone, and this step leaves the
    // zone too. The interrupted sign-in must be dropped, so entering again starts with the client
    // number.
    await page.goBack();
    await welcome(page).click();
    await expect(numberField(page)).toBeVisible();
    await expect(currentAccounts(page)).toHaveCount(0);
  });
});
