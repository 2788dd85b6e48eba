import { SystemWindow } from '@zq/platform';
import { useEffect, useRef, useState, type RefObject } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Drawing } from '../icons/Drawing';
import { giveFocus } from '../modal/giveFocus';
import { palette, useTheme } from '../theme';
import { useEnlargement } from '../typography/textScale';
import { BubbleContent, type BubbleProps } from './BubbleContent';
import { createSvgMaskPath, holeOf, type Size, type SvgMaskOptions } from './maskPath';
import { placeBubble } from './placeBubble';
import { useBoxOf } from './useBoxOf';

export type SpotlightProps = BubbleProps & {
  /** View that stays bright. It may move while the bubble is open. */
  target: RefObject<View | null>;
  mask: SvgMaskOptions;
  /** Makes the bubble as wide as the screen. */
  isWide?: boolean;
  /** Runs on a press outside the bubble. Without it, such a press does nothing. */
  onPressOutside?: () => void;
};

/** Dims the screen around one view and explains it in a bubble. */
export const Spotlight = ({
  target,
  mask,
  isWide = false,
  onClose,
  onPressOutside,
  ...content
}: SpotlightProps) => {
  const box = useBoxOf(target);
  const [canvasSize, setCanvasSize] = useState<Size>(useWindowDimensions());
  const { container } = useTheme().components.modal;
  const insets = useSafeAreaInsets();
  const enlargement = useEnlargement();

  // Without this, a phone's screen reader would start with the highest element, the close button.
  const texts = useRef<View>(null);
  const readTexts = () => {
    if (texts.current) {
      giveFocus(texts.current);
    }
  };
  useEffect(readTexts, [content.title, content.label]);

  if (!box) {
    return null;
  }
  const spotlight = { ...box, canvasSize };
  const { side, tip, ...place } = placeBubble(
    holeOf(spotlight, mask),
    canvasSize,
    insets,
    isWide,
    enlargement,
  );

  return (
    <SystemWindow
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose ?? onPressOutside}
      onShow={readTexts}
      aria-label={content.title || content.label}
    >
      <View style={[styles.bubble, container, place]}>
        {side !== 'over' && <View style={[styles.tip, container, styles[side], { left: tip }]} />}
        <BubbleContent {...content} texts={texts} onClose={onClose} />
      </View>
      {/* Behind the bubble, but after it in the order, so that the focus reaches the bubble first. */}
      <Pressable
        testID="spotlight-overlay"
        accessible={false}
        tabIndex={-1}
        style={styles.overlay}
        onPress={onPressOutside}
        onLayout={({ nativeEvent: { layout } }) =>
          setCanvasSize({ width: layout.width, height: layout.height })
        }
      >
        <Drawing
          shapes={[['path', { d: createSvgMaskPath(() => mask)(spotlight), ...FILLED }]]}
          viewBox={`0 0 ${canvasSize.width} ${canvasSize.height}`}
          color={palette.primaryBlack}
          style={styles.dimmed}
        />
      </Pressable>
    </SystemWindow>
  );
};

const FILLED = { fill: 'currentColor', fillRule: 'evenodd', stroke: 'none' };

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: -1 },
  dimmed: { ...StyleSheet.absoluteFill, opacity: 0.6 },
  bubble: { position: 'absolute', borderRadius: 8 },
  tip: {
    position: 'absolute',
    width: 16,
    height: 16,
    marginLeft: -8,
    transform: [{ rotate: '45deg' }],
  },
  below: { top: -6 },
  above: { bottom: -6 },
});
