import { storage } from '@zq/core';
import type { WidgetId } from './widgetConfiguration';

/** The order in which the customer sees the widgets, or null when none is saved. */
export const getUserWidgetsOrder = (): WidgetId[] | null =>
  storage.User.getItem('widgetOrder') as WidgetId[] | null;

export const saveWidgetsOrder = (ids: WidgetId[]): void => {
  storage.User.setItem('widgetOrder', ids);
  storage.User.setItem('widgetHistory', [...new Set([...getUserWidgetsHistory(), ...ids])]);
};

/** Every widget that was ever in the saved order. */
export const getUserWidgetsHistory = (): WidgetId[] =>
  (storage.User.getItem('widgetHistory') ?? []) as WidgetId[];
