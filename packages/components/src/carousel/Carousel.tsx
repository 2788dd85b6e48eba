import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { unreachable } from '../accessibility/unreachable';
import { useColumnWidth } from '../page/column';
import { forwardRefWithGenerics } from './forwardRefWithGenerics';
import { Pagination } from './Pagination';
import { usePager } from './usePager';

export type CarouselHandle = {
  /** Goes to the following page; on the last one nothing happens. */
  next: () => void;
  scrollTo: (page: number) => void;
};

export type CarouselProps<Item> = {
  data: readonly Item[];
  renderItem: (record: { item: Item }) => ReactNode;
  /** Called when a page has come to rest. */
  onChangeIndex?: (page: number) => void;
  /** Without it, pages change only through the handle. */
  swipeEnabled?: boolean;
  /** How high the dots stand above the bottom of what holds the carousel; without it they follow the pages. */
  dotPosition?: number;
};

/** Pages as wide as the one that holds them, one at a time. */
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

    return (
      <>
        <Animated.ScrollView
          {...scrollViewProps}
          horizontal
          scrollEnabled={swipeEnabled}
          showsHorizontalScrollIndicator={false}
          bounces={false}
          // The arrow keys turn the pages of a browser.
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
              style={[styles.page, { width: pageWidth }]}
              {...(index !== page && unreachable)}
            >
              {renderItem({ item })}
            </View>
          ))}
        </Animated.ScrollView>
        {data.length > 1 && (
          <View style={[styles.dots, !!dotPosition && { position: 'absolute', bottom: dotPosition }]}>
            <Pagination items={data} scrollPosition={scrollPosition} pageWidth={pageWidth} />
          </View>
        )}
      </>
    );
  },
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, flexShrink: 1 },
  dots: { left: 0, right: 0, bottom: 0, alignItems: 'center', pointerEvents: 'none' },
});
