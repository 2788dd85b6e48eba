/*
 * Shows a one-off transfer and lets the customer renew or cancel it. The outer screen takes the
 * reference from the route and loads the order; the inner component gets the loaded order and
 * wires the tracking, the rows and the buttons. Renewing opens the wizard with the old values
 * filled in, while cancelling runs through a hook whose signature dialog is mounted next to the
 * content.
 */
import { useFocusEffect } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { Page } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { transferAmountOf } from '@/payments/common/amounts';
import { openInTransfers } from '@/payments/common/navigation';
import { SignatureModal } from '@/security/signature/SignatureModal';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { SuccessOrderDetail } from '../components/SuccessOrderDetail';
import { requireRight } from '../rules/requireRight';
import { getIntituleTypeOfTransferForDetail } from '../rules/types';
import type { OrderDetail } from '../services/records';
import { OneOffTransferActionDetail } from './OneOffTransferActionDetail';
import { textRows, toRow } from './orderRows';
import { RemoteOrderDetail } from './RemoteOrderDetail';
import { useCancellationOrder } from './useOrderEnd';

/** Details of a one-off transfer, which the customer can renew or cancel. */
export const OneOffTransferDetailScreen = ({ route }: ScreenProps<typeof Routes.OneOffTransferDetail>) => {
  // The parameters can be missing altogether, so both defaults are needed to end up with a string.
  const { refSI = '' } = route.params ?? {};
  return (
    // The open screen can get another order. The key then replaces the whole content.
    <Page key={refSI}>
      <RemoteOrderDetail refSI={refSI}>
        {(order) => <OneOffTransfer {...{ refSI, order }} />}
      </RemoteOrderDetail>
      <SignatureModal />
    </Page>
  );
};

/**
 * Rendered only once the order is there, so its hooks can use the order without checking for
 * undefined.
 */
const OneOffTransfer = observer(({ refSI, order }: { refSI: string; order: OrderDetail }) => {
  const [cancelOrder, isLoading] = useCancellationOrder(refSI, order);
  const type = customSlugify(getIntituleTypeOfTransferForDetail(order.typeVirement));
  const status = customSlugify(order.statut);

  // Runs each time the page gets the focus, and again if the type or status changes while it has
  // it. The dependencies are strings, so a reloaded order with the same values isn't reported
  // twice.
  useFocusEffect(
    useCallback(() => {
      void AnalyticsService.trackScreen(Screens.SuccessOrderDetail, { type, status });
    }, [type, status]),
  );

  const track = (action: string) => trackClickHere('ActionOnDetailTransfer', { action, type, status });

  // The press is tracked before the right is checked, so refused attempts count too. Without the
  // right VII the page stays open. Otherwise the wizard gets both accounts, the converted amount,
  // the reason and the payment reference, but not the date.
  const renew = () => {
    track('renouveler');
    if (requireRight('VII')) {
      openInTransfers(Routes.SelectTransferType, { paramsRenewViPon: toRenewal(order) });
    }
  };

  // Tracks the press, not the outcome: the cancellation starts afterwards and isn't awaited.
  const cancel = () => {
    track('annuler-avec-mon-code-secret');
    void cancelOrder();
  };

  // The date comes first, then the text rows. No edit callback and no `isFolder` are passed, so
  // the amount has no pencil and the list of payments has no title. An order with `wero` set gets
  // no footer, and so can be neither renewed nor cancelled here.
  return (
    <SuccessOrderDetail
      orderDetailData={order}
      transferItems={[toRow('Quand', order.dateToDisplay), ...textRows(order)]}
      footer={
        order.wero ? undefined : (
          <OneOffTransferActionDetail
            indicateurAnnulable={order.indicateurAnnulable}
            dateEtHeureLimiteAnnulation={order.dateEtHeureLimiteAnnulation}
            transferType={order.typeVirement}
            isLoading={isLoading}
            onPressRenew={renew}
            onCancellationPress={cancel}
          />
        )
      }
    />
  );
});

/** Returns the parameters with which the wizard makes the same transfer again. */
const toRenewal = ({ montantVirement, ...order }: OrderDetail) => ({
  idPrestationEmetteur: order.ibanEmetteur,
  idPrestationBeneficiaire: order.ibanBeneficiaire,
  montantVirement: transferAmountOf(montantVirement),
  motifVirement: order.motifVirement,
  paymentReference: order.referencePaiement,
});
