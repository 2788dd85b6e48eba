/*
 * Checks the decisions of WebView by calling the handlers that it gives to the native view, as a
 * phone would. The function show renders the component and returns those properties. Depending on
 * the test, the outcome is read from a handler's return value, the addresses in opened, the spied
 * commands, or whether the view was mounted anew. Platform, AppState and the clock are shared by
 * the tests, so whatever a test changes there is put back.
 */
import { runInNewContext } from 'node:vm';
import manager from '@preeternal/react-native-cookie-manager';
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AppState, Linking, PixelRatio, Platform, View, type AppStateStatus } from 'react-native';
import { commands } from '../../testing/webView';
import type { PageState, WebViewHandle, WebViewProps } from './types';
import { WebView } from './WebView';

type Request = { url: string; isTopFrame?: boolean; navigationType?: string };

/**
 * Kept from the start, because tests overwrite the state with Object.assign, which restoreAllMocks
 * doesn't undo.
 */
const { currentState } = AppState;
let opened: string[];
beforeEach(() => {
  opened = [];
  jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => opened.push(url));
});
afterEach(() => {
  jest.restoreAllMocks();
  Object.assign(AppState, { currentState });
});

/**
 * Returns the properties from the first render. Once the view has been mounted anew they are out
 * of date, so tests that go on from there look the view up again.
 */
const show = (props: Partial<WebViewProps>) => {
  render(<WebView source={{ uri: 'https://bank.test/a' }} {...props} />);
  return screen.getByTestId('web-view').props as {
    source: { html: string };
    incognito: boolean;
    injectedJavaScript: string;
    injectedJavaScriptBeforeContentLoaded: string;
    sharedCookiesEnabled: boolean;
    originWhitelist: string[];
    onShouldStartLoadWithRequest: (request: Request) => boolean;
    onLoadStart: (event: { nativeEvent: PageState }) => void;
    onOpenWindow: (event: { nativeEvent: { targetUrl: string } }) => void;
  };
};

// Each case gives the request, whether the view may load it, and the addresses that must reach the
// system instead.
test.each<[string, Request, boolean, string[]]>([
  // Android doesn't say whether a request is for the whole page, and never asks about a page in a frame.
  ['refuses a foreign page on Android', { url: 'https://evil.test/' }, false, []],
  ['refuses a foreign page on an iPhone', { url: 'https://evil.test/', isTopFrame: true }, false, []],
  ['loads a foreign page in a frame', { url: 'https://evil.test/', isTopFrame: false }, true, []],
  ['loads a page of the bank', { url: 'https://bank.test/b' }, true, []],
  ['loads a document that the page has created', { url: 'blob:https://bank.test/4' }, true, []],
  [
    'opens an application that a page names in the notation of Android',
    { url: 'intent://sign/4#Intent;scheme=partner;package=com.partner;end' },
    false,
    ['partner://sign/4'],
  ],
  ['opens a telephone number', { url: 'tel:3477' }, false, ['tel:3477']],
  ['opens another application', { url: 'partner://pay', isTopFrame: true }, false, ['partner://pay']],
  [
    'refuses an application that an advert opens by itself',
    { url: 'partner://pay', isTopFrame: false },
    false,
    [],
  ],
  [
    'opens an application that the customer presses in a frame',
    { url: 'partner://sign', isTopFrame: false, navigationType: 'click' },
    false,
    ['partner://sign'],
  ],
])('%s', (_name, request, isLoaded, elsewhere) => {
  const view = show({ shouldLoad: ({ url }) => url.startsWith('https://bank.test/') });
  // With a narrower list, the library would hand other addresses to the system by itself, without
  // asking the handler below.
  expect(view.originWhitelist).toEqual(['*']);
  expect([view.onShouldStartLoadWithRequest(request), opened]).toEqual([isLoaded, elsewhere]);
});

// Each case gives the page that starts to load after the refusal and the commands that must
// follow.
test.each<[string, PageState, string[]]>([
  ['is replaced by the previous page', { url: 'https://evil.test/', canGoBack: true }, ['stop', 'back']],
  [
    'is replaced by an empty page if it was the first one',
    { url: 'https://evil.test/', canGoBack: false },
    ['stop', "location.replace('about:blank'); true;"],
  ],
  ['does not stop another page', { url: 'https://bank.test/b', canGoBack: true }, []],
])('a refused page that a busy phone loads anyway %s', (_name, page, expected) => {
  // All three commands write to one list, so their order is checked, too: loading has to stop
  // before the view goes back.
  const done: string[] = [];
  jest.spyOn(commands, 'stopLoading').mockImplementation(() => done.push('stop'));
  jest.spyOn(commands, 'goBack').mockImplementation(() => done.push('back'));
  jest.spyOn(commands, 'injectJavaScript').mockImplementation((...script: string[]) => done.push(...script));
  const view = show({ shouldLoad: ({ url }) => url.startsWith('https://bank.test/') });
  view.onShouldStartLoadWithRequest({ url: 'https://evil.test/' });
  view.onLoadStart({ nativeEvent: page });
  expect(done).toEqual(expected);
});

// An iPhone keeps the cookies of web pages (webKit) apart from those of the application's requests
// (foundation). Each case names the store to read and the store to write.
test.each([
  ['requests get the session that a page has started', 'syncCookiesFromWebView', 'webKit', 'foundation'],
  ['pages get the session that a request has started', 'syncCookiesToWebView', 'foundation', 'webKit'],
] as const)('on an iPhone, %s', async (_, copy, from, to) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const session = { name: 'SESSION', value: '1', domain: 'bank.test' };
  manager.getAllAsArray = jest.fn(async () => [session]);
  const set = jest.spyOn(manager, 'set');
  const handle = createRef<WebViewHandle>();
  show({ ref: handle });
  await handle.current?.[copy]?.();
  expect(manager.getAllAsArray).toHaveBeenCalledWith({ iosCookieStore: from });
  // The cookie is set for the root of its domain, not for the address /a of the page.
  expect(set).toHaveBeenCalledWith('https://bank.test/', session, { iosCookieStore: to });
});

test('a link that opens a new window reaches the system, too', () => {
  show({}).onOpenWindow({ nativeEvent: { targetUrl: 'mailto:aide@bank.test' } });
  expect(opened).toEqual(['mailto:aide@bank.test']);
});

// Each case gives the target of the form, the formtarget of the button, and both values after
// sending. Browsers ignore the case of _blank, so _BLANK must be replaced as well.
test.each([
  ['in the page if the form asks for a new window', '_blank', null, ['_self', null]],
  ['in the page if the button asks for a new window', null, '_BLANK', [null, '_self']],
  ['in the frame that the form names', 'recap', null, ['recap', null]],
])('the answer to a form shows %s', (_name, target, formtarget, expected) => {
  const send: ((event: object) => void)[] = [];
  // The script runs in a context with addEventListener as its only browser function, so it fails
  // here if it needs another one.
  runInNewContext(show({}).injectedJavaScriptBeforeContentLoaded, {
    addEventListener: (_event: 'submit', listener: (event: object) => void) => send.push(listener),
  });
  // Plain objects take the place of the form and its button. Like real elements, they return null
  // for an attribute that is not set.
  const [form, button] = [{ target }, { formtarget }].map((attributes) => {
    const values = new Map<string, string | null>(Object.entries(attributes));
    return {
      getAttribute: (name: string) => values.get(name) ?? null,
      setAttribute: (name: string, value: string) => values.set(name, value),
    };
  });
  send.forEach((listener) => listener({ target: form, submitter: button }));
  expect([form.getAttribute('target'), button.getAttribute('formtarget')]).toEqual(expected);
});

test('opens the store if no application answers to an address', async () => {
  jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => {
    opened.push(url);
    if (url.startsWith('partner:')) {
      throw new Error('No activity found');
    }
  });
  const url = 'intent://sign/5#Intent;scheme=partner;package=com.partner;end';
  // The page is refused at once, before it is known whether an application answers.
  expect(show({}).onShouldStartLoadWithRequest({ url })).toBe(false);
  // Lets the rejected promise settle. Only then can the store be opened.
  await act(async () => {});
  expect(opened).toEqual(['partner://sign/5', 'market://details?id=com.partner']);
});

test.each([
  ['opens again if nothing loads', 0, false],
  ['stays if something loads', 1, true],
])('after a reload on Android, a page %s', (_name, progress, isSame) => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  Object.assign(AppState, { currentState: 'active' });
  const handle = createRef<WebViewHandle>();
  show({ ref: handle });
  // The test renderer returns the same instance for as long as a component stays mounted, so a
  // different one later proves that the view was mounted anew.
  const before = screen.getByTestId('web-view');
  act(() => handle.current?.reload());
  // One report of progress is enough to show that the reload works, and the view must then be left
  // alone.
  if (progress) {
    (before.props as { onLoadProgress: () => void }).onLoadProgress();
  }
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByTestId('web-view') === before).toBe(isSame);
  jest.useRealTimers();
});

// Going back to the answer to a form would send the form again. The request is refused in both
// cases, but only a refusal for the whole page leaves nothing to show, so only then is the first
// page opened.
test.each([
  ['the first page opens again if the customer goes back to the answer to a form', true],
  ['the page stays if this happens in a frame', false],
])('an iPhone sends no form twice: %s', (_name, isTopFrame) => {
  Object.assign(AppState, { currentState: 'active' });
  const stop = jest.spyOn(commands, 'stopLoading');
  const url = 'https://bank.test/a';
  const view = show({});
  const before = screen.getByTestId('web-view');
  act(() => {
    const again = { url, isTopFrame, navigationType: 'formresubmit' };
    expect(view.onShouldStartLoadWithRequest(again)).toBe(false);
  });
  expect(screen.getByTestId('web-view') === before).toBe(!isTopFrame);
  // The first page can have the same address.
  view.onLoadStart({ nativeEvent: { url, canGoBack: false } });
  // Other refused pages are stopped if they start to load anyway. If this refusal were treated the
  // same way, the first page would be stopped while it opens again.
  expect(stop).not.toHaveBeenCalled();
});

test.each(['onContentProcessDidTerminate', 'onRenderProcessGone'])(
  'a page that the phone has ended in the background opens again when the customer returns (%s)',
  (event) => {
    let tell = (_state: AppStateStatus) => {};
    const remove = jest.fn();
    // Keeps the listener, so that the test itself can report the customer's return.
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_name, listener) => {
      tell = listener;
      return { remove };
    });
    show({});
    const ended = screen.getByTestId('web-view');
    act(() => (ended.props as Record<string, () => void>)[event]());
    // Nothing is opened in the background. The ended view stays until the customer is back.
    expect(screen.getByTestId('web-view')).toBe(ended);

    act(() => tell('active'));
    expect(screen.getByTestId('web-view')).not.toBe(ended);
    // The listener has to go once it has done its work, or a later return could open the page once
    // more.
    expect(remove).toHaveBeenCalledTimes(1);
  },
);

describe('a page that the phone ends twice', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // Each case gives the state of the application, the seconds between the two ends, whether there
  // is a message, and what is shown afterwards. The cases with 59 and 61 seconds enclose the limit
  // of one minute.
  test.each<[string, AppStateStatus, number, boolean, string[]]>([
    ['gives way to the message if the customer looks at it', 'active', 59, true, ['message']],
    ['opens again if a minute has passed in between', 'active', 61, true, ['page']],
    ['opens again if it has no message', 'active', 1, false, ['page']],
    ['stays in the background', 'background', 1, true, ['page']],
  ])('%s', (_name, state, seconds, hasMessage, shown) => {
    Object.assign(AppState, { currentState: state });
    const ref = createRef<WebViewHandle>();
    const onPageChange = jest.fn();
    show({ ref, onPageChange, ...(hasMessage && { renderError: () => <View testID="message" /> }) });
    // Looks the view up at each call, because the first end can have replaced it, and the handler
    // of the old view would then be out of date.
    const end = () => {
      const page = screen.getByTestId('web-view').props as { onRenderProcessGone: () => void };
      act(page.onRenderProcessGone);
    };
    const seen = () => [
      ...screen.queryAllByTestId('web-view').map(() => 'page'),
      ...screen.queryAllByTestId('message').map(() => 'message'),
    ];

    end();
    // The first end never leads to the message, not even in front of the customer.
    expect(seen()).toEqual(['page']);
    jest.advanceTimersByTime(seconds * 1000);
    end();
    expect(seen()).toEqual(shown);
    // Otherwise, the back arrow would stay with a page that is gone.
    expect(onPageChange.mock.calls).toEqual(
      shown.includes('message') ? [[{ url: 'about:blank', canGoBack: false }]] : [],
    );

    // A reload must also work from the message, when there is no view that could be reloaded.
    act(() => ref.current?.reload());
    expect(seen()).toEqual(['page']);
  });
});

test.each([
  ['an iPhone enlarges a read-only text like the application', 'ios', 1.35, "'135%'"],
  ['an iPhone enlarges a read-only text to 200 % at most', 'ios', 3.1, "'200%'"],
  ['Android enlarges a read-only text by itself', 'android', 1.35, undefined],
] as const)('%s', (_name, system, scale, size) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(scale);
  const { injectedJavaScript } = show({ source: { html: '<p>500 €</p>' }, isReadOnly: true });
  // The quotes belong to the captured text, because the script assigns a string. A scale of 1.35
  // gives 135 %, and 3.1 would give 310 % but is cut to 200 %. If the script sets no size, there
  // is no match and the result is undefined.
  expect(/webkitTextSizeAdjust=(.*?);/.exec(injectedJavaScript)?.[1]).toBe(size);
});

test('a read-only text is as wide as the phone if it names no width itself', () => {
  const own = '<meta name="viewport" content="width=400">';
  const { html } = show({ source: { html: `${own}<p>500 €</p>` }, isReadOnly: true }).source;
  // The default has to stand before the text's own tag, so that the later one, here with
  // width=400, takes precedence.
  expect(html).toMatch(new RegExp(`<meta name="viewport" content="width=device-width">${own}`));
});

test.each(['ios', 'android'] as const)('a read-only text leads nowhere on %s', (system) => {
  jest.replaceProperty(Platform, 'OS', system);
  // The attribute is in capitals because HTML ignores case, so the tag must be found in this form,
  // too.
  const html = '<!DOCTYPE html><p>500 €</p><meta HTTP-EQUIV="refresh" content="0;url=https://evil.test">';
  const view = show({ source: { html }, isReadOnly: true });
  // The doctype has to stay first, or browsers would switch to quirks mode. The policy follows
  // directly, because a policy in a meta tag doesn't cover what stands before it.
  expect(view.source.html).toMatch(
    /^<!DOCTYPE html><meta http-equiv="Content-Security-Policy" content="default-src data:.*script-src 'none';.*form-action 'none'/,
  );
  // Under its new name, the attribute means nothing to a browser, so the page is not forwarded.
  expect(view.source.html).toContain('<meta data-HTTP-EQUIV="refresh"');
  const mayLoad = (url: string) => view.onShouldStartLoadWithRequest({ url });
  // Only about:blank may load. Even a page of the bank is refused.
  expect(['about:blank', 'https://bank.test/a', 'tel:0899000000', 'data:text/html,a'].map(mayLoad)).toEqual([
    true,
    false,
    false,
    false,
  ]);
  view.onOpenWindow({ nativeEvent: { targetUrl: 'tel:0899000000' } });
  // In an ordinary page, both the tel: request and the new window would have reached the system.
  expect(opened).toEqual([]);
  // On Android, `incognito` would delete the cookies of all pages.
  expect([view.sharedCookiesEnabled, view.incognito]).toEqual([false, system === 'ios']);
});
