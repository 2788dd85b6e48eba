import { useFocusEffect } from '@react-navigation/native';
import { Page, useContextualHelpContext } from '@zq/components';
import type { PerformanceStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { AnalyticsService } from '@/shared/analytics';
import { ScreenLoading } from '@/shared/navigation/ScreenLoading';
import { useStores } from '@/shared/store/access';
import { HomeWidgetList } from './HomeWidgetList';
import { prompts } from './prompts';
import { useDueTour } from './tours/dueTour';
import { useAreAlertesAwaited } from './useAreAlertesAwaited';
import { useUserWidgets } from './useUserWidgets';

/** Home page, the first screen after a sign-in. */
export const Accueil = observer(() => {
  const { performanceStore } = useStores();
  const { isLoading, userWidgets } = useUserWidgets();
  const { hasOnboardingOnScreen } = useContextualHelpContext();
  const areAlertesAwaited = useAreAlertesAwaited(isLoading);
  // The prompts wait until the guided tour is over, even if the tour itself still waits for the accounts.
  const isTourOver = !useDueTour() && !hasOnboardingOnScreen;

  useFocusEffect(
    useCallback(() => {
      void endSignInTraces(performanceStore);
      void AnalyticsService.trackScreen('AccueilScreen');
    }, [performanceStore]),
  );

  if (isLoading || areAlertesAwaited) {
    return <ScreenLoading />;
  }
  return (
    <Page>
      <HomeWidgetList userWidgets={userWidgets} onAccessibilityPress={trackAccessibility} />
      {isTourOver && prompts.map((Prompt, position) => <Prompt key={position} />)}
    </Page>
  );
});

/** Ends the time measurements of the sign-in, because the customer has arrived. */
const endSignInTraces = async (traces: PerformanceStore) => {
  traces.putStep({ id: 'auth_bio', attr: 'step_3', value: 'screenAccueil' });
  traces.putStep({ id: 'auth_vk', attr: 'step_4', value: 'screenAccueil' });
  await traces.stop({ id: 'auth_bio' });
  await traces.stop({ id: 'auth_vk' });
};

const trackAccessibility = () => void AnalyticsService.trackClick('AccessibilityLink', 'AccueilScreen');
