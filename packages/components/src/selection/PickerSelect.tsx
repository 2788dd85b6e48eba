/*
 * Draws a labelled field with a list of choices, and translates between the caller's values and
 * the row numbers that `PickerControl` works with. On each render it looks up the row of `value`
 * and passes plain rows down. A chosen row comes back as a number and leaves through
 * `onValueChange` as the value of its item. The choice itself is kept by the parent, so the field
 * changes when a new `value` arrives.
 */
import type { ComponentType } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FieldLabel } from '../form/FieldLabel';
import { StyledErrorMessage } from '../form/StyledErrorMessage';
import { Icon as DrawnIcon } from '../icons';
import { useTheme } from '../theme';
import type { ParagraphProps } from '../typography/Paragraph';
import { PickerControl } from './picker/PickerControl';
import type { PickerControlProps } from './picker/types';

export type PickerItem<Value> = { label: string; value: Value };

export type PickerSelectProps<Value> = {
  items: readonly PickerItem<Value>[];
  /**
   * Null, undefined and a value that no item has count as no choice.
   */
  value?: Value | null;
  onValueChange: (value: Value) => void;
  /** First row of the list. It means that nothing is chosen. */
  placeholder?: PickerItem<Value> | Record<string, never>;
  label?: string;
  labelKind?: ParagraphProps['kind'];
  required?: boolean;
  disabled?: boolean;
  errorMessage?: string;
  /** Icon at the right of the field. */
  Icon?: ComponentType;
  useNativeAndroidPickerStyle?: boolean;
  touchableWrapperProps?: PickerControlProps['touchableWrapperProps'];
};

/** Field that opens the platform's own list of choices. */
export const PickerSelect = <Value,>({
  items,
  value,
  onValueChange,
  placeholder = {},
  label,
  labelKind,
  required,
  disabled = false,
  errorMessage,
  Icon,
  useNativeAndroidPickerStyle = false,
  touchableWrapperProps = {},
}: PickerSelectProps<Value>) => {
  const { pickerSelect, formInputPlaceholder } = useTheme().components;
  // The disabled look overrides the usual one key by key. `color` is taken out because it belongs
  // to the text, while the rest styles the frame.
  const { color, ...frame } = { ...pickerSelect.input, ...(disabled && pickerSelect.disabled) };
  const { tintColor } = pickerSelect.iconContainer;
  const isPlain = useNativeAndroidPickerStyle && Platform.OS === 'android';

  const hasPlaceholder = isItem<Value>(placeholder);
  const choices = hasPlaceholder ? [placeholder, ...items] : items;
  // Compares with `===`, so an object as value must be the same instance as in `items`. Of two
  // items with equal values, the first is shown as chosen.
  const found = choices.findIndex((item) => item.value === value);
  const chosen = found < 0 && hasPlaceholder ? 0 : found;
  // A native list shows its first row as chosen. While nothing is chosen, this has to be an empty row.
  const empty = chosen < 0 ? [NO_CHOICE] : [];
  // Decides only the colour of the text: that of a placeholder while nothing is chosen.
  const isPlaceholder = chosen < 0 || choices[chosen] === placeholder;

  return (
    <>
      <FieldLabel label={label} labelKind={labelKind} required={required} />
      <View style={[styles.frame, frame]}>
        <PickerControl
          rows={[...empty, ...choices.map((item) => ({ label: item.label, isChoice: true }))]}
          chosenRow={Math.max(chosen, 0)}
          onChooseRow={(row) => {
            // Undoes the shift by the empty row. With France and Belgique and nothing chosen, row
            // 2 gives `choices[1]`, Belgique. The empty row gives index -1, thus no item, and is
            // ignored.
            const item = choices[row - empty.length];
            if (item && row !== chosen) {
              onValueChange(item.value);
            }
          }}
          disabled={disabled}
          isInvalid={!!errorMessage}
          color={isPlaceholder && !disabled ? formInputPlaceholder.color : color}
          accessibilityLabel={label && required ? `${label}, Obligatoire` : label}
          touchableWrapperProps={touchableWrapperProps}
          isPlain={isPlain}
        />
        {!isPlain && (
          <View style={[styles.icon, disabled && pickerSelect.iconContainer.disabled]}>
            {Icon ? <Icon /> : <DrawnIcon name="ico_path" size={16} color={tintColor} />}
          </View>
        )}
      </View>
      {!!errorMessage && <StyledErrorMessage>{errorMessage}</StyledErrorMessage>}
    </>
  );
};

const NO_CHOICE = { label: '', isChoice: false };

/**
 * The default placeholder is an object without keys, so the presence of `label` tells a real one
 * from none.
 */
const isItem = <Value,>(placeholder: object): placeholder is PickerItem<Value> => 'label' in placeholder;

const styles = StyleSheet.create({
  frame: { borderWidth: 0.5, borderStyle: 'solid', borderRadius: 8 },
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 12,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
