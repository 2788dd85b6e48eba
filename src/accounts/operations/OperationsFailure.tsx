/*
 * Shows an error with a retry, centred horizontally, with `topSpace` both above and below it.
 */
import { RemoteCommonError } from '@zq/components';
import { StyleSheet, View } from 'react-native';

type Props = { topSpace: number; retry: () => unknown };

export const OperationsFailure = ({ topSpace, retry }: Props) => (
  <View style={[styles.centered, { marginVertical: topSpace }]}>
    <RemoteCommonError onPress={retry} />
  </View>
);

const styles = StyleSheet.create({ centered: { alignItems: 'center' } });
