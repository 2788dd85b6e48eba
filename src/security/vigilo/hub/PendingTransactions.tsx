import { useNavigation } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import { Button, ButtonIcon, ButtonLabel, Paragraph, useListColumn, Wrapper } from '@zq/components';
import { RemoteData, RemoteDataFlatListComponent } from '@zq/core';
import type { OobTransactionInfo } from '@zq/oob-sdk';
import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { Navigation } from '@/shared/navigation/routes';
import { withoutLapsed } from '../isLapsed';
import { Loader } from '../Loader';
import { usePendingTransactions } from '../prompts/usePendingTransactions';
import { TransactionItem } from './TransactionItem';

/** Every operation that waits for the customer's approval on this phone. */
export const PendingTransactions = () => {
  const navigation = useNavigation<Navigation>();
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
        <RemoteDataFlatListComponent
          remoteData={RemoteData.selectRemoteData(transactions, withoutLapsed)}
          ListComponent={FlatList}
          LoadingComponent={Loader}
          FailureComponent={Unavailable}
          ListEmptyComponent={NothingToValidate}
          keyExtractor={({ transactionId }: OobTransactionInfo) => transactionId}
          renderItem={({ item }: { item: OobTransactionInfo }) => (
            <TransactionItem transaction={item} navigate={navigation.navigate} />
          )}
          showsVerticalScrollIndicator={false}
          bounces={false}
          contentContainerStyle={styles.content}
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

/** Without an answer nobody knows whether something waits. */
const Unavailable = () => <Paragraph centered>Service indisponible</Paragraph>;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { flex: 1, paddingTop: 16 },
  content: { paddingBottom: 16 },
});
