/*
 * Gives pages access to functions of the phone: calls, sharing, device data, Apple passes,
 * screenshots and a badge. Methods with a result wait for the platform and then answer through a
 * success or an error callback of the page. The others only pass a value on to the phone or to a
 * store, and the page hears nothing back.
 */
import { getDeviceUniqueId } from '@zq/core';
import {
  ZQDeviceInfo,
  crashlytics,
  describeDevice,
  getPendingApplePassesInfo,
  shareText,
  type ApplePassInfo,
} from '@zq/platform';
import { callOrTell } from '@/shared/device/callOrTell';
import { rootStore } from '@/shared/store/access';
import { callPage } from './callPage';
import type { BridgeMethods } from './methodNames';
import { toText } from './toText';

/** Methods that read data from the phone, or use its functions. */
export const deviceMethods = {
  appelerTelephone: ({ parameters }) => callOrTell(toText(parameters.numero)),

  getDeviceInfo: async ({ webview }) => {
    try {
      // Both requests run at the same time. If either fails, the page gets the error callback and
      // no partial data.
      const [deviceUniqueId, device] = await Promise.all([getDeviceUniqueId(), describeDevice()]);
      callPage(webview, 'callback_getDeviceInfo', {
        deviceUniqueId,
        deviceName: device.name,
        deviceModel: ZQDeviceInfo.DEVICE_MODEL,
        deviceModelId: device.modelId,
        appId: ZQDeviceInfo.APP_ID,
        appName: device.applicationName,
      });
    } catch (thrown) {
      const isError = thrown instanceof Error;
      // Something thrown that isn't an `Error` is wrapped for the crash report, while the page
      // only reads "Unknown error".
      const error = isError ? thrown : new Error(`Bridge getDeviceInfo: ${String(thrown)}`);
      crashlytics.recordError(error, 'Bridge getDeviceInfo');
      callPage(webview, 'callback_getDeviceInfoError', isError ? error.message : 'Unknown error');
    }
  },

  getPendingApplePassesInfo: async ({ parameters, webview }) => {
    try {
      const passes = await getPendingApplePassesInfo(parameters.passSerialNumber as string | undefined);
      callPage(webview, 'callback_getPendingApplePassesInfoSuccess', passes?.map(toPageRecord) ?? '[]');
    } catch (error) {
      if (error instanceof Error) {
        crashlytics.recordError(error, 'getPendingApplePassesInfo');
        callPage(webview, 'callback_getPendingApplePassesInfoError', error.message);
      }
    }
  },

  partagerVirement: async ({ parameters, webview }) => {
    try {
      await shareText({ message: toText(parameters.message) });
      // Both answers carry an empty text, so only the name of the callback tells the page how it
      // went.
      callPage(webview, 'callbackPartagerVirementSuccess', '');
    } catch {
      callPage(webview, 'callbackPartagerVirementError', '');
    }
  },

  // Anything but the text "true" forbids screenshots, a missing value too.
  screenshot: ({ parameters }) =>
    rootStore().screenshotStore.setStatus({ isAllowed: parameters.isAllowed === 'true' }),

  // Types other than these two change nothing.
  kwiboAction: ({ parameters: { type } }) => {
    const { kwiboStore } = rootStore();
    if (type === 'SHOW_BADGE') {
      kwiboStore.setBadgeActive();
    } else if (type === 'HIDE_BADGE') {
      kwiboStore.resetBadge();
    }
  },
} satisfies BridgeMethods;

/**
 * Renames the fields for the page: `deviceAccountIdentifier` becomes `token` and `deviceName`
 * becomes `device`. A date that is null becomes undefined.
 */
const toPageRecord = ({
  deviceAccountIdentifier,
  deviceName,
  passSerialNumber,
  relevantDate,
}: ApplePassInfo) => ({
  token: deviceAccountIdentifier,
  device: deviceName,
  passSerialNumber,
  relevantDate: relevantDate ?? undefined,
});
