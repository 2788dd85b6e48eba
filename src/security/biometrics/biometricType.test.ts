/*
 * Checks the icon and the three names of each kind of recognition against one table.
 */
import { getBiometricConfigByType, getIconByBiometricType } from './biometricType';

test.each([
  ['ANDROID_BIOMETRIC', 'ico_biometric', 'la biométrie', 'Paramétrer la Biométrie', 'Biométrie'],
  ['IOS_TOUCHID', 'ico_touch_id', 'Touch ID', 'Paramétrer Touch ID', 'Touch ID'],
  ['IOS_FACEID', 'ico_face_id', 'Face ID', 'Paramétrer Face ID', 'Face ID'],
  ['BIOMETRIC', 'ico_biometric', 'la biométrie', 'Biométrie', 'Biométrie'],
])('returns the icon of %s, and its name for each use', (type, ...expected) => {
  // The order matches the last three columns: within a sentence, for the settings, plain.
  const forms = [{ inSentence: true }, { forSettings: true }, {}];
  const configs = forms.map((form) => getBiometricConfigByType(type, form));
  expect([getIconByBiometricType(configs[0].icon), ...configs.map((config) => config.type)]).toEqual(
    expected,
  );
  // `BIOMETRIC` isn't a known type, so it falls back to the general labels and keeps the flag.
  // Known types leave the field out.
  expect(configs[0].firstTimeRendering).toBe(type === 'BIOMETRIC' ? true : undefined);
});
