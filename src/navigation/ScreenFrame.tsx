import type { ReactElement } from 'react';
import { StyleSheet, View, type NativeTouchEvent } from 'react-native';
import { useStrayPress } from './doublePress';

type Props = { title?: string; children: ReactElement };

/** A phone moves its screen reader to the new screen by itself. */
export const ScreenFrame = ({ children }: Props) => {
  const isStray = useStrayPress();
  return (
    <View
      // A frame that takes a touch for itself keeps it from everything inside.
      onStartShouldSetResponderCapture={({ nativeEvent }) =>
        isStray(nativeEvent.timestamp, isSecondHalf(nativeEvent))
      }
      style={styles.frame}
    >
      {children}
    </View>
  );
};

const DOUBLE_PRESS_MS = 300;
const FINGER_WIDTH = 40;

let first = { timestamp: 0, pageX: 0, pageY: 0 };

/** Frames lie in each other, so one touch is asked about several times. */
const isSecondHalf = (touch: NativeTouchEvent): boolean => {
  const elapsed = touch.timestamp - first.timestamp;
  const distance = Math.hypot(touch.pageX - first.pageX, touch.pageY - first.pageY);
  const isSecond = elapsed > 0 && elapsed < DOUBLE_PRESS_MS && distance < FINGER_WIDTH;
  if (!isSecond) {
    const { timestamp, pageX, pageY } = touch;
    first = { timestamp, pageX, pageY };
  }
  return isSecond;
};

const styles = StyleSheet.create({ frame: { flex: 1 } });
