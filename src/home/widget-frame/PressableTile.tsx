import { Tile, Touchable } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

type Props = { onPress?: () => void; style?: StyleProp<ViewStyle>; children: ReactNode };

/**
 * Tile that can be pressed anywhere. Its children must contain a button that does the same, because screen
 * readers and keyboards can't reach the tile itself.
 */
export const PressableTile = ({ onPress, style, children }: Props) => (
  <Tile withPadding={false}>
    <Touchable
      accessible={false}
      // Otherwise, TalkBack reads all texts inside at once, and the buttons on their own.
      importantForAccessibility="no"
      accessibilityRole={undefined}
      tabIndex={-1}
      onPress={onPress}
      style={[styles.content, style]}
    >
      {children}
    </Touchable>
  </Tile>
);

const styles = StyleSheet.create({ content: { flex: 1, borderRadius: 8, overflow: 'hidden' } });
