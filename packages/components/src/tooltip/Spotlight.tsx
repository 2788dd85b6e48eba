import { useEffect, useRef, useState, type ReactNode, type RefObject } from 'react';
import {
  Modal,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ColorValue,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons';
import { Drawing } from '../icons/Drawing';
import { giveFocus } from '../modal/giveFocus';
import { palette, useTheme } from '../theme';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { Title, type TitleKind } from '../typography/Title';
import { Wrapper } from '../typography/Wrapper';
import { createSvgMaskPath, holeOf, type Size, type SvgMaskOptions } from './maskPath';
import { placeBubble } from './placeBubble';

export type SpotlightProps = {
  /** The view that stays bright; it may move while it is pointed at. */
  target: RefObject<View | null>;
  mask: SvgMaskOptions;
  title?: string;
  titleKind?: TitleKind;
  label?: string;
  labelKind?: ParagraphProps['kind'];
  /** The bubble takes the width of the screen. */
  isWide?: boolean;
  closeIconColor?: ColorValue;
  /** Without it there is no close button. */
  onClose?: () => void;
  /** Without it a touch beside the bubble does nothing. */
  onPressOutside?: () => void;
  children?: ReactNode;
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

  if (!box) {
    return null;
  }
  const spotlight = { ...box, canvasSize };
  const { side, tip, ...place } = placeBubble(holeOf(spotlight, mask), canvasSize, insets, isWide);

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={onClose ?? onPressOutside}
      aria-label={content.title || content.label}
    >
      <View style={[styles.bubble, container, place]}>
        {side !== 'over' && <View style={[styles.tip, container, styles[side], { left: tip }]} />}
        <Content {...content} onClose={onClose} />
      </View>
      {/* Behind the bubble, but after it in order: the focus goes to the bubble first. */}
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
    </Modal>
  );
};

type ContentProps = Omit<SpotlightProps, 'target' | 'mask' | 'isWide' | 'onPressOutside'>;

// The close button stands above the texts but comes last, so that a screen reader begins with what there is to know.
const Content = ({
  title,
  titleKind = 'semi',
  label,
  labelKind = 'caption',
  closeIconColor,
  onClose,
  children,
}: ContentProps) => {
  const texts = useRef<View>(null);
  useEffect(() => {
    if (texts.current) {
      giveFocus(texts.current);
    }
  }, [title, label]);

  return (
    <>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={[styles.content, onClose && styles.belowClose]}
      >
        <View ref={texts} accessible tabIndex={-1} aria-live={TOLD_WHEN_CHANGED}>
          {title ? (
            <Wrapper kind={label ? 'small' : 'regular'}>
              <Title kind={titleKind} testID="contextual-help-title">
                {title}
              </Title>
            </Wrapper>
          ) : null}
          {label ? (
            <Wrapper kind="regular">
              <Paragraph kind={labelKind} testID="contextual-help-label">
                {label}
              </Paragraph>
            </Wrapper>
          ) : null}
        </View>
        {children}
      </ScrollView>
      {onClose && (
        <Touchable
          hitSlop={10}
          accessibilityLabel="Fermer"
          testID="contextual-help-close"
          style={styles.close}
          onPress={onClose}
        >
          <Icon name="ico_close" size={12} color={closeIconColor} />
        </Touchable>
      )}
    </>
  );
};

type Box = { position: { x: number; y: number }; size: Size };

/** Follows a view that scrolls into sight, or turns with the device. */
const useBoxOf = (target: RefObject<View | null>): Box | undefined => {
  const [box, setBox] = useState<Box>();
  useEffect(() => {
    let frame = 0;
    const measure = () => {
      target.current?.measureInWindow((x, y, width, height) =>
        setBox((known) =>
          known && isSame(known, x, y, width, height)
            ? known
            : { position: { x, y }, size: { width, height } },
        ),
      );
      frame = requestAnimationFrame(measure);
    };
    measure();
    return () => cancelAnimationFrame(frame);
  }, [target]);
  return box;
};

const isSame = ({ position, size }: Box, x: number, y: number, width: number, height: number) =>
  position.x === x && position.y === y && size.width === width && size.height === height;

/** Phones move their reader to the new text; in a browser the focus stays on the button that was pressed. */
const TOLD_WHEN_CHANGED = Platform.OS === 'web' ? 'polite' : undefined;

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
  scroll: { flexGrow: 0 },
  content: { padding: 16, paddingBottom: 8 },
  belowClose: { paddingTop: 40 },
  close: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
