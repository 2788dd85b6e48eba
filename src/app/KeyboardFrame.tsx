import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';

/**
 * Ends the application above Android's keyboard, which would otherwise cover the field in which the customer
 * types. Forms and the bank's pages then scroll to their field by themselves. The provider of the safe area
 * must be inside: screens above the keyboard then leave no room for the bottom edge of the device.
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
