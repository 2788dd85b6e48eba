/*
 * Plays through what happens when the bank stops a request and answers with a security zone, a
 * page shown in an iframe. A test first arms the sandbox through `bank.switches`, then drives the
 * screens until the stopped request goes out, and then passes, leaves or breaks the zone. The
 * outcome is read from the messages, the screen below and the number of requests in `bank.log`,
 * which counts the stopped ones too. Arming comes before the click that sends the request, because
 * the switch acts on the next one.
 */
import type { Page } from '@playwright/test';
import { toIban } from '../sandbox/transfers/Beneficiary';
import {
  button,
  closeMessage,
  currentAccounts,
  customers,
  enterSecretCode,
  expect,
  finishSignIn,
  numberField,
  openSignIn,
  ownPhone,
  signIn,
  signInAndEndSession,
  test,
  turn,
  typeSecretCode,
  SECRET_CODE,
  type Bank,
} from './bank';
import { tapApproval } from './notifications';
import { amountField, back, choose, follow, heading, said, shown, signOut, tab, welcome } from './screens';
import { call } from './testPage';
import { chooseKindAndReason, startTransfer, taken, typeAmount } from './transfers';
import { approve, fillPayment, press, signInWithContacts } from './wero';

/** Page of a security zone. It reports that it is passed, and returns to the journey. */
const PAGE = '/swm/zone-securite.html';
/** Page with a second button, which closes it unpassed. */
const CLOSING = '/swm/zone-fermante.html';
/** Page that can call every method of the application. */
const TEST_PAGE = '/sbm-mob/mob/sbm-test.html';
/**
 * Used with `isHidden` set. No test clicks in this page: the stopped request goes out again
 * without the customer.
 */
const HIDDEN = '/swm/zone-masquee.html';

/**
 * Names of services, used both to arm a stop and to count requests in the log. A stop of TOKEN
 * shows the zone before the customer signs, a stop of SAVE after it.
 */
const TOKEN = 'vupri-generate-token.json';
const SAVE = 'vupri-save.json';
/**
 * Opening an account asks for this list and the next one, which gives two requests that can be
 * stopped side by side.
 */
const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';
const CORRECTED = 'liste-operations-regularisees-authsec.json';

/**
 * Both messages repeat what `fillTransfer` enters, the amount 12,50 and the account Compte joint,
 * so they have to change together with it.
 */
const NOT_SENT = "Votre virement de 12,50 € à Compte joint n'a pas été envoyé.";
const SENT = 'Votre virement de 12,50 € à Compte joint a été envoyé.';

/** Has the bank stop the next request of a service. */
const stop = (bank: Bank, service: string, url = PAGE, isHidden = false) =>
  bank.switches.fail(service, {
    raison: 'CONTROLE',
    action: 'BLOCAGE',
    blocage: { isHidden, url },
    times: 1,
  });

/**
 * Counts visible frames only, so `toHaveCount(0)` means that no zone is on the screen, whatever
 * hidden frames the document holds.
 */
const zonePage = (page: Page) => page.locator('iframe').filter({ visible: true });
/**
 * Not limited to visible frames. Playwright refuses to act if a frame locator matches more than
 * one iframe, so this suits pages that hold a single one.
 */
const pass = (page: Page) => page.frameLocator('iframe').getByRole('button', { name: 'C’est bien moi' });
const validate = (page: Page) => button(page, 'Valider le virement');

/** Fills in a transfer up to its recap. */
const fillTransfer = async (page: Page) => {
  await startTransfer(page, /Compte joint/);
  await typeAmount(page, '12,50');
  await chooseKindAndReason(page);
  // Waits for the recap, so that a caller can arm a stop or block an address before anything is
  // sent.
  await expect(validate(page)).toBeVisible();
};

/** Orders a transfer, which the bank stops in a security zone. */
const orderStopped = async (page: Page, bank: Bank, url?: string, sign = enterSecretCode) => {
  await signIn(page, bank);
  await fillTransfer(page);
  // Armed after the form is filled and before it is validated. Without a `url` the default of
  // `stop` applies, which is PAGE. The stop holds for one request, so the same order gets through
  // when it is sent again.
  stop(bank, SAVE, url);
  await validate(page).click();
  // The order leaves only after the signature, so the zone can't show before this step. A test
  // whose customer signs on the phone hands over `approve` instead.
  await sign(page, bank);
  await expect(zonePage(page)).toBeVisible();
};

/** Passes another security zone, for the operations of an account. The stopped transfer must not leave with it. */
const passNextZone = async (page: Page, bank: Bank) => {
  // Opening the account brings up a zone that has nothing to do with the transfer. If the
  // application still kept the old order, passing this zone would be the moment at which it left.
  stop(bank, BOOKED);
  await tab(page, 'Accueil').click();
  await choose(page, /^Compte joint/);
  await pass(page).click();
  await expect(shown(page, '1 234,50').first()).toBeVisible();
  // The one entry is the order that was stopped at first. It is counted after the amount has
  // shown, when the list has already been repeated, so a transfer that left with it would make
  // two.
  expect(bank.log.read(SAVE)).toHaveLength(1);
};

test.describe('an order that the bank has stopped', () => {
  test('is confirmed once the customer has passed the security zone', async ({ page, bank }) => {
    await orderStopped(page, bank);
    await pass(page).click();
    await expect(taken(page)).toBeVisible();
    // One stopped request and one repeat. No code is typed in between, so the repeat relies on the
    // signature already given.
    expect(bank.log.read(SAVE)).toHaveLength(2);
  });

  test('is confirmed by a message if the page of the security zone stays open', async ({ page, bank }) => {
    await orderStopped(page, bank, TEST_PAGE);
    // Reports the zone as passed but doesn't close the page. The screen of the transfer stays
    // covered, so the result has to come as a message.
    await call(page, 'sortieZS');
    await closeMessage(page, SENT, 'J’ai compris');
    await expect(zonePage(page)).toBeVisible();
  });

  // `as const` turns each row into a tuple. Without it, `name`, `url` and `leave` would all have
  // the type "string or function", and `leave` couldn't be called.
  for (const [name, url, leave] of [
    ['goes back', PAGE, (page: Page) => page.goBack()],
    [
      'closes its page',
      CLOSING,
      (page: Page) => page.frameLocator('iframe').getByRole('button', { name: 'Fermer' }).click(),
    ],
  ] as const) {
    test(`can be sent again if the customer ${name}`, async ({ page, bank }) => {
      await orderStopped(page, bank, url);
      await leave(page);
      await closeMessage(page, NOT_SENT, 'J’ai compris');
      // The recap is still filled in, but the order starts afresh and needs a new signature. The
      // log then holds the stopped request and this one.
      await validate(page).click();
      await enterSecretCode(page, bank);
      await expect(taken(page)).toBeVisible();
      expect(bank.log.read(SAVE)).toHaveLength(2);
    });
  }

  // What the page hands over to ask for a sign-in. `authniv2` is the procedure that opens with the
  // field for the customer number, which one of the ways below waits for.
  const demand = { cible: '400', courant: '300', list_proc: [{ type_proc: 'authniv2', priorite: 1 }] };
  // Each way abandons the zone without passing it. In the last two, another screen lies over the
  // zone when the link opens, so the link has to clear both.
  const ways: [string, (page: Page) => Promise<unknown>][] = [
    ['the customer goes back', (page) => page.goBack()],
    ['the page leads home', (page) => call(page, 'home')],
    ['the page leads to the cards', (page) => call(page, 'debranchement', { DEB_idview: 'CRT' })],
    ['a link opens', (page) => follow(page, 'zqaction://cartes')],
    [
      'a link opens over a sign-in that the page has asked for',
      async (page) => {
        await call(page, 'authentification', { chgtnivauth: demand });
        // The link must come only once the sign-in is open, or it would test the plain case of the
        // row before.
        await expect(numberField(page)).toBeVisible();
        await follow(page, 'zqaction://cartes');
      },
    ],
    [
      'a link opens over an activation that the page has opened',
      async (page) => {
        await call(page, 'debranchement', { DEB_idview: 'MSE' });
        await expect(heading(page, 'Mon Vigilo')).toBeVisible();
        await follow(page, 'zqaction://cartes');
      },
    ],
  ];
  for (const [name, leave] of ways) {
    test(`never leaves by itself if ${name}`, async ({ page, bank }) => {
      await orderStopped(page, bank, TEST_PAGE);
      await leave(page);
      await closeMessage(page, NOT_SENT, 'J’ai compris');
      await expect(zonePage(page)).toHaveCount(0);
      // The message and the closed page don't prove that the order is dropped, as it could still
      // be waiting for a later repeat. Passing an unrelated zone shows that it isn't.
      await passNextZone(page, bank);
    });
  }

  // Unlike the ways above, these places only cover the zone. The order stays pending, and going
  // back leads to the zone again.
  const detours: [string, (page: Page, bank: Bank) => Promise<unknown>][] = [
    [
      'a place outside the tabs',
      async (page) => {
        await call(page, 'debranchement', { DEB_idview: 'AAD' });
        await expect(heading(page, 'Trouver une agence')).toBeVisible();
      },
    ],
    [
      'an approval that a notification has asked for',
      async (page, bank) => {
        // The approval is created at the bank first, and the notification is then tapped with what
        // that call returns.
        await tapApproval(page, bank.switches.askForApproval(customers.camille));
        await expect(button(page, "Accepter l'opération")).toBeVisible();
      },
    ],
    [
      'the form for a new secret code that the page demands',
      async (page) => {
        await call(page, 'debranchement', { DEB_idview: 'MCS' });
        await expect(heading(page, 'Mon code secret')).toBeVisible();
        await expect(tab(page, 'Accueil').filter({ visible: true })).toHaveCount(0);
      },
    ],
  ];
  for (const [name, open] of detours) {
    test(`waits while the customer is at ${name}`, async ({ page, bank }) => {
      await ownPhone(page, bank, customers.camille);
      await orderStopped(page, bank, TEST_PAGE);
      await open(page, bank);
      // A dialog here would be the message that the transfer wasn't sent, which would mean that
      // the detour had given up the order.
      await expect(page.getByRole('dialog')).toHaveCount(0);
      await back(page).click();
      // Called once the page is in front again. The result then shows on the transfer's own
      // screen, unlike after `sortieZS`, which leaves the page open.
      await call(page, 'rejeuParcours');
      await expect(taken(page)).toBeVisible();
    });
  }

  test('is sent once the customer has changed their secret code, as the page demands', async ({
    page,
    bank,
  }) => {
    // The bank would refuse an order that was signed with the old code.
    await ownPhone(page, bank, customers.camille);
    // Has the order signed by an approval on the phone, which a change of code doesn't touch. That
    // is why `approve` replaces the secret code in the next line.
    bank.switches.signBy('OOB');
    await orderStopped(page, bank, TEST_PAGE, approve);
    await call(page, 'debranchement', { DEB_idview: 'MCS' });
    // The form asks three times with the same button: for the current code, for the new one, and
    // for the new one again.
    for (const code of [SECRET_CODE, '250814', '250814']) {
      await typeSecretCode(page, bank, code);
      await button(page, 'Valider le code secret').click();
    }
    await expect(said(page, 'Nous avons bien pris en compte votre demande.')).toBeVisible();
    await button(page, "Retour à l'accueil").click();
    // The customer has left for the accounts, so the result can't show on the transfer's screen
    // and comes as a message there.
    await closeMessage(page, SENT, 'J’ai compris');
    await expect(currentAccounts(page)).toBeVisible();
  });

  // Either the page in the iframe fails, or the script of the screen that holds the iframe, which
  // is loaded on demand.
  for (const [name, address] of [
    ['the page', `**${PAGE}`],
    ['the code of its screen', '**/BlockedUserWebView-*.js'],
  ]) {
    test(`can be sent again if ${name} doesn’t load`, async ({ page, bank }) => {
      await signIn(page, bank);
      await fillTransfer(page);
      // Blocked before the zone is needed. A script that the browser had already loaded wouldn't
      // be requested again, and blocking it would change nothing.
      await page.route(address, (route) => route.abort());
      stop(bank, SAVE);
      await validate(page).click();
      await enterSecretCode(page, bank);
      await expect(button(page, 'Réessayer').filter({ visible: true })).toBeVisible();
      // Leaves instead of trying again. A zone that never loaded counts as one that wasn't passed,
      // so the order is given up with the usual message.
      await page.goBack();
      await closeMessage(page, NOT_SENT, 'J’ai compris');
      await expect(validate(page)).toBeVisible();
    });
  }

  test('is forgotten without a message if the session ends', async ({ page, bank }) => {
    // The clock has to be replaced before the application loads, so that its timers and times
    // follow `fastForward` below.
    await page.clock.install();
    await orderStopped(page, bank);
    await turn(page, 'hidden');
    // Eleven minutes, as the format is minutes and seconds. They pass while the application is in
    // the background, and the session is over when it returns.
    await page.clock.fastForward('11:00');
    await turn(page, 'visible');
    await welcome(page).click();
    await finishSignIn(page, bank, customers.camille);
    await expect(currentAccounts(page)).toBeVisible();
    // Neither result may be told after the new sign-in, and the single entry in the log shows that
    // the order wasn't repeated under the new session.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    expect(bank.log.read(SAVE)).toHaveLength(1);
  });

  test('fails at once if its security zone has no page', async ({ page, bank }) => {
    await signIn(page, bank);
    await fillTransfer(page);
    // Written out instead of calling `stop`, because this refusal has no `blocage` and therefore
    // names no page to open.
    bank.switches.fail(SAVE, { raison: 'CONTROLE', action: 'BLOCAGE', times: 1 });
    await validate(page).click();
    await enterSecretCode(page, bank);
    await closeMessage(page, NOT_SENT, 'J’ai compris');
    await expect(validate(page)).toBeVisible();
  });

  test('can be sent again if the page of its hidden security zone doesn’t load', async ({ page, bank }) => {
    await signIn(page, bank);
    await fillTransfer(page);
    // A hidden page has no screen on which to offer another try, so its failure ends in the
    // message at once, unlike that of a visible page.
    await page.route(`**${HIDDEN}`, (route) => route.abort());
    stop(bank, SAVE, HIDDEN, true);
    await validate(page).click();
    await enterSecretCode(page, bank);
    await closeMessage(page, NOT_SENT, 'J’ai compris');
    await expect(validate(page)).toBeVisible();
  });
});

test.describe('two requests that the bank stops', () => {
  /** Opens an account. The bank answers to its two lists one after the other. */
  const openAccount = async (page: Page, bank: Bank) => {
    await signIn(page, bank);
    // Each call returns a function that lets its answer go. They come back in the order of the
    // lists: the first for BOOKED, the second for CORRECTED.
    const release = [BOOKED, CORRECTED].map(bank.switches.hold);
    await choose(page, /^Compte joint/);
    // Waits until the second request has reached the bank. Otherwise the zone opened by the first
    // answer could come before that request is sent.
    await expect.poll(() => bank.log.read(CORRECTED).length).toBe(1);
    return release;
  };

  test('wait together for the newer page', async ({ page, bank }) => {
    // The two stops name different pages, which is how the test can tell the older zone from the
    // newer one.
    stop(bank, BOOKED, TEST_PAGE);
    stop(bank, CORRECTED);
    const [first, second] = await openAccount(page, bank);
    first();
    // This field belongs to the test page. It has to be seen before the second answer goes out, to
    // be sure that the newer page really replaces an open one.
    await expect(zonePage(page).contentFrame().getByLabel('Méthode', { exact: true })).toBeVisible();
    second();
    // The button exists on PAGE and not on the test page, so this click proves the change of page.
    // It releases both lists: each has one stopped request and one repeat, hence 2 and 2.
    await pass(page).click();
    await expect(shown(page, '1 234,50').first()).toBeVisible();
    expect([BOOKED, CORRECTED].map((list) => bank.log.read(list).length)).toEqual([2, 2]);
  });

  test('each wait for their own security zone if one is hidden', async ({ page, bank }) => {
    stop(bank, BOOKED);
    stop(bank, CORRECTED, HIDDEN, true);
    const [first, second] = await openAccount(page, bank);
    first();
    await expect(pass(page)).toBeVisible();
    second();
    // The list behind the hidden zone is repeated with no click, while the visible page is still
    // open. The other list must stay at its one stopped request until the customer passes.
    await expect.poll(() => bank.log.read(CORRECTED).length).toBe(2);
    expect(bank.log.read(BOOKED)).toHaveLength(1);
    await pass(page).click();
    await expect(shown(page, '1 234,50').first()).toBeVisible();
  });
});

test.describe('a customer who doesn’t pass the security zone of a sign-in', () => {
  test('is back on the page that needed it, without a session', async ({ page, bank }) => {
    await signInAndEndSession(page, bank);
    await choose(page, /^Compte joint/);
    // Armed once the account has led to the sign-in, so the zone follows the next sign-in and not
    // the one that came before.
    bank.switches.stopAfterSignIn();
    await finishSignIn(page, bank, customers.camille);
    await expect(pass(page)).toBeVisible();
    await page.goBack();
    // The retry asks for the account again, and the number field then shows that leaving the zone
    // has left no session. `first()` keeps the click valid if several lists offer a retry.
    await button(page, 'Réessayer').filter({ visible: true }).first().click();
    await expect(numberField(page)).toBeVisible();
  });

  test('is at the start if the pages of another customer were open', async ({ page, bank }) => {
    await signInAndEndSession(page, bank);
    await choose(page, /^Compte joint/);
    bank.switches.stopAfterSignIn();
    // Not the customer of the test above, so the account page that waits below the sign-in isn't
    // theirs, and going back must not reveal it.
    await finishSignIn(page, bank, customers.single);
    await expect(pass(page)).toBeVisible();
    await page.goBack();
    await expect(welcome(page)).toBeVisible();
    // Another sign-in would open a moment later.
    await page.waitForTimeout(500);
    // `toBeVisible` is content with the first match, so a sign-in that opens late is found only by
    // looking again after the pause.
    await expect(welcome(page)).toBeVisible();
  });

  test('isn’t signed in by the token of their device either', async ({ page, bank }) => {
    await signIn(page, bank);
    await signOut(page);
    // With this procedure the zone follows the tap on the welcome screen directly: no number and
    // no code are entered, as the device signs in by its token.
    bank.switches.offer([{ type_proc: 'authniv1', priorite: 1 }]);
    bank.switches.stopAfterSignIn();
    await welcome(page).click();
    await expect(pass(page)).toBeVisible();
    // Changed before the customer goes back. The next sign-in can then show its number field,
    // which proves that the customer isn't let in by the stopped one.
    bank.switches.offer([{ type_proc: 'authniv2', priorite: 1 }]);
    await page.goBack();
    await expect(currentAccounts(page)).toHaveCount(0);
    await welcome(page).click();
    await expect(numberField(page)).toBeVisible();
  });

  for (const isPassed of [false, true]) {
    test(`${isPassed ? 'is in' : 'signs in again'} if the page leads them home ${isPassed ? 'after' : 'before'} it is passed`, async ({
      page,
      bank,
    }) => {
      bank.switches.stopAfterSignIn({ isHidden: false, url: TEST_PAGE });
      await openSignIn(page);
      await finishSignIn(page, bank, customers.camille);
      if (isPassed) {
        await call(page, 'sortieZS');
      }
      await call(page, 'home');
      if (!isPassed) {
        // Leaving before the zone is passed discards the first sign-in, so the way home opens
        // another. The bank then sees two sign-ins instead of one.
        await finishSignIn(page, bank, customers.camille);
      }
      await expect(currentAccounts(page)).toBeVisible();
      await expect(zonePage(page)).toHaveCount(0);
      expect(bank.log.read('/sec/vk/authent.json')).toHaveLength(isPassed ? 1 : 2);
    });
  }
});

test.describe('after a security zone, the customer goes on with what they have typed', () => {
  test('to sign a transfer', async ({ page, bank }) => {
    await signIn(page, bank);
    await fillTransfer(page);
    // The token is requested before the signature, so here the zone comes first and the secret
    // code is asked for after it.
    stop(bank, TOKEN);
    await validate(page).click();
    await pass(page).click();
    await enterSecretCode(page, bank);
    await expect(taken(page)).toBeVisible();
  });

  test('to sign a payment between people', async ({ page, bank }) => {
    await signInWithContacts(page, bank);
    await fillPayment(page);
    stop(bank, TOKEN);
    await press(page, 'Continuer');
    await expect(pass(page)).toBeVisible();
    await page.goBack();
    await closeMessage(
      page,
      "Votre paiement de 12,5 € à BAPTISTE LEROUX n'a pas été envoyé.",
      'J’ai compris',
    );
    // The first stop was used up by the attempt that the customer gave up. The payment isn't
    // filled in again, so the second attempt also shows that its entries were kept.
    stop(bank, TOKEN);
    await press(page, 'Continuer');
    await pass(page).click();
    await approve(page, bank);
    await expect(shown(page, 'Paiement envoyé')).toBeVisible();
  });

  test('to the confirmation of a new beneficiary', async ({ page, bank }) => {
    await ownPhone(page, bank, customers.camille);
    await signIn(page, bank);
    await follow(page, 'zqaction://virements/ajout-beneficiare');
    const field = (name: string) => page.getByRole('textbox', { name, exact: true });
    await field('IBAN').fill(toIban('FR', '14518000280007730015926'));
    await button(page, 'Continuer').click();
    await field('Nom et Prénom ou raison sociale').fill('Tonnellerie Vauban');
    await button(page, 'Continuer').click();
    // Armed after both forms, so that only the last step is stopped, once the customer has
    // approved it.
    stop(bank, 'save-account-authsec.json');
    await button(page, 'Ajouter le bénéficiaire').click();
    await approve(page, bank);
    // Takes the last visible frame instead of calling `pass`, which would fail if the page held
    // more than one iframe.
    await zonePage(page).last().contentFrame().getByRole('button', { name: 'C’est bien moi' }).click();
    await expect(shown(page, /Bénéficiaire ajouté le/)).toBeVisible();
  });
});

test('a payment into the housing plan keeps its amount if the customer goes back from its security zone', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await tab(page, 'Virements').click();
  await button(page, 'Virement PEL').click();
  await amountField(page).fill('40');
  stop(bank, 'pel_confirmervirement.json');
  await button(page, 'Valider').click();
  await enterSecretCode(page, bank);
  await expect(pass(page)).toBeVisible();
  await page.goBack();
  await closeMessage(page, "Votre virement de 40,00 € vers votre PEL n'a pas été envoyé.", 'J’ai compris');
  // The field must hold the text as typed. The message writes the same amount as 40,00, so a field
  // refilled from the formatted value would fail here.
  await expect(amountField(page)).toHaveValue('40');
});
