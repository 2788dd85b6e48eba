import type { ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet } from 'react-native';
import { useListColumn, useWindowWide } from '../page/column';

export type BannerProps<Item> = {
  items: readonly Item[];
  /** From the start of one item to that of the next: the row comes to rest on a multiple of it. */
  itemDimension: number;
  /** For a row that a page holds itself: its items pass by from edge to edge of a tablet. */
  isWindowWide?: boolean;
  renderItem?: (item: Item) => ReactNode;
  /** For items that can go, so that the others stay themselves. */
  keyOf?: (item: Item) => string;
};

/** A row of small tiles. What does not fit is reached by a swipe, or by the keyboard, which brings it into view. */
export const Banner = <Item,>({
  items,
  itemDimension,
  isWindowWide = false,
  renderItem,
  keyOf,
}: BannerProps<Item>) => {
  const wide = useWindowWide();
  const { gutter } = useListColumn();
  const side = isWindowWide ? gutter : 0;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      {...(Platform.OS === 'web'
        ? // A browser does not know the interval, but rests on each item.
          { pagingEnabled: true }
        : { snapToInterval: itemDimension, snapToAlignment: 'start', decelerationRate: 'fast' })}
      style={[
        isWindowWide && wide,
        // Items come to rest at the start of the column.
        Platform.OS === 'web' ? ({ scrollPaddingLeft: side } as object) : styles.row,
      ]}
      // One alone stands where its own margin puts it.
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
