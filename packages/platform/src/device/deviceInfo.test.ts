/*
 * Checks `IS_TABLET`, which is computed while the module loads. Each row therefore sets the
 * system, the screen and the device first, and only then requires the module.
 */
import type * as ReactNative from 'react-native';
import type * as Subject from './deviceInfo';

const [PHONE, TABLET] = [1, 2];

test.each([
  [
    'an Android tablet is one, even if the application starts in half of its screen',
    'android',
    800,
    PHONE,
    false,
    true,
  ],
  ['a phone on its side is a phone', 'android', 412, PHONE, false, false],
  ['a folding phone is a phone, even if it is open at the start', 'android', 700, TABLET, true, false],
  ['an iPad is a tablet', 'ios', 744, TABLET, false, true],
] as const)('%s', async (_, system, height, deviceType, hasHinge, isTablet) => {
  // Without this, later rows would get the module that the first one loaded, with its result.
  jest.resetModules();
  const { Dimensions, Platform } = require('react-native') as typeof ReactNative;
  jest.replaceProperty(Platform, 'OS', system);
  // On Android the shorter side decides: 800 and 700 reach the limit of 600, 412 doesn't. The
  // hinge then turns 700 back into a phone.
  Dimensions.set({ screen: { width: 1200, height, scale: 1, fontScale: 1 } });
  jest.doMock('expo-device', () => ({
    DeviceType: { TABLET },
    deviceType,
    hasPlatformFeatureAsync: async (name: string) =>
      hasHinge && name === 'android.hardware.sensor.hinge_angle',
  }));
  const { ZQDeviceInfo, recogniseFoldingPhone } = require('./deviceInfo') as typeof Subject;
  await recogniseFoldingPhone();
  expect(ZQDeviceInfo.IS_TABLET).toBe(isTablet);
});
