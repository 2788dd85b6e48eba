/*
 * Draws a bordered box with an icon beside an optional title and the content. `kind` picks the
 * icon and also serves as the key of the colours in `styles`.
 */
import { Icon, Paragraph, palette } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * A plain string is wrapped in a paragraph, as React Native can't draw text directly in a `View`.
 * Other children must bring their own text component.
 */
type Props = { title?: string; children?: ReactNode; kind?: 'info' | 'success' };

/** Box with advice for the customer. */
export const InfoTile = ({ title, children, kind = 'info' }: Props) => (
  <View style={[styles.tile, styles[kind]]}>
    <Icon name={kind === 'info' ? 'picto_info' : 'picto_check'} />
    <View style={styles.texts}>
      {!!title && <Paragraph kind="semiLink">{title}</Paragraph>}
      {typeof children === 'string' ? <Paragraph kind="caption">{children}</Paragraph> : children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  tile: { flexDirection: 'row', gap: 12, padding: 16, borderWidth: 1, borderRadius: 16 },
  info: { borderColor: palette.frenchBlue, backgroundColor: palette.lightBlue50 },
  success: { borderColor: palette.positive, backgroundColor: palette.green50 },
  texts: { flex: 1, gap: 4 },
});
