/*
 * Passes the current message to the shared panel hook, and gives the button and the customer's own
 * closing the same handler.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/shared/store/access';
import { useSignaturePanel } from './useSignaturePanel';

/** Message that explains why something can't be signed. */
export const SignatureErrorModal = observer(() => {
  const { errorSignatureStore: store } = useStores().signatureStore;
  const { isErrorVisible, errorMessage, postAction } = store;
  // Hides first: if `postAction` shows another message at once, hiding afterwards would make that
  // one disappear.
  const close = () => {
    store.hideModal();
    postAction?.();
  };
  useSignaturePanel({
    store,
    uniqueID: 'SignatureErrorModal',
    modalKind: 'error',
    isVisible: isErrorVisible,
    hide: store.hideModal,
    onUserClose: close,
    modalChildren: errorMessage,
    contentProps: { primaryButton: { text: 'Fermer', onPress: close } },
  });
  return null;
});
