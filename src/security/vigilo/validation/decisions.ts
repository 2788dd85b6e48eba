import { ErrorCode, OobSDKWrapper, OobSdkReturnCode } from '@zq/oob-sdk';
import { answerOf } from '../useSdkAnswer';

/** Gives the function that approves an operation whose secret code was taken; true when that went through. */
export const useAcceptTransaction = () => accept;

/** Gives the function that refuses an operation, and tells by which code that ended. */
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
