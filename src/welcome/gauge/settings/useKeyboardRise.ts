import { isIOS } from '@zq/core';
import { useEffect, useRef, useState } from 'react';
import { Animated, Dimensions, Keyboard, type KeyboardMetrics, type View } from 'react-native';

const DURATION_MS = 300;
/** Between the form and the keyboard. */
const GAP = 24;

// Android tells of its keyboard only once it is there.
const [SHOWN, HIDDEN] = isIOS
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Keeps the end of a form, where its fields are, above a phone's keyboard, which covers the page. */
export const useKeyboardRise = () => {
  const content = useRef<View>(null);
  const [translateY] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const slideTo = (toValue: number) =>
      Animated.timing(translateY, { toValue, duration: DURATION_MS, useNativeDriver: true }).start();

    const subscriptions = [
      Keyboard.addListener(SHOWN, ({ endCoordinates }) =>
        content.current?.measureInWindow((_x, top, _width, height) =>
          slideTo(Math.min(topOf(endCoordinates) - GAP - (top + height), 0)),
        ),
      ),
      Keyboard.addListener(HIDDEN, () => slideTo(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [translateY]);

  return { content, rise: { transform: [{ translateY }] } };
};

/** Android's height leaves out the system's bar below the keyboard; an iPhone may not tell where the keyboard stands. */
const topOf = ({ height, screenY }: KeyboardMetrics) =>
  isIOS ? Dimensions.get('window').height - height : screenY;
