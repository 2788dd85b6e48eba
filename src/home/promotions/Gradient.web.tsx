import { StyleSheet, View } from 'react-native';
import type { GradientProps } from './Gradient';

/** A browser draws it by itself. */
export const Gradient = ({ colors }: GradientProps) => (
  <View
    style={[
      StyleSheet.absoluteFill,
      { backgroundImage: `linear-gradient(to right, ${colors.join(', ')})` } as object,
    ]}
  />
);
