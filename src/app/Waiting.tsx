import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** Stands alone: a start in time never runs this module. */
export const Waiting = () => (
  <View style={styles.waiting}>
    <ActivityIndicator size="large" color="#e9041e" />
  </View>
);

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
