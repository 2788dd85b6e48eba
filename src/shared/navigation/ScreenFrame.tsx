import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSecondTouch, useStrayPress } from './doublePress';

type Props = { title?: string; children: ReactElement };

/** A phone moves its screen reader to the new screen by itself. */
export const ScreenFrame = ({ children }: Props) => {
  const isStray = useStrayPress();
  return (
    <View
      // A frame that takes a touch for itself keeps it from everything inside.
      onStartShouldSetResponderCapture={({ nativeEvent }) =>
        isStray(nativeEvent.timestamp, isSecondTouch(nativeEvent))
      }
      style={styles.frame}
    >
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ frame: { flex: 1 } });
