import { useEffect, useRef, type PropsWithChildren } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { outsideTabOrder } from '../accessibility/outsideTabOrder';
import { giveFocus } from './giveFocus';
import { MODAL_DEFAULT } from './presenterSettings';
import type { ModalSettings } from './settings';
import { noteShown } from './shown';
import { useTransition } from './useTransition';

const FADE = { animationIn: 'fadeIn', animationOut: 'fadeOut' } as const;

type Props = PropsWithChildren<{
  settings: ModalSettings;
  isPressable: boolean;
  onPressBackdrop: () => void;
  onHidden: () => void;
}>;

/** Animates a modal into view over the dimmed application, and out again when it closes. */
export const ModalFrame = ({ settings, isPressable, onPressBackdrop, onHidden, children }: Props) => {
  const presenter = {
    ...MODAL_DEFAULT,
    ...(settings.modalKind !== 'panel' && FADE),
    ...settings.modalProps,
  };
  const { isVisible } = presenter;
  const { height } = useWindowDimensions();

  useEffect(noteShown, []);

  const body = useRef<View>(null);

  // True once the modal has opened. Until then, a double tap on the button that opened it must not close it.
  const isThere = useRef(false);

  const finishShowing = () => {
    isThere.current = true;
    if (body.current) {
      giveFocus(body.current);
    }
    presenter.onModalShow();
  };

  const backdrop = useTransition(isVisible, {
    duration: isVisible ? presenter.backdropTransitionInTiming : presenter.backdropTransitionOutTiming,
  });
  const content = useTransition(isVisible, {
    duration: isVisible ? presenter.animationInTiming : presenter.animationOutTiming,
    onStart: isVisible ? presenter.onModalWillShow : presenter.onModalWillHide,
    onEnd: isVisible ? finishShowing : onHidden,
  });
  const animation = isVisible ? presenter.animationIn : presenter.animationOut;

  return (
    <>
      <View style={[StyleSheet.absoluteFill, { pointerEvents: isPressable ? 'auto' : 'none' }]}>
        <KeyboardAvoidingView behavior="padding" enabled={presenter.avoidKeyboard} style={styles.content}>
          <Animated.View
            ref={body}
            style={[
              styles.content,
              animation === 'fadeIn' || animation === 'fadeOut'
                ? { opacity: content }
                : {
                    transform: [
                      { translateY: content.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) },
                    ],
                  },
            ]}
          >
            {children}
          </Animated.View>
        </KeyboardAvoidingView>
        {presenter.hasBackdrop && (
          // Behind the content, but after it in the order, so that the focus reaches the content first.
          <Pressable
            {...outsideTabOrder}
            style={styles.backdrop}
            accessibilityRole="button"
            accessibilityLabel={presenter.backdropAccessibilityLabel}
            onPress={() => isThere.current && onPressBackdrop()}
          >
            <Animated.View
              style={[
                styles.shade,
                {
                  backgroundColor: presenter.backdropColor,
                  opacity: backdrop.interpolate({
                    inputRange: [0, 1],
                    outputRange: [0, presenter.backdropOpacity],
                  }),
                },
              ]}
            />
          </Pressable>
        )}
      </View>
      {/* In a browser, content with `box-none` still receives presses inside a frame with `none`. This view
          stops them. */}
      {!isPressable && <View testID="moving-modal" style={StyleSheet.absoluteFill} />}
    </>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, pointerEvents: 'box-none' },
  // Begins lower than the content, because Android reads first what begins higher.
  backdrop: { ...StyleSheet.absoluteFill, top: 1, zIndex: -1 },
  shade: { ...StyleSheet.absoluteFill, top: -1 },
});
