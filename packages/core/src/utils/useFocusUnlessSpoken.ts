import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { useAccessibilityInfo } from './screenHooks';

/** The keyboard opens at once, but not over what a screen reader is about to say. */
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
