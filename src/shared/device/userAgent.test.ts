import type * as Device from '@zq/platform';
import type * as UserAgent from './userAgent';

/** Loads the module as on this system, because it makes its texts when it loads. */
const readAs = (os: string) => {
  let texts: typeof UserAgent | undefined;
  jest.isolateModules(() => {
    jest.doMock('react-native', () => ({ Platform: { OS: os } }));
    jest.doMock('@zq/core', () => ({ ENV: { userAgentPrefix: 'BANQUE' } }));
    const ZQDeviceInfo = {
      APP_VERSION: '3.2.1',
      APP_BUILD_VERSION: '456',
      DEVICE_MODEL: 'Modèle 7',
      OS_NAME: 'Système',
      OS_VERSION: '17.1',
      DEVICE_LOCALE: 'fr_FR',
    } as typeof Device.ZQDeviceInfo;
    jest.doMock('@zq/platform', () => ({ ZQDeviceInfo }));
    texts = require('./userAgent') as typeof UserAgent;
  });
  jest.dontMock('react-native');
  return texts;
};

test.each([
  ['ios', '456'],
  ['android', '3.2.1'],
])('on %s, the user agent contains the version %s', (os, version) => {
  // Without accents, because an Android phone would refuse to send them.
  const device = 'Modele 7; Systeme 17.1; fr_FR';
  expect(readAs(os)).toEqual({
    userAgent: `BANQUE/${version} (${device})`,
    webviewUserAgent: `BANQUE/${version} (${device}; webkit)`,
  });
});
