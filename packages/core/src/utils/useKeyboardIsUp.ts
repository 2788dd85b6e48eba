/*
 * Tells a component whether the keyboard is shown. It starts at false, so a keyboard that is
 * already open counts only from its next event.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

export const useKeyboardIsUp = (): boolean => {
  const [isUp, setIsUp] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsUp(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsUp(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return isUp;
};
