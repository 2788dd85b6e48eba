import {
  useCallback,
  useEffect,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type CSSProperties,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { openLink } from '../links/openLink';
import { useLatest } from '../useLatest';
import { SHOW_ANSWERS_IN_PAGE } from './answersInPage';
import { ReadOnlyPage } from './ReadOnlyPage';
import type { WebViewProps, WebViewSource } from './types';

/**
 * Shows a web page inside the application. Scripts, messages and links work only for pages of the
 * application's own origin. A browser gives no access to others.
 */
export const WebView = (props: WebViewProps) => {
  const { source, isReadOnly } = props;
  return isReadOnly && 'html' in source ? (
    <ReadOnlyPage key={source.html} {...props} html={source.html} />
  ) : (
    // Another source is another page, with a history of its own.
    <Frame key={JSON.stringify(source)} {...props} />
  );
};

const Frame = (props: WebViewProps) => {
  const { ref, source, title, scrollEnabled = true, renderLoading, renderError } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const name = useId();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [ownTitle, setOwnTitle] = useState('');
  // Every page opens in a frame of its own. In the same frame, it would add a step to the browser's history,
  // which belongs to the application.
  const [{ visit, links, hadFocus }, setVisit] = useState<Visit>({ visit: 0, links: [], hadFocus: false });
  const address = links.at(-1);

  // Latest handlers, for calls that the page makes later.
  const latest = useLatest(props);

  // Places ("#/…") of the open page that the customer has left for another place in the same page.
  const places = useRef<string[]>([]);

  const page = () => ({
    url: readable(frame.current)?.location.href ?? address ?? addressOf(source),
    canGoBack: links.length + places.current.length > 0,
  });
  const latestPage = useLatest(page);

  const goToPlace = useCallback(
    (place: string) => {
      readable(frame.current)?.location.replace(place);
      latest.current.onPageChange?.(latestPage.current());
    },
    [latest, latestPage],
  );

  const open = (change: (links: string[]) => string[]) => {
    const isFocused = !!frame.current?.parentElement?.contains(document.activeElement);
    places.current = [];
    setState('loading');
    setVisit((now) => ({ visit: now.visit + 1, links: change(now.links), hadFocus: isFocused }));
  };

  // Callers keep this handle, so it must always refer to the current page.
  useImperativeHandle(
    ref,
    () => ({
      injectJavaScript: (script) => runIn(readable(frame.current), script),
      postMessage: (text) => readable(frame.current)?.postMessage(text),
      reload: () => open((pages) => pages),
      goBack: () => {
        const place = places.current.pop();
        if (place) {
          goToPlace(place);
        } else if (latestPage.current().canGoBack) {
          open((pages) => pages.slice(0, -1));
        }
      },
      requestFocus: () => frame.current?.focus(),
    }),
    [goToPlace, latestPage],
  );

  const letSpeak = (content: Content | undefined) => {
    if (content && !content.ReactNativeWebView) {
      content.ReactNativeWebView = { postMessage: (text) => latest.current.onMessage?.(text, page()) };
      runIn(content, props.injectedJavaScriptBeforeContentLoaded);
    }
  };

  // A new frame already has the window of its page. What is set now is there before the page's own scripts
  // run.
  // oxlint-disable-next-line react/exhaustive-deps -- once for each visit
  useLayoutEffect(() => letSpeak(readable(frame.current)), [visit]);

  useEffect(() => {
    latest.current.onLoadStart?.();
    if (!address) {
      sendForm(source, name);
    }
    // oxlint-disable-next-line react/exhaustive-deps -- once for each visit
  }, [visit]);

  // The page takes the focus of its screen, or that of the page before. Otherwise, a screen reader would say
  // nothing.
  useEffect(() => {
    const takeFocus = () => {
      const { activeElement, body } = document;
      if (activeElement === body ? hadFocus : activeElement?.contains(frame.current)) {
        frame.current?.focus({ preventScroll: true });
      }
    };
    if (state !== 'loaded') {
      return undefined;
    }
    takeFocus();
    document.addEventListener('focusin', takeFocus);
    return () => document.removeEventListener('focusin', takeFocus);
  }, [state, hadFocus]);

  const followLink = (event: MouseEvent) => {
    const link = (event.target as Element).closest<HTMLAnchorElement>('a[href]');
    // The page handles this link itself.
    if (!link || event.defaultPrevented || link.protocol === 'javascript:' || link.hasAttribute('download')) {
      return;
    }
    event.preventDefault();
    const { href = '' } = readable(frame.current)?.location ?? {};
    if (link.href.startsWith(`${href.split('#')[0]}#`)) {
      // Without a "#", the way back to this place would load the page again.
      places.current.push(href.includes('#') ? href : `${href}#`);
      goToPlace(link.href);
    } else if (!/^https?:/.test(link.href)) {
      void openLink(link.href);
    } else if (latest.current.shouldLoad?.({ url: link.href }) ?? true) {
      open((pages) => [...pages, link.href]);
    }
  };

  const handleLoad = () => {
    const content = readable(frame.current);
    if (content?.location.href === 'about:blank') {
      return;
    }
    if (content) {
      // The answer to a form comes in a new window object, which lacks `ReactNativeWebView`.
      letSpeak(content);
      runIn(content, props.injectedJavaScript);
      // Added last, so that the page's own listeners run first.
      content.addEventListener('click', followLink);
      runIn(content, SHOW_ANSWERS_IN_PAGE);
    }
    // If a page doesn't arrive, a browser shows one of its own, which it doesn't let us read.
    const hasFailed = !content && new URL(page().url, window.location.href).origin === window.location.origin;
    setOwnTitle(content?.document.title ?? '');
    setState(hasFailed ? 'failed' : 'loaded');
    if (hasFailed) {
      const code = navigator.onLine ? -1 : NOT_CONNECTED;
      props.onError?.({ code, description: 'Le serveur ne répond pas.' });
    }
    props.onPageChange?.(page());
    props.onLoadEnd?.();
  };

  const content =
    address || !('html' in source) ? { src: address ?? openedBySrc(source) } : { srcDoc: source.html };

  return (
    <View style={[styles.view, props.style]}>
      {/* oxlint-disable-next-line react/iframe-missing-sandbox -- a browser shows no PDF file in a sandbox */}
      <iframe
        key={visit}
        ref={frame}
        name={name}
        title={title ?? (ownTitle || 'Page web')}
        scrolling={scrollEnabled ? 'auto' : 'no'}
        style={state === 'loaded' ? SHOWN : HIDDEN}
        onLoad={handleLoad}
        {...content}
      />
      {state === 'loading' && <View style={StyleSheet.absoluteFill}>{renderLoading?.()}</View>}
      {state === 'failed' && <View style={StyleSheet.absoluteFill}>{renderError?.()}</View>}
    </View>
  );
};

type Visit = {
  visit: number;
  links: string[];
  /** True if the focus was in the page before. */
  hadFocus: boolean;
};

type Content = Window & {
  ReactNativeWebView?: { postMessage: (text: string) => void };
  eval: (script: string) => unknown;
  reportError: (error: unknown) => void;
};

/** Returns the window of a page, or undefined if the browser gives no access to it. */
const readable = (frame: HTMLIFrameElement | null) =>
  frame?.contentDocument ? (frame.contentWindow as Content) : undefined;

/** Runs a script in a page. An error in it stays in the page, as on a phone. */
const runIn = (content: Content | undefined, script = '') => {
  try {
    content?.eval(script);
  } catch (error) {
    content?.reportError(error);
  }
};

const addressOf = (source: WebViewSource) => ('uri' in source ? source.uri : 'about:srcdoc');

const isForm = (source: WebViewSource) => 'uri' in source && source.method === 'POST';

const openedBySrc = (source: WebViewSource) => (isForm(source) ? undefined : addressOf(source));

/** Sends a POST request with a form. There is no other way to show its answer in a frame. */
const sendForm = (source: WebViewSource, frameName: string) => {
  if (!('uri' in source) || source.method !== 'POST') {
    return;
  }
  const form = document.createElement('form');
  Object.assign(form, { action: source.uri, method: 'POST', target: frameName, hidden: true });
  new URLSearchParams(source.body).forEach((value, name) => {
    form.append(Object.assign(document.createElement('input'), { name, value }));
  });
  document.body.append(form);
  form.submit();
  form.remove();
};

/** Code that an iPhone reports if it has no connection. */
const NOT_CONNECTED = -1009;

/** Without `minHeight`, a frame would never be lower than 150 points. */
const SHOWN: CSSProperties = { flex: 1, minHeight: 0, width: '100%', border: 'none' };
const HIDDEN: CSSProperties = { ...SHOWN, visibility: 'hidden' };

const styles = StyleSheet.create({ view: { flex: 1 } });
