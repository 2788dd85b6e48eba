/*
 * Draws the image at the left of a tile and, for a blocked card, an opposition badge over it. The
 * badge is a child of the image box and positioned absolutely, so it takes no room from the icon.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Icon, type IconSource } from '../icons';
import { useTheme } from '../theme';

export type AccountIconProps = {
  icon: IconSource;
  accessibilityLabel?: string;
  /** Marks a card that is blocked for good. */
  isOpposed?: boolean;
  /**
   * 'primary' puts the badge in the corner and 'secondary' in the middle. With another value, no
   * badge appears even if `isOpposed` is set.
   */
  opposedKind?: string;
};

export const AccountIcon = ({
  icon,
  accessibilityLabel,
  isOpposed = false,
  opposedKind = 'primary',
}: AccountIconProps) => (
  <StyledImageView center={false}>
    <Icon name={icon} size={34} accessibilityLabel={accessibilityLabel} />
    {isOpposed && <OppositionBadge kind={opposedKind} />}
  </StyledImageView>
);

/** Box for the image at the left of a tile. */
export const StyledImageView = ({ center = true, style, ...props }: ViewProps & { center?: boolean }) => (
  <View {...props} style={[styles.image, center ? styles.centered : styles.stretched, style]} />
);

const OppositionBadge = ({ kind }: { kind: string }) => {
  // Read before the returns, so that the hook runs on each render whatever the kind.
  const { iconColor } = useTheme().components;
  if (kind === 'primary') {
    return <Icon name="opposition" size={16} style={styles.corner} accessibilityLabel="opposition" />;
  }
  return kind === 'secondary' ? (
    <View style={[styles.middle, { backgroundColor: iconColor.light }]}>
      <Icon name="opposition" size={8} accessibilityLabel="opposition" />
    </View>
  ) : null;
};

/**
 * The corner badge sticks out 7 beyond the right edge of the box. The middle badge is 14 wide
 * around an icon of 8, which leaves 3 on each side.
 */
const styles = StyleSheet.create({
  image: { maxWidth: 34, maxHeight: 34, justifyContent: 'center', marginRight: 12 },
  centered: { alignSelf: 'center' },
  stretched: { alignSelf: 'stretch' },
  corner: { position: 'absolute', bottom: 0, right: -7 },
  middle: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 14,
    height: 14,
    borderRadius: 4,
  },
});
