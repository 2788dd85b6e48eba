import { Linking, Platform, TurboModuleRegistry, type TurboModule } from 'react-native';

type Probe = TurboModule & { isKeyboardThirdPartyEnabled: () => Promise<boolean> };

/**
 * True if the keyboard in use doesn't come from the phone's manufacturer. Such a keyboard could record what
 * is typed.
 */
export const isKeyboardThirdPartyEnabled = async (): Promise<boolean> => {
  const native = TurboModuleRegistry.get<Probe>('KeyboardThirdParty');
  if (!native) {
    throw new Error('The native module KeyboardThirdParty is not linked into this build');
  }
  return native.isKeyboardThirdPartyEnabled();
};

/**
 * Opens the settings in which the customer chooses a keyboard. On iOS, this is the application's own page.
 */
export const openKeyboardSettings = (): Promise<void> =>
  Platform.OS === 'android'
    ? Linking.sendIntent('android.settings.INPUT_METHOD_SETTINGS')
    : Linking.openSettings();
