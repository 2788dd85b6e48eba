/*
 * Shows the future debits of a card as one flat section list. `toSections` cuts each debit into
 * one section per day, and the header of the first of these sections also carries the debit's date
 * and total. The section flags then tell the list where a debit starts and ends, because the list
 * itself knows nothing of debits. The currency comes from the card's summary and is passed down to
 * every amount.
 */
import { CurrencyType, OperationTile, Paragraph, StyledReverseSectionList, Wrapper } from '@zq/components';
import { formatDateFr } from '@zq/core';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyListMessage } from '@/accounts/EmptyListMessage';
import { getSectionListDataGroupBy } from '@/accounts/getSectionListDataGroupBy';
import { getIconCategory } from '@/accounts/operations/categories';
import type { PrestationType } from '@/accounts/prestation';
import { ConsultMyAccount } from './ConsultMyAccount';
import {
  readMontant,
  type DebitCarte,
  type EncoursCarteAnswer,
  type OperationCarte,
  type ResumeCarte,
} from './records';
import { SubHeader, Total } from './SubHeader';

type Props = EncoursCarteAnswer['donnees'] & { typePrestation?: PrestationType; closeModal: () => void };

/** List of a card's future debits, each with its purchases by day. */
export const SuccessOperationList = ({
  operations,
  resumeCarte,
  modeDegrade,
  typePrestation,
  closeModal,
}: Props) => {
  // `||` and not `??`, so that an empty currency falls back to euros too, like a missing summary.
  const devise = resumeCarte?.devise || CurrencyType.EUR;
  return (
    <StyledReverseSectionList
      sections={(operations ?? []).flatMap(toSections)}
      keyExtractor={(_, index) => String(index)}
      initialNumToRender={30}
      bounces={false}
      showsVerticalScrollIndicator={false}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={styles.content}
      renderSectionHeader={({ section: { debit, day } }) => (
        <>
          {debit && <SubHeader debit={debit} devise={devise} />}
          {day && <Day>{day}</Day>}
        </>
      )}
      renderItem={({ item, index, section }) => (
        <OperationListItem
          operation={item}
          source={resumeCarte?.operationType}
          devise={devise}
          isFirstItem={index === 0}
          isLastItem={index === section.data.length - 1}
        />
      )}
      renderSectionFooter={({ section }) => (section.isLastOfDebit ? <Wrapper kind="large" /> : null)}
      ListEmptyComponent={<NoDebit devise={devise} />}
      ListFooterComponentStyle={styles.footer}
      ListFooterComponent={
        resumeCarte && modeDegrade === false ? (
          <ConsultMyAccount
            account={{ idTechnique: resumeCarte.prestationIdTechniqueCompteAssocie, typePrestation }}
            label={resumeCarte.labelToDisplay}
            closeModal={closeModal}
          />
        ) : null
      }
    />
  );
};

type DaySection = {
  /** Set on the first day of each debit, where the debit is shown. */
  debit?: DebitCarte;
  /**
   * Formatted date, used as the heading. If it is empty, the section has no day heading.
   */
  day?: string;
  data: OperationCarte[];
  /**
   * Adds the space that separates this debit from the next one. Days of the same debit follow each
   * other without it.
   */
  isLastOfDebit: boolean;
};

/**
 * Returns a section for each day of a debit. A debit without purchases gets one section, so that its date and
 * total are shown.
 */
const toSections = (debit: DebitCarte): DaySection[] => {
  // Groups by the formatted day and not by the raw text, which can include a time:
  // 2027-01-02T20:15:00 and 2027-01-02T08:00:00 both fall under 02/01/2027.
  const days = getSectionListDataGroupBy(
    debit.operationsFilles ?? [],
    ({ dateEcheance }) => dateEcheance && formatDateFr(dateEcheance),
  );
  // With three days, index 0 carries the debit and index 2 ends it (2 >= 3 - 1). Without
  // purchases, the placeholder at index 0 does both, since 0 >= -1. This is why the test is `>=`:
  // with `===`, such a debit would lose the space after it.
  return (days.length > 0 ? days : [{ key: '', data: [] }]).map(({ key, data }, index) => ({
    debit: index === 0 ? debit : undefined,
    day: key,
    data,
    isLastOfDebit: index >= days.length - 1,
  }));
};

/**
 * The header role and level let screen readers announce the day as a heading, and let the tests
 * find it by role.
 */
const Day = ({ children }: { children: string }) => (
  <Wrapper marginHorizontal style={styles.day}>
    <Paragraph kind="regularSmall" accessibilityRole="header" aria-level={3}>
      {children}
    </Paragraph>
  </Wrapper>
);

type ItemProps = {
  operation: OperationCarte;
  source?: ResumeCarte['operationType'];
  devise: string;
  isFirstItem: boolean;
  isLastItem: boolean;
};

/**
 * `place` holds the two position flags, which go to the tile unchanged. They count within a day's
 * section, so a day with one purchase has a tile that is both first and last.
 */
const OperationListItem = ({ operation, source, devise, ...place }: ItemProps): ReactNode => (
  <Wrapper marginHorizontal>
    <OperationTile
      {...place}
      label={operation.libelle}
      amount={readMontant(operation.montant)}
      currency={devise}
      icon={getIconCategory(source, operation.cat?.id)}
    />
  </Wrapper>
);

/**
 * Stands in for the list if there are no sections, which means no debits at all. A debit without
 * purchases still has its section and doesn't lead here.
 */
const NoDebit = ({ devise }: { devise: string }) => (
  <View style={styles.empty}>
    <Total title="Encours" devise={devise}>
      {0}
    </Total>
    <View style={styles.message}>
      <EmptyListMessage paragraph="Vous n'avez aucune opération à venir sur cette carte." />
    </View>
  </View>
);

/**
 * The automatic top margin of the footer takes up any spare height, which pushes the link to the
 * bottom below a short list.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 24 },
  day: { marginTop: 8, marginBottom: 4 },
  empty: { flexGrow: 1 },
  message: { flexGrow: 1, justifyContent: 'center' },
  footer: { marginTop: 'auto' },
});
