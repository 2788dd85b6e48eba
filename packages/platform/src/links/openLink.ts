import { Linking } from 'react-native';
import { once } from './once';

/**
 * Passes an address to the system. A page opens in the browser, "tel:" in the dialler, and our own scheme in
 * this application.
 */
export const openLink = once(async (url) => {
  await Linking.openURL(url);
});
