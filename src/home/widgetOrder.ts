import { storage } from '@zq/core';
import { WidgetId } from './widgetConfiguration';

/**
 * Returns the order in which the customer sees the widgets, or null if none is saved. The accounts can't be
 * removed, so an order without them is damaged and counts as none.
 */
export const getUserWidgetsOrder = (): WidgetId[] | null => {
  const order = readIds('widgetOrder');
  return order.includes(WidgetId.COMPTE_A_VUE) ? order : null;
};

export const saveWidgetsOrder = (ids: WidgetId[]): void => {
  storage.User.setItem('widgetOrder', ids);
  storage.User.setItem('widgetHistory', [...new Set([...getUserWidgetsHistory(), ...ids])]);
};

/** Returns every widget that was ever in the saved order. */
export const getUserWidgetsHistory = (): WidgetId[] => readIds('widgetHistory');

/** Earlier versions may have stored the ids as texts. */
const readIds = (key: 'widgetOrder' | 'widgetHistory'): WidgetId[] =>
  storage.User.getItem(key, []).map((id) => Number.parseInt(String(id), 10) as WidgetId);
