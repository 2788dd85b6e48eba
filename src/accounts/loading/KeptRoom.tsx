import { useRef, type ReactNode } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';

/** Keeps the height of its content while it loads again, so that nothing below it moves. */
export const KeptRoom = ({ isLoading, children }: { isLoading: boolean; children: ReactNode }) => {
  const room = useRef(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    // Content that a browser hides has no height.
    if (!isLoading && nativeEvent.layout.height > 0) {
      room.current = nativeEvent.layout.height;
    }
  };
  return (
    <View onLayout={measure} style={isLoading && { minHeight: room.current }}>
      {children}
    </View>
  );
};
