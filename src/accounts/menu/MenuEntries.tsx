import { ContextMenuItem } from '@/web/webview/ContextMenu';
import type { Prestation } from '../prestation';
import type { AccountAction } from './accountActions';
import { trackContextMenuButtonClick } from './trackContextMenuButtonClick';

type Props = { actions: readonly AccountAction[]; account: Prestation; onRequestClose: () => void };

/** Menu entries for the actions of an account. Each entry closes the menu before it acts. */
export const MenuEntries = ({ actions, account, onRequestClose }: Props) =>
  actions.map(({ label, icon, item, run }) => (
    <ContextMenuItem
      key={label}
      label={label}
      icon={icon}
      onPress={() => {
        onRequestClose();
        run(account);
        trackContextMenuButtonClick({ item });
      }}
    />
  ));
