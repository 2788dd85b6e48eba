import { Linking } from 'react-native';

/** Hands an address to the system: a page to the browser, "tel:" to the dialler, our own scheme to ourselves. */
export const openLink = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};
