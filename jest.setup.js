require('./packages/platform/testing/phoneEngine');

// Tries a failed test a second time, because a busy machine can make it fail. `npm test` counts the tests
// that only passed then.
if (process.env.CI) {
  jest.retryTimes(1, { logErrorsBeforeRetry: true });
}

process.env.EXPO_PUBLIC_SITE_URL = 'https://bank.test';
process.env.EXPO_PUBLIC_OOB_SITE_URL = 'https://bank.test';
process.env.EXPO_PUBLIC_STATICS_URL = 'https://bank.test';
process.env.EXPO_PUBLIC_WEBSITE_URL = 'https://bank.test';
process.env.EXPO_PUBLIC_AD_SERVER_URL = 'https://bank.test';
process.env.EXPO_PUBLIC_CASHBACK_API_URL = 'https://bank.test/cashback';
process.env.EXPO_PUBLIC_BANK_DOMAINS = 'bank.test,zorvan.test';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-mmkv', () => require('./packages/platform/testing/mmkv'));
jest.mock('expo-secure-store', () => require('./packages/platform/testing/secureStore'));
jest.mock('@preeternal/react-native-cookie-manager', () =>
  require('./packages/platform/testing/cookieManager'),
);
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  // A busy machine can need this long. Elsewhere, a test continues as soon as its element is there.
  library.configure({ asyncUtilTimeout: 10_000 });
  return library;
});
jest.mock('react-native-webview', () => require('./packages/platform/testing/webView'));
// Uses the browser's stand-ins for the phone's disk, sensor, authenticator and notifications, because tests
// can tell them how to answer. `SystemWindow` is replaced because no window of a test ever reports that it
// has opened.
for (const facility of [
  'biometrics/biometrics',
  'files/files',
  'notifications/notifications',
  'oob-sdk/oobSdk',
  'system-window/SystemWindow',
]) {
  jest.doMock(`./packages/platform/src/${facility}`, () =>
    require(`./packages/platform/src/${facility}.web`),
  );
}
