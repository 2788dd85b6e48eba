import type { PropsWithChildren } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';

/** Closes the keyboard on a tap outside the fields. Buttons and fields inside still receive their taps. */
export const KeyboardDismiss = ({ children }: PropsWithChildren) => (
  <View
    style={styles.content}
    // Browsers do this by themselves.
    onStartShouldSetResponder={Platform.OS === 'web' ? undefined : () => true}
    onResponderRelease={() => Keyboard.dismiss()}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ content: { flexGrow: 1, flexShrink: 1 } });
