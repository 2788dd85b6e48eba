import type * as Subject from './deviceInfo';

const TABLET = 2;

test.each([
  ['a folding phone is a phone, even if it is open at the start', true, false],
  ['a tablet without a hinge stays a tablet', false, true],
])('%s', async (_, hasHinge, isTablet) => {
  jest.resetModules();
  jest.doMock('expo-device', () => ({
    DeviceType: { TABLET },
    deviceType: TABLET,
    hasPlatformFeatureAsync: async (name: string) =>
      hasHinge && name === 'android.hardware.sensor.hinge_angle',
  }));
  const { ZQDeviceInfo, recogniseFoldingPhone } = require('./deviceInfo') as typeof Subject;
  await recogniseFoldingPhone();
  expect(ZQDeviceInfo.IS_TABLET).toBe(isTablet);
});
