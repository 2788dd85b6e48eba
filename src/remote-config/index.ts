export {
  remoteConfigStart,
  useActivateFetchedRemoteConfig,
  useFetchAndActivateRemoteConfig,
} from './activation';
export { getCmpRemoteConfig, getRemoteRecord, remoteConfig, setupRemoteConfigDefaults } from './remoteConfig';
