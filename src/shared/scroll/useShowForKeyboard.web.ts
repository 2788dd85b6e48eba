import { useEffect } from 'react';

/** Runs `show` if the keyboard moves the focus into a header that is hidden above the window. */
export const useShowForKeyboard = (show: () => void): void => {
  useEffect(() => {
    const showFocused = () => {
      if (document.activeElement && document.activeElement.getBoundingClientRect().bottom <= 0) {
        show();
      }
    };
    document.addEventListener('keyup', showFocused);
    return () => document.removeEventListener('keyup', showFocused);
  }, [show]);
};
