/*
 * Connects the confirmation page to the route: it turns the checked transfer into a summary and
 * supplies the tracking and navigation behind the buttons. Everything about the order comes from
 * the route's parameters, because `ConfirmationSuccess` resets the stores as soon as it has the
 * focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { shareText } from '@zq/platform';
import { useCallback, useMemo } from 'react';
import { openInTransfers } from '@/payments/common/navigation';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { ConfirmationSuccess } from './ConfirmationSuccess';
import {
  findSuccessInformation,
  formatCheckData,
  writeShareText,
  type OrderedTransfer,
  type SuccessSummary,
} from './successSummary';

/**
 * Page that confirms a new transfer. It is empty after a browser reload, because the route's parameters are
 * lost then.
 */
export const TransferSuccessScreen = ({ route: { params } }: { route: { params?: OrderedTransfer } }) => {
  // `formatCheckData` writes to the crash log if there is no data, and the memo keeps further
  // renders from logging it again.
  const summary = useMemo(() => formatCheckData(params?.checked), [params]);
  return summary && params ? <Success ordered={params} summary={summary} /> : null;
};

/**
 * A component of its own, so that its hooks can rely on an order being there.
 */
const Success = ({ ordered, summary }: { ordered: OrderedTransfer; summary: SuccessSummary }) => {
  const { appRatingStore } = useStores();
  const { values } = ordered;

  // Runs at each focus, so coming back to this page counts as another view. `values` keeps its
  // identity with the route's parameters, and a plain render therefore tracks nothing.
  useFocusEffect(
    useCallback(() => void AnalyticsService.trackScreen(Screens.VupriSuccessConfirmation, values), [values]),
  );

  const track = (action: string) => trackClickHere('VupriSuccessConfirmationAction', { action, ...values });

  return (
    <ConfirmationSuccess
      transferSuccessConfig={summary}
      vopInformation={findSuccessInformation(ordered)}
      onGoTransfersFollow={() => {
        track('suivi-virements');
        appRatingStore.setAppRatingActive();
        openInTransfers(Routes.UnifiedTransfersFollow);
      }}
      onNewTransfer={() => {
        track('nouveau-virement');
        openInTransfers(Routes.SelectTransferSource);
      }}
      onShareTransfer={() => {
        track('partager-votre-virement');
        // Shows no error: customers see for themselves that they cancelled, or that the device can't share.
        shareText({ message: writeShareText(summary) }).catch(() => {});
      }}
      onManageBeneficiary={() => {
        track('gestion-des-beneficiaires');
        openInTransfers(Routes.VupriManageBeneficiaries);
      }}
    />
  );
};
