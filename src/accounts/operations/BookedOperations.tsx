/*
 * Turns the loaded operations of an account into a list with its summary, refunds, pointing
 * controls and paging, or into a message if there are none. The data comes in through the props,
 * while the state of the search comes from the operations store, which this component observes.
 * Both decide together what the header shows and whether the rows are faded. Opening and pointing
 * operations is left to hooks, whose callbacks are handed down to the rows.
 */
import { useFocusEffect } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { PageScrollView, Paragraph, Spinner, Wrapper } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { BankCardItem } from '@/accounts/cards/BankCardItem';
import type { Prestation } from '@/accounts/prestation';
import { AnalyticsService } from '@/shared/analytics';
import { useStores } from '@/shared/store/access';
import { findAggregateCard } from './aggregateCard';
import { BlocAmountWithAndWithoutSearch } from './BlocAmountWithAndWithoutSearch';
import { CardOperation } from './CardOperation';
import { getIconCategory } from './categories';
import { IntradayInfo } from './IntradayInfo';
import type { OperationCourante, OperationsSection } from './models';
import { calculateNumberOfOperations } from './operationRules';
import type { OperationsData } from './operationsData';
import { OperationsList, type RowPlace } from './OperationsList';
import { targetOf } from './operationTargets';
import { PointageMultipleSelection } from './pointing/PointageMultipleSelection';
import { PointingBars } from './pointing/PointingBars';
import { usePointing } from './pointing/usePointing';
import { RefundOperations } from './refunds/RefundOperations';
import { SearchResultWithoutOpes } from './search/SearchResultWithoutOpes';
import { useOpenOperation } from './useOpenOperation';
import { useReportList } from './useReportList';

type Props = {
  data: OperationsData;
  account?: Prestation;
  prestationIdTechnique?: string;
  idTechniquePourMobile?: string;
  topSpace: number;
  loadMore: () => unknown;
  isLoadingMore: boolean;
};

/** List of the booked operations, below the balance or the summary of a search. */
export const BookedOperations = observer(
  ({
    data,
    account,
    prestationIdTechnique,
    idTechniquePourMobile,
    topSpace,
    loadMore,
    isLoadingMore,
  }: Props) => {
    const { operationsStore } = useStores();
    const { isSearchActivated, isSearchOn, libelleSearch } = operationsStore;
    const { operationType, recapitulatifCompte } = data;
    // The page of a card opens the account without its family, which then comes from the account itself.
    const groupeProduit = data.groupeProduit ?? account?.typePrestation;
    const sections = data.operationsSectionByDate;
    const currency = data.devise.nomDevise;
    const cartes = recapitulatifCompte?.cartes;
    const nombreOperations = calculateNumberOfOperations(sections);

    // The focus effect runs again whenever its callback changes. Without `useCallback`, each
    // render would hide the search and show it again.
    useFocusEffect(
      useCallback(() => {
        operationsStore.setIsSearchVisible(true);
        // Runs when the screen loses focus or unmounts, so that the search doesn't stay visible
        // over a screen that has no use for it.
        return () => operationsStore.setIsSearchVisible(false);
      }, [operationsStore]),
    );

    // These values are shared by the report of the screen and the reports on pointing, so a change
    // here affects both.
    const values = {
      typeCompte: customSlugify(groupeProduit),
      nombreOperations: String(nombreOperations),
      nombreOperationsPointees: String(data.compteurOpeTagged),
      presence_raccourcis: 'true',
      devise: currency,
      categorieCompte: customSlugify(recapitulatifCompte?.produit),
    };
    // The condition rules out lists during a search. It also compares the account in the summary
    // with the one that was asked for, so that the numbers of one account aren't reported for
    // another.
    useReportList(
      values,
      (told) => AnalyticsService.trackScreen('CurrentOperationsSuccess', told),
      !isSearchActivated && recapitulatifCompte?.prestationTechniqueId === prestationIdTechnique,
    );

    // Takes the family that was resolved above instead of the one in the data, so that it is also
    // known if the account was opened from the page of a card.
    const context = { currency, operationType, typePrestation: groupeProduit, prestationIdTechnique };
    const open = useOpenOperation('OperationsDetailOperation', sections, context);
    const pointing = usePointing({
      operationType,
      prestationIdTechnique,
      values: { ...values, typeCas: 'passant' },
    });
    // Taken out one by one, so that the row renderer can depend on these three instead of on the
    // whole pointing object.
    const { isPointing, isPointed, point } = pointing;
    // During a search, the list is faded until it matches the text in the search field.
    const isFaded = isSearchActivated && !isSearchOn;

    // Whatever a row shows besides its operation has to be among the dependencies. Otherwise the
    // renderer would go on using old values, and rows would stay faded after a search or miss a
    // mark that was just set.
    const renderOperation = useCallback(
      (operation: OperationCourante, { row, isFirst, isLast }: RowPlace) => {
        // An operation that stands for a card is drawn as that card. The copy takes the
        // operation's amount as its next due amount, which leaves the card in the account data
        // unchanged. It gets none of the pointing props, so it can't be ticked like the other
        // rows. In both kinds of row, an operation without a target gets no press handler.
        const carte = findAggregateCard(operation, cartes);
        return carte ? (
          <Wrapper marginHorizontal>
            <BankCardItem
              carte={{ ...carte, montantProchaineEcheance: operation.montant }}
              onPress={targetOf(operation) && (() => open(row, carte))}
              isLastItem={isLast}
              disabled={isFaded}
              allowMontantOnTile
              isAgregat
            />
          </Wrapper>
        ) : (
          <CardOperation
            idOpe={operation.idOpe}
            row={row}
            label={operation.libelle}
            amount={operation.montant}
            currency={currency}
            hasBoldAmount
            isFirstItem={isFirst}
            isLastItem={isLast}
            isOperationCategorisable={operation.categorisable}
            icon={getIconCategory(operationType, operation.cat?.id)}
            displayIconBadge={!!operation.tagged}
            disabled={isFaded}
            isPointingOperationModeEnabled={isPointing}
            isChecked={isPointed(operation)}
            onPress={targetOf(operation) && open}
            onPoint={point}
          />
        );
      },
      [cartes, currency, operationType, isFaded, isPointing, isPointed, open, point],
    );

    // One intraday operation is enough to show the info for its day, provided that the account has
    // cards. The `!!` matters, because a bare length of 0 would be handed to React Native as a
    // number to render, which it doesn't accept outside a text.
    const renderDayInfo = useCallback(
      ({ data: operations }: OperationsSection<OperationCourante>) =>
        !!cartes?.length &&
        operations.some(({ statutOperation }) => statutOperation === 'INTRADAY') && (
          <IntradayInfo cartes={cartes} />
        ),
      [cartes],
    );

    // Built once for both layouts below, so that the balance or search summary is the same above a
    // list and above an empty page.
    const summary = (
      <BlocAmountWithAndWithoutSearch
        account={account}
        operationsData={data}
        isSearchActivated={isSearchActivated}
        isSearchOn={isSearchOn}
        libelleSearch={libelleSearch}
        nombreOperations={nombreOperations}
      />
    );

    // An empty page has no rows to point and no batch to add, so it is a plain scroll view without
    // those controls. The text in the search field decides whether the message speaks of a search
    // without hits or of an account without recent operations. The top space is applied here too,
    // so that the content starts as low as in the list.
    if (nombreOperations === 0) {
      return (
        <PageScrollView contentContainerStyle={{ paddingTop: topSpace }}>
          {summary}
          {libelleSearch ? (
            <SearchResultWithoutOpes libelleSearch={libelleSearch} typePrestation={groupeProduit} />
          ) : (
            <Wrapper marginHorizontal>
              <Paragraph centered>Vous n'avez pas d'opération récente</Paragraph>
            </Wrapper>
          )}
        </PageScrollView>
      );
    }
    // The pointing bars are a sibling of the list, not its footer, so they stay in place while the
    // rows scroll. Older operations are requested at the end of the list for a `COMPTE_A_VUE` with
    // a known id. Other accounts get no handler, so reaching the end does nothing.
    return (
      <View style={styles.screen}>
        <OperationsList
          sections={sections}
          renderOperation={renderOperation}
          renderDayInfo={renderDayInfo}
          topSpace={topSpace}
          header={
            <>
              {summary}
              {!!idTechniquePourMobile && <RefundOperations idTechniquePourMobile={idTechniquePourMobile} />}
              {pointing.isOffered && (
                <PointageMultipleSelection
                  isEnabled={isPointing}
                  onPress={pointing.switchMode}
                  showAlertOperationsComptabilisees
                />
              )}
            </>
          }
          footer={isLoadingMore ? <Spinner size="large" /> : undefined}
          onEndReached={prestationIdTechnique && groupeProduit === 'COMPTE_A_VUE' ? loadMore : undefined}
        />
        {pointing.isOffered && <PointingBars pointing={pointing} />}
      </View>
    );
  },
);

/**
 * Fills the available height, which gives the list a bounded area to scroll in.
 */
const styles = StyleSheet.create({ screen: { flex: 1 } });
