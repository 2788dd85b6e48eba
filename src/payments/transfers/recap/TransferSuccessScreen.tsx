import { useFocusEffect } from '@react-navigation/native';
import { shareText } from '@zq/platform';
import { useCallback, useEffect, useState } from 'react';
import { openInTransfers } from '@/payments/common/navigation';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { ConfirmationSuccess } from './ConfirmationSuccess';
import { recapValues } from './recapValues';
import { findSuccessInformation, formatCheckData, writeShareText } from './successSummary';

/** The bank has taken the transfer. */
export const TransferSuccessScreen = () => {
  const { appRatingStore, ordersListVupriDataStore, vupriStore } = useStores();
  // The screen keeps what it tells, for the wizard is emptied at once: however the customer leaves, they begin anew.
  const [{ summary, vopInformation, values }] = useState(() => ({
    summary: formatCheckData(vupriStore.dataFetchCheckVuPri),
    vopInformation: findSuccessInformation(vupriStore),
    values: recapValues(vupriStore),
  }));

  useFocusEffect(
    useCallback(() => {
      vupriStore.resetTransferWizard();
      void AnalyticsService.trackScreen(Screens.VupriSuccessConfirmation, values);
    }, [vupriStore, values]),
  );

  useEffect(() => () => ordersListVupriDataStore.clear(), [ordersListVupriDataStore]);

  if (!summary) {
    return null;
  }

  const track = (action: string) => trackClickHere('VupriSuccessConfirmationAction', { action, ...values });

  return (
    <ConfirmationSuccess
      transferSuccessConfig={summary}
      vopInformation={vopInformation}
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
        // Who changes their mind, or has nothing to share with, knows it.
        shareText({ message: writeShareText(summary) }).catch(() => {});
      }}
      onManageBeneficiary={() => {
        track('gestion-des-beneficiaires');
        openInTransfers(Routes.VupriManageBeneficiaries);
      }}
    />
  );
};
