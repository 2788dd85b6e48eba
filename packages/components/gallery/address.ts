import { Platform } from 'react-native';

/** What the page's address asks for: `?section=` shows one section alone, `&text=1.5` enlarges its text. */
export const asked = (name: 'section' | 'text'): string =>
  (Platform.OS === 'web' && new URLSearchParams(window.location.search).get(name)) || '';
