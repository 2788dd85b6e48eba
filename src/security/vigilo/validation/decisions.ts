import { ErrorCode, OobSDKWrapper, OobSdkReturnCode } from '@zq/oob-sdk';
import { answerOf } from '../useSdkAnswer';

/**
 * Returns a function that approves an operation after the bank has accepted the secret code. It
 * returns true if that succeeds.
 */
export const useAcceptTransaction = () => accept;

/** Returns a function that refuses an operation. It returns the code of the SDK's answer. */
export const useRefuseTransaction = () => refuse;

const accept = async (contextId?: string): Promise<boolean> => {
  if (!contextId) {
    return false;
  }
  const { sdkReturnCode } = await answerOf(OobSDKWrapper.accept([contextId]));
  return sdkReturnCode === OobSdkReturnCode.OK;
};

const refuse = async (contextId?: string): Promise<string> =>
  contextId ? (await answerOf(OobSDKWrapper.refuse([contextId]))).sdkReturnCode : ErrorCode.OTHERS;
