/*
 * Draws the loaded operations of an account as a list by day, with the balance on top, or a short
 * message when there are none. One OperationsData object feeds the screen report, the header and
 * the rows. An operation that matches one of the account's cards is drawn as a card, the others as
 * plain operation rows; both open through the same function.
 */
import { customSlugify } from '@zq/analytics';
import { Paragraph, Spinner, Wrapper } from '@zq/components';
import { useCallback } from 'react';
import { View } from 'react-native';
import { INFO_BULLE_SOLDE_INDICATIF } from '@/accounts/accountTexts';
import { BankCardItem } from '@/accounts/cards/BankCardItem';
import { AnalyticsService } from '@/analytics';
import { AccountBalance } from './AccountBalance';
import { findAggregateCard } from './aggregateCard';
import { CardOperation } from './CardOperation';
import { getIconCategory } from './categories';
import { IntradayInfo } from './IntradayInfo';
import type { OperationCourante, OperationsSection } from './models';
import { calculateNumberOfOperations } from './operationRules';
import type { OperationsData } from './operationsData';
import { OperationsList, type RowPlace } from './OperationsList';
import { targetOf } from './operationTargets';
import { useOpenOperation } from './useOpenOperation';
import { useReportList } from './useReportList';

type Props = {
  data: OperationsData;
  prestationIdTechnique?: string;
  topSpace: number;
  loadMore: () => unknown;
  isLoadingMore: boolean;
};

/** The balance of an account, then its booked operations. */
export const BookedOperations = ({
  data,
  prestationIdTechnique,
  topSpace,
  loadMore,
  isLoadingMore,
}: Props) => {
  const { groupeProduit, operationType, soldePrestationAssociee, recapitulatifCompte } = data;
  const sections = data.operationsSectionByDate;
  const currency = data.devise.nomDevise;
  const cartes = recapitulatifCompte?.cartes;

  // The last argument holds when the loaded summary is about the account asked for, which tells
  // apart data still belonging to another account. Two absent identifiers also count as equal.
  useReportList(
    {
      typeCompte: customSlugify(groupeProduit),
      nombreOperations: String(calculateNumberOfOperations(sections)),
      nombreOperationsPointees: String(data.compteurOpeTagged),
      presence_raccourcis: 'true',
      devise: currency,
      categorieCompte: customSlugify(recapitulatifCompte?.produit),
    },
    (values) => AnalyticsService.trackScreen('CurrentOperationsSuccess', values),
    recapitulatifCompte?.prestationTechniqueId === prestationIdTechnique,
  );
  const context = { currency, operationType, typePrestation: groupeProduit, prestationIdTechnique };
  const open = useOpenOperation('OperationsDetailOperation', sections, context);

  // Plain rows get open itself and not a closure per row: CardOperation is memoised and adds the
  // identifier on its own. Where targetOf finds nothing, onPress is falsy and the row does not
  // react to a press.
  const renderOperation = useCallback(
    (operation: OperationCourante, { isFirst, isLast }: RowPlace) => {
      const carte = findAggregateCard(operation, cartes);
      // The tile shows the operation's amount as the card's next payment. That is set on a copy,
      // so open still receives the card as it was loaded.
      return carte ? (
        <Wrapper marginHorizontal>
          <BankCardItem
            carte={{ ...carte, montantProchaineEcheance: operation.montant }}
            onPress={targetOf(operation) && (() => open(operation.idOpe, carte))}
            isLastItem={isLast}
            allowMontantOnTile
            isAgregat
          />
        </Wrapper>
      ) : (
        <CardOperation
          idOpe={operation.idOpe}
          label={operation.libelle}
          amount={operation.montant}
          currency={currency}
          hasBoldAmount
          isFirstItem={isFirst}
          isLastItem={isLast}
          isOperationCategorisable={operation.categorisable}
          icon={getIconCategory(operationType, operation.cat?.id)}
          displayIconBadge={!!operation.tagged}
          onPress={targetOf(operation) && open}
        />
      );
    },
    [cartes, currency, operationType, open],
  );

  // Needs at least one card and one intraday operation that day: two cards and a single INTRADAY
  // among three operations show the info, no cards show nothing. The double negation matters,
  // since a bare length of 0 would be rendered as text outside a text component.
  const renderDayInfo = useCallback(
    ({ data: operations }: OperationsSection<OperationCourante>) =>
      !!cartes?.length &&
      operations.some(({ statutOperation }) => statutOperation === 'INTRADAY') && (
        <IntradayInfo cartes={cartes} />
      ),
    [cartes],
  );

  // The comparison is with undefined, so a balance of 0 is shown even without operations. With
  // operations, the header appears even if the balance is absent.
  const header =
    sections.length > 0 || soldePrestationAssociee !== undefined ? (
      <AccountBalance
        amount={soldePrestationAssociee}
        currency={currency}
        info={INFO_BULLE_SOLDE_INDICATIF}
        infoLabel="Pop-In plus d'information sur votre solde indicatif"
      />
    ) : undefined;

  // This return has to stay below the hooks above, which must run in the same order on each
  // render. The message makes its own room with topSpace, as OperationsList is not there to do it.
  if (sections.length === 0) {
    return (
      <View style={{ marginTop: topSpace }}>
        {header}
        <Wrapper marginHorizontal>
          <Paragraph centered>Vous n'avez pas d'opération récente</Paragraph>
        </Wrapper>
      </View>
    );
  }
  // Reaching the end asks for more only on a COMPTE_A_VUE whose identifier is known; elsewhere the
  // list ends with what was loaded.
  return (
    <OperationsList
      sections={sections}
      renderOperation={renderOperation}
      renderDayInfo={renderDayInfo}
      topSpace={topSpace}
      header={header}
      footer={isLoadingMore ? <Spinner size="large" /> : undefined}
      onEndReached={prestationIdTechnique && groupeProduit === 'COMPTE_A_VUE' ? loadMore : undefined}
    />
  );
};
