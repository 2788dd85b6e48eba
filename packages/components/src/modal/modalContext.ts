import { createContext, useContext } from 'react';
import type { Closing } from './ModalQueue';
import { modalSettingsDefault, type ModalSettings } from './settings';

type ModalHost = {
  /** Modal on screen, or the last one if none is. */
  modalSettings: ModalSettings;
  setModalSettings: (settings: ModalSettings) => void;
  /** Closes the modal on screen. Only the value `true` also drops those that wait. */
  closeModal: (all?: unknown) => Closing;
  /** Id of the `ModalPlace` that draws the modals. Undefined if the host draws them itself. */
  place?: string;
  /** Makes a `ModalPlace` draw the modals, until a newer one opens. Returns a function that removes it. */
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
