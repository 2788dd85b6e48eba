import { unreachable } from '@zq/components';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

type Props = {
  /** The expected content with invented values. It is invisible and only sets the height. */
  likeness: ReactNode;
  /** Shown while the content loads. */
  children: ReactNode;
};

/**
 * Placeholder that is exactly as high as the content that replaces it, on every screen and with every text
 * size.
 */
export const SizedLike = ({ likeness, children }: Props) => (
  <View>
    <View {...unreachable} style={styles.unseen}>
      {likeness}
    </View>
    <View style={StyleSheet.absoluteFill}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  unseen: { opacity: 0, ...(Platform.OS === 'web' && { visibility: 'hidden' }) },
});
