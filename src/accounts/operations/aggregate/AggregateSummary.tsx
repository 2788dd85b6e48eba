/*
 * Builds the block of amount, debit date and label that introduces an aggregate. Two small panels
 * each choose one text from the operation, and both hand it to the same row component, which takes
 * a plain string and so gets an empty one when there is nothing to show.
 */
import { LineSeparator, Paragraph, RowWrapper, Title, Wrapper } from '@zq/components';
import { formatDateMoisLettreFr } from '@zq/core';
import { StyleSheet } from 'react-native';
import type { Carte } from '@/accounts/prestation';
import { AmountPanel } from '../AmountPanel';
import type { Operation } from '../models';

type Props = { operation: Operation; currency: string; carte?: Carte };

/** Amount, date of the debit and name of an aggregate, above its parts. */
export const AggregateSummary = ({ operation, currency, carte }: Props) => (
  <Wrapper marginHorizontal>
    <Wrapper kind="large" style={styles.amount}>
      <AmountPanel amount={operation.montant} currency={currency} />
    </Wrapper>
    <DateDetailsPanel operation={operation} />
    <LibelleInfoPanel operation={operation} carte={carte} />
    <LineSeparator />
  </Wrapper>
);

/**
 * The date needs a booked operation that is not categorisable and has a `dateOpe`. Otherwise the
 * title stays with an empty value beside it.
 */
const DateDetailsPanel = ({ operation }: Pick<Props, 'operation'>) => (
  <Row title="Date de débit :">
    {operation.kind === 'OperationCourante' && !operation.categorisable && operation.dateOpe
      ? formatDateMoisLettreFr(operation.dateOpe)
      : ''}
  </Row>
);

/**
 * `||` rather than `??` lets an empty card label fall through to `libelle`, too.
 */
const LibelleInfoPanel = ({ operation, carte }: Omit<Props, 'currency'>) => (
  <Row title="Libellé complet :">
    {operation.categorisable ? operation.libelleComplet : carte?.labelToDisplay || operation.libelle}
  </Row>
);

/**
 * A long value shrinks or wraps below its title.
 */
const Row = ({ title, children }: { title: string; children: string }) => (
  <RowWrapper kind="regular" style={styles.row}>
    <Title kind="semi" accessibilityRole="text">
      {title}
    </Title>
    <Paragraph style={styles.value}>{children}</Paragraph>
  </RowWrapper>
);

const styles = StyleSheet.create({
  amount: { marginTop: 48 },
  row: { flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', columnGap: 16 },
  value: { flexShrink: 1 },
});
