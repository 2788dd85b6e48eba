import { VirtualKeyboardSignature, signaturePanelProps } from '@zq/authentication-virtual-keyboard';
import { useModalContext } from '@zq/components';
import { RequestServiceBase } from '@zq/core';
import { useEffect, useRef } from 'react';
import { useIsOnTop } from '@/security/signature/useSignatureHost';
import { callPage } from './callPage';
import type { WebViewBridgeStore } from './useBridge';

type Props = { webViewBridgeStore: WebViewBridgeStore };

const PANEL = {
  uniqueID: 'PRI_WebViewBridgeVirtualKeyboardSignatureModal',
  modalKind: 'panel',
  modalProps: { isVisible: false },
} as const;

/** Asks for the secret code in the name of a page, which receives the codes of the keys that were pressed. */
export const WebViewBridgeVirtualKeyboardSignatureModal = ({
  webViewBridgeStore: { state, dispatch },
}: Props) => {
  const { vkSignatureVisible, vkHtml, webView } = state;
  const { setModalSettings } = useModalContext();
  const showing = useRef(0);
  // Over an operation to approve, say, the customer would take it for that one's.
  const isOnTop = useIsOnTop();

  useEffect(() => {
    if (!vkSignatureVisible || !webView || !isOnTop) {
      return undefined;
    }
    // What is heard of a panel that leaves must not close the next one.
    let isShown = true;
    const hide = () => {
      if (isShown) {
        dispatch({ type: 'hideVKSignature' });
      }
    };
    showing.current++;
    setModalSettings({
      ...PANEL,
      modalProps: { isVisible: true },
      contentProps: signaturePanelProps,
      onUserClose: hide,
      onDismiss: hide,
      modalChildren: (
        <VirtualKeyboardSignature
          // What was typed for one operation never signs the next.
          key={showing.current}
          visible
          html={vkHtml}
          onPressValidate={(crypto, codsec) => {
            RequestServiceBase.noteOrder();
            callPage(webView, 'signatureCvReussie', codsec.join(','), crypto);
            hide();
          }}
        />
      ),
    });
    return () => {
      isShown = false;
      setModalSettings(PANEL);
    };
  }, [vkSignatureVisible, vkHtml, webView, isOnTop, dispatch, setModalSettings]);

  return null;
};
