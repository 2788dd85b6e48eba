import { StyleSheet, View } from 'react-native';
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
    <View style={styles.account}>
      <AccountItem item={account} isEditable={!isLocked} onPress={isLocked ? undefined : onEditAccount} />
    </View>
  </RecapBlock>
);

// Made for lists, the item keeps its own distance from what stands above it.
const styles = StyleSheet.create({ account: { marginTop: -16 } });
