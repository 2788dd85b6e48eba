import { Share } from 'react-native';
import type { SharedText } from './types';

/** Opens the system's share sheet. Resolves once the customer has shared the text or cancelled. */
export const shareText = async (text: SharedText): Promise<void> => {
  await Share.share(text);
};
