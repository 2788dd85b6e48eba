/*
 * Filters the account actions by their own rule and lists the rest in a context menu. An action
 * without a rule, such as the one for the statements, is offered for every account.
 */
import { ContextMenu } from '@/web/webview/ContextMenu';
import type { Prestation } from '../prestation';
import { accountActions } from './accountActions';
import { MenuEntries } from './MenuEntries';

type Props = { account: Prestation; onRequestClose: () => void };

/** Menu with everything that the customer can do with an account. */
export const OperationsDetailContextMenu = ({ account, onRequestClose }: Props) => (
  <ContextMenu onRequestClose={onRequestClose}>
    <MenuEntries
      actions={accountActions.filter(({ isOffered }) => isOffered?.(account) ?? true)}
      account={account}
      onRequestClose={onRequestClose}
    />
  </ContextMenu>
);
