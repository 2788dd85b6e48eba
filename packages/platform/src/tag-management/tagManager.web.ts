/*
 * Answers the tag-management calls in a browser without an SDK. The consent is one JSON entry in a
 * key-value store, and each question about it reads that entry afresh. The switch for events and
 * the duration of the consent are variables of the module, so they return to their defaults when
 * the page reloads.
 */
import { ZQDeviceInfo } from '../device/deviceInfo';
import { getUniqueId } from '../device/uniqueId';
import { openKeyValueStore } from '../key-value-store/keyValueStore';
import { received } from '../received';
import type { TagManager } from './types';

type SavedConsent = { categories: Record<string, string>; savedAt: number };

const store = openKeyValueStore('tag-manager');
/**
 * Without an entry, the time is 0, which the methods below take for a consent that was never
 * saved.
 */
const readConsent = (): SavedConsent =>
  JSON.parse(store.get('consent') ?? '{"categories":{},"savedAt":0}') as SavedConsent;

/**
 * A month counts as 30 days, which is 2,592,000,000 ms.
 */
const MONTH_IN_MS = 30 * 86_400_000;
let consentDurationInMonths = 6;
let isEnabled = true;

/**
 * The values are functions, so that each is read when it is asked for. The first visit, for
 * example, ends as soon as a consent is saved.
 */
const predefinedVariables: Record<string, () => string | Promise<string>> = {
  '#TC_UNIQUEID#': getUniqueId,
  '#TC_SDK_ID#': getUniqueId,
  '#TC_IDFA#': () => '',
  '#TC_IS_FIRST_VISIT#': () => String(readConsent().savedAt === 0),
  '#TC_MANUFACTURER#': () => ZQDeviceInfo.DEVICE_BRAND,
  '#TC_SYSVERSION#': () => ZQDeviceInfo.OS_VERSION,
  '#TC_MODEL_AND_VERSION#': () => ZQDeviceInfo.DEVICE_MODEL,
  '#TC_APPLICATION_VERSION#': () => ZQDeviceInfo.APP_VERSION,
  '#TC_APPLICATION_BUILD#': () => ZQDeviceInfo.APP_BUILD_VERSION,
};

export const tagManager: TagManager = {
  initTagCommander: async () => {},
  sendEvent: async (name, event) => {
    // Events that arrive while the switch is off are dropped, not kept for later.
    if (isEnabled) {
      received.tagEvents.push({ name, event });
    }
  },
  getPredefinedVariable: async (name) => predefinedVariables[name]?.() ?? '',
  enableSDK: async () => {
    isEnabled = true;
  },
  disableSDK: async () => {
    isEnabled = false;
  },
  saveConsent: async (categories) =>
    store.set('consent', JSON.stringify({ categories, savedAt: Date.now() } satisfies SavedConsent)),
  getConsentAsJson: async () => JSON.stringify(readConsent().categories),
  setConsentDuration: async (months) => {
    consentDurationInMonths = months;
  },
  getConsentVersion: async () => '001',
  // Keeps the names with the value "1": { a: '1', b: '0' } gives ['a'].
  getAcceptedCategories: async () =>
    Object.entries(readConsent().categories).flatMap(([name, value]) => (value === '1' ? [name] : [])),
  isConsentAlreadyGiven: async () => readConsent().savedAt > 0,
  getLastTimeConsentWasSaved: async () => readConsent().savedAt,
  // A consent lasts 6 × 30 = 180 days by default. Without one, savedAt is 0, so the difference is
  // the whole time since 1970 and the answer is true.
  shouldDisplayPrivacyCenter: async () =>
    Date.now() - readConsent().savedAt > consentDurationInMonths * MONTH_IN_MS,
  retrieveInfo: async (key) => readConsent().categories[key] ?? null,
};
