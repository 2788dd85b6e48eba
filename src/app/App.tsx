import { loadFonts } from '@zq/components';
import { startTask } from '@zq/core';
import { useFetchAndActivateRemoteConfig } from '@/shared/remote-config';
import { AppRoot } from './AppRoot';
import { useMigrateStoredData } from './migrateStoredData';
import { Waiting } from './Waiting';
import { useIsNewestWindow } from './windows';

export const fontsStart = startTask(loadFonts);

/**
 * Root component. It shows the application once the stored data, the remote configuration and a phone's fonts
 * are ready or have failed.
 */
export const App = () => {
  const isMigrated = useMigrateStoredData();
  const isConfigured = useFetchAndActivateRemoteConfig();
  const hasFonts = fontsStart.useIsDone();
  const isNewest = useIsNewestWindow();
  return isNewest && isMigrated && isConfigured && hasFonts ? <AppRoot /> : <Waiting />;
};
