import { TagManagerSdk } from '@zq/analytics';
import { useEffect, useState } from 'react';
import { getUserPrivacyConsent, type PrivacyCat, type PrivacyConsent } from '@/shared/analytics';
import { defaultPrivacy } from './presets';

/** The stored consent with what the customer has changed on the screen, also while it was still being read. */
export const useConsentChoice = () => {
  const [stored, setStored] = useState<PrivacyConsent>();
  const [changes, setChanges] = useState<Partial<PrivacyConsent>>({});
  const [consentId, setConsentId] = useState('');

  useEffect(() => {
    const read = async () => {
      // Without an answer nothing counts as stored.
      setStored(await TagManagerSdk.getLocalConsent().then(getUserPrivacyConsent, () => defaultPrivacy));
      setConsentId(await TagManagerSdk.getTcSdkId().catch(() => ''));
    };
    void read();
  }, []);

  return {
    consent: { ...(stored ?? defaultPrivacy), ...changes } as PrivacyConsent,
    isRead: stored !== undefined,
    consentId,
    onPrivacySwitchChange: (category: PrivacyCat) => (isAccepted: boolean) =>
      setChanges((former) => ({ ...former, [category]: booleanToString(isAccepted) })),
  };
};

const booleanToString = (isAccepted: boolean) => (isAccepted ? '1' : '0');
