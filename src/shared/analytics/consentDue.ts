import { TagManagerSdk } from '@zq/analytics';
import { wasClockAhead } from '@zq/core';
import { crashlytics } from '@zq/platform';
import type { PrivacyConsent } from './privacyConsent';

type ConsentSettings = { enabled: boolean; consentValidityDurationInMonths?: unknown };

const USUAL_VALIDITY_IN_MONTHS = 6;

let isAnswered = false;

/** True if the customer has answered since the program started. */
export const isConsentAnswered = (): boolean => isAnswered;

/**
 * Saves the consent. Callers don't have to wait, because `TagManagerSdk` already returns the new consent
 * while it is being stored.
 */
export const saveConsent = (consent: PrivacyConsent): void => {
  isAnswered = true;
  TagManagerSdk.saveConsent(consent).catch((error: Error) =>
    crashlytics.recordError(error, 'consent#saveConsent'),
  );
};

/**
 * True if the customer must be asked now. An answer since the start of the program counts even if it couldn't
 * be stored, or has already expired. Otherwise, the question would come back forever.
 */
export const shouldCmpBeDisplayed = async (settings: ConsentSettings): Promise<boolean> => {
  if (!settings.enabled || isAnswered) {
    return false;
  }
  const months = settings.consentValidityDurationInMonths;
  const savedAt = await TagManagerSdk.getLastTimeConsentWasSaved().catch(() => 0);
  const end = new Date(savedAt);
  end.setMonth(end.getMonth() + (typeof months === 'number' ? months : USUAL_VALIDITY_IN_MONTHS));
  return savedAt === 0 || wasClockAhead(savedAt) || Date.now() > end.getTime();
};
