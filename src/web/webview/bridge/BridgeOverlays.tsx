import { SignatureModal } from '@/security/signature/SignatureModal';
import type { WebViewBridgeStore } from './useBridge';
import { WebViewBridgePopin } from './WebViewBridgePopin';
import { WebViewBridgeShowDatePicker } from './WebViewBridgeShowDatePicker';
import { WebViewBridgeVirtualKeyboardSignatureModal } from './WebViewBridgeVirtualKeyboardSignatureModal';
import { WebViewFullScreenOverlay } from './WebViewFullScreenOverlay';

/** Elements that the methods of a page draw over it. */
export const BridgeOverlays = (props: { webViewBridgeStore: WebViewBridgeStore }) => (
  <>
    <WebViewBridgeShowDatePicker {...props} />
    <WebViewBridgeVirtualKeyboardSignatureModal {...props} />
    <SignatureModal />
    <WebViewBridgePopin {...props} />
    <WebViewFullScreenOverlay {...props} />
  </>
);
