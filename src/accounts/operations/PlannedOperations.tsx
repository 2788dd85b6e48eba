/*
 * Renders the tab of operations still to come for an account whose data has already loaded. The
 * sections in `data` drive everything: they fill the list, let a pressed row be matched to its
 * operation, and give the count that is reported. The header needs the account's own record,
 * because the balance in it also depends on the account's deferred-debit cards. Without that
 * record, the list appears with no header. The message for an empty list stands in the footer and
 * renders nothing as soon as there is one section.
 */
import { customSlugify } from '@zq/analytics';
import { Paragraph, Title, Wrapper } from '@zq/components';
import { useCallback } from 'react';
import { INFO_MODAL_OPERATION_A_VENIR } from '@/accounts/accountTexts';
import type { Prestation } from '@/accounts/prestation';
import { calculMontantEncoursCarte } from '@/accounts/prestationRules';
import { AnalyticsService } from '@/shared/analytics';
import { AccountBalance } from './AccountBalance';
import type { AccountParameters } from './accountParameters';
import { CardOperation } from './CardOperation';
import { getIconCategoryDefault } from './categories';
import { DifferedCards, differedCardsOf } from './DifferedCards';
import type { OperationFuture } from './models';
import { calculateNumberOfOperations } from './operationRules';
import type { OperationFuturesData } from './operationsData';
import { OperationsList, type RowPlace } from './OperationsList';
import { targetOf } from './operationTargets';
import { useOpenOperation } from './useOpenOperation';
import { useReportList } from './useReportList';

type Props = AccountParameters & { data: OperationFuturesData; account?: Prestation; topSpace: number };

/** Future balance of an account, then its planned debits and transfers. */
export const PlannedOperations = ({ data, account, idTechnique, typePrestation, topSpace }: Props) => {
  // The default covers only a total that is undefined. The sum over the cards then starts from 0.
  const { operationsFutureSectionByDate: sections, soldeTotalOperations = 0 } = data;
  const currency = data.devise.nomDevise;

  // The sections go in along with the route, since a press has to be traced back to one operation.
  // An id alone doesn't settle that: two planned operations can carry the same one, which is why
  // each row also hands its `row` to the card.
  const open = useOpenOperation('OperationAVenirDetailOperation', sections, {
    currency,
    operationType: 'GTC',
    typePrestation,
    // The screen's `idTechnique` can be another id of the same account.
    prestationIdTechnique: account?.idTechnique ?? idTechnique,
  });
  useReportList(
    {
      typeCompte: customSlugify(typePrestation),
      nombreOperations: String(calculateNumberOfOperations(sections)),
    },
    (values) => AnalyticsService.trackScreen('FutureOperationsSuccess', values),
  );

  // Passes no icon for a savings account. Rows of other accounts share the default one.
  const icon = typePrestation === 'COMPTE_EPARGNE' ? undefined : getIconCategoryDefault();
  // Stays the same function until the currency, the icon or `open` changes, so a new render of the
  // parent alone doesn't give the list a new one. A row whose operation has no target gets a falsy
  // `onPress` and opens nothing.
  const renderOperation = useCallback(
    (operation: OperationFuture, { row, isFirst, isLast }: RowPlace) => (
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
        icon={icon}
        onPress={targetOf(operation) && open}
      />
    ),
    [currency, icon, open],
  );

  // The balance starts from the total of the planned operations and goes through
  // `calculMontantEncoursCarte` once per deferred-debit card. With two cards of 412,80 € each, it
  // ends 825,60 € below that total.
  return (
    <OperationsList
      sections={sections}
      renderOperation={renderOperation}
      topSpace={topSpace}
      header={
        account && (
          <>
            <Wrapper kind="regular" />
            <Wrapper marginHorizontal={8}>
              <AccountBalance
                amount={differedCardsOf(account).reduce(
                  (sum, { montantProchaineEcheance }) =>
                    calculMontantEncoursCarte(sum, montantProchaineEcheance),
                  soldeTotalOperations,
                )}
                currency={currency}
                info={INFO_MODAL_OPERATION_A_VENIR}
                infoLabel="Pop-In plus d'information sur votre solde à venir"
              />
              <DifferedCards account={account} />
            </Wrapper>
            <Wrapper marginHorizontal kind="regular">
              <Title kind="semi">Prélèvements et virements à venir</Title>
            </Wrapper>
          </>
        )
      }
      footer={<NoContent operationsData={data} />}
    />
  );
};

/** Message below the list if no operation is planned. */
export const NoContent = ({ operationsData }: { operationsData: OperationFuturesData }) =>
  operationsData.operationsFutureSectionByDate.length === 0 && (
    <Wrapper marginHorizontal marginVertical>
      <Paragraph centered>Vous n'avez pas d'opération à venir identifiée</Paragraph>
    </Wrapper>
  );
