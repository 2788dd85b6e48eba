import { Page, RemoteCommonError } from '@zq/components';
import { StyleSheet } from 'react-native';

/** Stands for a screen that could not be fetched or drawn. */
export const ScreenFailure = ({ onRetry }: { onRetry: () => void }) => (
  <Page style={styles.centred}>
    <RemoteCommonError onPress={onRetry} />
  </Page>
);

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
});
