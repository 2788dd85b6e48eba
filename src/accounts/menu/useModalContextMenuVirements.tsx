import { useModalContext } from '@zq/components';
import { ContextMenu, openContextMenu } from '@/web/webview/ContextMenu';
import type { Prestation } from '../prestation';
import { transferActions } from './accountActions';
import { MenuEntries } from './MenuEntries';

/** Returns `[open, close]` for the choice between a transfer to the account and one from it. */
export const useModalContextMenuVirements = (account: Prestation) => {
  const { closeModal } = useModalContext();
  const open = () =>
    openContextMenu(
      'PRI_OperationsShortcutsVirements',
      <ContextMenu onRequestClose={closeModal}>
        <MenuEntries actions={transferActions} account={account} onRequestClose={closeModal} />
      </ContextMenu>,
    );
  return [open, closeModal] as const;
};
