import { Platform } from 'react-native';

/**
 * Returns a parameter of the page's address. `?section=` shows only one section, `&text=1.5` enlarges its
 * text.
 */
export const asked = (name: 'section' | 'text'): string =>
  (Platform.OS === 'web' && new URLSearchParams(window.location.search).get(name)) || '';
