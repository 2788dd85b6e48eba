import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useFetchAndActivateRemoteConfig } from '@/remote-config';
import { AppRoot } from './AppRoot';
import { useMigrateStoredData } from './migrateStoredData';

/** Holds the first screen back until the stored data and the remote configuration are ready, or have failed. */
export const App = () => {
  const isMigrated = useMigrateStoredData();
  const isConfigured = useFetchAndActivateRemoteConfig();
  if (isMigrated && isConfigured) {
    return <AppRoot />;
  }
  return (
    <View style={styles.waiting}>
      <ActivityIndicator size="large" />
    </View>
  );
};

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
