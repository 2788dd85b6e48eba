import { Icon, Paragraph, Touchable, useTheme } from '@zq/components';
import { memo } from 'react';
import { Platform, StyleSheet } from 'react-native';

type EyeButtonProps = {
  onPress: () => void;
  /** True while the balance is hidden. A press then shows it. */
  open?: boolean;
};

export const EyeButton = memo(({ onPress, open = false }: EyeButtonProps) => {
  const label = open ? 'Afficher le solde' : 'Masquer le solde';
  const { dark } = useTheme().components.iconColor;
  return (
    <Touchable
      onPress={onPress}
      // Browsers don't know "togglebutton". A plain button is enough there, because its name changes.
      accessibilityRole={Platform.OS === 'web' ? 'button' : 'togglebutton'}
      accessibilityLabel={label}
      style={styles.button}
    >
      <Icon name={open ? 'ico_eye_open' : 'ico_eye_closed'} size={24} color={dark} />
      <Paragraph kind="negative" style={styles.label}>
        {label}
      </Paragraph>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  // Between the ends of the gauge. Enlarged text wraps.
  button: {
    maxWidth: 200,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  label: { flexShrink: 1 },
});
