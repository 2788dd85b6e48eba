import { Platform, TurboModuleRegistry, type TurboModule } from 'react-native';

type Keyboard = { showKeyboard: () => void; hideKeyboard: () => void };

/** Returns the native module. Only Android needs to be told that a field in a page wants the keyboard. */
const getModule = () =>
  Platform.OS === 'android' ? TurboModuleRegistry.get<TurboModule & Keyboard>('KeyboardModule') : null;

export const KeyboardUtils: Keyboard = {
  showKeyboard: () => getModule()?.showKeyboard(),
  hideKeyboard: () => getModule()?.hideKeyboard(),
};
