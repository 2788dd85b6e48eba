import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Page,
  Paragraph,
  SharedStatusBar,
  Wrapper,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { TransactionsList } from './TransactionsList';
import { useTransactions } from './useTransactions';

/** Operations that the customer has approved or refused on this phone. */
export const TransactionsHistoryScreen = () => {
  const [transactions, reload] = useTransactions({ status: 'FINISHED_SSE_ONLY' });
  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <View style={styles.list}>
        <TransactionsList transactions={transactions} Nothing={NothingYet} />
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

const styles = StyleSheet.create({ list: { flex: 1, paddingTop: 16, paddingHorizontal: 8 } });
