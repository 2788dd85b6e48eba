import { useFocusEffect } from '@react-navigation/native';
import { Page, SharedStatusBar, useDimensions } from '@zq/components';
import { ReactNavigationHelper, RemoteData, storage } from '@zq/core';
import { useIsMultiProfileActivated } from '@zq/multi-profile';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { startAnew } from '@/links/startAnew';
import { PendingTransactionsPrompt } from '@/security/vigilo/prompts/PendingTransactionsPrompt';
import { Clicks } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import type { Routes, ScreenProps } from '@/shared/navigation/routes';
import { rootStore, useStores } from '@/shared/store/access';
import { useAccountsAccess } from '@/welcome/first-access/useAccountsAccess';
import { GaugeContentState, getGaugeContentState } from '../GaugeContentState';
import { readGaugePreferences } from '../preferences';
import { GaugeV1 } from './GaugeV1';
import { GaugeV2 } from './GaugeV2';
import { openNotifications } from './openNotifications';
import { useGaugeHomeSettings } from './useGaugeHomeSettings';
import { useGaugeLoading } from './useGaugeLoading';
import { useGaugeReports } from './useGaugeReports';

/**
 * Home page before the sign-in, on a device that knows its customer. It shows the balance of their favourite
 * account.
 */
export const GaugeHomePage = observer(({ navigation }: ScreenProps<typeof Routes.GaugeHome>) => {
  const { gaugeStore, performanceStore } = useStores();
  const contentState = getGaugeContentState(gaugeStore);
  const isJaugeConfigurable = contentState === GaugeContentState.CONFIGURED;
  const { isGaugeHomeV2Active } = useGaugeHomeSettings();
  const { isSmallDevice } = useDimensions();
  const preferences = usePreferences();
  const { isLoading, goToAccounts } = useAccess();
  useGaugeReports(contentState);
  useGaugeLoading();

  const handleGoToAccounts = () => {
    void goToAccounts();
    trackClickHere(Clicks.GaugeAccesCompte, { configurationPageJauge: String(isJaugeConfigurable) });
    // The sign-in screen that opens stops this measurement.
    void performanceStore.start({ id: 'auth_main' });
    performanceStore.putStep({ id: 'auth_main', attr: 'step_1', value: 'Accéder à mes comptes' });
  };

  const Layout = isGaugeHomeV2Active ? GaugeV2 : GaugeV1;
  return (
    <Page kind="not-connected" forceInset={{ vertical: 'always' }}>
      <SharedStatusBar />
      <Layout
        key={JSON.stringify(preferences)}
        navigation={navigation}
        isMultiProfileActivated={useIsMultiProfileActivated() ?? false}
        goToProfileList={goToProfileList}
        gaugeProgressValue={gaugeStore.gaugeProgressValue}
        soldeCav={gaugeStore.soldeCav}
        deviseCav={gaugeStore.deviseCav}
        encoursCompte={gaugeStore.encoursCompte}
        encoursCarte={gaugeStore.encoursCarte}
        contentState={contentState}
        isGaugeAmountVisible={preferences.isGaugeAmountVisible}
        fetchGaugeInfos={loadAgain}
        idPrestaTech={gaugeStore.idPrestaTech}
        handlePressNotifications={() => openNotifications(isJaugeConfigurable)}
        handleGoToAccounts={handleGoToAccounts}
        isSmallDevice={isSmallDevice}
        isLoading={isLoading}
      />
      <PendingTransactionsPrompt />
    </Page>
  );
});

/**
 * Returns the preferences as they are at each visit. The customer may have changed them on the signed-in
 * pages, or the device may now be used by another customer.
 */
const usePreferences = () => {
  const [preferences, setPreferences] = useState(readGaugePreferences);
  useFocusEffect(useCallback(() => setPreferences(readGaugePreferences()), []));
  return preferences;
};

/**
 * Returns the function that opens the accounts. First clears an earlier level check, which says nothing about
 * this visit. One that is running stays, because a link may have started it.
 */
const useAccess = () => {
  const { authInfoStore } = useStores();
  useEffect(() => {
    if (!RemoteData.isPending(authInfoStore.remoteGetAuthInfo)) {
      authInfoStore.clear();
    }
  }, [authInfoStore]);
  return useAccountsAccess();
};

/**
 * Loads the gauge again. Without a token, the bank no longer knows the device and would refuse each time. The
 * start then leads to a sign-in.
 */
const loadAgain = () =>
  storage.User.getItem('authToken') ? rootStore().gaugeStore.fetchGaugeInfos() : startAnew();

const goToProfileList = () => ReactNavigationHelper.navigate(MultiProfileRoutes.PROFILE_LIST_BEFORE_GAUGE);
