import { ReactNavigationHelper } from '@zq/core';
import { analytics, crashlytics, sessionReplay } from '@zq/platform';
import { useMemo } from 'react';
import { AnalyticsService, BatchService } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';

/** Tells every change of screen to analytics; a change of parameters alone is none. */
export const useScreenTracking = () =>
  useMemo(() => {
    // It may have led on before anybody is told of a change.
    let lastRoute: string | undefined = Routes.AppEntryLoading;
    const onStateChange = () => {
      const route = ReactNavigationHelper.getCurrentRoute();
      if (route?.name && route.name !== lastRoute) {
        const previous = lastRoute ?? '';
        // The screen comes first, then what is told of it.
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
