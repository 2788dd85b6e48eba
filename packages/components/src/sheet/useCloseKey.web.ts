import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/**
 * While `isOpen` is true, Escape runs `onClose`, but only if the focus is inside `view`. So a modal above
 * closes first.
 */
export const useCloseKey = (isOpen: boolean, view: RefObject<View | null>, onClose: () => void): void =>
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const closeOnEscape = ({ key }: KeyboardEvent) => {
      if (isOpen && key === 'Escape') {
        onClose();
      }
    };
    element.addEventListener('keydown', closeOnEscape);
    return () => element.removeEventListener('keydown', closeOnEscape);
  }, [isOpen, view, onClose]);
