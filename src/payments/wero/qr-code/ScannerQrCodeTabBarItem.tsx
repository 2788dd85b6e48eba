/*
 * Draws one tab as a pressable label. It holds no state: the bar decides which tab is selected.
 * Text scaling stops at 1.2 because the bar has a fixed height.
 */
import { ButtonLabel, Touchable } from '@zq/components';
import { StyleSheet } from 'react-native';

type Props = { title: string; isSelected: boolean; onPress: () => void };

export const ScannerQrCodeTabBarItem = ({ title, isSelected, onPress }: Props) => (
  <Touchable
    accessibilityRole="tab"
    accessibilityLabel={title}
    aria-selected={isSelected}
    style={styles.item}
    onPress={onPress}
  >
    <ButtonLabel kind={isSelected ? 'primary' : 'dark-outline'} numberOfLines={1} maxFontSizeMultiplier={1.2}>
      {title}
    </ButtonLabel>
  </Touchable>
);

const styles = StyleSheet.create({
  item: { flex: 1, alignItems: 'center', justifyContent: 'center', margin: 3 },
});
