import { Modal, type ModalSettings } from '@zq/components';
import { useEffect } from 'react';

type Panel = Omit<ModalSettings, 'modalProps' | 'onDismiss'> & {
  isVisible: boolean;
  /**
   * `showing` counts how often the panel has opened. A late event of an earlier panel must
   * not close the next one.
   */
  store: { readonly showing: number };
  /** Runs when the panel has closed, whether the customer or the application did it. */
  hide: () => void;
};

/** Shows a store's panel in the modal host while the store wants it and the component is mounted. */
export const useSignaturePanel = ({ isVisible, store, hide, onUserClose, ...settings }: Panel): void => {
  const { uniqueID } = settings;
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
      // `Modal.close` runs no callback, so the store still wants the panel. If another screen only covers this one,
      // the panel comes back afterwards.
      isVisible ? () => Modal.close(uniqueID) : undefined,
    [isVisible, uniqueID],
  );
};
