import { Platform } from 'react-native';

/**
 * Lets a list close the phone's keyboard when it scrolls. In a browser, a field above the list would lose the
 * focus as soon as it has scrolled into view.
 */
export const KEYBOARD_DISMISS_MODE = Platform.OS === 'web' ? 'none' : 'on-drag';
