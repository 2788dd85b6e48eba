/*
 * Offers transfers, statements and characteristics for a savings account. Only transfers depend on
 * the account, through `canTransfer`; the template drops the shortcut when that returns false. The
 * clicks on the other two are recorded here under the names of the context menu, after the target
 * has been opened.
 */
import { canTransfer, openCharacteristics, openStatements } from '../menu/accountActions';
import { trackContextMenuButtonClick } from '../menu/trackContextMenuButtonClick';
import { useModalContextMenuVirements } from '../menu/useModalContextMenuVirements';
import type { Prestation } from '../prestation';
import { AccountDetailShortcutsTemplate } from './AccountDetailShortcutsTemplate';

/** Shortcuts below the balance of a savings account. They replace the account menu. */
export const AccountDetailCompteEpargneShortCuts = ({ account }: { account: Prestation }) => {
  // Called even when transfers end up hidden, because a hook must run on every render. `show`
  // alone decides whether the customer can reach `openTransfers`.
  const [openTransfers] = useModalContextMenuVirements(account);
  return (
    <AccountDetailShortcutsTemplate
      shortcuts={[
        {
          label: 'Virements',
          icon: 'ico_virement_active',
          show: canTransfer(account),
          onPress: openTransfers,
        },
        {
          label: 'Mes relevés',
          icon: 'releve_bancaire',
          show: true,
          onPress: () => {
            openStatements();
            trackContextMenuButtonClick({ item: 'voir-mes-releves' });
          },
        },
        {
          label: 'Caractéristiques',
          icon: 'ico_account',
          show: true,
          onPress: () => {
            openCharacteristics(account);
            trackContextMenuButtonClick({ item: 'caracteristiques' });
          },
        },
      ]}
    />
  );
};
