import type { NavigationAction } from '@react-navigation/native';
import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';

/** Screens that begin with the customer's accounts. */
const PLACES: readonly unknown[] = [
  Routes.MainAppSection,
  Routes.Accueil,
  Routes.HomeHub,
  Routes.OperationsDetail,
  Routes.AccountDetailsRedirect,
];

/**
 * Loads the accounts while the bank still checks the level of a customer who has just signed in, if
 * the next screen shows them. Also loads the alerts, which are above the accounts and would push them
 * down if they came later.
 */
export const askForAccountsAhead = (): void => {
  const { accountsStore, alerteStore, authenticationNavigationStore } = rootStore();
  const { authenticationUnderWay, afterAuthNavigationAction } = authenticationNavigationStore;
  if (authenticationUnderWay && PLACES.includes(findPlace(afterAuthNavigationAction))) {
    alerteStore.fetchAlertesNonLuesAhead(authenticationUnderWay);
    accountsStore.fetchAccountsAhead(authenticationUnderWay);
  }
};

type Target = { name?: string; screen?: string; params?: Target };

/** Returns the innermost screen that a navigation names. */
const findPlace = (action: NavigationAction | null) => {
  let { name, params } = (action?.payload ?? {}) as Target;
  while (params?.screen) {
    name = params.screen;
    params = params.params;
  }
  return name;
};
