import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColumnWidth } from '../page/column';
import { getMaxFontSizeMultiplier } from '../theme';
import { computeWidth } from './computeWidth';

/** Square cells, or cells of one height. */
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
  // Draws again when the window turns or its text changes size.
  const room = useColumnWidth();
  const { realDimension, windowWidth } = computeWidth({
    maxItemsPerRow,
    itemDimension,
    margin: MARGIN,
    isLandscape,
    room,
  });
  // A cell that has a row to itself would be a square as wide as the screen.
  const side = realDimension > windowWidth / 2 ? itemDimension * getMaxFontSizeMultiplier() : realDimension;
  // A long name in large text makes its whole row higher.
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
