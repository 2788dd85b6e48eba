const { withAppDelegate, withMainApplication } = require('expo/config-plugins');
const insertLine = require('./insertLine');

/**
 * What the bank answers holds accounts, balances and keys, and would stay on the disk after a sign-out. Phones don't
 * listen to a request that asks for no cache, so their clients have none.
 */
module.exports = (config) => withAppDelegate(withMainApplication(config, android), ios);

/** The builder without arguments keeps the cookies, which the web views share. */
const android = (file) =>
  insertLine(
    file,
    /(?<=super\.onCreate\(\))$/m,
    'com.facebook.react.modules.network.OkHttpClientProvider.run { setOkHttpClientFactory { createClientBuilder().build() } }',
  );

const ios = (file) =>
  insertLine(
    file,
    /(?<=didFinishLaunchingWithOptions[^{]*\{)$/m,
    'URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)',
  );
