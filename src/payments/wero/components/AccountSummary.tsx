import type { WeroAccountEntry } from '../accountEntries';
import { RecapBlock } from './RecapBlock';
import { AccountItem } from './WeroAccountList';

type Props = {
  title: string;
  account: WeroAccountEntry;
  isLocked?: boolean;
  onEditAccount: () => void;
};

/** Where the money leaves or arrives. */
export const AccountSummary = ({ title, account, isLocked = false, onEditAccount }: Props) => (
  <RecapBlock title={title}>
    <AccountItem item={account} isEditable={!isLocked} onPress={isLocked ? undefined : onEditAccount} />
  </RecapBlock>
);
