import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useFetchAndActivateRemoteConfig } from '@/remote-config';
import { AppRoot } from './AppRoot';
import { useMigrateStoredData } from './migrateStoredData';

/** Holds the first screen back until the stored data and the remote configuration are ready, or have failed. */
export const App = () => {
  const isMigrated = useMigrateStoredData();
  const isConfigured = useFetchAndActivateRemoteConfig();
  return isMigrated && isConfigured ? <AppRoot /> : <Waiting />;
};

/** A start in time shows no spinner: it would only flash. */
const Waiting = () => {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return (
    isLong && (
      <View style={styles.waiting}>
        <ActivityIndicator size="large" />
      </View>
    )
  );
};

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
