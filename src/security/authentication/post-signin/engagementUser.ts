import { storage } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { ZQDeviceInfo, engagement } from '@zq/platform';
import { isUserHasAcceptedAnalyticsPrivacy } from '@/shared/analytics';
import { remoteConfig } from '@/shared/remote-config';

const ENROLMENT_DELAY_MS = 100;

/** Reports the customer to the engagement service, so that its pushes reach them on this device. */
export const managePushNotifEnrollment = async (): Promise<void> => {
  await new Promise((resolve) => setTimeout(resolve, ENROLMENT_DELAY_MS));
  const identifier = storage.User.getItem('idStat');
  if (identifier) {
    engagement.saveUser({ identifier });
  }
};

/** Reports to the engagement service what the customer uses, so that the bank can choose whom to write to. */
export const updateEngagementUser = async (): Promise<void> =>
  engagement.saveUser({
    identifier: storage.User.getItem('idStat'),
    attributes: {
      app_build_version: ZQDeviceInfo.APP_BUILD_VERSION,
      vigilo_active: await OobSDKWrapper.isCurrentProfileActivated(),
      biometrie_active: storage.User.getItem('tokenBioMetaData') !== null,
      has_agreed_tracking: await isUserHasAcceptedAnalyticsPrivacy(),
      poc_zqtalk: remoteConfig.getBoolean('zq_talk_3_enabled'),
    },
  });
