const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * Keeps the window on Android when the customer changes a setting of the phone, such as the size of the text,
 * or connects a keyboard. After a change that isn't named here, Android creates the window again. The customer
 * would be signed out, and lose what they have typed.
 */
module.exports = (config) =>
  withAndroidManifest(config, (file) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(file.modResults);
    activity.$['android:configChanges'] = CHANGES.join('|');
    return file;
  });

const CHANGES = [
  'assetsPaths',
  'colorMode',
  'density',
  'fontScale',
  'fontWeightAdjustment',
  'grammaticalGender',
  'keyboard',
  'keyboardHidden',
  'layoutDirection',
  'locale',
  'mcc',
  'mnc',
  'navigation',
  'orientation',
  'screenLayout',
  'screenSize',
  'smallestScreenSize',
  'touchscreen',
  'uiMode',
];
