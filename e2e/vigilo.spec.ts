/*
 * Drives the Vigilo through its whole life in the browser: activation with a code sent by SMS,
 * renaming, deactivation, and the invitation after sign-in. The helpers build on one another, from
 * `start` to `startSteps` to `reachCode`, so a test enters the activation at the step it needs.
 * Many tests set a switch of the bank to fail, hold or expire something, then act on the page and
 * compare what it shows with the bank's log of requests. A switch has to be set before the click
 * whose request it should affect.
 */
import type { Page } from '@playwright/test';
import {
  activatePhone,
  button,
  customers,
  expect,
  finishSignIn,
  giveUpSignIn,
  ownPhone,
  signIn,
  smsCode,
  test,
  type Bank,
} from './bank';
import { leaveSlowCards } from './lateFailure';
import { follow } from './screens';

const customer = customers.single;
/**
 * `getByText` also matches hidden elements, so the filter keeps copies that aren't on show from
 * making the locator ambiguous.
 */
const link = (page: Page, name: string) => page.getByText(name, { exact: true }).filter({ visible: true });
const codeField = (page: Page) => page.getByRole('textbox', { name: "Code d'activation" });

/**
 * Waiting until the dialog is gone matters where another message follows: a later check could
 * otherwise read the old one.
 */
const closeMessage = async (page: Page) => {
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('button', { name: 'Fermer', exact: true }).click();
  await expect(dialog).toBeHidden();
};

/** Opens the Vigilo, as a link or a page of the bank does. */
const openVigilo = (page: Page) => follow(page, 'zqaction://vigilo');

const start = async (page: Page, bank: Bank) => {
  await signIn(page, bank, customer);
  await openVigilo(page);
  await button(page, 'Activer').click();
};

/**
 * Two buttons named "Activer" follow each other, one before the steps and one on their first page.
 * Waiting for the group of page 1 in between keeps the second click from landing on the first
 * button.
 */
const startSteps = async (page: Page, bank: Bank) => {
  await start(page, bank);
  await expect(page.getByRole('group', { name: 'Page 1 sur 5' })).toBeVisible();
  await button(page, 'Activer').click();
};

/**
 * Stops with the code field empty and the code requested, so a test can choose what to type. The
 * name of the phone stays as proposed.
 */
const reachCode = async (page: Page, bank: Bank) => {
  await startSteps(page, bank);
  await button(page, 'Valider').click();
  await button(page, "Recevoir le code d'activation").click();
  await expect(codeField(page)).toBeVisible();
};

test('lets a customer activate their phone for approvals', async ({ page, bank }) => {
  await startSteps(page, bank);
  const name = page.getByRole('textbox', { name: 'Nom du périphérique' });
  await expect(name).toHaveValue('NAVIGATEUR');
  // The `$` makes the name invalid. The accented name that replaces it is accepted, and has to
  // reach the bank unchanged, which the last check of this test reads from the log.
  await name.fill('Mon $');
  await expect(page.getByText('Le nom du terminal est incorrect.')).toBeVisible();
  await name.fill('Mon téléphone');
  await button(page, 'Valider').click();

  await expect(page.getByText('06 ** ** ** 02')).toBeVisible();
  await button(page, "Recevoir le code d'activation").click();
  // The code is typed in lower case on purpose: the activation has to succeed however the customer
  // writes its letters.
  await codeField(page).fill((await smsCode(bank)).toLowerCase());
  await button(page, "Valider le code d'activation").click();
  await expect(page.getByText('Votre Vigilo est en cours d’activation.')).toBeVisible();
  await expect(page.getByText('40 %')).toBeVisible();
  await expect(page.getByText('Votre Vigilo a bien été activé.')).toBeVisible();
  await button(page, 'Continuer').click();
  await expect(button(page, 'Se déconnecter')).toBeVisible();

  await openVigilo(page);
  await expect(button(page, 'Valider vos opérations')).toBeVisible();
  // If no rename was requested, the optional chaining gives undefined, and the comparison fails
  // with a readable message instead of a TypeError.
  expect(bank.log.read('/oobDevice/rename')[0]?.parameters.terminalName).toBe('Mon téléphone');
});

test('shows an activated phone as active, even if an older request fails', async ({ page, bank }) => {
  await signIn(page, bank, customer);
  // The returned function is kept and called only once the phone is active, so the older failure
  // arrives after the activation.
  const failCards = await leaveSlowCards(page, bank);
  await openVigilo(page);
  await activatePhone(page, bank);
  await failCards();
});

test('doesn’t replace the activation of a phone whose server could not be reached for a moment', async ({
  page,
  bank,
}) => {
  await ownPhone(page, bank, customer);
  const profiles = '**/oobDevice/profiles';
  // Aborting makes the request fail as a lost connection would, without any answer from the
  // server. The route stays until `unroute`, so the first press of "Activer" fails and the second
  // one gets through.
  await page.route(profiles, (route) => route.abort());
  await signIn(page, bank, customer);
  await openVigilo(page);
  await button(page, 'Activer').click();
  await expect(page.getByRole('dialog')).toContainText("Vous n'êtes pas connecté à Internet.");
  await closeMessage(page);
  await openVigilo(page);
  await expect(button(page, 'Activer')).toBeVisible();
  await page.unroute(profiles);
  await button(page, 'Activer').click();
  await expect(button(page, 'Valider vos opérations')).toBeVisible();
  // An empty list proves that the phone was recognised as already active, and that no new
  // enrolment took the place of the old one.
  expect(bank.log.read('/oobDevice/enrol')).toEqual([]);
});

test('sends another code if the first did not arrive or has expired, and lets the customer correct a wrong one', async ({
  page,
  bank,
}) => {
  await reachCode(page, bank);
  // The first code is waited for before another is requested, so the numbers stay in step: 2 after
  // the first resend, 3 after the one that follows the expiry.
  await smsCode(bank);
  await page.getByText('Vous n’avez pas reçu de code d’activation ?').click();
  await button(page, "Renvoyer le code d'activation").click();
  await smsCode(bank, 2);
  await expect(page.getByRole('dialog')).toBeHidden();
  await codeField(page).fill('WRONG1');
  await button(page, "Valider le code d'activation").click();
  await expect(page.getByText('Le code saisi est incorrect, veuillez réessayer.')).toBeVisible();
  await closeMessage(page);
  // The wrong code stays in the field, so the customer can correct it rather than type it all
  // again.
  await expect(codeField(page)).toHaveValue('WRONG1');

  await codeField(page).fill(await smsCode(bank, 2));
  // The code expires only after it has been filled in. It is the right one, so the refusal can
  // come from its age alone.
  bank.switches.expireActivationCodes();
  await button(page, "Valider le code d'activation").click();
  await expect(page.getByText("Code d'activation expiré.")).toBeVisible();
  await button(page, "Renvoyer le code d'activation").click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await codeField(page).fill(await smsCode(bank, 3));
  await button(page, "Valider le code d'activation").click();
  await expect(page.getByText('Votre Vigilo a bien été activé.')).toBeVisible();
});

test('ends the activation after the third wrong code, and stores nothing of it', async ({ page, bank }) => {
  await reachCode(page, bank);
  // The rounds run in order: two wrong codes leave another try, and the third ends the activation.
  // The first two messages are the same, so `closeMessage` has to see each dialog vanish, or round
  // two could pass on the message of round one.
  for (const message of ['Le code saisi est incorrect', 'Le code saisi est incorrect', 'Maximum d’essais']) {
    await codeField(page).fill('WRONG1');
    await button(page, "Valider le code d'activation").click();
    await expect(page.getByRole('dialog')).toContainText(message);
    await closeMessage(page);
  }
  await expect(button(page, 'Activer')).toBeVisible();
  // `getItem` returns null only for a key that doesn't exist, so an empty value left behind would
  // fail this check too.
  expect(await page.evaluate(() => localStorage.getItem('@UserStore-storage/seaId'))).toBeNull();
});

test('leaves a customer where they are when a failed activation is cancelled late', async ({
  page,
  bank,
}) => {
  await startSteps(page, bank);
  bank.switches.fail('/oobDevice/activationData', { times: 1 });
  await button(page, 'Valider').click();
  // Closing the message is what sends the cancellation, so the hold has to be in place before it.
  const release = bank.switches.hold('/oobDevice/cancelActivation');
  await closeMessage(page);
  // The customer may leave only once the cancellation is on its way. Otherwise the test wouldn't
  // show what a late answer does to another page.
  await expect.poll(() => bank.log.read('/oobDevice/cancelActivation').length).toBe(1);
  await follow(page, 'zqaction://virements');
  const beneficiaries = button(page, /^Gestion\s+bénéficiaires$/);
  await expect(beneficiaries).toBeVisible();
  // The wait for the response begins before the release, since the answer could otherwise pass
  // unnoticed. After it has finished, the half second gives the page time to react, as the button
  // checked next is visible already.
  const answered = page.waitForResponse('**/oobDevice/cancelActivation');
  release();
  await (await answered).finished();
  await page.waitForTimeout(500);
  await expect(beneficiaries).toBeVisible();
});

test('tells a customer that their security phone number is missing, and goes back', async ({
  page,
  bank,
}) => {
  bank.switches.refuseActivation('ts_non_enrole');
  await start(page, bank);
  await expect(page.getByText("Votre numéro de téléphone n'est pas enregistré")).toBeVisible();
  await closeMessage(page);
  await expect(button(page, 'Se déconnecter')).toBeVisible();
});

test('continues the activation after a sign-in if the session has ended', async ({ page, bank }) => {
  await signIn(page, bank, customer);
  await openVigilo(page);
  await expect(button(page, 'Activer')).toBeVisible();
  // The session ends after the page has loaded, so the press of "Activer" is what runs into it and
  // asks for the sign-in.
  bank.switches.endSession();
  await button(page, 'Activer').click();
  await finishSignIn(page, bank, customer);
  await expect(page.getByRole('group', { name: 'Page 1 sur 5' })).toBeVisible();
});

test('shows no message if the customer gives up the sign-in for a step, and lets them press again', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customer);
  await openVigilo(page);
  await expect(button(page, 'Activer')).toBeVisible();
  bank.switches.endSession();
  await button(page, 'Activer').click();
  await giveUpSignIn(page);
  await button(page, 'Activer').click();
  await finishSignIn(page, bank, customer);
  await expect(page.getByRole('group', { name: 'Page 1 sur 5' })).toBeVisible();
  await button(page, 'Activer').click();
  await button(page, 'Valider').click();

  const receive = button(page, "Recevoir le code d'activation");
  await expect(receive).toBeVisible();
  // The session ends a second time, now in the middle of the steps, to show that giving up the
  // sign-in leaves the button usable there as well.
  bank.switches.endSession();
  await receive.click();
  await giveUpSignIn(page);
  await receive.click();
  await finishSignIn(page, bank, customer);
  await codeField(page).fill(await smsCode(bank));
  await button(page, "Valider le code d'activation").click();
  await expect(page.getByText('Votre Vigilo a bien été activé.')).toBeVisible();
});

test('never reports a phone as active after the activation took too long', async ({ page, bank }) => {
  await reachCode(page, bank);
  // Installed only after the code step is reached, so everything before runs on the real clock.
  // From here `runFor` moves the page's timers ahead, and 45 seconds pass without a real wait.
  await page.clock.install();
  await codeField(page).fill(await smsCode(bank));
  bank.switches.hold('/oobDevice/progress');
  await button(page, "Valider le code d'activation").click();
  await expect(page.getByText('Votre Vigilo est en cours d’activation.')).toBeVisible();
  await page.clock.runFor(45_000);
  await expect(page.getByText('Votre connexion internet est trop lente.')).toBeVisible();
  // The held answer arrives after the failure was shown. The five seconds that follow give any
  // remaining timer the chance to report success, which must not happen.
  bank.switches.release('/oobDevice/progress');
  await page.clock.runFor(5_000);
  await expect(page.getByText('Votre Vigilo a bien été activé.')).toHaveCount(0);
  await closeMessage(page);
  await page.clock.runFor(5_000);
  await expect(button(page, 'Activer')).toBeVisible();
});

/** Returns how strong the label of a tab looks, from 0 to 1, and whether it is bold. */
const lookOf = (page: Page, name: string) =>
  page.getByRole('tab', { name }).evaluate((tab) => {
    // A computed opacity leaves out that of the parents, so the values are multiplied up to the
    // tab, which counts as 1. A label at 0.5 inside a box at 0.8 gives 0.4. The helper lives
    // inside the callback because that runs in the browser.
    const opacityOf = (part: Element): number =>
      part === tab ? 1 : Number(getComputedStyle(part).opacity) * opacityOf(part.parentElement!);
    // Only elements without child elements that hold text count as labels. A tab may have several
    // of them, so the strongest comes first and is the one returned. Without any, the result is
    // undefined and the comparison fails.
    return [...tab.querySelectorAll('*')]
      .filter((part) => !part.childElementCount && part.textContent)
      .map((part) => ({ strength: opacityOf(part), isBold: /Bold/.test(getComputedStyle(part).fontFamily) }))
      .toSorted((one, other) => other.strength - one.strength)[0];
  });

test('lets a customer rename their phone, then deactivate it', async ({ page, bank }) => {
  await ownPhone(page, bank, customer);
  await signIn(page, bank, customer);
  await openVigilo(page);
  await button(page, 'Réglages').click();
  // A paler white would be hard to read on this red.
  await expect.poll(() => lookOf(page, 'Réglages')).toEqual({ strength: 1, isBold: true });
  expect(await lookOf(page, 'Opérations à valider')).toEqual({ strength: 1, isBold: false });

  const name = page.getByRole('textbox', { name: 'Nom du terminal' });
  const update = button(page, 'Mettre à jour le nom du terminal');
  await expect(name).toHaveValue('Téléphone');
  // The button is usable only while the name differs from the saved one: disabled at first,
  // enabled after the edit, and disabled again once the new name is saved.
  await expect(update).toBeDisabled();
  await name.fill('Téléphone de Baptiste');
  await update.click();
  await expect(update).toBeDisabled();

  const deactivate = button(page, 'Désactiver le Vigilo');
  await deactivate.click();
  // The locator is looked up anew at each use, so it also finds the panel of the second opening.
  // The first one is closed without confirming, and the button must still be there afterwards.
  const panel = page.getByRole('dialog');
  await panel.getByRole('button', { name: "Fermer l'infobulle" }).click();
  await expect(panel).toBeHidden();
  await deactivate.click();
  await panel.getByRole('button', { name: 'Désactiver le Vigilo' }).click();
  await expect(button(page, 'Activer')).toBeVisible();
});

test('shows a late deactivation to a customer who has gone back', async ({ page, bank }) => {
  await ownPhone(page, bank, customer);
  await signIn(page, bank, customer);
  await openVigilo(page);
  await button(page, 'Réglages').click();
  const release = bank.switches.hold('/oobDevice/deactivate');
  await button(page, 'Désactiver le Vigilo').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Désactiver le Vigilo' }).click();
  // Going back before the request has left would test something else, so the log is polled until
  // it holds the one deactivation.
  await expect.poll(() => bank.log.read('/oobDevice/deactivate').length).toBe(1);
  await page.goBack();
  await expect(button(page, 'Valider vos opérations')).toBeVisible();
  release();
  await expect(button(page, 'Activer')).toBeVisible();
});

test('invites the customer to activate the phone at the tenth sign-in, and remembers a refusal', async ({
  page,
  bank,
}) => {
  // This runs at every page load and in frames too. An opaque origin reads as 'null', and
  // `localStorage` throws there. Writing only when the key is missing keeps a later load from
  // resetting the count. From 9, the next sign-in is the tenth.
  await page.addInitScript(() => {
    if (window.origin !== 'null' && !localStorage.getItem('@UserStore-storage/connexionCount')) {
      localStorage.setItem('@UserStore-storage/connexionCount', '9');
    }
  });
  await signIn(page, bank, customer);
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Souhaitez-vous activer votre Vigilo sur votre Appli ZQ');
  await link(page, 'Pas maintenant').click();
  await expect(dialog).toBeHidden();
  // `localStorage` holds strings only, hence 'true' in quotes.
  expect(
    await page.evaluate(() =>
      localStorage.getItem('@UserStore-storage/isVigiloActivationModalNotNowPressed'),
    ),
  ).toBe('true');
});

test.describe('on a tablet', () => {
  // The user agent belongs to the browser context, which exists before a test body runs, so it is
  // set for the group and not inside the test.
  test.use({
    userAgent: 'Mozilla/5.0 (iPad; CPU OS 17_0 like Mac OS X) AppleWebKit/605.1 Version/17.0 Safari/604.1',
  });

  test('sends the customer to their phone', async ({ page, bank }) => {
    await signIn(page, bank, customer);
    await openVigilo(page);
    await expect(page.getByText('Veuillez activer le Vigilo sur un Smartphone')).toBeVisible();
    await closeMessage(page);
    await expect(button(page, 'Se déconnecter')).toBeVisible();
  });
});
