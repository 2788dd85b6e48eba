import { RemoteCommonError, Spinner } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStores } from '@/shared/store/access';

/**
 * Shows its children while a step waits for the customer's accounts, and a retry button if their load has
 * failed.
 */
export const AwaitedAccounts = observer(({ children }: { children: ReactNode }) => {
  const { accounts, fetchAccountsVuPri } = useStores().vupriStore;
  return RemoteData.isFailure(accounts.data) ? <RemoteCommonError onPress={fetchAccountsVuPri} /> : children;
});

/** Spinner in the middle of a page that waits for the accounts. */
export const AccountsSpinner = () => (
  <View style={styles.page}>
    <AwaitedAccounts>
      <Spinner size="large" />
    </AwaitedAccounts>
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
