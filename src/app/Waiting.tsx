import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** Loading indicator for a slow start. It has a module of its own, which a quick start never runs. */
export const Waiting = () => (
  <View style={styles.waiting}>
    <ActivityIndicator size="large" color="#e9041e" />
  </View>
);

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
