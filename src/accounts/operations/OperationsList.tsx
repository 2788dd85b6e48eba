import { useScrollToTop } from '@react-navigation/native';
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { Paragraph, RowWrapper, useListColumn } from '@zq/components';
import {
  useCallback,
  useEffect,
  useMemo,
  useRef,
  type ReactElement,
  type ReactNode,
  type RefObject,
} from 'react';
import { Platform, StyleSheet } from 'react-native';
import { clearOfHeader } from '@/shared/scroll/clearOfHeader';
import { followed } from '@/shared/scroll/followed';
import { KEYBOARD_DISMISS_MODE } from '@/shared/scroll/keyboardDismissMode';
import { useRowOrder } from '@/shared/scroll/useRowOrder';
import { useScrollAnimation } from '@/shared/scroll/useScrollAnimation';
import { toListItems, type ListItem } from './listItems';
import type { OperationsSection } from './models';

const FollowedList = followed(FlashList);

export type RowPlace = { row: number; isFirst: boolean; isLast: boolean };

type Props<Model> = {
  sections: OperationsSection<Model>[];
  renderOperation: (operation: Model, place: RowPlace) => ReactElement;
  /** Returns the content beside the title of a day. */
  renderDayInfo?: (section: OperationsSection<Model>) => ReactNode;
  /** Space for the header and the tab bar, which float above the list and slide away while it scrolls. */
  topSpace: number;
  header?: ReactElement;
  footer?: ReactElement;
  onEndReached?: () => void;
};

/**
 * An account's operations by day. Only visible rows are rendered, and their views are reused. So a list of
 * ten thousand operations is as fast as one of twenty.
 */
export const OperationsList = <Model,>({
  sections,
  renderOperation,
  renderDayInfo,
  topSpace,
  header,
  footer,
  onEndReached,
}: Props<Model>) => {
  const list = useRef<FlashListRef<ListItem<Model>>>(null);
  useScrollToTop(useRef({ scrollToTop: () => list.current?.scrollToTop({ animated: true }) }));
  const { scrollHandler } = useScrollAnimation(topSpace);
  useRowsAfterReturn(list);
  const rowOrder = useRowOrder(list);

  const { gutter } = useListColumn();
  const items = useMemo(() => toListItems(sections), [sections]);
  const renderItem = useCallback(
    ({ item, index: row }: { item: ListItem<Model>; index: number }) => {
      const { section, type } = item;
      if (type !== 'day') {
        return renderOperation(section.data[item.index], {
          row,
          isFirst: type === 'first' || type === 'only',
          isLast: type === 'last' || type === 'only',
        });
      }
      return (
        <RowWrapper marginHorizontal kind="tiny" style={[styles.day, row > 0 && styles.nextDay]}>
          <Paragraph kind="caption" accessibilityRole="header" aria-level={3}>
            {section.title}
          </Paragraph>
          {renderDayInfo?.(section)}
        </RowWrapper>
      );
    },
    [renderOperation, renderDayInfo],
  );

  return (
    <FollowedList
      {...scrollHandler}
      {...rowOrder}
      ref={list}
      data={items}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={KEYBOARD_DISMISS_MODE}
      renderItem={renderItem}
      getItemType={typeOf}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      contentContainerStyle={useMemo(
        () => ({ paddingTop: topSpace, paddingBottom: GAP, paddingHorizontal: gutter }),
        [topSpace, gutter],
      )}
      onEndReached={onEndReached}
      // Loads older operations only at the very end. The value isn't 0, because positions are rounded to
      // pixels.
      onEndReachedThreshold={0.01}
      // Operations are only added at the bottom, so the list doesn't have to hold its position.
      maintainVisibleContentPosition={FREE}
      overrideProps={useMemo(() => ({ ...OVERRIDES, style: clearOfHeader(topSpace) }), [topSpace])}
    />
  );
};

/**
 * Sends the list a scroll event when it appears. If another screen has covered a browser's list right after a
 * scroll, the list comes back at its new position, but with the rows of the old one. Without the event, the
 * screen stays empty until the customer scrolls.
 */
const useRowsAfterReturn = (list: RefObject<Pick<FlashListRef<unknown>, 'getScrollableNode'> | null>) =>
  useEffect(() => {
    if (Platform.OS === 'web') {
      (list.current?.getScrollableNode() as HTMLElement | undefined)?.dispatchEvent(new Event('scroll'));
    }
  }, [list]);

/** `item` is undefined for rows that have left the list while another screen covered it in a browser. */
const typeOf = (item?: ListItem<unknown>) => item?.type;
const FREE = { disabled: true };
const OVERRIDES = {
  /** Renders a full screen of rows at once, instead of two at a time. */
  initialDrawBatchSize: 12,
  /**
   * `followed` also passes the ref on as this property. React Native would search it for animated values at each
   * step of a scroll, and find all operations behind it.
   */
  forwardedRef: undefined,
};
/** Space between two days, and below the last one. */
const GAP = 24;

const styles = StyleSheet.create({
  day: { alignItems: 'center' },
  nextDay: { marginTop: GAP },
});
