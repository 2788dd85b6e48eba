/*
 * Links the secret code store to the keypad in both directions: the summary page and service
 * prefix go in, and the validated input comes back to the store.
 */
import { VirtualKeyboardSignature, signaturePanelProps } from '@zq/authentication-virtual-keyboard';
import { observer } from 'mobx-react-lite';
import { useStores } from '@/shared/store/access';
import { useSignaturePanel } from './useSignaturePanel';

/** Panel that asks for the secret code. */
export const SignatureVkModal = observer(() => {
  const { vkSignatureStore: store } = useStores().signatureStore;
  const { isVKVisible, htmlContent, vkSasServicePrefix } = store;
  // A new `showing` value changes the key, so React mounts a new keypad without the state of the
  // previous one.
  useSignaturePanel({
    store,
    uniqueID: 'PRI_SignatureModal',
    modalKind: 'panel',
    isVisible: isVKVisible,
    hide: store.hideModal,
    onUserClose: store.hideModal,
    contentProps: signaturePanelProps,
    modalChildren: (
      <VirtualKeyboardSignature
        key={store.showing}
        visible
        html={htmlContent}
        sasServicePrefix={vkSasServicePrefix}
        onPressValidate={(crypto, codsec) => {
          // Hides before storing, so code that reacts to the stored input finds the panel already
          // closed.
          store.hideModal();
          store.handleVkSignUserInputs(crypto, codsec);
        }}
      />
    ),
  });
  return null;
});
