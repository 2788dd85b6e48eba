import type { SeaTerminalInformation } from '@zq/platform';
import { OobSDKWrapper } from './OobSDKWrapper';
import { OobSdkReturnCode } from './returnCodes';

/** Returns the SDK's information about its installation on this device, or undefined if it refuses. */
export const getSeaTerminalInformation = async (): Promise<SeaTerminalInformation | undefined> => {
  const answer = await OobSDKWrapper.retrieveTerminalInformation();
  return answer.sdkReturnCode === OobSdkReturnCode.OK ? answer.seaTerminalInformation : undefined;
};
