/*
 * Drives the application in a browser through sign-ins that need more than a number and a secret
 * code: a code by SMS, an approval on the phone, the page about the phone number or a security
 * zone. A test first prepares the bank through `bank.switches`, then acts as the customer, and at
 * the end looks at the screen or at the requests in `bank.log`. A switch has to be set before the
 * action whose request it should change, and after earlier sign-ins that it should leave alone.
 * `typeSms` and `approve` take the same arguments, so tables of cases can hand them over as
 * interchangeable steps.
 */
import type { Page } from '@playwright/test';
import {
  button,
  closeMessage,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  homeAtRest,
  numberField,
  openSignIn,
  ownPhone,
  signIn,
  signInAndEndSession,
  smsCode,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { expectNoMessage } from './lateFailure';
import { back, follow, heading, signOut, tab, welcome } from './screens';

/**
 * Gets in with the secret code alone unless a test adds steps, whereas `customers.newDevice` is
 * asked for a code by SMS without any switch.
 */
const customer = customers.single;

/** Returns procedures as the bank offers them, the preferred one first. */
const offer = (...procedures: string[]) =>
  procedures.map((type_proc, index) => ({ type_proc, priorite: index + 1 }));
/**
 * Gives `[{ type_proc: 'authniv2', priorite: 1 }]`. With one entry there is nothing to fall back
 * on when the customer goes back. The tests share these lists, so they must not be changed in
 * place.
 */
const BY_CODE = offer('authniv2');
const BY_SMS = offer('auth_csa');
const BY_PHONE = offer('auth_oob');
/**
 * The positions 0 and 1 become the priorities 1 and 2, so `authniv1` is tried first and the
 * keypad's `authniv2` is what remains if it fails.
 */
const BY_TOKEN_OR_CODE = offer('authniv1', 'authniv2');
/**
 * Copies the SMS entry before marking it, which keeps the shared `BY_SMS` intact, and leaves order
 * and priorities alone. From `offer('auth_oob', 'auth_csa')`, `auth_oob` stays as it is at
 * priority 1, and `auth_csa` at priority 2 gets the reason `ts_non_enrole`. In these tests such an
 * entry leads to the page about the phone number instead of a code.
 */
const withoutPhone = (procedures = BY_SMS) =>
  procedures.map((procedure) =>
    procedure.type_proc === 'auth_csa' ? { ...procedure, unavailability_reason: 'ts_non_enrole' } : procedure,
  );

/**
 * A locator looks for its element anew at each use. The same helper can therefore wait for the SMS
 * step, press its button, and later prove with a count of 0 that the step is gone.
 */
const receiveCode = (page: Page) => button(page, 'Recevoir le code de sécurité par téléphone');
const codeField = (page: Page) => page.getByRole('textbox', { name: 'Code de sécurité à 6 caractères' });
const validateCode = (page: Page) => button(page, 'Valider le code de sécurité');

/** Has a code sent by SMS, and types it. */
const typeSms = async (page: Page, bank: Bank) => {
  // Has to be read before the press. If one message was sent earlier, the count is 1 and `smsCode`
  // is asked for message 2, not for the old code.
  const count = bank.switches.messages().length;
  await expect(receiveCode(page)).toBeVisible();
  // Waits, because a press right after the last one would count as the second half of a double press.
  await page.waitForTimeout(300);
  await receiveCode(page).click();
  await codeField(page).fill(await smsCode(bank, count + 1));
  // Doesn't wait for a result, because what follows differs: the accounts, another step, a
  // security zone, or a check that the test holds back. The caller has to state what it expects.
  await validateCode(page).click();
};

const askPhone = (page: Page) => button(page, "S'authentifier avec le Vigilo");

/** Goes to the step that has the customer approve the sign-in on this phone. */
const openApproval = async (page: Page, number = customer) => {
  // The keypad of the step before has a field for the number, too.
  await expect(page.getByText('Saisissez votre code secret')).toHaveCount(0);
  await numberField(page).fill(number);
  await button(page, 'Valider le code client').click();
  // Stops before the request for the approval goes out, so that a test can still go back, end the
  // session or take another path from here.
  await expect(askPhone(page)).toBeVisible();
};

/**
 * Carries the whole approval through on this one page, so the phone must have been set up with
 * `ownPhone` first. The secret code typed here confirms the operation and comes on top of the one
 * typed for the sign-in.
 */
const approve = async (page: Page, bank: Bank) => {
  await openApproval(page);
  await askPhone(page).click();
  await button(page, "Accepter l'opération").click();
  await typeSecretCode(page, bank);
  await button(page, 'Valider le code secret').click();
};

/**
 * Anchors only the start of the name, so whatever follows these words in the button doesn't
 * matter.
 */
const account = (page: Page) => page.getByRole('button', { name: /^Compte courant/ });
const phonePage = (page: Page) => heading(page, 'Votre numéro de téléphone');

/**
 * Lies inside the iframe, while the heading of `phonePage` belongs to the application around it.
 * Waiting for this text therefore shows that the website itself has loaded.
 */
const phoneText = (page: Page) => page.frameLocator('iframe').getByText('Ce numéro reçoit les codes');

/**
 * Ends the bank's page about the phone number, as it does by itself once the number is registered. The page
 * calls the application twice, as after a double press.
 */
const finishPhonePage = async (page: Page) => {
  // `page.frame` doesn't wait: it returns null if no frame has the address yet, and the `!` below
  // only quiets the type checker. This wait makes sure that the frame is there.
  await phoneText(page).waitFor();
  // Is source text, because it runs inside the website's frame. Both copies go into one timer
  // callback, so the second call follows the first directly.
  const finish = "native_interaction_method('rejeuParcours', '{}')";
  // The page closes at once, so the journey can't wait for the calls.
  await page.frame({ url: /swm-dts/ })!.evaluate(`void setTimeout(() => { ${finish}; ${finish}; })`);
};

/** Opens the application on the customer's authenticator, with nobody signed in. */
const openOwnPhone = async (page: Page, bank: Bank) => {
  // Goes through a complete sign-in and sign-out. Switches meant for the sign-in under test must
  // be set after this helper, or they would already act on this one. The caller goes on from the
  // start with `welcome`.
  await ownPhone(page, bank, customer);
  await signIn(page, bank, customer);
  await signOut(page);
};

/**
 * Takes a date as proof that the account's page has its content. It accepts "3 mars 2024" as well
 * as "1er mars 2024", and the `u` flag lets `\p{L}` match accented months such as "février".
 * `first()` is needed because a locator that matches several elements would make the assertion
 * fail.
 */
const isShown = (page: Page) => expect(page.getByText(/^\d+(er)? \p{L}+ \d{4}$/u).first()).toBeVisible();

// Two switches feed these tests. `offer` sets the procedures of the sign-in itself, while
// `addSteps` sets what comes after it: each inner list is one step, and its entries are the
// alternatives for that step.
test.describe('another procedure', () => {
  test('follows an approval that fails, once the customer goes back', async ({ page, bank }) => {
    await openOwnPhone(page, bank);
    bank.switches.offer(offer('auth_oob', 'authniv2'));
    // One failure is enough, since the customer goes back after it instead of asking again.
    bank.switches.fail('oob_sendooba_inapp.json', { status: 503, times: 1 });
    await welcome(page).click();
    await openApproval(page);
    await askPhone(page).click();
    await closeMessage(page, 'Service momentanément indisponible');
    await back(page).click();
    // The number field exists both here and on the keypad. Waiting until the approval is gone
    // keeps `finishSignIn` from typing into the screen that is closing.
    await expect(askPhone(page)).toHaveCount(0);
    await finishSignIn(page, bank, customer);
    await expect(currentAccounts(page)).toBeVisible();
  });

  test('shows one message if the bank prepares an approval without its number', async ({ page, bank }) => {
    await openOwnPhone(page, bank);
    bank.switches.offer(offer('auth_oob'));
    // The request succeeds but carries no data, so this case doesn't pass through the failed
    // status of the test above, and the message is worded differently.
    bank.switches.changeAnswer('oob_sendooba_inapp.json', { donnees: null });
    await welcome(page).click();
    await openApproval(page);
    await askPhone(page).click();
    await closeMessage(page, 'Le service est momentanément indisponible');
    // The button has to work again after the message, so that the customer can ask once more. The
    // check for a second message comes last, when the first one is closed.
    await expect(askPhone(page)).toBeEnabled();
    await expectNoMessage(page);
  });

  // Each row names the procedure that must appear first and the step that must follow after going
  // back. With `auth_csa` in front, the SMS button shows first and `approve` finishes; the second
  // row is the reverse. `as const` keeps the rows as tuples, so that each column has its own type.
  for (const [name, procedures, first, takeNext] of [
    ['an SMS code', offer('auth_csa', 'auth_oob'), receiveCode, approve],
    ['an approval', offer('auth_oob', 'auth_csa'), numberField, typeSms],
  ] as const) {
    test(`follows ${name} that the bank wants after the secret code`, async ({ page, bank }) => {
      await openOwnPhone(page, bank);
      bank.switches.addSteps([procedures]);
      await welcome(page).click();
      await finishSignIn(page, bank, customer);
      // In the row where `first` is `numberField`, the keypad's own number field would match as
      // well. The check below means something only once the keypad is gone.
      await expect(page.getByText('Saisissez votre code secret')).toHaveCount(0);
      await expect(first(page)).toBeVisible();
      await back(page).click();
      await takeNext(page, bank);
      await expect(currentAccounts(page)).toBeVisible();
    });
  }

  test('does not follow a code that the bank still checks', async ({ page, bank }) => {
    await openOwnPhone(page, bank);
    bank.switches.addSteps([offer('auth_csa', 'auth_oob')]);
    await welcome(page).click();
    await finishSignIn(page, bank, customer);
    // Must be set before the code is sent off, because it holds back the answer to that request.
    // The returned function lets the answer go.
    const accept = bank.switches.hold('/sec/csa/check.json');
    await typeSms(page, bank);
    // Going back earlier could leave the step before the bank has the code, and the test would
    // then cover an ordinary step back.
    await expect.poll(() => bank.log.read('/sec/csa/check.json').length).toBe(1);
    await back(page).click();
    await expect(welcome(page)).toBeVisible();
    // The acceptance arrives when the customer is already at the start. The next press must still
    // ask for the number, which shows that the late answer signed nobody in and opened no
    // approval.
    accept();
    await welcome(page).click();
    await expect(numberField(page)).toBeVisible();
    await expect(askPhone(page)).toHaveCount(0);
  });

  test('does not follow the browser’s arrow, which leads to the start', async ({ page, bank }) => {
    await openOwnPhone(page, bank);
    bank.switches.offer(offer('auth_oob', 'authniv2'));
    await welcome(page).click();
    await openApproval(page);
    // Moves in the browser's history, unlike `back`, which presses the application's own button
    // and leads to the next procedure.
    await page.goBack();
    await expect(welcome(page)).toBeVisible();
    // A check for absence passes at once. The pause gives a keypad that opens late the time to
    // appear and fail the test.
    await page.waitForTimeout(500);
    await expect(numberField(page)).toHaveCount(0);
  });

  test('that is only a page about the phone leads to the start', async ({ page, bank }) => {
    await openOwnPhone(page, bank);
    // The second procedure can't send a code, so going back from the approval brings the page
    // about the phone. After that the list is used up, and the next step back has to reach the
    // start.
    bank.switches.offer(withoutPhone(offer('auth_oob', 'auth_csa')));
    await welcome(page).click();
    await openApproval(page);
    await back(page).click();
    await expect(phonePage(page)).toBeVisible();
    await back(page).click();
    await expect(welcome(page)).toBeVisible();
    await expect(askPhone(page)).toHaveCount(0);
  });

  test('that is only a page about the phone leads to the start even if the session has ended', async ({
    page,
    bank,
  }) => {
    await ownPhone(page, bank, customer);
    await signInAndEndSession(page, bank, customer);
    // Here the sign-in is set off by opening an account after the session has ended, so it lies
    // above pages of the application and not directly above the start, as in the test before.
    bank.switches.offer(withoutPhone(offer('auth_oob', 'auth_csa')));
    // This page sends several requests. None of them may open another sign-in over the page about the phone.
    await account(page).click();
    await openApproval(page);
    await back(page).click();
    await expect(phonePage(page)).toBeVisible();
    await back(page).click();
    await expect(welcome(page)).toBeVisible();
    // The address has the number of open screens. A phone's back key would lead to the others.
    await expect(page).toHaveURL(/\?1$/);
  });

  test('comes before the page about a phone that can’t receive a code', async ({ page, bank }) => {
    await openOwnPhone(page, bank);
    // SMS has priority 1 but is marked as unavailable, so the approval with priority 2 has to
    // overtake it. The page about the phone is the last resort, whatever its place in the list.
    bank.switches.addSteps([withoutPhone(offer('auth_csa', 'auth_oob'))]);
    await welcome(page).click();
    await finishSignIn(page, bank, customer);
    await expect(phonePage(page)).toHaveCount(0);
    await approve(page, bank);
    await expect(currentAccounts(page)).toBeVisible();
  });
});

// Repeats the test for different moments of the demand. With `nextRequest` it comes only when the
// accounts load, after the sign-in has seemingly succeeded.
for (const demandedIn of ['answer', 'nextRequest'] as const) {
  test(`a customer who registers their phone number at the sign-in gets in by SMS (${demandedIn})`, async ({
    page,
    bank,
  }) => {
    bank.switches.addSteps([withoutPhone()], demandedIn);
    await openSignIn(page);
    await finishSignIn(page, bank, customer);
    await finishPhonePage(page);
    // Replaces the marked procedure with a plain one, as for a customer whose number is now
    // registered. Without this the second sign-in would lead to the same page again.
    bank.switches.addSteps([BY_SMS], demandedIn);
    await welcome(page).click();
    await finishSignIn(page, bank, customer);
    await typeSms(page, bank);
    await expect(account(page)).toBeVisible();
  });
}

test('the page about the phone keeps its session while the customer approves something for it', async ({
  page,
  bank,
}) => {
  await openOwnPhone(page, bank);
  bank.switches.addSteps([withoutPhone()]);
  await welcome(page).click();
  await finishSignIn(page, bank, customer);
  await phoneText(page).waitFor();
  // The frame is kept in a variable across the approval. Calling `evaluate` on it later works only
  // if the website stayed open underneath, since a detached frame throws.
  const website = page.frame({ url: /swm-dts/ })!;
  const transactionId = bank.switches.askForApproval(customer);
  // The JSON stands between single quotes inside the evaluated source, which works as long as the
  // identifier has no single quote or backslash.
  await website.evaluate(
    `native_interaction_method('signatureOOBV', '${JSON.stringify({ transactionId })}')`,
  );
  await button(page, "Accepter l'opération").click();
  await typeSecretCode(page, bank);
  await button(page, 'Valider le code secret').click();
  await expect(phonePage(page)).toBeVisible();
  // `evaluate` waits for the promise of `fetch`, so the bank has answered before the log is read.
  // The request comes from the website's own frame and shows whether the approval cost that page
  // its session.
  await website.evaluate("fetch('/sec/auth_info.json?niv_authent=100')");
  expect(bank.log.read('/sec/auth_info.json').at(-1)?.session).not.toBeNull();
});

test('a customer who changes their phone number at the sign-in gets in by SMS', async ({ page, bank }) => {
  await openSignIn(page);
  await finishSignIn(page, bank, customers.newDevice);
  await button(page, 'Modifier le numéro de téléphone').click();
  await finishPhonePage(page);
  // Registering the number ends this sign-in, so the customer begins again from the start and
  // types number and secret code a second time.
  await welcome(page).click();
  await finishSignIn(page, bank, customers.newDevice);
  await typeSms(page, bank);
  await expect(currentAccounts(page)).toBeVisible();
});

for (const [name, demandedIn] of [
  ['in a refusal', 'refusal'],
  ['only when the accounts load', 'nextRequest'],
] as const) {
  test(`the accounts open after a further step that the bank demands ${name}`, async ({ page, bank }) => {
    bank.switches.addSteps([BY_SMS], demandedIn);
    await openSignIn(page);
    await finishSignIn(page, bank, customer);
    await typeSms(page, bank);
    await expect(account(page)).toBeVisible();
    // A request that is still under way could bring the demand back. Once the home page is at
    // rest, the missing SMS button and the single check in the log show that one code was enough.
    await homeAtRest(bank);
    await expect(receiveCode(page)).toHaveCount(0);
    expect(bank.log.read('/sec/csa/check.json')).toHaveLength(1);
  });
}

test.describe('several steps', () => {
  for (const demandedIn of ['answer', 'nextRequest'] as const) {
    test(`lead back to the page whose session had ended (${demandedIn})`, async ({ page, bank }) => {
      await ownPhone(page, bank, customer);
      await signInAndEndSession(page, bank, customer);
      // Two inner lists make two steps, both of which are required: first the approval, then the
      // code. Had both procedures been in one list, either would do.
      bank.switches.addSteps([BY_PHONE, BY_SMS], demandedIn);
      await account(page).click();
      await finishSignIn(page, bank, customer);
      await approve(page, bank);
      await typeSms(page, bank);
      await isShown(page);
      await expect(page.getByText("L'accès au service a échoué")).toHaveCount(0);
    });
  }

  test('lead to the home page if the bank never names the customer', async ({ page, bank }) => {
    await ownPhone(page, bank, customer);
    await signIn(page, bank, customer);
    await tab(page, 'Virements').click();
    await homeAtRest(bank);
    bank.switches.endSession();
    bank.switches.addSteps([BY_PHONE, BY_SMS], 'refusal');
    // `\s+` also accepts a line break or a no-break space between the two words.
    await button(page, /^Gestion\s+bénéficiaires$/).click();
    await finishSignIn(page, bank, customer);
    await approve(page, bank);
    await typeSms(page, bank);
    await expect(account(page)).toBeVisible();
    // The customer came from the tab "Virements". A selected "Accueil" therefore shows that the
    // sign-in led to the home page and not back to where it began.
    await expect(tab(page, 'Accueil')).toHaveAttribute('aria-selected', 'true');
  });

  // `steps` and `take` must be in the same order, because the loop below plays the customer's part
  // step by step. The last two rows differ only in how the bank makes its demand.
  for (const [first, steps, take, demandedIn] of [
    ['an approval', [BY_PHONE, BY_SMS], [approve, typeSms], 'answer'],
    ['an SMS code', [BY_SMS, BY_PHONE], [typeSms, approve], 'answer'],
    ['a refused SMS code', [BY_SMS, BY_PHONE], [typeSms, approve], 'refusal'],
  ] as const) {
    test(`that begin with ${first} leave nothing open below the accounts`, async ({ page, bank }) => {
      await openOwnPhone(page, bank);
      // The spread turns the read-only tuple from `as const` into an ordinary array.
      bank.switches.addSteps([...steps], demandedIn);
      await welcome(page).click();
      await finishSignIn(page, bank, customer);
      for (const takeStep of take) {
        await takeStep(page, bank);
      }
      await expect(currentAccounts(page)).toBeVisible();
      await homeAtRest(bank);
      // One step back from the accounts must reach the start, or `welcome` would not be there to
      // press. The accounts then open without a keypad, so the customer is still signed in.
      await page.goBack();
      await welcome(page).click();
      await expect(currentAccounts(page)).toBeVisible();
    });
  }
});

test('lets the next customer in after one whose further step needs another phone', async ({ page, bank }) => {
  bank.switches.addSteps([BY_PHONE], 'nextRequest');
  await openSignIn(page);
  await finishSignIn(page, bank, customers.newDevice);
  await closeMessage(page, 'Le service est momentanément indisponible');

  // An empty list takes the demand back. Otherwise the next customer would face the approval, too.
  bank.switches.addSteps([]);
  await button(page, 'Accéder à mes comptes').click();
  await finishSignIn(page, bank, customer);
  await expect(currentAccounts(page)).toBeVisible();
});

test.describe('a security zone', () => {
  // The label has a typographic apostrophe, unlike "Accepter l'opération" with its straight one.
  // The two characters don't match each other in a name.
  const zoneButton = (page: Page) =>
    page.frameLocator('iframe').getByRole('button', { name: 'C’est bien moi' });

  test('and a code by SMS lead to the accounts', async ({ page, bank }) => {
    bank.switches.stopAfterSignIn();
    await openSignIn(page);
    await finishSignIn(page, bank, customers.newDevice);
    await zoneButton(page).click();
    await typeSms(page, bank);
    await expect(currentAccounts(page)).toBeVisible();
    await expect(receiveCode(page)).toHaveCount(0);
  });

  test('and a code by SMS lead to the page of a link', async ({ page, bank }) => {
    bank.switches.stopAfterSignIn();
    await page.goto('/');
    // The link is followed only when the start is visible, so that the application is running by
    // then.
    await expect(welcome(page)).toBeVisible();
    await follow(page, 'zqaction://autres/rib');
    await finishSignIn(page, bank, customers.newDevice);
    await zoneButton(page).click();
    await typeSms(page, bank);
    await expect(receiveCode(page)).toHaveCount(0);
    // The link's page must open after both interruptions, so its target has to survive the zone as
    // well as the code.
    await expect(tab(page, 'Autres')).toHaveAttribute('aria-selected', 'true');
  });

  const blocage = { isHidden: false, url: '/swm/zone-securite.html' };
  // The first row lets the code's answer carry the zone along, the second puts a refusal in its
  // place. `times: 1` limits that refusal to one check.
  for (const [name, prepare] of [
    ['comes with the answer to the SMS code', (bank: Bank) => bank.switches.stopAfterSignIn()],
    [
      'replaces the answer to the SMS code',
      (bank: Bank) =>
        bank.switches.fail('/sec/csa/check.json', { raison: 'ZONE', action: 'BLOCAGE', blocage, times: 1 }),
    ],
  ] as const) {
    test(`that ${name} leads to the accounts`, async ({ page, bank }) => {
      await openSignIn(page);
      await finishSignIn(page, bank, customers.newDevice);
      await expect(receiveCode(page)).toBeVisible();
      // Runs only when the SMS step is open. Set earlier, the zone would come with the answer to
      // the secret code, and the case would be that of the first test in this group.
      prepare(bank);
      await typeSms(page, bank);
      await zoneButton(page).click();
      await expect(currentAccounts(page)).toBeVisible();
      await homeAtRest(bank);
      // Opening an account shows that the session works beyond the home page.
      await account(page).click();
      await isShown(page);
      // Neither the code nor the number was asked for again.
      expect(bank.log.read('gen_crypto.json')).toHaveLength(1);
      expect(bank.switches.messages()).toHaveLength(1);
    });
  }

  test('can ask for a code by SMS itself', async ({ page, bank }) => {
    bank.switches.stopAfterSignIn();
    await openSignIn(page);
    await finishSignIn(page, bank, customer);
    await expect(zoneButton(page)).toBeVisible();
    // The zone's page hands over the demand itself, including the list of procedures, so
    // `addSteps` isn't needed here.
    const chgtnivauth = { cible: '300', courant: '100', list_proc: BY_SMS };
    await page
      .frame({ url: /zone-securite/ })!
      .evaluate(`native_interaction_method('authentification', '${JSON.stringify({ chgtnivauth })}')`);
    await typeSms(page, bank);
    // The code doesn't replace the confirmation. The zone is still open after it and has to be
    // answered.
    await zoneButton(page).click();
    await expect(currentAccounts(page)).toBeVisible();
  });

  test('whose page closes itself leaves the customer signed in at the start', async ({ page, bank }) => {
    bank.switches.stopAfterSignIn({ isHidden: false, url: '/swm/zone-fermante.html' });
    await openSignIn(page);
    // `customers.camille` needs no code by SMS here, which leaves the zone as the only thing
    // between the secret code and the start. The next test adds the code.
    await finishSignIn(page, bank, customers.camille);
    await zoneButton(page).click();
    await expect(numberField(page)).toHaveCount(0);
    await welcome(page).click();
    await expect(currentAccounts(page)).toBeVisible();
    // The second press on the start button opened the accounts with the session from before: one
    // secret code was sent in the whole test.
    expect(bank.log.read('/sec/vk/authent.json')).toHaveLength(1);
  });

  test('whose page closes itself can come with a code by SMS', async ({ page, bank }) => {
    bank.switches.stopAfterSignIn({ isHidden: false, url: '/swm/zone-fermante.html' });
    await openSignIn(page);
    await finishSignIn(page, bank, customers.newDevice);
    await zoneButton(page).click();
    await typeSms(page, bank);
    await expect(receiveCode(page)).toHaveCount(0);
    await welcome(page).click();
    await expect(currentAccounts(page)).toBeVisible();
  });

  test('whose page closes itself leads to the start, even after a link', async ({ page, bank }) => {
    bank.switches.stopAfterSignIn({ isHidden: false, url: '/swm/zone-fermante.html' });
    await page.goto('/');
    await expect(welcome(page)).toBeVisible();
    await follow(page, 'zqaction://autres/rib');
    await finishSignIn(page, bank, customers.camille);
    await zoneButton(page).click();
    // The start button must be there although a link began the sign-in. Once the page has closed
    // itself, the link's target is no longer pursued.
    await welcome(page).click();
    await expect(currentAccounts(page)).toBeVisible();
  });

  test('leads to the start if the customer then changes their phone number and goes back', async ({
    page,
    bank,
  }) => {
    bank.switches.stopAfterSignIn();
    await openSignIn(page);
    await finishSignIn(page, bank, customers.newDevice);
    await zoneButton(page).click();
    await button(page, 'Modifier le numéro de téléphone').click();
    await expect(phonePage(page)).toBeVisible();
    await back(page).click();
    await welcome(page).click();
    // Confirming the zone isn't enough by itself. The customer left before the code by SMS, so the
    // next press asks for the number again.
    await expect(numberField(page)).toBeVisible();
  });

  test('signs nobody in if the customer leaves it after an SMS code', async ({ page, bank }) => {
    await openSignIn(page);
    await finishSignIn(page, bank, customers.newDevice);
    // Makes sure that the answer to the secret code is already in, so that the zone set below
    // comes with the answer to the SMS code.
    await expect(receiveCode(page)).toBeVisible();
    bank.switches.stopAfterSignIn();
    await typeSms(page, bank);
    await expect(zoneButton(page)).toBeVisible();
    await page.goBack();
    await welcome(page).click();
    await expect(numberField(page)).toBeVisible();
  });

  test('signs nobody in if the customer only closes its page', async ({ page, bank }) => {
    bank.switches.stopAfterSignIn({ isHidden: false, url: '/swm/zone-fermante.html' });
    await openSignIn(page);
    await finishSignIn(page, bank, customers.camille);
    // Uses the same page as the tests above, but closes it without confirming. Closing alone must
    // not count as a completed sign-in.
    await page.frameLocator('iframe').getByRole('button', { name: 'Fermer' }).click();
    await welcome(page).click();
    await expect(numberField(page)).toBeVisible();
  });
});

test.describe('a session that ends during a further step', () => {
  const UNAVAILABLE = 'Service momentanément indisponible. Merci de réessayer ultérieurement.';

  // Checks three things in order: the message appears, no second dialog follows it, and the start
  // asks for the number again. The last one shows that the interrupted sign-in left nobody signed
  // in.
  const isSentBack = async (page: Page) => {
    await closeMessage(page, UNAVAILABLE);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await welcome(page).click();
    await expect(numberField(page)).toBeVisible();
  };

  test('ends the sign-in when the customer requests a code', async ({ page, bank }) => {
    await openSignIn(page);
    await finishSignIn(page, bank, customers.newDevice);
    await expect(receiveCode(page)).toBeVisible();
    // Ends the session only when the step is visible, so that the request for the code is what
    // meets the ended session.
    bank.switches.endSession();
    await receiveCode(page).click();
    await isSentBack(page);
  });

  test('ends the sign-in when the bank checks the code', async ({ page, bank }) => {
    await openSignIn(page);
    await finishSignIn(page, bank, customers.newDevice);
    // Doesn't use `typeSms`, because the session has to end between sending the code and checking
    // it.
    await receiveCode(page).click();
    await expect(codeField(page)).toBeVisible();
    bank.switches.endSession();
    await codeField(page).fill(await smsCode(bank));
    await validateCode(page).click();
    await isSentBack(page);
  });

  test('ends the sign-in when the customer starts the approval', async ({ page, bank }) => {
    await openOwnPhone(page, bank);
    bank.switches.addSteps([BY_PHONE]);
    await welcome(page).click();
    await finishSignIn(page, bank, customer);
    await openApproval(page);
    // The number has been accepted by now, so the failure falls on the request for the approval
    // and not on the step before.
    bank.switches.endSession();
    await askPhone(page).click();
    await isSentBack(page);
  });
});

test('the keypad opens if the device’s token does not reach the level', async ({ page, bank }) => {
  await signIn(page, bank, customer);
  await signOut(page);
  bank.switches.offer(BY_TOKEN_OR_CODE);
  // Tokens reach 200 at most, while the sign-in aims at 300, so the preferred procedure can't
  // succeed and the keypad has to take over.
  bank.switches.limitDeviceTokens(200);
  // Drops the requests of the first sign-in, so that the count below covers the second one alone.
  bank.log.clear();
  await welcome(page).click();
  await finishSignIn(page, bank, customer);
  await expect(currentAccounts(page)).toBeVisible();
  const inVain = bank.log
    .read('/sec/jeton/authent.json')
    .filter(({ parameters }) => parameters.cible === '300');
  // Pins the number of attempts at level 300: both a fourth request and an earlier surrender would
  // fail the test.
  expect(inVain).toHaveLength(3);
});

for (const demandedIn of ['answer', 'refusal', 'nextRequest'] as const) {
  test(`a device token and a code by SMS open the accounts, also after the session has ended (${demandedIn})`, async ({
    page,
    bank,
  }) => {
    await signIn(page, bank, customer);
    await signOut(page);
    bank.switches.offer(BY_TOKEN_OR_CODE);
    bank.switches.addSteps([BY_SMS], demandedIn);
    bank.log.clear();
    // No `finishSignIn` follows, because the device's token takes the place of number and secret
    // code. The customer sees just the SMS step.
    await welcome(page).click();
    await typeSms(page, bank);
    await expect(account(page)).toBeVisible();
    await homeAtRest(bank);
    // The home page is at rest by now, so the press on the account is what meets the ended
    // session. The steps set above still apply, hence the second code.
    bank.switches.endSession();
    await account(page).click();
    await typeSms(page, bank);
    await isShown(page);
    // The log was cleared before the first press, so an empty list covers both sign-ins: neither
    // asked for the keys of a keypad.
    expect(bank.log.read('gen_crypto.json')).toEqual([]);
  });
}

test('a customer whom the bank does not name finds nothing of the former one', async ({ page, bank }) => {
  await signIn(page, bank);
  bank.switches.endSession();
  // Without this field the answer to the secret code doesn't tell the application who has signed
  // in. It must not assume that the customer is still the former one.
  bank.switches.leaveOut('/sec/vk/authent.json', 'donnees.id_stat');
  await page.getByRole('button', { name: /^Compte joint/ }).click();
  await finishSignIn(page, bank, customer);
  await expect(account(page)).toContainText('8230');
  // The joint account belongs to the former customer and was on the screen when the sign-in began.
  // It must be gone together with that customer.
  await expect(page.getByRole('button', { name: /^Compte joint/ })).toHaveCount(0);

  await homeAtRest(bank);
  await signOut(page);
  await welcome(page).click();
  await finishSignIn(page, bank, customers.camille);
  await expect(page.getByRole('button', { name: /^Compte joint/ })).toBeVisible();
});

test.describe('the next customer can sign in', () => {
  // Takes back the demands first, then signs in as somebody else. The joint account identifies
  // that customer, since `customer` has none. If the former sign-in were still alive,
  // `finishSignIn` would find no keypad.
  const asksWhoSignsIn = async (page: Page, bank: Bank) => {
    bank.switches.addSteps([]);
    await welcome(page).click();
    await finishSignIn(page, bank, customers.camille);
    await expect(page.getByRole('button', { name: /^Compte joint/ })).toBeVisible();
  };

  for (const demandedIn of ['answer', 'nextRequest'] as const) {
    test(`after the former one has left an approval (${demandedIn})`, async ({ page, bank }) => {
      await openOwnPhone(page, bank);
      bank.switches.addSteps([BY_PHONE], demandedIn);
      await welcome(page).click();
      await finishSignIn(page, bank, customer);
      await openApproval(page);
      await back(page).click();
      await asksWhoSignsIn(page, bank);
    });

    test(`after the former one has left the page about their phone (${demandedIn})`, async ({
      page,
      bank,
    }) => {
      bank.switches.addSteps([withoutPhone()], demandedIn);
      await openSignIn(page);
      await finishSignIn(page, bank, customer);
      await expect(phonePage(page)).toBeVisible();
      await back(page).click();
      // In this case one more screen lies between the page about the phone and the start. With
      // `nextRequest` a single step back is enough.
      if (demandedIn === 'answer') {
        await back(page).click();
      }
      await asksWhoSignsIn(page, bank);
    });
  }

  for (const link of ['donner-mon-avis', 'accueil/contact']) {
    test(`after the former one has left a further step by a link to ${link}`, async ({ page, bank }) => {
      await openSignIn(page);
      await finishSignIn(page, bank, customers.newDevice);
      await expect(receiveCode(page)).toBeVisible();
      await follow(page, `zqaction://${link}`);
      await expect(receiveCode(page)).toHaveCount(0);
      // Gives an abandoned step half a second to come back before the next link is followed.
      await page.waitForTimeout(500);
      // Leads straight to a sign-in, without a press on the start button. The keypad shows that
      // nobody counts as signed in.
      await follow(page, 'zqaction://accueil');
      await finishSignIn(page, bank, customers.camille);
      await expect(page.getByRole('button', { name: /^Compte joint/ })).toBeVisible();
    });
  }

  test('after the former one has left a further step on a page that needs no sign-in', async ({
    page,
    bank,
  }) => {
    await page.goto('/');
    await expect(welcome(page)).toBeVisible();
    await follow(page, 'zqaction://accueil/contact');
    // Going back from the contact page opens the sign-in directly. The further step then lies
    // above another history than after `openSignIn`.
    await back(page).click();
    await finishSignIn(page, bank, customers.newDevice);
    await expect(receiveCode(page)).toBeVisible();
    await page.goBack();
    await expect(receiveCode(page)).toHaveCount(0);
    await follow(page, 'zqaction://accueil');
    await finishSignIn(page, bank, customers.camille);
    await expect(page.getByRole('button', { name: /^Compte joint/ })).toBeVisible();
  });

  test('after the former one has left a further step to change their phone number', async ({
    page,
    bank,
  }) => {
    await openSignIn(page);
    await finishSignIn(page, bank, customers.newDevice);
    await button(page, 'Modifier le numéro de téléphone').click();
    await expect(phonePage(page)).toBeVisible();
    // One step back must leave the whole sign-in and not return to the SMS step, because
    // `asksWhoSignsIn` starts with the button of the start page.
    await back(page).click();
    await asksWhoSignsIn(page, bank);
  });
});

test('a phone that is deactivated while it approves a sign-in can be activated again', async ({
  page,
  bank,
}) => {
  await openOwnPhone(page, bank);
  bank.switches.offer(BY_PHONE);
  await welcome(page).click();
  await openApproval(page);
  await askPhone(page).click();
  await button(page, "Accepter l'opération").click();
  // Three wrong codes in a row deactivate the phone. Each one, the third included, ends in a
  // message that has to be closed before the test can go on.
  for (const code of ['000000', '000000', '000000']) {
    await typeSecretCode(page, bank, code);
    await button(page, 'Valider le code secret').click();
    await button(page, 'Fermer').click();
  }
  // A deactivated phone can't approve anything, so activating it again needs a sign-in by another
  // procedure. That is why the number field is expected at the end.
  bank.switches.offer(BY_CODE);
  await button(page, 'Réactiver').click();
  await button(page, 'Activer').click();
  await expect(numberField(page)).toBeVisible();
});
