/*
 * Keeps three heights of a scroll view and derives one flag from them: whether content remains
 * below the visible part. Layout, content size and scroll events each report one height to
 * `measure`, in whatever order they arrive.
 */
import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';

/**
 * Message that scrolls if it is too long for the screen. A shadow at its lower edge shows that it continues.
 */
export const ScrolledMessage = ({ children }: { children: ReactNode }) => {
  const { backgroundColor } = useTheme().components.modal.container;
  // A ref, so that a scroll event alone doesn't render the message again. Only a change of
  // `goesOn` does.
  const lengths = useRef({ passed: 0, shown: 0, whole: 0 });
  const [goesOn, setGoesOn] = useState(false);

  const measure = (known: Partial<typeof lengths.current>) => {
    const { passed, shown, whole } = Object.assign(lengths.current, known);
    // With 300 shown of 500, the edge stays until less than about 200 has passed: at 197, 3 remain
    // and it shows, at 198 it goes. Before the first layout, `shown` is 0 and there is no edge.
    setGoesOn(shown > 0 && whole - passed - shown > ROUNDED);
  };

  return (
    <View style={styles.message}>
      <ScrollView
        bounces={false}
        onLayout={({ nativeEvent }) => measure({ shown: nativeEvent.layout.height })}
        onContentSizeChange={(_, whole) => measure({ whole })}
        onScroll={({ nativeEvent }) => measure({ passed: nativeEvent.contentOffset.y })}
        scrollEventThrottle={16}
      >
        {children}
      </ScrollView>
      {goesOn && <View testID="message-goes-on" style={[styles.edge, { backgroundColor }]} />}
    </View>
  );
};

/** Tolerance: each height is rounded separately. */
const ROUNDED = 2;

const styles = StyleSheet.create({
  message: { flexShrink: 1, overflow: 'hidden' },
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
