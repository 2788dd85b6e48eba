/*
 * Draws a header in two layers: a coloured background taken out of the layout, and above it a bar
 * that keeps its height in the layout. The heights come from `useStackHeaderHeights`. The bar
 * aligns its row to the bottom, so the difference between full height and row height stays free
 * above the buttons. Caller styles come last in each layer, so they override the defaults.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '../theme';
import { HeaderBackButton } from './HeaderBackButton';
import { MovingView } from './MovingView';
import { SharedStatusBar } from './SharedStatusBar';
import { useStackHeaderHeights } from './useStackHeaderHeights';

/**
 * Taken from `MovingView`, so it accepts the animated styles of whichever implementation the
 * platform uses.
 */
type AnimatedStyle = ComponentProps<typeof MovingView>['style'];

export type StackHeaderProps = {
  navigation: { goBack: () => void };
  /** Title of the header. */
  children?: ReactNode;
  /** Replaces the back arrow. If it returns null, the left side stays empty. */
  headerLeft?: () => ReactNode;
  headerRight?: () => ReactNode;
  /**
   * Applies to the row of buttons and title only. The coloured layer has its own style below, so
   * the two can move separately.
   */
  headerStyle?: AnimatedStyle;
  headerBackgroundContainerStyle?: AnimatedStyle;
  headerLeftContainerStyle?: AnimatedStyle;
  headerTitleContainerStyle?: AnimatedStyle;
  headerRightContainerStyle?: AnimatedStyle;
};

/** Red header that a screen draws itself instead of the navigator, so that it can move with the content. */
export const StackHeader = ({
  navigation,
  children,
  headerLeft = () => <HeaderBackButton onPress={() => navigation.goBack()} />,
  headerRight,
  headerStyle,
  headerBackgroundContainerStyle,
  headerLeftContainerStyle,
  headerTitleContainerStyle,
  headerRightContainerStyle,
}: StackHeaderProps) => {
  const { fullHeaderHeight, headerBarHeight } = useStackHeaderHeights();
  // Added as outer margins of the left and right parts, so that a notch beside the screen doesn't
  // cover the buttons. The background ignores them and spans the full width.
  const { left, right } = useSafeAreaInsets();
  const red = useTheme().components.headerCommon.regular;
  return (
    <>
      <Layer style={[styles.background, { height: fullHeaderHeight }, red, headerBackgroundContainerStyle]} />
      <SharedStatusBar kind="connected" />
      <Layer style={[styles.bar, { height: fullHeaderHeight }]}>
        <Layer style={[styles.row, { height: headerBarHeight }, headerStyle]}>
          <Layer style={[styles.left, { marginStart: left }, headerLeftContainerStyle]}>{headerLeft()}</Layer>
          <Layer style={[styles.title, headerTitleContainerStyle]}>{children}</Layer>
          <Layer style={[styles.right, { marginEnd: right }, headerRightContainerStyle]}>
            {headerRight?.()}
          </Layer>
        </Layer>
      </Layer>
    </>
  );
};

// Touches outside the buttons reach the content below.
const Layer = (props: { style: AnimatedStyle; children?: ReactNode }) => (
  <MovingView pointerEvents="box-none" {...props} />
);

/**
 * The title gets the width that the sides leave, so it is in the middle of the screen only if both
 * sides are equally wide. With 24 on the left and the minimum of 8 on the right, its middle shifts
 * by (24 - 8) / 2 = 8 to the right.
 */
const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 0 },
  bar: { flexDirection: 'row', alignItems: 'flex-end', zIndex: 10 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    gap: 8,
  },
  left: { height: 32, minWidth: 8, alignItems: 'flex-start', justifyContent: 'center' },
  title: { flex: 1, justifyContent: 'center' },
  right: { height: 32, minWidth: 8, alignItems: 'flex-end', justifyContent: 'center' },
});
