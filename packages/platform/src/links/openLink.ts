import { Linking } from 'react-native';
import { once } from './once';

/** Hands an address to the system: a page to the browser, "tel:" to the dialler, our own scheme to ourselves. */
export const openLink = once(async (url) => {
  await Linking.openURL(url);
});
