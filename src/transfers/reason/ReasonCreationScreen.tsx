/*
 * Connects the `ReasonSuccess` form to the transfer held in `vupriStore`. The form shows the
 * stored reason and reference, and what it validates goes to `editReason` along with the function
 * that navigates. Views of the screen and choices of a reason are tracked with the transfer type.
 */
import { useFocusEffect } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { ReactNavigationHelper } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { AnalyticsService } from '@/analytics';
import type { Navigation } from '@/navigation/routes';
import { useStores } from '@/store/access';
import { transferValues } from '../store/tracking';
import { ReasonSuccess } from './ReasonSuccess';

/** Why the customer pays, and under which reference. Both can be left out. */
export const ReasonCreationScreen = observer(({ navigation }: { navigation: Navigation }) => {
  const { vupriStore } = useStores();

  // Runs at each focus, so coming back counts as another view. Without `useCallback` the effect
  // would be new at each render, and a redraw of the focused screen would send the event again.
  useFocusEffect(
    useCallback(() => {
      const { transferType } = transferValues(vupriStore);
      void AnalyticsService.trackScreen('ReasonOnCreation', { transferType });
    }, [vupriStore]),
  );

  const trackReason = (label: string) => {
    const { transferType } = transferValues(vupriStore);
    void AnalyticsService.trackClick(
      'VupriReasonSelect',
      ReactNavigationHelper.getCurrentRoute()?.name ?? '',
      { reasonFromList: customSlugify(label), transferType },
    );
  };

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
