import { Modal, type ModalSettings } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { rememberStep } from './useIsAtStep';

export type PanelSettings = Omit<ModalSettings, 'modalKind' | 'modalProps'> & {
  modalProps?: Omit<ModalSettings['modalProps'], 'isVisible'>;
};

const { navigationRef, getCurrentRoute } = ReactNavigationHelper;

/**
 * Opens a panel that belongs to the screen in front. The panel closes when the customer leaves that screen,
 * for example with the browser's back button. A sign-in or an approval over the screen only hides it for that
 * time. Returns the function that closes the panel.
 */
export const openPanel = (settings: PanelSettings): (() => void) => {
  const { uniqueID } = settings;
  const show = (isVisible: boolean) =>
    Modal.show({ ...settings, modalKind: 'panel', modalProps: { ...settings.modalProps, isVisible } });
  const screen = getCurrentRoute()?.key;
  const isAtStep = rememberStep();
  let isCovered = false;

  const close = () => {
    stopFollowing();
    show(false);
  };
  const follow = () => {
    const isClosed = !isCovered && !Modal.isWanted(uniqueID);
    if (isClosed || !isAtStep()) {
      close();
      return;
    }
    const wasCovered = isCovered;
    isCovered = getCurrentRoute()?.key !== screen;
    if (isCovered !== wasCovered) {
      show(!isCovered);
    }
  };
  const stopFollowing = navigationRef.addListener('state', follow);
  show(true);
  return close;
};
