import { ReactNavigationHelper } from '@zq/core';
import { analytics, crashlytics, sessionReplay } from '@zq/platform';
import { useMemo } from 'react';
import { AnalyticsService, BatchService } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';

/** Reports every change of screen to the analytics. A change of parameters doesn't count. */
export const useScreenTracking = () =>
  useMemo(() => {
    // The entry screen may have opened the next one before the container is ready. That change must be
    // reported, too.
    let lastRoute: string | undefined = Routes.AppEntryLoading;
    const onStateChange = () => {
      const route = ReactNavigationHelper.getCurrentRoute();
      if (route?.name && route.name !== lastRoute) {
        const previous = lastRoute ?? '';
        // Draws the screen before reporting it.
        requestAnimationFrame(() => setTimeout(() => trackArrival(route, previous)));
      }
      lastRoute = route?.name;
    };
    const onReady = () => {
      onStateChange();
      ReactNavigationHelper.handleNavigationContainerReady();
    };
    return { onReady, onStateChange };
  }, []);

const trackArrival = ({ name, params }: { name: string; params?: { xtor?: string } }, previous: string) => {
  const xtor = params?.xtor ?? '';
  sessionReplay.sendScreen(name);
  AnalyticsService.setCurrentRoute(name);
  AnalyticsService.setPreviousRoute(previous);
  void AnalyticsService.trackScreen(name === Routes.OthersHub ? Routes.Autres : name, { xtor });
  if (xtor) {
    rootStore().xtorStore.setXtorValue(xtor);
  }
  BatchService.trackActivity(name);
  void analytics.logScreenView({ screen_class: name, screen_name: name });
  crashlytics.log(`Navigate to ${name}`);
};
