/*
 * Shows a message while `isVisible` is true, and has it announced to screen readers.
 * `useTranslateY` supplies the vertical offset and calls `onEnd` after the slide out. The toast
 * never changes `isVisible` itself: that is up to the caller, for example in `onEnd`.
 */
import { useEffect } from 'react';
import { AccessibilityInfo, Animated, StyleSheet } from 'react-native';
import { useTheme } from '../theme';
import { Paragraph } from '../typography/Paragraph';
import { useTranslateY, type ToastMove } from './useTranslateY';

export type ToastProps = ToastMove & { message?: string };

/** A short confirmation that slides in at the bottom of its screen. */
export const Toast = ({ message, ...move }: ToastProps) => {
  // Called even while hidden, because the hook must keep its offset and its running animation
  // between renders.
  const translateY = useTranslateY(move);
  const { toast } = useTheme().components;
  const { isVisible } = move;

  // Announces the message when the toast becomes visible, and again if the text changes while it
  // is. An empty message is skipped.
  useEffect(() => {
    if (isVisible && message) {
      AccessibilityInfo.announceForAccessibility(message);
    }
  }, [isVisible, message]);

  return isVisible ? (
    <Animated.View
      accessible
      accessibilityRole="alert"
      accessibilityLabel={message}
      style={[styles.pill, toast, { transform: [{ translateY }] }]}
    >
      <Paragraph kind="regularSmallBold" kindColor="reverse" centered>
        {message}
      </Paragraph>
    </Animated.View>
  ) : null;
};

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    // Presses reach the content below the toast.
    pointerEvents: 'none',
    bottom: 0,
    alignSelf: 'center',
    maxWidth: '92%',
    borderRadius: 24,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
});
