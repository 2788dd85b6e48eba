import { Page, Spinner } from '@zq/components';
import { StyleSheet } from 'react-native';

export const ScreenLoading = () => (
  <Page style={styles.centred}>
    <Spinner size="large" />
  </Page>
);

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
});
