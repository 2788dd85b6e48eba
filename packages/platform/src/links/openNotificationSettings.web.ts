/*
 * Only notes the request in `received`; the page itself opens nothing.
 */
import { received } from '../received';

export const openNotificationSettings = async (): Promise<void> => {
  received.openedLinks.push('app-settings:notifications');
};
