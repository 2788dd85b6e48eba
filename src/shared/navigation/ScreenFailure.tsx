import { Page, RemoteCommonError } from '@zq/components';
import { StyleSheet } from 'react-native';

/** Message shown instead of a screen that couldn't be loaded or rendered. */
export const ScreenFailure = ({ onRetry }: { onRetry: () => void }) => (
  <Page style={styles.centred}>
    <RemoteCommonError onPress={onRetry} />
  </Page>
);

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
});
