const { AndroidConfig, withAndroidManifest, withMainActivity } = require('expo/config-plugins');
const insertLine = require('./insertLine');

/** On Android other applications could stand in front of ours, and be taken for it. */
module.exports = (config) => withAndroidManifest(withMainActivity(config, withoutOverlays), withoutStrangers);

/** They would cover what an approval is for, and leave its button free. Only Android 12 and later can hide them. */
const withoutOverlays = (file) =>
  insertLine(
    file,
    /(?<=super\.onCreate\(null\))$/m,
    'if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) window.setHideOverlayWindows(true)',
  );

/** Until Android 10 whoever names our task puts a screen of their own into it. Ours has no name. */
const withoutStrangers = (file) => {
  const { getMainActivityOrThrow } = AndroidConfig.Manifest;
  getMainActivityOrThrow(file.modResults).$['android:taskAffinity'] = '';
  AndroidConfig.Permissions.addPermission(file.modResults, 'android.permission.HIDE_OVERLAY_WINDOWS');
  return file;
};
