import {
  BETWEEN_THE_BARS,
  LineSeparator,
  Page,
  PageScrollView,
  Paragraph,
  SharedStatusBar,
  Tile,
  Title,
  TitleWithLine,
  Wrapper,
} from '@zq/components';
import { formatUtcDate } from '@zq/oob-sdk';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/shared/navigation/routes';
import { textsOf } from '../textsOf';

/** Details of an operation that has ended. */
export const TransactionDetailScreen = ({ route }: ScreenProps<'OOBSDK/TRANSACTION_DETAIL'>) => {
  const { transaction } = route.params ?? {};
  if (!transaction) {
    return null;
  }
  const label = textsOf(transaction).ligne4;
  const lines = [
    `Date et heure de validation : ${formatUtcDate(transaction.transactionDate)}`,
    `Type : ${transaction.transactionType}`,
    `Statut : ${transaction.transactionStatus}`,
    ...(label ? [`Libellé : ${label}`] : []),
  ];

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <PageScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Wrapper marginVertical={6}>
          <TitleWithLine kind="secondary">{transaction.transactionTitle}</TitleWithLine>
        </Wrapper>
        <Tile innerStyle={styles.tile}>
          <Title kind="semi" centered>
            Référence de la transaction
          </Title>
          <Paragraph centered underLine>
            {transaction.transactionId}
          </Paragraph>
          <LineSeparator />
          {lines.map((line) => (
            <Paragraph key={line} centered>
              {line}
            </Paragraph>
          ))}
        </Tile>
      </PageScrollView>
    </Page>
  );
};

const styles = StyleSheet.create({
  page: { padding: 24, gap: 16 },
  tile: { flexDirection: 'column', alignItems: 'stretch', gap: 8 },
});
