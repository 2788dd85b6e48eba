import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';

/**
 * Android draws the application behind its keyboard, which would cover whatever the customer types into. Here
 * everything ends above it, so that scrolled forms and the bank's pages bring their field into view by themselves.
 * The safe area belongs inside: without the edge of the device below them, screens keep no room for it.
 */
export const KeyboardFrame = ({ children }: { children: ReactNode }) =>
  Platform.OS === 'android' ? (
    <KeyboardAvoidingView behavior="padding" style={styles.whole}>
      {children}
    </KeyboardAvoidingView>
  ) : (
    children
  );

const styles = StyleSheet.create({ whole: { flex: 1 } });
