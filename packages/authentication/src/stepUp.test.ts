/*
 * Checks how requests, sign-ins, security zones and level checks work together against a simulated
 * bank. The interceptors and the sign-in procedure are registered once, and each test then gets
 * its own connection and empty arrays. A demand for a sign-in puts a function into `screens`, and
 * a test ends that sign-in by calling it, mostly with the result of `signIn()`. Zones work alike
 * through `blocked` and `zoneSecuStore`. Refusals arrive asynchronously, so tests wait with
 * `untilAsked` or `untilBlocked` before they go on, and then compare the outcomes with what
 * `bank.log` has counted.
 */
import {
  ConsumedError,
  ENV,
  Either,
  RemoteData,
  RequestFlag,
  RequestService,
  RequestServiceBase,
  TechnicalError,
  serviceBuilder,
  type ServerAnswer,
} from '@zq/core';
import {
  AuthInfoStore,
  AuthSasDataResponseInterceptor,
  AuthenticationInterceptor,
  AuthenticationNavigationStore,
  AuthenticationQueueManager,
  AuthenticationTaskCancelResult,
  AuthenticationTaskManager,
  ZoneSecuInterceptor,
  ZoneSecuStore,
  buildAuthAndNavigationServiceConfigurer,
  buildGetAuthInfoService,
  buildLogout,
  buildSignInService,
  isZoneNotPassed,
  type AuthenticationResult,
  type BlockedRequest,
} from '.';
import { connectToBank } from '../../../sandbox/testing';

const ACCOUNTS = '/icd/cbo/data/get-comptes-externes-authsec.json';
const CARDS = '/icd/gkb/data/hub/getListeCartes-authsec.json';
/**
 * One test puts `/acces` in front of this path to hold back one check while another, without the
 * prefix, goes through.
 */
const LEVEL_CHECK = '/sec/auth_info.json';
const SIGN_IN = '/sec/vk/authent.json';

type Connection = ReturnType<typeof connectToBank>;
let bank: Connection;
/** Functions that end the open sign-in screens. */
let screens: ((result: AuthenticationResult) => void)[];
/**
 * What `handleSasData` was given, recorded before it throws.
 */
let storedAnswers: ServerAnswer[];
let blocked: BlockedRequest[];
/**
 * Created while the file loads, not in `beforeAll`, because an `it.each` table below already reads
 * its methods when the tests are collected. The tests share it.
 */
const zoneSecuStore = new ZoneSecuStore();

// Runs once for the file. The callbacks read `storedAnswers`, `blocked` and `screens` when they
// are called, so they find the new arrays that `beforeEach` assigns.
beforeAll(() => {
  const handleSasData = async (answer: ServerAnswer) => {
    storedAnswers.push(answer);
    throw new Error('The disk is full');
  };
  RequestService.registerResponseInterceptor(AuthSasDataResponseInterceptor({ handleSasData }));
  RequestService.registerResponseInterceptor(
    new ZoneSecuInterceptor((request) => {
      blocked.push(request);
      // The timer lets this callback return before the zone ends. Under fake timers the zone
      // therefore ends only when a test advances the clock.
      if (request.isHidden) {
        // The page of a hidden zone ends it by itself.
        setTimeout(zoneSecuStore.hidden.pass);
      }
    }, zoneSecuStore),
  );
  RequestService.registerResponseInterceptor(new AuthenticationInterceptor());
  AuthenticationTaskManager.registerAuthenticationTask('authniv2', {
    type_proc: 'authniv2',
    isAvailable: async () => true,
    // The promise stays pending until a test calls the stored function, so the length of `screens`
    // also tells how many sign-ins were opened in a test.
    start: () =>
      new Promise((end) => {
        screens.push(end);
      }),
  });
});

// The queue manager outlives a single test, so its recovery is cleared here. The noted act stands
// for a customer who has just pressed something.
beforeEach(() => {
  AuthenticationQueueManager.clearRecovery();
  AuthenticationQueueManager.noteAct();
  bank = connectToBank();
  bank.signIn('10000001');
  screens = [];
  storedAnswers = [];
  blocked = [];
});

/**
 * Resolves to an `Either`, so a request that fails shows up as a left value and not as a
 * rejection.
 */
const call = (endpoint: string) => serviceBuilder.build<void, ServerAnswer>({ method: 'GET', endpoint })();

/**
 * `count` is the total since the test began, because ended screens stay in the array: the second
 * sign-in needs `untilAsked(2)` and is `screens[1]`. If no sign-in opens, the loop goes on until
 * the test runs into its time limit.
 */
const untilAsked = async (count = 1) => {
  while (screens.length < count) {
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
};

/** Signs in with the secret code, as the screen with the keypad does. */
const signIn = async (customerNumber = '10000001') => {
  const keypad = bank.bank.world.keypads.draw();
  // The grid holds one block of cells for each position of the code. With ten digits, the code's
  // third digit, 3, has position 2; if it is found at index 7, the cell is 2 * 10 + 7 = 27.
  const codsec = [1, 2, 3, 4, 5, 6].map(
    (digit, position) => keypad.grid[position * keypad.digits.length + keypad.digits.indexOf(digit)],
  );
  const outcome = await serviceBuilder.build<object, ServerAnswer>({
    method: 'POST',
    endpoint: SIGN_IN,
    requestFlags: RequestFlag.AUTH_REQUEST,
  })({
    vk_op: 'auth',
    cible: 300,
    cryptocvcs: keypad.cryptogram,
    codsec,
    dpe: 'phone',
    user_id: customerNumber,
    top_code_etoile: 0,
    top_ident: 1,
  });
  // Both sides become a plain `AuthenticationResult`, so a test can hand the value to a function
  // in `screens` whether the bank accepted the code or not.
  return Either.fold<Error, ServerAnswer, AuthenticationResult>(
    outcome,
    (error) => error,
    (answer) => answer,
  );
};

it('opens one sign-in for two requests that need it, and then sends each of them again once', async () => {
  bank.endSession();
  const calls = [call(ACCOUNTS), call(CARDS)];
  await untilAsked();
  screens[0]?.(await signIn());

  expect((await Promise.all(calls)).map(Either.isRight)).toEqual([true, true]);
  expect(screens).toHaveLength(1);
  // Each data request is logged twice, once refused and once repeated, while the one sign-in
  // serves both.
  expect([ACCOUNTS, CARDS, SIGN_IN].map((path) => bank.log(path).length)).toEqual([2, 2, 1]);
});

it('opens the sign-in even if the list of offered procedures has an empty entry', async () => {
  const list_proc = [null, ...bank.bank.world.stepUp.procedures];
  bank.endSession();
  // Limited to one answer, so the repeated request gets the bank's usual one.
  bank.changeAnswer(ACCOUNTS, { 'chgtnivauth.list_proc': list_proc }, { times: 1 });
  const accounts = call(ACCOUNTS);
  await untilAsked();
  screens[0]?.(await signIn());
  expect(Either.isRight(await accounts)).toBe(true);
});

it('fails both requests if the customer gives up, and opens the sign-in again when they retry', async () => {
  bank.endSession();
  const calls = [call(ACCOUNTS), call(CARDS)];
  await untilAsked();
  screens[0]?.(AuthenticationTaskCancelResult);
  expect(await Promise.all(calls)).toEqual([
    Either.left(expect.any(ConsumedError)),
    Either.left(expect.any(ConsumedError)),
  ]);

  // The retry counts as something the customer asked for, so the act is noted before the request
  // goes out.
  AuthenticationQueueManager.noteAct();
  const retry = call(ACCOUNTS);
  await untilAsked(2);
  screens[1]?.(await signIn());
  expect(Either.isRight(await retry)).toBe(true);
});

it('passes on only the data of a sign-in, and signs in even if the data can’t be stored', async () => {
  bank.endSession();
  const accounts = call(ACCOUNTS);
  await untilAsked();
  const answer = await signIn();
  screens[0]?.(answer);

  expect(Either.isRight(await accounts)).toBe(true);
  // This answer also passes the interceptors, but it must not reach `handleSasData`; the next
  // expectation would find a second entry.
  expect(Either.isRight(await call(`${LEVEL_CHECK}?niv_authent=300`))).toBe(true);
  expect(storedAnswers).toEqual([answer]);
});

const untilBlocked = async (count = 1) => {
  while (blocked.length < count) {
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
};

/** Zone with a page that the customer sees. */
const visibleZone = { raison: 'ZONE', action: 'BLOCAGE', blocage: { isHidden: false, url: '/zone.html' } };

it('holds requests back while the customer is in a security zone, then sends them again', async () => {
  // Both paths contain `.json` and share the two refusals, one for each, so the repetitions
  // succeed.
  bank.fail('.json', { ...visibleZone, times: 2 });
  const calls = [call(ACCOUNTS), call(CARDS)];
  await untilBlocked(2);
  // The refusal says nothing about `replayRequestAfterZS`, so the `false` is a default.
  expect(blocked[0]).toEqual({
    url: '/zone.html',
    isHidden: false,
    zone: 'ZONE',
    replayRequestAfterZS: false,
  });
  const { visible, hidden } = zoneSecuStore;
  expect([visible.url, visible.isHolding, hidden.isHolding]).toEqual(['/zone.html', true, false]);

  // The end of a hidden zone doesn't end this one.
  hidden.pass();
  expect(visible.isHolding).toBe(true);
  visible.pass();
  expect((await Promise.all(calls)).map(Either.isRight)).toEqual([true, true]);
  expect(bank.log(ACCOUNTS)).toHaveLength(2);
  // The page may still be open.
  expect([visible.url, visible.isHolding]).toEqual(['/zone.html', false]);
});

describe('a hidden security zone that has ended, though the bank still refuses', () => {
  // Dates and `setTimeout` follow the fake clock. `nextTick` and `setImmediate` stay real, because
  // work that depends on them would stall while the clock stands still.
  beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] }));
  afterEach(() => jest.useRealTimers());

  // `seconds` lists when each request was sent, in whole seconds after the start. With endless
  // refusals, [0, 0, 1, 2] is the first attempt and three repetitions. With two refusals, the
  // third attempt succeeds, which gives [0, 0, 1].
  it.each([
    ['passes on the refusal after three repetitions', Infinity, [0, 0, 1, 2], false],
    ['sends requests again until the bank accepts them', 2, [0, 0, 1], true],
  ])('%s', async (_, times, seconds, isAccepted) => {
    const blocage = { isHidden: true, url: '/zone.html' };
    // A rule for each path gives each its own count of refusals. A common rule would let one
    // request use up those of the other.
    for (const path of [ACCOUNTS, CARDS]) {
      bank.fail(path, { raison: 'ZONE', action: 'BLOCAGE', blocage, times });
    }
    const start = Date.now();
    const calls = Promise.all([call(ACCOUNTS), call(CARDS)]);
    // The calls must be under way before the clock moves. Ten seconds are well beyond the last
    // repetition, and they also fire the timers that end the hidden zones.
    await jest.advanceTimersByTimeAsync(10_000);

    expect((await calls).map(Either.isRight)).toEqual([isAccepted, isAccepted]);
    for (const path of [ACCOUNTS, CARDS]) {
      expect(bank.log(path).map(({ time }) => Math.floor((Date.parse(time) - start) / 1000))).toEqual(
        seconds,
      );
    }
  });
});

// `end` names the store's method that the test calls, and `sent` is how often the sign-in must
// reach the bank. `as const` keeps the names as literal types, so that `visible[end]` compiles.
it.each([
  ['passes on a successful sign-in after a security zone', 'OK', 'pass', 1],
  ['sends a refused sign-in again after a security zone', 'NOK', 'pass', 2],
  ['doesn’t send a refused sign-in again if the customer has not passed the zone', 'NOK', 'reset', 1],
] as const)('%s', async (_, statut, end, sent) => {
  const commun = { statut, raison: 'ZONE', action: 'BLOCAGE', origine: 'SAS' };
  bank.fail(SIGN_IN, { body: JSON.stringify({ commun, donnees: {} }), times: 1 });
  const signedIn = signIn();
  await untilBlocked();
  // The sign-in waits until the customer leaves its screen.
  zoneSecuStore.visible.failRequests();
  // `failRequests` stops an ordinary request, as the tests below show, but a waiting sign-in keeps
  // the zone holding until `pass` or `reset`.
  expect(zoneSecuStore.visible.isHolding).toBe(true);
  zoneSecuStore.visible[end]();

  // Accepts an answer as well as an error, since the outcome differs from row to row. The count of
  // requests is what tells the rows apart.
  expect(await signedIn).toBeDefined();
  expect(bank.log(SIGN_IN)).toHaveLength(sent);
});

// The methods are passed without their store and called as plain functions, so they must work
// without `this`.
it.each<[string, () => void, statut: string]>([
  ['if the page of its zone closes', zoneSecuStore.visible.failRequests, 'NOK'],
  ['if the customer signs out', zoneSecuStore.reset, 'NOK'],
  ['even if the bank calls the stopped request a success', zoneSecuStore.visible.failRequests, 'OK'],
])('a stopped request fails and isn’t sent again, %s', async (_, leave, statut) => {
  const commun = { ...visibleZone, statut, origine: '' };
  bank.fail(ACCOUNTS, { body: JSON.stringify({ commun, donnees: {} }), times: 1 });
  const accounts = call(ACCOUNTS);
  await untilBlocked();
  leave();

  const outcome = await accounts;
  expect(outcome).toEqual(Either.left(expect.any(TechnicalError)));
  // A `TechnicalError` alone could have many causes. `isZoneNotPassed` tells that this one comes
  // from the zone.
  expect(Either.isLeft(outcome) && isZoneNotPassed(outcome.left)).toBe(true);
  expect(bank.log(ACCOUNTS)).toHaveLength(1);
});

it('opens a zone that the customer has left again only after they press something', async () => {
  // Without `times` the refusal stays in force for the later calls of this test.
  bank.fail(ACCOUNTS, visibleZone);
  const openZone = async (count: number) => {
    const accounts = call(ACCOUNTS);
    await untilBlocked(count);
    zoneSecuStore.visible.failRequests();
    expect(Either.isLeft(await accounts)).toBe(true);
  };
  await openZone(1);
  // If a page opened here, the request would be held and the timer would win with `undefined`. A
  // left value therefore shows that the request failed without waiting for the customer.
  const unasked = await Promise.race([call(ACCOUNTS), new Promise((resolve) => setTimeout(resolve, 1_000))]);
  expect(unasked).toEqual(Either.left(expect.any(TechnicalError)));

  AuthenticationQueueManager.noteAct();
  await openZone(2);
});

it('ignores the answer to a sign-in that the customer has left', async () => {
  // The answer carries a demand for a further step, a zone and sign-in data at once, so that each
  // of the three arrays checked at the end would get an entry if it were heeded.
  const chgtnivauth = { cible: '300', courant: '100', list_proc: bank.bank.world.stepUp.procedures };
  const commun = { statut: 'OK', raison: 'ZONE', action: 'BLOCAGE', origine: 'SAS' };
  const answer = { commun, donnees: { jeton: 'token' }, chgtnivauth };
  bank.fail(SIGN_IN, { body: JSON.stringify(answer), times: 1 });
  const release = bank.hold(SIGN_IN);
  const send = buildSignInService<object>(ENV.zqSiteBaseUrl, SIGN_IN, (reason) => new Error(`${reason}`));
  const screen = new AbortController();
  const signingIn = send({}, { signal: screen.signal });
  // Leaves only after the bank has the request. The answer is held until after the abort, so it
  // comes when nobody listens any more.
  while (bank.log(SIGN_IN).length === 0) {
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  screen.abort();
  release();

  expect(await signingIn).toEqual(Either.left(expect.any(ConsumedError)));
  expect([storedAnswers, blocked, screens]).toEqual([[], [], []]);
});

it('opens no sign-in for a sign-out', async () => {
  // On another request, this demand would open a sign-in, as the tests above show for the
  // accounts.
  const chgtnivauth = { cible: '300', courant: '0', list_proc: bank.bank.world.stepUp.procedures };
  const refusal = { commun: { statut: 'NOK', raison: 'niv_auth_insuff' }, chgtnivauth };
  bank.fail('/logout.json', { body: JSON.stringify(refusal) });
  expect(await buildLogout(serviceBuilder)()).toBe(false);
  expect(screens).toHaveLength(0);
});

describe('the check of the authentication level', () => {
  it('signs the customer in', async () => {
    bank.signOut();
    const store = new AuthInfoStore(serviceBuilder);
    const check = store.getAuthInfo('300');
    // Read before anything is awaited, so the store must set the pending state synchronously
    // within `getAuthInfo`.
    expect(RemoteData.isPending(store.remoteGetAuthInfo)).toBe(true);
    await untilAsked();
    screens[0]?.(await signIn());

    expect(await check).toBe(true);
    expect(RemoteData.isSuccess(store.remoteGetAuthInfo)).toBe(true);
    expect(bank.log(LEVEL_CHECK)[0]?.parameters).toEqual({ niv_authent: '300' });
  });

  it('demands a sign-in if the bank still knows the session of somebody who has gone', async () => {
    let isSomebodyHere = false;
    // The callback tells whether it has ended a session of somebody who has gone. After `true` the
    // store asks the bank again, and here the bank then demands a sign-in.
    const store = new AuthInfoStore(serviceBuilder, async () => {
      if (!isSomebodyHere) {
        bank.signOut();
      }
      return !isSomebodyHere;
    });
    // A lower level opens no accounts. The token of a device reaches it for anybody who holds the device.
    expect(await store.getAuthInfo('200')).toBe(true);
    const check = store.getAuthInfo('300');
    await untilAsked();
    // Must be set before the sign-in ends. Otherwise the callback would sign out the customer who
    // has just arrived.
    isSomebodyHere = true;
    screens[0]?.(await signIn());
    expect(await check).toBe(true);
  });

  it('lets nobody in if that session doesn’t end', async () => {
    const store = new AuthInfoStore(serviceBuilder, async () => true);
    expect(await store.getAuthInfo('300')).toBe(false);
    expect(RemoteData.isFailure(store.remoteGetAuthInfo)).toBe(true);
    // The callback claims each time that it ended a session. The store checks once more after the
    // first claim and gives up after the second, so it can't loop.
    expect(bank.log(LEVEL_CHECK)).toHaveLength(2);
  });

  it('keeps the outcome of the newest check, even if an older one ends later', async () => {
    const endFormerSession = jest.fn(async () => false);
    const store = new AuthInfoStore(serviceBuilder, endFormerSession);
    // Matches only the path with the prefix, so the older check hangs while the newer one
    // finishes.
    const release = bank.hold(`/acces${LEVEL_CHECK}`);
    const older = store.getAuthInfo('300', '/acces');
    expect(await store.getAuthInfo('300')).toBe(true);
    release();

    // The older check reports `false` although the bank's answer is released, because a newer one
    // has replaced it.
    expect(await older).toBe(false);
    // A second call would drop the newest check if that was still under way.
    expect(endFormerSession).toHaveBeenCalledTimes(1);
  });

  it('fails with the cause if the device has none of the procedures that the bank offers', async () => {
    bank.endSession();
    // No task is registered for `authbio`, so the process finds nothing that it could start.
    bank.bank.world.stepUp.procedures = [{ type_proc: 'authbio', priorite: 1 }];
    const cause = new Error('No authentication procedure available : [{"type_proc":"authbio","priorite":1}]');
    // The same cause surfaces in three ways: a request resolves to a left value that carries it,
    // the store rejects with it, and `authenticate` below turns it into `false`.
    expect(await call(ACCOUNTS)).toEqual(Either.left(expect.objectContaining({ cause })));

    const authInfoStore = new AuthInfoStore(serviceBuilder);
    await expect(authInfoStore.getAuthInfo('300')).rejects.toEqual(cause);
    expect(RemoteData.isFailure(authInfoStore.remoteGetAuthInfo)).toBe(true);

    const configure = buildAuthAndNavigationServiceConfigurer({
      authInfoStore,
      authenticationNavigationStore: new AuthenticationNavigationStore(),
    });
    expect(await configure('Accounts').authenticate()).toBe(false);
  });

  it('returns the bank’s demand and opens no sign-in if it bypasses the interceptors', async () => {
    bank.endSession();
    // The second argument does the sending. `RequestServiceBase.fetch` skips the interceptors that
    // `beforeAll` registered on `RequestService`, so the demand comes back as an ordinary right
    // value.
    const getAuthInfo = buildGetAuthInfoService(serviceBuilder, (request) =>
      RequestServiceBase.fetch(request),
    );
    expect(await getAuthInfo({ niv_authent: '300' })).toMatchObject({
      right: { chgtnivauth: { cible: '300' } },
    });
    expect(screens).toHaveLength(0);
  });

  it('gives up the sign-in that another screen had begun', async () => {
    bank.endSession();
    const accounts = call(ACCOUNTS);
    await untilAsked();
    const check = buildAuthAndNavigationServiceConfigurer({
      authInfoStore: new AuthInfoStore(serviceBuilder),
      authenticationNavigationStore: new AuthenticationNavigationStore(),
    })('Accounts').authenticate();
    // Nobody ends the first screen. Its request fails because the check takes over, and the check
    // then opens a screen of its own, the second in the array.
    expect(Either.isLeft(await accounts)).toBe(true);

    await untilAsked(2);
    screens[1]?.(await signIn());
    expect(await check).toBe(true);
  });
});

it('passes on the answer to a sign-in that needed a further step, and never sends the sign-in again', async () => {
  const { world } = bank.bank;
  const chgtnivauth = { cible: '300', courant: '100', list_proc: world.stepUp.procedures };
  const body = {
    commun: { statut: 'OK', raison: '', action: null, origine: 'SAS' },
    donnees: {},
    chgtnivauth,
  };
  bank.fail(SIGN_IN, { body: JSON.stringify(body), times: 1 });
  const outer = signIn();
  await untilAsked();
  screens[0]?.(await signIn());

  // The outer sign-in gets its own answer back, not that of the inner one.
  expect(await outer).toEqual(body);
  // One is the outer sign-in and one the further step. A repetition would make it three.
  expect(bank.log(SIGN_IN)).toHaveLength(2);
});

it.each([
  ['takes a refused sign-in for a success once the customer has taken the step that it demands', true],
  ['passes on a refused sign-in that demands nothing', false],
])('%s', async (_, hasDemand) => {
  const list_proc = bank.bank.world.stepUp.procedures;
  const commun = { statut: 'NOK', raison: 'niv_auth_insuff', origine: 'SAS' };
  const chgtnivauth = hasDemand ? { cible: '300', courant: '200', list_proc } : undefined;
  bank.fail(SIGN_IN, { body: JSON.stringify({ commun, donnees: null, chgtnivauth }), times: 1 });
  const send = buildSignInService<object>(ENV.zqSiteBaseUrl, SIGN_IN, (reason) => new Error(`${reason}`));
  const signingIn = send({});
  // Without a demand no screen opens, and `untilAsked` would never return.
  if (hasDemand) {
    await untilAsked();
    screens[0]?.(await signIn());
  }
  const outcome = await signingIn;
  // The bank's answer says `NOK`, so an `OK` here was set after the further step had succeeded. On
  // the left side, the message is the reason that the error was built from.
  expect(Either.isRight(outcome) ? outcome.right.commun.statut : outcome.left.message).toBe(
    hasDemand ? 'OK' : 'niv_auth_insuff',
  );
});

describe('a level that no sign-in reaches', () => {
  // Counts as a successful sign-in but opens no session at the bank, so the bank refuses the
  // repeated request again.
  const answer = { commun: { statut: 'OK' }, donnees: {} } as ServerAnswer;

  it('makes a request fail after the device token was used for it three times', async () => {
    AuthenticationTaskManager.registerAuthenticationTask('authniv1', {
      type_proc: 'authniv1',
      isSilent: true,
      isAvailable: async () => true,
      start: async () => answer,
    });
    bank.endSession();
    // Offers only the silent procedure, so no screen can take over when it doesn't help.
    bank.offer([{ type_proc: 'authniv1', priorite: 1 }]);
    expect(Either.isLeft(await call(ACCOUNTS))).toBe(true);
    // The first attempt and one repetition after each of the three uses of the token.
    expect(bank.log(ACCOUNTS)).toHaveLength(4);
  });

  it('has the request sent again each time the customer signs in on a screen', async () => {
    bank.endSession();
    // Not awaited, because the sixth screen stays open and the request never settles.
    void call(ACCOUNTS);
    for (const count of [1, 2, 3, 4, 5]) {
      await untilAsked(count);
      screens[count - 1]?.(answer);
    }
    await untilAsked(6);
    // The first attempt and five repetitions. That is more than the silent procedure gets, because
    // here a customer acts each time and can stop.
    expect(bank.log(ACCOUNTS)).toHaveLength(6);
  });
});
