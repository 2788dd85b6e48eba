/*
 * Draws a shortcut as a tile with its title below, both inside one touch area, or nothing at all
 * if `isShow` is false.
 */
import { Icon, Tile, Title, Touchable, type IconSource } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

export const TILE_HEIGHT = 64;
export const TILE_SPACING = 8;

export type WeroShortcut = {
  /** Text under the tile. It is also the name for screen readers and analytics. */
  title: string;
  /**
   * Takes precedence if `iconChildren` is given as well.
   */
  icon?: IconSource;
  /** Shown if there is no icon. */
  iconChildren?: ReactNode;
  isShow: boolean;
  isPrimary?: boolean;
  /**
   * Receives the title, so one handler can serve several shortcuts and tell them apart.
   */
  onPress: (title: string) => void;
};

export const TileWeroWidget = ({
  title,
  icon,
  iconChildren,
  isShow,
  isPrimary = false,
  onPress,
}: WeroShortcut) =>
  isShow ? (
    <Touchable accessibilityLabel={title} style={styles.shortcut} onPress={() => onPress(title)}>
      <Tile withPadding={false} kindColor={isPrimary ? 'primary' : undefined} innerStyle={styles.tile}>
        {icon ? <Icon name={icon} size={32} /> : iconChildren}
      </Tile>
      <Title kind="semi" centered accessibilityRole="text" style={styles.title}>
        {title}
      </Title>
    </Touchable>
  ) : null;

/**
 * The tile is 64 + 8 = 72 wide and 64 high. With a margin of 8 on either side it takes 88 across,
 * so a change to `TILE_SPACING` alters both its width and its margins.
 */
const styles = StyleSheet.create({
  shortcut: { alignItems: 'center' },
  tile: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: TILE_HEIGHT + TILE_SPACING,
    height: TILE_HEIGHT,
    marginHorizontal: TILE_SPACING,
  },
  title: { marginTop: 8, marginHorizontal: TILE_SPACING / 2 },
});
