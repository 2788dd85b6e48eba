import { Modal, type ModalSettings } from '@zq/components';
import { useEffect } from 'react';

type Panel = Omit<ModalSettings, 'modalProps' | 'onDismiss'> & {
  isVisible: boolean;
  /** Counts how often it was shown: what is heard of a panel that leaves must not close the next one. */
  store: { readonly showing: number };
  /** Tells the store that the panel is gone, whoever has closed it. */
  hide: () => void;
};

/** Draws in the one modal host what a store shows, for as long as the component is there. */
export const useSignaturePanel = ({ isVisible, store, hide, onUserClose, ...settings }: Panel): void => {
  const { uniqueID, modalKind } = settings;
  const { showing } = store;

  useEffect(() => {
    if (isVisible) {
      const ifLatest = (tell?: () => void) => () => {
        if (store.showing === showing) {
          tell?.();
        }
      };
      Modal.show({
        ...settings,
        modalProps: { isVisible, onModalHide: ifLatest(hide) },
        onUserClose: ifLatest(onUserClose),
        onDismiss: ifLatest(hide),
      });
    }
  });

  useEffect(
    () =>
      // Without `onModalHide`: a panel that is only put aside while its screen is covered comes back.
      isVisible ? () => Modal.show({ uniqueID, modalKind, modalProps: { isVisible: false } }) : undefined,
    [isVisible, modalKind, uniqueID],
  );
};
