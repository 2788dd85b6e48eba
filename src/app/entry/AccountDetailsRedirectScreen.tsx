import { StackActions } from '@react-navigation/native';
import { Page, Spinner } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { buildNavigationDataForPrestation } from '@/accounts/accountNavigation';
import type { AccountsStore } from '@/accounts/AccountsStore';
import { atHub } from '@/shared/navigation/inTab';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';

/** Opens the detail of the account that a link names. An unknown account leads to the home page. */
export const AccountDetailsRedirectScreen = ({
  route,
}: ScreenProps<typeof Routes.AccountDetailsRedirect>) => {
  const { accountsStore } = useStores();
  const { key, params: { idTechnique } = {} } = route;

  useEffect(() => {
    let isShown = true;
    void findDestination(accountsStore, idTechnique).then(({ name, params }) => {
      // A customer who gave up the sign-in has already left this screen.
      if (isShown) {
        // Replaces this screen, even if the sign-in that the accounts asked for still lies over it.
        // Otherwise, a customer who goes back would reach a screen that has nothing left to do.
        const target = ReactNavigationHelper.navigationRef.getRootState()?.key;
        ReactNavigationHelper.dispatch({ ...StackActions.popTo(name, params), source: key, target });
      }
    });
    return () => {
      isShown = false;
    };
  }, [accountsStore, key, idTechnique]);

  return (
    <Page kind="not-connected" style={styles.page}>
      <Spinner size="large" />
    </Page>
  );
};

const findDestination = async (accountsStore: AccountsStore, id?: string) => {
  await accountsStore.untilAccounts();
  const account = accountsStore.allAccounts?.find(
    ({ idTechnique, idTechniquePourMobile, idTechniquePourMobileBase64 }) =>
      id !== undefined && [idTechnique, idTechniquePourMobile, idTechniquePourMobileBase64].includes(id),
  );
  return (account && buildNavigationDataForPrestation(account)) ?? atHub(Routes.Accueil);
};

const styles = StyleSheet.create({ page: { alignItems: 'center', justifyContent: 'center' } });
