/*
 * Draws one grid cell as a tile with an icon in its upper part, a caption in its lower part and an
 * optional tag before both. The `kind` must match that of the surrounding `Grid`, because it
 * decides whether the parts share a fixed height or grow with their content.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, type IconSource, type Picture } from '../icons';
import { palette } from '../theme';
import { memoTile } from '../tiles/memoTile';
import { Tag } from '../tiles/Tag';
import { Tile } from '../tiles/Tile';
import { ImportantParagraph } from '../typography/Title';
import type { GridKind } from './Grid';

export type IconGridItemProps = {
  icon: IconSource | Picture;
  caption: string;
  onPress?: () => void;
  kind?: GridKind;
  centerText?: boolean;
  /** A word in the cell's corner, such as "Nouveau". */
  stickerLabel?: string;
};

/** Cell of a grid: an icon above its name. */
export const IconGridItem = memoTile(
  ({ icon, caption, onPress, kind = 'standard', centerText = true, stickerLabel }: IconGridItemProps) => {
    // `Grid` gives a standard cell a fixed height, which the two parts can split equally with
    // `flex: 1`. A rectangle has only a minimum height, so its parts start from their content and
    // share what is left over.
    const isRectangle = kind === 'rectangle';
    return (
      <Tile onPress={onPress} innerStyle={[styles.cell, isRectangle ? styles.growing : styles.whole]}>
        {!!stickerLabel && (
          <View style={styles.sticker}>
            <Tag tagcolor={palette.purple}>{stickerLabel}</Tag>
          </View>
        )}
        <View style={[styles.half, isRectangle ? styles.growing : styles.whole, styles.bottom]}>
          <Icon name={icon} style={styles.icon} />
        </View>
        <View style={[styles.half, isRectangle ? styles.below : styles.middle]}>
          <ImportantParagraph kind="section" centered={centerText}>
            {caption}
          </ImportantParagraph>
        </View>
      </Tile>
    );
  },
);

/**
 * `bottom` comes after `half` in the style list and pushes the icon down to the caption.
 */
const styles = StyleSheet.create({
  whole: { flex: 1 },
  // Unlike `flex: 1`, this never makes a part lower than its content.
  growing: { flexGrow: 1 },
  cell: { flexDirection: 'column', marginTop: 0, paddingHorizontal: 4, paddingVertical: 4 },
  sticker: { margin: 2 },
  half: { alignItems: 'center' },
  middle: { flex: 1, justifyContent: 'center' },
  below: { flexGrow: 1, paddingTop: 8 },
  bottom: { justifyContent: 'flex-end' },
  icon: { width: 64, height: 32 },
});
