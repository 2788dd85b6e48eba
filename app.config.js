const { AndroidConfig, withAndroidManifest, withAndroidStyles } = require('expo/config-plugins');

const [domain] = (process.env.EXPO_PUBLIC_BANK_DOMAINS ?? '').split(',');
const hosts = domain ? [`applink.particuliers.${domain}`, `applink.particuliers.hml.${domain}`] : [];

const shortcutIcons = (toIcon) =>
  Object.fromEntries(
    ['vigilo', 'accounts', 'transfer', 'cards'].map((name) => [
      `shortcut_${name}`,
      toIcon(`./src/app/device/shortcut-icons/${name}.png`),
    ]),
  );

const LOOK = {
  // Of a field's cursor, the dates and the buttons of dialogs.
  colorAccent: '@color/colorPrimary',
  // Some makers' phones would darken the application by themselves, and half of its texts with it.
  'android:forceDarkAllowed': 'false',
};

const withLook = (config) =>
  withAndroidStyles(config, (styles) => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    for (const [name, value] of Object.entries(LOOK)) {
      styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
        add: true,
        parent,
        name,
        value,
        targetApi: name.startsWith('android:') ? '29' : undefined,
      });
    }
    return styles;
  });

/**
 * French runs from left to right also on an Android phone in Arabic or Hebrew, which would write the sign of an amount
 * behind it. An iPhone goes by the application's language.
 */
const withoutMirroring = (config) =>
  withAndroidManifest(config, (manifest) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    application['android:supportsRtl'] = 'false';
    // A library may say the opposite.
    application['tools:replace'] = 'android:supportsRtl';
    return manifest;
  });

/** The store offers an application that may use the camera to nobody whose tablet has none at its back. */
const withoutNeedOfCamera = (config) =>
  withAndroidManifest(config, (file) => {
    const { manifest } = file.modResults;
    manifest['uses-feature'] = ['camera', 'camera.autofocus'].map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
    }));
    return file;
  });

/** Adds to `app.json` what is computed: the web addresses that lead into the application, and its shortcuts' icons. */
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
    './src/app/device/withoutHttpCache',
    './src/app/device/withoutImpostors',
    './src/app/device/withoutSmsLog',
    './src/app/device/withNewestLink',
    [
      'expo-quick-actions',
      {
        iosIcons: shortcutIcons((image) => image),
        androidIcons: shortcutIcons((image) => ({ foregroundImage: image, backgroundColor: '#e9041e' })),
      },
    ],
  ],
});
