export { identity, isDefined, isFilled, isPresent, pipe } from './functions';
export { getProfileLabelForAppType } from './getProfileLabelForAppType';
export {
  useCurrentProfile,
  useIsMultiProfileActivated,
  useLastUsedProfile,
  useProfileCount,
  useProfiles,
  useUserProfileIdBio,
} from './profileHooks';
export {
  createProfile,
  deleteProfileFromStorage,
  deleteUserStorageItemForAllProfile,
  getAllProfiles,
  getCurrentProfile,
  getProfileBySeaId,
  getProfileCount,
  getProfileForClientNotificationID,
  registerForgetCustomer,
  registerOobProfiles,
  resetCurrentProfile,
  resumeLastUsedProfile,
  setupProfiles,
  switchToProfile,
  untilProfilesSettled,
  updateProfileLabel,
} from './profileManager';
export {
  addStorageListener,
  clearAllStorage,
  getLastUsedProfile,
  getLastUsedSerializedProfile,
  getLastUsedSerializedProfileId,
  protectProfiles,
  type Profile,
  type SerializedProfile,
} from './profileStorage';
