import { createContext, useContext } from 'react';
import type { Closing } from './ModalQueue';
import { modalSettingsDefault, type ModalSettings } from './settings';

type ModalHost = {
  /** The request that is on screen, or was last. */
  modalSettings: ModalSettings;
  setModalSettings: (settings: ModalSettings) => void;
  /** Closes the modal on screen; only the value `true` also drops those that wait. */
  closeModal: (all?: unknown) => Closing;
  /** Draws modals no more, until the function that it gives is called: somebody else does. */
  leaveToOther: () => () => void;
};

export const ModalContext = createContext<ModalHost>({
  modalSettings: modalSettingsDefault,
  setModalSettings: () => {},
  // oxlint-disable-next-line unicorn/no-thenable
  closeModal: () => ({ then: () => {} }),
  leaveToOther: () => () => {},
});

export const useModalContext = (): ModalHost => useContext(ModalContext);
