import { Platform, TurboModuleRegistry, type TurboModule } from 'react-native';

type Keyboard = { showKeyboard: () => void; hideKeyboard: () => void };

/** Android alone waits to be told that a page's field wants the keyboard. */
const getModule = () =>
  Platform.OS === 'android' ? TurboModuleRegistry.get<TurboModule & Keyboard>('KeyboardModule') : null;

export const KeyboardUtils: Keyboard = {
  showKeyboard: () => getModule()?.showKeyboard(),
  hideKeyboard: () => getModule()?.hideKeyboard(),
};
