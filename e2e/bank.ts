import { expect, test as base, type Locator, type Page } from '@playwright/test';
import { serveBank } from '../sandbox/serveBank';
import { browserWith, settledDevice } from './device';

type ServedBank = Awaited<ReturnType<typeof serveBank>>;
export type Bank = ServedBank['bank'];

/**
 * Test with a bank of its own, so that a journey can break what another one needs. Its device has been used
 * before. For a new device, call `test.use({ storageState: { cookies: [], origins: [] } })`.
 */
export const test = base.extend<{ now: Date | undefined; server: ServedBank; bank: Bank }>({
  /** Moment at which the journey begins, for the bank and for the browser. `passMidnight` goes on from there. */
  now: [undefined, { option: true }],
  page: async ({ page, now }, lend) => {
    if (now) {
      await page.clock.install({ time: now });
    }
    const client = await page.context().newCDPSession(page);
    await client.send('Emulation.setSafeAreaInsetsOverride', { insets: BARS });
    await page.addInitScript(coverBars, BARS);
    // A modal that closes still covers the page for a moment. Playwright would scroll to get around it, and
    // then press beside the button. With this handler it waits until the modal is gone.
    await page.addLocatorHandler(page.getByTestId('moving-modal').first(), async () => {});
    await lend(page);
  },
  server: async ({ now }, lend) => {
    const refused = new Set<string>();
    const server = await serveBank({ web: 'dist/web', now, report: (sentence) => refused.add(sentence) });
    await lend(server);
    await server.close();
    // The application may have handled the refusals, but the real bank would refuse these requests, too.
    if (refused.size > 0) {
      throw new Error([...refused].join('\n'));
    }
  },
  bank: async ({ server }, lend) => lend(server.bank),
  baseURL: async ({ server }, lend) => lend(server.url),
  storageState: async ({ server }, lend) => lend(browserWith(settledDevice(), server.url)),
});

/** Bars of an iPhone with a notch. A control below one of them can't be pressed on a phone. */
const BARS = { top: 47, topMax: 47, bottom: 34, bottomMax: 34 };

/** Covers the bars as a phone does: nothing below them can be pressed. */
const coverBars = ({ top, bottom }: typeof BARS) => {
  if (window.top === window) {
    document.addEventListener('DOMContentLoaded', () => {
      for (const [id, place] of [
        ['status-bar', `inset: 0 0 auto; height: ${top}px`],
        ['lower-bar', `inset: auto 0 0; height: ${bottom}px`],
      ]) {
        const bar = document.createElement('div');
        bar.id = id;
        bar.setAttribute('aria-hidden', 'true');
        bar.style.cssText = `position: fixed; ${place}; z-index: 2147483647`;
        document.documentElement.append(bar);
      }
    });
  }
};

/** Takes the status bar away, because a browser can't hide it for a page that wants the full screen. */
export const hideStatusBar = (page: Page) => page.locator('#status-bar').evaluate((bar) => bar.remove());

/** True if a control is under the status bar, for example because it has left with the header. */
export const isUnderStatusBar = async (control: Locator) => {
  const { y, height } = (await control.boundingBox())!;
  return y + height / 2 < BARS.top;
};

export { expect };

export const customers = {
  /** Has every family of products, and an account with 10,000 operations. */
  camille: '10000001',
  /** Has a single current account. */
  single: '10000002',
  /** Belongs to the private bank. The operations have categories from the bank's former table. */
  private: '10000003',
  /** Needs a code by SMS after the secret code. */
  newDevice: '10000006',
  /** The list of accounts fails at the first try. */
  unlucky: '10000004',
  /** Has a savings book, but no current account. */
  savingsOnly: '10000005',
  /** Has savings and credits that no other customer has. */
  saver: '10000007',
};
export const SECRET_CODE = '123456';

/**
 * Ways in which the answer to an operation gets lost. If the whole connection breaks, the browser sends the
 * request again by itself, and the bank refuses what it has already done.
 */
export const losses = [
  ['gets lost', { times: 1 }],
  ['gets lost with its line', { isLineBroken: true }],
] as const;

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

export const numberField = (page: Page) => page.getByRole('textbox', { name: 'Saisissez votre identifiant' });

export const currentAccounts = (page: Page) => page.getByRole('heading', { name: 'Mes comptes courants' });

export const openSignIn = async (page: Page) => {
  await page.goto('/');
  await button(page, 'Accéder à mes comptes').click();
  await expect(numberField(page)).toBeVisible();
};

export const enterNumber = async (page: Page, number: string) => {
  await numberField(page).fill(number);
  await button(page, 'Valider le code client').click();
  await expect(page.getByText('Saisissez votre code secret')).toBeVisible();
};

/**
 * Types a code on the keypad on screen. Its digits are scrambled, so they are looked up by the picture that
 * the customer sees.
 */
export const typeSecretCode = async (page: Page, bank: Bank, code = SECRET_CODE) => {
  const keys = page.getByRole('group', { name: 'Clavier du code secret' }).getByRole('button');
  await expect(keys).toHaveCount(10);
  // The picture's address names the keypad, even if the picture hasn't been loaded yet.
  const picture = page.locator('img[src*="/sec/vk/gen_ui"]').filter({ visible: true });
  const readDigits = async () => {
    const { searchParams } = new URL((await picture.getAttribute('src'))!, page.url());
    return bank.switches.keypad(searchParams.get('cryptogramme')!);
  };
  // The keypad of a sign-in that has just succeeded may still be closing.
  await expect.poll(readDigits).not.toBeNull();
  const digits = (await readDigits())!;
  for (const digit of code) {
    await keys.nth(digits.indexOf(Number(digit))).click();
  }
};

/** Types a secret code, and confirms it. This finishes a sign-in, and signs an order. */
export const enterSecretCode = async (page: Page, bank: Bank, code?: string) => {
  await typeSecretCode(page, bank, code);
  await button(page, 'Valider le code secret').click();
};

/** Signs in, starting at the field for the customer number. */
export const finishSignIn = async (page: Page, bank: Bank, number: string) => {
  await enterNumber(page, number);
  await enterSecretCode(page, bank);
};

/**
 * Holds back the answer of a service that the customer's action calls, and waits until the bank has the
 * request. Returns a function that releases the answer.
 */
export const holdAnswer = async (bank: Bank, service: string, act: () => Promise<unknown>) => {
  const release = bank.switches.hold(service);
  await act();
  await expect.poll(() => bank.log.read(service).length).toBe(1);
  return release;
};

/**
 * Signs in, starting at the field for the customer number, and holds back the bank's answer to the code.
 * Returns a function that releases it.
 */
export const holdSignIn = (page: Page, bank: Bank, number: string) =>
  holdAnswer(bank, '/sec/vk/authent.json', () => finishSignIn(page, bank, number));

/**
 * Presses the browser's back arrow. Use this right after steps have closed. `page.goBack` would start from
 * the old page if the browser hasn't caught up yet.
 */
export const pressBrowserBack = (page: Page) => page.evaluate(() => history.back());

/** Leaves a sign-in that the bank has asked for, and expects no message about it. */
export const giveUpSignIn = async (page: Page) => {
  await expect(numberField(page)).toBeVisible();
  await page.goBack();
  await expect(numberField(page)).toBeHidden();
  // A message or another sign-in would appear a moment later.
  await page.waitForTimeout(500);
  await expect(numberField(page)).toBeHidden();
  await expect(page.getByRole('dialog')).toHaveCount(0);
};

export const signIn = async (page: Page, bank: Bank, number = customers.camille) => {
  await openSignIn(page);
  await finishSignIn(page, bank, number);
  await expect(currentAccounts(page)).toBeVisible();
  // Waits for the home page's own requests. If the journey then ends the session, the next press meets the
  // ended session, and no request of the home page does.
  await homeAtRest(bank);
};

/** Signs in. Then the bank ends the session, so the customer's next request needs another sign-in. */
export const signInAndEndSession = async (page: Page, bank: Bank, number?: string) => {
  await signIn(page, bank, number);
  bank.switches.endSession();
};

/**
 * Waits until the home page sends no more requests by itself. The last one is for the cashback, which waits
 * for the accounts.
 */
export const homeAtRest = (bank: Bank) =>
  expect.poll(() => bank.log.read('get-token-cashback-authsec.json').length, LOOK_OFTEN).toBeGreaterThan(0);

/** Short intervals, because the bank's log can be read at once and most journeys wait for it. */
const LOOK_OFTEN = { intervals: [50] };

/** Waits until the bank has sent this many SMS, and returns the code in the newest one. */
export const smsCode = async (bank: Bank, count = 1) => {
  await expect.poll(() => bank.switches.messages().length, LOOK_OFTEN).toBe(count);
  return bank.switches.messages().at(-1)!.code;
};

/** Signs in the customer who needs a code by SMS each time. */
export const signInBySms = async (page: Page, bank: Bank) => {
  await openSignIn(page);
  await finishSignIn(page, bank, customers.newDevice);
  await button(page, 'Recevoir le code de sécurité par téléphone').click();
  await page.getByRole('textbox', { name: 'Code de sécurité à 6 caractères' }).fill(await smsCode(bank));
  await button(page, 'Valider le code de sécurité').click();
  await expect(currentAccounts(page)).toBeVisible();
};

/** Makes this device the phone on which the customer approves operations. */
export const ownPhone = (page: Page, bank: Bank, number: string) =>
  page.addInitScript((seaId) => {
    if (window.origin !== 'null') {
      globalThis.__platform = { oobProfiles: [{ seaId, status: 'ACTIVATED' }] };
      localStorage.setItem('@UserStore-storage/seaId', JSON.stringify(seaId));
    }
  }, bank.switches.enrolPhone(number));

/** Activates this phone for approvals, from the first page that explains it to the way back. */
export const activatePhone = async (page: Page, bank: Bank) => {
  const activate = button(page, 'Activer').filter({ visible: true });
  await activate.click();
  await expect(page.getByRole('group', { name: 'Page 1 sur 5' })).toBeVisible();
  await activate.click();
  await button(page, 'Valider').click();
  await button(page, "Recevoir le code d'activation").click();
  const code = await smsCode(bank);
  await page.getByRole('textbox', { name: "Code d'activation" }).fill(code.toLowerCase());
  await button(page, "Valider le code d'activation").click();
  await expect(page.getByText('Votre Vigilo a bien été activé.')).toBeVisible();
  await button(page, 'Continuer').click();
};

/**
 * Signs in on the phone of a customer who has an operation to approve. The home page before the sign-in shows
 * a message about it first.
 */
export const signInPastOperation = async (page: Page, bank: Bank, number: string) => {
  await page.goto('/');
  await button(page, "Fermer l'infobulle").click();
  await button(page, 'Accéder à mes comptes').click();
  await finishSignIn(page, bank, number);
  await expect(currentAccounts(page)).toBeVisible();
};

/** Moves the bank and the browser past midnight in Paris. The journey must have set `now`. */
export const passMidnight = async (page: Page, bank: Bank) => {
  bank.switches.startNextDay();
  await page.clock.setSystemTime(new Date(`${bank.world.today}T00:01:00+01:00`));
};

/** Puts the application in the background, or brings it back. */
export const turn = (page: Page, visibilityState: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibilityState);

/** Presses a button in a message. Another message that has just been closed may still be on screen. */
export const closeMessage = async (page: Page, text: string, name = 'Fermer') => {
  const message = page.getByRole('dialog').filter({ hasText: text });
  const answer = message.getByRole('button', { name, exact: true });
  await expect(answer).toHaveCount(1);
  await answer.click();
};
