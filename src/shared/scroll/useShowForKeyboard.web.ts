import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * Runs `show` if the keyboard moves the focus into a header that is hidden above the window or under the
 * status bar.
 */
export const useShowForKeyboard = (show: () => void): void => {
  const { top } = useSafeAreaInsets();
  useEffect(() => {
    const showFocused = () => {
      if (document.activeElement && document.activeElement.getBoundingClientRect().bottom <= top) {
        show();
      }
    };
    document.addEventListener('keyup', showFocused);
    return () => document.removeEventListener('keyup', showFocused);
  }, [show, top]);
};
