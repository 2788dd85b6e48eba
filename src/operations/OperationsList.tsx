import { useScrollToTop } from '@react-navigation/native';
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { Paragraph, RowWrapper } from '@zq/components';
import { useCallback, useMemo, useRef, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScrollAnimation } from '@/home/scroll/useScrollAnimation';
import { toListItems, type ListItem, type OperationItem } from './listItems';
import type { OperationsSection } from './models';

type Props<Model> = {
  sections: OperationsSection<Model>[];
  renderOperation: (item: OperationItem<Model>) => ReactElement;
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

  const items = useMemo(() => toListItems(sections), [sections]);
  const renderItem = useCallback(
    ({ item }: { item: ListItem<Model> }) =>
      item.type === 'operation' ? (
        <View style={item.isLast && styles.lastOfDay}>{renderOperation(item)}</View>
      ) : (
        <RowWrapper marginHorizontal kind="tiny" style={styles.day}>
          <Paragraph kind="caption" accessibilityRole="header">
            {item.section.title}
          </Paragraph>
          {renderDayInfo?.(item.section)}
        </RowWrapper>
      ),
    [renderOperation, renderDayInfo],
  );

  return (
    <FlashList
      {...scrollHandler}
      ref={list}
      data={items}
      renderItem={renderItem}
      getItemType={typeOf}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      contentContainerStyle={useMemo(() => ({ paddingTop: topSpace }), [topSpace])}
      onEndReached={onEndReached}
      // The very end: older operations are only asked for when the customer wants to see them.
      onEndReachedThreshold={0.000001}
      // Operations are only ever added below: nothing on screen has to be held in its place.
      maintainVisibleContentPosition={FREE}
    />
  );
};

const typeOf = ({ type }: ListItem<unknown>) => type;
const FREE = { disabled: true };

const styles = StyleSheet.create({
  day: { alignItems: 'center' },
  lastOfDay: { paddingBottom: 24 },
});
