import { received } from '../received';
import type { SharedText } from './types';

/**
 * Records the text in `__platform` and opens the browser's share sheet. Most browsers on computers have none.
 */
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
