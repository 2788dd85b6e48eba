/*
 * Draws a tile with a picture on the left, up to two texts in the middle and an icon or a loader
 * on the right. The same props also feed `describe`, which builds one name for screen readers,
 * since the tile is read as a whole. While loading, the loader takes the place of the right icon.
 */
import {
  Icon,
  ImportantParagraph,
  Paragraph,
  Spinner,
  Tile,
  Userpic,
  useLineLimit,
  type IconSource,
  type Picture,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { VignetteSkeletonLoader } from '@/payments/common/skeletons';

type Props = {
  title?: string;
  subtitle?: string;
  /** Replaces the initials of the title. */
  iconLeft?: IconSource;
  /**
   * Also makes the spoken name say that the tile can be changed, unless the person is reachable. A
   * named icon is drawn 24 by 24, a picture 44 by 24.
   */
  iconRight?: IconSource | Picture;
  /** True if Wero can reach the person. */
  reachable?: boolean;
  isLoading?: boolean;
  /**
   * Has an effect only while `isLoading` is true.
   */
  loaderKind?: 'circular' | 'skeleton';
  /**
   * Blocks the press and also stops the tile from being one single element for screen readers.
   */
  isDisabled?: boolean;
  onPress?: () => void;
};

/** Tile for a person, or for one of their phone numbers and addresses. */
export const WeroAccountTile = ({
  title = '',
  subtitle = '',
  iconLeft,
  iconRight,
  reachable = false,
  isLoading = false,
  loaderKind = 'circular',
  isDisabled = false,
  onPress,
}: Props) => {
  // Limits the subtitle only when there is a title above it.
  const lines = useLineLimit();
  return (
    <Tile
      accessible={!isDisabled}
      accessibilityLabel={describe({ title, subtitle, reachable, isChangeable: iconRight !== undefined })}
      accessibilityState={{ disabled: isDisabled || undefined, busy: isLoading }}
      disabled={isDisabled}
      onPress={onPress}
      innerStyle={styles.tile}
    >
      <View style={styles.left}>
        {typeof iconLeft === 'string' ? (
          <Icon name={iconLeft} size={32} />
        ) : (
          <Userpic name={title} size={40} colorize source={iconLeft} />
        )}
      </View>
      <View style={styles.middle}>
        {!!title && <ImportantParagraph kind="semi">{title}</ImportantParagraph>}
        {!!subtitle && (
          // Without a title, the customer chooses by this text. It is never cut, because two addresses can
          // begin alike.
          <Paragraph kind="caption" numberOfLines={title ? lines : undefined}>
            {subtitle}
          </Paragraph>
        )}
      </View>
      <View style={styles.right}>
        {isLoading ? (
          loaderKind === 'circular' ? (
            <Spinner size="large" />
          ) : (
            <VignetteSkeletonLoader />
          )
        ) : (
          iconRight && <RightIcon icon={iconRight} />
        )}
      </View>
    </Tile>
  );
};

/**
 * A string is the name of an icon. Anything else is a picture and gets the wider badge format.
 */
const RightIcon = ({ icon }: { icon: IconSource | Picture }) => (
  <Icon name={icon} style={typeof icon === 'string' ? styles.icon : styles.badge} />
);

type Described = { title: string; subtitle: string; reachable: boolean; isChangeable: boolean };

/**
 * Anna with the number 06 12 34 56 78 who is reachable gives "Anna, 06 12 34 56 78, contact
 * atteignable". If she is not reachable but has a right icon, the name ends in ", cliquez pour
 * modifier" instead.
 */
const describe = ({ title, subtitle, reachable, isChangeable }: Described): string => {
  // Drops empty texts and the `false` of an unreachable person, so no stray comma is read out.
  const parts = [title, subtitle, reachable && 'contact atteignable'].filter(Boolean);
  return parts.join(', ') + (isChangeable && !reachable ? ', cliquez pour modifier' : '');
};

/**
 * The middle takes ten shares of the free width and the right side two, but never less than 50, so
 * the loader keeps its room on narrow screens.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 12 },
  left: { width: 40, alignItems: 'center' },
  middle: { flex: 10, gap: 4 },
  right: { flex: 2, minWidth: 50, alignItems: 'flex-end' },
  icon: { width: 24, height: 24 },
  badge: { width: 44, height: 24 },
});
