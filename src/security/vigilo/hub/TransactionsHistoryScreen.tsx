import { Button, ButtonLabel, Page, Paragraph, SharedStatusBar, Wrapper } from '@zq/components';
import { RemoteData, RemoteDataFlatListComponent } from '@zq/core';
import type { OobTransactionInfo } from '@zq/oob-sdk';
import { FlatList, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/shared/navigation/routes';
import { withoutLapsed } from '../isLapsed';
import { Loader } from '../Loader';
import { TransactionItem } from './TransactionItem';
import { useTransactions } from './useTransactions';

/** What the customer has approved or refused on this phone. */
export const TransactionsHistoryScreen = ({ navigation }: ScreenProps<'OOBSDK/TRANSACTIONS_HISTORY'>) => {
  const [transactions, reload] = useTransactions({ status: 'FINISHED_SSE_ONLY' });
  return (
    <Page forceInset={UNDER_THE_HEADER}>
      <SharedStatusBar kind="connected" />
      <View style={styles.list}>
        <RemoteDataFlatListComponent
          remoteData={RemoteData.selectRemoteData(transactions, withoutLapsed)}
          ListComponent={FlatList}
          LoadingComponent={Loader}
          FailureComponent={Unavailable}
          ListEmptyComponent={NothingYet}
          keyExtractor={({ transactionId }: OobTransactionInfo) => transactionId}
          renderItem={({ item }: { item: OobTransactionInfo }) => (
            <TransactionItem transaction={item} navigate={navigation.navigate} />
          )}
          showsVerticalScrollIndicator={false}
          bounces={false}
        />
      </View>
      <Wrapper centered marginVertical={16}>
        <Button kind="dark-outline" accessibilityLabel="Rafraîchir" onPress={reload}>
          <ButtonLabel>Rafraîchir</ButtonLabel>
        </Button>
      </Wrapper>
    </Page>
  );
};

const NothingYet = () => <Paragraph centered>{"Vous n'avez aucune opération ces dernières 24h"}</Paragraph>;

const Unavailable = () => <Paragraph centered>Service indisponible</Paragraph>;

const UNDER_THE_HEADER = { top: 'never', bottom: 'always' } as const;

const styles = StyleSheet.create({ list: { flex: 1, paddingTop: 16, paddingHorizontal: 8 } });
