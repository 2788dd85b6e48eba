export { identity, isDefined, isFilled, isPresent, pipe } from './functions';
export { getProfileLabelForAppType } from './getProfileLabelForAppType';
export {
  useCurrentProfile,
  useIsMultiProfileActivated,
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
  setupProfiles,
  switchToProfile,
} from './profileManager';
export {
  clearAllStorage,
  getLastUsedProfile,
  getLastUsedSerializedProfileId,
  protectProfiles,
  type Profile,
  type SerializedProfile,
} from './profileStorage';
