/*
 * Lays out one menu entry as a pressable tile: an optional icon, the label, and an optional second
 * icon at the end. Presses, the disabled state and the position in the list are left to `Tile`,
 * which receives the remaining props unchanged.
 */
import { StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { Icon, type IconSource } from '../icons';
import { StyledImageView } from '../tiles/AccountIcon';
import { Tile, type TileProps } from '../tiles/Tile';
import { useLineLimit } from '../typography/textScale';
import { FlexTitle, type TitleProps } from '../typography/Title';

export type ContextMenuTileProps = Pick<TileProps, 'onPress' | 'isFirstItem' | 'isLastItem'> & {
  icon?: IconSource;
  label?: string;
  /** Description of the icon. Screen readers announce the entry by its `label`. */
  accessibilityLabel?: string;
  isDisabled?: boolean;
  /**
   * Drawn without a description, so the label has to say what this icon means. `iconRightStyle`
   * has no effect without it.
   */
  iconRight?: IconSource;
  iconRightStyle?: StyleProp<ImageStyle>;
  /**
   * Changes only the look of the label. In any kind, a label too long for its line limit may
   * shrink, but to no less than 85% of its size.
   */
  kindTitle?: TitleProps['kind'];
};

/** Entry of a menu. */
export const ContextMenuTile = ({
  icon,
  label = '',
  accessibilityLabel,
  isDisabled = false,
  iconRight,
  iconRightStyle,
  kindTitle = 'semi',
  ...tile
}: ContextMenuTileProps) => (
  <Tile {...tile} disabled={isDisabled} innerStyle={styles.tile}>
    <View style={styles.row}>
      {!!icon && (
        <StyledImageView style={styles.icon}>
          <Icon name={icon} accessibilityLabel={accessibilityLabel} />
        </StyledImageView>
      )}
      <FlexTitle
        kind={kindTitle}
        numberOfLines={useLineLimit()}
        adjustsFontSizeToFit
        minimumFontScale={0.85}
        accessibilityRole="text"
      >
        {label}
      </FlexTitle>
      {!!iconRight && <Icon name={iconRight} style={iconRightStyle} />}
    </View>
  </Tile>
);

/**
 * The fixed width of 34 lets the labels of entries with icons begin at the same place, however
 * wide each icon is.
 */
const styles = StyleSheet.create({
  tile: { flexDirection: 'column' },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 34, alignItems: 'center' },
});
