import { storage } from '@zq/core';
import type { WidgetId } from './widgetConfiguration';

/** The order in which the customer sees the widgets, or null when none is saved. */
export const getUserWidgetsOrder = (): WidgetId[] | null => readIds('widgetOrder');

export const saveWidgetsOrder = (ids: WidgetId[]): void => {
  writeIds('widgetOrder', ids);
  writeIds('widgetHistory', [...new Set([...getUserWidgetsHistory(), ...ids])]);
};

/** Every widget that was ever in the saved order. */
export const getUserWidgetsHistory = (): WidgetId[] => readIds('widgetHistory') ?? [];

type Key = 'widgetOrder' | 'widgetHistory';

const writeIds = (key: Key, ids: readonly unknown[]) => storage.User.setItem(key, ids as string[]);

const readIds = (key: Key): WidgetId[] | null => {
  const ids: unknown = storage.User.getItem(key);
  return Array.isArray(ids) ? (ids as WidgetId[]) : null;
};
