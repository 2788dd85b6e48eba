import { Routes, type Navigation, type RouteName } from '@/shared/navigation/routes';

const openInOthers = (screen: RouteName) => (_webView: unknown, navigation: Navigation) =>
  navigation.navigate(Routes.MainAppSection, { screen: Routes.Autres, params: { screen, initial: false } });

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
