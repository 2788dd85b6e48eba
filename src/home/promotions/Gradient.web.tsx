import { StyleSheet, View } from 'react-native';
import type { GradientProps } from './Gradient';

/** Gradient from left to right that fills its container. Browsers can draw it in CSS. */
export const Gradient = ({ colors }: GradientProps) => (
  <View
    style={[
      StyleSheet.absoluteFill,
      { backgroundImage: `linear-gradient(to right, ${colors.join(', ')})` } as object,
    ]}
  />
);
