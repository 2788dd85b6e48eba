import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsOrientationPortrait } from './useIsOrientationPortrait';

/** Box around a page's content. It renders again when the window turns. */
export const OrientationChangeProvider = memo(({ children }: { children?: ReactNode }) => {
  useIsOrientationPortrait();
  return <View style={styles.box}>{children}</View>;
});

// Can shrink, too. Otherwise a long list would extend the page beyond the window instead of scrolling.
const styles = StyleSheet.create({ box: { flexGrow: 1, flexShrink: 1 } });
