/*
 * Draws the open list in a window of its own, above the page, so that the tile's parents can't
 * clip it. A backdrop fills that window and the panel comes after it, so presses on the panel
 * don't reach the backdrop. The caller controls visibility through `place` and passes the sections
 * and their renderers straight to the `SectionList`.
 */
import { LineSeparator, useListColumn, useTheme } from '@zq/components';
import { SystemWindow } from '@zq/platform';
import { Pressable, SectionList, StyleSheet, View, type SectionListProps } from 'react-native';
import type { AccountChoice, AccountSection } from './accountChoices';
import type { ListPlace } from './placeList';

type Props = Pick<
  SectionListProps<AccountChoice, AccountSection>,
  'sections' | 'renderItem' | 'renderSectionHeader'
> & {
  /** Undefined while the list is closed. */
  place?: ListPlace;
  /**
   * Also called when the system asks the window to close, as with the Android back button, so it
   * has to clear `place`.
   */
  onBackdropPress: () => void;
};

/** List next to the tile that has opened it. A press anywhere else closes it. */
export const DropdownList = ({ place, onBackdropPress, ...list }: Props) => {
  const { backgroundColor } = useTheme().components.common.tile;
  // Sets the left and right edges of the panel. Its vertical position comes from `place`, which
  // stands last in the style array and so wins over the other styles.
  const side = 16 + useListColumn().gutter;
  return (
    <SystemWindow
      transparent
      statusBarTranslucent
      animationType="none"
      visible={place !== undefined}
      onRequestClose={onBackdropPress}
    >
      <Pressable
        accessible={false}
        aria-hidden
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
        onPress={onBackdropPress}
      />
      <View style={[styles.panel, { backgroundColor, left: side, right: side }, place]}>
        <SectionList
          {...list}
          bounces={false}
          stickySectionHeadersEnabled={false}
          keyExtractor={(_, index) => String(index)}
          ItemSeparatorComponent={LineSeparator}
        />
      </View>
    </SystemWindow>
  );
};

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    borderRadius: 8,
    overflow: 'hidden',
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.3)',
  },
});
