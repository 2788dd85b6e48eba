/*
 * Draws a small raised square with an icon, centred horizontally in a container as wide as its
 * parent. The square is positioned absolutely, so it adds no height to the header and can hang
 * over its edge. The props decide between nothing, a spinner, an icon, and an icon with a badge.
 */
import { memo } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { Spinner } from '../buttons/Spinner';
import { Icon, type IconSource } from '../icons';
import { useTheme } from '../theme';
import { ShadowBox } from '../tiles/Tile';

export type HeaderTitleWithIconProps = {
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  /** Without an icon, the header stays empty. */
  iconSource?: IconSource;
  /**
   * The spinner takes the place of both the icon and its badge, but needs `iconSource` as well,
   * since there is no square without it.
   */
  loading?: boolean;
  /**
   * A badge appears only if this is true and `iconBadge` is given.
   */
  displayIconBadge?: boolean;
  iconBadge?: IconSource;
};

/** Pictogram that a `FloatingIconHeader` shows instead of a title. */
export const HeaderTitleWithIcon = memo(
  ({
    containerStyle,
    iconStyle,
    iconSource,
    loading = false,
    displayIconBadge = false,
    iconBadge,
  }: HeaderTitleWithIconProps) => {
    const { light } = useTheme().components.headerCommon;
    return (
      <View style={[styles.container, containerStyle]}>
        {!!iconSource && (
          <ShadowBox isShadowVisible style={[styles.square, light]}>
            {loading ? (
              <Spinner size="large" />
            ) : (
              <>
                <Icon name={iconSource} size={44} style={iconStyle} />
                {displayIconBadge && !!iconBadge && <Icon name={iconBadge} size={15} style={styles.badge} />}
              </>
            )}
          </ShadowBox>
        )}
      </View>
    );
  },
);

/**
 * Half of this is the negative margin that centres the square. In a container 300 wide, `left:
 * '50%'` is 150, and the margin of -24 moves the left edge to 126.
 */
const SQUARE = 48;

const styles = StyleSheet.create({
  container: { alignSelf: 'stretch' },
  // Starts at the middle of the header's row, so that it overlaps the lower edge.
  square: {
    position: 'absolute',
    top: 0,
    left: '50%',
    marginLeft: -SQUARE / 2,
    width: SQUARE,
    height: SQUARE,
    borderRadius: 4,
    borderBottomWidth: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: { position: 'absolute', bottom: 4, right: 5 },
});
