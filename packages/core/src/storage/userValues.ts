/*
 * Declares the keys of the customer's store with the kind of each, and the names of the tiers and
 * page sections used with them. `UserStorage` hands the table to `Storage`, which takes its keys
 * from it, checks lists and records on reading, and stores each value under the key's own name.
 * Renaming a key therefore loses what phones have stored under the old name.
 */
import {
  anything,
  flag,
  flagByName,
  number,
  numbers,
  text,
  textByName,
  texts,
  type Kind,
  type ValuesOf,
} from './kinds';

/** Values of the user store, in the order in which `serialize` writes them. */
export const USER_VALUES = {
  connexionCount: number,
  biometricModalNotNowPressed: flag,
  biometricModalDisable: flag,
  oobActivationState: anything,
  tokenBioMetaData: text,
  jetonPDC: text,
  authToken: text,
  codeEtoile: text,
  rememberMe: flag,
  idStat: text,
  dateDernCon: text,
  canalDernCon: text,
  rights: texts,
  cleSession: text,
  idCle: text,
  registrationId: anything,
  idNotifClient: text,
  enrolledPushNotifProfiles: anything,
  activityPushNotifOfProfiles: anything,
  profilId: text,
  idProfileBio: text,
  InitialiseFromOldData: anything,
  seaId: text,
  isVigiloActivationModalDisabled: flag,
  isVigiloActivationModalNotNowPressed: flag,
  othersPageSections: flagByName as Kind<Partial<Record<OthersPageSectionId, boolean>>>,
  id_reg_brand: text,
  widgetOrder: numbers,
  widgetHistory: numbers,
  prestationWidgetConfigDisplayedHash: text,
  isGaugeAmountVisible: flag,
  isEncoursVisible: flag,
  isEncoursCBVisible: flag,
  hasLastOperations: flag,
  profilTiers: textByName,
  hasMigratedFromAsyncStorage: flag,
  habilitations: text,
  typeUtilisateur: anything,
  isEpiEnrolledInThisDevice: flag,
  isWeroEnrolledInThisDevice: flag,
  isKwiboBadgeActive: flag,
  deviceUniqueId: text,
  kwiboBannerConfig: text,
  isKwiboIconFirstMicroInteraction: flag,
  /** Customer to whom `seaId` belongs, if somebody else has signed in since. */
  seaIdOwner: text,
};
/**
 * Derived from the table: `connexionCount` is a number here, while a key of kind `anything` is
 * unknown and must be narrowed by its reader.
 */
export type UserValues = ValuesOf<typeof USER_VALUES>;

/** Customer tiers that change what the application offers. */
export const ProfileTier = {
  PROFILE_SHF: 'HI214',
  PROFILE_PB1: 'HI401',
  PROFILE_PB2: 'HI402',
  PROFILE_CALYPO: 'HI52',
  PROFILE_MESURA: 'HI162',
  PROFILE_PAD: 'HI30',
  PROFILE_EXHLV: 'HI627',
  MONEGASQUE: 'HI404',
  MY_VELBRIO: 'HI96',
  EPI_ENROLLED: 'HI425',
  WERO_ENROLLED: 'HI483',
} as const;
/**
 * The union of the codes, not of the names: "HI96" fits, "MY_VELBRIO" doesn't. The codes are the
 * keys under which `hasProfile` looks up a tier.
 */
export type ProfileTier = (typeof ProfileTier)[keyof typeof ProfileTier];

/**
 * Name and value must stay equal, because the type below is made from the names while callers pass
 * the values.
 */
export const OthersPageSectionId = {
  section1: 'section1',
  section2: 'section2',
  section3: 'section3',
  section4: 'section4',
  section5: 'section5',
} as const;
/**
 * `othersPageSections` uses these as its keys. A section may be absent there, which reads as
 * undefined.
 */
export type OthersPageSectionId = keyof typeof OthersPageSectionId;
