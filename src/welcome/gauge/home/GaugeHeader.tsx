/*
 * Lays out a header row with an optional back button and the bank's logo on the left, and the bell
 * on the right. The flag isJaugeConfigurable does not change the look: it is handed down to
 * openNotifications when the bell is pressed.
 */
import { HeaderBackButton, Touchable, useFullBleed } from '@zq/components';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { NotificationIcon } from '@/home/alerts/NotificationIconBadge';
import { BankLogo } from '@/security/authentication/headers/BankLogo';
import { openNotifications } from './openNotifications';

type GaugeHeaderProps = { onBackPress?: () => void; isJaugeConfigurable: boolean };

/** Header with the bank's logo and the bell for the notifications. */
export const GaugeHeader = memo(({ onBackPress, isJaugeConfigurable }: GaugeHeaderProps) => (
  <View style={[styles.row, useFullBleed()]}>
    <View style={styles.left}>
      {onBackPress && <HeaderBackButton kind="dark" onPress={onBackPress} />}
      <BankLogo />
    </View>
    <HeaderRight isJaugeConfigurable={isJaugeConfigurable} />
  </View>
));

const HeaderRight = ({ isJaugeConfigurable }: Pick<GaugeHeaderProps, 'isJaugeConfigurable'>) => (
  <Touchable
    accessibilityLabel="Centre de notifications"
    hitSlop={10}
    onPress={() => openNotifications(isJaugeConfigurable)}
  >
    <NotificationIcon kind="dark" />
  </Touchable>
);

/**
 * The left part takes half the row. With a back button, space-between pushes the logo to the end
 * of that half, near the middle of the screen. Without one, the logo stands at the left edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingRight: 16 },
  left: { width: '50%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
