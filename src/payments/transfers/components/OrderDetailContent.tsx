/*
 * Lays out one order from top to bottom: paying account, receiver, notices, amount, rows chosen by
 * the caller, type of transfer and the card about the payee's name. It loads nothing and keeps no
 * state; the caller passes the record, the rows and the callbacks for changes. The result of the
 * name check is worked out once and used twice, as an icon next to the receiver and as the card
 * further down. A row can be edited only if it comes with a press callback, since `EditCard` draws
 * its pencil only then.
 */
import { CurrencyType, LabeledText, LineSeparator, Title, Wrapper } from '@zq/components';
import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { transferAmountOf } from '@/payments/common/amounts';
import { HTMLInfoMessageTile } from '@/payments/common/orders/HTMLInfoMessageTile';
import { HugeAccountAmount } from '@/payments/common/orders/HugeAccountAmount';
import { BeneficiaryDetailHeader, TransmitterDetail } from '@/payments/common/orders/OrderParties';
import type { OrderRow } from '../follow-up/orderRows';
import { formatIBAN } from '../rules/iban';
import { shouldShowEditMessage } from '../rules/orders';
import { MessageDetail } from '../rules/texts';
import { getIconByTypeOfTransfer, getIntituleTypeOfTransferForDetail } from '../rules/types';
import type { OrderDetail } from '../services/records';
import { CardInformationVOP } from './CardInformationVOP';
import { EditCard } from './EditCard';
import { getInformationVop } from './payeeInformation';

/**
 * The rows are shown in the order given, without those whose `display` is false. Their titles
 * serve as keys, so two visible rows mustn't share one.
 */
export type OrderDetailContentProps = {
  detail: OrderDetail;
  /** Rows that depend on the type of order. */
  listItemsToDisplay: readonly OrderRow[];
  /** True for a permanent transfer, but not for one of its payments. */
  isFolder?: boolean;
  /**
   * Without this callback the amount has no pencil and is read-only.
   */
  onEditAmount?: () => void;
};

/** Details of an order: both accounts, the amount, the dates and the reason. */
export const OrderDetailContent = memo(
  ({ detail, listItemsToDisplay, isFolder, onEditAmount }: OrderDetailContentProps) => {
    // The error tile needs both the status REFUSE and a `codeRejet`. A refused order without a
    // code shows no tile, and a code on an order with another status is ignored.
    const { statut, typeVirement, codeRejet, libelleMotifRejet, payments } = detail;
    const { verificationOfPayee, vopDisabled } = detail;
    // Null means that there is no amount to show. The check below compares with `null` rather than
    // testing for truth, so an amount of 0 would still be displayed.
    const amount = transferAmountOf(detail.montantVirement);
    // Undefined if there was no verification, if it is disabled for this order or if its status is
    // unknown. In each of these cases both the icon beside the receiver and the card are left out.
    const vopInformation =
      verificationOfPayee && !vopDisabled ? getInformationVop(verificationOfPayee) : undefined;
    // The conditions that end in `: null` matter where the tested value can be a number or a
    // string. With a plain `&&`, an empty `payments` list would yield 0, and React Native fails on
    // a bare 0 outside a text element. The title about the latest payments also needs `isFolder`,
    // so a single payment doesn't get it.
    return (
      <View>
        <TransmitterDetail
          accountLabel={detail.libelleEmetteurToDisplay}
          accountNumber={formatIBAN(detail.ibanEmetteur)}
        />
        <Wrapper kind="large" marginHorizontal style={styles.receiver}>
          <BeneficiaryDetailHeader
            libelleBeneficiaire={detail.libelleBeneficiaireToDisplay}
            numeroBeneficiaire={formatIBAN(detail.ibanBeneficiaire)}
            nameIcon={vopInformation?.icon}
          />
        </Wrapper>
        {statut === 'REFUSE' && codeRejet ? (
          <HTMLInfoMessageTile type="error" message={libelleMotifRejet ?? ''} />
        ) : null}
        {shouldShowEditMessage(statut, detail.dateToDisplay, detail.lastExecutionDateToDisplay, isFolder) && (
          <HTMLInfoMessageTile type="info" message={MessageDetail.modificationMsg} />
        )}
        <Wrapper marginHorizontal>
          <Wrapper kind="regular">
            <EditCard onEditPress={onEditAmount} editAccessibilityLabel="Modifier le montant">
              {amount !== null && <HugeAccountAmount amount={amount} currency={CurrencyType.EUR} />}
            </EditCard>
          </Wrapper>
          {listItemsToDisplay
            .filter(({ display }) => display)
            .map(({ title, result, onPress, accessibilityLabel }) => (
              <Fragment key={title}>
                <LineSeparator />
                <EditCard onEditPress={onPress} editAccessibilityLabel={accessibilityLabel}>
                  <LabeledText label={title} text={result} />
                </EditCard>
              </Fragment>
            ))}
          <LineSeparator />
          <Wrapper kind="regular">
            <EditCard editAccessibilityLabel="Type de virement">
              <LabeledText
                label="Type de virement"
                text={getIntituleTypeOfTransferForDetail(typeVirement)}
                icon={getIconByTypeOfTransfer(typeVirement)}
              />
            </EditCard>
          </Wrapper>
        </Wrapper>
        {vopInformation && (
          <Wrapper kind="large" marginHorizontal>
            <CardInformationVOP vopInformation={vopInformation} />
          </Wrapper>
        )}
        {payments?.length && isFolder ? (
          <Wrapper kind="medium" marginHorizontal>
            <Title kind="semi">Dernières échéances exécutées</Title>
          </Wrapper>
        ) : null}
      </View>
    );
  },
);

/** The negative margin lets the tile overlap the band above it. */
const styles = StyleSheet.create({ receiver: { marginTop: -56 } });
