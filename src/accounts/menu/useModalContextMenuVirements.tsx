import { useModalContext } from '@zq/components';
import { ContextMenu, contextMenuPanel } from '@/web/webview/ContextMenu';
import type { Prestation } from '../prestation';
import { transferActions } from './accountActions';
import { MenuEntries } from './MenuEntries';

/** Opens and closes the choice between a transfer to the account and one from it. */
export const useModalContextMenuVirements = (account: Prestation) => {
  const { setModalSettings, closeModal } = useModalContext();
  const open = () =>
    setModalSettings({
      uniqueID: 'PRI_OperationsShortcutsVirements',
      ...contextMenuPanel,
      modalChildren: (
        <ContextMenu onRequestClose={closeModal}>
          <MenuEntries actions={transferActions} account={account} onRequestClose={closeModal} />
        </ContextMenu>
      ),
    });
  return [open, closeModal] as const;
};
