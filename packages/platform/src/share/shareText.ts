import { Share } from 'react-native';
import type { SharedText } from './types';

/** Opens the system's share sheet; done when the customer has shared the text or changed their mind. */
export const shareText = async (text: SharedText): Promise<void> => {
  await Share.share(text);
};
