const { AndroidConfig, withAndroidManifest, withMainActivity } = require('expo/config-plugins');
const insertLine = require('./insertLine');

/** Keeps other applications on Android from covering ours, or from passing for it. */
module.exports = (config) => withAndroidManifest(withMainActivity(config, withoutOverlays), withoutStrangers);

/**
 * Hides the windows of other applications. They could cover the text of an approval and leave its button
 * free. Only Android 12 and later can do this.
 */
const withoutOverlays = (file) =>
  insertLine(
    file,
    /(?<=super\.onCreate\(null\))$/m,
    'if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) window.setHideOverlayWindows(true)',
  );

/**
 * Removes the name of our task. Until Android 10, another application could use it to put its own screen into
 * the task.
 */
const withoutStrangers = (file) => {
  const { getMainActivityOrThrow } = AndroidConfig.Manifest;
  getMainActivityOrThrow(file.modResults).$['android:taskAffinity'] = '';
  AndroidConfig.Permissions.ensurePermission(file.modResults, 'android.permission.HIDE_OVERLAY_WINDOWS');
  return file;
};
