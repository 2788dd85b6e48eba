import { CommonActions } from '@react-navigation/native';
import { openAbove, type StackNavigation } from '@/payments/common/navigation';
import { Routes, type RouteName } from '@/shared/navigation/routes';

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

/** Of both tunnels, with what a scanned code has opened: it would ask for its money again. */
export const ALL_STEPS: readonly RouteName[] = [
  ...SEND_STEPS,
  ...REQUEST_STEPS,
  Routes.WeroScanQrCodeResult,
  Routes.WeroScanQrCodeResultScreen,
];

/** Takes steps that lie open beneath this screen out of the stack: their fields still hold what was typed there. */
export const closeSteps = (navigation: StackNavigation, steps: readonly string[]): void =>
  navigation.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => !steps.includes(name));
    return routes.length < state.routes.length
      ? CommonActions.reset({ ...state, routes, index: routes.length - 1 })
      : null;
  });

/** Where customers begin with Wero. */
const ENTRIES: readonly string[] = [Routes.WeroHub, Routes.SelectTransferDestination, Routes.TransfersHub];

/** What stays open once a tunnel is over: everything up to where it began. */
export const upToEntry = <Screen extends OpenScreen>(open: readonly Screen[]): Screen[] => {
  const places = ENTRIES.map((name) => open.findIndex((screen) => screen.name === name));
  return open.slice(0, Math.max(...places, 0) + 1);
};

/** Opens a screen in the place of the tunnel's steps. */
export const leaveTunnelFor = (name: RouteName): void => openAbove(upToEntry, name);

/** Above the hub; a tunnel that did not begin there keeps its steps. */
export const openTunnelSuccess = (name: RouteName, idP2pRequest?: string | number | null): void =>
  openAbove(
    (open) => {
      const hub = open.findIndex((screen) => screen.name === Routes.WeroHub);
      return hub < 0 ? [...open] : open.slice(0, hub + 1);
    },
    name,
    { idP2pRequest: idP2pRequest ?? '' },
  );
