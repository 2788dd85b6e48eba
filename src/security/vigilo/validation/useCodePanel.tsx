import { customSlugify, useAnalyticsContext } from '@zq/analytics';
import { VirtualKeyboardSignature, signaturePanelProps } from '@zq/authentication-virtual-keyboard';
import { Modal } from '@zq/components';
import { useLatest } from '@zq/platform';
import { useEffect } from 'react';

type CodePanel = {
  transactionId: string;
  transactionType?: string;
  isOpen: boolean;
  isBusy: boolean;
  onValidate: (crypto: string, codsec: readonly string[]) => void;
  onClose: () => void;
};

const ID = 'OOB_ValidateTransactionScreen';
const hidePanel = () => Modal.close(ID);

/** Shows the panel for the secret code over the screen. The panel closes with the screen. */
export const useCodePanel = ({ transactionId, transactionType, isOpen, isBusy, ...handlers }: CodePanel) => {
  const { trackScreen, trackClick } = useAnalyticsContext();
  const latest = useLatest(handlers);

  useEffect(() => {
    if (!isOpen) {
      hidePanel();
      return;
    }
    Modal.show({
      uniqueID: ID,
      modalKind: 'panel',
      // Runs as soon as the panel begins to close, so that the screen below reacts to the next press.
      modalProps: { isVisible: true, onModalWillHide: () => latest.current.onClose() },
      modalChildren: (
        <VirtualKeyboardSignature
          key={`vks_${transactionId}`}
          kind="OOB"
          visible
          isLoading={isBusy}
          onPressValidate={(crypto, codsec) => latest.current.onValidate(crypto, codsec)}
        />
      ),
      contentProps: signaturePanelProps,
      onUserClose: () => trackClick.oobAnnulerCodeSecret(customSlugify(transactionType)),
      onDismiss: () => latest.current.onClose(),
    });
    trackScreen.oobSaisieCodeSecret(customSlugify(transactionType));
  }, [isOpen, isBusy, transactionId, transactionType, trackScreen, trackClick, latest]);

  useEffect(() => hidePanel, []);
};
