import { TagManagerSdk } from '@zq/analytics';
import { crashlytics } from '@zq/platform';
import type { PrivacyConsent } from './privacyConsent';

type ConsentSettings = { enabled: boolean; consentValidityDurationInMonths?: unknown };

const USUAL_VALIDITY_IN_MONTHS = 6;

let isAnswered = false;

/** Whether the customer has answered since the program started. */
export const isConsentAnswered = (): boolean => isAnswered;

/** Nobody waits for it: the SDK answers in order, so whoever reads the consent next has the new one. */
export const saveConsent = (consent: PrivacyConsent): void => {
  isAnswered = true;
  TagManagerSdk.saveConsent(consent).catch((error: Error) =>
    crashlytics.recordError(error, 'consent#saveConsent'),
  );
};

/**
 * Whether the customer is to be asked now. An answer given since the program started counts, whatever became of it:
 * the question must not come back for ever where nothing is kept, or holds no longer than a moment.
 */
export const shouldCmpBeDisplayed = async (settings: ConsentSettings): Promise<boolean> => {
  if (!settings.enabled || isAnswered) {
    return false;
  }
  const months = settings.consentValidityDurationInMonths;
  const savedAt = await TagManagerSdk.getLastTimeConsentWasSaved().catch(() => 0);
  const end = new Date(savedAt);
  end.setMonth(end.getMonth() + (typeof months === 'number' ? months : USUAL_VALIDITY_IN_MONTHS));
  return savedAt === 0 || Date.now() > end.getTime();
};
