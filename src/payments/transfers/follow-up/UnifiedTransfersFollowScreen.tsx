/*
 * Loads the orders, groups them into titled sections and shows them with views for loading,
 * failure and an empty list. One load result feeds the list, the message about an incomplete list
 * and the analytics event. The same `reload` serves that message and the failure view.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Page, Paragraph, RemoteCommonError, StyledReverseSectionList, Wrapper } from '@zq/components';
import { RemoteData, RemoteDataSectionListComponent } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import type { SectionListData } from 'react-native';
import { EmptyListMessage } from '@/accounts/EmptyListMessage';
import { TransfersSkeletonLoader } from '@/payments/common/skeletons';
import { useListOfNow } from '@/payments/common/useListOfNow';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { useStores } from '@/shared/store/access';
import { MessagePopin } from '../rules/texts';
import type { OrderEntry, OrdersList, OrdersListAnswer } from '../services/records';
import { transformOrderArrayToSectionData } from './orderSections';
import { OrdersListItem } from './OrdersListItem';
import { useIncompleteListMessage } from './useIncompleteListMessage';

/** List of the customer's latest orders with their status. */
export const UnifiedTransfersFollowScreen = observer(() => {
  const [orders, reload] = useListOfNow(
    useStores().ordersListVupriDataStore,
    ({ donnees }: OrdersListAnswer) => donnees,
  );
  // Unwraps the loaded list for the two hooks below. The list component gets the whole load state
  // instead, because it chooses between its views by it.
  const list = RemoteData.getValue(orders);
  useIncompleteListMessage(list, reload);

  useFocusEffect(
    useCallback(() => {
      // Waits for the list, because the event says whether there are orders: an empty list sends
      // `false`, three orders send `true`. A newly loaded list is reported again while the screen
      // has focus.
      if (list) {
        void AnalyticsService.trackScreen(Screens.UnifiedTransferTracking, {
          present: String(list.listeDesOrdres.length > 0),
        });
      }
    }, [list]),
  );

  // Rows are keyed by their index, so two entries with the same `refSI` don't clash.
  return (
    <Page>
      <RemoteDataSectionListComponent
        remoteData={orders}
        ListComponent={StyledReverseSectionList}
        LoadingComponent={TransfersSkeletonLoader}
        FailureComponent={() => (
          <Wrapper centered marginVertical>
            <RemoteCommonError onPress={reload} />
          </Wrapper>
        )}
        ListEmptyComponent={NothingOrdered}
        generateSections={({ listeDesOrdres }: OrdersList) =>
          transformOrderArrayToSectionData(listeDesOrdres)
        }
        bounces={false}
        stickySectionHeadersEnabled={false}
        keyExtractor={(_: OrderEntry, index: number) => String(index)}
        renderSectionHeader={OrdersSectionListHeader}
        renderSectionFooter={SectionEnd}
        renderItem={renderOrder}
      />
    </Page>
  );
});

/**
 * `key` is the section's identity for React Native and also the title shown above it, so two
 * sections must not have the same one.
 */
type OrdersSection = SectionListData<OrderEntry, { key: string }>;

const OrdersSectionListHeader = ({ section: { key } }: { section: OrdersSection }) => (
  <Wrapper marginHorizontal style={sectionTitle}>
    <Paragraph kind="semiTitle" accessibilityRole="header">
      {key}
    </Paragraph>
  </Wrapper>
);

const SectionEnd = () => <Wrapper kind="large" />;

/**
 * Defined outside the screen, so that the list gets the same function at each render.
 */
const renderOrder = ({
  item,
  index,
  section,
}: {
  item: OrderEntry;
  /**
   * Counts from 0 within the section, not over the whole list. In a section of three, 0 is the
   * first and 2 the last. A single entry is both.
   */
  index: number;
  section: OrdersSection;
}) => <OrdersListItem item={item} isFirstItem={index === 0} isLastItem={index === section.data.length - 1} />;

const NothingOrdered = () => <EmptyListMessage icon="picto_info" paragraph={MessagePopin.emptyList} />;

const sectionTitle = { marginTop: 16 };
