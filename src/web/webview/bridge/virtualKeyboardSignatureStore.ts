import type { CallingWebView } from './BridgeCall';
import type { BridgeSubStore } from './bridgeState';

export type VirtualKeyboardSignatureState = {
  /** True until a page first opens the panel. */
  initialState: boolean;
  /** HTML text above the keys. */
  vkHtml?: string;
  vkSignatureVisible: boolean;
  /** View of the page that gets the answer. */
  webView: CallingWebView | null;
};

export type VirtualKeyboardSignatureAction =
  | { type: 'setVKSignatureContent'; payload: { html?: string } }
  | { type: 'showVKSignature'; payload: { webView: CallingWebView } }
  | { type: 'hideVKSignature' };

/** State of the panel that asks for the secret code on behalf of a page. */
export const virtualKeyboardSignatureStore: BridgeSubStore<VirtualKeyboardSignatureState> = {
  initialState: { initialState: true, vkSignatureVisible: false, webView: null },
  reducer: (state, action) => {
    switch (action.type) {
      case 'setVKSignatureContent':
        return { ...state, vkHtml: action.payload.html };
      case 'showVKSignature':
        return { ...state, initialState: false, vkSignatureVisible: true, webView: action.payload.webView };
      case 'hideVKSignature':
        return { ...state, initialState: false, vkSignatureVisible: false, webView: null };
      default:
        return state;
    }
  },
};
