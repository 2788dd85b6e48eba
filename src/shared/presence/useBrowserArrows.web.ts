import { dismissSheet, Modal, type ModalSettings } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { useEffect } from 'react';

/**
 * A phone's back key closes what is in front and leaves the screen beneath it alone. A browser's arrows leave that screen
 * at once: the sheet or the message over it goes along.
 */
export const useBrowserArrows = (): void =>
  useEffect(() => {
    const follow = () => {
      const screen = screenInFront();
      const message = Modal.inFront();
      // What the application has left by itself was left before the browser says so. The kit then takes the same screens
      // over from its history, as another state.
      setTimeout(() => {
        if (screen !== screenInFront()) {
          dismissSheet();
          if (message && isOnlyTold(message)) {
            Modal.show({ ...message, modalProps: { ...message.modalProps, isVisible: false } });
            message.onDismiss?.();
          }
        }
      });
    };
    // Before the kit hears of it.
    window.addEventListener('popstate', follow, true);
    return () => window.removeEventListener('popstate', follow, true);
  }, []);

const screenInFront = () => ReactNavigationHelper.getCurrentRoute()?.key;

/** Nobody waits until the customer has closed it. A panel follows its screen by itself. */
const isOnlyTold = ({ modalKind, onUserClose, onDismiss }: ModalSettings): boolean =>
  modalKind !== 'panel' && (!onUserClose || !!onDismiss);
