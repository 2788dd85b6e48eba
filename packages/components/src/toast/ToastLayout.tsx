/*
 * Draws the toast of `ToastMessage`: a pictogram and a text that fade in and out between the page
 * gutters. It keeps no timer. The parent sets `isVisible` to false, the toast fades out, and
 * `onHidden` then lets the parent remove it.
 */
import { useEffect } from 'react';
import { AccessibilityInfo, Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../icons';
import { useTransition } from '../modal/useTransition';
import { usePageColumn } from '../page/column';
import { useTheme } from '../theme';
import { FlexParagraph } from '../typography/Paragraph';

/**
 * `ToastType` comes from these keys, so a new kind also needs its own style in the theme's
 * `toastMessage.container`.
 */
const PICTOGRAMS = { success: 'status_validation', error: 'status_error' } as const;

export type ToastType = keyof typeof PICTOGRAMS;

type ToastLayoutProps = {
  type: ToastType;
  text: string;
  isVisible: boolean;
  /**
   * Vertical place, as `top` or `bottom`. It can override the gutters but not the opacity, which
   * comes after it.
   */
  style: StyleProp<ViewStyle>;
  /**
   * Runs after the fade out. `ToastMessage` then drops the request and runs its `onHide`.
   */
  onHidden: () => void;
};

export const ToastLayout = ({ type, text, isVisible, style, onHidden }: ToastLayoutProps) => {
  const { toastMessage } = useTheme().components;
  const { gutter } = usePageColumn(false).place;
  // `onEnd` is passed only while leaving. Otherwise the end of the fade in would also call
  // `onHidden`, and the toast would vanish as soon as it had appeared.
  const opacity = useTransition(isVisible, { duration: 300, onEnd: isVisible ? undefined : onHidden });

  useEffect(() => AccessibilityInfo.announceForAccessibility(text), [text]);

  return (
    <Animated.View
      accessibilityRole="alert"
      testID={`${type}ToastWrapper`}
      style={[
        styles.toast,
        toastMessage.container[type],
        { left: gutter, right: gutter },
        style,
        { opacity },
      ]}
    >
      <Icon name={PICTOGRAMS[type]} style={styles.pictogram} />
      <FlexParagraph style={[toastMessage.text, styles.text]}>{text}</FlexParagraph>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  toast: { position: 'absolute', flexDirection: 'row', pointerEvents: 'none' },
  pictogram: { marginTop: 6, marginRight: 12 },
  // Lines up the first line with the pictogram.
  text: { marginTop: 7 },
});
