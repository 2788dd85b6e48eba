/** As "Tout refuser" leaves it: what the service needs is not asked. */
const allRefused = {
  PRIVACY_CAT_1: '0',
  PRIVACY_CAT_2: '1',
  PRIVACY_CAT_3: '0',
  PRIVACY_CAT_4: '0',
  PRIVACY_CAT_4A: '1',
  PRIVACY_CAT_5: '0',
};

/** What is stored on a device whose customer has seen the onboarding and answered the question of consent. */
export const settledDevice = () => ({
  '@GlobalStorage-storage/playOnboarding': 'false',
  'tag-manager/consent': JSON.stringify({ categories: allRefused, savedAt: Date.now() }),
});
