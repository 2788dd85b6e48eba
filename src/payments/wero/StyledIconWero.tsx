/*
 * Draws the Wero logo at a fixed size in a padded yellow box. The caller's `style` comes last in
 * the array, so it overrides the box's own values.
 */
import { Icon, palette } from '@zq/components';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { weroLogo } from './weroLogo';

/** Logo of Wero on its yellow ground. */
export const StyledIconWero = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.ground, style]}>
    <Icon name={weroLogo} style={styles.logo} />
  </View>
);

const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 8,
    borderRadius: 4,
    backgroundColor: palette.weroYellow,
  },
  logo: { width: 72, height: 16 },
});
