import { useEffect, type RefObject } from 'react';
import { BackHandler, type View } from 'react-native';

/** While `isOpen` is true, the phone's back key runs `onClose` instead of leaving the screen. */
export const useCloseKey = (isOpen: boolean, _view: RefObject<View | null>, onClose: () => void): void =>
  useEffect(() => {
    if (!isOpen) {
      return undefined;
    }
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      onClose();
      return true;
    });
    return () => listener.remove();
  }, [isOpen, onClose]);
