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
