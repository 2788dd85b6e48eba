import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { Dimensions, Platform } from 'react-native';
import type { DeviceInfo } from './types';
import { readStoredUniqueId } from './uniqueId';

/**
 * Shorter side of an Android tablet's screen, in points. Android itself judges by the window, so a tablet
 * would count as a phone if the application starts in a part of its screen.
 */
const SMALLEST_TABLET = 600;

const isTablet = (): boolean => {
  const { width, height } = Dimensions.get('screen');
  return Platform.OS === 'android'
    ? Math.min(width, height) >= SMALLEST_TABLET
    : Device.deviceType === Device.DeviceType.TABLET;
};

const languages = getLocales().map(({ languageTag }) => languageTag);

export const ZQDeviceInfo: DeviceInfo = {
  APP_ID: Application.applicationId ?? '',
  APP_VERSION: Application.nativeApplicationVersion ?? '',
  APP_BUILD_VERSION: Application.nativeBuildVersion ?? '',
  get DEVICE_ID() {
    return readStoredUniqueId() ?? '';
  },
  DEVICE_BRAND: Device.manufacturer ?? '',
  DEVICE_MODEL: Device.modelName ?? '',
  DEVICE_LOCALE: languages[0] ?? 'fr-FR',
  OS_NAME: Device.osName ?? '',
  OS_VERSION: Device.osVersion ?? '',
  IS_TABLET: isTablet(),
  IS_EMULATOR: !Device.isDevice,
  USER_PREFERRED_LANGUAGES: languages,
};

/**
 * Corrects `IS_TABLET` for a folding phone. If it is open when the application starts, its screen is as large as
 * a tablet's. iPhones and iPads know no such feature, so nothing changes there.
 */
export const recogniseFoldingPhone = async (): Promise<void> => {
  if (
    ZQDeviceInfo.IS_TABLET &&
    (await Device.hasPlatformFeatureAsync('android.hardware.sensor.hinge_angle'))
  ) {
    ZQDeviceInfo.IS_TABLET = false;
  }
};
