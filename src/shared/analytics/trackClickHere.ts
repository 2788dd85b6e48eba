/*
 * Reads the route's name at the moment of the press; without a route, the press is still sent,
 * with an undefined screen.
 */
import { ReactNavigationHelper } from '@zq/core';
import { AnalyticsService, type ClickKey } from '.';

type Values = Parameters<typeof AnalyticsService.trackClick>[2];

/** Reports a press on the current screen. */
export const trackClickHere = (click: ClickKey, values?: Values): void => {
  void AnalyticsService.trackClick(click, ReactNavigationHelper.getCurrentRoute()?.name, values);
};
