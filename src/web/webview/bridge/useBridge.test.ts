/*
 * Plays the part of web pages that call the application: messages go into `onMessage`, and the
 * scripts that the hook injects are run afterwards to see which functions of the page they call.
 * Most tests go through `openView`, where `say` sends one call and `answers` runs the collected
 * scripts as a page of a chosen origin. The others use `createPage` or `callPage` directly. Spies
 * sit on objects that the tests share, so many tests reset or clear a spy before they count its
 * calls.
 */
import { runInNewContext } from 'node:vm';
import { act, renderHook } from '@testing-library/react-native';
import {
  AuthNavigationHelper,
  AuthenticationQueueManager,
  AuthenticationTaskManager,
} from '@zq/authentication';
import { Deferred, ENV, ReactNavigationHelper, storage, type ServerAnswer } from '@zq/core';
import { crashlytics, type WebViewHandle, type WebViewSource } from '@zq/platform';
import { createRootStore } from '@/app/store/RootStore';
import { registerScreens } from '@/links/redirect';
import { keepDecision } from '@/security/vigilo/validation/earlyDecisions';
import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';
import { createPage } from './callMethod';
import { callPage } from './callPage';
import { methods } from './methods';
import { useBridge } from './useBridge';

/**
 * The stores live as long as this module, so a test that changes them has to undo it, as the one
 * about security zones does with `reset`.
 */
const { zoneSecuStore } = createRootStore();

const SITE = ENV.zqSiteBaseUrl;
const BANK_PAGE = { uri: `${SITE}/icd/pch/faq` };
const INLINE_PAGE = { html: '<p>Test</p>' };

/**
 * Renders a view in which any page can call methods. `answers` returns the calls that reach a page of this
 * origin.
 */
const openView = (source: WebViewSource = BANK_PAGE, ofPhone: Partial<WebViewHandle> = {}) => {
  // Scripts are only collected here. None runs before `answers` is called, so a test can choose
  // afterwards which page is in the view.
  const scripts: string[] = [];
  // `ofPhone` can add the functions that copy cookies. The hook reads them from the view at each
  // message, and passes on undefined if the view has none.
  const view = { injectJavaScript: (script: string) => scripts.push(script), ...ofPhone };
  const { result } = renderHook(() => useBridge({ current: view as never }, { source }));
  return {
    say: (method: string, parameters: object | string = {}, url = BANK_PAGE.uri) =>
      act(async () => {
        // The parameters are JSON text within a JSON message, so the hook parses twice. A string
        // is sent as it stands, which lets a test send parameters that can't be parsed.
        const text = typeof parameters === 'string' ? parameters : JSON.stringify(parameters);
        const message = JSON.stringify({ nativeInteraction: method, parameters: text });
        result.current[0].onMessage(message, { url, canGoBack: false });
      }),
    answers: (origin = new URL(SITE).origin) => {
      const calls: unknown[][] = [];
      // Stands for the global scope of a page. It really holds `location` alone, which the
      // injected scripts compare with the caller's origin before they answer.
      const page = new Proxy<Record<string, unknown>>(
        { location: { origin } },
        {
          // `with` looks a name up in this object only if `has` says that it exists. Claiming each
          // name catches every callback, where an unknown one would otherwise throw a
          // ReferenceError.
          has: () => true,
          // A name that isn't known becomes a function that records its own name and its
          // arguments: `closeLoaderSuccess()` adds `['closeLoaderSuccess']`.
          get: (known, name: string) =>
            known[name] ?? ((...values: unknown[]) => calls.push([name, ...values])),
        },
      );
      // The scripts are kept, so each call of `answers` runs all of them from the first one.
      // Answers that an earlier call returned come back again.
      scripts.forEach((script) => runInNewContext(`with (page) { ${script} }`, { page }));
      return calls;
    },
  };
};

// HTML given as a text has no address, so `about:blank` and `null` are answered only if the source
// of the view is HTML. In the last row, the address of the bank is merely in the query of another
// site, which isn't enough.
test.each<[isAnswered: boolean, caller: string, source: WebViewSource]>([
  [true, BANK_PAGE.uri, BANK_PAGE],
  [true, new URL(SITE).origin, BANK_PAGE],
  [true, 'about:blank', INLINE_PAGE],
  [true, 'null', INLINE_PAGE],
  [false, 'about:blank', BANK_PAGE],
  [false, 'null', BANK_PAGE],
  [false, 'https://other.example/', BANK_PAGE],
  [false, 'https://other.example/', INLINE_PAGE],
  [false, `https://other.example/?${SITE}`, BANK_PAGE],
])('answers (%s) the caller %s in a view of %j', async (isAnswered, caller, source) => {
  const { say, answers } = openView(source);
  await say('GETSASObject', {}, caller);
  // The origin of `about:blank` is the text 'null' as well. `new URL('null')` would throw, so both
  // callers take this branch.
  const origin = caller.startsWith('http') ? new URL(caller).origin : 'null';
  expect(answers(origin).map(([name]) => name)).toEqual(isAnswered ? ['callback_getProfilTiers'] : []);
});

test('reports once for each site and method that a page may not call the method', async () => {
  const recordError = jest.spyOn(crashlytics, 'recordError').mockImplementation();
  const { say } = openView();
  // The first site comes twice, to show that the second refusal of the same method adds no report.
  for (const site of ['https://moved.example', 'https://moved.example', 'https://other.example']) {
    // The account number is in the parameters and in the address. The messages expected below hold
    // only the origin and the method, so neither copy gets into a report.
    await say('closeLoader', { iban: 'FR7600001' }, `${site}/virement?compte=FR7600001`);
  }
  await say('debranchement', {}, 'https://moved.example/');
  // Four refused calls give three reports: the repeated one is dropped, while another site or
  // another method counts as new.
  expect(recordError.mock.calls.map(([error]) => (error as Error).message)).toEqual([
    'A page of https://moved.example may not call closeLoader',
    'A page of https://other.example may not call closeLoader',
    'A page of https://moved.example may not call debranchement',
  ]);
  recordError.mockRestore();
});

test('gives the device’s token and the session key only to the sites of this build', async () => {
  storage.User.setItem('authToken', 'jeton');
  storage.User.setItem('codeEtoile', '12');
  const { say, answers } = openView();
  // This site may call the method, but is not one of the build. It gets an answer with less in it,
  // not a refusal.
  await say('GETSASObject', {}, 'https://concours.bank.test/');
  await say('GETSASObject');
  // Each origin sees only the answer meant for it, so the other site's record comes first and the
  // bank's second.
  const records = [...answers('https://concours.bank.test'), ...answers()].map(
    ([, answer]) => (answer as { objectData: object }).objectData,
  );
  expect(records).toEqual([
    expect.not.objectContaining({ jeton: 'jeton' }),
    expect.objectContaining({ jeton: 'jeton', code_etoile: '12' }),
  ]);
  // Shows that the first record isn't just empty, which would also satisfy the expectation that
  // `jeton` is missing.
  expect(records[0]).toMatchObject({ code_etoile: '12' });
});

// Being allowed to call methods is not enough to ask for a signature: `concours.bank.test` may do
// the first only. The signing host is accepted over https and refused over http.
test.each<[mayAsk: boolean, caller: string, source: WebViewSource]>([
  [true, BANK_PAGE.uri, BANK_PAGE],
  [true, 'null', INLINE_PAGE],
  // The page for prospects has a host of its own, which may lie outside the bank's domains.
  [true, 'https://prospects.example/icd/eprpri/a.html', BANK_PAGE],
  [true, 'https://signature.example/a', BANK_PAGE],
  [false, 'http://signature.example/a', BANK_PAGE],
  [false, 'https://concours.bank.test/', BANK_PAGE],
  [false, 'https://concours.bank.test/', INLINE_PAGE],
])('may ask for the secret code and for signatures (%s): %s', async (mayAsk, caller, source) => {
  // The caller in the table has another file name than this address, and is accepted all the same.
  jest.replaceProperty(ENV, 'eerpriUrl', 'https://prospects.example/icd/eprpri/index-authsec.html');
  jest.replaceProperty(ENV, 'signingHosts', ['signature.example']);
  // `run` looks a method up in `methods` at each call, so it finds these spies. After `mockReset`
  // they do nothing and have no calls left from the row before.
  const asked = (['signature', 'signatureCv', 'signatureOOBV'] as const).map((name) =>
    jest.spyOn(methods, name).mockReset(),
  );
  const { say, answers } = openView(source);
  // `closeLoader` is the control. It shows whether a page without signatures was refused that one
  // right, or may call nothing at all.
  for (const name of ['signature', 'signatureCv', 'signatureOOBV', 'closeLoader']) {
    await say(name, {}, caller);
  }
  expect(asked.map(({ mock }) => mock.calls.length)).toEqual(mayAsk ? [1, 1, 1] : [0, 0, 0]);
  const origin = caller === 'null' ? caller : new URL(caller).origin;
  // The http page gets no answer even to `closeLoader`. The others get exactly one, as the three
  // spies inject nothing.
  expect(answers(origin)).toEqual(caller.startsWith('http:') ? [] : [['closeLoaderSuccess']]);
  // Also puts back the two replaced values of `ENV`, which later tests would otherwise see.
  jest.restoreAllMocks();
});

test('a page that may not ask for signatures can only open what a link can', async () => {
  const navigate = jest.spyOn(ReactNavigationHelper, 'navigate').mockReset();
  // Sends the view 999 to a screen that takes the order itself as parameters, so the calls of
  // `navigate` show what became of the order.
  registerScreens({
    999: (payload) => ({ screen: Routes.GenericWebViewWithNavigationControls, params: payload }),
  });
  const { say } = openView();
  const order = { DEB_idview: '999', DEB_url: '/icd/a.html', DEB_typeRequest: 'POST' };
  for (const caller of ['https://concours.bank.test/', BANK_PAGE.uri]) {
    await say('debranchement', order, caller);
    await say('debranchement', { ...order, DEB_url: '/icd/data/payer-authsec.json' }, caller);
  }
  // Two callers send two orders each, but only three screens open. For the first caller, POST
  // becomes GET and the `payer-authsec.json` address opens nothing. The bank's page gets both
  // orders through unchanged.
  expect(navigate.mock.calls.map(([, parameters]) => parameters)).toEqual([
    { ...order, DEB_typeRequest: 'GET' },
    order,
    { ...order, DEB_url: '/icd/data/payer-authsec.json' },
  ]);
});

test('an answer doesn’t reach a page of another site that has replaced the caller', async () => {
  const { say, answers } = openView();
  await say('closeLoader');
  // The script did reach the view, and its own comparison with `location.origin` stops it. The
  // next line runs the same script at the right origin, where it answers.
  expect(answers('https://other.example')).toEqual([]);
  expect(answers()).toEqual([['closeLoaderSuccess']]);
});

test('drops calls that can’t be read, and records errors of methods', async () => {
  const recordError = jest.spyOn(crashlytics, 'recordError').mockImplementation();
  const { say, answers } = openView();
  // The first text is no JSON. The second is, but gives a number where an object is needed.
  await say('closeLoader', '{');
  await say('closeLoader', '5');
  // Every object inherits `toString`, so a plain lookup by name would find a function. The hook
  // compares the name with a list instead.
  await say('toString');
  await say('marquerPage');
  expect([answers(), recordError.mock.calls]).toEqual([[], []]);

  const failure = new Error('hors service');
  // Nobody awaits the promise of `run`, so the method's failure must be caught there. It is
  // recorded together with the method's name.
  jest.spyOn(methods, 'closeLoader').mockRejectedValueOnce(failure);
  await say('closeLoader');
  expect(recordError).toHaveBeenCalledWith(failure, 'closeLoader');
});

test.each([
  [true, ''],
  [true, '/acces'],
  [false, '@other.example'],
  [false, '//other.example'],
  [false, '.other.example'],
])('a page may ask for a sign-in (%s) at the prefix "%s"', async (mayAsk, prefix) => {
  const signIn = jest.spyOn(AuthenticationQueueManager, 'handleChgNivAuth').mockReset();
  signIn.mockResolvedValue(true);
  const { say, answers } = openView();
  await say('authentification', { chgtnivauth: { cible: '300', list_proc: [], prefix } });
  expect(signIn).toHaveBeenCalledTimes(mayAsk ? 1 : 0);
  // A refused prefix is still answered, with the failure callback, so the page isn't left waiting.
  expect(answers()).toEqual([[mayAsk ? 'authentificationReussie' : 'authentificationEchec']]);
});

test('starts only one sign-in if a page asks for it twice', async () => {
  const signIn = jest.spyOn(AuthenticationQueueManager, 'handleChgNivAuth').mockReset();
  // Keeps the first sign-in open while the page asks again.
  const customer = new Deferred<boolean>();
  signIn.mockReturnValueOnce(customer.promise).mockResolvedValue(false);
  const { say, answers } = openView();
  const ask = () => say('authentification', { chgtnivauth: { cible: '300', list_proc: [] } });
  await ask();
  await ask();
  expect(signIn).toHaveBeenCalledTimes(1);
  await act(async () => customer.resolve(true));
  await ask();
  // The single sign-in answers both requests that came while it was open. The third request comes
  // after its end and starts a new one, which returns false. An earlier result is thus not used
  // again.
  expect(answers()).toEqual([
    ['authentificationReussie'],
    ['authentificationReussie'],
    ['authentificationEchec'],
  ]);
});

// Each row sets up one reason not to wait. `mockReturnValueOnce` covers a single reading of
// `isOpen`, so the second request of the test finds no sign-in open.
test.each([
  ['of a security zone', () => void zoneSecuStore.hidden.hold('/swm/zone-masquee.html')],
  ['over a sign-in', () => void jest.spyOn(AuthNavigationHelper, 'isOpen').mockReturnValueOnce(true)],
])('a page %s doesn’t wait for the sign-in under way, which waits for the page', async (_, open) => {
  const signIn = jest.spyOn(AuthenticationQueueManager, 'handleChgNivAuth').mockReset();
  signIn.mockResolvedValue(true);
  const { say } = openView();
  const demand = { chgtnivauth: { cible: '300', list_proc: [] } };
  // Has to come before the first request, which is the one that must not wait.
  open();
  await say('authentification', demand);
  zoneSecuStore.reset();
  await say('authentification', demand);
  // The first request goes out with `isAuthResponse`, the second, an ordinary one, with
  // `isOfPage`. If both had the same mark, a page that belongs to a sign-in could wait for that
  // very sign-in.
  expect(signIn.mock.calls).toEqual([[{ ...demand, isAuthResponse: true }], [{ ...demand, isOfPage: true }]]);
});

test('signs the customer in without a screen three times at most, until a minute has passed', async () => {
  // Earlier tests replaced `handleChgNivAuth`. This one needs the real queue, which chooses among
  // the tasks registered below.
  jest.restoreAllMocks();
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const used: string[] = [];
  for (const [type_proc, isSilent] of [
    ['authniv1', true],
    ['authniv2', false],
  ] as const) {
    AuthenticationTaskManager.registerAuthenticationTask(type_proc, {
      type_proc,
      isSilent,
      isAvailable: async () => true,
      start: async () => {
        used.push(isSilent ? 'token' : 'code');
        return { commun: { statut: 'OK' } } as ServerAnswer;
      },
    });
  }
  const { say } = openView();
  // The index becomes the priority, so the silent task has 0 and the one with a code has 1.
  const list_proc = ['authniv1', 'authniv2'].map((type_proc, priorite) => ({ type_proc, priorite }));
  const ask = async (times: number) => {
    // Empties the array in place, because the tasks push into this same one.
    used.length = 0;
    for (let time = 0; time < times; time += 1) {
      await say('authentification', { chgtnivauth: { cible: '300', list_proc } });
    }
    return used;
  };
  // The clock stands at 0 throughout, so the fourth request finds three silent sign-ins within the
  // minute and falls back to the code.
  expect(await ask(4)).toEqual(['token', 'token', 'token', 'code']);
  // After a sign-in with the code, silent ones are possible again, although no time has passed.
  expect(await ask(2)).toEqual(['token', 'token']);
  // Two silent sign-ins were used at 0. If they still counted at 60,000 ms, only one more would
  // come before the code, but three do.
  now.mockReturnValue(60_000);
  expect(await ask(4)).toEqual(['token', 'token', 'token', 'code']);
});

test('on an iPhone, copies cookies around a sign-in, and closes no screen after that', async () => {
  jest.useFakeTimers();
  const steps: string[] = [];
  const step = (name: string) => async () => void steps.push(name);
  // Replaces the sign-in by one that succeeds at once, so the remaining delays are those of the
  // bridge.
  jest.spyOn(AuthenticationQueueManager, 'handleChgNivAuth').mockImplementation(async () => {
    steps.push('sign-in');
    return true;
  });
  jest.spyOn(AuthNavigationHelper, 'reset').mockImplementation(step('closed screens'));
  const { say, answers } = openView(BANK_PAGE, {
    syncCookiesFromWebView: step('from the page'),
    syncCookiesToWebView: step('to the page'),
  });
  await say('authentification', { chgtnivauth: { cible: '300', list_proc: [] } });
  // The page's cookies are copied first, and the sign-in starts only 500 ms later.
  expect(steps).toEqual(['from the page']);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(steps).toEqual(['from the page', 'sign-in', 'to the page']);
  // The cookies are on their way back to the page, but it hears of the success only after another
  // 500 ms.
  expect(answers()).toEqual([]);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(answers()).toEqual([['authentificationReussie']]);
  // 'closed screens' would be a fourth step.
  expect(steps).toHaveLength(3);
  jest.useRealTimers();
});

test('on an iPhone, keeps the session of a customer who has signed in elsewhere since the page asked', async () => {
  // Only the absence of calls matters here, so clearing the count is enough.
  const signIn = jest.spyOn(AuthenticationQueueManager, 'handleChgNivAuth').mockClear();
  const webview = {
    injectJavaScript: jest.fn(),
    goBack: jest.fn(),
    // Copies the ended session over the new one.
    syncCookiesFromWebView: jest.fn(),
    syncCookiesToWebView: jest.fn(async () => {}),
  };
  const demand = { chgtnivauth: { cible: '300', list_proc: [] } };
  // In the application, `run` works out `hasSignedIn` by comparing the session before and after
  // its wait. Here it is given directly.
  await createPage().call('authentification', demand, { webview, hasSignedIn: true });
  expect(webview.injectJavaScript.mock.calls).toEqual([['authentificationReussie();']]);
  expect(webview.syncCookiesToWebView).toHaveBeenCalled();
  expect(webview.syncCookiesFromWebView).not.toHaveBeenCalled();
  expect(signIn).not.toHaveBeenCalled();
});

test('a page that asks for an approval that the customer has already given keeps another signature open', async () => {
  const { hosts } = rootStore().signatureStore;
  // Gives the signature below a place to run in, as an open page would.
  hosts.add({ step: 'page' });
  // Stays unresolved while the page asks for its approval, so the other signature is still open at
  // that moment.
  const code = new Deferred<string>();
  const transfer = hosts.run(() => code.promise);
  // Keeps the customer's decision under the same identifier that the page sends as
  // `transactionId`.
  await keepDecision('payment', Promise.resolve('ACCEPTED'));
  const page = createPage();
  const route = { key: 'page', name: Routes.BudgetManagement };
  await page.call('signatureOOBV', { transactionId: 'payment' }, { route });
  code.resolve('123456');
  // The other signature still receives its code, so the page's request has not ended it.
  expect(await transfer).toBe('123456');
  expect(page.answers).toEqual(['signatureOOBVReussie("ACCEPTED");']);
});

test('passes a text with special characters unchanged', () => {
  // Holds what could end or change a literal in a script: quotes, a line break, a backslash,
  // U+2028, a closing tag and a template. Within single quotes, `${1}` is plain text.
  const text = '"L’été"\n\\ \u2028 </script> `${1}`';
  const received: unknown[] = [];
  const injectJavaScript = (script: string) =>
    runInNewContext(script, { receive: (...values: unknown[]) => received.push(...values) });
  callPage({ injectJavaScript }, 'receive', text, { text }, 1, false);
  // `toEqual` ignores that the object was created in another context, with another `Object`.
  // `toStrictEqual` would not.
  expect(received).toEqual([text, { text }, 1, false]);
});
