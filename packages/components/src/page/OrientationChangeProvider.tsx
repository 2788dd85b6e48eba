import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsOrientationPortrait } from './useIsOrientationPortrait';

/** Draws its children anew each time that the window turns. */
export const OrientationChangeProvider = memo(({ children }: { children?: ReactNode }) => {
  useIsOrientationPortrait();
  return <View style={styles.box}>{children}</View>;
});

// It must shrink too, or a long list would push the page past the window instead of scrolling.
const styles = StyleSheet.create({ box: { flexGrow: 1, flexShrink: 1 } });
