import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Frame around pulsing placeholders. Screen readers announce that something is loading. */
export const LoadingPlace = ({ children }: { children: ReactNode }) => (
  <View accessible accessibilityRole="progressbar" accessibilityLabel="Chargement en cours">
    {children}
  </View>
);
