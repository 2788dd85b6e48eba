/*
 * Shows an amount with its currency in large, centred type, coloured from the current theme.
 */
import { AccountAmount, useTheme } from '@zq/components';
import { StyleSheet } from 'react-native';

export const HugeAccountAmount = (props: { amount: number; currency: string }) => {
  const { titleColor } = useTheme().components.common;
  // The local style comes last, so its font, size and alignment win over the theme's.
  return <AccountAmount {...props} style={[titleColor.regular, styles.amount]} />;
};

const styles = StyleSheet.create({
  amount: { fontFamily: 'Montserrat-ExtraBold', fontSize: 36, lineHeight: 42, textAlign: 'center' },
});
