import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Says aloud what its pulsing bars mean. */
export const LoadingPlace = ({ children }: { children: ReactNode }) => (
  <View accessible accessibilityRole="progressbar" accessibilityLabel="Chargement en cours">
    {children}
  </View>
);
