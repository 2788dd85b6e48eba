/*
 * Declares what the device keeps regardless of who is signed in, and opens the one store that the
 * application shares for it. The table supplies the kinds that `Storage` checks at run time and,
 * through `ValuesOf`, the types of its values, so a new key needs just one entry.
 */
import { openKeyValueStore } from '@zq/platform';
import { flag, number, numbers, text, textByName, type ValuesOf } from './kinds';
import { Storage } from './Storage';

/** Values that belong to the device, the same for all its customers. */
const GLOBAL_VALUES = {
  appBuildNumber: text,
  playOnboarding: flag,
  widgetOrder: numbers,
  prestationWidgetConfigDisplayedHash: text,
  isGaugeAmountVisible: flag,
  isEncoursVisible: flag,
  isEncoursCBVisible: flag,
  hasLastOperations: flag,
  profilTiers: textByName,
  isNewFeaturesVisible: flag,
  canRequestAppReview: flag,
  lastAppReviewRequest: number,
  profileMigrationDone: flag,
  newAccueilTourAlreadyPlayed: flag,
  shouldPlayKwiboOnboardingTour: flag,
  newWeroTourAlreadyPlayed: flag,
  shouldEnrollUsersPush: flag,
  playComptesOnboarding: flag,
  playEpargnerOnboarding: flag,
  playEmprunterOnboarding: flag,
  playAssurerOnboarding: flag,
  playCartesOnboarding: flag,
  playVirementsOnboarding: flag,
  hasMigratedFromAsyncStorage: flag,
  isKwiboGaugeVisible: flag,
  pushToken: text,
  updateLastShown: text,
  firstBuildNumber: text,
};

export class GlobalStorage extends Storage<ValuesOf<typeof GLOBAL_VALUES>> {
  constructor() {
    super('@GlobalStorage', GLOBAL_VALUES, openKeyValueStore);
  }
}

/**
 * Use this instance for writes. Each instance notifies just its own observers.
 */
export const globalStorageInstance = new GlobalStorage();
