/*
 * Joins two sources on one page: the order, loaded by its `refSI`, and the payment, which the
 * store holds since the press on its list entry. The order gives the period, the end date and the
 * texts. The payment gives the execution date and the status sent to analytics.
 */
import { useFocusEffect } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { Page } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { AnalyticsService, Screens } from '@/shared/analytics';
import type { Routes, ScreenProps } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { SuccessOrderDetail } from '../components/SuccessOrderDetail';
import { getIntitulePeridicityForDetail, getPeriodicityDescription } from '../rules/periodicity';
import { UntilDate } from '../rules/texts';
import type { OrderDetail } from '../services/records';
import { textRows, toRow } from './orderRows';
import { RemoteOrderDetail } from './RemoteOrderDetail';

/** Details of one payment of a permanent transfer. */
export const PaymentDetailScreen = ({ route }: ScreenProps<typeof Routes.PaymentDetail>) => {
  const { refSI = '' } = route.params ?? {};
  return (
    <Page>
      <RemoteOrderDetail refSI={refSI}>{(order) => <Payment order={order} />}</RemoteOrderDetail>
    </Page>
  );
};

/**
 * An observer, because the payment is replaced in the store as a whole and the page has to follow.
 */
const Payment = observer(({ order }: { order: OrderDetail }) => {
  const { payment } = useStores().permanentTransferStore;
  const status = payment?.statut;

  useFocusEffect(
    useCallback(() => {
      // Without a payment in the store the status is undefined, and no visit is reported.
      if (status !== undefined) {
        void AnalyticsService.trackScreen(Screens.SuccessOrderDetail, {
          type: 'echeance-virement-permanent',
          status: customSlugify(status),
        });
      }
    }, [status]),
  );

  // False for a transfer with status `ARRETE` or `TERMINATED`. It only goes to the row of the end
  // date, whose text falls back to `UNTIL_FURTHER_NOTICE` if the order has no last date.
  const goesOn = order.statut !== 'ARRETE' && order.statut !== 'TERMINATED';
  return (
    <SuccessOrderDetail
      orderDetailData={order}
      transferItems={[
        toRow('Éxécuté le', payment?.dateExecution),
        toRow(getPeriodicityDescription(order), getIntitulePeridicityForDetail(order.periodicite)),
        toRow('Finira le', order.lastExecutionDateToDisplay || UntilDate.UNTIL_FURTHER_NOTICE, goesOn),
        ...textRows(order),
      ]}
    />
  );
});
