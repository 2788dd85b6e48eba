import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { unreachable } from '../accessibility/unreachable';
import { Touchable } from '../buttons/Touchable';
import { useColumnWidth } from '../page/column';
import { forwardRefWithGenerics } from './forwardRefWithGenerics';
import { Pagination } from './Pagination';
import { usePager } from './usePager';

export type CarouselHandle = {
  /** Goes to the next page. Does nothing on the last one. */
  next: () => void;
  scrollTo: (page: number) => void;
};

export type CarouselProps<Item> = {
  data: readonly Item[];
  renderItem: (record: { item: Item }) => ReactNode;
  /** Runs with the index of the new page once it has stopped moving. */
  onChangeIndex?: (page: number) => void;
  /** If false, pages change only through the handle. */
  swipeEnabled?: boolean;
  /**
   * Distance between the dots and the bottom of the parent. Without it, the dots stand below the pages. With
   * "none", there are no dots.
   */
  dotPosition?: number | 'none';
};

/** Carousel that shows one page at a time, as wide as the screen's column. */
export const Carousel = forwardRefWithGenerics(
  <Item,>(
    { data, renderItem, onChangeIndex, swipeEnabled = true, dotPosition }: CarouselProps<Item>,
    ref: Ref<CarouselHandle>,
  ) => {
    const pageWidth = useColumnWidth();
    const { page, moveTo, moveToNext, scrollPosition, scrollViewProps } = usePager({
      pageCount: data.length,
      pageWidth,
      onSettle: onChangeIndex,
    });
    useImperativeHandle(ref, () => ({ next: moveToNext, scrollTo: moveTo }));

    const dots = <Pagination items={data} scrollPosition={scrollPosition} pageWidth={pageWidth} />;

    return (
      <>
        <Animated.ScrollView
          {...scrollViewProps}
          horizontal
          // An iPhone only returns to the top of a page if a single view on the screen asks for it.
          scrollsToTop={false}
          scrollEnabled={swipeEnabled}
          showsHorizontalScrollIndicator={false}
          bounces={false}
          // Focusable, so that the arrow keys turn the pages in a browser.
          {...(swipeEnabled &&
            data.length > 1 && {
              tabIndex: 0,
              role: 'group',
              'aria-label': `Page ${page + 1} sur ${data.length}`,
            })}
        >
          {data.map((item, index) => (
            <View
              key={index}
              // Otherwise, React Native would take out each page that comes to the front, and put it back.
              collapsable={false}
              style={[styles.page, { width: pageWidth }]}
              {...(index !== page && unreachable)}
            >
              {renderItem({ item })}
            </View>
          ))}
        </Animated.ScrollView>
        {data.length > 1 && dotPosition !== 'none' && (
          <View
            style={[
              styles.dots,
              !!dotPosition && { position: 'absolute', bottom: dotPosition },
              !swipeEnabled && { pointerEvents: 'none' },
            ]}
          >
            {swipeEnabled ? (
              // For customers who can tap but not swipe.
              <Touchable
                accessibilityLabel="Page suivante"
                accessibilityValue={{ text: `${page + 1} sur ${data.length}` }}
                onPress={() => moveTo((page + 1) % data.length)}
                style={styles.button}
              >
                {dots}
              </Touchable>
            ) : (
              dots
            )}
          </View>
        )}
      </>
    );
  },
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, flexShrink: 1 },
  dots: { left: 0, right: 0, bottom: 0, alignItems: 'center', pointerEvents: 'box-none' },
  // Large enough for a thumb, even with two dots.
  button: { minWidth: 48, alignItems: 'center' },
});
