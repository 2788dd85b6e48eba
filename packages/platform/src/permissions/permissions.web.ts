import { received } from '../received';
import type { Permissions } from './types';

/** A browser asks by itself. What a journey puts into `__platform.permissions` stands for the customer's answers. */
export const permissions: Permissions = {
  check: async (kind) => received.permissions[kind] ?? 'granted',
  request: async (kind) => received.permissions[kind] ?? 'granted',
  openSettings: async () => {
    received.openedLinks.push('app-settings:');
  },
};
