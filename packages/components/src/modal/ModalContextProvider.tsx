import { useCallback, useLayoutEffect, useMemo, useState, type PropsWithChildren } from 'react';
import { CommonModal } from './CommonModal';
import { Modal } from './Modal';
import { ModalContext } from './modalContext';
import { ModalQueue } from './ModalQueue';
import { modalSettingsDefault } from './settings';

/** Host of all modals. The application has only one. */
export const ModalContextProvider = ({ children }: PropsWithChildren) => {
  const [modalSettings, setModalSettings] = useState(modalSettingsDefault);
  const [queue] = useState(() => new ModalQueue(setModalSettings));
  const [places, setPlaces] = useState<readonly string[]>([]);
  const place = places.at(-1);
  const openPlace = useCallback((id: string) => {
    setPlaces((open) => [...open, id]);
    return () => setPlaces((open) => open.filter((other) => other !== id));
  }, []);

  // Must run before the effects of the screens below, which may already open a modal.
  useLayoutEffect(() => {
    const actions = {
      show: queue.request,
      closeAll: () => void queue.close(true),
      isWanted: queue.has,
      inFront: queue.inFront,
      yieldToScreen: queue.yieldToScreen,
    };
    Modal.modalActionsRef = actions;
    return () => {
      if (Modal.modalActionsRef === actions) {
        Modal.modalActionsRef = null;
      }
    };
  }, [queue]);

  const host = useMemo(
    () => ({
      modalSettings,
      setModalSettings: queue.request,
      closeModal: queue.close,
      place,
      openPlace,
    }),
    [modalSettings, queue, place, openPlace],
  );

  return (
    <ModalContext value={host}>
      {children}
      {/* Modules load at first use, so the code that draws modals loads with the first modal. */}
      {modalSettings !== modalSettingsDefault && !place && <CommonModal />}
    </ModalContext>
  );
};
