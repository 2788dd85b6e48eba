/*
 * Draws a round dot beside a text, both coloured by the theme for the same `kind`. The text can
 * shrink, so a long one wraps beside the dot instead of running out of the row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme, type Theme } from '../theme';
import { Paragraph, type ParagraphKind } from './Paragraph';

/**
 * The compiler rejects a name here that the theme lacks, but it doesn't notice a theme kind that
 * is missing from this list.
 */
export const bulletKind = ['valid', 'invalid', 'medium'] as const satisfies BulletKind[];

export type BulletKind = keyof Theme['components']['common']['bulletParagraphBullet'];

export type BulletParagraphProps = {
  kind: BulletKind;
  children?: ReactNode;
  paragraphKind?: ParagraphKind;
  /**
   * Diameter of the dot, which also sets the gap after it: 8 gives a radius of 4 and a gap of 16.
   */
  dotSize?: number;
};

export const BulletParagraph = ({
  kind,
  children,
  paragraphKind = 'regularSmall',
  dotSize = 8,
}: BulletParagraphProps) => {
  const { bulletParagraphBullet, bulletParagraphLabel } = useTheme().components.common;
  return (
    <View style={styles.row}>
      <View
        style={[
          { width: dotSize, height: dotSize, borderRadius: dotSize / 2, marginRight: 2 * dotSize },
          bulletParagraphBullet[kind],
        ]}
      />
      <Paragraph kind={paragraphKind} style={[styles.text, bulletParagraphLabel[kind]]}>
        {children}
      </Paragraph>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', paddingTop: 8 },
  text: { flexShrink: 1 },
});
