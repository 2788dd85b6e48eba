/*
 * Records views and events in `received`, but only while collection is switched on. It starts
 * switched off, and what is logged until then is dropped.
 */
import { received } from '../received';
import type { ScreenAnalytics } from './types';

let isCollecting = false;

export const analytics: ScreenAnalytics = {
  logScreenView: async (view) => {
    if (isCollecting) {
      received.screenViews.push(view);
    }
  },
  logEvent: async (name, parameters) => {
    if (isCollecting) {
      received.analyticsEvents.push({ name, parameters });
    }
  },
  setUserId: async () => {},
  setAnalyticsCollectionEnabled: async (isEnabled) => {
    isCollecting = isEnabled;
  },
};
