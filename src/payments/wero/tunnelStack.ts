import { openAbove } from '@/payments/common/navigation';
import { Routes, type RouteName } from '@/shared/navigation/routes';

type OpenScreen = { name: string };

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
export const openTunnelSuccess = (name: RouteName, idP2pRequest: string | number): void =>
  openAbove(
    (open) => {
      const hub = open.findIndex((screen) => screen.name === Routes.WeroHub);
      return hub < 0 ? [...open] : open.slice(0, hub + 1);
    },
    name,
    { idP2pRequest },
  );
