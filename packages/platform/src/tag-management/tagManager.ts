import { TurboModuleRegistry, type TurboModule } from 'react-native';
import type { TagManager } from './types';

/** Without the SDK nothing is sent, and no consent was given. */
const sdk = () => TurboModuleRegistry.get<TagManager & TurboModule>('ZQTagManager');

export const tagManager: TagManager = {
  initTagCommander: async (siteId, containerId) => sdk()?.initTagCommander(siteId, containerId),
  sendEvent: async (name, event) => sdk()?.sendEvent(name, event),
  getPredefinedVariable: async (name) => (await sdk()?.getPredefinedVariable(name)) ?? '',
  enableSDK: async () => sdk()?.enableSDK(),
  disableSDK: async () => sdk()?.disableSDK(),
  saveConsent: async (consent) => sdk()?.saveConsent(consent),
  getConsentAsJson: async () => (await sdk()?.getConsentAsJson()) ?? '{}',
  setConsentDuration: async (months) => sdk()?.setConsentDuration(months),
  getConsentVersion: async () => (await sdk()?.getConsentVersion()) ?? '',
  getAcceptedCategories: async () => (await sdk()?.getAcceptedCategories()) ?? [],
  isConsentAlreadyGiven: async () => (await sdk()?.isConsentAlreadyGiven()) ?? false,
  getLastTimeConsentWasSaved: async () => (await sdk()?.getLastTimeConsentWasSaved()) ?? 0,
  shouldDisplayPrivacyCenter: async () => (await sdk()?.shouldDisplayPrivacyCenter()) ?? false,
  retrieveInfo: async (key) => (await sdk()?.retrieveInfo(key)) ?? null,
};
