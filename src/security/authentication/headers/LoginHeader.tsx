import { HeaderBackButton, useFullBleed } from '@zq/components';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { BankLogo } from './BankLogo';

/** Header of the signed-out screens, with the bank's logo. With `onBackPress`, it also has a back button. */
export const LoginHeader = memo(({ onBackPress }: { onBackPress?: () => void }) => (
  <View style={[styles.row, useFullBleed()]}>
    <View style={styles.side}>{onBackPress && <HeaderBackButton kind="dark" onPress={onBackPress} />}</View>
    <View style={styles.centre}>
      <BankLogo />
    </View>
    <View style={styles.side} />
  </View>
));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingHorizontal: 16,
    paddingTop: 8,
  },
  side: { flex: 1, alignItems: 'flex-start' },
  centre: { flex: 1, alignItems: 'center' },
});
