import { CommonActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { openAbove, restartInTransfers, type StackNavigation } from '@/payments/common/navigation';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { currentStepKey } from '@/shared/presence/useIsAtStep';
import { rootStore } from '@/shared/store/access';

type OpenScreen = { name: string };

export const SEND_STEPS: readonly RouteName[] = [
  Routes.WeroAmount,
  Routes.WeroEmetteur,
  Routes.WeroBeneficiaryContact,
  Routes.WeroSummary,
  Routes.WeroMessage,
];

export const REQUEST_STEPS: readonly RouteName[] = [
  Routes.WeroAmountRequest,
  Routes.WeroTransmitterContact,
  Routes.WeroBeneficiaryAccount,
  Routes.WeroSummaryRequest,
  Routes.WeroMessageRequest,
  Routes.WeroGeneratedQrCode,
];

/** Steps of both tunnels, and the pages of a scanned QR code. An old page would ask for its money again. */
export const ALL_STEPS: readonly RouteName[] = [
  ...SEND_STEPS,
  ...REQUEST_STEPS,
  Routes.WeroScanQrCodeResult,
  Routes.WeroScanQrCodeResultScreen,
];

/** Closes steps that are open below this screen. Their fields still contain what was typed there. */
export const closeSteps = (navigation: StackNavigation, steps: readonly string[]): void =>
  navigation.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => !steps.includes(name));
    return routes.length < state.routes.length
      ? CommonActions.reset({ ...state, routes, index: routes.length - 1 })
      : null;
  });

/** Opens the first step of a new tunnel from any tab. Closes all that is left of earlier tunnels. */
export const openFirstStep = (name: RouteName): void =>
  openAbove((open) => open.filter((screen) => !LEFT_OVER.includes(screen.name)), name);

const LEFT_OVER: readonly string[] = [...ALL_STEPS, Routes.WeroTransferSuccess, Routes.WeroRequestSuccess];

/** Screens from which a tunnel can start. */
const ENTRIES: readonly string[] = [Routes.WeroHub, Routes.SelectTransferDestination, Routes.TransfersHub];

/** Returns the screens that stay open after a tunnel: all up to the one where it started. */
export const upToEntry = <Screen extends OpenScreen>(open: readonly Screen[]): Screen[] => {
  const places = ENTRIES.map((name) => open.findIndex((screen) => screen.name === name));
  return open.slice(0, Math.max(...places, 0) + 1);
};

/** Closes the steps of the tunnel and opens a screen instead. */
export const leaveTunnelFor = (name: RouteName): void => openAbove(upToEntry, name);

/** Opens a success page above the hub. If the hub isn't open, the steps stay open below the page. */
export const openTunnelSuccess = (name: RouteName, idP2pRequest?: string | number | null): void =>
  openAbove(
    (open) => {
      const hub = open.findIndex((screen) => screen.name === Routes.WeroHub);
      return hub < 0 ? [...open] : open.slice(0, hub + 1);
    },
    name,
    { idP2pRequest: idP2pRequest ?? '' },
  );

/**
 * Loads the open lists of operations again. A list that waits for an approval, a signature or a sign-in of its
 * own stays as it is, or the customer would have to begin again there.
 */
export const reloadOperations = (): void => {
  const step = currentStepKey();
  const isWaiting =
    step !== ReactNavigationHelper.getCurrentRoute()?.key || rootStore().signatureStore.hosts.isSigning;
  restartInTransfers(({ name, key }) => LISTS.includes(name) && !(isWaiting && key === step));
};

const LISTS: readonly string[] = [Routes.WeroOperations, Routes.WeroPendingOperations];
