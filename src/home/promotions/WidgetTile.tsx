import { Wrapper, useTheme, type Theme } from '@zq/components';
import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PressableTile } from '../widget-frame/PressableTile';
import { Gradient } from './Gradient';

export type WidgetKind = keyof Theme['components']['widgetGradient'];

type Props = { kind: WidgetKind; onPress?: () => void; children: ReactNode };

/** The tile of an offer, in the colours of what it offers. */
export const WidgetTile = memo(({ kind, onPress, children }: Props) => (
  <Wrapper marginHorizontal>
    <PressableTile onPress={onPress} style={styles.content}>
      <Gradient colors={useTheme().components.widgetGradient[kind]} />
      {children}
    </PressableTile>
  </Wrapper>
));

const styles = StyleSheet.create({ content: { padding: 16 } });
