/*
 * Draws two lines above a search result: the number of operations, then the period and the amount.
 * The caller supplies finished values, and nothing is counted or added up here.
 */
import { AccountAmount, Paragraph, RowWrapper, SpokenTitle, Title, Wrapper } from '@zq/components';
import { StyleSheet } from 'react-native';
import { useReportSearch } from './useReportSearch';

type Props = {
  libelleSearch: string;
  /**
   * Complete text, shown as it stands, so the caller chooses singular or plural.
   */
  libelleNbOperations: string;
  /**
   * Null is passed on unchanged to `AccountAmount`.
   */
  amount: number | null;
  currency: string;
  typePrestation?: string;
};

/** Summary above the operations that a search found. */
export const SearchResultWithOpes = ({
  libelleSearch,
  libelleNbOperations,
  amount,
  currency,
  typePrestation,
}: Props) => {
  // The name differs from the one in `SearchResultWithoutOpes`, which keeps successful and empty
  // searches apart in the reports.
  useReportSearch('SearchResultWithOperations', libelleSearch, typePrestation);
  return (
    <Wrapper marginHorizontal kind="regular" style={styles.header}>
      <RowWrapper kind="tiny" style={styles.line}>
        <Title kind="secondary">Résultats</Title>
        <SpokenTitle kind="secondary" accessibilityRole="text">
          {libelleNbOperations}
        </SpokenTitle>
      </RowWrapper>
      <RowWrapper style={styles.line}>
        <Paragraph kind="caption">Depuis les 6 derniers mois</Paragraph>
        <AccountAmount amount={amount} currency={currency} style={styles.amount} />
      </RowWrapper>
    </Wrapper>
  );
};

/**
 * With large text, the right part of a line wraps below the left one instead of being squeezed.
 */
const styles = StyleSheet.create({
  header: { marginTop: 16 },
  line: { flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  amount: { fontFamily: 'SourceSansPro-Regular', fontSize: 14 },
});
