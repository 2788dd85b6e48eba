import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColumnWidth } from '../page/column';
import { getMaxFontSizeMultiplier } from '../theme';
import { computeWidth } from './computeWidth';

/** Standard cells are square. Rectangles are at least 112 high. */
export type GridKind = 'standard' | 'rectangle';

export type GridProps<Item extends { fullWidth?: boolean }> = {
  items: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  keyExtractor: (item: Item) => string;
  itemDimension: number;
  maxItemsPerRow?: number;
  isLandscape?: boolean;
  kind?: GridKind;
};

export const Grid = <Item extends { fullWidth?: boolean }>({
  items,
  renderItem,
  keyExtractor,
  itemDimension,
  maxItemsPerRow = 5,
  isLandscape = false,
  kind = 'standard',
}: GridProps<Item>) => {
  // Renders the grid again if the window or its text size changes.
  const room = useColumnWidth();
  const { realDimension, windowWidth } = computeWidth({
    maxItemsPerRow,
    itemDimension,
    margin: MARGIN,
    isLandscape,
    room,
  });
  // A cell alone in its row would be a square as wide as the screen, so it is only as high as requested.
  const side = realDimension > windowWidth / 2 ? itemDimension * getMaxFontSizeMultiplier() : realDimension;
  // Only a minimum, because a long name in large text needs more room.
  const height = kind === 'rectangle' ? { minHeight: RECTANGLE_HEIGHT } : { height: side };
  return (
    <View style={styles.grid}>
      {items.map((item) => {
        const width = item.fullWidth ? windowWidth - 2 * MARGIN : realDimension;
        return (
          <View key={keyExtractor(item)} style={[styles.cell, { width, ...height }]}>
            {renderItem(item)}
          </View>
        );
      })}
    </View>
  );
};

const MARGIN = 16;
const RECTANGLE_HEIGHT = 112;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginTop: MARGIN },
  cell: { marginLeft: MARGIN, marginBottom: MARGIN },
});
