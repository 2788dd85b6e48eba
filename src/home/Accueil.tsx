import { useFocusEffect } from '@react-navigation/native';
import { Page, SharedStatusBar, Spinner, useContextualHelpContext } from '@zq/components';
import { RemoteData, type PerformanceStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { AccountsListAnswer } from '@/accounts/prestation';
import { useAccounts } from '@/accounts/useAccounts';
import { AnalyticsService } from '@/analytics';
import { useStores } from '@/store/access';
import { HomeWidgetList } from './HomeWidgetList';
import { prompts } from './prompts';
import { useDueTour } from './tours/dueTour';

/** The home screen: what a customer sees after signing in. */
export const Accueil = observer(() => {
  const { widgetConfigStore, performanceStore } = useStores();
  const { hasOnboardingOnScreen } = useContextualHelpContext();
  // What asks for attention comes after the tour, also while that waits for the accounts.
  const isTourOver = !useDueTour() && !hasOnboardingOnScreen;
  useWidgetsOfAccounts();

  useFocusEffect(
    useCallback(() => {
      void widgetConfigStore.initializeUserWidgets();
      void endSignInTraces(performanceStore);
      void AnalyticsService.trackScreen('AccueilScreen');
    }, [widgetConfigStore, performanceStore]),
  );

  if (widgetConfigStore.isLoading) {
    return (
      <Page style={styles.centred}>
        <Spinner size="large" />
      </Page>
    );
  }
  return (
    <Page forceInset={UNDER_THE_HEADER}>
      <SharedStatusBar kind="connected" />
      <HomeWidgetList userWidgets={widgetConfigStore.userWidgets} onAccessibilityPress={trackAccessibility} />
      {isTourOver && prompts.map((Prompt, position) => <Prompt key={position} />)}
    </Page>
  );
});

/** The products that the customer holds decide which widgets there are. */
const useWidgetsOfAccounts = () => {
  const { widgetConfigStore } = useStores();
  const [list, , accounts] = useAccounts(wholeAnswer);
  useEffect(() => {
    if (RemoteData.isSuccess(list)) {
      void widgetConfigStore.initializeWidgetsOnAccountsSuccess(accounts ?? []);
    } else if (RemoteData.isFailure(list)) {
      void widgetConfigStore.initializeWidgetsOnAccountsFailure();
    }
  }, [widgetConfigStore, list, accounts]);
};

const wholeAnswer = (answer: AccountsListAnswer) => answer;

/** The customer has arrived: what the sign-in took is known now. */
const endSignInTraces = async (traces: PerformanceStore) => {
  traces.putStep({ id: 'auth_bio', attr: 'step_3', value: 'screenAccueil' });
  traces.putStep({ id: 'auth_vk', attr: 'step_4', value: 'screenAccueil' });
  await traces.stop({ id: 'auth_bio' });
  await traces.stop({ id: 'auth_vk' });
};

const trackAccessibility = () => void AnalyticsService.trackClick('AccessibilityLink', 'AccueilScreen');

const UNDER_THE_HEADER = { vertical: 'never' } as const;

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
