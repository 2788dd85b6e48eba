import { OobSDKWrapper } from '@zq/oob-sdk';
import { ZQDeviceInfo } from '@zq/platform';
import type { SignInfoQuery } from './services';
import { ActionLevel } from './signing';

/** Knows the name of the customer's registered phone: the signature store. */
export type TerminalSource = { getSignTerminalName: (query: SignInfoQuery) => Promise<string | null> };

export const getOobTerminalName = (source: TerminalSource): Promise<string | null> =>
  source.getSignTerminalName({ action_level: ActionLevel.TRES_SENSIBLE });

/** A tablet approves nothing itself: the customer's registered phone does. */
export const isTabletWithRemoteOobDeviceEnrolled = async (source: TerminalSource): Promise<boolean> =>
  ZQDeviceInfo.IS_TABLET && (await getOobTerminalName(source)) !== null;

/** Whether the customer can approve operations from here, be it on another device. */
export const hasVigiloActivated = async (source: TerminalSource): Promise<boolean> =>
  (await isTabletWithRemoteOobDeviceEnrolled(source)) || OobSDKWrapper.isCurrentProfileActivated();
