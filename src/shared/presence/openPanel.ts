import { Modal, type ModalSettings } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { rememberStep } from './useIsAtStep';

export type PanelSettings = Omit<ModalSettings, 'modalKind' | 'modalProps'> & {
  modalProps?: Omit<ModalSettings['modalProps'], 'isVisible'>;
};

const { navigationRef, getCurrentRoute } = ReactNavigationHelper;

/**
 * Raises a panel over the screen in front, to which it belongs: it goes when the customer leaves that screen, say by
 * the browser's arrow. A sign-in or an approval only covers them, and both are there again afterwards.
 * Gives the function that closes it.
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
