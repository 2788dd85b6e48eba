import type { NavigationAction } from '@react-navigation/native';
import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';

/** The places that begin with the customer's accounts. */
const PLACES: readonly unknown[] = [
  Routes.MainAppSection,
  Routes.Accueil,
  Routes.HomeHub,
  Routes.OperationsDetail,
  Routes.AccountDetailsRedirect,
];

/**
 * A customer has just signed in to go somewhere, and the bank still checks whether they may: where that place wants the
 * accounts, they are asked for in the meantime. The alerts stand above them: what comes later would push them away.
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

/** The innermost screen that a navigation names. */
const findPlace = (action: NavigationAction | null) => {
  let { name, params } = (action?.payload ?? {}) as Target;
  while (params?.screen) {
    name = params.screen;
    params = params.params;
  }
  return name;
};
