import { received } from '../received';

/** A browser does not tell. */
export const isKeyboardThirdPartyEnabled = async (): Promise<boolean> => false;

export const openKeyboardSettings = async (): Promise<void> => {
  received.openedLinks.push('app-settings:keyboard');
};
