import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { useAccessibilityInfo } from './screenHooks';

/**
 * Returns the ref of a text field that gets the focus at once. With a screen reader it doesn't, because the
 * keyboard would interrupt what the reader says about the screen.
 */
export const useFocusUnlessSpoken = () => {
  const field = useRef<TextInput>(null);
  const isSpoken = useAccessibilityInfo();
  useEffect(() => {
    if (isSpoken === false) {
      field.current?.focus();
    }
  }, [isSpoken]);
  return field;
};
