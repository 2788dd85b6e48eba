import { VirtualKeyboardSignature } from '@zq/authentication-virtual-keyboard';
import { useSignaturePanel } from '@/signature/useSignaturePanel';
import { callPage } from './callPage';
import type { WebViewBridgeStore } from './useBridge';

type Props = { webViewBridgeStore: WebViewBridgeStore };

/** Asks for the secret code in the name of a page, which receives the codes of the keys that were pressed. */
export const WebViewBridgeVirtualKeyboardSignatureModal = ({
  webViewBridgeStore: { state, dispatch },
}: Props) => {
  const hide = () => dispatch({ type: 'hideVKSignature' });
  useSignaturePanel({
    uniqueID: 'PRI_WebViewBridgeVirtualKeyboardSignatureModal',
    modalKind: 'panel',
    isVisible: state.vkSignatureVisible,
    hide,
    onUserClose: hide,
    modalChildren: (
      <VirtualKeyboardSignature
        visible
        html={state.vkHtml}
        onPressValidate={(crypto, codsec) => {
          if (state.webView) {
            callPage(state.webView, 'signatureCvReussie', codsec.join(','), crypto);
          }
          hide();
        }}
      />
    ),
  });
  return null;
};
