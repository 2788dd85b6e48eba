const { withAppDelegate, withMainApplication } = require('expo/config-plugins');
const insertLine = require('./insertLine');

/**
 * Removes the cache of the phones' HTTP clients, with all that an earlier version left in it. The bank's
 * answers hold accounts, balances and keys, which would stay on the disk after a sign-out. Phones ignore a
 * request that asks for no cache.
 */
module.exports = (config) => withAppDelegate(withMainApplication(config, android), ios);

/**
 * The folder is the one of React Native's own client. The builder without arguments has no cache, but keeps
 * the cookies that the web views share.
 */
const android = (file) =>
  insertLine(
    file,
    /(?<=super\.onCreate\(\))$/m,
    `java.io.File(cacheDir, "http-cache").deleteRecursively()
    com.facebook.react.modules.network.OkHttpClientProvider.run { setOkHttpClientFactory { createClientBuilder().build() } }`,
  );

const ios = (file) =>
  insertLine(
    file,
    /(?<=didFinishLaunchingWithOptions[^{]*\{)$/m,
    `URLCache.shared.removeAllCachedResponses()
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)`,
  );
