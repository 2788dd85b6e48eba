/*
 * Draws the widgets as rows of a list and reveals them in steps. `useLastRow` tells how far the
 * drawing may go: later rows stay empty, and the footer follows when all rows are done.
 * `makeWidget` turns the type of a record into a component, and a boundary around each one
 * confines a failure to its row. The scroll handler also yields the direction that drives the
 * banner of the assistant.
 */
import { useFocusEffect, useNavigation, useScrollToTop } from '@react-navigation/native';
import { RemoteErrorTile, Wrapper, useListColumn } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback, useRef } from 'react';
import { FlatList, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ErrorBoundary } from '@/shared/navigation/ErrorBoundary';
import { retryAll } from '@/shared/navigation/retry';
import type { Navigation } from '@/shared/navigation/routes';
import { clearOfHeader } from '@/shared/scroll/clearOfHeader';
import { followed } from '@/shared/scroll/followed';
import { useScrollAnimation } from '@/shared/scroll/useScrollAnimation';
import { useKwiboBannerAnimation } from '@/web/assistant/bannerMotion';
import { Footer } from './Footer';
import { ICON_BAR_HEIGHT, NAVBAR_HEIGHT } from './header/measures';
import { ListHeaderComponent } from './ListHeaderComponent';
import { useLastRow } from './useLastRow';
import type { WidgetRecord } from './widgetConfiguration';
import { makeWidget } from './widgets/widgetFactory';

/**
 * Created once, outside the component. A type made during a render would be new each time, and
 * React would mount the list again and lose its scroll position.
 */
const FollowedList = followed(FlatList);

/** Shown instead of a widget that can't be drawn. */
const FAILURE = (
  <Wrapper marginHorizontal kind="large">
    <RemoteErrorTile onRefresh={retryAll} />
  </Wrapper>
);

/**
 * Leaves out the safe area at the top, which is known only during a render and is added in the
 * styles of the list.
 */
const HEADER_HEIGHT = ICON_BAR_HEIGHT + NAVBAR_HEIGHT;

type Props = { userWidgets: readonly WidgetRecord[]; onAccessibilityPress: () => void };

/**
 * List of the customer's widgets, which scrolls under the header. Customers open the application for their
 * accounts, so the widgets below them are drawn later.
 */
export const HomeWidgetList = observer(({ userWidgets, onAccessibilityPress }: Props) => {
  const lastRow = useLastRow(userWidgets);
  const navigation = useNavigation<Navigation>();
  const { top } = useSafeAreaInsets();
  const { scrollHandler, direction } = useScrollAnimation(HEADER_HEIGHT);
  useKwiboBannerAnimation(direction);
  const list = useRef<FlatList>(null);
  const column = useListColumn();

  // Scrolls the list to its top when the customer presses the tab that is already active.
  useScrollToTop(list);
  useFocusEffect(
    useCallback(() => {
      if (Platform.OS === 'ios') {
        list.current?.flashScrollIndicators();
      }
    }, []),
  );

  return (
    <FollowedList
      ref={list}
      {...scrollHandler}
      data={userWidgets}
      keyExtractor={({ type }) => type}
      renderItem={({ item, index }) => {
        // With 7 widgets and a last row of 2, rows 0 to 2 are drawn and rows 3 to 6 are empty. At
        // 6 all the widgets are there, and at 7 the footer joins them.
        if (index > lastRow) {
          return null;
        }
        // Called again whenever the row is drawn, so the same type has to give the same component,
        // or the widget would be mounted anew and lose its state.
        const Widget = makeWidget(item.type);
        return (
          <ErrorBoundary fallback={FAILURE}>
            <Widget config={item} navigation={navigation} />
          </ErrorBoundary>
        );
      }}
      ListHeaderComponent={ListHeaderComponent}
      ListFooterComponent={
        lastRow >= userWidgets.length ? <Footer onAccessibilityPress={onAccessibilityPress} /> : null
      }
      style={[column.outside, clearOfHeader(HEADER_HEIGHT + top)]}
      contentContainerStyle={[{ paddingTop: HEADER_HEIGHT + top + 22 }, column.inside]}
    />
  );
});
