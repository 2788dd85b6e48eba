import { received } from '../received';
import type { SharedText } from './types';

/** Most browsers of computers have no share sheet; there the text only reaches `__platform`. */
export const shareText = async ({ title, message }: SharedText): Promise<void> => {
  received.sharedTexts.push(message);
  try {
    await (navigator as Partial<Navigator>).share?.({ title, text: message });
  } catch (error) {
    if ((error as Error).name !== 'AbortError') {
      throw error;
    }
  }
};
