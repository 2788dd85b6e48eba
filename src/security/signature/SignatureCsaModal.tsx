/*
 * Connects the SMS code store to the shared panel hook and renders nothing itself.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/shared/store/access';
import { SmsCodePanel } from './SmsCodePanel';
import { useSignaturePanel } from './useSignaturePanel';

/** Panel that asks for a code sent by SMS. */
export const SignatureCsaModal = observer(() => {
  const { csaSignatureStore: store } = useStores().signatureStore;
  // When `showing` changes, the key makes React mount a new `SmsCodePanel`, which drops the typed
  // code.
  useSignaturePanel({
    store,
    uniqueID: 'SignatureCsaModal',
    modalKind: 'panel',
    isVisible: store.isCsaVisible,
    hide: store.hideCsaModal,
    onUserClose: store.hideCsaModal,
    modalChildren: <SmsCodePanel key={store.showing} store={store} />,
  });
  return null;
});
