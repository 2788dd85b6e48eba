/*
 * Translates between the application's shortcuts and those of the library, where `type` becomes
 * `id` and `userInfo` becomes `params`.
 */
import * as QuickActions from 'expo-quick-actions';
import type { Shortcuts } from './types';

export const shortcuts: Shortcuts = {
  set: (items) =>
    QuickActions.setItems(
      items.map(({ type, title, icon, userInfo }) => ({ id: type, title, icon, params: userInfo })),
    ),
  getInitial: async () => (QuickActions.initial ? toShortcut(QuickActions.initial) : null),
  listen: (onTap) => {
    const subscription = QuickActions.addListener((action) => onTap(toShortcut(action)));
    return () => subscription.remove();
  },
};

/**
 * Only the address is read back, and it is an empty text if missing.
 */
const toShortcut = ({ params }: QuickActions.Action) => ({ userInfo: { url: String(params?.url ?? '') } });
