import { Linking, Platform, TurboModuleRegistry, type TurboModule } from 'react-native';

type Probe = TurboModule & { isKeyboardThirdPartyEnabled: () => Promise<boolean> };

/** Whether the keyboard in use comes from somebody else than the phone's maker: it could read along. */
export const isKeyboardThirdPartyEnabled = async (): Promise<boolean> => {
  const native = TurboModuleRegistry.get<Probe>('KeyboardThirdParty');
  if (!native) {
    throw new Error('The native module KeyboardThirdParty is not linked into this build');
  }
  return native.isKeyboardThirdPartyEnabled();
};

/** Where the customer chooses their keyboard; iOS opens the application's own page. */
export const openKeyboardSettings = (): Promise<void> =>
  Platform.OS === 'android'
    ? Linking.sendIntent('android.settings.INPUT_METHOD_SETTINGS')
    : Linking.openSettings();
