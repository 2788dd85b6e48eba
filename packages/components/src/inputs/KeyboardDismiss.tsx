import type { PropsWithChildren } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';

/** Closes the keyboard on a tap beside the fields; buttons and fields inside keep their own taps. */
export const KeyboardDismiss = ({ children }: PropsWithChildren) => (
  <View
    style={styles.content}
    // Browsers do it by themselves.
    onStartShouldSetResponder={Platform.OS === 'web' ? undefined : () => true}
    onResponderRelease={() => Keyboard.dismiss()}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ content: { flexGrow: 1, flexShrink: 1 } });
