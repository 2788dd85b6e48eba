import { TagManagerSdk } from '@zq/analytics';
import { useEffect, useState } from 'react';
import { getUserPrivacyConsent, type PrivacyCat, type PrivacyConsent } from '@/shared/analytics';
import { defaultPrivacy } from './presets';

/** Returns the stored consent with the customer's changes, even those made before it was read. */
export const useConsentChoice = () => {
  const [stored, setStored] = useState<PrivacyConsent>();
  const [changes, setChanges] = useState<Partial<PrivacyConsent>>({});
  const [consentId, setConsentId] = useState('');

  useEffect(() => {
    const read = async () => {
      // If the stored consent can't be read, the customer can still save a new one.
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
