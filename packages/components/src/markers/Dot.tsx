import { StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';

/** Dot for one step of several, such as a digit of the secret code. */
export const Dot = ({ enabled = false }: { enabled?: boolean }) => (
  <View style={[styles.dot, useTheme().components.dot[enabled ? 'enabled' : 'disabled']]} />
);

const styles = StyleSheet.create({ dot: { width: 12, height: 12, borderRadius: 6 } });
