/*
 * Lists the transfers into the customer's plans and opens one of them in detail. `toHistoryRows`
 * turns the bank's separate lists into sorted rows with a status, and the remote state of these
 * rows decides between tiles, a skeleton, an empty message and a failure. A press on a tile first
 * renews the entry in the detail store, then navigates with the id and the status of the row.
 */
import { useFocusEffect } from '@react-navigation/native';
import { formatEuros, Page, RemoteCommonError, StyledReverseFlatList, Wrapper } from '@zq/components';
import { RemoteData, RemoteDataFlatListComponent } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyListMessage } from '@/accounts/EmptyListMessage';
import { amountOf } from '@/accounts/montant';
import { openInTransfers } from '@/payments/common/navigation';
import { OrderTile, OrderTileFooter } from '@/payments/common/orders/OrderTile';
import { TransfersSkeletonLoader } from '@/payments/common/skeletons';
import { useListOfNow } from '@/payments/common/useListOfNow';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { formatISODate } from './formats';
import { toHistoryRows, type PelHistoryRow } from './history';
import { PelFunctionalError } from './services';

/** List of the payments into the customer's plans, with their status. */
export const PelTransferTrackingScreen = observer(() => {
  const [rows, reload] = useListOfNow(useStores().pelHistoriqueDataStore, toHistoryRows);
  // An empty array is truthy, so a history without transfers also counts as loaded and is tracked.
  const loaded = RemoteData.getValue(rows);

  // Since `loaded` is a dependency, the effect also runs when the rows arrive while the screen is
  // already in focus. With an empty dependency list, a first visit that starts with the skeleton
  // would never be tracked.
  useFocusEffect(
    useCallback(() => {
      if (loaded) {
        void AnalyticsService.trackScreen(Screens.PelTransferTracking);
      }
    }, [loaded]),
  );

  return (
    <Page>
      <RemoteDataFlatListComponent
        remoteData={rows}
        ListComponent={StyledReverseFlatList}
        LoadingComponent={TransfersSkeletonLoader}
        FailureComponent={({ failure }) =>
          failure instanceof PelFunctionalError ? (
            <EmptyListMessage icon="picto_info" paragraph={failure.userFriendlyMessage} />
          ) : (
            <Wrapper centered marginVertical>
              <RemoteCommonError onPress={reload} />
            </Wrapper>
          )
        }
        ListEmptyComponent={NothingPaid}
        keyExtractor={({ idVirement }: PelHistoryRow, index: number) => idVirement ?? String(index)}
        renderItem={renderPayment}
        contentContainerStyle={loaded && styles.rows}
      />
    </Page>
  );
});

/**
 * Defined outside the component, so the list gets the same function on every render.
 */
const renderPayment = ({ item, index }: { item: PelHistoryRow; index: number }) => (
  <PaymentTile payment={item} isFirstItem={index === 0} />
);

const PaymentTile = ({ payment, isFirstItem }: { payment: PelHistoryRow; isFirstItem: boolean }) => {
  const { pelDetailVirementDataStore } = useStores();
  const { idVirement, montant, status, statusLedKind } = payment;
  // Takes the id as an argument because the one in the row can be null. The check at `onPress`
  // passes on a real string.
  const open = (id: string) => {
    const query = { b64E_idVirement: id };
    // The payment can have been made or refused since it was last open here.
    pelDetailVirementDataStore.clearData(query);
    // Must follow `clearData`, which would otherwise discard the new request's entry. The loading
    // starts before the navigation, so the detail screen doesn't have to wait for its own focus to
    // begin it.
    pelDetailVirementDataStore.getData(query);
    // The header of the detail shows this status and LED, so it doesn't depend on the detail being
    // loaded.
    openInTransfers(Routes.PelTransferTrackingDetail, { idVirement: id, statusLedKind, status });
  };
  // A row without an id is still shown, but can't be pressed. If one of the two parties is
  // missing, the label is the other one alone, without the arrow.
  return (
    <OrderTile
      label={[payment.emetteur, payment.beneficiaire].filter(Boolean).join(' → ')}
      amount={formatEuros(amountOf(montant))}
      reason={payment.motif}
      date={formatISODate(payment.date)}
      isFirstItem={isFirstItem}
      onPress={idVirement ? () => open(idVirement) : undefined}
    >
      <OrderTileFooter status={status} statusLedKind={statusLedKind} orderType="Virement" />
    </OrderTile>
  );
};

const NothingPaid = () => (
  <EmptyListMessage icon="picto_info" paragraph="Aucun virement n'a été réalisé depuis 45 jours." />
);

const styles = StyleSheet.create({ rows: { paddingBottom: 24 } });
