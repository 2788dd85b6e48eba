import type { ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet } from 'react-native';
import { useListColumn, useFullBleed } from '../page/column';

export type BannerProps<Item> = {
  items: readonly Item[];
  /** Distance from the start of one item to the start of the next. The row stops at multiples of it. */
  itemDimension: number;
  /**
   * Lets the items scroll to the edges of a tablet's window, outside the page's column. Only for a row
   * directly in a page.
   */
  isWindowWide?: boolean;
  renderItem?: (item: Item) => ReactNode;
  /** Returns a key for an item. Needed if items can disappear, so that the others keep their state. */
  keyOf?: (item: Item) => string;
};

/** Row of small tiles that scrolls sideways. A tile outside the view scrolls into it on keyboard focus. */
export const Banner = <Item,>({
  items,
  itemDimension,
  isWindowWide = false,
  renderItem,
  keyOf,
}: BannerProps<Item>) => {
  const wide = useFullBleed();
  const { gutter } = useListColumn();
  const side = isWindowWide ? gutter : 0;
  return (
    <ScrollView
      horizontal
      // An iPhone only returns to the top of a page if a single view on the screen asks for it.
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      {...(Platform.OS === 'web'
        ? // Browsers ignore the interval, so the row stops at each item instead.
          { pagingEnabled: true }
        : { snapToInterval: itemDimension, snapToAlignment: 'start', decelerationRate: 'fast' })}
      style={[
        isWindowWide && wide,
        // Items stop at the start of the column.
        Platform.OS === 'web' ? ({ scrollPaddingLeft: side } as object) : styles.row,
      ]}
      // Spreads several items over the width. A single one can centre itself with its own margin.
      contentContainerStyle={[
        styles.content,
        { paddingLeft: side, paddingRight: side + 16 },
        items.length > 1 && styles.spread,
      ]}
    >
      {items.map((item, position) => (
        <Place key={keyOf?.(item) ?? position}>{renderItem?.(item)}</Place>
      ))}
    </ScrollView>
  );
};

const Place = ({ children }: { children: ReactNode }) => children;

const styles = StyleSheet.create({
  row: { overflow: 'visible' },
  content: {
    flexGrow: 1,
    paddingTop: 16,
    paddingBottom: 6,
  },
  spread: { justifyContent: 'space-around' },
});
