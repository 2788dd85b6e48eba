/*
 * Defines menu entries whose actions open screens in the `Autres` tab.
 */
import { openInTab } from '@/shared/navigation/inTab';
import { Routes, type RouteName } from '@/shared/navigation/routes';

/**
 * Returns a function, so the navigation happens when the entry is chosen and not when the module
 * loads.
 */
const openInOthers = (screen: RouteName) => () => openInTab(Routes.Autres, screen);

export const notificationsHelp = {
  titre: 'Aide - Notifications',
  icon: 'ico_aide',
  action: openInOthers(Routes.Aide),
};

/** Menu of the page that lists the notifications. */
export const notificationsMenu = {
  rubriques: [
    {
      titre: 'Gérer les notifications',
      icon: 'ico_notification',
      action: openInOthers(Routes.NotificationsSettings),
    },
    notificationsHelp,
  ],
};
