import { VirtualKeyboardSignature, signaturePanelProps } from '@zq/authentication-virtual-keyboard';
import { Modal } from '@zq/components';
import { RequestServiceBase, useIsOnTop } from '@zq/core';
import { useEffect, useRef } from 'react';
import { callPage } from './callPage';
import type { WebViewBridgeStore } from './useBridge';

type Props = { webViewBridgeStore: WebViewBridgeStore };

const ID = 'PRI_WebViewBridgeVirtualKeyboardSignatureModal';

/** Panel that asks for the secret code on behalf of a page. The page gets the codes of the pressed keys. */
export const WebViewBridgeVirtualKeyboardSignatureModal = ({
  webViewBridgeStore: { state, dispatch },
}: Props) => {
  const { vkSignatureVisible, vkHtml, webView } = state;
  const showing = useRef(0);
  // Over another screen, customers would take the panel for a part of it, such as the approval of another
  // operation.
  const isOnTop = useIsOnTop();

  useEffect(() => {
    if (!vkSignatureVisible || !webView || !isOnTop) {
      return undefined;
    }
    // A panel that is closing still has events. They must not close the next one, or give the page the codes again.
    let isShown = true;
    const hide = () => {
      if (isShown) {
        isShown = false;
        dispatch({ type: 'hideVKSignature' });
      }
    };
    showing.current++;
    Modal.show({
      uniqueID: ID,
      modalKind: 'panel',
      modalProps: { isVisible: true },
      contentProps: signaturePanelProps,
      onUserClose: hide,
      onDismiss: hide,
      modalChildren: (
        <VirtualKeyboardSignature
          // A new key empties the keypad. Digits that were typed for one operation must not sign the next.
          key={showing.current}
          visible
          html={vkHtml}
          onPressValidate={(crypto, codsec) => {
            if (isShown) {
              hide();
              RequestServiceBase.silenceEarlierReads();
              callPage(webView, 'signatureCvReussie', codsec.join(','), crypto);
            }
          }}
        />
      ),
    });
    return () => {
      isShown = false;
      Modal.close(ID);
    };
  }, [vkSignatureVisible, vkHtml, webView, isOnTop, dispatch]);

  return null;
};
