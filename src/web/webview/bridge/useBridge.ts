import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { AuthenticationQueueManager } from '@zq/authentication';
import { parseJson, toLiteral } from '@zq/core';
import {
  crashlytics,
  recordOnce,
  useLatest,
  type PageState,
  type WebViewHandle,
  type WebViewSource,
} from '@zq/platform';
import { useContext, useMemo, useReducer, useRef, type RefObject } from 'react';
import { isSiteOfBuild } from '@/links/foreignPages';
import { isBeingDecided } from '@/security/vigilo/validation/earlyDecisions';
import type { Navigation } from '@/shared/navigation/routes';
import { createSignInCheck } from '@/shared/session/session';
import type { BridgeCall, CallingWebView } from './BridgeCall';
import { initialState, reducer } from './bridgeState';
import { isAct, mayCall, mayHaveSigned, originOf } from './callers';
import { untilInSight } from './isOutOfSight';
import { methodNames, type MethodName } from './methodNames';
import { toText } from './toText';

type BridgeUser = {
  source: WebViewSource;
  onClose?: () => void;
};

export type WebViewBridgeStore = Pick<BridgeCall, 'state' | 'dispatch'>;

/**
 * Lets the pages of one web view call the application. Returns the props for the view, and the store for
 * `BridgeOverlays`.
 */
export const useBridge = (view: RefObject<WebViewHandle | null>, { source, onClose }: BridgeUser) => {
  const [state, dispatch] = useReducer(reducer, initialState);
  const navigation = useContext(NavigationContext) as unknown as Navigation | undefined;
  const route = useContext(NavigationRouteContext);

  const signIns = useRef<BridgeCall['signIns']>({ underWay: null }).current;

  const latest = useLatest({ state, source, navigation, route, onClose });

  const onMessage = useRef((text: string, { url }: PageState) => {
    const { source, ...context } = latest.current;
    const call = readCall(text);
    const isWrittenHere = 'html' in source;
    if (call && mayCall(call.name, url, isWrittenHere)) {
      void run(call.name, {
        ...context,
        parameters: call.parameters,
        dispatch,
        signIns,
        webview: onlyFor(originOf(url), view),
        isOfOwnSite: isSiteOfBuild(url),
        mayHaveSigned: mayHaveSigned(url, isWrittenHere),
      });
    } else if (call) {
      // The bank may have moved the page to a site that this version doesn't know. All its buttons are then dead.
      recordOnce(`A page of ${originOf(url)} may not call ${call.name}`, 'useBridge#onMessage');
    }
  }).current;

  const webViewBridgeStore: WebViewBridgeStore = useMemo(() => ({ state, dispatch }), [state]);
  return [{ injectedJavaScript: bridgeScript, onMessage }, webViewBridgeStore] as const;
};

/** Function by which a page calls a method. It sends the name, and the parameters as JSON. */
const CALL = `(method, parameters) =>
  window.ReactNativeWebView.postMessage(JSON.stringify({ nativeInteraction: method, parameters }))`;

/** Script that runs before those of the page. It tells the page which methods exist, and how to call them. */
const bridgeScript = `
  window.availableNativeMethods = ${JSON.stringify(methodNames)};
  window.native_interaction_method = ${CALL};
  true;`;

/**
 * Script that gives the function to a page again. Some pages ask for it once they are ready, after they have
 * removed the first one.
 */
export const handOverScript = `if (window.setNativeInteractionMethod) {
  window.setNativeInteractionMethod(${CALL});
}`;

/**
 * Returns the call in a message of a page. Returns undefined if the message calls nothing, or can't be read.
 */
const readCall = (text: string): { name: MethodName; parameters: BridgeCall['parameters'] } | undefined => {
  const message = parseJson(text) as { nativeInteraction?: unknown; parameters?: string } | null | undefined;
  const name = methodNames.find((known) => known === message?.nativeInteraction);
  const parameters = name && parseJson(message?.parameters ?? '{}');
  return name && parameters && typeof parameters === 'object'
    ? { name, parameters: parameters as BridgeCall['parameters'] }
    : undefined;
};

const run = async (name: MethodName, call: BridgeCall) => {
  try {
    const hasSignedIn = createSignInCheck();
    if (isAct(name)) {
      // Otherwise, a page that asks again by itself would cover each page to which the customer goes.
      if (!isForOpenApproval(name, call)) {
        await untilInSight(call.route);
      }
      AuthenticationQueueManager.noteCallOfPage();
    }
    const { methods } = await import('./onDemand');
    await methods[name]({ ...call, hasSignedIn: hasSignedIn() });
  } catch (error) {
    crashlytics.recordError(error, name);
  }
};

/** True if the customer has already opened the operation for which a page needs their approval. */
const isForOpenApproval = (name: MethodName, { parameters }: BridgeCall) =>
  name === 'signatureOOBV' && isBeingDecided(toText(parameters.transactionId));

/**
 * Returns a view that only answers pages of this origin. When a late answer arrives, the view may show
 * another site.
 */
const onlyFor = (origin: string, view: RefObject<WebViewHandle | null>): CallingWebView => ({
  injectJavaScript: (script) =>
    view.current?.injectJavaScript(`if (location.origin === ${toLiteral(origin)}) {\n${script}\n}\ntrue;`),
  goBack: () => view.current?.goBack(),
  syncCookiesFromWebView: view.current?.syncCookiesFromWebView,
  syncCookiesToWebView: view.current?.syncCookiesToWebView,
});
