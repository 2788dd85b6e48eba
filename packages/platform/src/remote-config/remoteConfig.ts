/*
 * Connects the remote values to the native module and a store. The module is looked up at each
 * fetch, so without it only the fetch rejects, and defaults remain readable.
 */
import { TurboModuleRegistry, type TurboModule } from 'react-native';
import { openKeyValueStore } from '../key-value-store/keyValueStore';
import { RemoteValues } from './RemoteValues';

type NativeRemoteConfig = { fetchValues: () => Promise<Record<string, string>> };

export const remoteConfig = new RemoteValues(async () => {
  const service = TurboModuleRegistry.get<NativeRemoteConfig & TurboModule>('ZQRemoteConfig');
  if (!service) {
    throw new Error('Remote configuration is not available on this device');
  }
  return service.fetchValues();
}, openKeyValueStore('remote-config'));
