import { storage } from '@zq/core';
import { getProfileBySeaId } from '@zq/multi-profile';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { describeDevice, notifications, type Payload, type ReceivedNotification } from '@zq/platform';
import { sessionAwareRedirect } from '@/links/redirect';
import { DEFAULT_NOTIFICATION_CHANNEL_ID } from './channel';
import { handleBatchPushNotification, isEngagementPush } from './handleBatchPushNotification';

/** Handles a push from one of two senders. One asks for approvals, the other sends news. */
export const handlePushNotification = async (notification: ReceivedNotification): Promise<void> => {
  const { data, userInfo, userInteraction } = notification;
  if (isEngagementPush(data)) {
    // The engagement service shows its pushes itself, so only a tap on one is handled here.
    if (userInteraction) {
      await handleBatchPushNotification(notification);
    }
    return;
  }
  const payload = (userInteraction && userInfo) || data;
  if ('transactionRequesterId' in payload) {
    // The cache has the number of operations that wait. With the old number, no page would offer this one.
    OobSDKWrapper.expireCache();
    await (userInteraction ? openApproval(payload) : announceApproval(payload));
  }
};

/** Shows a notification for an approval. A tap on it brings the payload back. */
const announceApproval = async (payload: Payload): Promise<void> =>
  notifications.post({
    title: (await describeDevice()).applicationName ?? '',
    message: textOf(payload.message) ?? '',
    channelId: DEFAULT_NOTIFICATION_CHANNEL_ID,
    userInfo: payload,
  });

const openApproval = async ({ seaId, transactionRequesterId }: Payload): Promise<void> => {
  await storage.Global.isReady();
  await storage.User.isReady();
  const approval = { DEB_idview: 'OOBVO', DEB_viewParams: { transactionId: transactionRequesterId } };
  sessionAwareRedirect(approval, await getProfileBySeaId(textOf(seaId)));
};

const textOf = (value: unknown): string | undefined => (typeof value === 'string' ? value : undefined);
