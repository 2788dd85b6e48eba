import { ReactNavigationHelper } from '@zq/core';
import { atHub } from '@/shared/navigation/inTab';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';

/** Back to what the customer was doing before the screens that led to a security zone. */
export const returnToJourney = (): void =>
  ReactNavigationHelper.changeRootRoutes((routes) => {
    const kept = routes.filter(({ name }) => !LEFT_BEHIND.has(name));
    // The home page stands alone: beneath it, the zone's page would wait for whoever goes back.
    return kept.length > 0 ? kept : [atHub(Routes.Accueil)];
  });

/** Screens that only led to the zone. */
const LEFT_BEHIND: ReadonlySet<string> = new Set([
  Routes.VKAuthentication,
  Routes.OOBAuthentication,
  Routes.CsaAuthentication,
  Routes.BiometricAuthentication,
  Routes.AppEntryLoading,
  Routes.FirstAccessSection,
  Routes.GaugeHome,
  Routes.ZoneSecu,
  Routes.SessionAwareRedirect,
  Routes.AccountDetailsRedirect,
  Routes.TelephoneSecuNonDeclare,
  Routes.TelephoneSecuNonEnrole,
  Routes.TelephoneSecuNonActive,
  OobRoutes.CHANGE_PHONE_NUMBER,
  Routes.ChangeSecretCode,
  Routes.ChangeSecretCodeSuccess,
  OobRoutes.VALIDATE_TRANSACTION,
]);
