import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { outsideTabOrder } from '../accessibility/outsideTabOrder';
import { unreachable } from '../accessibility/unreachable';
import { giveFocus } from '../modal/giveFocus';
import { MODAL_DEFAULT } from '../modal/presenterSettings';
import { ColumnContext, usePageColumn } from '../page/column';
import { palette, useTheme } from '../theme';
import { dismissSheet, isSheetOpen, removeSheet, useSheet } from './sheets';
import { useCloseKey } from './useCloseKey';
import { useSheetMotion } from './useSheetMotion';

export type BottomSheetProps = {
  children: ReactNode;
  accessibilityLabel: string;
  /** Tells screen readers what a press on the area outside the sheet does. */
  closeHint: string;
  /** Heights at which the sheet can rest, as shares of the screen's height. It opens at the highest one. */
  snapPoints?: readonly number[];
};

/** Sheet over a screen, which a finger can pull up, down and away. `openSheet` shows it. */
export const BottomSheet = ({
  children,
  accessibilityLabel,
  closeHint,
  snapPoints = HALF_AND_WHOLE,
}: BottomSheetProps) => {
  const isOpen = useSheet()?.isOpen ?? false;
  const { pageBackground } = useTheme().components.common;
  const { bottom } = useSafeAreaInsets();
  const frame = useRef<View>(null);
  const column = usePageColumn(false);

  const takeFocus = () => {
    if (frame.current) {
      giveFocus(frame.current);
    }
  };
  // In a browser, the sheet takes the focus at once. On a phone, this works only once the sheet stands still.
  useEffect(() => {
    if (isOpen) {
      takeFocus();
    }
  }, [isOpen]);
  useCloseKey(isOpen, frame, dismissSheet);

  // The second half of a double press on the opener must neither close the sheet nor press a control in it.
  const [isPressable, setIsPressable] = useState(false);
  useEffect(() => {
    const pause = setTimeout(() => setIsPressable(true), DOUBLE_PRESS_MS);
    return () => clearTimeout(pause);
  }, []);

  const motion = useSheetMotion({
    isOpen,
    snapPoints,
    onThrownOut: dismissSheet,
    onStill: () => (isSheetOpen() ? takeFocus() : removeSheet()),
  });

  return (
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>
      <Pressable
        {...outsideTabOrder}
        accessibilityRole="button"
        accessibilityLabel="Arrière-plan de la modale"
        accessibilityHint={closeHint}
        onPress={isPressable ? dismissSheet : undefined}
        style={StyleSheet.absoluteFill}
      >
        <Animated.View style={[StyleSheet.absoluteFill, motion.backdropStyle]}>
          <View style={[StyleSheet.absoluteFill, styles.shade]} />
        </Animated.View>
      </Pressable>
      <Animated.View
        ref={frame}
        role="dialog"
        accessible={false}
        accessibilityLabel={accessibilityLabel}
        onAccessibilityEscape={dismissSheet}
        tabIndex={-1}
        {...(!isOpen && unreachable)}
        style={[styles.sheet, pageBackground, { height: motion.sheetHeight }, motion.sheetStyle]}
      >
        <GestureDetector gesture={motion.handleGesture}>
          <View
            accessible={false}
            aria-hidden
            accessibilityLabel="Poignée de la modale"
            accessibilityHint="Faites glisser vers le haut ou vers le bas pour étendre ou minimiser la modale"
            style={styles.handle}
          >
            <View style={styles.grip} />
          </View>
        </GestureDetector>
        <Animated.View
          ref={motion.content}
          style={[styles.whole, motion.contentStyle, { pointerEvents: isPressable ? 'auto' : 'none' }]}
        >
          <GestureDetector gesture={motion.contentGesture} touchAction="pan-y">
            <Animated.ScrollView
              ref={motion.scrollView}
              onScroll={motion.onScroll}
              scrollEventThrottle={16}
              // A mouse wheel and the keyboard scroll the content at any height of the sheet.
              scrollEnabled={motion.isHighest || Platform.OS === 'web'}
              bounces={false}
              overScrollMode="never"
              contentContainerStyle={[styles.content, column.style, { paddingBottom: bottom }]}
              style={styles.whole}
            >
              <ColumnContext value={column.place}>{children}</ColumnContext>
            </Animated.ScrollView>
          </GestureDetector>
        </Animated.View>
      </Animated.View>
    </GestureHandlerRootView>
  );
};

const DOUBLE_PRESS_MS = 300;

const HALF_AND_WHOLE = [0.5, 0.9];

const styles = StyleSheet.create({
  whole: { flex: 1 },
  shade: { flex: 1, backgroundColor: MODAL_DEFAULT.backdropColor, opacity: MODAL_DEFAULT.backdropOpacity },
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    boxShadow: '0px 2px 4px rgba(0, 0, 0, 0.25)',
  },
  handle: { alignItems: 'center', paddingVertical: 12 },
  grip: { width: 32, height: 4, borderRadius: 2, backgroundColor: palette.grey450 },
  content: { flexGrow: 1 },
});
