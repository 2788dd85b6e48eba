import { storage } from '@zq/core';
import { useState } from 'react';

/**
 * Details that the customer can show with the gauge, with their default values. The choice is stored on this
 * device.
 */
const DEFAULTS = {
  isGaugeAmountVisible: true,
  isEncoursVisible: false,
  isEncoursCBVisible: false,
  hasLastOperations: false,
};
export type Preference = keyof typeof DEFAULTS;

const read = (name: Preference): boolean => storage.User.getItem(name) ?? DEFAULTS[name];

/** Returns the preference as it was at the first render. */
const usePreference = (name: Preference): boolean => useState(() => read(name))[0];

export const useIsGaugeAmountVisible = () => usePreference('isGaugeAmountVisible');
export const useIsEncoursVisible = () => usePreference('isEncoursVisible');
export const useIsEncoursCBVisible = () => usePreference('isEncoursCBVisible');
export const useHasLastOperations = () => usePreference('hasLastOperations');

/** Returns all preferences as they were at the first render. */
export const useGaugePreferences = () => useState(readGaugePreferences)[0];

export const readGaugePreferences = (): Record<Preference, boolean> => ({
  isGaugeAmountVisible: read('isGaugeAmountVisible'),
  isEncoursVisible: read('isEncoursVisible'),
  isEncoursCBVisible: read('isEncoursCBVisible'),
  hasLastOperations: read('hasLastOperations'),
});

export const storeGaugePreferences = (preferences: Record<Preference, boolean>): void => {
  for (const [name, value] of Object.entries(preferences)) {
    storage.User.setItem(name as Preference, value);
  }
};
