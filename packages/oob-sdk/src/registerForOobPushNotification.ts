import { storage } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { OobSDKWrapper } from './OobSDKWrapper';
import { getOwnerSeaID } from './registration';
import { OobSdkReturnCode } from './returnCodes';

type Registration = {
  /** Push token of the device. Without it, the stored one is used. */
  token?: string;
  customLogTag?: string;
};

/** Sends the push token to the OOB server, which uses it to announce operations that wait for an approval. */
export const registerForOobPushNotification = async ({
  token = storage.Global.getItem('pushToken') ?? undefined,
  customLogTag = 'registerForOobPushNotification',
}: Registration = {}): Promise<void> => {
  if (!token) {
    crashlytics.recordError(new Error('No token found to register to OOB push notification'), customLogTag);
    return;
  }
  const seaId = getOwnerSeaID();
  if (!seaId) {
    return;
  }
  const { sdkReturnCode, sdkReturnLabel } = await OobSDKWrapper.notifyOOB('UPDATE_PUSH_ID', token);
  if (sdkReturnCode !== OobSdkReturnCode.OK) {
    crashlytics.recordError(
      new Error(
        `Could not register OOB push notification for seaId=${seaId}. sdkReturnCode=${sdkReturnCode}, sdkReturnLabel=${sdkReturnLabel}`,
      ),
      customLogTag,
    );
  }
};
