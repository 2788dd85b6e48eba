const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withGradleProperties,
} = require('expo/config-plugins');
const { readStoreSettings } = require('./scripts/storeSettings');

// While `store.env` has no domain, the projects are only for development.
const { EXPO_PUBLIC_BANK_DOMAINS: domains } = { ...process.env, ...readStoreSettings(__dirname) };
const [domain] = (domains ?? '').split(',');
const hosts = domain ? [`applink.particuliers.${domain}`] : [];

const shortcutIcons = (toIcon) =>
  Object.fromEntries(
    ['vigilo', 'accounts', 'transfer', 'cards'].map((name) => [
      `shortcut_${name}`,
      toIcon(`./src/app/device/shortcut-icons/${name}.png`),
    ]),
  );

/** Looks of the application on Android: the value, and the first API level that knows it. */
const LOOK = {
  // Colour of the cursor in fields, and of the dates and buttons in dialogs.
  colorAccent: ['@color/colorPrimary'],
  // Without this, phones of some makers darken the application, including half of its texts.
  'android:forceDarkAllowed': ['false', '29'],
  // React Native gives a text the width of its letters. Without this, Android also ends a line where their ink
  // would leave that width, and the last word is lost, such as the "€" of a balance. React Native 0.89 no longer
  // needs this.
  'android:useBoundsForWidth': ['false', '35'],
};

const withLook = (config) =>
  withAndroidStyles(config, (styles) => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    for (const [name, [value, targetApi]] of Object.entries(LOOK)) {
      styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
        add: true,
        parent,
        name,
        value,
        targetApi,
      });
    }
    return styles;
  });

/**
 * Keeps the application from left to right on an Android phone in Arabic or Hebrew. Otherwise, the sign of an
 * amount would stand behind it. An iPhone uses the direction of the application's language.
 */
const withoutMirroring = (config) =>
  withAndroidManifest(config, (manifest) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    application['android:supportsRtl'] = 'false';
    // Makes our value count if a library's manifest sets the opposite.
    application['tools:replace'] = 'android:supportsRtl';
    return manifest;
  });

/**
 * Makes the camera optional. Otherwise, the store wouldn't offer the application for tablets without one at
 * the back.
 */
const withoutNeedOfCamera = (config) =>
  withAndroidManifest(config, (file) => {
    const { manifest } = file.modResults;
    manifest['uses-feature'] = ['camera', 'camera.autofocus'].map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
    }));
    return file;
  });

/**
 * Shrinks the code of a release for Android. The store refuses a large application without this. The pictures
 * must stay: the icons of the shortcuts are only named in our program, so they would be removed.
 */
const withShrunkCode = (config) =>
  withGradleProperties(config, (file) => {
    const name = 'android.enableMinifyInReleaseBuilds';
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(file.modResults, name, 'true');
    return file;
  });

/**
 * Adds to `app.json` the parts that are computed: the web addresses that open the application, and the icons
 * of its shortcuts.
 */
module.exports = ({ config }) => ({
  ...config,
  ios: { ...config.ios, associatedDomains: hosts.map((host) => `applinks:${host}`) },
  android: {
    ...config.android,
    intentFilters: hosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      data: [{ scheme: 'https', host }],
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  plugins: [
    ...config.plugins,
    withLook,
    withoutMirroring,
    withoutNeedOfCamera,
    withShrunkCode,
    './src/app/device/withCameraRights',
    './src/app/device/withChangedLibraries',
    './src/app/device/withHttpClient',
    './src/app/device/withLastingWindow',
    './src/app/device/withoutImpostors',
    './src/app/device/withoutLostFingers',
    './src/app/device/withNewestLink',
    './src/app/push/withFallbackChannel',
    [
      'expo-quick-actions',
      {
        iosIcons: shortcutIcons((image) => image),
        androidIcons: shortcutIcons((image) => ({ foregroundImage: image, backgroundColor: '#e9041e' })),
      },
    ],
  ],
});
