import { useModalContext, type ModalSettings } from '@zq/components';
import { useEffect } from 'react';

type Panel = Omit<ModalSettings, 'modalProps' | 'onDismiss'> & {
  isVisible: boolean;
  /** Tells the store that the panel is gone, whoever has closed it. */
  hide: () => void;
};

/** Draws in the one modal host what a store shows, for as long as the component is there. */
export const useSignaturePanel = ({ isVisible, hide, ...settings }: Panel): void => {
  const { setModalSettings } = useModalContext();
  const { uniqueID, modalKind } = settings;

  useEffect(() => {
    if (isVisible) {
      setModalSettings({
        ...settings,
        modalProps: { isVisible, onModalHide: hide },
        onDismiss: hide,
      });
    }
  });

  useEffect(
    () =>
      // Without `onModalHide`: a panel that is only put aside while its screen is covered comes back.
      isVisible
        ? () => setModalSettings({ uniqueID, modalKind, modalProps: { isVisible: false } })
        : undefined,
    [isVisible, modalKind, setModalSettings, uniqueID],
  );
};
