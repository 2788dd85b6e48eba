/*
 * Shows a spinner while it works out where an account link leads, then leaves for that place. The
 * lookup waits for the accounts, compares the link's identifier with them and falls back to the
 * home screen.
 */
import { Page, Spinner } from '@zq/components';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { buildNavigationDataForPrestation } from '@/accounts/accountNavigation';
import type { AccountsStore } from '@/accounts/AccountsStore';
import { Routes, type ScreenProps } from '@/navigation/routes';
import { useStores } from '@/store/access';

/** Opens the detail of the account that a link names, or the home screen when there is none to open. */
export const AccountDetailsRedirectScreen = ({
  route,
  navigation,
}: ScreenProps<typeof Routes.AccountDetailsRedirect>) => {
  const { accountsStore } = useStores();
  const { idTechnique } = route.params ?? {};

  useEffect(() => {
    // Belongs to one run of the effect: when the identifier changes or the screen goes, the
    // cleanup turns it off and a late answer is dropped.
    let isShown = true;
    void findDestination(accountsStore, idTechnique).then(({ name, params }) => {
      // A customer who gave up the sign-in is elsewhere by now.
      if (isShown) {
        navigation.popTo(name, params);
      }
    });
    return () => {
      isShown = false;
    };
  }, [accountsStore, idTechnique, navigation]);

  return (
    <Page kind="not-connected" style={styles.page}>
      <Spinner size="large" />
    </Page>
  );
};

const home = { name: Routes.MainAppSection, params: { screen: Routes.Accueil } };

const findDestination = async (accountsStore: AccountsStore, id?: string) => {
  // The list is read only after this wait; earlier, an account might not be found merely because
  // it had yet to load.
  await accountsStore.untilAccounts();
  // A link may carry any of three forms of the identifier. The check against undefined matters:
  // without it, a link with no identifier would match the first account that lacks one of the
  // forms.
  const account = accountsStore.allAccounts?.find(
    ({ idTechnique, idTechniquePourMobile, idTechniquePourMobileBase64 }) =>
      id !== undefined && [idTechnique, idTechniquePourMobile, idTechniquePourMobileBase64].includes(id),
  );
  // Home serves both when no account matches and when the account found yields no destination.
  return (account && buildNavigationDataForPrestation(account)) ?? home;
};

const styles = StyleSheet.create({ page: { alignItems: 'center', justifyContent: 'center' } });
