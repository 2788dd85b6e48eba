/*
 * Checks that nothing of a customer's visit reaches the device or the next customer once they have
 * left, by sign-out or by staying away for eleven minutes. The usual path is to start a request,
 * have the bank hold its answer, leave or change the customer, and only then release it. The tests
 * then look for what must not happen: a message, a demand to sign in, a repeated request or a
 * session that opens again. The last group wraps the bank's fetch so that late answers also carry
 * the session cookie.
 */
import type { Page } from '@playwright/test';
import { SESSION_COOKIE } from '../sandbox/authentication/Sessions';
import {
  button,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  holdAnswer,
  homeAtRest,
  numberField,
  signIn,
  signInAndEndSession,
  test,
  turn,
  type Bank,
} from './bank';
import { back, choose, follow, heading, signOut, tab, welcome } from './screens';
import { fillPayment, press, signInWithContacts } from './wero';

const ACCOUNTS = 'liste-prestations-authsec.json';
const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';
const account = (page: Page) => page.getByRole('button', { name: /Compte (courant|joint)/ }).first();

/**
 * Opens an account and returns to the list while the bank holds back the operations. Returns a function that
 * releases them.
 */
const leaveRequestBehind = async (page: Page, bank: Bank) => {
  // The hold has to be in place before the press. The log then shows that the request has reached
  // the bank, so going back leaves a request that is really under way.
  const release = bank.switches.hold('');
  await account(page).click();
  await expect.poll(() => bank.log.read(BOOKED).length).toBe(1);
  await back(page).click();
  await expect(account(page)).toBeVisible();
  return release;
};

/** Late answers to a request whose customer has left. */
const lateAnswers = {
  'a demand to sign in': (bank: Bank) => bank.switches.endSession(),
  'a failure': (bank: Bank) => bank.switches.fail(BOOKED, { status: 503, times: 1 }),
};

/**
 * Both end on a state where the customer has to sign in again. The second one moves the page's
 * clock, so a test must call page.clock.install before it.
 */
const departures = {
  'a sign-out': signOut,
  'eleven minutes away': async (page: Page) => {
    await turn(page, 'hidden');
    await page.clock.fastForward('11:00');
    await turn(page, 'visible');
    await expect(welcome(page)).toBeVisible();
  },
};

// Two departures and two late answers make four tests.
for (const [departure, leave] of Object.entries(departures)) {
  for (const [answer, prepare] of Object.entries(lateAnswers)) {
    test(`after ${departure}, ${answer} that arrives late shows no message and no sign-in`, async ({
      page,
      bank,
    }) => {
      // The clock is installed before the page starts its timers, so that moving it forward by
      // eleven minutes also affects them.
      await page.clock.install();
      await signIn(page, bank, customers.single);
      // The answer is prepared after the sign-in, which would itself be disturbed, and before the
      // request. The failure applies once only, so the second sign-in further down isn't hit by
      // it.
      prepare(bank);
      const release = await leaveRequestBehind(page, bank);
      await leave(page);
      release();
      // Something that must not appear can't be awaited, so the test gives the late answer a fixed
      // time to do harm before it looks.
      await page.waitForTimeout(1000);
      await expect(page.getByRole('dialog')).toHaveCount(0);
      await expect(welcome(page)).toBeVisible();

      await welcome(page).click();
      await finishSignIn(page, bank, customers.single);
      await expect(currentAccounts(page)).toBeVisible();
      await page.waitForTimeout(500);
      // Still one request: the abandoned one isn't sent again in the name of the customer who
      // signs in next.
      expect(bank.log.read(BOOKED)).toHaveLength(1);
    });
  }
}

for (const [answer, prepare] of Object.entries(lateAnswers)) {
  test(`after another customer has signed in, ${answer} that arrives late shows them nothing`, async ({
    page,
    bank,
  }) => {
    await signInAndEndSession(page, bank, customers.single);
    prepare(bank);
    const release = await holdAnswer(bank, BOOKED, () => account(page).click());
    // The request for refunds, sent beside this one, finds that the session has ended.
    await expect(numberField(page)).toBeVisible();
    await finishSignIn(page, bank, customers.camille);
    await expect(page.getByRole('button', { name: /Compte joint/ })).toBeVisible();

    // The answer belongs to the first customer and arrives while the second one is looking at
    // their accounts. It may neither show a message nor ask them to sign in.
    release();
    await page.waitForTimeout(1000);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(numberField(page)).toHaveCount(0);
    await expect(currentAccounts(page)).toBeVisible();
    expect(bank.log.read(BOOKED)).toHaveLength(1);
  });
}

test('shows the home page to a customer who signs in over the page of another one, and not that page', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.single);
  await follow(page, 'zqaction://vigilo');
  await button(page, 'Activer').click();
  await expect(page.getByRole('group', { name: 'Page 1 sur 5' })).toBeVisible();
  await button(page, 'Activer').click();
  await button(page, 'Valider').click();
  const phoneNumber = page.getByText('06 ** ** ** 02');
  await expect(phoneNumber).toBeVisible();
  // The session ends while the page shows the first customer's phone number. The next press then
  // leads to a sign-in on top of that page, which another customer completes.
  bank.switches.endSession();
  await button(page, "Recevoir le code d'activation").click();
  await finishSignIn(page, bank, customers.camille);
  await expect(page.getByRole('button', { name: /Compte joint/ })).toBeVisible();
  await expect(phoneNumber).toHaveCount(0);
});

test('opens the accounts after eleven minutes away only with a new sign-in', async ({ page, bank }) => {
  await page.clock.install();
  await signIn(page, bank, customers.single);
  // Clearing the log drops the requests of the first sign-in, so the empty list at the end covers
  // only the time since the return.
  bank.log.clear();
  await departures['eleven minutes away'](page);
  await welcome(page).click();
  await expect(numberField(page)).toBeVisible();
  expect(bank.log.read(ACCOUNTS)).toEqual([]);
});

test.describe('on a tablet', () => {
  test.use({
    userAgent:
      'Mozilla/5.0 (iPad; CPU OS 18_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/18.0 Mobile/15E148 Safari/604.1',
    viewport: { width: 820, height: 1180 },
  });

  test('asks for no sign-in if the customer returns to an approval after the session has ended', async ({
    page,
    bank,
  }) => {
    await page.clock.install();
    bank.switches.enrolPhone(customers.camille);
    await signInWithContacts(page, bank, { hasPhone: false });
    await fillPayment(page);
    await press(page, 'Continuer');
    await expect(button(page, "Annuler l'opération")).toBeVisible();
    // The session ends while the approval is still open, so the return to the page must lead to
    // the welcome screen and not to a form over the approval.
    bank.switches.endSession();
    await departures['eleven minutes away'](page);
    await page.waitForTimeout(500);
    await expect(welcome(page)).toBeVisible();
  });
});

test('keeps no answer of the bank on the device after a sign-out', async ({ page, bank }) => {
  await signIn(page, bank, customers.single);
  await departures['a sign-out'](page);
  const kept = await page.evaluate(async () => {
    const answers = performance.getEntriesByType('resource').filter(({ name }) => name.includes('.json'));
    const found = answers.map(async ({ name }) => {
      // With only-if-cached, the browser answers from its cache and never asks the server; this
      // mode is allowed only together with same-origin. An address that isn't in the cache fails
      // or gives an answer that isn't ok, and both count as not kept.
      const answer = await fetch(name, { cache: 'only-if-cached', mode: 'same-origin' }).catch(
        () => undefined,
      );
      return answer?.ok ? [new URL(name).pathname] : [];
    });
    // The first entry guards against an empty proof: more than five JSON files must have been
    // requested. Paths that are still cached follow it, so a failure names them.
    return [answers.length > 5, ...(await Promise.all(found)).flat()];
  });
  expect(kept).toEqual([true]);
});

test.describe('at a bank that renews the session with each answer', () => {
  // The helper is defined further down as a constant, which works because this hook runs only
  // after the whole module has been loaded.
  test.beforeEach(({ bank }) => renewWithEachAnswer(bank));

  /** Signs in, and has a document on its way at the sign-out. Returns a function that lets it arrive. */
  const signOutDuringDownload = async (page: Page, bank: Bank) => {
    await signIn(page, bank);
    await follow(page, 'zqaction://autres/rib');
    await choose(page, /^Compte courant/);
    // The document is asked for with the session still open, but its answer waits until the caller
    // lets it arrive, after the sign-out.
    const release = await holdAnswer(bank, 'rib-authsec.pdf', () =>
      button(page, 'Télécharger votre RIB').click(),
    );
    await follow(page, 'zqaction://accueil');
    await signOut(page);
    return async () => {
      release();
      await page.waitForTimeout(500);
    };
  };

  test('a document that arrives after a sign-out opens the accounts to nobody', async ({ page, bank }) => {
    const arrive = await signOutDuringDownload(page, bank);
    await arrive();
    await welcome(page).click();
    await expect(numberField(page)).toBeVisible();
  });

  test('a late document of the former customer leaves the next one their own session', async ({
    page,
    bank,
  }) => {
    const arrive = await signOutDuringDownload(page, bank);
    await welcome(page).click();
    await finishSignIn(page, bank, customers.single);
    await expect(currentAccounts(page)).toBeVisible();
    // The new customer's own answers must be in first. Otherwise one of them could set the right
    // cookie again after the late document and hide the problem.
    await homeAtRest(bank);
    await page.waitForTimeout(500);
    await arrive();
    await tab(page, 'Cartes').click();
    // The two headings tell the sessions apart: the page must open with this one and without the
    // other.
    await expect(heading(page, 'Gérer mes plafonds')).toBeVisible();
    await expect(heading(page, 'Vos cartes')).toHaveCount(0);
  });

  test('a page that asks the bank during the sign-out opens the accounts to nobody', async ({
    page,
    bank,
  }) => {
    await signIn(page, bank);
    await tab(page, 'Autres').click();
    await button(page, 'Paramétrer mes comptes').click();
    const website = page.frameLocator('iframe');
    // This runs inside the frame, so the name of the cookie is passed as an argument. The pair of
    // name and value is read while the session is open and written back when the frame goes away,
    // as a last late answer would do.
    await website.getByRole('heading', { name: 'Paramétrer mes comptes' }).evaluate((_, name) => {
      const [session] = new RegExp(`${name}=[^;]+`).exec(document.cookie)!;
      // An answer can arrive until the page has closed.
      window.addEventListener('pagehide', () => void (document.cookie = `${session}; path=/`));
    }, SESSION_COOKIE);
    await tab(page, 'Accueil').click();
    await signOut(page);
    await welcome(page).click();
    await expect(numberField(page)).toBeVisible();
  });
});

/** Has the bank send the cookie of the session with each answer, even if the session is long over. */
const renewWithEachAnswer = (bank: Bank) => {
  // The former function is kept, because the replacement still needs it for the real answer.
  const { fetch } = bank;
  bank.fetch = async (request, options) => {
    // Address and options are joined into one request, so the cookie can be read from its headers
    // whichever way the caller passed them. Without a session cookie, session is undefined and the
    // answer stays as it was.
    const asked = new Request(request, options);
    const [session] = new RegExp(`${SESSION_COOKIE}=[^;]+`).exec(asked.headers.get('Cookie') ?? '') ?? [];
    const { status, headers, body } = await fetch(asked);
    // The headers of a received answer may be read-only, so a new one is built from its parts
    // before a cookie is added.
    const answer = new Response(body, { status, headers });
    // An answer that sets the session cookie itself, to start or to end a session, keeps its own
    // value. The others repeat the one that came with the request.
    if (session && !headers.getSetCookie().some((cookie) => cookie.startsWith(SESSION_COOKIE))) {
      answer.headers.append('Set-Cookie', `${session}; Path=/; SameSite=Lax`);
    }
    return answer;
  };
};
