import { useEffect, useRef, useState, type RefObject } from 'react';
import { Animated, Dimensions, Keyboard, Platform, type ScrollView, type View } from 'react-native';

const DURATION_MS = 300;
/** Space between the form and the keyboard. */
const GAP = 24;

/**
 * Keeps the end of a form, where its fields are, visible above the keyboard. An iPhone's keyboard covers the
 * page, so the form moves up. Android's shortens the page, so it scrolls to the end. `content` is the form's
 * ref, `rise` its style.
 */
export const useKeyboardRise = (page: RefObject<ScrollView | null>) => {
  const content = useRef<View>(null);
  const [translateY] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (Platform.OS === 'android') {
      const listener = Keyboard.addListener('keyboardDidShow', () => page.current?.scrollToEnd());
      return () => listener.remove();
    }
    const slideTo = (toValue: number) =>
      Animated.timing(translateY, { toValue, duration: DURATION_MS, useNativeDriver: true }).start();

    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', ({ endCoordinates }) =>
        content.current?.measureInWindow((_x, top, _width, height) => {
          const keyboardTop = Dimensions.get('window').height - endCoordinates.height;
          slideTo(Math.min(keyboardTop - GAP - (top + height), 0));
        }),
      ),
      Keyboard.addListener('keyboardWillHide', () => slideTo(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [page, translateY]);

  return { content, rise: { transform: [{ translateY }] } };
};
