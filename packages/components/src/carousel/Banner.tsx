import type { ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet } from 'react-native';

export type BannerProps<Item> = {
  items: readonly Item[];
  /** From the start of one item to that of the next: the row comes to rest on a multiple of it. */
  itemDimension: number;
  renderItem?: (item: Item) => ReactNode;
  /** For items that can go, so that the others stay themselves. */
  keyOf?: (item: Item) => string;
};

/** A row of small tiles. What does not fit is reached by a swipe, or by the keyboard, which brings it into view. */
export const Banner = <Item,>({ items, itemDimension, renderItem, keyOf }: BannerProps<Item>) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    {...(Platform.OS === 'web'
      ? // A browser does not know the interval, but rests on each item.
        { pagingEnabled: true }
      : { snapToInterval: itemDimension, snapToAlignment: 'start', decelerationRate: 'fast' })}
    style={Platform.OS !== 'web' && styles.row}
    // One alone stands where its own margin puts it.
    contentContainerStyle={[styles.content, items.length > 1 && styles.spread]}
  >
    {items.map((item, position) => (
      <Place key={keyOf?.(item) ?? position}>{renderItem?.(item)}</Place>
    ))}
  </ScrollView>
);

const Place = ({ children }: { children: ReactNode }) => children;

const styles = StyleSheet.create({
  row: { overflow: 'visible' },
  content: {
    flexGrow: 1,
    paddingTop: 16,
    paddingRight: 16,
    paddingBottom: 6,
  },
  spread: { justifyContent: 'space-around' },
});
