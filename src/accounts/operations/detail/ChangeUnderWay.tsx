import { Spinner } from '@zq/components';
import { StyleSheet, View } from 'react-native';

/** Spinner in place of a panel while the operation's category changes. */
export const ChangeUnderWay = () => (
  <View style={styles.space}>
    <Spinner size="large" />
  </View>
);

const styles = StyleSheet.create({ space: { marginTop: 60, marginBottom: 100 } });
