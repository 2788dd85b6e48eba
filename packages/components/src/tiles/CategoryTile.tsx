/*
 * Lays out a row on `Tile` with an optional leading icon, a label that takes the free width, and
 * an optional trailing icon, all inside a `Wrapper` that sets the spacing.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, type IconSource } from '../icons';
import { FlexTitle } from '../typography/Title';
import { Wrapper } from '../typography/Wrapper';
import { Tile } from './Tile';

export type CategoryTileProps = {
  icon?: IconSource;
  /**
   * Null and undefined both give an empty title, so the row keeps its layout.
   */
  label?: string | null;
  /**
   * Without it, `Tile` renders a plain view instead of a button.
   */
  onPress?: () => void;
  /** Icon at the end of the tile, which shows what a press does. */
  actionIcon?: IconSource;
  accessibilityLabel?: string;
};

/** Tile with the name of a category of operations. */
export const CategoryTile = ({ icon, label, onPress, actionIcon, accessibilityLabel }: CategoryTileProps) => (
  <Wrapper kind="medium">
    <Tile onPress={onPress} accessibilityLabel={accessibilityLabel}>
      {!!icon && <Icon name={icon} size={24} style={styles.icon} />}
      <View style={styles.content}>
        <FlexTitle kind="semi" accessibilityRole="text" style={styles.label}>
          {label ?? ''}
        </FlexTitle>
        {!!actionIcon && <Icon name={actionIcon} size={24} style={styles.icon} />}
      </View>
    </Tile>
  </Wrapper>
);

/**
 * `content` fills the width left by the first icon, which pushes `actionIcon` to the far end.
 */
const styles = StyleSheet.create({
  icon: { marginRight: 8 },
  content: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  label: { marginRight: 12, textAlignVertical: 'center' },
});
