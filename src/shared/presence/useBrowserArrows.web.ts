import { dismissSheet, Modal, type ModalSettings } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { useEffect } from 'react';

/**
 * Closes the sheet or the message over a screen when the customer leaves that screen with the browser's
 * arrows. A phone's back key closes only what is in front, and leaves the screen open.
 */
export const useBrowserArrows = (): void =>
  useEffect(() => {
    const follow = () => {
      const screen = screenInFront();
      const message = Modal.inFront();
      // The browser also reports when the application itself has gone back. The screen has changed before
      // that event, so it is the same here, and messages stay.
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
    // `true` has this run before the listener of React Navigation.
    window.addEventListener('popstate', follow, true);
    return () => window.removeEventListener('popstate', follow, true);
  }, []);

const screenInFront = () => ReactNavigationHelper.getCurrentRoute()?.key;

/**
 * True if nothing waits for the customer to close the message. Panels don't count, because they
 * close with their screen.
 */
const isOnlyTold = ({ modalKind, onUserClose, onDismiss }: ModalSettings): boolean =>
  modalKind !== 'panel' && (!onUserClose || !!onDismiss);
