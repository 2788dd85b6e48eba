/*
 * Lists the accounts that can pay and handles the one that is pressed. `choose` checks the right
 * to pay first and stops there if it is refused, so the store stays unchanged. After that, the
 * account either opens a popin or goes to the store, which picks the next step.
 */
import { useNavigation } from '@react-navigation/native';
import { Modal } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { EmptyListMessage } from '@/accounts/EmptyListMessage';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { isOutsideSepa } from '../rules/isOutsideSepa';
import { vupriPopinVI } from '../rules/popins';
import { requireRightToPay } from '../rules/requireRight';
import type { VupriAccount } from '../services/records';
import { AccountChoice } from './AccountChoice';
import { AccountListItem } from './AccountListItem';

export const TransmitterList = observer(({ showAccountBalance }: { showAccountBalance: boolean }) => {
  const { vupriStore } = useStores();
  const { navigate } = useNavigation<Navigation>();

  const choose = (account: VupriAccount) => {
    // A link or the phone's search can open this step without asking for the right.
    if (!requireRightToPay(account.formatCompte)) {
      return;
    }
    if (isOutsideSepa(account.formatCompte)) {
      Modal.show(vupriPopinVI(OUTSIDE_SEPA));
    } else {
      // The store calls back with a route, which is opened without parameters. That matters
      // because `useFocusNavigationId` takes parameters on a step as the sign of a new transfer.
      vupriStore.editCompteTransmitter(account, (route) => navigate(route));
    }
  };

  return (
    <AccountChoice
      title={'Depuis\nquel compte ?'}
      accounts={vupriStore.listeDetailEmetteurs}
      renderAccount={(account) => (
        <AccountListItem item={account} onPress={choose} showAccountBalance={showAccountBalance} />
      )}
      whenEmpty={
        <EmptyListMessage
          icon="ico_virements"
          paragraph="Vous ne disposez que d'un seul compte bancaire et ne disposez d'aucun livret d'épargne"
        />
      }
      nothingFound="Aucun compte ne correspond à votre recherche"
    />
  );
});

/**
 * Declared below the component, which is fine because it is read on a press, after the module has
 * loaded.
 */
const OUTSIDE_SEPA =
  'Vous avez sélectionné un compte hors SEPA. Vous allez être redirigé vers le virement international.';
