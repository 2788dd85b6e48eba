/*
 * Lets tests call a bridge method as a page would, without a web view. Injected scripts gather in
 * `answers`, and actions pass through the real reducer into `state`, which the next call receives.
 */
import type { BridgeCall } from './BridgeCall';
import { initialState, reducer } from './bridgeState';
import type { BridgeMethods } from './methodNames';
import { methods } from './methods';

/** Creates a page for tests. It calls methods, and collects the answers. */
export const createPage = () => {
  const page = {
    answers: [] as string[],
    state: initialState,
    dispatch: (action: Parameters<BridgeCall['dispatch']>[0]) => {
      page.state = reducer(page.state, action);
    },
    // Calls share a sign-in only if `context`, which is spread last and replaces the defaults,
    // gives them the same `signIns`.
    call: async (
      name: keyof BridgeMethods,
      parameters: unknown = {},
      context: Partial<BridgeCall> = {},
    ): Promise<void> =>
      methods[name]?.({
        webview: { injectJavaScript: (script) => page.answers.push(script), goBack: () => {} },
        parameters: parameters as BridgeCall['parameters'],
        isOfOwnSite: true,
        mayHaveSigned: true,
        state: page.state,
        signIns: { underWay: null },
        dispatch: page.dispatch,
        ...context,
      }),
  };
  return page;
};
