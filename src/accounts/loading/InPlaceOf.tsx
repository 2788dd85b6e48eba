import { unreachable } from '@zq/components';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

type Props = {
  /** What is still to come, with invented values: nobody sees or reaches it. */
  likeness: ReactNode;
  /** What stands there meanwhile. */
  children: ReactNode;
};

/** A placeholder that is exactly as high as what comes, on any screen and with any size of text. */
export const InPlaceOf = ({ likeness, children }: Props) => (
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
