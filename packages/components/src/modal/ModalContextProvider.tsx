import { useCallback, useLayoutEffect, useMemo, useState, type PropsWithChildren } from 'react';
import { CommonModal } from './CommonModal';
import { Modal } from './Modal';
import { ModalContext } from './modalContext';
import { ModalQueue } from './ModalQueue';
import { modalSettingsDefault } from './settings';

/** The one modal host of the application. */
export const ModalContextProvider = ({ children }: PropsWithChildren) => {
  const [modalSettings, setModalSettings] = useState(modalSettingsDefault);
  const [queue] = useState(() => new ModalQueue(setModalSettings));
  const [others, setOthers] = useState(0);
  const leaveToOther = useCallback(() => {
    setOthers((count) => count + 1);
    return () => setOthers((count) => count - 1);
  }, []);

  // Ready before the effects of the screens below, which may already ask for a modal.
  useLayoutEffect(() => {
    const actions = {
      show: queue.request,
      closeAll: () => void queue.close(true),
      isWanted: queue.has,
      inFront: queue.inFront,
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
      leaveToOther,
    }),
    [modalSettings, queue, leaveToOther],
  );

  return (
    <ModalContext value={host}>
      {children}
      {/* Modules load at their first use: until a modal is asked for, only the queue is there. */}
      {modalSettings !== modalSettingsDefault && others === 0 && <CommonModal />}
    </ModalContext>
  );
};
