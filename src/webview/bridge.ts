import { CommonActions } from '@react-navigation/native';
import { ENV, ReactNavigationHelper, isSameOrigin } from '@zq/core';
import { OobRoutes } from '@/navigation/packageRoutes';
import { Routes } from '@/navigation/routes';
import { rootStore } from '@/store/access';

type BridgeCall = { onClose?: () => void };

/** What a page of the bank can ask of the application, by the names that pages use. */
const methods: Record<string, (call: BridgeCall) => void> = {
  /** The customer may leave the security zone: what it held goes on. */
  sortieZS: () => {
    const { zoneSecuStore, authenticationNavigationStore } = rootStore();
    if (!zoneSecuStore.isHiddenZS()) {
      authenticationNavigationStore.reset();
    }
    zoneSecuStore.endZoneSecuCallback?.(true);
  },

  /** The same, and back to what the customer was doing when the zone began. */
  rejeuParcours: () => {
    const { zoneSecuStore, authenticationNavigationStore } = rootStore();
    authenticationNavigationStore.reset();
    zoneSecuStore.endZoneSecuCallback?.(true);
    leaveSignInScreens();
  },

  endWebview: ({ onClose = ReactNavigationHelper.back }) => onClose(),
};

/** Gives a page `native_interaction_method(name, parameters)` and the names that it may use. */
export const bridgeScript = `
  window.availableNativeMethods = ${JSON.stringify(Object.keys(methods))};
  window.native_interaction_method = (method, parameters) =>
    window.ReactNativeWebView.postMessage(JSON.stringify({ nativeInteraction: method, parameters }));
  true;`;

/** Some pages ask to be called once they are ready to speak. */
export const handOverScript = 'window.setNativeInteractionMethod?.(window.native_interaction_method); true;';

/** Carries out what a page asks for; texts that ask for nothing, and pages of other sites, change nothing. */
export const answerPage = (text: string, pageUrl: string, call: BridgeCall): void => {
  const name = methodOf(text);
  if (name !== undefined && Object.hasOwn(methods, name) && isSameOrigin(pageUrl, ENV.zqSiteBaseUrl)) {
    methods[name](call);
  }
};

const methodOf = (text: string): string | undefined => {
  try {
    return (JSON.parse(text) as { nativeInteraction?: string } | null)?.nativeInteraction;
  } catch {
    return undefined;
  }
};

const leaveSignInScreens = () =>
  ReactNavigationHelper.dispatch((state) => {
    const kept = state.routes.filter(({ name }) => !LEFT_BEHIND.has(name));
    // The home page stands alone: beneath it, the zone's page would wait for whoever goes back.
    const routes = kept.length > 0 ? kept : [HOME_HUB];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });

const HOME_HUB = {
  name: Routes.MainAppSection,
  params: { screen: Routes.Accueil, params: { screen: Routes.HomeHub } },
};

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
