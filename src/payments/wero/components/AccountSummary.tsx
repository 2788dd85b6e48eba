import type { WeroAccountEntry } from '../accountEntries';
import { RecapBlock } from './RecapBlock';
import { AccountItem } from './WeroAccountList';

type Props = {
  title: string;
  account: WeroAccountEntry;
  isLocked?: boolean;
  onEditAccount: () => void;
};

/** Part of a recap: the account that pays, or that receives the money. */
export const AccountSummary = ({ title, account, isLocked = false, onEditAccount }: Props) => (
  <RecapBlock title={title}>
    <AccountItem item={account} isEditable={!isLocked} onPress={isLocked ? undefined : onEditAccount} />
  </RecapBlock>
);
