import type { PanelSettings } from '@/shared/presence/openPanel';
import { AccountItem } from '../components/WeroAccountList';
import type { CustomerCode } from '../services/records';
import { sendTrackClick } from '../tracking';

/** The account to which a code of the customer leads. */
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
  onUserClose: () =>
    sendTrackClick('ClickWeroQrCodeToaster', {
      eventName: 'toaster-detail-compte::clic-sur-un-fermer',
      nbItems: 1,
    }),
});
