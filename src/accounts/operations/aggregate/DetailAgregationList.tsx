/*
 * Shows the parts of an aggregate in dated sections, below a summary, and lets the customer open
 * or tick them. The outer component checks that the route brought an operation with parts, and
 * otherwise shows a message. The inner one prefers the account's current version of the aggregate
 * to the one in the route. One pointing object connects the switch in the list's header, the check
 * marks of the rows and the bars below the list, so the three stay in the same mode.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Page, Paragraph, StyledReverseSectionList, Wrapper } from '@zq/components';
import { ReactNavigationHelper, RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyListMessage } from '@/accounts/EmptyListMessage';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { CardOperation } from '../CardOperation';
import { getIconCategory } from '../categories';
import { useOperationDetails } from '../detail/useOperationDetails';
import type { Operation, OperationsSection } from '../models';
import { PointageMultipleSelection } from '../pointing/PointageMultipleSelection';
import { PointingBars } from '../pointing/PointingBars';
import { usePointing } from '../pointing/usePointing';
import type { AggregateParameters, Given } from '../routeParameters';
import { AggregateSummary } from './AggregateSummary';

/** Page with the operations inside an aggregate, such as the purchases of a card's monthly debit. */
export const DetailAgregationList = ({ route }: Given<AggregateParameters>) => {
  // The parameters can be missing altogether. The empty object then leaves `operation` undefined,
  // which leads to the message for an empty list.
  const { operation, ...context } = route.params ?? {};
  return (
    <Page>
      {operation?.operationsFillesByDate?.length ? (
        <DetailAgregationListSuccess data={{ ...context, operation }} />
      ) : (
        <Wrapper style={{ marginTop: 48 }}>
          <EmptyListMessage paragraph="Vous n'avez aucune opération" />
        </Wrapper>
      )}
    </Page>
  );
};

/**
 * `operation` is required here, because the page renders this component after it has checked that
 * there are parts.
 */
type Props = { data: AggregateParameters & { operation: Operation } };

/**
 * This is a component of its own so that its hooks run only when there is an aggregate to show. As
 * an observer, it renders again when observable data that it read changes.
 */
const DetailAgregationListSuccess = observer(({ data }: Props) => {
  const { operation, operationType, currency = '', typePrestation, prestationIdTechnique, carte } = data;
  const { operationsStore } = useStores();
  // Keeps the search that led here, so that its result is still there when the customer goes back.
  useFocusEffect(useCallback(() => operationsStore.setHasBeenOnDetailOpe(true), [operationsStore]));

  // The account's list contains later changes, such as new ticks. If it doesn't contain this aggregate, the
  // page shows the operations that it received.
  const details = useOperationDetails(operation.idOpe, typePrestation);
  // While the details are loading or after a failure, `getValue` has no operation to offer and the
  // received one is used. Only the sections come from the newer version: the summary keeps the
  // operation of the route.
  const sections: readonly OperationsSection<Operation>[] = (
    RemoteData.getValue(details)?.operation ?? operation
  ).operationsFillesByDate;

  // `isInAggregate` tells the pointing code that the ticks belong to parts of an aggregate and not
  // to rows of the account's own list.
  const pointing = usePointing({
    operationType,
    prestationIdTechnique,
    isInAggregate: true,
    values: POINTING_VALUES,
  });

  // An aggregate can contain another one, which opens on this same kind of page and receives the
  // whole child. An ordinary part travels as its id and the account's id, so the detail page has
  // to find the operation itself. `carte` isn't passed to a nested aggregate, whose summary then
  // takes its label from the operation.
  const open = (child: Operation) => {
    trackClickHere('OperationsDetailOperation', { typeCompte: '', nombreOperations: '' });
    if (child.agregat) {
      ReactNavigationHelper.navigate(Routes.DetailAgregation, {
        operation: child,
        operationType,
        currency,
        prestationIdTechnique,
      });
    } else {
      ReactNavigationHelper.navigate(Routes.OneOperationDetail, {
        idOpe: child.idOpe,
        idPrestaTech: prestationIdTechnique,
      });
    }
  };

  // Rows need an `operationType`, since it decides how a category id maps to an icon; without it,
  // the sections show their titles alone. Keys are positions within a section, so a row must not
  // keep state of its own that belongs to one operation. `section.count` marks the end of a
  // section: with a count of 3, the row with index 2 is the last. A part without a page gets no
  // `onPress`, which keeps it from being announced as a button.
  return (
    <View style={styles.screen}>
      <StyledReverseSectionList
        sections={sections}
        bounces={false}
        stickySectionHeadersEnabled={false}
        keyExtractor={(_, index) => String(index)}
        ListHeaderComponent={
          <>
            <AggregateSummary operation={operation} currency={currency} carte={carte} />
            {pointing.isOffered && (
              <PointageMultipleSelection isEnabled={pointing.isPointing} onPress={pointing.switchMode} />
            )}
          </>
        }
        renderSectionHeader={({ section }) => <SectionListHeader section={section} />}
        renderItem={({ item, index, section }) =>
          operationType ? (
            <CardOperation
              idOpe={item.idOpe}
              label={item.libelle}
              amount={item.montant}
              currency={currency}
              isFirstItem={index === 0}
              isLastItem={index === section.count - 1}
              isOperationCategorisable={item.categorisable}
              displayIconBadge={item.kind === 'OperationCourante' && !!item.tagged}
              icon={getIconCategory(
                operationType,
                item.kind === 'OperationCourante' ? item.cat?.id : undefined,
              )}
              isPointingOperationModeEnabled={pointing.isPointing}
              isChecked={item.kind === 'OperationCourante' && pointing.isPointed(item)}
              onPress={hasPage(item) ? () => open(item) : undefined}
              onPoint={pointing.point}
            />
          ) : null
        }
      />
      <PointingBars pointing={pointing} />
    </View>
  );
});

/**
 * True for aggregates and booked purchases. The bank has no details of a planned purchase, even if it has a
 * category.
 */
const hasPage = (part: Operation): boolean =>
  !!part.agregat || (part.kind === 'OperationCourante' && part.categorisable);

/** Values for the reports. They describe a whole list, so most of them are empty for an aggregate. */
const POINTING_VALUES = {
  typeCas: 'DD',
  presence_raccourcis: 'false',
  nombreOperations: '',
  nombreOperationsPointees: '',
  devise: '',
  categorieCompte: '',
  typeCompte: '',
};

/**
 * The heading role lets screen readers jump from one section to the next.
 */
const SectionListHeader = ({ section }: { section: OperationsSection<Operation> }) => (
  <Paragraph kind="caption" accessibilityRole="header" aria-level={3} style={styles.title}>
    {section.title}
  </Paragraph>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { marginTop: 16, marginBottom: 4, marginLeft: 16 },
});
