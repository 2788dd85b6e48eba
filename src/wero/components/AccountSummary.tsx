import { Paragraph } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import type { WeroAccountEntry } from '../accountEntries';
import { AccountItem } from './WeroAccountList';

type Props = {
  title: string;
  account: WeroAccountEntry;
  isLocked?: boolean;
  onEditAccount: () => void;
};

/** Where the money leaves or arrives. */
export const AccountSummary = ({ title, account, isLocked = false, onEditAccount }: Props) => (
  <View style={styles.block}>
    <Paragraph kind="semiTitle" accessibilityRole="header">
      {title}
    </Paragraph>
    <AccountItem item={account} isEditable={!isLocked} onPress={isLocked ? undefined : onEditAccount} />
  </View>
);

const styles = StyleSheet.create({ block: { gap: 8 } });
