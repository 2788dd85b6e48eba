/*
 * Turns a customer's code into the settings that `openPanel` takes. It is a plain function called
 * from a press handler, not a rendered component, so it can't use hooks. An absent `idPrestation`
 * gives an empty account number.
 */
import type { PanelSettings } from '@/shared/presence/openPanel';
import { AccountItem } from '../components/WeroAccountList';
import type { CustomerCode } from '../services/records';
import { sendTrackClick } from '../tracking';

/** Returns the settings of a panel with the account of one of the customer's QR codes. */
export const AccountDetailModal = ({ libelle, idPrestation, solde }: CustomerCode): PanelSettings => ({
  uniqueID: 'PRI_AccountDetailModal',
  contentProps: { title: 'Détail du compte paramétré Wero' },
  modalChildren: (
    <AccountItem
      item={{
        label: libelle,
        numberAccount: idPrestation ?? '',
        idPrestation,
        accountBalance: solde,
        currency: '€',
      }}
    />
  ),
  // The count is 1 because the panel shows a single account.
  onUserClose: () =>
    sendTrackClick('ClickWeroQrCodeToaster', {
      eventName: 'toaster-detail-compte::clic-sur-un-fermer',
      nbItems: 1,
    }),
});
