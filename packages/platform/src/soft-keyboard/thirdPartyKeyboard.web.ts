import { received } from '../received';

/** Always false, because a browser doesn't reveal this. */
export const isKeyboardThirdPartyEnabled = async (): Promise<boolean> => false;

export const openKeyboardSettings = async (): Promise<void> => {
  received.openedLinks.push('app-settings:keyboard');
};
