/*
 * Draws a tile that can be pressed, with a gradient behind its content. The gradient comes before
 * the children, so that they are painted over it.
 */
import { Wrapper, palette, useTheme, type Theme } from '@zq/components';
import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PressableTile } from '../widget-frame/PressableTile';
import { Gradient } from './Gradient';

export type WidgetKind = keyof Theme['components']['widgetGradient'];

type Props = {
  kind: WidgetKind;
  /** Leaves white out of the gradient. */
  isDark?: boolean;
  onPress?: () => void;
  children: ReactNode;
};

/** Tile in the colours of an offer. */
export const WidgetTile = memo(({ kind, isDark = false, onPress, children }: Props) => {
  // For a dark tile, only entries equal to `palette.faceWhite` are removed. The other colours keep
  // their order and spread over the whole width.
  const colors = useTheme().components.widgetGradient[kind];
  return (
    <Wrapper marginHorizontal>
      <PressableTile onPress={onPress} style={styles.content}>
        <Gradient colors={isDark ? colors.filter((color) => color !== palette.faceWhite) : colors} />
        {children}
      </PressableTile>
    </Wrapper>
  );
});

const styles = StyleSheet.create({ content: { padding: 16 } });
