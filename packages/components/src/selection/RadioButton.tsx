import { View } from 'react-native';
import { useTheme } from '../theme';

export const DEFAULT_SIZE = 24;

export type RadioButtonProps = { selected?: boolean; size?: number };

/**
 * Mark of a radio button. The line or tile around it handles presses and tells screen readers whether it is
 * selected.
 */
export const RadioButton = ({ selected = false, size = DEFAULT_SIZE }: RadioButtonProps) => {
  const { borderColor, backgroundColor, selectedColor } = useTheme().components.radioButton;
  const disc = (size || DEFAULT_SIZE) - 6;
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: size,
        borderWidth: 1,
        padding: 2,
        borderColor,
        backgroundColor,
      }}
    >
      <View
        style={{
          width: disc,
          height: disc,
          borderRadius: disc,
          backgroundColor: selected ? selectedColor : undefined,
        }}
      />
    </View>
  );
};
