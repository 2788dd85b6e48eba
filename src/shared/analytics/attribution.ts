import { ENV } from '@zq/core';
import { attribution, crashlytics, isTrackingAllowed } from '@zq/platform';
import { Platform } from 'react-native';
import { remoteConfig } from '@/shared/remote-config';
import { isUserHasAcceptedAdjustCookies } from './privacyConsent';

/**
 * Starts the SDK that finds out which advertisement brought a customer. Without consent, the SDK is switched
 * off and sends nothing.
 */
export const setupSDKAdjust = async (): Promise<void> => {
  try {
    const isEnabled = remoteConfig.getBoolean('adjust_sdk_enabled');
    if (!isEnabled || (await adjustSDKPermissions()) !== 'FullData') {
      attribution.trackMeasurementConsent(false);
      attribution.disable();
      return;
    }
    attribution.enable();
    attribution.trackMeasurementConsent(true);
    attribution.trackThirdPartySharing({
      isEnabled: true,
      granularOptions: [
        ['google_dma', 'eea', '1'],
        ['google_dma', 'ad_personalization', '1'],
        ['google_dma', 'ad_user_data', '1'],
      ],
    });
    attribution.start({
      appToken: ENV.adjustAppToken,
      environment: ['production', 'preproduction'].includes(ENV.ENV) ? 'production' : 'sandbox',
      isPreinstallTrackingEnabled: true,
      urlStrategy: { domains: [ENV.adjustAppEUDataResidency], useSubdomains: true, isDataResidency: true },
      logLevel: ENV.ENV === 'production' ? 'info' : 'verbose',
      socialNetworkAppId: ENV.adjustFbAppId,
    });
  } catch (error) {
    crashlytics.recordError(error, 'adjust#setupSDKAdjust');
  }
};

/** Returns "FullData" if the customer has agreed here, and the owner of an iPhone to its own question, too. */
export const adjustSDKPermissions = async (): Promise<'FullData' | 'NotStarted'> =>
  (await isUserHasAcceptedAdjustCookies()) && (await isTrackingAllowed()) ? 'FullData' : 'NotStarted';

/** Returns the identifiers by which advertisers know the device. All are empty without consent. */
export const adjustData = async () => {
  const identifiers = { adid: '', idfa: '', gps_adid: '' };
  if ((await adjustSDKPermissions()) === 'FullData') {
    identifiers.adid = (await attribution.getDeviceId()) ?? '';
    identifiers[Platform.OS === 'ios' ? 'idfa' : 'gps_adid'] = (await attribution.getAdvertisingId()) ?? '';
  }
  return identifiers;
};
