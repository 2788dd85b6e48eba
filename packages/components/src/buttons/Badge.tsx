/*
 * Draws a small coloured disc with a number in it, by default hung over the top right corner of
 * its parent.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme, type Theme } from '../theme';
import { Paragraph } from '../typography/Paragraph';

export type BadgeKind = keyof Theme['components']['badge'];

export type BadgeProps = {
  count: number;
  kind?: BadgeKind;
  placement?: 'topRight' | 'relative';
  /** Diameter of the badge, 18 by default. */
  size?: number;
};

/**
 * Counts up to 99 appear as they are and 100 becomes `99+`. Zero is drawn too, so a caller that
 * wants no badge must leave it out, as `IconBadge` does.
 */
export const Badge = ({ count, kind = 'primary', placement = 'topRight', size }: BadgeProps) => {
  const { backgroundColor } = useTheme().components.badge[kind];
  const isFull = count > 99;
  // Without a size, `Number.isInteger` is false and the tiny text kinds apply.
  const [fullKind, countKind] = Number.isInteger(size)
    ? (['regularSmallBold', 'mediumBold'] as const)
    : (['tinyBadge', 'tinyBold'] as const);
  return (
    <View
      testID="badge-circle"
      style={[
        styles.circle,
        placement !== 'relative' && styles.topRight,
        { width: size ?? 18, height: size ?? 18, backgroundColor },
      ]}
    >
      <Paragraph kind={isFull ? fullKind : countKind} kindColor="reverse" maxFontSizeMultiplier={1}>
        {isFull ? '99+' : count}
      </Paragraph>
    </View>
  );
};

/**
 * A radius of 18 gives a full circle up to a size of 36.
 */
const styles = StyleSheet.create({
  circle: { borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  topRight: { position: 'absolute', top: -5, right: -5 },
});
