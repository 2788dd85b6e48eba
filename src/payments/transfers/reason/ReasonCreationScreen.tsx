/*
 * Connects the form for the reason and the reference to the transfer in the store, and reports
 * visits and chosen reasons to analytics. The form keeps what is typed to itself until it is
 * validated; then `editReason` receives both texts, along with the function that navigates.
 */
import { useFocusEffect } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { AnalyticsService } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { useOngoingTransfer } from '../components/useOngoingTransfer';
import { transferValues } from '../store/tracking';
import { ReasonSuccess } from './ReasonSuccess';

/** Step of the wizard for the reason and the reference. Both are optional. */
export const ReasonCreationScreen = observer(({ navigation }: { navigation: Navigation }) => {
  const { vupriStore } = useStores();
  useOngoingTransfer();

  // Runs at each focus, so coming back from a later step counts as a new visit. Without
  // `useCallback`, each render would count as one too.
  useFocusEffect(
    useCallback(() => {
      const { transferType } = transferValues(vupriStore);
      void AnalyticsService.trackScreen('ReasonOnCreation', { transferType });
    }, [vupriStore]),
  );

  const trackReason = (label: string) => {
    const { transferType } = transferValues(vupriStore);
    trackClickHere('VupriReasonSelect', {
      reasonFromList: customSlugify(label),
      transferType,
    });
  };

  // If `isSpecific` is true, the form hands back an empty reference, whatever the store held
  // before.
  return (
    <ReasonSuccess
      reason={vupriStore.reason}
      paymentReference={vupriStore.paymentReference}
      hidePaymentReference={vupriStore.isSpecific}
      buttonSubmitLabel="Suivant"
      onClickReason={trackReason}
      onValidate={(reason, reference) => vupriStore.editReason(reason, reference, navigation.navigate)}
    />
  );
});
