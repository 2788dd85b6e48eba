import { storage } from '@zq/core';
import { useState } from 'react';

/** What the customer wants to see with their gauge, on this device, and what holds until they have said so. */
const DEFAULTS = {
  isGaugeAmountVisible: true,
  isEncoursVisible: false,
  isEncoursCBVisible: false,
  hasLastOperations: false,
};
export type Preference = keyof typeof DEFAULTS;

const read = (name: Preference): boolean => storage.User.getItem(name) ?? DEFAULTS[name];

/** Read once for each screen. */
const usePreference = (name: Preference): boolean => useState(() => read(name))[0];

export const useIsGaugeAmountVisible = () => usePreference('isGaugeAmountVisible');
export const useIsEncoursVisible = () => usePreference('isEncoursVisible');
export const useIsEncoursCBVisible = () => usePreference('isEncoursCBVisible');
export const useHasLastOperations = () => usePreference('hasLastOperations');

/** All of them, by the names under which they are stored. */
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
