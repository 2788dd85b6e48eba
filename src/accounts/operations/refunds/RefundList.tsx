/*
 * Draws the refunds in the operations store as cards, in one section per day. It requests nothing
 * itself: the load has to start elsewhere, and as an observer it draws again when
 * `remoteRefundOperations` changes. A failure shows nothing, and an empty list shows a message.
 */
import { Paragraph, TitleWithLine, Wrapper } from '@zq/components';
import { formatDisplayDateFr, RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { SectionList, StyleSheet } from 'react-native';
import { EmptyListMessage } from '@/accounts/EmptyListMessage';
import { getSectionListDataGroupBy } from '@/accounts/getSectionListDataGroupBy';
import { useStores } from '@/shared/store/access';
import { CardOperation } from '../CardOperation';
import { toAmount } from '../toAmount';

/** List of the amounts that the bank paid back, by booking date. */
export const RefundList = observer(() => {
  const refunds = useStores().operationsStore.remoteRefundOperations;
  // Comes before the fallback to an empty list, or a failed load would tell the customer that
  // there are no refunds.
  if (RemoteData.isFailure(refunds)) {
    return null;
  }
  // A missing value and an answer that leaves out the list both count as no refunds.
  const operations = RemoteData.getValue(refunds)?.donnees.operations ?? [];
  if (operations.length === 0) {
    return <EmptyListMessage icon="ico_settings" paragraph="Vous n'avez aucune opération de remboursement" />;
  }
  // Sections are keyed by the displayed date, so 2027-01-02T20:15:00 and 2027-01-02T08:00:00 both
  // fall under "2 janvier 2027". An empty date stays an empty key, and its section gets no
  // heading. The index restarts at 0 in each section: of two refunds on a day, 0 is the first card
  // and 1 the last, whatever other days contain.
  return (
    <SectionList
      sections={getSectionListDataGroupBy(
        operations,
        ({ dateComptable }) => dateComptable && formatDisplayDateFr(dateComptable),
      )}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={styles.content}
      keyExtractor={(_, index) => String(index)}
      ListHeaderComponent={
        <Wrapper marginHorizontal kind="regular">
          <TitleWithLine kind="secondary">Opérations de remboursement</TitleWithLine>
        </Wrapper>
      }
      renderSectionHeader={({ section: { key } }) =>
        key ? (
          <Wrapper marginHorizontal kind="tiny">
            <Paragraph kind="regularSmall" style={styles.day}>
              {key}
            </Paragraph>
          </Wrapper>
        ) : null
      }
      renderItem={({ item: { libelle, montant }, index, section }) => (
        <CardOperation
          idOpe={String(index)}
          label={libelle}
          amount={toAmount(montant)}
          // Refunds are paid in euros, whatever the account's currency.
          currency="EUR"
          isFirstItem={index === 0}
          isLastItem={index === section.data.length - 1}
        />
      )}
      renderSectionFooter={() => <Wrapper kind="large" />}
    />
  );
});

const styles = StyleSheet.create({
  content: { paddingTop: 16 },
  // In a browser, the usual line height of `regularSmall` cuts off the lower part of letters.
  day: { lineHeight: 18 },
});
