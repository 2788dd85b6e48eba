import { createContext, useContext } from 'react';
import type { Closing } from './ModalQueue';
import { modalSettingsDefault, type ModalSettings } from './settings';

type ModalHost = {
  /** The request that is on screen, or was last. */
  modalSettings: ModalSettings;
  setModalSettings: (settings: ModalSettings) => void;
  /** Closes the modal on screen; only the value `true` also drops those that wait. */
  closeModal: (all?: unknown) => Closing;
  /** Where modals are drawn, unless that is the host's own place. */
  place?: string;
  /** The newest place draws them, until the function is called that this gives. */
  openPlace: (id: string) => () => void;
};

export const ModalContext = createContext<ModalHost>({
  modalSettings: modalSettingsDefault,
  setModalSettings: () => {},
  // oxlint-disable-next-line unicorn/no-thenable
  closeModal: () => ({ then: () => {} }),
  openPlace: () => () => {},
});

export const useModalContext = (): ModalHost => useContext(ModalContext);
