import { ReactNavigationHelper } from '@zq/core';
import { analytics, crashlytics, sessionReplay } from '@zq/platform';
import { useMemo } from 'react';
import { AnalyticsService, BatchService } from '@/shared/analytics';
import { rootStore } from '@/shared/store/access';

/** Tells every change of screen to analytics; a change of parameters alone is none. */
export const useScreenTracking = () =>
  useMemo(() => {
    let lastRoute: string | undefined;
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
      lastRoute = ReactNavigationHelper.getCurrentRoute()?.name;
      ReactNavigationHelper.handleNavigationContainerReady();
    };
    return { onReady, onStateChange };
  }, []);

const trackArrival = ({ name, params }: { name: string; params?: { xtor?: string } }, previous: string) => {
  const xtor = params?.xtor ?? '';
  sessionReplay.sendScreen(name);
  AnalyticsService.setCurrentRoute(name);
  AnalyticsService.setPreviousRoute(previous);
  void AnalyticsService.trackScreen(name, { xtor });
  if (xtor) {
    rootStore().xtorStore.setXtorValue(xtor);
  }
  BatchService.trackActivity(name);
  void analytics.logScreenView({ screen_class: name, screen_name: name });
  crashlytics.log(`Navigate to ${name}`);
};
