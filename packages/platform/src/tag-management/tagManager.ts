/*
 * Passes each call on to the native SDK, which is looked up anew every time. Calls that only send
 * or set something have no time limit and resolve with nothing if the SDK is missing. Calls that
 * return an answer go through read and put a neutral value in place of a missing one.
 */
import { TurboModuleRegistry, type TurboModule } from 'react-native';
import { inTime } from '../inTime';
import type { TagManager } from './types';

/** Returns the SDK. Without it, nothing is sent, and no consent was given. */
const sdk = () => TurboModuleRegistry.get<TagManager & TurboModule>('ZQTagManager');

/** Time limit for answers. The start reads the consent, and an SDK that never answers must not stop it. */
const PATIENCE_MS = 2_000;

/**
 * Resolves to undefined without an SDK, and each caller then picks its own neutral value. An SDK
 * that is there but stays silent for 2 seconds makes the promise reject instead, so callers must
 * expect both.
 */
const read = async <Answer>(ask: (kit: TagManager) => Promise<Answer>): Promise<Answer | undefined> => {
  const kit = sdk();
  return kit ? inTime(ask(kit), PATIENCE_MS, 'Tag management') : undefined;
};

export const tagManager: TagManager = {
  initTagCommander: async (siteId, containerId) => sdk()?.initTagCommander(siteId, containerId),
  sendEvent: async (name, event) => sdk()?.sendEvent(name, event),
  getPredefinedVariable: async (name) => (await read((kit) => kit.getPredefinedVariable(name))) ?? '',
  enableSDK: async () => sdk()?.enableSDK(),
  disableSDK: async () => sdk()?.disableSDK(),
  saveConsent: async (consent) => sdk()?.saveConsent(consent),
  // The text of an empty object, so that callers can still parse the answer.
  getConsentAsJson: async () => (await read((kit) => kit.getConsentAsJson())) ?? '{}',
  setConsentDuration: async (months) => sdk()?.setConsentDuration(months),
  getConsentVersion: async () => (await read((kit) => kit.getConsentVersion())) ?? '',
  getAcceptedCategories: async () => (await read((kit) => kit.getAcceptedCategories())) ?? [],
  isConsentAlreadyGiven: async () => (await read((kit) => kit.isConsentAlreadyGiven())) ?? false,
  getLastTimeConsentWasSaved: async () => (await read((kit) => kit.getLastTimeConsentWasSaved())) ?? 0,
  shouldDisplayPrivacyCenter: async () => (await read((kit) => kit.shouldDisplayPrivacyCenter())) ?? false,
  retrieveInfo: async (key) => (await read((kit) => kit.retrieveInfo(key))) ?? null,
};
