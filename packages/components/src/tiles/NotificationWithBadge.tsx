/*
 * Puts an icon with a counter and a label of up to three lines on a `Tile`. One flag,
 * `isShadowVisible`, switches between two looks: a padded card with a shadow, or a flat row
 * without padding that ends in a chevron.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { IconBadge } from '../buttons/IconBadge';
import { Icon, type IconSource } from '../icons';
import { FlexTitle, type TitleProps } from '../typography/Title';
import { ChevronIcon } from './ChevronIcon';
import { Tile } from './Tile';

export type NotificationWithBadgeProps = {
  icon: IconSource;
  count?: number;
  label: string;
  onPress?: () => void;
  /**
   * Goes to the container of the badge, not to the tile, which takes `innerStyle`.
   */
  badgeStyle?: StyleProp<ViewStyle>;
  /**
   * Also controls the padding and the chevron, so turning it off changes more than the shadow.
   */
  isShadowVisible?: boolean;
  textKind?: TitleProps['kind'];
  innerStyle?: StyleProp<ViewStyle>;
};

/** Tile with an icon, a counter, and a label for what is counted. */
export const NotificationWithBadge = ({
  icon,
  count,
  label,
  onPress,
  badgeStyle,
  isShadowVisible = true,
  textKind = 'section',
  innerStyle,
}: NotificationWithBadgeProps) => (
  <Tile
    onPress={onPress}
    isShadowVisible={isShadowVisible}
    withPadding={isShadowVisible}
    innerStyle={[styles.tile, innerStyle]}
  >
    {/* Not accessible, because the tile around it is already the button. */}
    <IconBadge count={count} accessible={false} containerStyle={badgeStyle}>
      <Icon name={icon} size={32} />
    </IconBadge>
    <FlexTitle kind={textKind} numberOfLines={3} accessibilityRole="text" style={styles.label}>
      {label}
    </FlexTitle>
    {!isShadowVisible && <ChevronIcon width={7} height={13} style={styles.arrow} />}
  </Tile>
);

/**
 * `minHeight` matters in the flat look: without the tile's padding, an icon of 32 alone would give
 * a row lower than 44.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', minHeight: 44 },
  label: { marginLeft: 12 },
  arrow: { marginTop: -3, marginRight: -2 },
});
