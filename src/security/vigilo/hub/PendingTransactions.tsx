import { useAnalyticsContext } from '@zq/analytics';
import { Button, ButtonIcon, ButtonLabel, Paragraph, useListColumn, Wrapper } from '@zq/components';
import { RemoteData } from '@zq/core';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { usePendingTransactions } from '../prompts/usePendingTransactions';
import { TransactionsList } from './TransactionsList';

/** List of all operations that wait for the customer's approval on this phone. */
export const PendingTransactions = () => {
  const [transactions, reload] = usePendingTransactions();
  const { trackScreen, trackClick } = useAnalyticsContext();
  const { gutter } = useListColumn();

  useEffect(() => {
    if (RemoteData.isSuccess(transactions)) {
      trackScreen.oobTransactions(String(transactions.value.length));
    }
  }, [transactions, trackScreen]);

  return (
    <Wrapper marginHorizontal={8 + gutter} style={styles.screen}>
      <Wrapper style={styles.list}>
        <TransactionsList
          transactions={transactions}
          Nothing={NothingToValidate}
          contentStyle={styles.content}
        />
      </Wrapper>
      <Wrapper centered marginVertical={16}>
        <Button
          kind="dark-outline"
          accessibilityLabel="Rafraîchir"
          onPress={() => {
            reload();
            trackClick.oobTransactionsRefresh();
          }}
        >
          <ButtonIcon source="ico_refresh" kind="primary-outline" />
          <ButtonLabel>Rafraîchir</ButtonLabel>
        </Button>
      </Wrapper>
    </Wrapper>
  );
};

const NothingToValidate = () => <Paragraph centered>{"Vous n'avez aucune opération à valider."}</Paragraph>;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { flex: 1, paddingTop: 16 },
  content: { paddingBottom: 16 },
});
