import { useEffect } from 'react';

/** A browser's keyboard also walks through a header that has slid out of sight: it has to come back. */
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
