import { withEuroSign } from '@/payments/common/amounts';
import { openInTransfers } from '@/payments/common/navigation';
import { OrderTile, OrderTileFooter } from '@/payments/common/orders/OrderTile';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { getLedKindStatus, statusToDisplay } from '../rules/orders';
import {
  TransferType,
  getIconByTypeOfTransferForSuivi,
  getIntituleTypeOfTransferForSuivi,
} from '../rules/types';
import type { OrderEntry } from '../services/records';

type Props = { item: OrderEntry; isFirstItem?: boolean; isLastItem?: boolean };

export const OrdersListItem = ({ item, isFirstItem, isLastItem }: Props) => {
  const { permanentTransferStore } = useStores();
  const { refSI, statut, dateToDisplay } = item;

  const open = () => {
    if (item.echeanceVirementPermanent) {
      permanentTransferStore.setPayment({ statut, dateExecution: dateToDisplay });
    }
    // Reads the order again, because it can have changed on the bank's site. A change here sends back all
    // fields, and old values would undo that one.
    const order = permanentTransferStore.orders.of(refSI);
    order.forget();
    order.detail.getData();
    openInTransfers(detailOf(item), { refSI });
  };

  return (
    <OrderTile
      label={item.libelleBeneficiaireToDisplay || 'Compte bénéficiaire'}
      amount={withEuroSign(item.montantToDisplay)}
      reason={item.motifDuVirement}
      date={dateToDisplay ?? ''}
      onPress={open}
      isFirstItem={isFirstItem}
      isLastItem={isLastItem}
    >
      <OrderTileFooter
        status={statusToDisplay(statut, false)}
        statusLedKind={getLedKindStatus(statut)}
        orderType={getIntituleTypeOfTransferForSuivi(item)}
        orderTypeIcon={getIconByTypeOfTransferForSuivi(item)}
      />
    </OrderTile>
  );
};

/**
 * Returns the page for an entry. A payment of a permanent transfer has the same type as that transfer, but a
 * page of its own.
 */
const detailOf = ({ type, echeanceVirementPermanent }: OrderEntry): RouteName => {
  if (echeanceVirementPermanent) {
    return Routes.PaymentDetail;
  }
  return type === TransferType.VPR ? Routes.PermanentTransferDetail : Routes.OneOffTransferDetail;
};
