import type { SeaTerminalInformation } from '@zq/platform';
import { OobSDKWrapper } from './OobSDKWrapper';
import { OobSdkReturnCode } from './returnCodes';

/** What the SDK says of its installation on this device, if it tells. */
export const getSeaTerminalInformation = async (): Promise<SeaTerminalInformation | undefined> => {
  const answer = await OobSDKWrapper.retrieveSSEInfo(['seaTerminalInformation']);
  return answer.sdkReturnCode === OobSdkReturnCode.OK ? answer.seaTerminalInformation : undefined;
};
