export {
  remoteConfigStart,
  useActivateFetchedRemoteConfig,
  useFetchAndActivateRemoteConfig,
} from './activation';
export {
  getCmpRemoteConfig,
  getExternalUrlPatternWhitelistRemoteConfig,
  getRemoteRecord,
  remoteConfig,
  setupRemoteConfigDefaults,
} from './remoteConfig';
