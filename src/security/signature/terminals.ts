import { OobSDKWrapper } from '@zq/oob-sdk';
import { ZQDeviceInfo } from '@zq/platform';
import type { SignInfoQuery } from './services';
import { ActionLevel } from './signing';

/** Part of the signature store that returns the name of the customer's registered phone. */
export type TerminalSource = { getSignTerminalName: (query: SignInfoQuery) => Promise<string | null> };

export const getOobTerminalName = (source: TerminalSource): Promise<string | null> =>
  source.getSignTerminalName({ action_level: ActionLevel.TRES_SENSIBLE });

/** Returns true on a tablet if the customer can approve on a registered phone. */
export const isTabletWithRemoteOobDeviceEnrolled = async (source: TerminalSource): Promise<boolean> =>
  ZQDeviceInfo.IS_TABLET && (await getOobTerminalName(source)) !== null;

/**
 * Returns true if the customer can approve operations on this device, or from a tablet on a registered phone.
 */
export const hasVigiloActivated = async (source: TerminalSource): Promise<boolean> =>
  (await isTabletWithRemoteOobDeviceEnrolled(source)) || OobSDKWrapper.isCurrentProfileActivated();
