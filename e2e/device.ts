import type { Page } from '@playwright/test';

/** Consent as "Tout refuser" stores it. What the application needs to work can't be refused. */
const allRefused = {
  PRIVACY_CAT_1: '0',
  PRIVACY_CAT_2: '1',
  PRIVACY_CAT_3: '0',
  PRIVACY_CAT_4: '0',
  PRIVACY_CAT_4A: '1',
  PRIVACY_CAT_5: '0',
};

/**
 * Returns the stored data of a device whose customer has seen the onboarding and answered the question of
 * consent.
 */
export const settledDevice = () => ({
  '@GlobalStorage-storage/playOnboarding': 'false',
  'tag-manager/consent': JSON.stringify({ categories: allRefused, savedAt: Date.now() }),
});

/** Returns the state of a browser in which the application at this address has stored something before. */
export const browserWith = (stored: Record<string, string>, origin: string) => ({
  cookies: [],
  origins: [{ origin, localStorage: Object.entries(stored).map(([name, value]) => ({ name, value })) }],
});

export type StoredProfile = { label?: string; user?: object };

/** Stores these customers on the device. `lastUsed` is the position of the current one. */
export const shareDevice = (
  page: Page,
  profiles: readonly StoredProfile[],
  { lastUsed = 0, isSwitchUnderWay = false } = {},
) => {
  const toProfile = ({ label, user = {} }: StoredProfile, index: number) => [
    `profile_${index}`,
    JSON.stringify({
      localId: String(index),
      label: label ?? `Identifiant ${index}`,
      serializedUserStorage: JSON.stringify(user),
      cookies: {},
    }),
  ];
  const stored: Record<string, string> = {
    ...Object.fromEntries(profiles.map(toProfile)),
    idList: JSON.stringify(profiles.map((_, index) => String(index))),
    lastUsedProfileId: String(lastUsed),
    ...(isSwitchUnderWay && { switchUnderWay: 'true' }),
  };
  return page.evaluate(
    (all) =>
      Object.entries(all).forEach(([key, value]) => localStorage.setItem(`profile-storage/${key}`, value)),
    stored,
  );
};
