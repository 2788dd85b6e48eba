/*
 * Tests the transport from the services down to `Fetcher`, against a sandbox bank that can hold,
 * fail or lose answers and logs what reaches it. A typical test holds an address, sends requests,
 * changes the state of the session or of an order, and then releases the answer. It checks the
 * log, the errors that the error handler collects in `shown`, and what the service returns. The
 * transport keeps its state in static fields, so this carries over from one test to the next
 * unless `beforeEach` resets it.
 */
import { crashlytics } from '@zq/platform';
import { connectToBank } from '../../../../sandbox/testing';
import {
  ConsumedError,
  Deferred,
  ENV,
  Either,
  Fetcher,
  HTTPError,
  NetworkError,
  Option,
  REPLAY,
  RequestFlag,
  RequestService,
  RequestServiceBase,
  ResponseFormatError,
  ServiceBuilder,
  TechnicalError,
  UnansweredError,
  isFailureResponse,
  isSignInMissing,
  type PerformanceInspector,
  type ResponseInterceptor,
} from '../index';

const ACCOUNTS = '/icd/cbo/data/get-comptes-externes-authsec.json';
const builder = new ServiceBuilder(ENV.zqSiteBaseUrl);
const fetchAccounts = builder.build({ method: 'GET', endpoint: ACCOUNTS });

let bank: ReturnType<typeof connectToBank>;
let shown: Error[];
/**
 * `RequestService` has no way to remove an interceptor, so one is registered for the whole run. It
 * looks up `intercept` at each call, which lets a test swap the behaviour by assigning that
 * variable.
 */
const interceptor: ResponseInterceptor = { intercept: (result) => intercept(result) };
let intercept = async (
  result: Parameters<ResponseInterceptor['intercept']>[0],
): ReturnType<ResponseInterceptor['intercept']> => result;

RequestService.registerResponseInterceptor(interceptor);

// An order leaves `isSilent` on and an answer leaves the mode at parallel, so both are set back
// here. The counters `departures` and `orders` can keep rising, because they are only compared
// with an earlier reading.
beforeEach(() => {
  bank = connectToBank();
  bank.signIn('10000002');
  shown = [];
  intercept = async (result) => result;
  RequestServiceBase.setErrorHandler((error) => shown.push(error));
  RequestServiceBase.noteAct();
  Fetcher.setMode('sequential');
});

/**
 * Gives requests 20 ms of real time to get as far as they can. Under fake timers, this promise
 * would stay pending until the clock is advanced.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

describe('the lock', () => {
  test('sends one request at a time until the bank has answered once', async () => {
    const release = bank.hold(ACCOUNTS);
    const requests = [fetchAccounts(), fetchAccounts()];
    await settled();
    expect(bank.log(ACCOUNTS)).toHaveLength(1);
    release();
    await Promise.all(requests);
    expect(Fetcher.mode).toBe('parallel');

    const releaseBoth = bank.hold(ACCOUNTS);
    const both = [fetchAccounts(), fetchAccounts()];
    await settled();
    expect(bank.log(ACCOUNTS)).toHaveLength(4);
    releaseBoth();
    await Promise.all(both);
  });

  test('makes a request from fetchWithoutBlocking wait, but no other request wait for it', async () => {
    const releaseFirst = bank.hold(ACCOUNTS);
    const first = fetchAccounts();
    const releaseAside = bank.hold('/icd/gkb/data/hub/getListeCartes-authsec.json');
    const aside = Fetcher.fetchWithoutBlocking(
      `${ENV.zqSiteBaseUrl}/icd/gkb/data/hub/getListeCartes-authsec.json`,
    );
    await settled();
    expect(bank.log('/icd/gkb/data/hub/getListeCartes-authsec.json')).toEqual([]);
    releaseFirst();
    await first;

    // The first answer has switched the mode to parallel. Setting it back lets the last line show
    // that an answer to `fetchWithoutBlocking` leaves the mode alone, unlike one to
    // `Fetcher.fetch`.
    Fetcher.setMode('sequential');
    await settled();
    expect(bank.log('/icd/gkb/data/hub/getListeCartes-authsec.json')).toHaveLength(1);
    releaseAside();
    await aside;
    expect(Fetcher.mode).toBe('sequential');
  });

  test('ends after thirty seconds without an answer', async () => {
    jest.useFakeTimers();
    const release = bank.hold(ACCOUNTS);
    const requests = [fetchAccounts(), fetchAccounts()];
    await jest.advanceTimersByTimeAsync(29_000);
    expect(bank.log(ACCOUNTS)).toHaveLength(1);
    await jest.advanceTimersByTimeAsync(1_500);
    // 29,000 + 1,500 ms is past the limit of 30,000 ms. The timer then frees the lock for the
    // second request, but doesn't abort the first, which is still held.
    expect(bank.log(ACCOUNTS)).toHaveLength(2);
    jest.useRealTimers();
    release();
    await Promise.all(requests);
  });
});

describe('a request', () => {
  test.each([
    ['an HTTP failure', { status: 500 }, HTTPError],
    ['a body that is not JSON', { body: '<html>' }, ResponseFormatError],
    ['null in place of an answer', { body: 'null' }, ResponseFormatError],
    ['no connection', { status: 0 }, NetworkError],
  ])('shows one message for %s', async (_name, fault, shownError) => {
    // A bad body is noticed in `consumeResponse`, which `exchange` calls with its own message
    // switched off. Only `report` then shows the error, so `shown` has one entry and not two.
    bank.fail(ACCOUNTS, fault);
    const outcome = await fetchAccounts();
    expect(shown).toEqual([expect.any(shownError)]);
    expect(outcome).toEqual(Either.left(expect.any(ConsumedError)));
  });

  test('shows no message for a refusal, and returns all its fields in an error', async () => {
    bank.fail(ACCOUNTS, { raison: 'err_tech' });
    const result = await RequestServiceBase.fetch({ request: ENV.zqSiteBaseUrl + ACCOUNTS });
    expect(result).toMatchObject({ tag: 'Some', value: { left: { commun: { raison: 'err_tech' } } } });
    expect(await fetchAccounts()).toEqual(Either.left(expect.any(TechnicalError)));
    expect(shown).toEqual([]);
  });

  // `typeof null` is "object", so a null block needs its own branch in `isFailureResponse`. It
  // counts as damaged, whereas an absent block is undefined and counts as success.
  test.each([
    ['counts status OK as a success', { commun: { statut: 'ok' } }, false],
    ['counts an answer without a status block as a success', {}, false],
    ['counts a refusal as a failure', { commun: { statut: 'NOK' } }, true],
    ['counts a damaged status block as a failure', { commun: null }, true],
  ])('%s', (_, answer, isFailure) => {
    expect(isFailureResponse(answer)).toBe(isFailure);
  });

  test('is reported without its query if the connection was lost', async () => {
    const recordError = jest.spyOn(crashlytics, 'recordError');
    bank.fail(ACCOUNTS, { status: 0 });
    await builder.build<{ iban: string }, unknown>({ method: 'GET', endpoint: ACCOUNTS })({
      iban: 'FR7600001',
    });
    const { message } = recordError.mock.calls[0][0] as Error;
    // The comma straight after the path proves that nothing of the query is left, because
    // `fetchError` cuts the address at the question mark.
    expect(message).toContain(`URL: ${ENV.zqSiteBaseUrl}${ACCOUNTS}, Message: `);
    expect(message).not.toContain('FR7600001');
    recordError.mockRestore();
  });

  test('shows no message if its screen has aborted it', async () => {
    const screen = new AbortController();
    const release = bank.hold(ACCOUNTS);
    const request = fetchAccounts(undefined, { signal: screen.signal });
    screen.abort();
    bank.fail(ACCOUNTS, { status: 0 });
    release();
    await request;
    expect(shown).toEqual([]);
  });
});

describe('around an order', () => {
  const ORDER = '/icd/vupri/data/vupri-save.json';
  const TICK = '/icd/cbo/data/pointage-authsec.json';
  const CHECK = '/icd/vupri/data/vupri-check.json';
  const order = builder.build({ method: 'POST', endpoint: ORDER }, () => new UnansweredError());
  const tick = builder.build({ method: 'POST', endpoint: TICK });
  const check = builder.build({ method: 'POST', endpoint: CHECK, isCheck: true });

  /** Sends a request before an order, and lets it fail after the order. */
  const failLate = async (send: () => Promise<unknown>, path: string) => {
    const release = bank.hold(path);
    const late = send();
    // The late request noted `orders` when it was sent. The order raises that number before and
    // after its exchange, for example from 4 to 6, so the two no longer match when the failure is
    // judged.
    await order();
    release();
    await late;
  };

  test.each<[string, () => Promise<unknown>, messages: number]>([
    ['shows no failure of a read that was sent before', () => failLate(fetchAccounts, ACCOUNTS), 0],
    [
      'shows no failure of an earlier read while the order is on its way',
      async () => {
        const release = bank.hold(ORDER);
        const read = fetchAccounts();
        const outcome = order();
        await read;
        release();
        await outcome;
      },
      0,
    ],
    ['shows the failure of a change that was sent before', () => failLate(tick, TICK), 1],
    ['shows no failure of a check that was sent before', () => failLate(check, CHECK), 0],
    ['shows no failure of what the application then loads by itself', () => order().then(fetchAccounts), 0],
    [
      'shows no failure of such a load even after a press during the order',
      async () => {
        const outcome = order();
        // This press turns the silence off while the order is under way. The order turns it on
        // again when its outcome arrives, so the load afterwards fails quietly.
        RequestServiceBase.noteAct();
        await outcome;
        await fetchAccounts();
      },
      0,
    ],
    [
      'shows the failure of what the customer requests with the next press',
      async () => {
        await order();
        RequestServiceBase.noteAct();
        await fetchAccounts();
      },
      1,
    ],
    [
      'shows failures again once the session has ended',
      async () => {
        const outcome = order();
        // The aborted order returns before its second `silenceEarlierReads`, so the silence that
        // `abortAll` has lifted stays off for the next read.
        RequestServiceBase.abortAll();
        await outcome;
        await fetchAccounts();
      },
      1,
    ],
  ])('%s', async (_, act, messages) => {
    // In sequential mode, the order would queue behind a held read, which is only released after
    // the order.
    Fetcher.setMode('parallel');
    bank.fail(ACCOUNTS, { status: 503 });
    bank.fail(TICK, { status: 503 });
    bank.fail(CHECK, { status: 503 });
    bank.expectWrongRequest(ORDER);
    await act();
    expect(shown).toHaveLength(messages);
  });
});

test('heldUntil holds back the message of a failure, and the answer for the interceptors', async () => {
  let heard = 0;
  intercept = async (result) => {
    heard++;
    return result;
  };
  const { promise: heldUntil, resolve: release } = new Deferred<void>();
  bank.fail(ACCOUNTS, { times: 1 });
  const requests = [1, 2].map(() => fetchAccounts(undefined, { heldUntil }));
  await settled();
  // Both are out although their results are held back, since `Fetcher.fetch` frees the lock before
  // `heldUntil` is awaited.
  expect(bank.log(ACCOUNTS)).toHaveLength(2);
  expect([shown, heard]).toEqual([[], 0]);
  release();
  await Promise.all(requests);
  expect([shown, heard]).toEqual([[expect.any(HTTPError)], 1]);
});

test('drops late answers, refusals and failures without a message after the session has ended', async () => {
  const seen = jest.fn();
  intercept = async (result) => (seen(result), result);
  const outcomes = [];
  for (const fault of [
    undefined,
    { raison: 'err_tech' },
    { status: 503 },
    { status: 0 },
    { body: '<html>' },
  ]) {
    const release = bank.hold(ACCOUNTS);
    if (fault) {
      bank.fail(ACCOUNTS, { ...fault, times: 1 });
    }
    outcomes.push(fetchAccounts());
    await settled();
    RequestServiceBase.abortAll();
    release();
  }
  expect(await Promise.all(outcomes)).toEqual(Array(5).fill(Either.left(expect.any(ConsumedError))));
  expect([seen.mock.calls, shown]).toEqual([[], []]);
  expect(Either.isRight(await fetchAccounts())).toBe(true);
});

// The third row is a GET like the first, yet must not count as a missing sign-in. The bank may
// have carried out an order, while a dropped read has changed nothing and can be loaded again.
test.each([
  ['a read as missing until the next sign-in', 'GET', undefined, 'SignInMissingError'],
  ['a change as without an answer', 'POST', undefined, 'ConsumedError'],
  ['an order as without an answer', 'GET', () => new UnansweredError(), 'TechnicalError'],
] as const)('if the session ends, reports %s', async (_, method, toError, name) => {
  bank.fail(ACCOUNTS);
  const release = bank.hold(ACCOUNTS);
  const outcome = builder.build({ method, endpoint: ACCOUNTS }, toError)();
  await settled();
  RequestServiceBase.abortAll();
  release();
  expect(await outcome).toMatchObject({ left: { name } });
});

test.each([
  ['the key of an encrypted answer', (url: string) => Fetcher.fetch(url)],
  ['an advert', (url: string) => Fetcher.fetchWithoutBlocking(url)],
])('drops a late request for %s after the session has ended', async (_, send) => {
  const release = bank.hold(ACCOUNTS);
  const answer = send(`${ENV.zqSiteBaseUrl}${ACCOUNTS}`);
  await settled();
  RequestServiceBase.abortAll();
  release();
  // `Fetcher` itself rejects when its signal aborts. It is `RequestServiceBase` that turns this
  // into `Option.none()`.
  await expect(answer).rejects.toThrow(/aborted/i);
});

test.each([false, true])(
  'drops a request that nobody waits for only if the caller wants that (%s)',
  async (isUnheardToo) => {
    const release = bank.hold(ACCOUNTS);
    const requests = [true, false].map((isHeard) => fetchAccounts(undefined, { isHeard: () => isHeard }));
    await settled();
    RequestServiceBase.abortAll({ isUnheardToo });
    release();
    // The request that is heard is dropped in both runs. The other one gets its answer with false,
    // and is dropped as well with true.
    expect((await Promise.all(requests)).map(Either.isRight)).toEqual([false, !isUnheardToo]);
  },
);

describe('interceptors', () => {
  test('can have a request sent again, and see its new answer too', async () => {
    let answers = 0;
    intercept = async (result) => (++answers === 1 ? REPLAY : result);
    expect(Either.isRight(await fetchAccounts())).toBe(true);
    expect(bank.log(ACCOUNTS)).toHaveLength(2);
  });

  test('see no answer that the customer has left, but one for the same address that they wait for', async () => {
    let seen = 0;
    intercept = async (result) => {
      seen += 1;
      return result;
    };
    await fetchAccounts(undefined, { isHeard: () => false });
    expect(seen).toBe(0);
    await fetchAccounts(undefined, { isHeard: () => true });
    expect(seen).toBe(1);
  });

  test.each([
    ['do not send a request again for the next customer', undefined, 1],
    ['send a request with ANY_CUSTOMER again for the next customer', RequestFlag.ANY_CUSTOMER, 2],
  ])('%s', async (_, requestFlags, sent) => {
    let answers = 0;
    intercept = async (result) => {
      if (++answers > 1) {
        return result;
      }
      // Raises `departures` between the request and its repetition, as if the customer had left
      // while the interceptor was busy. `RequestService.fetch` then gives up after 1 request,
      // unless the flag allows the second.
      RequestServiceBase.abortAll();
      return REPLAY;
    };
    await builder.build({ method: 'GET', endpoint: ACCOUNTS, requestFlags })();
    expect(bank.log(ACCOUNTS)).toHaveLength(sent);
  });

  test('can drop an answer, which does not count as lost', async () => {
    intercept = async () => Option.none();
    const swallowed = await fetchAccounts();
    expect(swallowed).toEqual(Either.left(expect.any(ConsumedError)));
    bank.loseAnswer(ACCOUNTS);
    // Both requests end in `Option.none()`, but only the dropped one is returned as
    // `SIGN_IN_MISSING`. The lost one may have reached the bank, so callers must be able to tell
    // them apart.
    const outcomes = [swallowed, await fetchAccounts()];
    expect(outcomes.map((outcome) => Either.isLeft(outcome) && isSignInMissing(outcome.left))).toEqual([
      true,
      false,
    ]);
  });

  test('make a service fail with their error as its cause if they throw', async () => {
    const cause = new Error('no procedure');
    // `RequestService.fetch` catches failures of the exchange, but not those of an interceptor, so
    // this rejection reaches the service that called it.
    intercept = () => Promise.reject(cause);
    expect(await fetchAccounts()).toMatchObject({
      tag: 'EitherLeft',
      left: { name: 'TechnicalError', cause },
    });
  });
});

test('a failing measurement does not fail the request', async () => {
  const broken: PerformanceInspector = {
    start: () => {
      throw new Error('no monitoring');
    },
    stop: () => Promise.reject(new Error('no monitoring')),
  };
  // `start` throws at once, which `startMetric` turns into a rejected promise that it ignores. The
  // inspector stays registered, so a test added below this one would run with it too.
  Fetcher.registerPerformanceInspector(broken);
  expect(Either.isRight(await fetchAccounts())).toBe(true);
});
