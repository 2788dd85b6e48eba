/*
 * Draws a scroll view and lays a shadow over its lower edge while content remains below. Layout,
 * content size and scrolling each report one length to `measure`, which merges it with the other
 * two and decides again.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { useTheme } from '../theme';
import { useListColumn } from './column';

type Props = Pick<
  ScrollViewProps,
  'style' | 'contentContainerStyle' | 'showsVerticalScrollIndicator' | 'children'
>;

/** Scroll view with a shadow at its lower edge, which shows that the content continues below. */
export const ShadedScrollView = ({ style, contentContainerStyle, ...props }: Props) => {
  const { backgroundColor } = useTheme().components.modal.container;
  const column = useListColumn();
  // In a ref, so that a new length alone causes no render.
  const lengths = useRef({ passed: 0, shown: 0, whole: 0 });
  const [goesOn, setGoesOn] = useState(false);

  const measure = (known: Partial<typeof lengths.current>) => {
    const { passed, shown, whole } = Object.assign(lengths.current, known);
    // Until the layout is known, `shown` is 0 and no shadow appears. Later, 480 - 100 - 300 = 80
    // shows it.
    setGoesOn(shown > 0 && whole - passed - shown > ROUNDED);
  };

  return (
    <View style={[styles.frame, style, column.outside]}>
      <ScrollView
        {...props}
        contentContainerStyle={[contentContainerStyle, column.inside]}
        bounces={false}
        onLayout={({ nativeEvent }) => measure({ shown: nativeEvent.layout.height })}
        onContentSizeChange={(_, whole) => measure({ whole })}
        onScroll={({ nativeEvent }) => measure({ passed: nativeEvent.contentOffset.y })}
        scrollEventThrottle={16}
      />
      {goesOn && <View testID="goes-on" style={[styles.edge, { backgroundColor }]} />}
    </View>
  );
};

/** Tolerance: each height is rounded separately. */
const ROUNDED = 2;

/**
 * `edge` lies just below the frame, which cuts it off, so only its shadow reaches into view.
 */
const styles = StyleSheet.create({
  frame: { flexShrink: 1, overflow: 'hidden' },
  edge: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -1,
    height: 1,
    boxShadow: '0 0 12px 3px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
});
