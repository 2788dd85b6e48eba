import { RegularTile, useEnlargement, type RegularTileProps } from '@zq/components';

const iconSize = { width: 24, height: 24 };

/**
 * `RegularTile` with larger margins, for settings. The margins are smaller if the customer has enlarged the
 * text, which needs the room.
 */
export const StyledRegularTile = ({ iconLeft, iconRight, ...tile }: RegularTileProps) => (
  <RegularTile
    {...tile}
    iconLeft={iconLeft && { ...iconLeft, style: [iconSize, iconLeft.style] }}
    iconRight={iconRight && { ...iconRight, style: [iconSize, iconRight.style] }}
    style={[
      {
        paddingHorizontal: useEnlargement() > 1.2 ? 12 : 32,
        paddingVertical: tile.description ? 22 : 32,
      },
      tile.style,
    ]}
  />
);
