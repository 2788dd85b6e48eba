import { useFetchAndActivateRemoteConfig } from '@/shared/remote-config';
import { AppRoot } from './AppRoot';
import { useMigrateStoredData } from './migrateStoredData';
import { Waiting } from './Waiting';

/** Holds the first screen back until the stored data and the remote configuration are ready, or have failed. */
export const App = () => {
  const isMigrated = useMigrateStoredData();
  const isConfigured = useFetchAndActivateRemoteConfig();
  return isMigrated && isConfigured ? <AppRoot /> : <Waiting />;
};
