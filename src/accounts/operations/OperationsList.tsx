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
import { followed } from '@/shared/scroll/followed';
import { useScrollAnimation } from '@/shared/scroll/useScrollAnimation';
import { toListItems, type ListItem } from './listItems';
import type { OperationsSection } from './models';

const FollowedList = followed(FlashList);

export type RowPlace = { row: number; isFirst: boolean; isLast: boolean };

type Props<Model> = {
  sections: OperationsSection<Model>[];
  renderOperation: (operation: Model, place: RowPlace) => ReactElement;
  /** Stands beside a day's title. */
  renderDayInfo?: (section: OperationsSection<Model>) => ReactNode;
  /** Room for the header and the tab bar, which float above the list and slide away as it scrolls. */
  topSpace: number;
  header?: ReactElement;
  footer?: ReactElement;
  onEndReached?: () => void;
};

/**
 * An account's operations, day by day. Only what is on screen is drawn, and its views serve again for the next rows:
 * ten thousand operations cost no more than twenty.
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
  useHearingWhereItStands(list);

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
      ref={list}
      data={items}
      renderItem={renderItem}
      getItemType={typeOf}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      contentContainerStyle={useMemo(
        () => ({ paddingTop: topSpace, paddingBottom: GAP, paddingHorizontal: gutter }),
        [topSpace, gutter],
      )}
      onEndReached={onEndReached}
      // The very end, give or take a rounded pixel: older operations are asked for when the customer wants them.
      onEndReachedThreshold={0.01}
      // Operations are only ever added below: nothing on screen has to be held in its place.
      maintainVisibleContentPosition={FREE}
      overrideProps={FIRST_DRAWING}
    />
  );
};

/**
 * A browser's list that was covered right after it was scrolled comes back where it stood, but with the rows of the
 * place before: its screen stayed empty until the next scroll.
 */
const useHearingWhereItStands = (list: RefObject<Pick<FlashListRef<unknown>, 'getScrollableNode'> | null>) =>
  useEffect(() => {
    if (Platform.OS === 'web') {
      (list.current?.getScrollableNode() as HTMLElement | undefined)?.dispatchEvent(new Event('scroll'));
    }
  }, [list]);

const typeOf = ({ type }: ListItem<unknown>) => type;
const FREE = { disabled: true };
/** A screen's worth of rows at once, instead of two by two. */
const FIRST_DRAWING = { initialDrawBatchSize: 12 };
/** Between two days, and below the last one. */
const GAP = 24;

const styles = StyleSheet.create({
  day: { alignItems: 'center' },
  nextDay: { marginTop: GAP },
});
