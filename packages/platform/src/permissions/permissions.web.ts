import { received } from '../received';
import type { Permissions } from './types';

/**
 * Permissions for browsers, which ask by themselves. A journey can put the customer's answers into
 * `__platform`.
 */
export const permissions: Permissions = {
  check: async (kind) => received.permissions[kind] ?? 'granted',
  request: async (kind) => received.permissions[kind] ?? 'granted',
  openSettings: async () => {
    received.openedLinks.push('app-settings:');
  },
};
